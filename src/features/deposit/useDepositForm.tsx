import { useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { usePromotionFreeze } from '@/common/promotions/usePromotionFreeze'
import { useForm } from '@/core/base/useForm'
import { useBonusStore } from '@/core/preferences/useBonusStore'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetDepositMoney } from '@/store/api/deposits'
import { DepositAmountFaultText } from './DepositAmountFaultText'
import { isSpainBankTransfer, isStaticBankTransfer, SPAIN_BANK_TRANSFER_ITEM } from './depositMethods'
import { checkDepositAmount, getMissingFields, submitModes } from './depositRules'
import { useStartMoneyDeposit } from './useStartMoneyDeposit'
import { useStrictestUserLimits } from './useStrictestUserLimits'

export type DepositFormValues = {
  amount?: number
  walletId?: string
  code?: string
  verificationCode?: string
  usePreviousCard?: boolean
  /** The one-click account to pay from. */
  iban?: string
}

// Fields that are named from the start show their errors at the first try to submit.
const noValues: DepositFormValues = {
  amount: undefined,
  walletId: undefined,
  code: undefined,
  verificationCode: undefined,
}

type Options = {
  /** The bonus that the player chose for the next deposit; not for a quick one. */
  attachSelectedBonus?: boolean
}

/** The form of one deposit method. Its first values count: make a new form for another method. */
export function useDepositForm(
  methodId: string,
  initialValues: DepositFormValues = {},
  { attachSelectedBonus = true }: Options = {},
) {
  const { t } = useTranslation()
  const { data, isLoading } = useGetDepositMoney()
  const depositMethod = isSpainBankTransfer(methodId)
    ? SPAIN_BANK_TRANSFER_ITEM
    : data?.paymentMethods.find(({ id }) => id === methodId)
  const limits = useStrictestUserLimits(depositMethod?.limits?.minimumDepositAmount)
  const { canActOnPromotions } = usePromotionFreeze()
  const bonusId = useBonusStore(state => state.selectedDepositBonusId)
  const { mutate, ...mutationState } = useStartMoneyDeposit()
  const mode = useRef<keyof typeof submitModes>('deposit')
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
    onSubmit({ amount = 0, ...values }) {
      Keyboard.dismiss()
      return mutate({
        data: {
          ...values,
          amount,
          paymentMethodId: methodId,
          deviceChannel: 'App',
          depositBonusId: attachSelectedBonus && canActOnPromotions ? bonusId : undefined,
          ...submitModes[mode.current],
        },
      })
    },
  })
  const { values, touched, errors, setFieldValue, setFieldTouched, handleBlur, handleChange } = form
  const fault = errors.amount && checkDepositAmount(values.amount, depositMethod, limits)

  return {
    depositMethod,
    isBankTransferSpain: isStaticBankTransfer(methodId, depositMethod),
    isLoading,
    ...limits,
    formState: {
      values,
      touched,
      errors: { ...errors, amount: fault && <DepositAmountFaultText fault={fault} /> },
      submitCount,
      setFieldValue,
      setFieldTouched,
      handleBlur,
      handleChange,
    },
    mutationState,
    submit(newMode: keyof typeof submitModes) {
      mode.current = newMode
      setSubmitCount(count => count + 1)
      void form.handleSubmit()
    },
  }
}
