import { useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useNow } from '@/base/time/useNow'
import { EmptyState } from '@/common/reads/EmptyState'
import { Button } from '@/design-system/atoms/Button'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { TransactionReport } from './TransactionReport'
import { useDownloadReport } from './useDownloadReport'
import { useViewReport } from './useViewReport'
import { YearPicker } from './YearPicker'

/** A year's report, as a document or on the screen. The back end makes it when it is asked for. */
export function AnnualSummary() {
  const { t } = useTranslation()
  const [selectedYear, setSelectedYear] = useState(new Date(useNow()).getFullYear())
  const [isViewRequested, setIsViewRequested] = useState(false)
  const { isPollingDownload, onDownloadReport } = useDownloadReport(selectedYear)
  const { isPollingView, onViewReport, annualReportData } = useViewReport(selectedYear)

  function view() {
    void onViewReport()
    setIsViewRequested(true)
  }

  return (
    <View>
      <YearPicker
        selectedYear={selectedYear}
        onYearChange={setSelectedYear}
        disabled={isPollingView || isPollingDownload}
      />
      <View style={styles.buttons}>
        <Button
          iconLeft={IconSource.Download}
          title={t('profile.history.downloadReport')}
          loading={isPollingDownload}
          onPress={() => void onDownloadReport()}
        />
        <Button title={t('profile.history.viewReport')} loading={isPollingView} onPress={view} />
      </View>
      {isViewRequested && annualReportData ? (
        <TransactionReport report={annualReportData} selectedYear={selectedYear} />
      ) : (
        <EmptyState icon={IconSource.FlyingSaucer} description={t('profile.history.emptySummaryDescription')} />
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  buttons: { gap: gridSize(2), marginBottom: gridSize(3) },
}))
