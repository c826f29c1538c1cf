import { getCredentials } from '../withdrawals'
import type { Handlers } from './call'
import { forPlayer } from './forPlayer'

export const paymentCredentials: Handlers = {
  GetPaymentCredentials: forPlayer(({ player, query }) =>
    getCredentials(player)
      .filter(({ credentialType }) => (credentialType === 'Skrill') === (query.paymentMethodId === 'skrill'))
      .map(credential => ({ ...credential, requiresMethodSpecificCredential: false })),
  ),
  ListPaymentCredentials: forPlayer(({ player, query }) =>
    getCredentials(player).filter(({ credentialType }) => !query.type || credentialType === query.type),
  ),
}
