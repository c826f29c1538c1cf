import { useState } from 'react'
import { Keyboard } from 'react-native'
import { useForm } from '@/base/forms/useForm'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useWrite, type Write } from '@/core/writing/useWrite'
import { getReason } from '@/store/helpers/getReason'

type Texts<Values> = Partial<Record<keyof Values, string>>
type Submission<Values> = { values: Values; markFields: (texts: Texts<Values>) => void }

type AccountForm<Values, Answer, Before> = Pick<
  Write<Submission<Values>, Answer, Before>,
  'changes' | 'lookUp' | 'findDone' | 'toastId' | 'refusal' | 'getReason' | 'refresh' | 'onFailure' | 'isPublic'
> & {
  initialValues: Values
  validate: (values: Values) => Texts<Values>
  send: (values: Values) => Promise<Answer>
  success: string | ((answer: Answer) => string)
  /** The field that a refusal is about; without one its text stands below the fields. */
  findField?: (reason: unknown) => keyof Values | undefined
  /**
   * Runs after the change and before the form closes, for example to store something on the device. It also runs if the
   * player has already left the form.
   */
  onSuccess?: () => unknown
}

/**
 * A form that changes the player's account, and closes its screen when that is done. Refusals stand on the form; once
 * it has closed, a toast tells them.
 */
export function useAccountForm<Values extends object, Answer, Before = unknown>({
  initialValues,
  validate,
  send,
  success,
  findField,
  onSuccess,
  ...write
}: AccountForm<Values, Answer, Before>) {
  const { close } = useOwnScreen()
  const [refusal, setRefusal] = useState<{ text: string; values: Values }>()

  const { run, isRunning } = useWrite<Answer, Submission<Values>, Before>({
    ...write,
    run: ({ values }) => send(values),
    success: answer => (typeof success === 'function' ? success(answer) : success),
    showRefusal(text, error, { values, markFields }) {
      const field = findField?.((write.getReason ?? getReason)(error))
      if (field) markFields({ [field]: text } as Texts<Values>)
      else setRefusal({ text, values })
    },
    async onSuccess() {
      await onSuccess?.()
      close()
    },
  })

  const formState = useForm({
    initialValues,
    validate,
    async onSubmit(values) {
      Keyboard.dismiss()
      setRefusal(undefined)
      let texts: Texts<Values> | undefined
      await run({
        values,
        markFields: marked => {
          texts = marked
        },
      })
      return texts
    },
  })
  // Of other values it says nothing.
  const errorMessage = refusal?.values === formState.values ? refusal.text : undefined
  return { formState: { ...formState, isSubmitting: isRunning }, errorMessage }
}
