import { TextInput } from '@/design-system/components/TextInput'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { readBetAmount } from './readFilterNumber'
import { useFilterField } from './useFilterField'

type BetAmountFilterProps = { betAmountMin?: number; clearings: number; onChangeMin: (betAmountMin?: number) => void }

/** The lowest bet of the games to find; it counts once the field is left. */
export function BetAmountFilter({ betAmountMin, clearings, onChangeMin }: BetAmountFilterProps) {
  const { t } = useTranslation()
  const { text, setText, value, fault, leave } = useFilterField(betAmountMin, clearings, readBetAmount, onChangeMin)

  function handleBlur() {
    // If the text is not a number, the field shows the current filter again.
    setText(String((fault === 'valid' ? betAmountMin : value) ?? ''))
    leave()
  }

  return (
    <TextInput
      value={text}
      onChangeText={setText}
      onBlur={handleBlur}
      prefix={IconSource.CurrencyEur}
      keyboardType="decimal-pad"
      autoComplete="off"
      placeholder={t('games.search.filterBetAmountMinPlaceholder')}
      accessibilityLabel={t('games.search.filterBetAmountItemTitle')}
      error={fault}
      helperText={fault && t(`common.validation.betAmount.${fault}`)}
      containerStyle={{ marginBottom: 0 }}
    />
  )
}
