import { ESpanishTaxRegime } from '@/base/enums'
import { uncapitalize } from '@/base/format/uncapitalize'
import { useTranslation } from '@/i18n/useTranslation'
import { PickerInput, type PickerInputProps } from './PickerInput'

/** The regions of Spain that tax winnings by rules of their own. */
export function TaxRegimePicker(props: Omit<PickerInputProps, 'options'>) {
  const { t } = useTranslation()
  const options = Object.values(ESpanishTaxRegime).map(value => ({
    value,
    label: t(`common.spanishTaxRegime.${uncapitalize(value)}`),
  }))
  return <PickerInput {...props} options={options} />
}
