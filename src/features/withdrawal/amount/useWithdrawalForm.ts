import { useNavigation } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import type { EVerificationStatus } from '@/base/enums'
import { format } from '@/base/format/format'
import { useForm } from '@/base/forms/useForm'
import { useBalance } from '@/core/account/useBalance'
import { useParams } from '@/core/screens/useParams'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { getRefusalText } from '@/i18n/getRefusalText'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { rememberLogin } from '@/login/loginEnd'
import { getGetPromotionsCancelledOnWithdrawalQueryKey } from '@/store/api/promotions'
import { getGetWithdrawalInfoV2QueryKey } from '@/store/api/withdrawals'
import type { PromotionsCancelledOnWithdrawal } from '@/store/operations/promotions'
import type { StartWithdrawalRequest, WithdrawalInfoV2 } from '@/store/operations/withdrawals'
import { hasLoss } from '../completion/lostPromotions'
import { useLostPromotions } from '../completion/useLostPromotions'
import { findMethod, type WithdrawalMethod } from '../methods/findMethod'
import { useStartRefusal } from '../methods/withdrawalRefusals'
import { useStartWithdrawal, type WithdrawalRefusal } from '../start/useStartWithdrawal'
import { useWithdrawalTerms } from '../start/useWithdrawalTerms'
import {
  checkWithdrawalAmount,
  createWithdrawalRequest,
  type Destinations,
  findCredentialFault,
  findKnownRefusal,
  getMissingDestinations,
  getUsualDestination,
  listDestinations,
  needsProof,
  type WithdrawalFormValues,
} from './withdrawalRules'

/** Tells by the last read whether the player must agree first: a withdrawal would cost promotions, or nobody knows by now. */
function useNeedsConsent() {
  const client = useQueryClient()
  const enabled = !!useConfigurationSettings()?.features.paymentSettings?.cancelPromotionsOnWithdrawalEnabled
  useLostPromotions({ enabled })
  return () => {
    const read = client.getQueryState<PromotionsCancelledOnWithdrawal>(getGetPromotionsCancelledOnWithdrawalQueryKey())
    return enabled && (!read?.data || read.isInvalidated || hasLoss(read.data))
  }
}

/** The form of one withdrawal, once the places where the money can go are known. */
export function useWithdrawalForm(method: WithdrawalMethod, destinations: Destinations) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const navigation = useNavigation()
  const client = useQueryClient()
  const { paymentMethodId } = useParams('WithdrawalAmountSelection')
  const { data: balance } = useBalance()
  const needsConsent = useNeedsConsent()
  const usual = getUsualDestination(method, destinations)
  const areTermsAsShown = useWithdrawalTerms(method, [usual, listDestinations(destinations)])
  const request = useRef<StartWithdrawalRequest>(undefined)
  const startRefusal = useStartRefusal(method)
  const [knownRefusal, setKnownRefusal] = useState<WithdrawalRefusal>()
  const { startWithdrawal, isPending, refusal } = useStartWithdrawal(method, async () => {
    const isSameLogin = rememberLogin()
    if (!(await areTermsAsShown())) return false
    if (!needsConsent()) return true
    // Nobody is asked to give up promotions for a withdrawal that would be refused.
    const info = client.getQueryData<WithdrawalInfoV2>(getGetWithdrawalInfoV2QueryKey())
    const reason = findKnownRefusal(info, info ? findMethod(info, paymentMethodId) : method)
    if (reason) {
      const text = getRefusalText(startRefusal.getReason({ errorReason: reason }), startRefusal.refusal)
      setKnownRefusal({ text, reason })
      return false
    }
    // The next player would find the request there, and it may even start by itself.
    const isWanted = isSameLogin() && navigation.isFocused()
    if (request.current && isWanted) navigation.navigate('WithdrawalCompletion', request.current)
    return false
  })

  const formState = useForm<WithdrawalFormValues>({
    initialValues: { ...usual, amount: undefined },
    validate(values) {
      const missing = getMissingDestinations(values, method, destinations)
      const account = destinations.accounts?.find(({ iban }) => iban === values.bankAccountNumber)
      const fault = checkWithdrawalAmount(values.amount, method, balance?.withdrawableCash)
      return {
        // Before the player gives up any promotions for a withdrawal that would be refused.
        bankAccountNumber: missing.bankAccountNumber
          ? t('common.validation.bankAccountNumber.required')
          : needsProof(method, account)
            ? getProofText(account?.status, t('profile.withdraw.bankAccountVerificationRequiredNoteTitle'))
            : undefined,
        paymentCredentialId: getCredentialError(values),
        casinoId: missing.casinoId ? t('common.validation.casino.required') : undefined,
        amount: fault && getFaultText(fault),
      }
    },
    async onSubmit(values) {
      Keyboard.dismiss()
      setKnownRefusal(undefined)
      request.current = createWithdrawalRequest(paymentMethodId, values, method, destinations)
      await startWithdrawal(request.current)
    },
  })

  function getCredentialError({ paymentCredentialId }: WithdrawalFormValues) {
    const { credentials } = destinations
    if (!credentials) return undefined
    const chosen = credentials.find(({ id }) => id === paymentCredentialId)
    if (!chosen && credentials.length) return t('common.validation.paymentCredential.required')
    const fault = findCredentialFault(method, chosen)
    if (!fault) return undefined
    const title = t(`profile.withdraw.${fault}NoteTitle`)
    return fault === 'credentialVerificationRequired' ? getProofText(chosen?.status, title) : title
  }

  /** Under review there is nothing left to do for the player. */
  function getProofText(status: EVerificationStatus | undefined, otherwise: string) {
    return status === 'WaitingForApproval'
      ? t('profile.verifications.verificationStatus.waitingForApproval')
      : otherwise
  }

  function getFaultText(fault: NonNullable<ReturnType<typeof checkWithdrawalAmount>>) {
    if (fault.rule === 'required') return t('profile.withdraw.amountValidation.required')
    const bound = format(fault.bound, appLanguage)
    return t(`profile.withdraw.amountValidation.${fault.rule}`, { amount: bound, withdrawableCash: bound })
  }

  // An account or credential that is added while the form is open is chosen, unless the player has already chosen one.
  // If the method allows no choice, the form always uses the destination that currently applies.
  for (const field of ['bankAccountNumber', 'paymentCredentialId', 'casinoId'] as const) {
    const isOpen = formState.values[field] === undefined || (field !== 'casinoId' && !method.canChangeDestination)
    if (isOpen && usual[field] !== undefined && usual[field] !== formState.values[field])
      formState.setFieldValue(field, usual[field])
  }

  return { formState, isPending: isPending || formState.isSubmitting, refusal: knownRefusal ?? refusal }
}

export type WithdrawalFormState = ReturnType<typeof useWithdrawalForm>['formState']
