import { useDebounceValue } from '@/design-system/hooks/useDebounceValue'
import { useIsUsernameAvailable as useAvailability } from '@/store/api/account'
import type { ApiError } from '@/store/records/common'

/** Asks, once the player stops typing, whether a new user name is free; if not, the answer tells why. */
export function useIsUsernameAvailable(typedName: string, currentName?: string) {
  const username = useDebounceValue(typedName)
  const enabled = !!typedName && typedName !== currentName
  const { isFetching, error } = useAvailability({ username }, { query: { enabled } })
  const isLoading = enabled && (isFetching || typedName !== username)
  const refusal = enabled && !isLoading ? (error as Partial<ApiError> | null) : undefined

  return { isLoading, errorType: refusal?.type }
}
