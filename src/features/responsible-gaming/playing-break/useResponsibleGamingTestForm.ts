import type { EDetailedUserLimitV2UpdateRequestState } from '@/base/enums'
import { useForm } from '@/base/forms/useForm'
import { refreshAfterLimitChange } from '@/common/limits/useChangeLimit'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetDepositLimitUpdateRequestsByStateHook } from '@/store/api/deposit-limits'
import { useCreateDgojResponsibleGamingTestResponseHook } from '@/store/api/responsible-gaming-test'

export const QUESTIONS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const
export type Question = (typeof QUESTIONS)[number]
type Answers = { [Name in `q${Question}Response`]?: boolean }

const fromQuestions = <Value>(getValue: (question: Question) => Value) =>
  Object.fromEntries(QUESTIONS.map(question => [`q${question}Response`, getValue(question)])) as {
    [Name in keyof Answers]-?: Value
  }

/** What becomes of a raise only once the test is there. */
const TESTED: readonly (EDetailedUserLimitV2UpdateRequestState | undefined)[] = [
  'AwaitingCooldownPeriodUpdateRequest',
  'AwaitingManualApprovalResponsibleGamingTest',
  'DeclinedResponsibleGamingTest',
]

/** The Spanish self-assessment. A raise of a deposit limit may wait for its answers. */
export function useResponsibleGamingTestForm() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const { limitUpdateRequestId } = useParams('ResponsibleGamingTest') ?? {}
  const send = useCreateDgojResponsibleGamingTestResponseHook()
  const readRaises = useGetDepositLimitUpdateRequestsByStateHook()

  const { run, isRunning } = useWrite({
    changes: ['responsibleGamingTest'],
    run: (answers: Answers) =>
      send({
        // Left out of the body where no raise waits.
        linkedDepositLimitUpdateRequestId: limitUpdateRequestId,
        ...fromQuestions(question => !!answers[`q${question}Response`]),
      }),
    lookUp: {
      async find() {
        const { depositLimitUpdateRequests = [] } = await readRaises({ state: 'All', pageSize: 100, currentPage: 0 })
        const raise = depositLimitUpdateRequests.find(({ id }) => id === limitUpdateRequestId)
        return TESTED.includes(raise?.detailedRequestState)
      },
    },
    onSuccess: close,
    toastId: 'ResponsibleGamingTestToast',
    refusal: {
      group: 'profile.responsibleGaming.responsibleGamingTest.responsibleGamingTestSubmitErrorType',
      general: 'profile.responsibleGaming.responsibleGamingTest.responsibleGamingTestSubmitErrorType.unknown',
    },
    refresh: refreshAfterLimitChange,
  })

  const formState = useForm<Answers>({
    initialValues: fromQuestions(() => undefined),
    validate: answers =>
      fromQuestions(question =>
        answers[`q${question}Response`] === undefined
          ? t('profile.responsibleGaming.responsibleGamingTest.questionValidationMessage')
          : undefined,
      ),
    onSubmit: run,
  })
  return { formState, isRunning }
}
