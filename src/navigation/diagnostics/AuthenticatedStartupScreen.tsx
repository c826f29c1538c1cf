import { isValid } from 'date-fns/isValid'
import { formatDateTime } from '@/base/format/formatDateTime'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useAuthStore } from '@/login/useAuthStore'
import { hasNone } from '@/store/helpers/nothing'
import type { AuthenticatedStartup } from '@/store/operations/authentication'
import { DiagnosticsCard, DiagnosticsPage } from './DiagnosticsPage'
import { KeyValue, MISSING, NULL } from './KeyValue'

function toDateTime(
  startup: AuthenticatedStartup | undefined,
  name: 'playingBreakEndDate' | 'selfExclusionExpiryDate',
) {
  const text = startup?.[name]
  if (!text) return hasNone(startup, name) ? NULL : MISSING
  const date = new Date(text)
  return isValid(date) ? formatDateTime(date, 'en-GB') : text
}

export function AuthenticatedStartupScreen() {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const startup = useAuthenticatedStartup({ enabled: isLoggedIn })

  return (
    <DiagnosticsPage>
      <DiagnosticsCard title="Authenticated startup">
        <KeyValue title="Authenticated" value={isLoggedIn} />
        <KeyValue title="Test user" value={startup?.isTestUser ?? MISSING} />
        <KeyValue title="Allowed games" value={startup?.allowedGames?.isAllowedToPlay ?? MISSING} />
        <KeyValue title="Allowed sports" value={startup?.allowedSports?.isAllowedToPlay ?? MISSING} />
        <KeyValue title="Playing break end date" value={toDateTime(startup, 'playingBreakEndDate')} />
        <KeyValue title="Self-exclusion expiry date" value={toDateTime(startup, 'selfExclusionExpiryDate')} />
      </DiagnosticsCard>
    </DiagnosticsPage>
  )
}
