import { useState } from 'react'
import { formatNumber } from '@/base/format/number'
import { TextInput, type TextInputProps } from '@/design-system/components/TextInput'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { readAmount, typeAmount } from './readAmount'

type AmountInputProps = Omit<TextInputProps, 'value' | 'onChangeText' | 'mask'> & {
  value: number | undefined
  /** Receives the amount that the field shows; undefined if the field is empty or shows an error about its text. */
  onChangeAmount: (amount: number | undefined) => void
  /** For payments, which come in whole euros. */
  isWhole?: boolean
}

/** The field for an amount in euro. */
export function AmountInput({
  value,
  onChangeAmount,
  isWhole = false,
  error,
  helperText,
  onBlur,
  ...rest
}: AmountInputProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const [entered, setEntered] = useState(() => readAmount('', isWhole))

  const refusal = entered.isRefused && t('common.amountValidation.valid')

  // A preset or a reset puts its own amount in place of what was typed.
  if (!Object.is(entered.amount, value)) {
    const decimals = Number.isInteger(value) ? 0 : 2
    const text =
      value === undefined
        ? ''
        : formatNumber(value, appLanguage, {
            useGrouping: false,
            minimumFractionDigits: decimals,
            maximumFractionDigits: decimals,
          })
    setEntered({ typed: text, shown: text, amount: value })
  }

  function change(text: string) {
    const changed = typeAmount(entered, text, isWhole)
    setEntered(changed)
    onChangeAmount(changed.amount)
  }

  return (
    <TextInput
      prefix={IconSource.CurrencyEur}
      keyboardType="decimal-pad"
      autoComplete="off"
      selectTextOnFocus
      {...rest}
      error={refusal || error}
      helperText={refusal || helperText}
      value={entered.shown}
      onChangeText={change}
      onBlur={event => {
        if (!entered.isRefused) setEntered(readAmount(entered.shown.replace(/\D$/, ''), isWhole))
        onBlur?.(event)
      }}
    />
  )
}
