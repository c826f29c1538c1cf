import { useEffect, useEffectEvent, useState } from 'react'
import { usePromotionFreeze } from '@/common/promotions/freeze/usePromotionFreeze'
import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { useRunningWrite } from '@/core/writing/runningWrites'
import type { BoosterPackServiceId } from '@/store/booster-pack-client/operations'
import { getPackResult } from './boosterPackRules'
import { useBoosterPackToken } from './useBoosterPackToken'
import { useClaimBoosterPack, useOpenedPack } from './useClaimBoosterPack'

export type BoosterPackReveal = {
  boosterPackId: BoosterPackServiceId
  boosterPackName?: string
  /** Opens the pack without a press. */
  autoClaim?: boolean
  /** The pack was opened before and held this; nothing is claimed. */
  initialResultIndex?: number
  /** Where that prize leads. */
  initialRedirectUrl?: string
}

/** Opens one pack, once, as soon as it may be: the token is there and promotions are not frozen. */
export function useBoosterPackReveal(
  { boosterPackId, boosterPackName, autoClaim = false, initialResultIndex, initialRedirectUrl = '' }: BoosterPackReveal,
  { tellsFreeze }: { tellsFreeze: boolean },
) {
  const { isFrozen } = usePromotionFreeze()
  const guard = usePromotionFrozenGuard()
  const token = useBoosterPackToken()
  const [failure, setFailure] = useState<{ error: unknown }>()
  const { run } = useClaimBoosterPack({
    boosterPackName,
    showRefusal: (_, error) => setFailure({ error }),
    keepsScreenIfUnsent: true,
  })
  // Another animation of this pack, which is no longer on screen, may have started to open it.
  const isOpening = !!useRunningWrite(['boosterPack', boosterPackId])
  const opened = useOpenedPack(boosterPackId)
  const [isPressed, setIsPressed] = useState(false)
  const [hasTried, setHasTried] = useState(false)

  const isKnown = initialResultIndex !== undefined
  const isWanted = !isKnown && !opened && (isPressed || (autoClaim && !isFrozen && !hasTried))
  const hasToken = !!token.data?.token

  const claim = useEffectEvent(() =>
    run({ boosterPackId }).then(() => {
      setHasTried(true)
      setIsPressed(false)
    }),
  )
  useEffect(() => {
    if (isWanted && hasToken) void claim()
  }, [isWanted, hasToken])

  const tellFreeze = useEffectEvent(() => void guard())
  const isHeldBack = autoClaim && isFrozen && tellsFreeze && !isKnown
  useEffect(() => {
    if (isHeldBack) tellFreeze()
  }, [isHeldBack])

  return {
    /** Whether the animation is under way, or over. */
    isStarted: isKnown || isWanted || isOpening || !!opened,
    result: isKnown ? { index: initialResultIndex, redirectUrl: initialRedirectUrl } : opened && getPackResult(opened),
    failure,
    /** The pack should open, but its token could not be read. */
    isStuck: isWanted && !hasToken && token.isError,
    retry: token.refetch,
    /** Whether the pack may be opened now. */
    open() {
      const isFree = guard()
      if (isFree) setIsPressed(true)
      return isFree
    },
  }
}
