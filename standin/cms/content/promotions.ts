import type { Create, Entry, Localized, Text } from '../entry'
import { banner } from '../pictures'
import type { Links } from './links'
import type { Pages } from './pages'

const DAY = 86_400_000
/** Cards are 112 points high, and three or four times as wide. */
const CARD_WIDTH = 1000
const inDays = (days: number) => new Date(Date.now() + days * DAY).toISOString().slice(0, 10)

/** The promotions of the overview and the calendar: running, to come, over, and some that not everyone sees. */
export function createPromotions(create: Create, pages: Pages, links: Links) {
  const tags = Object.fromEntries(
    Object.entries<Text>({
      casino: 'Casino',
      live: 'Live',
      sport: 'Sport',
      daily: ['Every day', 'Elke dag', 'Cada día'],
    }).map(([code, label]) => [code, create('Tag', `tag-${code}`, { code, label })]),
  )
  const play: Localized = ['Play now', 'Speel nu', 'Jugar ahora']
  const item = (
    title: Text,
    description: Text,
    tag: 'casino' | 'live' | 'sport' | 'daily',
    link: Entry<'LinkItem'>,
    more: Partial<Entry<'PromotionItem'>> = {},
  ) =>
    create('PromotionItem', `promotion-${title}`, {
      title,
      description,
      button: play,
      image: banner(title, '', CARD_WIDTH),
      link,
      platform: ['AndroidApp', 'iOSApp', 'Web'],
      tagsCollection: [tags[tag]!],
      ...more,
    })

  const items = [
    item(
      'Lantern Hours',
      [
        'Between ten in the morning and midnight every lantern game counts double for your rank.',
        'Tussen tien uur ’s ochtends en middernacht telt elk lantaarnspel dubbel voor je rang.',
        'De diez de la mañana a medianoche, los juegos de faroles cuentan el doble para tu nivel.',
      ],
      'daily',
      links.toGame('Dragon Lantern'),
      {
        scheduleType: 'Daily',
        startTime: '10:00',
        endTime: '23:59',
        recurrenceLabel: ['Daily', 'Dagelijks', 'A diario'],
      },
    ),
    item(
      'Moonlight Reels',
      [
        'For night owls: from ten in the evening until six, moon games give extra points for your rank.',
        'Voor nachtuilen: van tien uur ’s avonds tot zes uur geven maanspellen extra punten voor je rang.',
        'Para noctámbulos: de diez de la noche a las seis, los juegos de luna dan puntos extra para tu nivel.',
      ],
      'casino',
      links.toPage(pages.casino),
      { scheduleType: 'Daily', startTime: '22:00', endTime: '06:00' },
    ),
    item(
      'Sunrise Table',
      [
        'The first coffee tastes better in company. Our dealers open their tables at six.',
        'De eerste koffie smaakt beter in gezelschap. Onze dealers openen hun tafels om zes uur.',
        'El primer café sabe mejor en compañía. Nuestros crupieres abren sus mesas a las seis.',
      ],
      'live',
      links.toPage(pages.live),
      { scheduleType: 'Daily', startTime: '06:00', endTime: '10:00' },
    ),
    item(
      'Roulette Evening',
      [
        'Sit down at the live tables after eight. The best hour of the evening wins a place in the grand final.',
        'Schuif na achten aan bij de live tafels. Het beste uur van de avond wint een plek in de grote finale.',
        'Siéntate a las mesas en vivo a partir de las ocho. La mejor hora gana una plaza en la gran final.',
      ],
      'live',
      links.toPage(pages.live),
      { scheduleType: 'Weekly', daysOfWeek: ['wednesday', 'friday', 'saturday'], startTime: '20:00', endTime: '02:00' },
    ),
    item(
      'Treasure Weekend',
      [
        'Three days, sixteen jackpots. Every spin on a jackpot game draws a piece of the map.',
        'Drie dagen, zestien jackpots. Elke spin op een jackpotspel tekent een stuk van de kaart.',
        'Tres días, dieciséis botes. Cada giro en un juego con bote dibuja un trozo del mapa.',
      ],
      'casino',
      links.toPage(pages.jackpots),
      { date: inDays(1), startTime: '09:00' },
    ),
    item(
      'Penalty Night',
      [
        'Pick the scorer of the first goal and follow the match from the sportsbook.',
        'Kies wie het eerste doelpunt maakt en volg de wedstrijd in het sportboek.',
        'Elige quién marca el primer gol y sigue el partido desde las apuestas.',
      ],
      'sport',
      links.toPage(pages.sport),
      { scheduleType: 'Weekly', daysOfWeek: ['tuesday', 'thursday', 'sunday'], startTime: '18:00', endTime: '23:00' },
    ),
    item(
      'Comet Sprint',
      [
        'The race is over; the results are in.',
        'De race is voorbij; de uitslag is er.',
        'La carrera terminó; ya hay resultados.',
      ],
      'casino',
      links.to('blogs'),
      { scheduleType: 'Daily', validTo: inDays(-1) },
    ),
    item(
      'Royal Club',
      [
        'Each rank has gifts of its own. See which ones are waiting for you.',
        'Elke rang heeft eigen cadeaus. Kijk welke er op je wachten.',
        'Cada nivel tiene sus propios regalos. Mira cuáles te esperan.',
      ],
      'daily',
      links.toPage(pages.club),
      { calendarSection: 'other' },
    ),
    item(
      'Golden Vault',
      [
        'Every key opens a door, and behind one of them lies the gold.',
        'Elke sleutel opent een deur, en achter één daarvan ligt het goud.',
        'Cada llave abre una puerta, y detrás de una está el oro.',
      ],
      'daily',
      links.toPage(pages.vault),
      { calendarSection: 'other' },
    ),
    item(
      'Star Race',
      [
        'Every win counts. See who leads tonight, and join them.',
        'Elke winst telt. Kijk wie er vanavond voorop ligt, en doe mee.',
        'Cada premio cuenta. Mira quién lidera esta noche y únete.',
      ],
      'casino',
      links.toPage(pages.tournaments),
      { calendarSection: 'other' },
    ),
    item(
      'Lucky Packs',
      [
        'Open your packs and see which card is yours.',
        'Open je pakjes en kijk welke kaart voor jou is.',
        'Abre tus sobres y descubre qué carta es tuya.',
      ],
      'casino',
      links.toPage(pages.boosterPack),
      { calendarSection: 'other' },
    ),
    item(
      'Golden Table',
      ['A table for gold players only.', 'Een tafel alleen voor goud.', 'Una mesa solo para jugadores oro.'],
      'live',
      links.toPage(pages.live),
      { loyaltyRanks: [{ code: 'Gold' }, { code: 'Platinum' }, { code: 'Diamond' }, { code: 'VIP' }] },
    ),
    item(
      'First Harbour',
      [
        'A calm start for new players.',
        'Een rustig begin voor nieuwe spelers.',
        'Un comienzo tranquilo para nuevos jugadores.',
      ],
      'casino',
      links.to('deposit'),
      { showBeforeFirstDeposit: true, loyaltyRanks: [{ code: 'Standard' }] },
    ),
    item('Pocket Rocket', 'Only on the other phones', 'casino', links.to('missions'), { platform: ['iOSApp'] }),
  ]
  pages.promotions.tagsCollection = Object.values(tags)
  pages.promotions.promotionItemsCollection = items
  // The calendar has higher pictures.
  pages.calendar.promotionItemsCollection = items.map(({ sys: _, title = '', ...promotion }) =>
    create('PromotionItem', `calendar-${title}`, { ...promotion, title, image: banner(title ?? '', '', 640) }),
  )
}
