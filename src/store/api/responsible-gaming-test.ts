// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { responsibleGamingTest } from '@/store/operations/responsible-gaming-test'

export const {
  getRetrieveDgojResponsibleGamingTestResponsesUrl,
  useRetrieveDgojResponsibleGamingTestResponsesHook,
  getRetrieveDgojResponsibleGamingTestResponsesQueryKey,
  useRetrieveDgojResponsibleGamingTestResponsesQueryOptions,
  useRetrieveDgojResponsibleGamingTestResponses,
  getCreateDgojResponsibleGamingTestResponseUrl,
  useCreateDgojResponsibleGamingTestResponseHook,
  getCreateDgojResponsibleGamingTestResponseMutationKey,
  useCreateDgojResponsibleGamingTestResponseMutationOptions,
  useCreateDgojResponsibleGamingTestResponse,
} = createFamily(responsibleGamingTest)
