// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { localization } from '@/store/operations/localization'

export const {
  getGetLanguagesUrl,
  useGetLanguagesHook,
  getGetLanguagesQueryKey,
  useGetLanguagesQueryOptions,
  useGetLanguages,
} = createFamily(localization)
