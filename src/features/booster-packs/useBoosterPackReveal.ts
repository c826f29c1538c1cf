import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { usePromotionFreeze } from '@/common/promotions/usePromotionFreeze'
import { usePromotionFrozenGuard } from '@/common/promotions/usePromotionFrozenGuard'
import type { BoosterPackServiceId } from '@/store/booster-pack-client/records'
import { getPackResult } from './boosterPackRules'
import { useBoosterPackToken } from './useBoosterPackToken'
import { useClaimBoosterPack } from './useClaimBoosterPack'

export type BoosterPackReveal = {
  boosterPackId: BoosterPackServiceId
  /** Opens the pack without a press. */
  autoClaim?: boolean
  /** The pack was opened before and held this; nothing is claimed. */
  initialResultIndex?: number
  /** Where that prize leads. */
  initialRedirectUrl?: string
}

/** Opens one pack, once, as soon as it may be: the token is there and promotions are not frozen. */
export function useBoosterPackReveal(
  { boosterPackId, autoClaim = false, initialResultIndex, initialRedirectUrl = '' }: BoosterPackReveal,
  { tellsFreeze }: { tellsFreeze: boolean },
) {
  const { isFrozen } = usePromotionFreeze()
  const guard = usePromotionFrozenGuard()
  const token = useBoosterPackToken()
  const { mutate, data, error } = useClaimBoosterPack()
  const isClaimed = useRef(false)
  const [isPressed, setIsPressed] = useState(false)

  const isKnown = initialResultIndex !== undefined
  const isWanted = !isKnown && (isPressed || (autoClaim && !isFrozen))
  const hasToken = !!token.data?.token

  const claim = useEffectEvent(() => {
    if (isClaimed.current) return
    isClaimed.current = true
    mutate(boosterPackId)
  })
  useEffect(() => {
    if (isWanted && hasToken) claim()
  }, [isWanted, hasToken])

  const tellFreeze = useEffectEvent(() => void guard())
  const isHeldBack = autoClaim && isFrozen && tellsFreeze && !isKnown
  useEffect(() => {
    if (isHeldBack) tellFreeze()
  }, [isHeldBack])

  return {
    /** Whether the animation is under way, or over. */
    isStarted: isKnown || isWanted || !!data,
    result: isKnown ? { index: initialResultIndex, redirectUrl: initialRedirectUrl } : data && getPackResult(data),
    error,
    /** The player has pressed; without a token nothing comes of it. */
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
