import { paged, read, write } from '@/store/operation'
import type { FreeSpinsAward, FreeSpinsHistoryPage } from '@/store/records/free-spins'

export const freeSpins = {
  GetFreeSpins: read('/freespins/overview').answer<FreeSpinsAward[]>(),
  GetFreeSpinsHistory: paged('/freespins/history', 'pageNumber')
    .query<{ pageSize?: number; pageNumber?: number }>()
    .answer<FreeSpinsHistoryPage>(),
  GetFreeSpinsById: read('/freespins/{freeSpinId}').answer<FreeSpinsAward>(),
  ClaimFreeSpins: write('POST', '/freespins/claim/{freeSpinsId}'),
}
