import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { useForm } from '@/core/base/useForm'
import { validationRules } from '@/core/base/validationRules'
import { useTranslation } from '@/i18n/useTranslation'
import {
  getGetUserProfileQueryKey,
  getIsUsernameAvailableQueryKey,
  useUpdateUsername as useUpdate,
} from '@/store/api/account'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'

const { usernameValid, usernameMaxLength } = validationRules

/** The first rule that a user name breaks, named as its message is. */
export function checkUsername(username: string) {
  if (!username) return 'required'
  if (!usernameValid.test(username)) return 'valid'
  return username.length > usernameMaxLength ? 'maxLength' : undefined
}

/** The form with which a player changes the user name. */
export function useUpdateUsername(username: string, options: { onSuccess?: () => unknown } = {}) {
  const { t } = useTranslation()
  const client = useQueryClient()
  const mutationState = useUpdate({
    mutation: {
      ...options,
      onSettled: (_answer, _error, { data }) => {
        const stale = [
          getGetUserProfileQueryKey(),
          getIsUsernameAvailableQueryKey(data),
          getGetAuthenticatedStartupQueryKey(),
        ]
        for (const queryKey of stale) void client.invalidateQueries({ queryKey })
      },
    },
  })

  const formState = useForm({
    initialValues: { username },
    validate(values) {
      const rule = checkUsername(values.username)
      return rule ? { username: t(`common.validation.username.${rule}`, { maxLength: usernameMaxLength }) } : {}
    },
    async onSubmit(values) {
      Keyboard.dismiss()
      if (values.username === username) options.onSuccess?.()
      else await mutationState.mutateAsync({ data: values }).catch(() => {})
    },
  })

  const [loadedName, setLoadedName] = useState(username)
  if (loadedName !== username) {
    setLoadedName(username)
    formState.resetForm({ username })
  }

  return {
    formState,
    mutationState,
    errorMessage: mutationState.isError ? t('common.somethingWentWrongErrorMessage') : undefined,
  }
}
