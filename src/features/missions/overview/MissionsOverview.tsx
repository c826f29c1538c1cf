import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { useMissionsRedesign } from '../useMissionsRedesign'
import { MissionsOverviewV2 } from './MissionsOverviewV2'
import { MissionsOverviewV3 } from './MissionsOverviewV3'

export type MissionsOverviewProps = {
  isBottomSheetMission?: boolean
  /** Whether the player is scrolling: a finger that lands on an animation then is no press. */
  getIsDragging: () => boolean
}

/** The missions as the operator wants them shown. */
export function MissionsOverview({ isBottomSheetMission = false, getIsDragging }: MissionsOverviewProps) {
  const { isRedesigned, isKnown } = useMissionsRedesign()
  if (!isKnown) return <ActivityIndicator />
  if (isRedesigned) return <MissionsOverviewV3 isBottomSheetMission={isBottomSheetMission} />
  return <MissionsOverviewV2 getIsDragging={getIsDragging} />
}
