import { brand } from '@/brands/brand'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import type { BoosterPackMissionEntry } from '@/store/booster-pack-client/operations'
import { useCancelMission } from '../useCancelMission'

export const MissionCancelButton = (props: { mission: BoosterPackMissionEntry }) =>
  brand.canCancelMissions ? <CancelButton {...props} /> : null

function CancelButton({ mission }: { mission: BoosterPackMissionEntry }) {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const [missionFeatureName = ''] = usePromotionNames(['MissionName'])
  const { cancelMission, isPending } = useCancelMission(mission, close)
  return (
    <Button
      type="tertiary"
      color="error"
      title={t('profile.promotions.missions.cancelMissionButton', { missionFeatureName })}
      loading={isPending}
      onPress={cancelMission}
    />
  )
}
