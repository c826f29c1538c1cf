import { PromotionTimer } from '@/common/promotions/countdown/PromotionTimer'
import { SheetFooter } from '@/design-system/components/SheetFooter'
import { useTranslation } from '@/i18n/useTranslation'
import type { BoosterPackMissionEntry } from '@/store/booster-pack-client/operations'
import { MissionCompletedStamp } from '../MissionCompletedStamp'
import { MissionActionButton } from './MissionActionButton'
import { MissionCancelButton } from './MissionCancelButton'

export type MissionDetailsProps = { mission: BoosterPackMissionEntry; isBottomSheetMission?: boolean }

/** What the player can do with a mission now, or why there is nothing to do. */
export function MissionDetailsActions({ mission, isBottomSheetMission }: MissionDetailsProps) {
  const { t } = useTranslation()
  const { status, startDate = 0 } = mission
  if (status === 'Claimed') return <MissionCompletedStamp />
  if (status === 'Scheduled') {
    return <PromotionTimer inverted endsAt={startDate} label={t('profile.promotions.missions.missionStartsInLabel')} />
  }
  return (
    <SheetFooter>
      <MissionActionButton mission={mission} isBottomSheetMission={isBottomSheetMission} />
      <MissionCancelButton mission={mission} />
    </SheetFooter>
  )
}
