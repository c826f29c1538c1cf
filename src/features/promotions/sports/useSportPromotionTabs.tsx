import { capitalize } from '@/base/format/capitalize'
import { brand } from '@/brands/brand'
import { usePromotionCounts } from '@/common/promotions/usePromotionCounts'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useLicence } from '@/core/settings/useLicence'
import { useTranslation } from '@/i18n/useTranslation'
import { useAuthStore } from '@/login/useAuthStore'
import type { SportsBonusAccount } from '@/store/operations/sports-bonus'
import { BoostsSection } from '../boosts/BoostsSection'
import { CashbackSection } from '../cashbacks/CashbackSection'
import { BonusesSection } from './BonusesSection'
import { BoostedAccountsSection } from './BoostedAccountsSection'
import { FreeBetsSection } from './FreeBetsSection'
import { useSportBonuses } from './useSportBonuses'

const isClaimable = ({ status }: SportsBonusAccount) => status === 'ReadyToBeClaimed'

/** One tab for each kind of sports promotion that the operator has; dots mark those with something to take. */
export function useSportPromotionTabs() {
  const { t } = useTranslation()
  const features = useConfigurationSettings()?.features
  const { hasSportsDepositBonuses } = useLicence()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const counts = usePromotionCounts({ enabled: isLoggedIn })
  // The counts don't tell free bets from bonuses.
  const { freeBets, bonuses } = useSportBonuses(isLoggedIn && !!features?.sportBonusesEnabled)
  const names = usePromotionNames(['SportsBoostedAccountsName', 'BoostsName', 'CashbacksName'])
  const [boostedAccountsName = '', boostsName = '', cashbacksName = ''] = names.map(capitalize)

  return [
    {
      id: 'FreeBets',
      isShown: features?.sportBonusesEnabled,
      label: t(`profile.promotions.sport.freeBetsTab${brand.freeBetsWording}`),
      hasDot: freeBets.data?.some(isClaimable),
      content: <FreeBetsSection />,
    },
    {
      id: 'DepositBonuses',
      isShown: features?.sportBonusesEnabled && hasSportsDepositBonuses,
      label: t('profile.promotions.sport.bonusesTab'),
      hasDot: bonuses.data?.some(isClaimable),
      content: <BonusesSection />,
    },
    {
      id: 'BoostedAccounts',
      isShown: features?.sportBoostedAccountEnabled,
      label: boostedAccountsName,
      hasDot: !!counts?.claimableSportBoostedAccountsCount,
      content: <BoostedAccountsSection />,
    },
    {
      id: 'SportBoosts',
      isShown: features?.boostSettings?.enabled,
      label: boostsName,
      hasDot: !!counts?.unusedSelfActivatedBoostSportsCount,
      content: <BoostsSection contentType="Sports" />,
    },
    {
      id: 'SportCashbacks',
      isShown: features?.cashbackEnabled,
      label: cashbacksName,
      hasDot: !!counts?.unclaimedCashbackSportsCount,
      content: <CashbackSection contentType="Sports" />,
    },
    // The operator's own names may still be on their way.
  ].filter(({ isShown, label }) => isShown && label)
}
