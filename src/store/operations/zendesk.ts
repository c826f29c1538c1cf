import { write } from '@/store/operation'
import type { ZendeskAuthTokenRequest } from '@/store/records/zendesk'

export const zendesk = {
  GetZendeskAuthToken: write('POST', '/zendesk/auth-token').body<ZendeskAuthTokenRequest>().answer<{ token: string }>(),
}
