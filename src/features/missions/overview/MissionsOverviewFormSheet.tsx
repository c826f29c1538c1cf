import { StyleSheet } from 'react-native-unistyles'
import { FormSheetHeader } from '@/common/FormSheetHeader'
import { capitalize } from '@/core/base/capitalize'
import { usePromotionCounts } from '@/core/promotions/usePromotionCounts'
import { usePromotionNames } from '@/core/promotions/usePromotionNames'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { MissionsRefreshButton } from '../MissionsRefreshButton'
import { useMissionsRedesign } from '../useMissionsRedesign'
import { MissionsOverview } from './MissionsOverview'
import { useIsDragging } from './useIsDragging'

/** The missions over a running game. */
export function MissionsOverviewFormSheet() {
  const { isRedesigned } = useMissionsRedesign()
  const [missionsFeatureName = ''] = usePromotionNames(['MissionsName'])
  const count = usePromotionCounts()?.boosterPackMissionsLeft
  const { getIsDragging, onDrag } = useIsDragging()
  const title = capitalize(missionsFeatureName)

  return (
    <FormSheetScrollView
      {...onDrag}
      contentContainerStyle={styles.content}
      stickyHeader={
        <FormSheetHeader
          title={count && !isRedesigned ? `${title} (${count})` : title}
          headerRight={() => <MissionsRefreshButton variant="neutral" />}
        />
      }
    >
      <MissionsOverview isBottomSheetMission getIsDragging={getIsDragging} />
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create(({ spacing }) => ({ content: { paddingTop: spacing.gridSize(2) } }))
