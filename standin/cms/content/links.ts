import { LinkType } from '@/core/contentful/contentKinds'
import { createGames } from '../../games'
import type { Create, Entry } from '../entry'

const games = createGames()
/** A game of the back end; a name that it does not know is a mistake in the content. */
export function findGame(name: string) {
  const game = games.find(each => each.name === name)
  if (!game) throw new Error(`The content names "${name}", which is no game.`)
  return game
}

export const createLinks = (create: Create) => ({
  to: (linkType: LinkType) => create('LinkItem', `to-${linkType}`, { linkType }),
  toPage: (page: Entry<'Page'>) =>
    create('LinkItem', `to-page-${page.urlIdentifier}`, { linkType: LinkType.Page, page }),
  toTab: (tab: Entry<'Tab'>) => create('LinkItem', `to-tab-${tab.pathName}`, { linkType: LinkType.Tab, tab }),
  toPost: (blogItem: Entry<'NewsContentType'>) =>
    create('LinkItem', `to-post-${blogItem.sys?.id}`, { linkType: LinkType.BlogItem, blogItem }),
  toAddress: (externalUrl: string) =>
    create('LinkItem', `to-${externalUrl}`, { linkType: LinkType.External, externalUrl }),
  toGame: (name: string) => {
    const { urlName, gameStudio } = findGame(name)
    const names = { gameUrlName: urlName, studioUrlName: gameStudio.urlName }
    return create('LinkItem', `to-game-${urlName}`, { linkType: LinkType.Game, ...names })
  },
})
export type Links = ReturnType<typeof createLinks>
