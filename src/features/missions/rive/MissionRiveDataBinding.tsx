import { useLayoutEffect, useMemo, useRef, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { playRiveIfNeeded, setRiveProperties, toRiveLanguage } from '@/common/media/rive'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import type { RiveHandle } from '@/platform/RiveView.types'
import type { BoosterPackMissionEntry } from '@/store/booster-pack-client/operations'
import type { MissionRiveViewProps } from './MissionRiveClassic'
import { MissionRiveFrame } from './MissionRiveFrame'
import { getMissionRiveValues, MissionViewModel } from './missionViewModel'
import { type MissionCriterionCard, useMissionRiveCriteria } from './useMissionRiveCriteria'
import { useMissionTriggers } from './useMissionTriggers'

type Values = ReturnType<typeof getMissionRiveValues>

/** Tells the animation what has changed since the previous values. */
function write({ instance }: RiveHandle, cards: MissionCriterionCard[], values: Values, previous?: Values) {
  setRiveProperties(instance, values.main, previous?.main)
  for (const [index, { criterion, tiers }] of cards.entries()) {
    const [now, before] = [values.criteria[index], previous?.criteria[index]]
    if (!now) continue
    setRiveProperties(criterion, now.values, before?.values)
    for (const [place, tier] of tiers.entries()) setRiveProperties(tier, now.tiers[place] ?? {}, before?.tiers[place])
  }
}

const sortCriteria = (mission: BoosterPackMissionEntry): BoosterPackMissionEntry => ({
  ...mission,
  missionCriteria: [...mission.missionCriteria].sort((a, b) => a.ordinal - b.ordinal),
})

/** An animation that is bound to a view model, with lists of the criteria and their tiers. */
export function MissionRiveDataBinding({ mission: delivered, getIsDragging, onReload }: MissionRiveViewProps) {
  // Stays the same object until the back end sends the mission again, because claimed criteria are stored with it.
  const mission = useMemo(() => sortCriteria(delivered), [delivered])
  const { appLanguage } = useAppLanguage()
  const { width, height } = useWindowDimensions()
  const [view, setView] = useState<RiveHandle>()
  const written = useRef<{ cards: MissionCriterionCard[]; values: Values }>(undefined)
  const { cards, isBroken } = useMissionRiveCriteria(
    view,
    mission.missionCriteria.map(({ targetValues = [] }) => targetValues.length),
  )
  const { claimedOrdinals, failure } = useMissionTriggers({ view, cards, mission, getIsDragging })

  // Before the animation shows.
  useLayoutEffect(() => {
    if (!view || !cards) return
    const values = getMissionRiveValues(mission, claimedOrdinals)
    const settings = { language: toRiveLanguage(appLanguage), isLandscape: width > height }
    setRiveProperties(view.instance, settings)
    write(view, cards, values, written.current?.cards === cards ? written.current.values : undefined)
    written.current = { cards, values }
    playRiveIfNeeded(view)
  }, [view, cards, mission, claimedOrdinals, appLanguage, width, height])

  return (
    <MissionRiveFrame
      mission={mission}
      isReady={!!cards}
      failure={failure}
      isBroken={isBroken}
      artboard={MissionViewModel.Artboard}
      fit={mission.missionCriteria.length > 1 ? 'layout' : 'contain'}
      onChange={setView}
      onReload={onReload}
    />
  )
}
