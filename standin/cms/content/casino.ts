import { SectionType } from '@/core/contentful/contentKinds'
import type { TenantName } from '../../../src/brands/config.types'
import { createSportsbook, FOOTBALL } from '../../sports'
import type { Brand } from '../brands'
import type { Create, Entry, Text } from '../entry'
import { animation, backdrop, banner, film, icon, icons, logo, scene } from '../pictures'
import { findGame, type Links } from './links'
import type { Pages } from './pages'

const { events } = createSportsbook()
const getMatchName = (id: number) => events.find(event => event.id === id)!.name

type Lobby = {
  /** The rows that stand right after the first three. */
  ahead: string[]
  /** How the row of stories looks; without a look, it comes as a section. */
  blog?: string
}
const lobbies: Record<TenantName, Lobby> = {
  VelmoraNL: { ahead: ['rankings', 'blog'], blog: 'vertical' },
  VelmoraBE: { ahead: [], blog: 'vertical v2' },
  Riridovaduv: { ahead: ['blog', 'game-of-the-week'], blog: 'vertical v2' },
  DravenaES: { ahead: ['game-of-the-week', 'sport-tonight'] },
  Zorevirerora: { ahead: ['sport-tonight', 'rankings'] },
  Zemvora: { ahead: ['game-of-the-week', 'jackpots-and-quiz'], blog: 'vertical' },
  Pellizo: { ahead: ['rankings'], blog: 'vertical v2' },
  Zozodozirezaz: { ahead: ['blog', 'rankings'] },
}

const chosen = (...names: string[]) => names.map(name => ({ id: findGame(name).id }))

