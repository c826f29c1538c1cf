import type { QueryClient } from '@tanstack/react-query'
import { refreshMoney, refreshPromotions } from '@/core/reading/refreshes'

/** A bonus that starts or ends changes the balance too. */
export const refreshBonusMoney = (client: QueryClient) => Promise.all([refreshPromotions(client), refreshMoney(client)])
