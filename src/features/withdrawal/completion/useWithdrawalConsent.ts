import { useEffect, useEffectEvent, useState } from 'react'
import { useIsInFront } from '@/core/screens/useIsInFront'
import { hasLoss } from './lostPromotions'
import type { useLostPromotions } from './useLostPromotions'

/**
 * Whether to ask the player before a withdrawal, because it costs promotions or because that can't be found out. A
 * withdrawal that costs nothing starts without a question, but only once: if it is refused or its answer gets lost, the
 * player decides what to do next. Nor does it start for a player who has been elsewhere meanwhile: hours may have passed.
 */
export function useWithdrawalConsent(
  { data, isError, isStale }: ReturnType<typeof useLostPromotions>,
  start: () => Promise<unknown>,
) {
  const isInFront = useIsInFront()
  const [step, setStep] = useState<'reading' | 'starting' | 'asking'>('reading')
  if (step === 'reading') {
    if (!isInFront || isError || (data && hasLoss(data))) setStep('asking')
    else if (data && !isStale) setStep('starting')
  }

  const begin = useEffectEvent(() => void start().then(() => setStep('asking')))
  useEffect(() => {
    if (step === 'starting') begin()
  }, [step])
  return step === 'asking'
}
