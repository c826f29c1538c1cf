import type { ERegulator } from '@/store/enums'

/** What a licence asks of the app. Screens ask for a rule, never for the regulator. */
export type LicenceRules = {
  /** Games only run within a gaming session, demos too. */
  needsGamingSession: boolean
  showsLimitsBeforePlay: boolean
  /** What the player is shown before a logout; that sheet then logs out itself. */
  recapBeforeLogout?: 'limits' | 'session'
  hasSessionTimer: boolean
  /** Money and bets since the login, with reminders of the time and of its limits. */
  hasSessionDetails: boolean
  /** What happened since the login, shown now and then. */
  hasSessionRecaps: boolean
  hasIdleWarning: boolean
  hasIdleLogout: boolean
  hasLimitCard: boolean
  /** Support talks to players about higher limits. */
  hasLimitChat: boolean
  /** Players opt in to each kind of promotion. */
  hasPromotionOptIns: boolean
  hasAutomaticWithdrawal: boolean
  canShareGames: boolean
}

const usual: LicenceRules = {
  needsGamingSession: false,
  showsLimitsBeforePlay: false,
  hasSessionTimer: false,
  hasSessionDetails: false,
  hasSessionRecaps: false,
  hasIdleWarning: false,
  hasIdleLogout: false,
  hasLimitCard: false,
  hasLimitChat: false,
  hasPromotionOptIns: false,
  hasAutomaticWithdrawal: false,
  canShareGames: true,
}

const licences: Partial<Record<ERegulator, LicenceRules>> = {
  KSA: {
    ...usual,
    showsLimitsBeforePlay: true,
    recapBeforeLogout: 'limits',
    hasSessionTimer: true,
    hasSessionDetails: true,
    hasIdleWarning: true,
    hasLimitCard: true,
    hasLimitChat: true,
    hasPromotionOptIns: true,
    hasAutomaticWithdrawal: true,
    canShareGames: false,
  },
  DGOJ: {
    ...usual,
    needsGamingSession: true,
    recapBeforeLogout: 'session',
    hasSessionTimer: true,
    hasSessionRecaps: true,
    hasIdleWarning: true,
    hasIdleLogout: true,
    hasLimitCard: true,
  },
}

/** Before the settings are known nothing is asked or shown; what depends on the licence, such as a game, waits for them. */
export const getLicenceRules = (regulator?: ERegulator) => (regulator && licences[regulator]) ?? usual
