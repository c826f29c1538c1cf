import type { UserNotification } from '@/store/operations/notifications'
import { getNotificationTarget } from './getNotificationTarget'

const clubPage = { urlIdentifier: 'club', context: 'casino' }
const sports = { contentType: 'Sports' }
const wins = { view: 'wins' }
const game = { gameUrl: 'ruby-express', gameStudioUrl: 'kestrel' }

test.each<[template: string, given: object, more: object, target: unknown]>([
  ['VoucherAwarded', {}, {}, { name: 'Vouchers' }],
  ['BoostAwarded', {}, {}, { name: 'BoostsOverview' }],
  ['BoostAwarded', sports, {}, { name: 'SportPromotionsOverview' }],
  ['BoostPaidOut', {}, {}, { name: 'BoostsOverview', params: wins }],
  ['BoostPaidOutWithReward', sports, {}, { name: 'SportPromotionsOverview' }],
  ['CashbackAwarded', sports, {}, { name: 'SportPromotionsOverview' }],
  ['CashbackPaidOut', sports, {}, { name: 'CashbackOverview', params: wins }],
  [
    'FreeSpinsAwarded',
    game,
    {},
    { name: 'PlayGame', params: { gameUrlName: 'ruby-express', studioUrlName: 'kestrel' } },
  ],
  ['FreeSpinsAwarded', { gameUrl: 'ruby-express' }, {}, 'missing'],
  ['LoyaltyPointsAwarded', {}, { clubPage }, { name: 'Root', params: clubPage, isReplacement: true }],
  ['LoyaltyPointsAwarded', {}, { clubPage: { urlIdentifier: '' } }, undefined],
  ['MaxLimitSet', { type: 'LoginSessionLimit' }, {}, { name: 'SessionLimits' }],
  ['MaxLimitSet', { type: 'WagerLimit' }, {}, undefined],
  ['MaxLimitSet', {}, {}, undefined],
  ['BalanceLimitReached', {}, { isBalanceLimitBlockingPlay: true }, { name: 'WithdrawalMethodSelection' }],
  ['BalanceLimitReached', {}, {}, { name: 'BalanceLimits' }],
  ['WonOperatorJackpot', {}, {}, undefined],
  ['SomethingNew', {}, {}, undefined],
])('%s with %j and %j leads to %j', (templateName, templateArgumentsV2, more, target) => {
  const notification = { templateName, templateArgumentsV2 } as UserNotification
  expect(getNotificationTarget(notification, { isBalanceLimitBlockingPlay: false, ...more })).toEqual(target)
})
