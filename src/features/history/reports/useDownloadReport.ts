import { openExternal } from '@/core/links/openExternal'
import { useToasts } from '@/design-system/toasts/useToasts'
import { useTranslation } from '@/i18n/useTranslation'
import { useAnnualReport } from './useAnnualReport'

const toastId = 'DownloadReportErrorToast'

/** Opens the PDF of a year's report. */
export function useDownloadReport(year: number) {
  const { t } = useTranslation()
  const show = useToasts(state => state.show)
  const { isRunning, request } = useAnnualReport(year, {
    toastId,
    includeDocument: true,
    isReady: ({ documentUri }) => !!documentUri,
    async onReady({ documentUri = '' }) {
      if (await openExternal(documentUri)) return
      show({ description: t('profile.history.summaryDownloadError') }, { type: 'error', id: toastId })
    },
  })
  return { isPollingDownload: isRunning, onDownloadReport: request }
}
