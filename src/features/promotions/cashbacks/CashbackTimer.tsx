import type { ECashbackStatus } from '@/base/enums'
import { PromotionTimer } from '@/common/promotions/countdown/PromotionTimer'
import { useTranslation } from '@/i18n/useTranslation'
import type { CashbackOverviewEntry } from '@/store/operations/cashbacks'
import { getCashbackEnd } from './cashbackRules'

type CashbackTimerProps = { cashback: CashbackOverviewEntry; status: ECashbackStatus }

/** How long a cashback still runs or waits. */
export function CashbackTimer({ cashback, status }: CashbackTimerProps) {
  const { t } = useTranslation()
  const isToCome = status === 'Scheduled'
  const date = isToCome ? cashback.startDate : getCashbackEnd(cashback, status)
  if (!date) return null
  return (
    <PromotionTimer
      endsAt={date}
      inverted={isToCome}
      label={t(`profile.promotions.cashback.${isToCome ? 'startsInLabel' : 'expiresInLabel'}`)}
    />
  )
}
