import { useState } from 'react'
import { View } from 'react-native'
import { useNow } from '@/base/time/useNow'
import { EmptyState } from '@/common/reads/EmptyState'
import { ReadContent } from '@/common/reads/ReadContent'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetUserSummary } from '@/store/api/transactions'
import { getLastMonth, getMonthRange, toPeriod } from '../period'
import { MonthlyReport } from './MonthlyReport'
import { MonthPicker } from './MonthPicker'
import { YearPicker } from './YearPicker'

/** The figures of one month. */
export function MonthlySummary() {
  const { t } = useTranslation()
  const now = useNow()
  const [selectedYear, setSelectedYear] = useState(new Date(now).getFullYear())
  const [selectedMonth, setSelectedMonth] = useState(new Date(now).getMonth())
  const summary = useGetUserSummary(toPeriod(getMonthRange(selectedYear, selectedMonth)))

  function changeYear(year: number) {
    setSelectedYear(year)
    // The current year may not have come to the month chosen in another one.
    setSelectedMonth(Math.min(selectedMonth, getLastMonth(year, now)))
  }

  return (
    <View>
      <YearPicker selectedYear={selectedYear} onYearChange={changeYear} disabled={summary.isFetching} />
      <MonthPicker
        selectedYear={selectedYear}
        selectedMonth={selectedMonth}
        onMonthChange={setSelectedMonth}
        disabled={summary.isFetching}
      />
      <ReadContent
        read={summary}
        loader={<ActivityIndicator />}
        empty={
          <EmptyState
            icon={IconSource.FlyingSaucer}
            description={t('profile.history.monthlySummaryEmptyDescription')}
          />
        }
        failure={{
          header: t('profile.history.monthlySummaryErrorStateHeader'),
          informationText: t('profile.history.monthlySummaryErrorStateInformationText'),
        }}
      >
        {data => <MonthlyReport data={data} selectedYear={selectedYear} selectedMonth={selectedMonth} />}
      </ReadContent>
    </View>
  )
}
