import { PromotionDetails } from '@/common/promotions/PromotionDetails'
import { IconSource } from '@/design-system/icons'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import type { FreeSpinsAward } from '@/store/operations/free-spins'
import { PromotionDetailsTimer } from '../details/PromotionDetailsTimer'
import { formatPlayingTime } from './freeSpinsRules'

/** When an award ends and, if it is for a playing time instead of a number of spins, how long that time is. */
export function FreeSpinsDetailsTiming({ freeSpin }: { freeSpin: FreeSpinsAward }) {
  const { t } = useTranslation()
  const locale = useLocale()
  const { status, expiryDate, countdownDurationInSeconds } = freeSpin
  const isWaiting = status === 'ReadyToBeClaimed'

  return (
    <PromotionDetails
      title={t('profile.promotions.freeSpins.timingTitle')}
      rows={[
        {
          icon: isWaiting ? IconSource.Clock : IconSource.HourglassMedium,
          label: t(`profile.promotions.freeSpins.${isWaiting ? 'toActivateBeforeLabel' : 'timeLeftLabel'}`),
          value: !!expiryDate && <PromotionDetailsTimer endsAt={expiryDate} />,
        },
        {
          icon: IconSource.Clock,
          label: t('profile.promotions.freeSpins.durationLabel'),
          value: formatPlayingTime(countdownDurationInSeconds, locale),
        },
      ]}
    />
  )
}
