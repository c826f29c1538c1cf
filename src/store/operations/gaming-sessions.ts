import { read, write } from '@/store/operation'
import type {
  DgojGamingSessionOverview,
  DgojGamingSessionRestrictions,
  DgojGamingSessionState,
} from '@/store/records/gaming-sessions'

export const gamingSessions = {
  GetActiveGamingSession: read('/gaming-sessions/active').answer<DgojGamingSessionOverview>(),
  GetActiveGamingSessionState: read('/gaming-sessions/current-state').answer<DgojGamingSessionState | ''>(),
  InitializeGamingSession: write('POST', '/gaming-sessions/initialize').body<{
    dgojGamingSessionRestrictions: DgojGamingSessionRestrictions
  }>(),
  TerminateGamingSession: write('POST', '/gaming-sessions/terminate'),
}
