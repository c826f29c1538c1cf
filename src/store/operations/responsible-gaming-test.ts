import { read, write } from '@/store/operation'
import type { ResponsibleGamingTestRequest } from '@/store/records/responsible-gaming-test'

export const responsibleGamingTest = {
  RetrieveDgojResponsibleGamingTestResponses: read('/responsible-gaming-test/dgoj')
    .query<Record<string, never>>()
    .answer<unknown>(),
  CreateDgojResponsibleGamingTestResponse: write(
    'POST',
    '/responsible-gaming-test/dgoj/create',
  ).body<ResponsibleGamingTestRequest>(),
}
