import { Keyboard } from 'react-native'
import { useForm } from '@/base/forms/useForm'

type LimitForm = {
  /** The message of the first rule that the entered limit breaks. */
  check: (limit: number | undefined) => string | undefined
  onSubmit: (limit: number) => void | Promise<void>
}

/** The form for one new limit of any kind. */
export const useLimitForm = ({ check, onSubmit }: LimitForm) =>
  useForm({
    initialValues: { limit: undefined as number | undefined },
    validate: ({ limit }) => ({ limit: check(limit) }),
    onSubmit({ limit }) {
      Keyboard.dismiss()
      return onSubmit(limit!)
    },
  })
