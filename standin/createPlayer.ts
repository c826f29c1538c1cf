import type { UserLimitOverview, UserProfile } from '@/store/operations/account'
import type { AuthenticatedStartup } from '@/store/operations/authentication'
import type { SignedServiceContract } from '@/store/operations/service-contracts'
import type { PromotionPreference } from '@/store/operations/settings'
import { createBoosterPacksState } from './boosterPacks'
import { createGamingSessionState } from './gamingSessions'
import { createHistoryState } from './history'
import { createLimitsState } from './limits'
import { createMissionsState } from './missions'
import { createNotifications } from './notifications'
import { createPaymentsState } from './payments'
import type { Player } from './players'
import { createPromotionsState } from './promotions'
import { createVerificationsState } from './verifications'
import { createWithdrawalsState } from './withdrawals'

const DAY = 86_400
const now = () => Math.floor(Date.now() / 1000)

const noLimits: UserLimitOverview = {
  currentDailyDepositLimit: undefined,
  currentWeeklyDepositLimit: undefined,
  currentMonthlyDepositLimit: undefined,
  currentDailyNetDepositLimit: undefined,
  currentWeeklyNetDepositLimit: undefined,
  currentMonthlyNetDepositLimit: undefined,
  currentDailyLoginSessionLimit: undefined,
  currentWeeklyLoginSessionLimit: undefined,
  currentMonthlyLoginSessionLimit: undefined,
  currentBalanceLimit: undefined,
}

/** What sets a player apart; everything else is usual. */
export type PlayerSeed = Pick<Player, 'firstName' | 'password' | 'about' | 'regulator'> &
  Partial<Pick<Player, 'recentGames' | 'playthroughBonus' | 'notifications' | 'contractsToSign'>> & {
    lastName: string
    birthdate: string
    cash: number
    promo?: number
    domicile: NonNullable<UserProfile['domicile']>
    personalNumber: string
    limits?: Partial<UserLimitOverview>
    startup?: AuthenticatedStartup
  }

export function createPlayer(seed: PlayerSeed, index: number): Player {
  const { firstName, lastName, password, about, regulator, birthdate, personalNumber, domicile, cash, promo = 0 } = seed
  const email = `${firstName.toLowerCase()}@example.com`
  const fullName = `${firstName} ${lastName}`
  const username = `${firstName}${lastName.slice(0, 1)}${70 + index}`
  const optIn = (id: number, name: PromotionPreference['name'], accepted: boolean) => ({
    id,
    name,
    accepted,
  })
  return {
    firstName,
    email,
    password,
    about,
    regulator,
    startup: {
      userId: 5001 + index,
      userName: username,
      displayName: username,
      fullName,
      email,
      language: 'EN',
      sid: `session-${5001 + index}`,
      startCurrentSession: now() - 60,
      lastLogoutTime: now() - DAY,
      isTestUser: false,
      hasDeposited: true,
      allowedGames: { isAllowedToPlay: true, reasonsNotAllowedToPlay: [] },
      allowedSports: { isAllowedToPlay: true, reasonsNotAllowedToPlay: [] },
      allowedToReceivePromotions: { isAllowed: true, isFrozen: false, reasonsFrozen: [], reasonsNotAllowed: [] },
      isAllowedToReceiveMarketingCommunications: true,
      verificationAttentionRequired: [],
      balance: { loyaltyRank: 'Silver' },
      ...seed.startup,
    },
    balance: {
      grandTotal: cash + promo,
      totalCash: cash,
      totalPromo: promo,
      withdrawableCash: cash,
      automaticWithdrawalBalance: 0,
      amountOverBalanceLimit: 0,
      loyaltyRank: 'Silver',
      promoTokens: 3,
    },
    profile: { username, email, emailIsVerified: true, phoneNumber: `+3247000000${index}`, domicile },
    identity: { fullName, firstName, lastName, birthdate, nationality: domicile.countryCode, personalNumber },
    limits: { ...noLimits, ...seed.limits },
    consents: [
      { preferenceId: 1, preferenceName: 'BonusMail', accepted: false, actionRequired: true, needsApproval: false },
      { preferenceId: 2, preferenceName: 'AllSms', accepted: true, actionRequired: false, needsApproval: false },
    ],
    preferences: {
      notificationPreferences: [
        { id: 1, name: 'BonusMail', accepted: true, readonly: false },
        { id: 2, name: 'NewsLetterMail', accepted: false, readonly: false },
        { id: 3, name: 'AllSms', accepted: true, readonly: false },
      ],
      promotionPreferences: [
        optIn(11, 'LoyaltyOptIn', true),
        optIn(12, 'OperatorJackpotOptIn', true),
        optIn(13, 'MoneyVaultOptIn', false),
        optIn(14, 'SplashOptIn', false),
      ],
    },
    notifications: seed.notifications ?? createNotifications(),
    recentGames: seed.recentGames ?? [1001, 1002, 1009, 1023, 1006, 1031, 1014],
    plays: [],
    playthroughBonus: seed.playthroughBonus ?? (promo ? { isCashBalanceEligible: true } : null),
    contractsToSign: seed.contractsToSign ?? [],
    signedContracts: [signedContract()],
    tournaments: new Set(),
    limitsState: createLimitsState(seed.limits),
    gamingSession: createGamingSessionState(),
    payments: createPaymentsState(seed.startup?.hasDeposited),
    promotions: createPromotionsState(promo),
    withdrawals: createWithdrawalsState(),
    verifications: createVerificationsState(),
    history: createHistoryState(),
    boosterPacks: createBoosterPacksState(),
    missions: createMissionsState(),
    socialIdentities: [{ provider: 'oidc', connection: 'Itsme', user_id: `itsme-${index}` }],
  }
}

function signedContract(): SignedServiceContract {
  const version = (majorVersion: number, minorVersion: number) => ({
    serviceContractVersionNumber: { majorVersion, minorVersion, patchVersion: 0 },
    content: [
      {
        language: 'EN' as const,
        content: `https://www.casinos.example/contracts/terms-${majorVersion}-${minorVersion}`,
      },
    ],
  })
  return {
    serviceContractId: 1,
    serviceContractName: [
      { language: 'EN', content: 'Terms and conditions' },
      { language: 'ES', content: 'Términos y condiciones' },
    ],
    latestSignedVersion: { signDate: now() - 40 * DAY, version: version(2, 1) },
    signedHistory: [{ version: version(2, 1) }, { version: version(1, 0) }],
  }
}
