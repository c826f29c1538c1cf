import { useLayoutEffect, useState } from 'react'
import { setRiveInput } from '@/common/media/rive'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import type { RiveHandle } from '@/platform/RiveView.types'
import type { BoosterPackMissionEntry } from '@/store/booster-pack-client/operations'
import { getMissionInputs, MissionConstants } from './missionInputs'
import { MissionRiveFrame } from './MissionRiveFrame'
import { useRiveEvents } from './useRiveEvents'

export type MissionRiveViewProps = {
  mission: BoosterPackMissionEntry
  getIsDragging: () => boolean
  onReload: () => void
}

/** An animation that talks by inputs and events. */
export function MissionRiveClassic({ mission, getIsDragging, onReload }: MissionRiveViewProps) {
  const { appLanguage } = useAppLanguage()
  const [view, setView] = useState<RiveHandle>()
  const failure = useRiveEvents(view, mission, getIsDragging)

  // Before the animation shows.
  useLayoutEffect(() => {
    for (const [name, value] of Object.entries(getMissionInputs(mission, appLanguage)))
      setRiveInput(view, name, value, MissionConstants.ChildArtboard)
  }, [view, mission, appLanguage])

  return (
    <MissionRiveFrame
      mission={mission}
      isReady={!!view}
      failure={failure}
      fit="layout"
      onChange={setView}
      onReload={onReload}
    />
  )
}
