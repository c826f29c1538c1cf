import type { SportEvent } from '@/store/records/sports'
import type { Handlers } from './call'
import { takePage } from './query'

const clubs = ['Northport Rovers', 'Lake City', 'Harbour United', 'Old Mill', 'Redstone', 'Vale Athletic', 'Seagate']
const leagues = ['Coastal League', 'Valley Cup', 'First Division']

/** Three matches a day from today on; the last one has no date yet. */
const listEvents = (): SportEvent[] =>
  Array.from({ length: 25 }, (_, index) => ({
    pkey: 9001 + index,
    sportId: 66,
    name: `${clubs[index % clubs.length]} - ${clubs[(index + 1 + (index % 3)) % clubs.length]}`,
    championshipName: leagues[index % leagues.length],
    ...(index < 24 && { eventDateUtc: Math.floor(Date.now() / 1000) + 3600 + index * 8 * 3600 }),
  }))

export const sports: Handlers = {
  GetSportsByContentFilter: ({ query }) => {
    const text = query.searchString?.toLowerCase() ?? ''
    const found = listEvents().filter(({ name }) => name.toLowerCase().includes(text))
    const { items, paging } = takePage(found, query.currentPageNumber, query.resultsPerPage, 20)
    return {
      events: { results: items, pagingDetails: paging },
      description: [{ language: 'EN', content: 'Matches that count for this promotion' }],
    }
  },
}
