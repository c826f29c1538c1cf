import { useRef } from 'react'
import { refreshPromotions } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { usePromotionFrozenGuard } from './usePromotionFrozenGuard'

type PromotionAction<Result, Input> = Parameters<typeof useWrite<Result, Input>>[0] & {
  /** For all that starts or uses a promotion; what gives one up also works while promotions are frozen. */
  isFreezable?: boolean
}

/** A write on a promotion. It keeps running until the lists have answered anew, since until then they still offer it. */
export function usePromotionAction<Result, Input = void>({
  isFreezable = false,
  refresh = refreshPromotions,
  onSuccess,
  ...write
}: PromotionAction<Result, Input>) {
  const guard = usePromotionFrozenGuard()
  const refreshing = useRef<unknown>(undefined)

  return useWrite<Result, Input>({
    ...write,
    guard: isFreezable ? () => guard() : undefined,
    refresh(client) {
      refreshing.current = refresh(client)
    },
    async onSuccess(result, input) {
      onSuccess?.(result, input)
      await refreshing.current
    },
  })
}
