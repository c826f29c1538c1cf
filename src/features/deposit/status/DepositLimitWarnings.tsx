import { useEffect } from 'react'
import { useActiveDepositLimits } from '@/common/limits/useActiveDepositLimits'
import { navigationRef } from '@/core/links/navigationRef'
import { usePrevious } from '@/design-system/hooks/usePrevious'
import { getDepositLimitWarning } from './depositStatus'

/** Warns a player whose deposit has used half, or all, of a limit. It draws nothing itself. */
export function DepositLimitWarnings() {
  const { data: limits } = useActiveDepositLimits()
  const previous = usePrevious(limits)
  const limit = limits && getDepositLimitWarning(limits, previous)

  useEffect(() => {
    if (limit) navigationRef.navigate('LimitExceededFormSheet', { limit }, { pop: true })
  }, [limit])

  return null
}
