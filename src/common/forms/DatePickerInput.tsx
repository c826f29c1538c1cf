import {
  DatePickerInput as DateInput,
  type DatePickerInputProps as DateInputProps,
} from '@/design-system/components/DatePickerInput'
import { useTranslation } from '@/i18n/useTranslation'

type DatePickerInputProps = Omit<DateInputProps, 'confirmText' | 'cancelText'> &
  Partial<Pick<DateInputProps, 'confirmText' | 'cancelText'>>

/** The design system's date field, with the words of the app on its dialog. */
export function DatePickerInput(props: DatePickerInputProps) {
  const { t } = useTranslation()
  return (
    <DateInput
      confirmText={t('common.datePicker.confirmButton')}
      cancelText={t('common.datePicker.cancelButton')}
      {...props}
    />
  )
}
