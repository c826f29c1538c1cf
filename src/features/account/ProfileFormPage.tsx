import type { ReactNode } from 'react'
import { AccountPage } from '@/common/account/AccountPage'
import { ReadContent } from '@/common/reads/ReadContent'
import { joinReads } from '@/core/reading/joinReads'
import { useConfigurationSettingsRead } from '@/core/settings/useConfigurationSettings'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import type { UserProfile } from '@/store/operations/account'
import { useCurrentProfile } from './useCurrentProfile'

/** A form about the player waits for what is known already, and for the licence's rules. */
export function ProfileFormPage({ children }: { children: (profile: UserProfile) => ReactNode }) {
  const read = joinReads({ profile: useCurrentProfile(), settings: useConfigurationSettingsRead() })
  return (
    <AccountPage>
      <ReadContent read={read} loader={<ActivityIndicator />}>
        {({ profile }) => children(profile)}
      </ReadContent>
    </AccountPage>
  )
}
