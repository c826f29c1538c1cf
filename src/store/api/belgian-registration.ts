// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { belgianRegistration } from '@/store/operations/belgian-registration'

export const {
  getRegisterInitialBEV2Url,
  useRegisterInitialBEV2Hook,
  getRegisterInitialBEV2MutationKey,
  useRegisterInitialBEV2MutationOptions,
  useRegisterInitialBEV2,
  getAddPersonalInfoRegistrationBEUrl,
  useAddPersonalInfoRegistrationBEHook,
  getAddPersonalInfoRegistrationBEMutationKey,
  useAddPersonalInfoRegistrationBEMutationOptions,
  useAddPersonalInfoRegistrationBE,
  getCompleteRegistrationBEUrl,
  useCompleteRegistrationBEHook,
  getCompleteRegistrationBEMutationKey,
  useCompleteRegistrationBEMutationOptions,
  useCompleteRegistrationBE,
  getCompleteRegistrationBEV2Url,
  useCompleteRegistrationBEV2Hook,
  getCompleteRegistrationBEV2MutationKey,
  useCompleteRegistrationBEV2MutationOptions,
  useCompleteRegistrationBEV2,
} = createFamily(belgianRegistration)
