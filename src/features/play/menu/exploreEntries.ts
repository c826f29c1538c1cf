import { IconSource } from '@/design-system/icons'
import type { ConfigurationFeatures } from '@/store/operations/configuration'
import type { PromotionCounts } from '@/store/operations/promotions'

type Player = {
  /** Whether the player may receive promotions. */
  isAllowed?: boolean
  features?: ConfigurationFeatures
  counts?: PromotionCounts
}

/** Where the menu of a running game leads, with what waits for the player there. */
export const getExploreEntries = ({ isAllowed = false, features = {}, counts = {} }: Player) =>
  [
    {
      id: 'BonusesListItem',
      route: 'PlaythroughBonusesFormSheet',
      icon: IconSource.SketchLogo,
      isShown: isAllowed && features.bonusesEnabled,
      count: counts.availablePlaythroughBonusesCount,
    },
    {
      id: 'BoostListItem',
      route: 'BoostsOverviewFormSheet',
      icon: IconSource.RocketLaunch,
      isShown: isAllowed,
      count: counts.unusedSelfActivatedBoostCount,
    },
    {
      id: 'CashbackListItem',
      route: 'CashbackOverviewFormSheet',
      icon: IconSource.SealPercent,
      isShown: isAllowed && features.cashbackEnabled,
      count: counts.unclaimedCashbackGamesCount,
    },
    { id: 'GamesListItem', route: 'GameMenuGamesFormSheet', icon: IconSource.Games, isShown: true, count: 0 },
    {
      id: 'MissionsListItem',
      route: 'MissionsOverviewFormSheet',
      icon: IconSource.ListChecks,
      isShown: isAllowed && features.boosterPackMissionsEnabled,
      count: counts.boosterPackMissionsLeft,
    },
  ] as const
