import type { EReasonNotAllowedToPlay } from '@/base/enums'
import { useReasonNotAllowedToPlayAction } from '@/common/play/useReasonNotAllowedToPlayAction'
import { closeFormSheets } from '@/core/links/closeFormSheets'
import { openFromSheet } from '@/core/links/openFromSheet'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useTranslation } from '@/i18n/useTranslation'

/** Refusals that have another name where they keep a player from playing. */
const otherNames: Partial<Record<string, EReasonNotAllowedToPlay>> = {
  CredentialsNotVerified: 'BankAccountNotVerified',
  UnverifiedAccountLimitExceeded: 'IdentityNotVerified',
}

/** The way to what a refused deposit lacks, if the player can do something about it. */
export function useDepositRefusalAction(reason = '') {
  const { t } = useTranslation()
  const hasCredentials = useConfigurationSettings()?.features?.paymentSettings?.paymentCredentialsEnabled
  const proof = useReasonNotAllowedToPlayAction(otherNames[reason])
  const openMainAccount = () => openFromSheet(hasCredentials ? 'PaymentCredentials' : 'CurrentBankAccount')

  switch (reason) {
    case 'MainAccountNotVerified':
      return {
        label: hasCredentials
          ? t('profile.deposit.paymentCredentialsUnverifiedConfirmButton')
          : t('profile.deposit.bankAccountUnverifiedConfirmButton'),
        action: openMainAccount,
      }
    case 'MainAccountNotConfigured':
      return {
        label: hasCredentials
          ? t('profile.settings.currentBankAccount.visitPaymentCredentialsButton')
          : t('profile.settings.currentBankAccount.visitBankAccountSettingsButton'),
        action: openMainAccount,
      }
    case 'MaxWeeklyFinancialVerificationRequiredExceeded':
      return {
        label: t('profile.deposit.verifyBankAccountButton'),
        action: () => openFromSheet('FinancialVerification'),
      }
    default:
      return proof && { label: proof.label, action: () => closeFormSheets(proof.action) }
  }
}
