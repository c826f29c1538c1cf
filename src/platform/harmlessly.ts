import { createLogger } from '@/base/createLogger'

const logger = createLogger('Reporting')

/** Runs what only counts or reports: it must never take a screen away, so its faults are written down and end here. */
export function harmlessly<Result>(report: () => Result) {
  const write = (error: unknown) => logger.error('Failed', error)
  try {
    const result = report()
    void Promise.resolve(result).catch(write)
    return result
  } catch (error) {
    write(error)
    return undefined
  }
}
