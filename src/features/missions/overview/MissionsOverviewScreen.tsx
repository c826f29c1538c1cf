import { useQueryClient } from '@tanstack/react-query'
import { useRefreshByUser } from '@/core/reading/useRefreshByUser'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { RefreshControl } from '@/design-system/atoms/RefreshControl'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { refreshMissions } from '../refreshMissions'
import { useMissionsRedesign } from '../useMissionsRedesign'
import { MissionsOverviewV2 } from './MissionsOverviewV2'
import { MissionsOverviewV3 } from './MissionsOverviewV3'
import { useIsDragging } from './useIsDragging'

export function MissionsOverviewScreen() {
  const client = useQueryClient()
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(() => refreshMissions(client))
  const { getIsDragging, onDrag } = useIsDragging()
  const { isRedesigned, isKnown } = useMissionsRedesign()

  if (!isKnown) return <ActivityIndicator />
  if (isRedesigned) return <MissionsOverviewV3 isBottomSheetMission={false} />
  return (
    <SafeAreaScrollView
      {...onDrag}
      edges={['left', 'right', 'bottom']}
      refreshControl={<RefreshControl refreshing={isRefetchingByUser} onRefresh={refetchByUser} />}
    >
      <MissionsOverviewV2 getIsDragging={getIsDragging} />
    </SafeAreaScrollView>
  )
}
