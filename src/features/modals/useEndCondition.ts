import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { type AuthPrecondition, useAuthStore } from '@/login/useAuthStore'

/** Clears a condition, unless another one has replaced it. If it is reported again, its screen opens again. */
export function endCondition(condition: AuthPrecondition) {
  const { auth, setPrecondition } = useAuthStore.getState()
  if (auth.precondition === condition) setPrecondition(undefined)
}

/** Ends the condition that opened the screen once the screen is closed or covered. */
export function useEndCondition(condition: AuthPrecondition) {
  useFocusEffect(useCallback(() => () => endCondition(condition), [condition]))
}
