import { write } from '@/store/operation'

export type OptInItemRequest = {
  optIn: boolean
}

export const optInItems = {
  OptInOutForOptInItem: write('POST', '/opt-in-items/{itemType}/{itemId}/opt-in').body<OptInItemRequest>(),
}
