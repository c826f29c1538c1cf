import { StyleSheet } from 'react-native-unistyles'
import { capitalize } from '@/base/format/capitalize'
import { usePromotionCounts } from '@/common/promotions/usePromotionCounts'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { FormSheetHeader } from '@/common/sheets/FormSheetHeader'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { MissionsRefreshButton } from '../MissionsRefreshButton'
import { useMissionsRedesign } from '../useMissionsRedesign'
import { MissionsOverviewV2 } from './MissionsOverviewV2'
import { MissionsOverviewV3 } from './MissionsOverviewV3'
import { useIsDragging } from './useIsDragging'

/** The missions over a running game. */
export function MissionsOverviewFormSheet() {
  const { isRedesigned, isKnown } = useMissionsRedesign()
  const [missionsFeatureName = ''] = usePromotionNames(['MissionsName'])
  const count = usePromotionCounts()?.boosterPackMissionsLeft
  const { getIsDragging, onDrag } = useIsDragging()
  const title = capitalize(missionsFeatureName)

  const header = (
    <FormSheetHeader
      title={count && !isRedesigned ? `${title} (${count})` : title}
      headerRight={() => <MissionsRefreshButton variant="neutral" />}
    />
  )

  if (isRedesigned) return <MissionsOverviewV3 isBottomSheetMission stickyHeader={header} />
  return (
    <FormSheetScrollView {...onDrag} contentContainerStyle={styles.content} stickyHeader={header}>
      {isKnown ? <MissionsOverviewV2 getIsDragging={getIsDragging} /> : <ActivityIndicator />}
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create(({ spacing }) => ({ content: { paddingTop: spacing.gridSize(2) } }))
