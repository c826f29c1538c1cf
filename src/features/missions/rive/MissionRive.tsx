import { useQueryClient } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { useNow } from '@/base/time/useNow'
import { EBoosterPackMissionRenderMode } from '@/store/booster-pack-client/enums'
import type { BoosterPackMissionEntry } from '@/store/booster-pack-client/operations'
import { endCriteria, getMissionMoments } from '../missionRules'
import { refreshMissions } from '../refreshMissions'
import { MissionRiveClassic } from './MissionRiveClassic'
import { MissionRiveDataBinding } from './MissionRiveDataBinding'

type MissionRiveProps = {
  mission: BoosterPackMissionEntry
  /** Whether the list around it is being scrolled: a finger that passes then is no press. */
  getIsDragging?: () => boolean
}

const standsStill = () => false

/** The animation in which a mission is played. */
export function MissionRive({ mission: delivered, getIsDragging = standsStill }: MissionRiveProps) {
  const client = useQueryClient()
  const [attempt, setAttempt] = useState(0)
  const now = useNow(undefined, time => Math.min(...getMissionMoments(delivered).filter(moment => moment > time)))
  const mission = useMemo(() => endCriteria(delivered, now), [delivered, now])
  const isDataBound = mission.renderMode === EBoosterPackMissionRenderMode.RiveWithDataBinding
  const View = isDataBound ? MissionRiveDataBinding : MissionRiveClassic
  async function reload() {
    await refreshMissions(client)
    // A new attempt loads the file anew.
    setAttempt(attempt + 1)
  }
  return <View key={attempt} mission={mission} getIsDragging={getIsDragging} onReload={reload} />
}
