import { read, write } from '@/store/operation'

type Question = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10

/** The ten answers of the Spanish self-assessment, true for yes. */
export type ResponsibleGamingTestRequest = { [N in Question as `q${N}Response`]: boolean } & {
  /** The raise of a deposit limit that waits for the test. */
  linkedDepositLimitUpdateRequestId?: number
}

export const responsibleGamingTest = {
  RetrieveDgojResponsibleGamingTestResponses: read('/responsible-gaming-test/dgoj')
    .query<Record<string, never>>()
    .answer<unknown>(),
  CreateDgojResponsibleGamingTestResponse: write(
    'POST',
    '/responsible-gaming-test/dgoj/create',
  ).body<ResponsibleGamingTestRequest>(),
}
