import { useEffect, useEffectEvent, useRef } from 'react'
import { addRiveEventListener, setRiveInput } from '@/common/media/rive'
import type { RiveEvent, RiveHandle } from '@/platform/RiveView.types'
import type { BoosterPackMissionEntry, MissionCriterion } from '@/store/booster-pack-client/operations'
import { calculateTierAndCriteriaFromRiveEvent, COLLECTED, criterionInputs, MissionConstants } from './missionInputs'
import { useMissionRiveActions } from './useMissionRiveActions'
import { usePlayCriterion } from './usePlayCriterion'

type View = RiveHandle | undefined

/** Does what an animation asks for by its events, and tells it the answers by its inputs. */
export function useRiveEvents(view: View, mission: BoosterPackMissionEntry, getIsDragging: () => boolean) {
  const tell = (input: string, value: number | boolean) =>
    setRiveInput(view, input, value, MissionConstants.ChildArtboard)
  const actions = useMissionRiveActions(mission, {
    onPrizeOpened: ({ hasLink }) => hasLink && tell(MissionConstants.ReceivedServerResponse, true),
  })
  const play = usePlayCriterion(mission, getIsDragging)
  /** The places, from 0, of the criteria that were named and claimed last. */
  const named = useRef(0)
  const claimed = useRef<number>(undefined)

  function showPrize(place: number, hasLink: boolean) {
    claimed.current = place
    tell(criterionInputs.status(place), COLLECTED)
    tell(criterionInputs.hasPrizeLink(place), hasLink)
  }

  const claimCriterion = ({ ordinal }: MissionCriterion, place: number) =>
    actions.claimCriterion({
      ordinal,
      onDone: pack => actions.keepPrize(ordinal, pack, ({ hasLink }) => showPrize(place, hasLink)),
    })

  const enrollCriterion = ({ ordinal }: MissionCriterion, place: number) =>
    actions.enrollCriterion({ ordinal, onDone: () => tell(criterionInputs.isEnrolled(place), true) })

  const handlers: Partial<Record<string, () => unknown>> = {
    [MissionConstants.EnrollClickedParent]: actions.enrollMission,
    [MissionConstants.EventClaim]: actions.claimMission,
    [MissionConstants.EventClaimOpenRive]: actions.claimMission,
    [MissionConstants.EventRedirect]: () => actions.openPrize('mission'),
  }
  const criterionHandlers: Partial<Record<string, (criterion: MissionCriterion, place: number) => unknown>> = {
    [MissionConstants.EventClaimCriteria]: claimCriterion,
    [MissionConstants.EventEnrollCriteria]: enrollCriterion,
    [MissionConstants.EventRedirectCriteria]: ({ ordinal }) => actions.openPrize(ordinal),
    [MissionConstants.EventRedirectToLoyaltyShop]: actions.openLoyaltyShop,
  }

  /**
   * The place of the criterion that an event is about. Its `day` counts from 1, and 0 means the same criterion as
   * before. Only the event that opens a prize may lack a `day`: it means the criterion that was claimed last.
   */
  function getPlace({ name, properties }: RiveEvent) {
    const day = properties?.day
    if (typeof day !== 'number') return name === MissionConstants.EventRedirectCriteria ? claimed.current : undefined
    if (day) named.current = day - 1
    return named.current
  }

  const answer = useEffectEvent((event: RiveEvent) => {
    void handlers[event.name]?.()
    const place = getPlace(event)
    const criterion = place === undefined ? undefined : mission.missionCriteria[place]
    if (place !== undefined && criterion) void criterionHandlers[event.name]?.(criterion, place)
    // Any event may also name a tier and a criterion to play.
    const target = calculateTierAndCriteriaFromRiveEvent(event.name)
    if (target) play(mission.missionCriteria[target.criteria])
  })

  useEffect(() => addRiveEventListener(view, event => answer(event)), [view])
  return actions.failure
}
