// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { externalIdentities } from '@/store/operations/external-identities'

export const {
  getGetLinkedIdentitiesUrl,
  useGetLinkedIdentitiesHook,
  getGetLinkedIdentitiesQueryKey,
  useGetLinkedIdentitiesQueryOptions,
  useGetLinkedIdentities,
  getLinkExternalIdentityUrl,
  useLinkExternalIdentityHook,
  getLinkExternalIdentityMutationKey,
  useLinkExternalIdentityMutationOptions,
  useLinkExternalIdentity,
  getUnlinkExternalIdentityUrl,
  useUnlinkExternalIdentityHook,
  getUnlinkExternalIdentityMutationKey,
  useUnlinkExternalIdentityMutationOptions,
  useUnlinkExternalIdentity,
} = createFamily(externalIdentities)
