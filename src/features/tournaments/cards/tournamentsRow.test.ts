import type { TournamentsSliderFragment } from '@/core/contentful/documents/sliders'
import type { Tournament } from '../tournamentKind'
import { getRequest, sortTournaments } from './tournamentsRow'

const slider = (status: (string | null)[] | null, type: string[] | null) =>
  ({ __typename: 'TournamentsSlider', status, type }) as TournamentsSliderFragment

test.each([
  { status: ['Active', null], type: ['Multiplier'], statuses: ['Active'], order: 'asc', types: ['Multiplier'] },
  { status: null, type: null, statuses: [], order: 'asc', types: [] },
  // The other way round these would be the oldest ever.
  { status: ['Finished'], type: ['Fenrook'], statuses: ['Finished'], order: 'desc', types: ['Fenrook'] },
  { status: ['Active', 'Finished'], type: [], statuses: ['Active', 'Finished'], order: 'asc', types: [] },
])('a row of $status and $type', ({ status, type, statuses, order, types }) => {
  const { params, ...rest } = getRequest(slider(status, type))
  expect([params.tournamentsStatuses, params.order, rest.types]).toEqual([statuses, order, types])
})

test('what is over stands last, the latest first', () => {
  const at = (id: number, start: number, end: number) => ({ id, start, end }) as Tournament
  const tournaments = [at(1, 0, 5), at(2, 12, 20), at(3, 1, 8), at(4, 2, 20), at(5, 2, 30), at(6, 0, 10)]
  expect(sortTournaments(tournaments, 9_000).map(({ id }) => id)).toEqual([6, 4, 5, 2, 3, 1])
})
