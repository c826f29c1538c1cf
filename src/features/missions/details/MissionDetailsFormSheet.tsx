import { StyleSheet } from 'react-native-unistyles'
import { PromotionStamp } from '@/common/promotions/cards/PromotionStamp'
import { PromotionFrozenNote } from '@/common/promotions/freeze/PromotionFrozenNote'
import { PromotionDetailsSheet } from '@/common/promotions/PromotionDetailsSheet'
import { useParams } from '@/core/screens/useParams'
import { Typography } from '@/design-system/atoms/Typography'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { getTranslation } from '@/store/helpers/getTranslation'
import { MissionProgress } from '../MissionProgress'
import { isTakingPart } from '../missionRules'
import { useListedMission } from '../useBoosterPackMission'
import { useMissionRewardBadge } from '../useMissionRewardBadge'
import { MissionDetailsActions } from './MissionDetailsActions'
import { MissionDetailsInfoFields } from './MissionDetailsInfoFields'
import { MissionDetailsTiming } from './MissionDetailsTiming'
import { MissionTasks } from './MissionTasks'

/** Everything about one mission. Each step that changes it closes the sheet. */
export function MissionDetailsFormSheet() {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { mission: opened, isBottomSheetMission } = useParams('MissionDetailsFormSheet')
  const mission = useListedMission(opened)
  const badge = useMissionRewardBadge(mission)
  const rules = getTranslation(mission.extendedDescriptionTranslations, appLanguage)
  const isWaitingOrDone = mission.status === 'Scheduled' || mission.status === 'Claimed'

  return (
    <PromotionDetailsSheet>
      <PromotionDetailsSheet.Image image={mission.missionOverviewImage?.imageItems?.[0]?.imageSourcePath} />
      <PromotionDetailsSheet.Title title={getTranslation(mission.nameTranslations, appLanguage)} numberOfLines={2}>
        {badge && <PromotionStamp isQuiet {...badge} style={styles.badge} />}
      </PromotionDetailsSheet.Title>
      <PromotionFrozenNote />
      {mission.status === 'Active' && isTakingPart(mission) && (
        <>
          <MissionProgress missionCriteria={mission.missionCriteria} />
          <MissionTasks missionCriteria={mission.missionCriteria} />
        </>
      )}
      <MissionDetailsInfoFields mission={mission} />
      {!isWaitingOrDone && <MissionDetailsTiming mission={mission} />}
      {!!rules && (
        <PromotionDetailsSheet.Section title={t('profile.promotions.missions.rulesTitle')}>
          <Typography.Subtitle1>{rules}</Typography.Subtitle1>
        </PromotionDetailsSheet.Section>
      )}
      <MissionDetailsActions mission={mission} isBottomSheetMission={isBottomSheetMission} />
    </PromotionDetailsSheet>
  )
}

const styles = StyleSheet.create({ badge: { maxWidth: '50%' } })
