// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { gamingSessions } from '@/store/operations/gaming-sessions'

export const {
  getGetActiveGamingSessionUrl,
  useGetActiveGamingSessionHook,
  getGetActiveGamingSessionQueryKey,
  useGetActiveGamingSessionQueryOptions,
  useGetActiveGamingSession,
  getGetActiveGamingSessionStateUrl,
  useGetActiveGamingSessionStateHook,
  getGetActiveGamingSessionStateQueryKey,
  useGetActiveGamingSessionStateQueryOptions,
  useGetActiveGamingSessionState,
  getInitializeGamingSessionUrl,
  useInitializeGamingSessionHook,
  getInitializeGamingSessionMutationKey,
  useInitializeGamingSessionMutationOptions,
  useInitializeGamingSession,
  getTerminateGamingSessionUrl,
  useTerminateGamingSessionHook,
  getTerminateGamingSessionMutationKey,
  useTerminateGamingSessionMutationOptions,
  useTerminateGamingSession,
} = createFamily(gamingSessions)
