import { useAnnualReport } from './useAnnualReport'

/** The figures of a year's report; none before they are complete. */
export function useViewReport(year: number) {
  const { report, isRunning, request } = useAnnualReport(year, {
    toastId: 'ViewReportErrorToast',
    includeDocument: false,
    isReady: ({ initialBalance }) => initialBalance !== undefined,
  })
  return {
    isPollingView: isRunning,
    onViewReport: request,
    annualReportData: report?.initialBalance === undefined ? undefined : report,
  }
}
