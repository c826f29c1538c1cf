import { wait } from '@/base/time/wait'
import { waitAtMost } from '@/base/time/waitAtMost'
import type { AnnualUserReport } from '@/store/operations/account'

const POLL_MS = 5000
const LIMIT_MS = 30_000

type ReportRequest = {
  /** Has the report made; its answer may be the finished report already. */
  create: () => Promise<AnnualUserReport>
  read: () => Promise<AnnualUserReport>
  isReady: (report: AnnualUserReport) => boolean
  /** Whether the player still waits for the report. If not, no more requests are sent. */
  isOpen: () => boolean
}

/**
 * The report once it is ready, whichever answer brings it first; nothing when that takes too long. Only a request for
 * it that fails is a failure: a report that cannot be read may still be in the making.
 */
export async function awaitReport({ create, read, isReady, isOpen }: ReportRequest) {
  let isOver = false

  const report = new Promise<AnnualUserReport | undefined>((resolve, reject) => {
    // Before there is any report the answer may be empty.
    const accept = (answer: AnnualUserReport | '') => {
      if (answer && isReady(answer)) resolve(answer)
    }
    async function poll() {
      while (!isOver && isOpen()) {
        await read().then(accept, () => {})
        await wait(POLL_MS)
      }
    }
    // A player who has left and comes back can ask anew.
    void Promise.all([create().then(accept), poll()]).then(() => resolve(undefined), reject)
  })
  try {
    return await waitAtMost(LIMIT_MS, report)
  } finally {
    isOver = true
  }
}
