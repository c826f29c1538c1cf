import { useEffect, useEffectEvent, useState } from 'react'
import { hasLoss } from './lostPromotions'
import type { useLostPromotions } from './useLostPromotions'

/**
 * Whether to ask the player before a withdrawal: when it costs promotions, or nobody can tell. One that turns out to
 * cost nothing starts without a question; that happens once, whatever is read later.
 */
export function useWithdrawalConsent(
  { data, isError, isStale }: ReturnType<typeof useLostPromotions>,
  start: () => unknown,
) {
  const [step, setStep] = useState<'reading' | 'starting' | 'asking'>('reading')
  if (step === 'reading') {
    if (isError || (data && hasLoss(data))) setStep('asking')
    else if (data && !isStale) setStep('starting')
  }

  const begin = useEffectEvent(() => void start())
  useEffect(() => {
    if (step === 'starting') begin()
  }, [step])
  return step === 'asking'
}
