import { isSessionOver } from '@/common/gaming-session/gamingSession'
import { hasNone } from '@/store/helpers/nothing'
import type { DgojGamingSessionOverview } from '@/store/operations/gaming-sessions'

/** Where the player's gaming session runs; "over" until it has been ended, "unknown" if the back end could not tell. */
export type SessionPlace = 'here' | 'over' | 'elsewhere' | 'none' | 'unknown'

/** What has happened since the play screen opened. */
export type GateMemory = {
  isOtherDeviceShown: boolean
  /** The form for a session, or the summary that leads to it. */
  isFormShown: boolean
  hasSession: boolean
  isEndedByPlayer: boolean
}
export const emptyMemory: GateMemory = {
  isOtherDeviceShown: false,
  isFormShown: false,
  hasSession: false,
  isEndedByPlayer: false,
}

export type GateStep = 'play' | 'wait' | 'showOtherDevice' | 'showSummary' | 'showForm' | 'close' | 'fail'

/** A session on this device still counts if the connection is lost, because that must not end a game. */
export function getSessionPlace(
  { data, isError }: { data?: Partial<DgojGamingSessionOverview>; isError: boolean },
  deviceId: string,
  now: number,
): SessionPlace {
  const active = data?.dgojGamingSessionOverview?.active
  if (isSessionOver(active, now)) return 'over'
  if (active && (!active.deviceId || active.deviceId === deviceId)) return 'here'
  if (isError || !(active || hasNone(data?.dgojGamingSessionOverview, 'active'))) return 'unknown'
  return active ? 'elsewhere' : 'none'
}

/** The Spanish licence allows games only within a gaming session, which runs on one device. */
export function passGate(place: SessionPlace, memory: GateMemory): [step: GateStep, memory: GateMemory] {
  if (place === 'here') return ['play', { ...memory, hasSession: true, isEndedByPlayer: false }]
  if (place === 'over') return ['wait', { ...memory, hasSession: true }]
  // The sheet about the other device is shown once. If that session still runs when it closes, the game closes too.
  if (place === 'elsewhere')
    return memory.isOtherDeviceShown ? ['close', memory] : ['showOtherDevice', { ...memory, isOtherDeviceShown: true }]
  if (place === 'unknown') return ['fail', memory]
  if (memory.hasSession && !memory.isEndedByPlayer)
    return ['showSummary', { ...memory, hasSession: false, isFormShown: true }]
  if (memory.isFormShown && !memory.isEndedByPlayer) return ['close', memory]
  return ['showForm', { ...emptyMemory, isFormShown: true }]
}
