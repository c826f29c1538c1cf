import { resolveBannerSportInfo } from './resolveBannerSportInfo'

const data = {
  betCards: [
    { eventIds: [1], odds: [{ selectionId: 11 }, { selectionId: 12 }], price: 1.5, boostInfo: { price: 2 } },
    { eventIds: [2], odds: [{ selectionId: 21 }], price: 3, boostInfo: { price: 4 } },
  ],
  odds: [11, 12, 21].map(id => ({ id, name: `odd ${id}`, price: 9 })),
  events: [{ id: 1, sportId: 66, competitorIds: [8, 7] }, { id: 2 }],
  markets: [{ oddIds: [11, 12] }],
  sports: [{ id: 66 }],
  competitors: [{ id: 7 }, { id: 8 }, { id: 9 }],
}
const resolve = (configuration: Record<string, unknown>, answer: typeof data | string | undefined = data) =>
  resolveBannerSportInfo({ altenarConfiguration: { 'qv-dynamic': true, ...configuration } }, answer)

test('hands over the boosted odd with all that the bet slip needs, also from an answer in text', () => {
  expect(resolve({ eventId: '1' }, JSON.stringify(data))).toEqual({
    originalPrice: 1.5,
    boostedPrice: 2,
    oddId: 11,
    selection: {
      odd: { id: 11, name: 'odd 11', preBoostedPrice: 1.5, price: 2 },
      event: data.events[0],
      market: data.markets[0],
      sport: data.sports[0],
      competitors: [{ id: 7 }, { id: 8 }],
      widgetInfo: { widget: 101, page: 1, tabIndex: null, tipsterId: null, suggestionType: null },
    },
  })
})

test.each([
  ['the odd that the editor chose', { eventId: 1, selectionId: '12' }, 12, true],
  ['the prices alone where the odd is of another match', { eventId: 1, selectionId: 21 }, 21, false],
])('shows %s', (_, configuration, oddId, canBet) => {
  const info = resolve(configuration)
  expect(info?.oddId).toBe(oddId)
  expect(!!info?.selection).toBe(canBet)
})

test.each([
  ['no match', {}, data],
  ['a match by name', { eventId: 'final', selectionId: 11 }, data],
  ['a selection by name', { eventId: 1, selectionId: 'home' }, data],
  ['selection 0', { eventId: 1, selectionId: 0 }, data],
  ['a plain banner', { eventId: 1, 'qv-dynamic': false }, data],
  ['a match without a boost', { eventId: 3 }, data],
  ['an answer that is no JSON', { eventId: 1 }, '<html>'],
  ['an empty answer', { eventId: 1 }, ''],
])('has no odds for %s', (_, configuration, answer) => {
  expect(resolve(configuration, answer)).toBeNull()
})
