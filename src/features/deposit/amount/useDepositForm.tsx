import { useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { useForm } from '@/base/forms/useForm'
import { useTranslation } from '@/i18n/useTranslation'
import type { ClaimableDepositBonus } from '@/store/operations/bonuses'
import type { StartMoneyDepositRequest } from '@/store/operations/deposits'
import { useDepositMethods } from '../methods/useDepositMethods'
import { DepositAmountFaultText } from './DepositAmountFaultText'
import { checkDepositAmount, getMissingFields, submitModes } from './depositRules'
import { useStartMoneyDeposit } from './useStartMoneyDeposit'
import { useStrictestUserLimits } from './useStrictestUserLimits'

export type DepositFormValues = Partial<
  Pick<StartMoneyDepositRequest, 'amount' | 'walletId' | 'code' | 'verificationCode' | 'usePreviousCard' | 'iban'>
>

// Fields that are named from the start show their errors at the first try to submit.
const noValues: DepositFormValues = {
  amount: undefined,
  walletId: undefined,
  code: undefined,
  verificationCode: undefined,
}

type SubmitMode = keyof typeof submitModes
/** What the player has chosen beside the form. */
type Choices = Pick<StartMoneyDepositRequest, 'depositBonusId' | 'iban'>

/** The form of one deposit method. Its first values count: make a new form for another method. */
export function useDepositForm(methodId: string, initialValues: DepositFormValues = {}, bonus?: ClaimableDepositBonus) {
  const { t } = useTranslation()
  const methods = useDepositMethods()
  const depositMethod = methods.data?.find(({ id }) => id === methodId)
  const limits = useStrictestUserLimits(depositMethod?.limits?.minimumDepositAmount)
  const { mutate, ...mutationState } = useStartMoneyDeposit(depositMethod, bonus)
  const submission = useRef<[mode: SubmitMode, choices: Choices]>(['deposit', {}])
  const [submitCount, setSubmitCount] = useState(0)

  const form = useForm<DepositFormValues>({
    initialValues: { ...noValues, ...initialValues },
    validate(values) {
      const missing = getMissingFields(values, depositMethod?.requiredFields)
      return {
        ...Object.fromEntries(missing.map(field => [field, t(`common.validation.${field}.required`)])),
        amount: checkDepositAmount(values.amount, depositMethod, limits)?.rule,
      }
    },
    async onSubmit({ amount = 0, ...values }) {
      Keyboard.dismiss()
      const [mode, choices] = submission.current
      const fixed = { amount, paymentMethodId: methodId, deviceChannel: 'App' } as const
      await mutate({ data: { ...values, ...fixed, ...choices, ...submitModes[mode] } })
    },
  })
  const { values, touched, errors, getFieldProps, setFieldValue, setFieldTouched } = form
  const fault = errors.amount && checkDepositAmount(values.amount, depositMethod, limits)

  return {
    depositMethod,
    isLoading: !methods.data && !methods.isError,
    ...limits,
    formState: {
      values,
      touched,
      errors: { ...errors, amount: fault && <DepositAmountFaultText fault={fault} /> },
      submitCount,
      getFieldProps,
      setFieldValue,
      setFieldTouched,
    },
    mutationState,
    submit(mode: SubmitMode, choices: Choices = {}) {
      submission.current = [mode, choices]
      setSubmitCount(count => count + 1)
      void form.handleSubmit()
    },
  }
}
