// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { serviceContracts } from '@/store/operations/service-contracts'

export const {
  getGetServiceContractsOverviewUrl,
  useGetServiceContractsOverviewHook,
  getGetServiceContractsOverviewQueryKey,
  useGetServiceContractsOverviewQueryOptions,
  useGetServiceContractsOverview,
  getGetServiceContractsToSignUrl,
  useGetServiceContractsToSignHook,
  getGetServiceContractsToSignQueryKey,
  useGetServiceContractsToSignQueryOptions,
  useGetServiceContractsToSign,
  getSignServiceContractsUrl,
  useSignServiceContractsHook,
  getSignServiceContractsMutationKey,
  useSignServiceContractsMutationOptions,
  useSignServiceContracts,
  getGetSignedServiceContractsUrl,
  useGetSignedServiceContractsHook,
  getGetSignedServiceContractsQueryKey,
  useGetSignedServiceContractsQueryOptions,
  useGetSignedServiceContracts,
  getGetDetailedSignedServiceContractUrl,
  useGetDetailedSignedServiceContractHook,
  getGetDetailedSignedServiceContractQueryKey,
  useGetDetailedSignedServiceContractQueryOptions,
  useGetDetailedSignedServiceContract,
} = createFamily(serviceContracts)
