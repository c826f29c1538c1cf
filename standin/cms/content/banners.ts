import type { Brand } from '../brands'
import type { Create, Entry, Text } from '../entry'
import { banner } from '../pictures'
import type { Links } from './links'
import type { Pages } from './pages'

/** For places of 16 to 9. */
const CARD_WIDTH = 640
/** For the whole width of a tablet. */
const BAND_WIDTH = 1300

/** What rotates above the casino: one set for visitors, one for players. */
export function createBanners(create: Create, brand: Brand, pages: Pages, tabs: Entry<'Tab'>[], links: Links) {
  const hasCards = brand.headerVariant === 'sidebar'
  const item = (title: Text, line: Text, link: Entry<'LinkItem'>, more: Partial<Entry<'Banner'>> = {}) =>
    create('Banner', `banner-${title}`, {
      label: title,
      image: banner(title, line, hasCards ? CARD_WIDTH : BAND_WIDTH),
      mobileImage: banner(title, line, hasCards || brand.tenant === 'Pellizo' ? CARD_WIDTH : undefined),
      link,
      platform: ['AndroidApp', 'iOSApp', 'Web'],
      ...more,
    })
  const jackpots = tabs.find(({ pathName }) => pathName === 'jackpots')!
  const treasure = item(
    'Mega Treasure',
    ['Sixteen jackpots, one map', 'Zestien jackpots, één kaart', 'Dieciséis botes, un mapa'],
    links.toTab(jackpots),
  )
  const roulette = item(
    'Roulette Studio',
    ['Live from our own studio', 'Live uit onze eigen studio', 'En vivo desde nuestro estudio'],
    links.toPage(pages.live),
    { videoV2: { playbackId: 'roulette-studio' } },
  )
  const profiles = [
    create('BannerProfile', 'banners-for-visitors', {
      authenticationStatus: 'not_logged_in',
      bannersCollection: [
        item(
          'Lucky Evening',
          ['Join and play tonight', 'Doe mee en speel vanavond', 'Únete y juega esta noche'],
          links.to('register'),
        ),
        treasure,
        roulette,
        item('Comet Race', 'Only on the other phones', links.to('blogs'), { platform: ['iOSApp'] }),
      ],
    }),
    create('BannerProfile', 'banners-for-players', {
      authenticationStatus: 'logged_in',
      bannersCollection: [
        item(
          'Friday Lights',
          ['Free spins on new games', 'Gratis spins op nieuwe spellen', 'Giros gratis en juegos nuevos'],
          links.toPage(pages.promotions),
        ),
        treasure,
        roulette,
        item(
          'Storm Galleon',
          ['Set sail with a full crew', 'Vaar uit met volle bemanning', 'Zarpa con toda la tripulación'],
          links.toGame('Storm Galleon'),
        ),
      ],
    }),
  ]
  pages.casino.bannerProfilesCollection = profiles
  pages.live.bannerProfilesCollection = profiles
  return profiles
}
