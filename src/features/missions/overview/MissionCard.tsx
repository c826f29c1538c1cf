import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { PromotionCard } from '@/common/promotions/cards/PromotionCard'
import { PromotionStamp } from '@/common/promotions/cards/PromotionStamp'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { BoosterPackMissionEntry } from '@/store/booster-pack-client/operations'
import { getTranslation } from '@/store/helpers/getTranslation'
import { useMissionRewardBadge } from '../useMissionRewardBadge'
import { MissionCardFooter } from './MissionCardFooter'

export type MissionCardProps = { mission: BoosterPackMissionEntry; isBottomSheetMission: boolean }

/** A mission in the grid: its picture opens the details, its foot holds the next step. */
export function MissionCard({ mission, isBottomSheetMission }: MissionCardProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const navigation = useNavigation()
  const badge = useMissionRewardBadge(mission)
  const name = getTranslation(mission.nameTranslations, appLanguage)
  const isClaimed = mission.status === 'Claimed'

  return (
    <Card testID="MissionCard" style={styles.card}>
      <PromotionCard.Image
        image={mission.missionOverviewImage?.imageItems?.[0]?.imageSourcePath}
        accessibilityLabel={name}
        onPress={() => navigation.navigate('MissionDetailsFormSheet', { mission, isBottomSheetMission })}
        hideFrozenOverlay={isClaimed}
        frozenOverlay={{ compact: true, title: t('common.promotionFrozen.missionTitle') }}
        containerStyle={[styles.picture, isClaimed && styles.claimed]}
      />
      <View style={styles.body}>
        {badge && <PromotionStamp isQuiet {...badge} style={styles.badge} />}
        <View style={styles.names}>
          <Typography.Subtitle1 numberOfLines={2} style={styles.name}>
            {name}
          </Typography.Subtitle1>
        </View>
        <MissionCardFooter mission={mission} isBottomSheetMission={isBottomSheetMission} />
      </View>
    </Card>
  )
}

const styles = StyleSheet.create(({ opacity, spacing: { gridSize } }) => ({
  card: { flexGrow: 1 },
  // Only the picture fades: the words must stay readable.
  claimed: { opacity: opacity.default / 100 },
  picture: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  body: { flexGrow: 1, minHeight: 136, gap: gridSize(), padding: gridSize() },
  badge: { alignSelf: 'center', maxWidth: '100%' },
  names: { flexGrow: 1, justifyContent: 'center' },
  name: { fontWeight: 'bold', textAlign: 'center' },
}))
