import type { SportEvent } from '@/store/operations/sports'
import { createSportsbook } from '../sports'
import type { Handlers } from './call'
import { takePage, toNumber } from './query'

/** The content filter that only one match passes. */
const MATCH_OF_THE_DAY = 9

/** The matches that a promotion counts for, as the back end lists them; the last one has no date yet. */
function listEvents(contentFilterId: number): SportEvent[] {
  const { events, champs } = createSportsbook()
  const coming = events.filter(({ live }) => !live)
  return (contentFilterId === MATCH_OF_THE_DAY ? coming.slice(0, 1) : coming).map(
    ({ id, sportId, name, champId, startDate }, index) => ({
      pkey: id,
      sportId,
      name,
      championshipName: champs.find(champ => champ.id === champId)?.name,
      ...(index < coming.length - 1 && { eventDateUtc: startDate }),
    }),
  )
}

export const sports: Handlers = {
  GetSportsByContentFilter: ({ query }) => {
    const text = query.searchString?.toLowerCase() ?? ''
    const found = listEvents(toNumber(query.contentFilterId)).filter(({ name }) => name?.toLowerCase().includes(text))
    const { items, paging } = takePage(found, query.currentPageNumber, query.resultsPerPage, 20)
    return {
      events: { results: items, pagingDetails: paging },
      description: [{ language: 'EN', content: 'Matches that count for this promotion' }],
    }
  },
}
