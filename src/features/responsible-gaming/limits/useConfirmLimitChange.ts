import { useNavigation } from '@react-navigation/native'
import { useChangeLimit } from '@/common/limits/useChangeLimit'
import { useTranslation } from '@/i18n/useTranslation'
import type { UserLimitV2UpdateRequestBody } from '@/store/operations/deposit-limits'

type ConfirmLimitChange = Pick<Parameters<typeof useChangeLimit>[0], 'send' | 'readLimit' | 'toastId'> & {
  /** Whose texts to use. */
  kind: 'balanceLimits' | 'sessionLimits'
}

type Question = { title: string; description: string }

/** Asks the player, and then the back end, for another limit or for none. */
export function useConfirmLimitChange({ kind, ...write }: ConfirmLimitChange) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { run, isRunning } = useChangeLimit({
    changes: [kind],
    ...write,
    refusal: {
      group: `profile.responsibleGaming.${kind}.permissionsErrorMessage`,
      general: `profile.responsibleGaming.${kind}.changeLimitErrorMessage`,
    },
    getTexts: ({ updateRequestType }) => ({
      states: { group: 'common.detailedUserLimitUpdateRequestState' },
      success: t(
        updateRequestType === 'Cancel'
          ? `profile.responsibleGaming.${kind}.cancelLimitSuccessMessage`
          : `profile.responsibleGaming.${kind}.changeLimitSuccessMessage`,
      ),
    }),
  })

  function confirm(change: UserLimitV2UpdateRequestBody, question: Question, onAnswer?: () => void) {
    // The player may have closed the last question before its answer came. Two changes at once would lose one.
    if (isRunning) return
    navigation.navigate('AlertFormSheet', {
      ...question,
      confirmButtonText: t(`profile.responsibleGaming.${kind}.bottomSheetConfirmButton`),
      cancelButtonText: t(`profile.responsibleGaming.${kind}.bottomSheetCancelButton`),
      onPressConfirm: () => run({ change, onAnswer }),
    })
  }
  return { confirm, isRunning }
}
