// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { spanishRegistration } from '@/store/operations/spanish-registration'

export const {
  getRegisterInitialESUrl,
  useRegisterInitialESHook,
  getRegisterInitialESMutationKey,
  useRegisterInitialESMutationOptions,
  useRegisterInitialES,
  getRegisterPersonalInformationESUrl,
  useRegisterPersonalInformationESHook,
  getRegisterPersonalInformationESMutationKey,
  useRegisterPersonalInformationESMutationOptions,
  useRegisterPersonalInformationES,
  getRegisterCompleteESUrl,
  useRegisterCompleteESHook,
  getRegisterCompleteESMutationKey,
  useRegisterCompleteESMutationOptions,
  useRegisterCompleteES,
} = createFamily(spanishRegistration)
