import { useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { EmptyState } from '@/common/EmptyState'
import { ReadContent } from '@/common/ReadContent'
import { usePromotionNames } from '@/core/promotions/usePromotionNames'
import { mapRead } from '@/core/reading/mapRead'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Grid } from '@/design-system/components/Grid'
import { TagGroup } from '@/design-system/components/TagGroup'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { getShownMissions } from '../missionRules'
import { useBoosterPackMission } from '../useBoosterPackMission'
import { MissionCard } from './MissionCard'

/** The missions as cards, which the player can narrow down by status. */
export function MissionsOverviewV3({ isBottomSheetMission }: { isBottomSheetMission: boolean }) {
  const { t } = useTranslation()
  const [missionsFeatureName = ''] = usePromotionNames(['MissionsName'])
  const [statuses, setStatuses] = useState<string[]>([])
  const read = mapRead(useBoosterPackMission(), ({ boosterPackMissions }) => getShownMissions(boosterPackMissions))

  return (
    <ReadContent
      read={read}
      loader={<ActivityIndicator />}
      failure={{ header: t('profile.promotions.missions.errorStateHeader', { missionsFeatureName }) }}
      empty={
        <EmptyState
          icon={IconSource.Cactus}
          title={t('profile.promotions.missions.emptyStateTitle', { missionsFeatureName })}
          description={t('profile.promotions.missions.emptyStateDescription')}
        />
      }
    >
      {missions => {
        const chosen = missions.filter(({ status = '' }) => !statuses.length || statuses.includes(status))
        return (
          <View style={styles.column}>
            <TagGroup
              selectedIds={statuses}
              onSelectionChange={setStatuses}
              items={[
                { id: 'Active', label: t('profile.promotions.missions.activeMissionsFilter', { missionsFeatureName }) },
                { id: 'Scheduled', label: t('profile.promotions.missions.upcomingMissionsFilter') },
                { id: 'Claimed', label: t('profile.promotions.missions.completedMissionsFilter') },
              ]}
            />
            {chosen.length ? (
              <Grid minItemWidth={160}>
                {chosen.map(mission => (
                  <MissionCard
                    key={`${mission.id}-${mission.userStateId}`}
                    mission={mission}
                    isBottomSheetMission={isBottomSheetMission}
                  />
                ))}
              </Grid>
            ) : (
              <EmptyState
                icon={IconSource.Cactus}
                title={t('profile.promotions.missions.filterEmptyStateTitle', { missionsFeatureName })}
              />
            )}
          </View>
        )
      }}
    </ReadContent>
  )
}

const styles = StyleSheet.create(({ spacing }) => ({ column: { gap: spacing.gridSize(2) } }))
