import { useState } from 'react'
import { EBoosterPackMissionRenderMode } from '@/store/booster-pack-client/enums'
import type { BoosterPackMissionEntry } from '@/store/booster-pack-client/operations'
import { MissionRiveClassic } from './MissionRiveClassic'
import { MissionRiveDataBinding } from './MissionRiveDataBinding'

type MissionRiveProps = {
  mission: BoosterPackMissionEntry
  /** Whether the list around it is being scrolled: a finger that passes then is no press. */
  getIsDragging?: () => boolean
}

const standsStill = () => false

/** The animation in which a mission is played. */
export function MissionRive({ mission, getIsDragging = standsStill }: MissionRiveProps) {
  const [attempt, setAttempt] = useState(0)
  const isDataBound = mission.renderMode === EBoosterPackMissionRenderMode.RiveWithDataBinding
  const View = isDataBound ? MissionRiveDataBinding : MissionRiveClassic
  // A new attempt loads the file anew.
  const reload = () => setAttempt(attempt + 1)
  return <View key={attempt} mission={mission} getIsDragging={getIsDragging} onReload={reload} />
}
