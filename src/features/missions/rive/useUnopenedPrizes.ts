import { useEffect, useEffectEvent, useRef } from 'react'
import { usePromotionFreeze } from '@/common/promotions/freeze/usePromotionFreeze'
import { showPlayerToast } from '@/core/session/showPlayerToast'
import { useClaimBoosterPack } from '@/features/booster-packs/useClaimBoosterPack'
import { useReadClosedPacks } from '@/features/booster-packs/useReadClosedPacks'
import { useTranslation } from '@/i18n/useTranslation'
import type {
  BoosterPackEntry,
  BoosterPackMissionEntry,
  BoosterPackServiceId,
} from '@/store/booster-pack-client/operations'
import { getAnimationSource } from '../missionRules'

const isPlain = ({ riveAnimation }: BoosterPackEntry) => !getAnimationSource(riveAnimation)

/**
 * A prize comes in a pack, which a second request opens. That may never have been sent, so what has been collected and
 * has no animation of its own is opened at the next look at the mission. Gives a function that finds the pack of a claim
 * whose answer got lost.
 */
export function useUnopenedPrizes({ status, missionCriteria }: BoosterPackMissionEntry) {
  const { t } = useTranslation()
  const { isFrozen } = usePromotionFreeze()
  const readClosedPacks = useReadClosedPacks()
  // What stays closed stands among the player's packs, and says there why.
  const { run: openPack } = useClaimBoosterPack({ showRefusal: () => {} })
  /** The closed packs from before any claim made here. */
  const earlierIds = useRef<BoosterPackServiceId[]>(undefined)

  const tell = () =>
    showPlayerToast({
      description: t('profile.promotions.missions.claimMissionSuccessToast'),
      type: 'success',
      id: 'ClaimMissionToast',
    })
  const look = useEffectEvent(async () => {
    const packs = await readClosedPacks()
    earlierIds.current = packs.map(({ id }) => id)
    const isCollected = status === 'Claimed' || missionCriteria.some(({ claimed }) => claimed)
    for (const { id } of isCollected ? packs.filter(isPlain) : []) await openPack({ boosterPackId: id, onOpened: tell })
  })
  useEffect(() => {
    if (!isFrozen) look().catch(() => {})
  }, [isFrozen])

  async function findPack() {
    const packs = await readClosedPacks().catch(() => [])
    return packs.find(pack => isPlain(pack) || earlierIds.current?.includes(pack.id) === false)
  }
  return findPack
}
