import { FORM_SHEETS_ANIMATION_TIMEOUT } from '@/base/constants'
import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import { MissionNextStep } from '../MissionNextStep'
import { useMissionPlayAction } from '../useMissionPlayAction'
import type { MissionDetailsProps } from './MissionDetailsActions'

/** The next step with a running mission. It closes the sheet, except for "play", which opens above the sheet. */
export function MissionActionButton({ mission, isBottomSheetMission }: MissionDetailsProps) {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const guard = usePromotionFrozenGuard()
  const { playMission, title = t('profile.promotions.missions.playNowButton') } = useMissionPlayAction(
    mission,
    isBottomSheetMission,
  )

  const see = () => close() && setTimeout(() => playMission?.(), FORM_SHEETS_ANIMATION_TIMEOUT)

  return (
    <MissionNextStep mission={mission} see={() => void see()} onDone={close}>
      {playMission && <Button title={title} onPress={() => guard(playMission)} />}
    </MissionNextStep>
  )
}
