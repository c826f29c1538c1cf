import type { ETournamentStatus } from '@/base/enums'

type Situation = {
  isLoggedIn: boolean
  /** Whether the tournament runs now. */
  isActive: boolean
  registrationStatus?: ETournamentStatus
  isEligible: boolean
}

/** The button that a multiplier tournament offers. A player who may not take part learns why from "register". */
export function getMultiplierButton({ isLoggedIn, isActive, registrationStatus, isEligible }: Situation) {
  if (isActive) {
    if (registrationStatus === 'ActiveRegistration' || registrationStatus === 'NoRegistrationNeeded') return 'play'
    if (registrationStatus === 'CanRegister' || !isEligible) return 'register'
  }
  return isLoggedIn ? 'details' : 'logIn'
}

export const isRegistrationClosed = (status?: ETournamentStatus) =>
  status === 'CanNotRegister' || status === 'PlayerDoesNotMeetRequirements'
