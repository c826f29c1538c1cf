import { PromotionDetails } from '@/common/promotions/PromotionDetails'
import { IconSource } from '@/design-system/icons'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { useTranslation } from '@/i18n/useTranslation'
import type { PlaythroughBonusEntry } from '@/store/operations/bonuses'
import { PromotionDetailsTimer } from '../details/PromotionDetailsTimer'

/** When a bonus has started and when it ends. */
export function PlaythroughBonusDetailsTiming({ bonus }: { bonus: PlaythroughBonusEntry }) {
  const { t } = useTranslation()
  const formatMoment = useFormatMoment()
  const { status, activatedOn, expiryDate } = bonus
  const hasStarted = status === 'Activated' || status === 'Queued'

  return (
    <PromotionDetails
      title={t('profile.promotions.playthroughBonus.timingTitle')}
      rows={[
        {
          icon: IconSource.Clock,
          label: t('profile.promotions.playthroughBonus.startedOnLabel'),
          value: hasStarted && formatMoment(activatedOn),
        },
        {
          icon: hasStarted ? IconSource.HourglassMedium : IconSource.Clock,
          label: t(`profile.promotions.playthroughBonus.${hasStarted ? 'timeLeftLabel' : 'expiresInLabel'}`),
          value: !!expiryDate && <PromotionDetailsTimer endsAt={expiryDate} />,
        },
      ]}
    />
  )
}
