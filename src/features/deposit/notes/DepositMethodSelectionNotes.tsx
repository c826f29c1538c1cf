import { useGetDepositMoney } from '@/store/api/deposits'
import { useStrictestUserLimits } from '../amount/useStrictestUserLimits'
import { DepositNotAllowedNote } from './DepositNotAllowedNote'
import { LimitsReached } from './LimitsReached'

/** Why a deposit may not go through, before a method is chosen. */
export function DepositMethodSelectionNotes() {
  const { data } = useGetDepositMoney()
  const limits = useStrictestUserLimits()
  return (
    <>
      {data?.depositsAllowedByRegulator === false && <DepositNotAllowedNote />}
      <LimitsReached variant="info" {...limits} />
    </>
  )
}
