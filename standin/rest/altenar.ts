import { createSportsbook } from '../sports'
import type { Handlers } from './call'
import { forPlayer } from './forPlayer'

export const altenar: Handlers = {
  GetToken: forPlayer(({ player }) => `sportsbook-${player.startup.userId}`),
  /** As the partner sends it: text that holds JSON, with the boosted matches of one sport. */
  GetSportsData: ({ query }) => {
    const { pathname, searchParams } = new URL(query.path, 'https://sport.casinos.example')
    if (pathname !== '/api/BetCards/GetBetCards') return ''
    const book = createSportsbook()
    const events = book.events.filter(({ sportId }) => sportId === Number(searchParams.get('sportId')))
    const ids = new Set(events.map(({ id }) => id))
    return JSON.stringify({ ...book, events, betCards: book.betCards.filter(card => ids.has(card.eventIds[0]!)) })
  },
}
