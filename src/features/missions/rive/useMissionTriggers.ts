import { useEffect, useEffectEvent, useState } from 'react'
import { addRiveTriggerListener, playRiveIfNeeded, setRiveBooleanProperty } from '@/common/media/rive'
import type { RiveHandle } from '@/platform/RiveView.types'
import type { BoosterPackMissionEntry, MissionCriterion } from '@/store/booster-pack-client/operations'
import { MissionViewModel } from './missionViewModel'
import { useMissionRiveActions } from './useMissionRiveActions'
import type { MissionCriterionCard } from './useMissionRiveCriteria'
import { usePlayCriterion } from './usePlayCriterion'

const { Enroll, Claim, Redirect, Play, OpenLoyaltyShop, ServerResponded } = MissionViewModel
const NONE: readonly number[] = []

type MissionTriggers = {
  view: RiveHandle | undefined
  /** One for each criterion, in the same order. */
  cards: MissionCriterionCard[] | undefined
  mission: BoosterPackMissionEntry
  getIsDragging: () => boolean
}

/** Does what a data-bound animation asks for by its triggers. */
export function useMissionTriggers({ view, cards, mission, getIsDragging }: MissionTriggers) {
  const actions = useMissionRiveActions(mission, {
    onClaimed() {
      setRiveBooleanProperty(view?.instance, ServerResponded, true)
      playRiveIfNeeded(view)
    },
    failsWithCriteria: true,
  })
  const play = usePlayCriterion(mission, getIsDragging)
  /** The criteria that were claimed here since the back end last sent the mission. */
  const [claimed, setClaimed] = useState({ mission, ordinals: NONE })
  const claimedOrdinals = claimed.mission === mission ? claimed.ordinals : NONE

  const claimCriterion = ({ ordinal }: MissionCriterion) =>
    actions.claimCriterion({
      ordinal,
      onDone(pack) {
        setClaimed(before => ({
          mission,
          ordinals: [...(before.mission === mission ? before.ordinals : NONE), ordinal],
        }))
        actions.keepPrize(ordinal, pack)
      },
    })
  const enrollCriterion = ({ ordinal }: MissionCriterion) => actions.enrollCriterion({ ordinal, onDone: () => {} })

  const missionTriggers = {
    [Enroll]: actions.enrollMission,
    [Claim]: actions.claimMission,
    [Redirect]: () => actions.openPrizeWhenKnown('mission'),
  }
  const criterionTriggers = {
    [Enroll]: enrollCriterion,
    [Play]: play,
    [Claim]: claimCriterion,
    [Redirect]: ({ ordinal }: MissionCriterion) => actions.openPrizeWhenKnown(ordinal),
    [OpenLoyaltyShop]: actions.openLoyaltyShop,
  }
  const answer = useEffectEvent((name: keyof typeof missionTriggers) => void missionTriggers[name]())
  const answerCriterion = useEffectEvent((name: keyof typeof criterionTriggers, index: number) => {
    const criterion = mission.missionCriteria[index]
    if (criterion) void criterionTriggers[name](criterion)
  })

  useEffect(() => {
    if (!cards) return
    const removers = [
      ...([Enroll, Claim, Redirect] as const).map(name =>
        addRiveTriggerListener(view?.instance, name, () => answer(name)),
      ),
      ...cards.flatMap(({ criterion }, index) =>
        ([Enroll, Play, Claim, Redirect, OpenLoyaltyShop] as const).map(name =>
          addRiveTriggerListener(criterion, name, () => answerCriterion(name, index)),
        ),
      ),
    ]
    return () => removers.forEach(remove => remove?.())
  }, [view, cards])

  return { claimedOrdinals, failure: actions.failure }
}
