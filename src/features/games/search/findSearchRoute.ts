type Route = { key: string; name: string; params?: object }

export const isSearchGamesRoute = ({ name }: { name: string }) => name === 'SearchGames'

/** A second search may lie above the first: the one meant is the route itself or the nearest below it. */
export const findSearchRoute = (routes: readonly Route[], key: string) =>
  routes.slice(0, routes.findIndex(route => route.key === key) + 1).findLast(isSearchGamesRoute)
