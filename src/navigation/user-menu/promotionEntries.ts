import { ERegulator } from '@/base/enums'
import { getLicenceRules } from '@/core/settings/licenceRules'
import { IconSource } from '@/design-system/icons'
import type { TextKey } from '@/i18n/Texts'
import type { PromotionNameKey } from '@/store/helpers/getPromotionNames'
import type { ConfigurationFeatures } from '@/store/operations/configuration'
import type { PromotionCounts } from '@/store/operations/promotions'
import type { PlainRoute } from './useMenuNavigation'

export type PromotionEntry = {
  route: PlainRoute
  icon: IconSource
  /** The operator names its promotions itself, apart from those with a text here. */
  title: { name: PromotionNameKey } | { text: Extract<TextKey, `profile.${string}ListItemTitle`> }
  isShown?: boolean
  count?: number
}

const add = (...counts: (number | undefined)[]) => counts.reduce<number>((sum, count = 0) => sum + count, 0)

/** The kinds of promotion that the operator offers, with what waits for the player in each. */
export function getPromotionEntries(
  features: ConfigurationFeatures = {},
  regulator?: ERegulator,
  counts: PromotionCounts = {},
): PromotionEntry[] {
  const { gamesEnabled, sportsEnabled, cashbackEnabled, sportBonusesEnabled } = features
  const hasBoosts = features.boostSettings?.enabled
  const entries: PromotionEntry[] = [
    {
      route: 'BoostsOverview',
      icon: IconSource.RocketLaunch,
      title: { name: 'BoostsName' },
      isShown: gamesEnabled && hasBoosts,
      count: sportsEnabled ? counts.unusedSelfActivatedBoostGamesCount : counts.unusedSelfActivatedBoostCount,
    },
    {
      route: 'CashbackOverview',
      icon: IconSource.SealPercent,
      title: { name: 'CashbacksName' },
      isShown: cashbackEnabled,
      count: gamesEnabled && sportsEnabled ? counts.unclaimedCashbackGamesCount : counts.unclaimedCashbackCount,
    },
    {
      route: 'SportPromotionsOverview',
      icon: IconSource.Football,
      title: { text: 'profile.sportPromotionsListItemTitle' },
      isShown:
        sportBonusesEnabled || features.sportBoostedAccountEnabled || (sportsEnabled && (hasBoosts || cashbackEnabled)),
      count: add(
        counts.claimableSportBonusesCount,
        counts.unusedSelfActivatedBoostSportsCount,
        counts.claimableSportBoostedAccountsCount,
        counts.unclaimedCashbackSportsCount,
      ),
    },
    {
      route: 'PlaythroughBonusOverview',
      icon: IconSource.SketchLogo,
      title: { text: 'profile.playthroughBonuseListItemTitle' },
      isShown: features.bonusesEnabled,
      count: counts.availablePlaythroughBonusesCount,
    },
    {
      route: 'FreeSpinsOverview',
      icon: IconSource.PokerChip,
      title: { name: 'FreeSpins' },
      isShown: features.freeSpinsEnabled,
      count: counts.freeSpinsBatchesLeft,
    },
    {
      route: 'Vouchers',
      icon: IconSource.Ticket,
      title: { text: 'profile.vouchersListItemTitle' },
      isShown: features.vouchersEnabled,
      count: counts.unusedVoucherCount,
    },
    {
      route: 'PromotionBundleOverview',
      icon: IconSource.Gift,
      title: { name: 'ActionBundles' },
      isShown: features.actionBundlesEnabled,
      count: counts.claimableActionBundlesCount,
    },
    {
      route: 'MissionsOverview',
      icon: IconSource.ListChecks,
      title: { name: 'MissionsName' },
      isShown: features.boosterPackMissionsEnabled,
      count: counts.boosterPackMissionsLeft,
    },
    {
      route: 'BoosterPacksOverview',
      icon: IconSource.Lightning,
      title: { name: 'BoosterPacksName' },
      isShown: features.boosterPacksEnabled,
      count: counts.boosterPacksLeft,
    },
    {
      route: 'PermissionsOverview',
      icon: IconSource.Star,
      title: { text: 'profile.permissionsListItemTitle' },
      isShown: getLicenceRules(regulator).hasPromotionOptIns,
    },
  ]
  const shown = entries.filter(({ isShown }) => isShown)
  const hasOnlyBoostedAccounts =
    shown.length === 1 && features.sportBoostedAccountEnabled && !sportBonusesEnabled && !hasBoosts && !cashbackEnabled
  return hasOnlyBoostedAccounts ? [] : shown
}
