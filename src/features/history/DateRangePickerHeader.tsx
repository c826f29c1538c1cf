import { addYears } from 'date-fns/addYears'
import { subYears } from 'date-fns/subYears'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { DatePickerInput } from '@/common/forms/DatePickerInput'
import { useTranslation } from '@/i18n/useTranslation'
import type { HistoryRange } from './period'

export type DateRangePickerHeaderProps = HistoryRange & {
  setStartDate: (date: Date) => void
  setEndDate: (date: Date) => void
}

/** The first and the last day of a history, never more than a year apart. */
export function DateRangePickerHeader({ startDate, setStartDate, endDate, setEndDate }: DateRangePickerHeaderProps) {
  const { t } = useTranslation()
  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <DatePickerInput
          label={t('profile.history.startDatePickerInputLabel')}
          value={startDate}
          minimumDate={subYears(endDate, 1)}
          maximumDate={endDate}
          onValueChange={setStartDate}
        />
      </View>
      <View style={styles.field}>
        <DatePickerInput
          label={t('profile.history.endDatePickerInputLabel')}
          value={endDate}
          minimumDate={startDate}
          maximumDate={addYears(startDate, 1)}
          onValueChange={setEndDate}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', gap: gridSize() },
  field: { flex: 1 },
}))
