import { type QueryClient, useQueryClient } from '@tanstack/react-query'
import { useRef } from 'react'
import { type Action, useAction } from '@/core/base/useAction'
import { useIdentityStore } from '@/core/session/identity'
import { useToasts } from '@/design-system/toasts/useToasts'
import { getRefusalText, type Refusal } from '@/i18n/getRefusalText'

type Write<Input, Result> = Pick<Action<Input, Result>, 'guard' | 'run' | 'onSuccess' | 'onSuccessInFront'> & {
  /** Names the situation: its outcome replaces the one before. */
  toastId: string
  /** What the player reads on success; nothing where the screen shows it by itself. */
  success?: string | ((result: Result, input: Input) => string | undefined)
  /** Where the texts of the refusals stand. */
  refusal?: Refusal
  /** The member of the error body that holds the reason. */
  getReason?: (error: unknown) => unknown
  /** What the write makes stale, in every case: after a failure nobody knows what the back end has done. */
  refresh?: (client: QueryClient) => unknown
}

const getType = (error: unknown) => (Object(error) as { type?: unknown }).type
const getPlayer = () => useIdentityStore.getState().user?.sub

/** Where a success shows without words, the refusal of an earlier try would belie it. */
function clearRefusal(toastId: string) {
  const { toasts, _hide } = useToasts.getState()
  toasts.filter(({ id, type }) => id === toastId && type === 'error').forEach(_hide)
}

/**
 * A write that a player starts by a press: once at a time, with its outcome in a toast and its refreshes, also when the
 * screen has closed. Only `onSuccessInFront` belongs to the screen. Whoever logs in meanwhile hears nothing of it.
 */
export function useWrite<Result, Input = void>({
  run: send,
  toastId,
  success,
  refusal,
  getReason = getType,
  refresh,
  onSuccess,
  ...steps
}: Write<Input, Result>) {
  const client = useQueryClient()
  const show = useToasts(state => state.show)
  const player = useRef<string>(undefined)

  const isForPlayer = () => player.current === getPlayer()
  function finish(description: string | undefined, type: 'success' | 'error') {
    if (!isForPlayer()) return
    if (description) show({ description }, { type, id: toastId })
    else clearRefusal(toastId)
    void refresh?.(client)
  }

  return useAction<Result, Input>({
    ...steps,
    run(input) {
      player.current = getPlayer()
      return send(input)
    },
    onSuccess(result, input) {
      finish(typeof success === 'function' ? success(result, input) : success, 'success')
      return isForPlayer() ? onSuccess?.(result, input) : undefined
    },
    onError: error => finish(getRefusalText(getReason(error), refusal), 'error'),
  })
}
