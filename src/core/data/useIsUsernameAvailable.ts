import { useDebounceValue } from '@/design-system/hooks/useDebounceValue'
import { useIsUsernameAvailable as useAvailability } from '@/store/api/account'
import { isError } from '@/store/helpers/isError'

/** Asks, once the player stops typing, whether a new user name is free; if not, the answer tells why. */
export function useIsUsernameAvailable(typedName: string, currentName?: string) {
  const username = useDebounceValue(typedName)
  const enabled = !!typedName && typedName !== currentName
  const { isFetching, error } = useAvailability({ username }, { query: { enabled } })
  const isLoading = enabled && (isFetching || typedName !== username)

  return { isLoading, errorType: enabled && !isLoading && isError(error) ? error.type : undefined }
}
