import type { QueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { useForm } from '@/base/forms/useForm'
import { validationRules } from '@/base/forms/validationRules'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import {
  getGetUserProfileQueryKey,
  getIsUsernameAvailableQueryKey,
  useGetUserProfileHook,
  useUpdateUsernameHook,
} from '@/store/api/account'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'

const { usernameValid, usernameMaxLength } = validationRules

/** The first rule that a user name breaks, named as its message is. Keyboards add blanks, which don't count. */
export function checkUsername(typedName: string) {
  const username = typedName.trim()
  if (!username) return 'required'
  if (!usernameValid.test(username)) return 'valid'
  return username.length > usernameMaxLength ? 'maxLength' : undefined
}

const refreshUsername = (client: QueryClient) =>
  Promise.all(
    [
      getGetUserProfileQueryKey(),
      [getIsUsernameAvailableQueryKey({ username: '' })[0]],
      getGetAuthenticatedStartupQueryKey(),
    ].map(queryKey => client.invalidateQueries({ queryKey })),
  )

/** The form with which a player changes the user name. */
export function useUpdateUsername(username: string, options: { onSuccess?: () => unknown } = {}) {
  const { t } = useTranslation()
  const update = useUpdateUsernameHook()
  const readProfile = useGetUserProfileHook()
  const [refusal, setRefusal] = useState<{ text: string; username: string }>()
  const { run, isRunning } = useWrite({
    changes: ['username'],
    run(values: { username: string }) {
      setRefusal(undefined)
      return update(values)
    },
    lookUp: { find: async values => (await readProfile()).username === values.username },
    toastId: 'ChangeUsernameToast',
    showRefusal: (text, _, { username }) => setRefusal({ text, username }),
    refresh: refreshUsername,
    onSuccess: options.onSuccess,
  })

  const formState = useForm({
    initialValues: { username },
    validate(values) {
      const rule = checkUsername(values.username)
      return rule ? { username: t(`common.validation.username.${rule}`, { maxLength: usernameMaxLength }) } : {}
    },
    async onSubmit(values) {
      Keyboard.dismiss()
      const typed = { username: values.username.trim() }
      if (typed.username === username) options.onSuccess?.()
      else await run(typed)
    },
  })

  const [loadedName, setLoadedName] = useState(username)
  if (loadedName !== username) {
    setLoadedName(username)
    formState.resetForm({ username })
  }

  // Of another name it says nothing.
  const errorMessage = refusal?.username === formState.values.username.trim() ? refusal.text : undefined
  return { formState, mutationState: { isPending: isRunning }, errorMessage }
}
