import type { Handlers } from './call'
import { forPlayer } from './forPlayer'

export const altenar: Handlers = {
  GetToken: forPlayer(({ player }) => `sportsbook-${player.startup.userId}`),
  /** As the partner sends it: text that holds JSON. */
  GetSportsData: ({ query }) =>
    query.path
      ? JSON.stringify({
          betCards: [
            {
              odds: [{ selectionId: 501 }, { selectionId: 502 }],
              eventIds: [9001, 9002],
              price: 4.2,
              boostInfo: { price: 5 },
            },
          ],
          odds: [
            { id: 501, price: 2, name: 'Northport Rovers' },
            { id: 502, price: 2.1, name: 'Lake City' },
          ],
          events: [
            { id: 9001, sportId: 66, catId: 1, champId: 11, competitorIds: [1, 2] },
            { id: 9002, sportId: 66, catId: 1, champId: 11, competitorIds: [3, 4] },
          ],
          markets: [{ oddIds: [501] }, { oddIds: [502] }],
          sports: [{ id: 66, name: 'Football' }],
          categories: [{ id: 1, name: 'Coast' }],
          champs: [{ id: 11, name: 'Coastal League' }],
          competitors: ['Northport Rovers', 'Lake City', 'Harbour United', 'Old Mill'].map((name, index) => ({
            id: index + 1,
            name,
          })),
        })
      : '',
}
