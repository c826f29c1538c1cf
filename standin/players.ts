import type {
  ConsentPreference,
  UserBalance,
  UserIdentity,
  UserLimitOverview,
  UserProfile,
} from '@/store/operations/account'
import type { AuthenticatedStartup } from '@/store/operations/authentication'
import type { UserNotification } from '@/store/operations/notifications'
import type { ServiceContractToSign, SignedServiceContract } from '@/store/operations/service-contracts'
import type { UserPreferences } from '@/store/operations/settings'
import type { ERegulator } from '../src/base/enums'
import type { createBoosterPacksState } from './boosterPacks'
import { createPlayer, type PlayerSeed } from './createPlayer'
import type { createGamingSessionState } from './gamingSessions'
import type { createHistoryState } from './history'
import type { createLimitsState } from './limits'
import type { createMissionsState } from './missions'
import { createAllNotifications } from './notifications'
import type { createPaymentsState } from './payments'
import type { Play } from './plays'
import type { PromotionsState } from './promotions'
import type { createVerificationsState } from './verifications'
import type { createWithdrawalsState } from './withdrawals'

/** Everything that the outside world knows of a player. */
export type Player = {
  firstName: string
  email: string
  password: string
  /** For the people who choose a player on the login page. */
  about: string
  /** The licence under which the player usually plays. */
  regulator: ERegulator
  startup: AuthenticatedStartup
  balance: UserBalance
  profile: Omit<UserProfile, 'identity'>
  /** Answered under the name that the brand's regulator has for it. */
  identity: UserIdentity & { personalNumber: string }
  limits: UserLimitOverview
  consents: ConsentPreference[]
  preferences: Required<UserPreferences>
  /** Newest first. */
  notifications: UserNotification[]
  /** Ids of games, the last one played first. */
  recentGames: number[]
  /** Games played for money, the first one first; the last one may still run. */
  plays: Play[]
  /** Whether the active playthrough bonus counts on a game; null without such a bonus. */
  playthroughBonus: { isCashBalanceEligible: boolean } | null
  contractsToSign: ServiceContractToSign[]
  signedContracts: SignedServiceContract[]
  /** Ids of multiplier tournaments that the player has registered for. */
  tournaments: Set<number>
  limitsState: ReturnType<typeof createLimitsState>
  gamingSession: ReturnType<typeof createGamingSessionState>
  payments: ReturnType<typeof createPaymentsState>
  promotions: PromotionsState
  withdrawals: ReturnType<typeof createWithdrawalsState>
  verifications: ReturnType<typeof createVerificationsState>
  history: ReturnType<typeof createHistoryState>
  boosterPacks: ReturnType<typeof createBoosterPacksState>
  missions: ReturnType<typeof createMissionsState>
  socialIdentities: { provider: string; connection: string; user_id: string }[]
}

const limit = (limitValue: number, currentValue = 0) => ({ limitValue, currentValue })
const antwerp = {
  countryCode: 'BE',
  street: 'Meir',
  houseNumber: '12',
  box: '3',
  postalCode: '2000',
  city: 'Antwerpen',
}
const utrecht = {
  countryCode: 'NL',
  street: 'Oudegracht',
  houseNumber: '88',
  box: '',
  postalCode: '3511 AV',
  city: 'Utrecht',
}
const sevilla = {
  countryCode: 'ES',
  street: 'Calle Sierpes',
  houseNumber: '41',
  box: '2',
  postalCode: '41004',
  city: 'Sevilla',
}

/** One ordinary player per regulator, then one without a deposit, one who may not play and one who tests. */
export const createPlayers = () =>
  (
    [
      {
        firstName: 'Lotte',
        lastName: 'Peeters',
        password: 'meerkat',
        about: 'lives in Belgium and has a bonus',
        regulator: 'BGC',
        birthdate: '1988-04-17',
        domicile: antwerp,
        personalNumber: '88041700042',
        cash: 125.5,
        promo: 20,
        limits: { currentWeeklyDepositLimit: limit(200, 60), currentBalanceLimit: limit(5000, 145.5) },
      },
      {
        firstName: 'Robin',
        lastName: 'Vermeer',
        password: 'heron',
        about: 'lives in the Netherlands and has half used the limits',
        regulator: 'KSA',
        birthdate: '1991-11-02',
        domicile: utrecht,
        personalNumber: 'NX0000042',
        cash: 80,
        limits: {
          currentDailyDepositLimit: limit(100, 80),
          currentWeeklyDepositLimit: limit(500, 100),
          currentMonthlyDepositLimit: limit(700, 240),
          currentMonthlyNetDepositLimit: limit(1000, 180),
          currentDailyLoginSessionLimit: limit(4 * 3600, 1800),
          currentWeeklyLoginSessionLimit: limit(20 * 3600, 5 * 3600),
          currentMonthlyLoginSessionLimit: limit(60 * 3600, 11 * 3600),
          currentBalanceLimit: limit(1000, 80),
        },
      },
      {
        firstName: 'Carmen',
        lastName: 'Ruiz',
        password: 'lince',
        about: 'lives in Spain',
        regulator: 'DGOJ',
        birthdate: '1985-07-23',
        domicile: sevilla,
        personalNumber: '00000042X',
        cash: 64.2,
        limits: {
          currentDailyDepositLimit: limit(600, 50),
          currentWeeklyDepositLimit: limit(1500, 50),
          currentMonthlyDepositLimit: limit(3000, 350),
        },
      },
      {
        firstName: 'Sam',
        lastName: 'Nieuwland',
        password: 'otter',
        about: 'new here, no deposit yet',
        regulator: 'KSA',
        birthdate: '2003-01-30',
        domicile: utrecht,
        personalNumber: 'NX0000043',
        cash: 0,
        recentGames: [],
        notifications: [],
        startup: { hasDeposited: false, lastLogoutTime: undefined, balance: { loyaltyRank: 'Standard' } },
      },
      {
        firstName: 'Alex',
        lastName: 'Claes',
        password: 'badger',
        about: 'may not play: e-mail and identity not verified',
        regulator: 'BGC',
        birthdate: '1979-09-09',
        domicile: antwerp,
        personalNumber: '79090900043',
        cash: 12,
        startup: {
          allowedGames: {
            isAllowedToPlay: false,
            reasonsNotAllowedToPlay: ['EmailNotVerified', 'IdentityNotVerified'],
          },
          allowedSports: { isAllowedToPlay: false, reasonsNotAllowedToPlay: ['IdentityNotVerified'] },
          verificationAttentionRequired: ['Identity'],
        },
      },
      {
        firstName: 'Toni',
        lastName: 'Proef',
        password: 'gecko',
        about: 'test user, sees the test lobby and has every kind of notification',
        regulator: 'KSA',
        birthdate: '1990-05-05',
        domicile: utrecht,
        personalNumber: 'NX0000044',
        cash: 1000,
        notifications: createAllNotifications(),
        startup: { isTestUser: true },
      },
    ] satisfies PlayerSeed[]
  ).map(createPlayer)
