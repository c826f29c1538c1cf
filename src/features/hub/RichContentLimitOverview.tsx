import { ContentBlock } from '@/common/content/ContentBlock'
import { LimitOverviewCard } from '@/common/limits/overview/LimitOverviewCard'
import { SessionDetails } from '@/common/login-session/SessionDetails'
import { useAuthStore } from '@/login/useAuthStore'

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
