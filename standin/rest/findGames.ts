import type { GamesPage, GetGamesV2Params } from '@/store/operations/games'
import { type CatalogueGame, publish } from '../games'
import { takePage, toFlag, toList, toNumber } from './query'

const POPULAR_FROM = 70

const orders: Record<string, (a: CatalogueGame, b: CatalogueGame) => number> = {
  ReleaseDate: (a, b) => b.releasedOn - a.releasedOn,
  Alphabetical: (a, b) => a.name.localeCompare(b.name),
  Popularity: (a, b) => b.popularity - a.popularity,
}

/** The games that pass every filter given; a mark asked for with false must be missing. */
export function findGames(games: CatalogueGame[], query: GetGamesV2Params) {
  const text = query.searchString?.toLowerCase() ?? ''
  const marks: [asked: unknown, has: (game: CatalogueGame) => boolean][] = [
    [query.filterNew, game => game.isNew],
    [query.filterFeatured, game => game.isFeatured],
    [query.filterExclusive, game => game.isExclusive],
    [query.filterLive, game => game.isLive],
    [query.filterHasJackpot, game => game.hasJackpot],
    [query.filterPopular, game => game.popularity >= POPULAR_FROM],
  ]
  const lists: [asked: unknown, of: (game: CatalogueGame) => unknown[]][] = [
    [query.gameIds, game => [game.id]],
    [query.categories, game => game.categories],
    [query.studios, game => [game.gameStudio.urlName]],
    [query.themes, game => game.themes],
    [query.volatility, game => [game.activeConfiguration?.volatility]],
  ]
  const found = games.filter(game => {
    const { minBet = 0, maxMultiplier = 0 } = game.activeConfiguration ?? {}
    return (
      `${game.name} ${game.gameStudio.name}`.toLowerCase().includes(text) &&
      marks.every(([asked, has]) => toFlag(asked) === undefined || toFlag(asked) === has(game)) &&
      lists.every(([asked, of]) => asked == null || of(game).some(value => toList(asked).includes(String(value)))) &&
      minBet >= toNumber(query.betAmountMin) &&
      minBet <= toNumber(query.betAmountMax, Infinity) &&
      maxMultiplier >= toNumber(query.maxMultiplier)
    )
  })
  return found.sort(orders[query.sorting ?? ''])
}

export function toGamesPage(games: CatalogueGame[], query: GetGamesV2Params): GamesPage {
  const { items, paging } = takePage(games, query.currentPageNumber, query.resultsPerPage)
  return { results: items.map(publish), pagingDetails: paging }
}
