import { enGB } from 'date-fns/locale/en-GB'
import { brand } from '@/brands/brand'
import { i18n } from '@/i18n/setupI18n'
import { translate } from '@/i18n/useTranslation'
import type { UserNotification } from '@/store/operations/notifications'
import { createPromotionConfigurations } from '../../../../standin/configuration'
import { createAllNotifications } from '../../../../standin/notifications'
import { getNotificationTexts } from './getNotificationTexts'
import type { NotificationContext } from './notificationWords'

const context: NotificationContext = {
  t: translate,
  language: 'EN',
  locale: enGB,
  now: 0,
  configurations: createPromotionConfigurations(),
  regulator: 'BGC',
  balanceLimitBlocksPlayFrom: null,
}
const write = (templateName: string, given?: object, more?: object) =>
  getNotificationTexts({ templateName, templateArgumentsV2: given, timestamp: 100 } as UserNotification, {
    ...context,
    ...more,
  })
const inEnglish = (content: string) => [{ language: 'EN', content }]
const noon = Date.UTC(2026, 4, 1, 10) / 1000

test('each kind has both texts, with nothing left out', () => {
  const missing: string[] = []
  Object.assign(i18n.options, { missingInterpolationHandler: (text: string) => void missing.push(text) })
  for (const notification of createAllNotifications()) {
    const texts = getNotificationTexts(notification, context)
    for (const text of [texts?.title, texts?.description])
      expect(text).toMatch(/^(?!.*(⚠️|undefined|NaN|\[object|1970))./u)
  }
  expect(missing).toEqual([])
})

test('what has no end names no date', () => {
  for (const { templateName } of createAllNotifications())
    expect(Object.values(write(templateName) ?? {}).join()).not.toContain('1970')
})

test.each([
  ['BoostPaidOut', { boostName: 'Moon', amount: 5 }, 'You have received a reward', 'Moon has paid out €5.00.'],
  ['FreeSpinsReadyToBeClaimed', {}, 'You have received a reward', 'A new reward has been added to your account.'],
  [
    'BoosterPackMissionEnrolled',
    { missionNameTranslations: inEnglish('Trail') },
    'New promotion available',
    'You can start Trail now.',
  ],
  [
    'WonOperatorJackpot',
    { amount: 5, jackpotTranslatableName: inEnglish('Mega') },
    'You have won a jackpot!',
    'Congratulations! You have won €5.00 with Mega.',
  ],
])('%s has no gap where the names of the promotions cannot be read', (template, given, title, description) => {
  expect(write(template, given, { configurations: undefined })).toEqual({ title, description })
})

test.each([
  ['VoucherAwarded', { amount: 10, code: 'ABCDEFGHIJ' }, 'Use the code ABCD EFGH IJ.'],
  ['VoucherAwarded', { code: 'ABCD' }, 'Your voucher of – is ready.'],
  ['VoucherAwarded', { amount: 10, code: 'ABCD', expirationDate: noon }, 'Use the code ABCD before 01/05/2026,'],
  ['UserLimitSetToDefault', { type: 'DepositLimit', period: 'Daily', value: 50 }, '€50.00 daily deposit limit now'],
  // Without its kind, 14,400 may be seconds or euro.
  ['UserLimitSetToDefault', { period: 'Daily', value: 14_400 }, 'The default daily limit now'],
  [
    'UserLimitSetToDefault',
    { type: 'BalanceLimit', period: 'None', value: 50 },
    'The default €50.00 balance limit now',
  ],
  ['UserLimitSetToDefault', { type: 'LoginSessionLimit', value: 3600 }, 'The default time limit now'],
  ['UserLimitSetToDefault', { type: 'SomethingNew', value: 50 }, 'The default €50.00 limit now'],
  ['LoyaltyPointsAwarded', { spendablePoints: 0, statusPoints: 1 }, 'You have received 1 Point.'],
  ['LoyaltyPointsAwarded', { spendablePoints: 3, statusPoints: 5 }, '3 Zents to spend in the Zentmart and 5 Points.'],
  ['LoyaltyPointsAwarded', { spendablePoints: 1200 }, 'You have received 1,200 Zents.'],
  ['FreeSpinsAwarded', { stakePerSpin: 0.2 }, 'Your Free spins are worth €0.20 each.'],
  ['FreeSpinsAwarded', { freeSpinsType: 'FreeChips', stakePerSpin: 1 }, 'Your Free chips are worth €1.00 each.'],
  ['PaymentCredentialDocumentDeclined', { credentialType: 'PayPal' }, 'your PayPal account'],
  ['PaymentCredentialDocumentDeclined', { credentialType: 'SomethingNew' }, 'your payment details'],
  ['CashbackPaidOut', { payoutType: 'LoyaltySpendablePoints', amount: 1500 }, 'paid out 1,500 Zents.'],
  ['CashbackPaidOut', { payoutType: 'Cash', amount: 1500 }, 'paid out €1,500.00 in cash.'],
  ['CashbackAwarded', { type: 'Immediate', duration: 90_000_000 }, 'is active for 1 day 1 hour.'],
  ['BoostAwarded', { type: 'Immediate', multiplierValue: 0.5, boostName: 'Moon' }, 'Moon boosts your winnings by 50%'],
  ['BoostPaidOut', { type: 'SomethingNew', amount: 5, boostName: 'Moon' }, 'Moon has paid out €5.00.'],
  ['FenrookTournamentPrizeAwarded', { winAmountWithdrawable: 5 }, 'and won €5.00.'],
  ['FenrookTournamentPrizeAwarded', { nonMonetaryPrize: 'a mug' }, 'and won this prize: a mug.'],
  [
    'FenrookTournamentPrizeAwarded',
    { nonMonetaryPrize: 'a mug', winAmountWithdrawable: 5 },
    'and won €5.00 and this prize: a mug.',
  ],
  ['BoosterPackMissionTierReached', { lastTierReached: true, autoClaimReward: true }, 'has been added to your account'],
  ['BoosterPackMissionTierReached', { autoClaimReward: true }, 'is ready to collect'],
  ['BoosterPackAwarded', { boosterPackNameTranslations: inEnglish('Harvest') }, 'Open Harvest before –.'],
])('%s with %j says "%s"', (template, given, text) => {
  expect(write(template, given)?.description).toContain(text)
})

test.each([
  ['BalanceLimitReached', { balanceLimitBlocksPlayFrom: 100 }, 'Request a withdrawal'],
  ['BalanceLimitReached', { balanceLimitBlocksPlayFrom: 101 }, 'withdrawn to your bank account automatically'],
  ['UserIdentityVerificationNeeded', { regulator: 'KSA' }, 'Dutch gambling regulator'],
  ['UserIdentityVerificationNeeded', { regulator: 'DGOJ' }, 'required by law'],
])('%s goes by %j', (template, rules, text) => {
  expect(write(template, {}, rules)?.description).toContain(text)
})

test.each([
  ['NL' as const, 'free bet'],
  ['' as const, 'extra bet'],
])('with the wording "%s", a bet from the operator is called "%s", as on its page', (wording, name) => {
  jest.replaceProperty(brand, 'freeBetsWording', wording)
  expect(write('SportsBonusAwarded', { sportBonusType: 'FreeBet' })?.title).toBe(`New for you: ${name}`)
})

test.each([
  ['NetLossThresholdExceeded', { playingBreakDays: 1 }, / van 1 dag is begonnen\.$/],
  ['NetLossThresholdExceeded', { playingBreakDays: 7 }, / van 7 dagen is begonnen\.$/],
  [
    'UserLimitSetToDefault',
    { type: 'DepositLimit', period: 'Weekly', value: 150 },
    / stortingslimiet per week: €\s150,00$/,
  ],
  ['UserLimitSetToDefault', { type: 'LoginSessionLimit', period: 'Weekly', value: 3600 }, / tijdslimiet per week$/],
])('in Dutch, %s with %j ends as %s', async (template, given, end) => {
  await i18n.changeLanguage('NL')
  expect(write(template, given, { language: 'NL' })?.description).toMatch(end)
  await i18n.changeLanguage('EN')
})

test.each(['Unknown', 'SomethingNew'])('%s has no texts', template => expect(write(template)).toBeUndefined())
