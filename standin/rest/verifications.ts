import type { ECanNotStartCheckinVerificationReason } from '../../src/base/enums'
import {
  findBankAccount,
  getAllowedDocuments,
  getIdentity,
  getIdentityStatus,
  getWallets,
  listStatuses,
  takeDocument,
  takeIdentity,
} from '../verifications'
import { getCredentials } from '../withdrawals'
import { type Handlers, refuseAs, Refusal } from './call'
import { forPlayer } from './forPlayer'

/** How often a player may begin a check at a provider. */
const MAX_IDENTITY_CHECKS = 5

export const verifications: Handlers = {
  GetVerificationStatuses: forPlayer(({ player }) => listStatuses(player)),
  GetVerifications: forPlayer(({ player, world }) => ({
    identity: {
      status: getIdentityStatus(player),
      identity: getIdentity(player, world.settings.regulatorSettings.regulator),
    },
    bankAccounts: getCredentials(player)
      .filter(credential => findBankAccount(player, credential.identifier) === credential)
      .map(credential => ({
        bankAccountNumber: credential.identifier,
        status: credential.status,
        documentCount: credential.verificationDocumentCount ?? 0,
        hasReachedMaxAmountOfDocuments: (credential.verificationDocumentCount ?? 0) >= getAllowedDocuments(credential),
      })),
    wallets: getWallets(player),
  })),
  GetCurrentIdentityVerification: forPlayer(({ player, world }) => ({
    status: getIdentityStatus(player),
    identity: getIdentity(player, world.settings.regulatorSettings.regulator),
    userVerificationIdentityDocuments: {
      documentItems: player.verifications.identityDocuments.map(creationDate => ({ creationDate })),
    },
  })),
  UpdateIdentityExpirationDate: forPlayer(({ player, body: { expirationDate } }) => {
    player.verifications.identityExpiresOn = expirationDate
  }),
  GetCurrentDomicileVerification: forPlayer(({ player }) => ({
    status: player.verifications.address,
    domicile: player.profile.domicile && {
      ...player.profile.domicile,
      countryCode: player.profile.domicile.countryCode ?? '',
    },
  })),
  GetCurrentFinancialVerification: forPlayer(({ player }) => ({ status: player.verifications.financial })),
  /** The bank confirms the address of whoever comes back from its page. */
  TryVerifyAddressCddn: forPlayer(({ player, body: { isIdinRetry, idinCallbackUrl } }) => {
    if (!isIdinRetry) {
      const query = new URLSearchParams({ back: idinCallbackUrl })
      return { idinCheckUrl: `https://bank.casinos.example/idin?${query}` }
    }
    player.verifications.address = 'Verified'
    return {}
  }),

  CanStartCheckinVerification: forPlayer(({ player }) =>
    player.verifications.identityChecks.length < MAX_IDENTITY_CHECKS
      ? { canStart: true }
      : { canStart: false, canNotStartReason: 'TooManyAttempts' as ECanNotStartCheckinVerificationReason },
  ),
  StartCheckinVerification: forPlayer(({ player, body: { externalId } }) => {
    if (player.verifications.identityChecks.length >= MAX_IDENTITY_CHECKS) return refuseAs('TooManyAttempts')
    player.verifications.identityChecks.push(externalId)
  }),
  SaveCheckinVerification: forPlayer(({ player, body: { id, jwt } }) => {
    if (!player.verifications.identityChecks.includes(id) || !jwt) return refuseAs('UnknownVerification')
    takeIdentity(player)
  }),
  CreateVeridasAccessTokenForVerification: forPlayer(({ player }) => {
    const { identityChecks } = player.verifications
    if (identityChecks.length >= MAX_IDENTITY_CHECKS) return refuseAs('MaxAttemptsReached')
    const validationId = `check-${identityChecks.length + 1}`
    identityChecks.push(validationId)
    return { validationId, iframeUrl: `https://identity-check.casinos.example/scan/${validationId}` }
  }),
  ProcessVeridasVerificationForVerification: forPlayer(({ player, body: { validationId } }) => {
    if (!player.verifications.identityChecks.includes(validationId)) return refuseAs('UnknownVerification')
    takeIdentity(player)
  }),
  UpdateVeridasAttemptLogState: forPlayer(() => undefined),

  CanUploadVerificationFile: forPlayer(({ player }) =>
    /^(Verified|Waiting)/.test(player.verifications.financial)
      ? { canUpload: false, canNotUploadReason: 'NoUploadNeeded' }
      : { canUpload: true },
  ),
  UploadVerificationFile: forPlayer(({ player, body }) => {
    const errorReason = takeDocument(player, body)
    if (errorReason) return new Refusal(400, { errorReason })
  }),
}
