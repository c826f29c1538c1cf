import { useNavigation } from '@react-navigation/native'
import type { QueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { useForm } from '@/core/base/useForm'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useWrite } from '@/core/writing/useWrite'
import { getRefusalText, type Refusal } from '@/i18n/getRefusalText'

type Texts<Values> = Partial<Record<keyof Values, string>>
type Submission<Values> = { values: Values; markFields: (texts: Texts<Values>) => void }

type AccountForm<Values, Answer> = {
  initialValues: Values
  validate: (values: Values) => Texts<Values>
  send: (values: Values) => Promise<Answer>
  toastId: string
  success: string | ((answer: Answer) => string)
  refusal?: Refusal
  /** What names the text of a refusal, where that isn't its type. */
  getReason?: (error: unknown) => unknown
  /** The field that a refusal is about; without one its text stands below the fields. */
  findField?: (reason: unknown) => keyof Values | undefined
  refresh?: (client: QueryClient) => unknown
  /** What the device has to do by then, also when the form has closed. */
  onSuccess?: () => unknown
}

const getType = (error: unknown) => (Object(error) as { type?: unknown }).type

/**
 * A form that changes the player's account, and closes its screen when that is done. Refusals stand on the form; once
 * it has closed, a toast tells them.
 */
export function useAccountForm<Values extends object, Answer>({
  initialValues,
  validate,
  send,
  success,
  refusal,
  getReason = getType,
  findField,
  onSuccess,
  ...write
}: AccountForm<Values, Answer>) {
  const navigation = useNavigation()
  const { close } = useOwnScreen()
  const [errorMessage, setErrorMessage] = useState<string>()

  const { run } = useWrite({
    ...write,
    refusal,
    getReason,
    async run({ values, markFields }: Submission<Values>) {
      try {
        return { answer: await send(values) }
      } catch (error) {
        if (!navigation.isFocused()) throw error
        const reason = getReason(error)
        const text = getRefusalText(reason, refusal)
        const field = findField?.(reason)
        if (field) markFields({ [field]: text } as Texts<Values>)
        else setErrorMessage(text)
        return undefined
      }
    },
    success: result => result && (typeof success === 'function' ? success(result.answer) : success),
    async onSuccess(result) {
      if (!result) return
      await onSuccess?.()
      close()
    },
  })

  const formState = useForm({
    initialValues,
    validate,
    async onSubmit(values) {
      Keyboard.dismiss()
      setErrorMessage(undefined)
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
  return { formState, errorMessage }
}
