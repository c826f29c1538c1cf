import type { EBoostStatus } from '@/base/enums'
import { PromotionCountdown } from '@/common/promotions/countdown/PromotionCountdown'
import { PromotionTimer } from '@/common/promotions/countdown/PromotionTimer'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useTranslation } from '@/i18n/useTranslation'
import type { BoostOverviewEntry } from '@/store/operations/boosts'

/** How long a boost still runs or waits. */
export function BoostTimer({ boost, status }: { boost: BoostOverviewEntry; status: EBoostStatus }) {
  const { t } = useTranslation()
  const [boostFeatureName = ''] = usePromotionNames(['BoostName'])
  const { startDate, endDate, boostUserState } = boost

  if (status === 'Active' && endDate)
    return (
      <PromotionTimer
        endsAt={endDate}
        label={t('profile.promotions.boosts.boostExpiresInLabel', { boostFeatureName })}
      />
    )
  if (status === 'Unclaimed' && boostUserState?.expiryDate)
    return (
      <PromotionTimer
        endsAt={boostUserState.expiryDate}
        label={t('profile.promotions.boosts.timeLeftToActivateLabel')}
      />
    )
  if (status === 'Scheduled' && startDate)
    return <PromotionCountdown date={startDate * 1000} label={t('profile.promotions.boosts.startsInLabel')} />
  return null
}
