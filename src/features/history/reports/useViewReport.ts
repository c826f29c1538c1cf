import type { AnnualUserReport } from '@/store/operations/account'
import { useAnnualReport } from './useAnnualReport'

/** The figures come together, though one may be nothing. */
const isReady = (report: AnnualUserReport) => 'initialBalance' in report

/** The figures of a year's report; none before they are complete. */
export function useViewReport(year: number) {
  const { report, isRunning, request } = useAnnualReport(year, {
    toastId: 'ViewReportErrorToast',
    includeDocument: false,
    isReady,
  })
  return {
    isPollingView: isRunning,
    onViewReport: request,
    annualReportData: report && isReady(report) ? report : undefined,
  }
}
