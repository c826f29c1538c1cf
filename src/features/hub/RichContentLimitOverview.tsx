import { LimitOverviewCard } from '@/common/limits/LimitOverviewCard'
import { SessionDetails } from '@/common/login-session/SessionDetails'
import { ContentBlock } from '@/common/rich-text/ContentBlock'
import { useAuthStore } from '@/core/session/useAuthStore'

/** How the player stands: limits and login session, where the licence asks for them. */
export function RichContentLimitOverview() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  return (
    isLoggedIn && (
      <ContentBlock>
        <LimitOverviewCard />
        <SessionDetails />
      </ContentBlock>
    )
  )
}
