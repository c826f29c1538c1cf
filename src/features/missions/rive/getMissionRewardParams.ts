import type { BoosterPackEntry, BoosterPackServiceId } from '@/store/booster-pack-client/operations'
import { getAnimationSource } from '../missionRules'

export type MissionRewardParams = {
  /** The address of the pack's animation. */
  source: string
  boosterPackId: BoosterPackServiceId
  stateMachineName: string
  /** The pack is still to be opened. */
  autoClaim: boolean
  renderMode?: BoosterPackEntry['renderMode']
  /** Of an opened pack: the place of its prize among all cards, and where the prize leads. */
  resultIndex?: number
  redirectUrl?: string
}

/** How the prize of a mission is revealed; nothing when its pack has no animation. */
export function getMissionRewardParams(pack: BoosterPackEntry): MissionRewardParams | undefined {
  const source = getAnimationSource(pack.riveAnimation)
  if (!source) return undefined
  const { id, claimed = false, cards: [prize] = [], cardPool = [], renderMode } = pack
  return {
    source,
    boosterPackId: id,
    stateMachineName: 'StateMachine',
    autoClaim: !claimed,
    renderMode,
    ...(claimed &&
      prize && {
        resultIndex: cardPool.findIndex(({ id: card }) => card === prize.id),
        redirectUrl: pack.redirectUrl ?? prize.redirectUrl,
      }),
  }
}
