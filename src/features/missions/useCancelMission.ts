import { useNavigation } from '@react-navigation/native'
import { getNow } from '@/base/time/clock'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { BoosterPackMissionEntry } from '@/store/booster-pack-client/operations'
import { getTranslation } from '@/store/helpers/getTranslation'
import { getMissionWindow } from './missionRules'
import { useMissionRequests } from './useMissionRequests'
import { useMissionWrite } from './useMissionWrite'

/** Gives a mission up, once the player has confirmed it in a sheet. The sheet's first button keeps the mission. */
export function useCancelMission(mission: BoosterPackMissionEntry, onDone?: () => unknown) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const navigation = useNavigation()
  const [missionFeatureName = ''] = usePromotionNames(['MissionName'])

  const { run, isRunning } = useMissionWrite(mission, {
    // One that has ended is gone too.
    isDone: found => !found && (getMissionWindow(mission).endsAt * 1000 || Infinity) > getNow(),
    run: useMissionRequests(mission).cancel,
    toastId: 'CancelMissionToast',
    onSuccess: onDone,
  })

  function ask() {
    const missionName = getTranslation(mission.nameTranslations, appLanguage)
    navigation.navigate('AlertFormSheet', {
      title: t('profile.promotions.missions.cancelMissionAlertTitle', { missionName }),
      description: t('profile.promotions.missions.cancelMissionAlertFormSheetHeader', { missionName }),
      confirmButtonText: t('profile.promotions.missions.keepMyMissionConfirmationButton', { missionFeatureName }),
      cancelButtonText: t('profile.promotions.missions.cancelMyMissionCancelButton', { missionFeatureName }),
      // The question closes without waiting for the answer. The result shows on the mission itself.
      onPressCancel: () => void run(),
    })
  }
  return { cancelMission: ask, isPending: isRunning }
}
