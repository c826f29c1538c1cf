import type { ReactNode } from 'react'
import { EmptyState } from '@/common/reads/EmptyState'
import { ReadContent } from '@/common/reads/ReadContent'
import { useAuthenticatedStartupRead } from '@/core/account/useAuthenticatedStartup'
import { useAuthStore } from '@/core/session/useAuthStore'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { IconSource } from '@/design-system/icons'

/** What the notice says. */
type Props = { title: string; description: string; children: ReactNode }

/** Shows a notice in place of promotions to players who may not receive any, and neither until that is known. */
export function PromotionsGate({ title, description, children }: Props) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const startup = useAuthenticatedStartupRead({ enabled: isLoggedIn })
  if (!isLoggedIn) return children

  return (
    <ReadContent read={startup} loader={<ActivityIndicator />}>
      {({ allowedToReceivePromotions }) =>
        allowedToReceivePromotions?.isAllowed === false ? (
          <SafeAreaScrollView>
            <EmptyState icon={IconSource.FlyingSaucer} title={title} description={description} />
          </SafeAreaScrollView>
        ) : (
          children
        )
      }
    </ReadContent>
  )
}