/** The tabs of the casino's two pages; also those that only a link leads to. */
export function createCasino(create: Create, brand: Brand, pages: Pages, { toPage }: Links): Entry<'Tab'>[] {
  const slider = (id: string, name: Text, emblem: string, config: Partial<Entry<'GamesSlider'>>) =>
    create('GamesSlider', id, { name, size: 'medium', variant: 'vertical', ...icons(emblem, brand.theme), ...config })

  const { ahead, blog } = lobbies[brand.tenant]
  const sliders: NonNullable<Entry<'SlidersLayout'>['slidersCollection']> = [
    slider('popular', ['Popular now', 'Nu populair', 'Lo más popular'], 'fire', {
      sorting: 'Popularity',
      filterPopular: true,
      template: [brand.card],
    }),
    slider('jackpots', ['Jackpots', 'Jackpots', 'Botes'], 'coins', {
      // Its ground is a dark picture in both appearances.
      iconLight: icon('coins', '#ffffff', 'duotone'),
      categories: [{ name: 'Jackpots' }],
      template: ['vertical'],
      size: 'large',
      backgroundImageMobile: backdrop('Lantern night'),
      backgroundImageMobileDark: backdrop('Lantern night'),
      backgroundImageMobileTopSpacing: 'medium',
      backgroundImageMobileBottomSpacing: 'small',
    }),
    create('Section', 'jackpot-tiles', {
      sectionItemsCollection: [
        create('SectionItem', 'brasko', { type: SectionType.BraskoJackpot, label: 'Brasko', configId: 1 }),
        create('SectionItem', 'clendro', { type: SectionType.ClendroJackpot, label: 'Clendro', configId: 3 }),
        create('SectionItem', 'fuskalo', { type: SectionType.VintaroJackpot, label: 'Fuskalo', configId: 4 }),
      ],
    }),
    create('RecentWinsSlider', 'recent-wins', {
      name: ['Just won', 'Net gewonnen', 'Recién ganado'],
      ...icons('trophy', brand.theme),
    }),
    slider('new', ['New games', 'Nieuwe spellen', 'Juegos nuevos'], 'sparkle', {
      sorting: 'ReleaseDate',
      filterNew: true,
      template: ['titled-square'],
    }),
    slider('live', ['Live tables', 'Live tafels', 'Mesas en vivo'], 'broadcast', {
      filterLive: true,
      template: ['titled-horizontal'],
    }),
    slider('recent', ['Play again', 'Speel opnieuw', 'Vuelve a jugar'], 'clock-counter-clockwise', {
      gamesType: 'RecentGames',
      template: ['square'],
      size: 'small',
    }),
    create('CategoriesSlider', 'categories', {
      name: ['Categories', 'Categorieën', 'Categorías'],
      variant: 'horizontal',
      ...icons('squares-four', brand.theme),
    }),
    slider('top-ten', ['Our top ten', 'Onze top tien', 'Nuestro top diez'], 'ranking', {
      games: chosen(
        'Dragon Lantern',
        'Royal Roulette',
        'Mega Lantern',
        'Pharaoh Drift',
        'Rocket Rush',
        'Diamond Rain',
        'Neon Koi',
        'Speed Roulette',
        'Golden Beetle',
        'Plinko Bay',
      ),
      sorting: 'ListOrder',
      template: ['number-square'],
      hideBadge: true,
    }),
    create('GameHighlightSection', 'game-of-the-week', {
      name: ['Game of the week', 'Spel van de week', 'Juego de la semana'],
      game: chosen('Ember Phoenix')[0],
      logo: logo('Ember Phoenix', '#ffffff'),
      logoMobile: logo('Ember Phoenix', '#ffffff'),
      backgroundImageDesktop: backdrop('Ember volcano'),
      backgroundImageMobile: backdrop('Ember volcano'),
      thumbnail: scene('Ember Phoenix'),
      video: film('ember-phoenix'),
    }),
    create('ProvidersSlider', 'providers', {
      name: ['Studios', "Studio's", 'Estudios'],
      variant: 'horizontal',
      sorting: 'Alphabetical',
      ...icons('buildings', brand.theme),
    }),
    create('TopWinsSlider', 'top-wins', {
      name: ['Biggest wins this month', 'Grootste winsten van de maand', 'Los mayores premios del mes'],
      timeSpan: 'OneMonth',
      ...icons('crown', brand.theme),
    }),
    create('ThemesSlider', 'themes', {
      name: ['Worlds to visit', 'Werelden om te bezoeken', 'Mundos por visitar'],
      variant: 'square',
      tags: ['Worlds'],
      ...icons('globe-hemisphere-west', brand.theme),
    }),
    create('TournamentsSlider', 'tournaments', {
      name: ['Tournaments', 'Toernooien', 'Torneos'],
      status: ['Active', 'Scheduled'],
      type: ['Multiplier', 'Fenrook'],
      ...icons('medal', brand.theme),
    }),
    create('Section', 'rankings', {
      sectionItemsCollection: [
        create('SectionItem', 'hot-games', {
          type: SectionType.HotGames,
          label: ['Hot', 'Heet', 'Calientes'],
          backgroundImage: backdrop('Wheel of fire'),
        }),
        create('SectionItem', 'cold-games', {
          type: SectionType.ColdGames,
          label: ['Cold', 'Koud', 'Fríos'],
          backgroundImage: backdrop('Thunder herd'),
        }),
        create('SectionItem', 'payout-paradise', {
          type: SectionType.PayoutParadise,
          label: 'Payout Paradise',
          backgroundImage: backdrop('Lucky orchard'),
        }),
      ],
    }),
    create('Section', 'jackpots-and-quiz', {
      sectionItemsCollection: [
        create('SectionItem', 'jackpot-board', {
          type: SectionType.Jackpots,
          label: 'Jackpots',
          jackpotTypeByConfigIDs: { 1: 'Brasko', 2: 'Vintaro', 3: 'Clendro', 4: 'Fuskalo' },
        }),
        create('SectionItem', 'splash-quiz', { type: SectionType.SplashQuiz, label: 'Splash' }),
      ],
    }),
    create('AltenarSlider', 'sport-tonight', {
      name: ['Sport tonight', 'Sport vanavond', 'Deporte esta noche'],
      link: toPage(pages.sport),
      dynamicBannerConfiguration: { betCardListId: 42, sportId: FOOTBALL },
      ...icons('soccer-ball', brand.theme),
      sportbookBannersCollection: [
        ...[7001, 7002, 7007].map(eventId =>
          create('SportbookBanner', `match-${eventId}`, {
            title: getMatchName(eventId),
            altenarConfiguration: { 'qv-dynamic': true, eventId },
            link: `/sport?eventId=${eventId}&sportId=${FOOTBALL}`,
            banner: banner('Penalty Cup', getMatchName(eventId)),
            rive: { ...animation(`lobby/match-${eventId}`), width: 350, height: 150 },
          }),
        ),
        create('SportbookBanner', 'tower-tour', {
          title: 'Tower Tour',
          link: '/sport',
          width: 350,
          height: 150,
          banner: banner('Tower Tour'),
        }),
      ],
    }),
    slider('sea', ['Below the waves', 'Onder de golven', 'Bajo las olas'], 'waves', {
      themes: [{ name: 'Sea' }],
      template: ['spotlight-vertical'],
    }),
    blog
      ? create('BlogSlider', 'blog', {
          name: ['Stories', 'Verhalen', 'Historias'],
          variant: blog,
          ...icons('newspaper', brand.theme),
        })
      : create('Section', 'blog', {
          sectionItemsCollection: [
            create('SectionItem', 'latest-stories', {
              type: SectionType.Blog,
              label: ['Latest stories', 'Laatste verhalen', 'Últimas historias'],
            }),
          ],
        }),
  ]

  const isAhead = (row: (typeof sliders)[number]) => ahead.some(id => row?.sys?.id === `${brand.tag}_${id}`)
  const others = sliders.slice(3)
  const rows = [...sliders.slice(0, 3), ...others.filter(isAhead), ...others.filter(row => !isAhead(row))]

  // Headers are drawn on the brand's colour, so their icons have one look for both themes: that of the words beside them.
  const ink = brand.theme.light.color.text.action['on-active']
  const tab = (page: Entry<'Page'>, pathName: string, label: Text, emblem: string, layout: Entry<'Tab'>['layout']) =>
    create('Tab', `${page.urlIdentifier}-${pathName}`, {
      label,
      pathName,
      page,
      activeIcon: icon(emblem, ink, 'fill'),
      inactiveIcon: icon(emblem, ink),
      layout,
    })
  const games = (id: string, config: Partial<Entry<'GamesLayout'>>) =>
    create('GamesLayout', `layout-${id}`, { variant: brand.card, sorting: 'Popularity', ...config })

  const { casino, live } = pages
  casino.tabsCollection = [
    tab(casino, 'lobby', 'Lobby', 'house', create('SlidersLayout', 'layout-lobby', { slidersCollection: rows })),
    tab(
      casino,
      'slots',
      ['Slots', 'Slots', 'Tragaperras'],
      'cherries',
      games('slots', { categories: [{ name: 'Slots' }] }),
    ),
    tab(
      casino,
      'rooms',
      ['Live rooms', 'Live zalen', 'Salas en vivo'],
      'broadcast',
      create('LobbiesLayout', 'layout-rooms', {}),
    ),
    tab(
      casino,
      'categories',
      ['Categories', 'Categorieën', 'Categorías'],
      'squares-four',
      create('CategoriesLayout', 'layout-categories', { variant: 'horizontal' }),
    ),
    tab(
      casino,
      'studios',
      ['Studios', "Studio's", 'Estudios'],
      'buildings',
      create('ProvidersLayout', 'layout-studios', { variant: 'horizontal', sorting: 'Alphabetical' }),
    ),
    tab(
      casino,
      'themes',
      ['Themes', "Thema's", 'Temas'],
      'mask-happy',
      create('ThemesLayout', 'layout-themes', { variant: 'square', tags: [' '] }),
    ),
    tab(
      casino,
      'last-played',
      ['Last played', 'Laatst gespeeld', 'Últimos juegos'],
      'clock-counter-clockwise',
      games('last-played', { gamesType: 'RecentGames', sorting: null }),
    ),
  ]
  live.tabsCollection = [
    tab(
      live,
      'tables',
      ['Tables', 'Tafels', 'Mesas'],
      'poker-chip',
      create('SlidersLayout', 'layout-tables', {
        slidersCollection: [
          slider('live-roulette', ['Roulette', 'Roulette', 'Ruleta'], 'circle-half-tilt', {
            filterLive: true,
            searchString: 'roulette',
            template: ['titled-horizontal'],
          }),
          slider('live-cards', ['Card tables', 'Kaarttafels', 'Mesas de cartas'], 'spade', {
            filterLive: true,
            games: chosen('Blackjack Salon', 'Baccarat Pearl', 'Poker Terrace', 'Lounge Blackjack', 'Grand Baccarat'),
            template: ['vertical'],
          }),
          slider('live-all', ['All live games', 'Alle live spellen', 'Todos los juegos en vivo'], 'broadcast', {
            filterLive: true,
            template: ['titled-square'],
          }),
          create('Section', 'live-tournaments', {
            sectionItemsCollection: [
              create('SectionItem', 'tournaments', {
                type: SectionType.Tournaments,
                label: ['Play against others', 'Speel tegen anderen', 'Juega contra otros'],
                icon: icon('medal', '#d99a2b', 'duotone'),
              }),
            ],
          }),
        ],
      }),
    ),
    tab(live, 'rooms', ['Rooms', 'Zalen', 'Salas'], 'door-open', create('LobbiesLayout', 'layout-live-rooms', {})),
  ]
  // No page lists this one: a banner leads to it.
  const jackpots = tab(
    casino,
    'jackpots',
    ['Jackpots', 'Jackpots', 'Botes'],
    'coins',
    games('jackpots', { filterHasJackpot: true }),
  )
  return [...casino.tabsCollection, ...live.tabsCollection, jackpots].filter(each => each !== null)
}
