import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { BoosterPackMissionEntry } from '@/store/booster-pack-client/operations'
import { MissionCard } from './MissionCard'

type MissionRowProps = {
  missions: readonly BoosterPackMissionEntry[]
  /** A short row leaves its end free. */
  numColumns: number
  isBottomSheetMission: boolean
}

export const getMissionKey = ({ id, userStateId }: BoosterPackMissionEntry) => `${id}-${userStateId}`

/** Missions side by side. */
export function MissionRow({ missions, numColumns, isBottomSheetMission }: MissionRowProps) {
  return (
    <View style={[styles.row, isBottomSheetMission && styles.inSheet]}>
      {Array.from({ length: numColumns }, (_, column) => {
        const mission = missions[column]
        return (
          // Lists use a row again for other missions; an action under way stays with its own.
          <View key={mission ? getMissionKey(mission) : column} style={styles.cell}>
            {mission && <MissionCard mission={mission} isBottomSheetMission={isBottomSheetMission} />}
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', gap: gridSize(2), paddingBottom: gridSize(2) },
  inSheet: { paddingHorizontal: gridSize(2) },
  cell: { flex: 1 },
}))
