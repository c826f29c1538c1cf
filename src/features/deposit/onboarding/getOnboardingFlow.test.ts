import { getFirstOnboardingSheet } from './getOnboardingFlow'

const promotions = 'PromotionsFormSheet'
const limit = 'DepositLimitOnboardingFormSheet'
const money = 'DepositMoneyOnboardingFormSheet'

test.each([
  { regulator: 'BGC', play: true, promo: true, sheet: [limit, { step: 1, totalSteps: 2, nextRoute: money }] },
  { regulator: 'BGC', play: false, promo: true, sheet: [limit, { step: 1, totalSteps: 1 }] },
  { regulator: 'KSA', play: true, promo: true, sheet: [promotions, { totalSteps: 1, nextRoute: money }] },
  { regulator: 'KSA', play: false, promo: true, sheet: [promotions, { totalSteps: 0 }] },
  { regulator: 'KSA', play: true, promo: undefined, sheet: [money, { step: 1, totalSteps: 1 }] },
  { regulator: 'KSA', play: false, promo: false, sheet: undefined },
  { regulator: 'DGOJ', play: true, promo: true, sheet: [money, { step: 1, totalSteps: 1 }] },
  { regulator: 'DGOJ', play: false, promo: true, sheet: undefined },
  { regulator: 'MGA', play: true, promo: true, sheet: undefined },
  { regulator: undefined, play: true, promo: true, sheet: undefined },
] as const)('$regulator, may play $play, may get promotions $promo', ({ regulator, play, promo, sheet }) => {
  const first = getFirstOnboardingSheet({ regulator, isAllowedToPlay: play, isAllowedToReceivePromotions: promo })
  expect(first && [first.name, first.params]).toEqual(sheet)
})

test.each([{ hasDeposited: true }, { isAllowedToReceiveMarketingCommunications: false }])(
  'who is %j is asked for no deposit',
  startup => {
    const first = getFirstOnboardingSheet({ regulator: 'BGC', isAllowedToPlay: true }, startup)
    expect(first).toEqual({ name: limit, params: { step: 1, totalSteps: 1 } })
  },
)
