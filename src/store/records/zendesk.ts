/** Whom the support chat signs in. */
export type ZendeskAuthTokenRequest = { email: string; name: string; externalId: string }
