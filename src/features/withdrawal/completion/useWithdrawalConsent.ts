import { useEffect, useEffectEvent, useState } from 'react'
import { hasLoss } from './lostPromotions'
import type { useLostPromotions } from './useLostPromotions'

/**
 * Whether to ask the player before a withdrawal: when it costs promotions, or nobody can tell. One that turns out to
 * cost nothing starts without a question; that happens once, whatever is read later. The player decides what follows if
 * it was refused, or its answer got lost.
 */
export function useWithdrawalConsent(
  { data, isError, isStale }: ReturnType<typeof useLostPromotions>,
  start: () => Promise<unknown>,
) {
  const [step, setStep] = useState<'reading' | 'starting' | 'asking'>('reading')
  if (step === 'reading') {
    if (isError || (data && hasLoss(data))) setStep('asking')
    else if (data && !isStale) setStep('starting')
  }

  const begin = useEffectEvent(() => void start().then(() => setStep('asking')))
  useEffect(() => {
    if (step === 'starting') begin()
  }, [step])
  return step === 'asking'
}
