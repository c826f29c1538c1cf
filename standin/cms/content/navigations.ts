import type { Brand } from '../brands'
import type { Create, Entry, Text } from '../entry'
import { icon } from '../pictures'
import type { Links } from './links'
import type { Pages } from './pages'

const HUB = 'https://hub.casinos.example'

/** Bottom tabs of both halves, the side menu and the footer. */
export function createNavigations(create: Create, brand: Brand, pages: Pages, { to, toPage, toTab, toAddress }: Links) {
  const { light, dark } = brand.theme
  const item = (
    id: string,
    externalName: Text,
    emblem: string,
    mainLink: Entry<'LinkItem'> | null,
    children: Entry<'NavigationItem'>[] = [],
  ) =>
    create('NavigationItem', `menu-${id}`, {
      externalName,
      activeIconLight: icon(emblem, light.color.text.action['active-default'], 'fill'),
      inactiveIconLight: icon(emblem, light.color.text.primary),
      activeIconDark: icon(emblem, dark.color.text.action['active-default'], 'fill'),
      inactiveIconDark: icon(emblem, dark.color.text.primary),
      platform: ['AndroidApp', 'iOSApp'],
      mainLink,
      navigationItemsCollection: children,
    })
  const toOwnPage = (page: Entry<'Page'>, name: Text, emblem: string) =>
    item(String(page.urlIdentifier), name, emblem, toPage(page))

  const menu = {
    casino: toOwnPage(pages.casino, 'Casino', 'cherries'),
    live: toOwnPage(pages.live, 'Live', 'broadcast'),
    promotions: toOwnPage(pages.promotions, ['Promotions', 'Promoties', 'Promos'], 'gift'),
    calendar: toOwnPage(pages.calendar, ['Calendar', 'Kalender', 'Calendario'], 'calendar-dots'),
    sport: toOwnPage(pages.sport, 'Sport', 'soccer-ball'),
    club: toOwnPage(pages.club, 'Club', 'crown'),
    tournaments: toOwnPage(pages.tournaments, ['Tournaments', 'Toernooien', 'Torneos'], 'medal'),
    lobby: toOwnPage(pages.lobby, ['Tables', 'Tafels', 'Mesas'], 'poker-chip'),
    vault: toOwnPage(pages.vault, ['Vault', 'Kluis', 'Caja'], 'vault'),
    help: item('help', ['Help', 'Hulp', 'Ayuda'], 'question', to('help')),
    halls: item('halls', ['Halls', 'Zalen', 'Salas'], 'map-pin', to('locations')),
    blog: item('blog', 'Blog', 'newspaper', to('blogs')),
    hub: item('hub', 'Hub', 'planet', toAddress(HUB)),
  }
  const newest = pages.casino.tabsCollection![1]!
  const sideMenu = [
    toOwnPage(pages.discover, ['Discover', 'Ontdek', 'Descubre'], 'compass'),
    item('games', ['Games', 'Spellen', 'Juegos'], 'cherries', null, [
      toOwnPage(pages.casino, 'Casino', 'house'),
      item('slots', ['Slots', 'Slots', 'Tragaperras'], 'number-circle-seven', toTab(newest)),
      toOwnPage(pages.live, ['Live casino', 'Live casino', 'Casino en vivo'], 'broadcast'),
      item('search', ['Search', 'Zoeken', 'Buscar'], 'magnifying-glass', to('games-search')),
    ]),
    item('sports', 'Sport', 'soccer-ball', null, [
      toOwnPage(pages.sport, ['All sports', 'Alle sporten', 'Todos los deportes'], 'soccer-ball'),
      toOwnPage(pages.sportHistory, ['My bets', 'Mijn weddenschappen', 'Mis apuestas'], 'receipt'),
    ]),
    item('rewards', ['Rewards', 'Beloningen', 'Recompensas'], 'gift', null, [
      menu.calendar,
      menu.tournaments,
      menu.club,
      menu.vault,
      toOwnPage(pages.boosterPack, ['Booster pack', 'Boosterpack', 'Sobre sorpresa'], 'package'),
      item('missions', ['Missions', 'Missies', 'Misiones'], 'target', to('missions')),
    ]),
    item('deposit', ['Deposit', 'Storten', 'Ingresar'], 'wallet', to('deposit')),
    menu.blog,
    menu.halls,
    menu.help,
    toOwnPage(pages.responsibleGaming, ['Play responsibly', 'Speel bewust', 'Juego responsable'], 'shield-check'),
  ]
  const navigation = (type: string, context: string[], navigationItemsCollection: Entry<'NavigationItem'>[]) =>
    create('Navigation', `navigation-${type}-${context}`, { type, context, navigationItemsCollection })

  return [
    navigation(
      'bottom',
      ['casino'],
      brand.tabs.map(name => menu[name]),
    ),
    navigation('bottom', ['sport'], [menu.sport, menu.casino, menu.promotions, menu.help]),
    navigation('side-menu', ['casino', 'sport'], sideMenu),
    navigation('footer', ['casino', 'sport'], [menu.help, menu.blog]),
  ]
}
