import { read, write } from '@/store/operation'
import type { Translation, UnixSeconds } from '@/store/records/common'

export type ServiceContractsOverview = { contracts?: ServiceContractOverview[] }

export type ServiceContractOverview = {
  contractType: string
  /** Its texts are addresses of the contract's document. */
  latestVersion?: { content?: Translation[] }
}

/** Without a list there is nothing to sign. */
export type ServiceContractsToSign = { contracts?: ServiceContractToSign[] }

export type ServiceContractToSign = {
  id: number
  name?: Translation[]
  contractType: string
  required?: boolean
}

export type SignedServiceContracts = { userContracts?: SignedServiceContract[] }

export type SignedServiceContract = {
  serviceContractId: number
  serviceContractName?: Translation[]
  latestSignedVersion?: { signDate?: UnixSeconds; version?: ServiceContractVersion }
  /** Only in the answer about a single contract. */
  signedHistory?: { version?: ServiceContractVersion }[]
}

export type ServiceContractVersion = {
  serviceContractVersionNumber?: { majorVersion: number; minorVersion: number; patchVersion: number }
  /** Its texts are addresses of this version's document. */
  content?: Translation[]
}

export const serviceContracts = {
  GetServiceContractsOverview: read('/service-contracts/overview').answer<ServiceContractsOverview>(),
  GetServiceContractsToSign: read('/service-contracts/sign').answer<ServiceContractsToSign>(),
  SignServiceContracts: write('POST', '/service-contracts/sign').body<{ ids: number[] }>(),
  GetSignedServiceContracts: read('/service-contracts').answer<SignedServiceContracts>(),
  GetDetailedSignedServiceContract: read('/service-contracts/{contractId}').answer<SignedServiceContract>(),
}
