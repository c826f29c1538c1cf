import type { ERequiredField, EUserLimitV2Period } from '@/base/enums'
import { getLeftValue, getStrictestLimit } from '@/common/limits/useStrictestLimit'
import type { UserLimitOverview } from '@/store/operations/account'
import type { DepositPaymentMethod, LastDepositInfo } from '@/store/operations/deposits'

/** What each way to submit adds to a deposit, whatever the form holds. */
export const submitModes = {
  deposit: { oneClick: false, saveCardDetails: false },
  oneClickDeposit: { oneClick: true, usePreviousCard: false },
  /** The player pays from a new account, which is then saved, so no saved account is sent. */
  activateOneClick: { iban: undefined, saveCardDetails: true, usePreviousCard: false },
}

const getBounds = ({ limits }: Pick<DepositPaymentMethod, 'limits'> = {}) => ({
  minimum: limits?.minimumDepositAmount ?? 0,
  maximum: limits?.maximumDepositAmount ?? Infinity,
})

/** How much the player's own limits still let in, and whether that is less than a deposit of the minimum. */
export function getStrictestUserLimits(limits: UserLimitOverview | undefined, minimum = 0) {
  const strictestDepositLimit = getStrictestLimit(
    limits?.currentDailyDepositLimit,
    limits?.currentWeeklyDepositLimit,
    limits?.currentMonthlyDepositLimit,
  )
  const strictestNetDepositLimit = getStrictestLimit(
    limits?.currentDailyNetDepositLimit,
    limits?.currentWeeklyNetDepositLimit,
    limits?.currentMonthlyNetDepositLimit,
  )
  const balance = limits?.currentBalanceLimit
  const balanceLimit = getLeftValue(balance)
  const isReached = (left = Infinity) => left <= 0 || left < minimum

  return {
    strictestDepositLimit,
    strictestNetDepositLimit,
    balanceLimit,
    isDepositLimitReached: isReached(strictestDepositLimit.limit?.leftValue),
    isNetDepositLimitReached: isReached(strictestNetDepositLimit.limit?.leftValue),
    isBalanceLimitReached: isReached(balanceLimit),
    /** Only then may the limit keep the player from playing. */
    isBalanceLimitExceeded: (balance?.currentValue ?? 0) > (balance?.limitValue ?? Infinity),
  }
}

/** Whether one of the player's own limits is used up. Then no deposit is offered. */
export function isLimitUsedUp(limits?: UserLimitOverview) {
  const { isDepositLimitReached, isNetDepositLimitReached, isBalanceLimitReached } = getStrictestUserLimits(limits)
  return isDepositLimitReached || isNetDepositLimitReached || isBalanceLimitReached
}

type UserLimits = Pick<
  ReturnType<typeof getStrictestUserLimits>,
  'strictestDepositLimit' | 'strictestNetDepositLimit' | 'balanceLimit'
>

/** The broken rule names its text; the bound is what would be allowed. */
export type AmountFault =
  | { rule: 'required' }
  | { rule: 'minimumDepositAmount' | 'maximumDepositAmount' | 'balanceLimit'; bound: number }
  | { rule: 'depositLimit' | 'netDepositLimit'; bound: number; period?: EUserLimitV2Period }

/** The rule that an amount breaks. Of several upper bounds the lowest counts, and in a tie the player's own limits. */
export function checkDepositAmount(
  amount: number | undefined,
  method: Pick<DepositPaymentMethod, 'limits'> | undefined,
  { strictestDepositLimit: deposit, strictestNetDepositLimit: netDeposit, balanceLimit }: UserLimits,
): AmountFault | undefined {
  if (!amount) return { rule: 'required' }
  const { minimum, maximum } = getBounds(method)
  if (amount < minimum) return { rule: 'minimumDepositAmount', bound: minimum }

  const bounds: Exclude<AmountFault, { rule: 'required' }>[] = [
    { rule: 'depositLimit', bound: deposit.limit?.leftValue ?? Infinity, period: deposit.period },
    { rule: 'netDepositLimit', bound: netDeposit.limit?.leftValue ?? Infinity, period: netDeposit.period },
    { rule: 'balanceLimit', bound: balanceLimit },
    { rule: 'maximumDepositAmount', bound: maximum },
  ]
  const lowest = bounds.reduce((lowest, next) => (next.bound < lowest.bound ? next : lowest))
  return amount > lowest.bound ? lowest : undefined
}

/** Where a press on minus or plus leads, or the bound of the method that is in the way. */
export function stepDepositAmount(
  amount: number | undefined,
  direction: 1 | -1,
  method: Pick<DepositPaymentMethod, 'limits' | 'depositAmountStep'> = {},
) {
  const step = method.depositAmountStep ?? 1
  const next = Number.isFinite(amount) ? amount! + direction * step : step
  const { minimum, maximum } = getBounds(method)
  if (next < minimum) return { rule: 'minimumDepositAmount', bound: minimum } as const
  if (next > maximum) return { rule: 'maximumDepositAmount', bound: maximum } as const
  return { next }
}

/** The texts that some methods ask for. */
const textFields = { Code: 'code', VerificationCode: 'verificationCode', WalletId: 'walletId' } as const
type TextField = (typeof textFields)[keyof typeof textFields]

export const getMissingFields = (
  values: { [Field in TextField]?: unknown },
  requiredFields?: readonly ERequiredField[] | null,
) =>
  (requiredFields ?? []).flatMap(required => {
    const field = required === 'UsePreviousCard' ? undefined : textFields[required]
    return field && !String(values[field] ?? '').trim() ? [field] : []
  })

/** Whether an amount is all that a player must enter. The last deposit's wallet is known; a code serves only once. */
export const needsOnlyAmount = (
  { requiredFields }: Pick<DepositPaymentMethod, 'requiredFields'>,
  last?: Pick<LastDepositInfo, 'requiredFields'>,
) => !getMissingFields({ walletId: last?.requiredFields?.walletId }, requiredFields).length
