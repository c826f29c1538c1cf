import { useNow } from '@/base/time/useNow'
import { PickerInput } from '@/common/forms/PickerInput'
import { useTranslation } from '@/i18n/useTranslation'

type YearPickerProps = {
  selectedYear: number
  onYearChange: (year: number) => void
  disabled?: boolean
  startingYear?: number
}

/** A year up to the current one, newest first. */
export function YearPicker({ selectedYear, onYearChange, disabled, startingYear = 2020 }: YearPickerProps) {
  const { t } = useTranslation()
  const currentYear = new Date(useNow()).getFullYear()
  const years = Array.from({ length: Math.max(currentYear - startingYear + 1, 0) }, (_, index) =>
    String(currentYear - index),
  )
  return (
    <PickerInput
      accessibilityLabel={t('common.controls.year')}
      options={years.map(year => ({ value: year, label: year }))}
      selectedValue={String(selectedYear)}
      onValueChange={year => onYearChange(Number(year))}
      disabled={disabled}
    />
  )
}
