import { getExploreEntries } from './exploreEntries'

const features = { bonusesEnabled: true, cashbackEnabled: true, boosterPackMissionsEnabled: true }

test.each([
  { who: 'a visitor', player: { features }, shown: ['Games'] },
  { who: 'a player without promotions', player: { isAllowed: false, features }, shown: ['Games'] },
  { who: 'a player of an operator with few promotions', player: { isAllowed: true }, shown: ['Boost', 'Games'] },
  {
    who: 'a player',
    player: { isAllowed: true, features },
    shown: ['Bonuses', 'Boost', 'Cashback', 'Games', 'Missions'],
  },
])('$who is led to $shown', ({ player, shown }) => {
  const entries = getExploreEntries(player).filter(({ isShown }) => isShown)
  expect(entries.map(({ id }) => id)).toEqual(shown.map(name => `${name}ListItem`))
})
