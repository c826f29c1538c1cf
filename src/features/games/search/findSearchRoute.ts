type Route = { key: string; name: string; params?: object }

export const isSearchGamesRoute = ({ name }: { name: string }) => name === 'SearchGames'

/** The search that a route belongs to: the route itself or the nearest search below it, as there may be several. */
export const findSearchRoute = (routes: readonly Route[], key: string) =>
  routes.slice(0, routes.findIndex(route => route.key === key) + 1).findLast(isSearchGamesRoute)
