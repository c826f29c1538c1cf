import { PromotionTiming } from '../details/PromotionTiming'
import type { CashbackDetailsProps } from './CashbackDetailsInfoFields'
import { isUnderWay } from './cashbackRules'
import { useCashbackDuration } from './useCashbackDuration'

/** When a cashback starts, must be activated and ends. */
export function CashbackDetailsTiming({ cashback, status }: CashbackDetailsProps) {
  const duration = useCashbackDuration(cashback)
  const isActive = status === 'Active'
  return (
    <PromotionTiming
      group="profile.promotions.cashback"
      startsAt={status === 'Scheduled' && cashback.startDate}
      activateBefore={status === 'Unclaimed' && cashback.expiryDate}
      startedAt={isActive && cashback.startDate}
      endsAt={isActive ? cashback.endDate : status === 'AwaitingWin' && cashback.winDeadline}
      duration={!isUnderWay(status) && duration}
    />
  )
}
