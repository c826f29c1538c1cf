import { write } from '@/store/operation'
import type { OptInItemRequest } from '@/store/records/opt-in-items'

export const optInItems = {
  OptInOutForOptInItem: write('POST', '/opt-in-items/{itemType}/{itemId}/opt-in').body<OptInItemRequest>(),
}
