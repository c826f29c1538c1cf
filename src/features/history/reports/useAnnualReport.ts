import { useQueryClient } from '@tanstack/react-query'
import { pickPresent } from '@/base/pickPresent'
import { useAttempts } from '@/base/useAttempts'
import { useWrite } from '@/core/writing/useWrite'
import {
  getGetAnnualUserReportQueryKey,
  useGetAnnualUserReport,
  useGetAnnualUserReportHook,
  useGetOrCreateAnnualUserReportHook,
} from '@/store/api/account'
import type { AnnualUserReport } from '@/store/operations/account'
import { awaitReport } from './awaitReport'

type AnnualReportOptions = {
  /** The id of the toast that appears if the request for the report fails. */
  toastId: string
  /** Whether the PDF is needed too, which takes the back end extra time. */
  includeDocument: boolean
  isReady: (report: AnnualUserReport) => boolean
  onReady?: (report: AnnualUserReport) => unknown
}

/** A year's report as far as it has been read. `request` asks the back end for a missing part, and waits for it. */
export function useAnnualReport(year: number, { toastId, includeDocument, isReady, onReady }: AnnualReportOptions) {
  const client = useQueryClient()
  const create = useGetOrCreateAnnualUserReportHook()
  const read = useGetAnnualUserReportHook()
  const begin = useAttempts()
  // The back end makes no report until it is asked to, so nothing is read before.
  const { data: report } = useGetAnnualUserReport(year, { query: { enabled: false } })

  const { run, isRunning } = useWrite({
    // The figures don't wait for the PDF, nor it for them.
    changes: ['annualReport', year, includeDocument ? 'document' : 'figures'],
    toastId,
    refusal: { group: 'profile.history', general: 'profile.history.summaryGenericError' },
    async run() {
      const isOpen = begin()
      const answer = await awaitReport({
        create: () => create(year, { includeDocument }),
        read: () => read(year),
        isReady,
        isOpen,
      })
      if (!answer && isOpen()) throw { type: 'summaryTimeoutError' }
      return answer
    },
    lookUp: {
      async find() {
        const answer = await read(year)
        return isReady(answer) && answer
      },
    },
    onSuccess(answer) {
      if (!answer) return
      // Either answer may lack what the other has brought, or name it without a value.
      client.setQueryData<AnnualUserReport>(getGetAnnualUserReportQueryKey(year), known => ({
        ...answer,
        ...known,
        ...pickPresent(answer),
      }))
      void onReady?.(answer)
    },
  })

  return { report, isRunning, request: () => (report && isReady(report) ? onReady?.(report) : run()) }
}
