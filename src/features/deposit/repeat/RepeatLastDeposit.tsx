import type { LastDepositInfo } from '@/store/operations/deposits'
import { useDepositMethods } from '../methods/useDepositMethods'
import { RepeatLastDepositCard } from './RepeatLastDepositCard'

/** Offers the last deposit once more, as long as its method exists. */
export function RepeatLastDeposit({ last }: { last: LastDepositInfo | '' | undefined }) {
  const { data: methods, isError } = useDepositMethods()
  const method = last ? methods?.find(({ id }) => id === last.id) : undefined
  const isMethodKnown = !!methods || isError

  if (!last || (isMethodKnown && !method)) return null
  return <RepeatLastDepositCard key={last.id} data={last} method={method} />
}
