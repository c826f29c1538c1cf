export { SearchGamesNavigationStack } from './SearchGamesNavigationStack'
