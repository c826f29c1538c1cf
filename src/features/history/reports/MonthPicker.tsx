import { useNow } from '@/base/time/useNow'
import { PickerInput } from '@/common/forms/PickerInput'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import { getLastMonth, getMonthName } from '../period'

type MonthPickerProps = {
  selectedYear: number
  /** From 0 for January. */
  selectedMonth: number
  onMonthChange: (month: number) => void
  disabled?: boolean
}

/** A month of the year, up to the current one. */
export function MonthPicker({ selectedYear, selectedMonth, onMonthChange, disabled }: MonthPickerProps) {
  const { t } = useTranslation()
  const locale = useLocale()
  const lastMonth = getLastMonth(selectedYear, useNow())
  return (
    <PickerInput
      accessibilityLabel={t('common.controls.month')}
      options={Array.from({ length: lastMonth + 1 }, (_, month) => ({
        value: String(month),
        label: getMonthName(selectedYear, month, locale),
      }))}
      selectedValue={String(selectedMonth)}
      onValueChange={month => onMonthChange(Number(month))}
      disabled={disabled}
    />
  )
}
