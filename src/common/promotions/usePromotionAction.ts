import { useMutation, useQueryClient } from '@tanstack/react-query'
import { useRef } from 'react'
import { refreshPromotions } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { usePromotionFrozenGuard } from './usePromotionFrozenGuard'

type PromotionAction<Result, Input> = Parameters<typeof useWrite<Result, Input>>[0] & {
  /** For all that starts or uses a promotion; what gives one up also works while promotions are frozen. */
  isFreezable?: boolean
}

/**
 * A write on a promotion. It keeps running until the lists have answered anew, since until then they still offer it.
 * A sheet has closed by then: the card below it must not send the same again.
 */
export function usePromotionAction<Result, Input = void>({
  isFreezable = false,
  refresh = refreshPromotions,
  onSuccess,
  ...write
}: PromotionAction<Result, Input>) {
  const client = useQueryClient()
  const guard = usePromotionFrozenGuard()
  const refreshing = useRef<unknown>(undefined)

  const { run, isRunning } = useWrite<Result, Input>({
    ...write,
    guard: isFreezable ? () => guard() : undefined,
    refresh() {
      refreshing.current = refresh(client)
    },
    async onSuccess(result, input) {
      onSuccess?.(result, input)
      await refreshing.current
    },
  })

  const mutationKey = ['promotionAction', write.toastId]
  const { mutateAsync } = useMutation({ mutationKey, mutationFn: run })
  const isUnderWay = (input: Input) =>
    input !== undefined && client.isMutating({ mutationKey, predicate: ({ state }) => state.variables === input }) > 0
  return { run: async (input: Input) => (isUnderWay(input) ? undefined : mutateAsync(input)), isRunning }
}
