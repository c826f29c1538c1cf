import { TextInput } from '@/design-system/components/TextInput'
import { useTranslation } from '@/i18n/useTranslation'
import { readMaxMultiplier } from './readFilterNumber'
import { useFilterField } from './useFilterField'

type MaxMultiplierFilterProps = {
  maxMultiplier?: number
  clearings: number
  onChange: (maxMultiplier?: number) => void
}

/** What the games to find can multiply a bet by; it counts once the field is left. */
export function MaxMultiplierFilter({ maxMultiplier, clearings, onChange }: MaxMultiplierFilterProps) {
  const { t } = useTranslation()
  const { text, setText, fault, leave } = useFilterField(maxMultiplier, clearings, readMaxMultiplier, onChange)

  return (
    <TextInput
      value={text}
      onChangeText={setText}
      onBlur={leave}
      keyboardType="number-pad"
      autoComplete="off"
      placeholder={t('games.search.filterMaxMultiplierPlaceholder')}
      accessibilityLabel={t('games.search.filterMaxMultiplierListItemTitle')}
      error={fault}
      helperText={fault && t(`common.validation.maxMultiplier.${fault}`)}
      containerStyle={{ marginBottom: 0 }}
    />
  )
}
