import { write } from '@/store/operation'

/** Whom the support chat signs in. */
export type ZendeskAuthTokenRequest = { email: string; name: string; externalId: string }

export const zendesk = {
  GetZendeskAuthToken: write('POST', '/zendesk/auth-token').body<ZendeskAuthTokenRequest>().answer<{ token: string }>(),
}
