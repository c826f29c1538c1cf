import { LinkType, PageType } from '@/core/contentful/contentKinds'
import type { LinkItemFragment } from '@/core/contentful/documents/shared'
import { getTabPage } from '@/core/contentful/guards'
import type { AppParamList } from '@/core/screens/AppStack'
import { EVaultSkin } from '@/store/enums'

export type Place = { name: keyof AppParamList; params?: object }
export type LinkAction =
  | { kind: 'navigate' | 'push' | 'replace'; place: Place }
  | { kind: 'play'; game: { studioUrlName: string; gameUrlName: string } }
  | { kind: 'open'; address: string }
  | { kind: 'signUp' }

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
const pagesWithLogin: (string | null)[] = [
  PageType.BoosterPack,
  PageType.Lobby,
  PageType.PromotionalCalendar,
  PageType.Vault,
]

/** Whether a visitor must log in before this link opens. Games ask for it themselves. */
export function needsLogin({ linkType, page }: LinkItemFragment, sportHistory?: string | null) {
  if (linkType !== LinkType.Page) return withLogin.includes(linkType)
  if (!page?.pageType) return false
  return pagesWithLogin.includes(page.pageType) || (!!sportHistory && page.urlIdentifier === sportHistory)
}

/** The given values without those that the CMS left empty. */
const pick = (record: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null && value !== undefined))

const navigate = (name: Place['name'], params?: object): LinkAction => ({ kind: 'navigate', place: { name, params } })

function getPageAction(page: NonNullable<LinkItemFragment['page']>): LinkAction | undefined {
  const root: Place = { name: 'Root', params: pick({ urlIdentifier: page.urlIdentifier, context: page.context }) }
  switch (page.pageType) {
    case PageType.Altenar:
    case PageType.Club:
    case PageType.Promotions:
    case PageType.PromoCalendar:
    case PageType.Tabs:
      return { kind: 'replace', place: root }
    case PageType.RichText:
    case PageType.RichContent:
      return { kind: 'push', place: root }
    case PageType.Tournaments:
      return navigate('TournamentsOverview', { title: page.label ?? '' })
    case PageType.PromotionalCalendar:
      return navigate('PromotionalCalendar', pick({ calendarType: page.calendarType }))
    case PageType.Lobby:
      return navigate('PlayLobby', {
        gameLobbyUrlName: page.gameLobbyUrlName ?? '',
        gameStudioUrlName: page.gameStudioUrlName ?? '',
      })
    case PageType.Vault:
      return navigate('Vault', { skin: page.skin || EVaultSkin.Default })
    case PageType.BoosterPack:
      return navigate('BoosterPack', pick({ skinType: page.skinType }))
    default:
      return undefined
  }
}

function getTabAction(tab: NonNullable<LinkItemFragment['tab']>): LinkAction {
  const page = getTabPage(tab)
  const params = page?.urlIdentifier
    ? pick({ urlIdentifier: page.urlIdentifier, context: page.context, tab: tab.pathName })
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

/** What a link of the CMS does; nothing where it leads nowhere. */
export function getLinkAction(link: LinkItemFragment): LinkAction | undefined {
  switch (link.linkType) {
    case LinkType.Page:
      return link.page ? getPageAction(link.page) : undefined
    case LinkType.BlogItem:
      return navigate('BlogDetails', {
        id: link.blogItem?.sys.id ?? '',
        title: link.blogItem?.title ?? '',
        variant: 'vertical',
      })
    case LinkType.Game:
      return {
        kind: 'play',
        game: { gameUrlName: link.gameUrlName ?? '', studioUrlName: link.studioUrlName ?? '' },
      }
    case LinkType.Tab:
      return link.tab ? getTabAction(link.tab) : undefined
    case LinkType.External:
      return link.externalUrl ? { kind: 'open', address: link.externalUrl } : undefined
    case LinkType.Register:
      return { kind: 'signUp' }
    default: {
      const name = places[link.linkType ?? '']
      return name && navigate(name)
    }
  }
}
