import { useQueryClient } from '@tanstack/react-query'
import { type ReactElement, useState } from 'react'
import { View } from 'react-native'
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { chunk } from '@/base/chunk'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { EmptyState } from '@/common/reads/EmptyState'
import { useListRows } from '@/common/reads/useListRows'
import { mapRead } from '@/core/reading/mapRead'
import { useRefreshByUser } from '@/core/reading/useRefreshByUser'
import { RefreshControl } from '@/design-system/atoms/RefreshControl'
import { SafeAreaList } from '@/design-system/atoms/SafeAreaList'
import { FormSheetFlatList } from '@/design-system/components/FormSheetFlatList'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { getShownMissions } from '../missionRules'
import { refreshMissions } from '../refreshMissions'
import { useBoosterPackMission } from '../useBoosterPackMission'
import { getMissionKey, MissionRow } from './MissionRow'
import { MissionsFilter } from './MissionsFilter'

const MIN_CARD_WIDTH = 160

/** How many cards stand side by side; the sides of the list count as theirs, so that narrow phones have room for two. */
function useNumColumns(width: number) {
  const gap = useUnistyles().theme.spacing.gridSize(2)
  const { left, right } = useSafeAreaInsets()
  return Math.max(1, Math.floor((width - left - right + gap) / (MIN_CARD_WIDTH + gap)))
}

type MissionsOverviewV3Props = {
  isBottomSheetMission: boolean
  /** The title of the sheet. */
  stickyHeader?: ReactElement
}

/** The missions as cards, which the player can narrow down by status. */
export function MissionsOverviewV3({ isBottomSheetMission, stickyHeader }: MissionsOverviewV3Props) {
  const { t } = useTranslation()
  const client = useQueryClient()
  const [missionsFeatureName = ''] = usePromotionNames(['MissionsName'])
  const [statuses, setStatuses] = useState<string[]>([])
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(() => refreshMissions(client))
  const frame = useSafeAreaFrame()
  // On a tablet a sheet is narrower than the window.
  const [sheetWidth, setSheetWidth] = useState(Infinity)
  const numColumns = useNumColumns(Math.min(frame.width, sheetWidth))

  const missions = mapRead(useBoosterPackMission(), ({ boosterPackMissions }) => getShownMissions(boosterPackMissions))
  const hasMissions = !!missions.data?.length
  const isChosen = ({ status = '' }) => !statuses.length || statuses.includes(status)

  const rows = useListRows({
    read: mapRead(missions, all => chunk(all.filter(isChosen), numColumns)),
    getId: row => row.map(getMissionKey).join(),
    renderItem: row => <MissionRow missions={row} {...{ numColumns, isBottomSheetMission }} />,
    failure: { header: t('profile.promotions.missions.errorStateHeader', { missionsFeatureName }) },
    empty: (
      <EmptyState
        icon={IconSource.Cactus}
        title={t(`profile.promotions.missions.${hasMissions ? 'filterEmptyStateTitle' : 'emptyStateTitle'}`, {
          missionsFeatureName,
        })}
        description={hasMissions ? undefined : t('profile.promotions.missions.emptyStateDescription')}
      />
    ),
  })
  const filter = hasMissions ? (
    <View style={[styles.filter, isBottomSheetMission && styles.inSheet]}>
      <MissionsFilter statuses={statuses} onChange={setStatuses} />
    </View>
  ) : null

  return isBottomSheetMission ? (
    <FormSheetFlatList
      {...rows}
      stickyHeader={stickyHeader}
      ListHeaderComponent={filter}
      onLayout={({ nativeEvent }) => setSheetWidth(nativeEvent.layout.width)}
    />
  ) : (
    <SafeAreaList
      {...rows}
      withCardSpacing={false}
      ListHeaderComponent={filter}
      refreshControl={<RefreshControl refreshing={isRefetchingByUser} onRefresh={refetchByUser} />}
    />
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  filter: { paddingBottom: gridSize(2) },
  inSheet: { paddingTop: gridSize(2), paddingHorizontal: gridSize(2) },
}))
