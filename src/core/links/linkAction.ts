import { pickPresent } from '@/core/base/pickPresent'
import { LinkType, PageType } from '@/core/contentful/contentKinds'
import type { LinkItemFragment } from '@/core/contentful/documents/shared'
import { getTabPage } from '@/core/contentful/guards'
import type { AppParamList } from '@/core/screens/AppStack'
import { EVaultSkin } from '@/store/enums'
import { getPagePlace, type Visit } from './pagePlace'

export type Place = { name: keyof AppParamList; params?: object }
export type LinkAction =
  | { kind: 'navigate' | 'push' | 'replace'; place: Place }
  | { kind: 'play'; game: { studioUrlName: string; gameUrlName: string } }
  | { kind: 'open'; address: string }
  | { kind: 'logIn' | 'signUp' }

const withLogin: (string | null)[] = [
  LinkType.BoosterPacks,
  LinkType.Deposit,
  LinkType.FreeSpins,
  LinkType.Missions,
  LinkType.MyBoosts,
  LinkType.ResponsibleGaming,
  LinkType.TestLobby,
  LinkType.Withdrawal,
]

/** For what an editor took down since, and for what this version does not know. */
const missing: LinkAction = { kind: 'push', place: { name: 'MissingPage' } }

const navigate = (name: Place['name'], params?: object): LinkAction => ({ kind: 'navigate', place: { name, params } })

/** What a link to a page of the CMS does: some pages have a route of their own. */
export function getPageAction(page: LinkItemFragment['page'], visit: Visit): LinkAction {
  const place = getPagePlace(page, visit)
  if (!page || place === 'missing') return missing
  if (place === 'login') return { kind: 'logIn' }
  const root: Place = {
    name: 'Root',
    params: pickPresent({ urlIdentifier: page.urlIdentifier, context: visit.tabContext ?? page.context }),
  }
  if (place === 'main') return { kind: 'replace', place: root }
  switch (page.pageType) {
    case PageType.Tournaments:
      return navigate('TournamentsOverview', { title: page.label ?? '' })
    case PageType.PromotionalCalendar:
      return navigate('PromotionalCalendar', pickPresent({ calendarType: page.calendarType }))
    case PageType.Lobby:
      return navigate('PlayLobby', {
        gameLobbyUrlName: page.gameLobbyUrlName ?? '',
        gameStudioUrlName: page.gameStudioUrlName ?? '',
      })
    case PageType.Vault:
      return navigate('Vault', { skin: page.skin || EVaultSkin.Default })
    case PageType.BoosterPack:
      return navigate('BoosterPack', pickPresent({ skinType: page.skinType }))
    default:
      return { kind: 'push', place: root }
  }
}

function getTabAction(tab: NonNullable<LinkItemFragment['tab']>): LinkAction {
  const page = getTabPage(tab)
  const params = page?.urlIdentifier
    ? pickPresent({ urlIdentifier: page.urlIdentifier, context: page.context, tab: tab.pathName })
    : undefined
  return { kind: 'replace', place: { name: 'Root', params } }
}

const places: Partial<Record<string, Place['name']>> = {
  [LinkType.MyBoosts]: 'BoostsOverview',
  [LinkType.FreeSpins]: 'FreeSpinsOverview',
  [LinkType.Deposit]: 'DepositMethodSelection',
  [LinkType.Withdrawal]: 'WithdrawalMethodSelection',
  [LinkType.Help]: 'HelpOverview',
  [LinkType.ResponsibleGaming]: 'ResponsibleGamingOverview',
  [LinkType.Locations]: 'LocationsOverview',
  [LinkType.TestLobby]: 'TestLobby',
  [LinkType.Blogs]: 'BlogOverview',
  [LinkType.GamesSearch]: 'SearchGames',
  [LinkType.Missions]: 'MissionsOverview',
  [LinkType.BoosterPacks]: 'BoosterPacksOverview',
}

/** What a link of the CMS does. Games ask for the login themselves. */
export function getLinkAction(link: LinkItemFragment | null | undefined, visit: Visit): LinkAction {
  if (!link) return missing
  if (!visit.isLoggedIn && withLogin.includes(link.linkType)) return { kind: 'logIn' }
  switch (link.linkType) {
    case LinkType.Page:
      return getPageAction(link.page, visit)
    case LinkType.BlogItem:
      if (!link.blogItem) return missing
      return navigate('BlogDetails', {
        id: link.blogItem.sys.id,
        title: link.blogItem.title ?? '',
        variant: 'vertical',
      })
    case LinkType.Game:
      return {
        kind: 'play',
        game: { gameUrlName: link.gameUrlName ?? '', studioUrlName: link.studioUrlName ?? '' },
      }
    case LinkType.Tab:
      return link.tab ? getTabAction(link.tab) : missing
    case LinkType.External:
      return link.externalUrl ? { kind: 'open', address: link.externalUrl } : missing
    case LinkType.Register:
      return { kind: 'signUp' }
    default: {
      const name = places[link.linkType ?? '']
      return name ? navigate(name) : missing
    }
  }
}
