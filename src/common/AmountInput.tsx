import { useState } from 'react'
import { formatNumber } from '@/core/base/number'
import { limitDecimals, parseAmount } from '@/core/base/parseAmount'
import { useAppLanguage } from '@/core/base/useAppLanguage'
import { TextInput, type TextInputProps } from '@/design-system/components/TextInput'
import { IconSource } from '@/design-system/icons'

type AmountInputProps = Omit<TextInputProps, 'value' | 'onChangeText' | 'mask'> & {
  value: number | undefined
  /** Receives a number to be sent as it is, nothing for an empty field, and NaN for a text that is no amount. */
  onChangeAmount: (amount: number | undefined) => void
  /** For payments, which come in whole euros. */
  isWhole?: boolean
}

/** The field for an amount in euro. */
export function AmountInput({ value, onChangeAmount, isWhole = false, onBlur, ...rest }: AmountInputProps) {
  const { appLanguage } = useAppLanguage()
  const [text, setText] = useState('')
  // The typed text stands as long as it means the value; a preset or a reset puts its own in place.
  const isTyped = Object.is(parseAmount(text), value)
  const written = Number.isFinite(value)
    ? formatNumber(value!, appLanguage, { useGrouping: false, maximumFractionDigits: 2 })
    : ''

  function change(typed: string) {
    const changed = limitDecimals(typed, isWhole ? 0 : 2)
    setText(changed)
    onChangeAmount(parseAmount(changed))
  }

  return (
    <TextInput
      prefix={IconSource.CurrencyEur}
      keyboardType="decimal-pad"
      autoComplete="off"
      selectTextOnFocus
      {...rest}
      value={isTyped ? text : written}
      onChangeText={change}
      onBlur={event => {
        setText(text.replace(/[.,]$/, ''))
        onBlur?.(event)
      }}
    />
  )
}
