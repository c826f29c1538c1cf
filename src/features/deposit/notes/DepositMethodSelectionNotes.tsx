import { useStrictestUserLimits } from '../amount/useStrictestUserLimits'
import { useDepositMethods } from '../methods/useDepositMethods'
import { DepositNotAllowedNote } from './DepositNotAllowedNote'
import { LimitsReached } from './LimitsReached'

/** Why a deposit may not go through, before a method is chosen. */
export function DepositMethodSelectionNotes() {
  const { data: methods } = useDepositMethods()
  const limits = useStrictestUserLimits()
  return (
    <>
      {methods?.length === 0 && <DepositNotAllowedNote />}
      <LimitsReached variant="info" {...limits} />
    </>
  )
}
