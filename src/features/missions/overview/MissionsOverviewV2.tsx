import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { EmptyState } from '@/common/reads/EmptyState'
import { ReadContent } from '@/common/reads/ReadContent'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { useTranslation } from '@/i18n/useTranslation'
import { isListedWithAnimation } from '../missionRules'
import { useBoosterPackMission } from '../useBoosterPackMission'
import { MissionCollapsableItem } from './MissionCollapsableItem'

/** The missions that have an animation, one below the other; the first one is open. */
export function MissionsOverviewV2({ getIsDragging }: { getIsDragging: () => boolean }) {
  const { t } = useTranslation()
  const formatMoment = useFormatMoment()
  const [missionsFeatureName = ''] = usePromotionNames(['MissionsName'])
  const header = t('profile.promotions.missions.missionsErrorStateInformationText', { missionsFeatureName })

  return (
    <ReadContent read={useBoosterPackMission()} loader={<ActivityIndicator />} failure={{ header }}>
      {({ boosterPackMissions = [], lastUpdated }) => {
        const missions = boosterPackMissions.filter(isListedWithAnimation)
        const datetime = formatMoment(lastUpdated)
        return (
          <View style={styles.column}>
            {!!datetime && (
              <Typography.Subtitle2 numberOfLines={1} style={styles.update}>
                {t('profile.promotions.missions.lastUpdatedText', { datetime })}
              </Typography.Subtitle2>
            )}
            {missions.map((mission, index) => (
              <MissionCollapsableItem
                key={mission.id}
                mission={mission}
                autoPlay={!index}
                getIsDragging={getIsDragging}
              />
            ))}
            {!missions.length && (
              <EmptyState
                icon={IconSource.FlyingSaucer}
                title={t('profile.promotions.missions.emptyStateTitle', { missionsFeatureName })}
                description={t('profile.promotions.missions.emptyStateDescription')}
              />
            )}
          </View>
        )
      }}
    </ReadContent>
  )
}

const styles = StyleSheet.create(({ spacing }) => ({
  column: { gap: spacing.gridSize(2) },
  update: { textAlign: 'center' },
}))
