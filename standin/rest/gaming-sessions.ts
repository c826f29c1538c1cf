import { endGamingSession, getFigures } from '../gamingSessions'
import { type Handlers, refuseAs } from './call'
import { forPlayer } from './forPlayer'

const now = () => Math.floor(Date.now() / 1000)

export const gamingSessions: Handlers = {
  GetActiveGamingSession: forPlayer(({ player }) => ({ dgojGamingSessionOverview: player.gamingSession })),
  GetActiveGamingSessionState: forPlayer(({ player: { gamingSession } }) =>
    gamingSession.active ? getFigures(gamingSession.active) : '',
  ),
  InitializeGamingSession: forPlayer(({ player, headers, body: { dgojGamingSessionRestrictions } }) => {
    const { active, previous } = player.gamingSession
    const { timeLimit, lossLimit } = dgojGamingSessionRestrictions
    const pause = Number(previous?.restrictions?.nextSessionRestriction ?? 0)
    if (active) return refuseAs('ActiveGamingSessionAlreadyExists')
    if (previous && previous.endDate + pause > now()) return refuseAs('RestrictedByPreviousGamingSession')
    if (!(timeLimit > 0) || !(lossLimit <= player.balance.grandTotal)) return refuseAs('InvalidRestrictions')
    player.gamingSession.active = {
      deviceId: headers['x-qv-deviceid'] ?? '',
      initialState: { startDateTime: now() },
      restrictions: dgojGamingSessionRestrictions,
    }
  }),
  /** Only the app watches the time limit: a session runs until it is told to end. */
  TerminateGamingSession: forPlayer(({ player }) =>
    player.gamingSession.active ? endGamingSession(player) : refuseAs('NoActiveGamingSession'),
  ),
}
