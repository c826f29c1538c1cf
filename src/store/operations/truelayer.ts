import { read, write } from '@/store/operation'

export const truelayer = {
  GetTrueLayerVerificationConsentLink: read('/truelayer/verification/consent').answer<unknown>(),
  VerifyBankAccountsWithTrueLayer: write('POST', '/truelayer/verification').body<object>().answer<unknown>(),
}
