import { read, write } from '@/store/operation'

export const externalIdentities = {
  GetLinkedIdentities: read('/identities').answer<unknown>(),
  LinkExternalIdentity: write('POST', '/identities/external/link').body<object>().answer<unknown>(),
  UnlinkExternalIdentity: write('POST', '/identities/external/unlink').body<object>().answer<unknown>(),
}
