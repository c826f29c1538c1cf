import { getCredentials } from '../withdrawals'
import type { Handlers } from './call'
import { forPlayer } from './forPlayer'

export const bankAccounts: Handlers = {
  GetBankAccountOverview: forPlayer(({ player }) =>
    getCredentials(player)
      .filter(({ credentialType }) => credentialType === 'BankAccount')
      .map(({ id, identifier, status, isMain, accountHolderName }) => ({
        id,
        iban: identifier,
        status,
        defaultAccount: isMain,
        accountHolderName,
      })),
  ),
}
