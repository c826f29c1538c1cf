import { type ReactNode, useId, useState } from 'react'
import { AccessibilityInfo, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { AmountInput } from '@/common/forms/AmountInput'
import { IconButton } from '@/design-system/atoms/IconButton'
import { InputHelperText } from '@/design-system/components/InputHelperText'
import { Pill } from '@/design-system/components/Pill'
import { IconSource } from '@/design-system/icons'
import { useToasts } from '@/design-system/toasts/useToasts'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { DepositPaymentMethod } from '@/store/operations/deposits'
import { DepositAmountGrid } from './DepositAmountGrid'
import { DepositAmountInputContentLoader } from './DepositAmountInputContentLoader'
import { stepDepositAmount } from './depositRules'
import { useAmountUnderWay } from './useStartMoneyDeposit'

type DepositAmountInputProps = {
  /** To choose with one press. */
  amounts: number[]
  /** Bounds the steps of minus and plus. */
  depositMethod?: DepositPaymentMethod
  /** Shown at first; later changes don't count. */
  initialCustomAmount?: number
  /** Receives whole euros, or nothing while there is no number. */
  onChange: (amount?: number) => void
  onBlur?: () => void
  placeholder?: string
  error?: boolean
  helperText?: ReactNode
  isLoading?: boolean
}

export function DepositAmountInput({
  amounts,
  depositMethod,
  initialCustomAmount,
  onChange,
  onBlur,
  placeholder,
  error = false,
  helperText,
  isLoading = false,
}: DepositAmountInputProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const helperId = useId()
  const [entered, setAmount] = useState(initialCustomAmount)
  const [isTyped, setIsTyped] = useState(false)
  // While a deposit is being started, every form shows the amount of that deposit.
  const underWay = useAmountUnderWay()
  const isClosed = underWay !== undefined
  const amount = underWay ?? entered
  if (isLoading) return <DepositAmountInputContentLoader />

  function change(changed: number | undefined, isSuggestion = false) {
    setAmount(changed)
    setIsTyped(!isSuggestion)
    onChange(changed)
  }

  function step(direction: 1 | -1) {
    const { rule, bound, next } = stepDepositAmount(amount, direction, depositMethod)
    if (!rule) {
      change(next)
      AccessibilityInfo.announceForAccessibility(format(next, appLanguage, wholeEuros))
      return
    }
    const description = t(`profile.deposit.amountValidation.${rule}`, { amount: format(bound, appLanguage) })
    useToasts.getState().show({ description }, { type: 'warning', id: 'DepositAmountStepToast' })
  }

  return (
    <View style={styles.container}>
      <DepositAmountGrid>
        {amounts.map(suggestion => (
          <Pill
            bold
            key={suggestion}
            label={format(suggestion, appLanguage, wholeEuros)}
            selected={!isTyped && suggestion === amount}
            disabled={isClosed}
            onPress={() => change(suggestion, true)}
            style={styles.pill}
          />
        ))}
      </DepositAmountGrid>
      <View>
        <View style={styles.row}>
          <IconButton
            variant="primary"
            source={IconSource.Minus}
            accessibilityLabel={t('profile.deposit.amountInput.decreaseAmountAccessibilityLabel')}
            disabled={isClosed}
            onPress={() => step(-1)}
          />
          <AmountInput
            isWhole
            disabled={isClosed}
            value={amount}
            onChangeAmount={change}
            onBlur={onBlur}
            placeholder={placeholder}
            error={error}
            aria-describedby={helperText ? helperId : undefined}
            accessibilityLabel={t('profile.deposit.amountInput.inputAccessibilityLabel')}
            containerStyle={styles.input}
          />
          <IconButton
            variant="primary"
            source={IconSource.Plus}
            accessibilityLabel={t('profile.deposit.amountInput.increaseAmountAccessibilityLabel')}
            disabled={isClosed}
            onPress={() => step(1)}
          />
        </View>
        <InputHelperText id={helperId} helperText={helperText} error={error} />
      </View>
    </View>
  )
}

const wholeEuros = { minimumFractionDigits: 0, maximumFractionDigits: 0 }

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  container: { gap: gridSize(2) },
  // Room for "€1,000" on the narrowest phones: an amount cut short would be another one.
  pill: { paddingHorizontal: gridSize(0.5) },
  row: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
  input: { flex: 1, marginBottom: 0 },
}))
