import { postRead, read, write } from '@/store/operation'
import type { AuthenticatedStartup, KeepAliveRequest, LogoutRequest } from '@/store/records/authentication'

export const authentication = {
  GetAuthenticatedStartup: read('/authentication/startup').answer<AuthenticatedStartup>(),
  GetHasRecentBettingActivity: read('/authentication/recentbettingactivity').answer<unknown>(),
  KeepAlive: postRead('/authentication/keepalive').body<KeepAliveRequest>().answer<unknown>(),
  Logout: write('POST', '/authentication/logout').body<LogoutRequest>(),
  InitiateInteraction: write('POST', '/authentication/initiateinteraction'),
  ForgotPassword: write('POST', '/authentication/forgot-password').body<object>(),
  ResetPassword: write('POST', '/authentication/reset-password').body<object>(),
}
