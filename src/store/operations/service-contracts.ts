import { read, write } from '@/store/operation'
import type {
  ServiceContractsOverview,
  ServiceContractsToSign,
  SignedServiceContract,
  SignedServiceContracts,
} from '@/store/records/service-contracts'

export const serviceContracts = {
  GetServiceContractsOverview: read('/service-contracts/overview').answer<ServiceContractsOverview>(),
  GetServiceContractsToSign: read('/service-contracts/sign').answer<ServiceContractsToSign>(),
  SignServiceContracts: write('POST', '/service-contracts/sign').body<{ ids: number[] }>(),
  GetSignedServiceContracts: read('/service-contracts').answer<SignedServiceContracts>(),
  GetDetailedSignedServiceContract: read('/service-contracts/{contractId}').answer<SignedServiceContract>(),
}
