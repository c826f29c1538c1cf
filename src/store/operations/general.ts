import { read, write } from '@/store/operation'
import type {
  Country,
  GetRecentWinsParams,
  GetTopWinsParams,
  UnsubscribeFromNotificationsRequest,
  WinEntry,
} from '@/store/records/general'

export const general = {
  GetCountries: read('/general/countries').answer<Country[]>(),
  GetCurrentCountry: read('/general/countries/current').answer<unknown>(),
  GetGamesCategories: read('/general/games/categories').query<Record<string, never>>().answer<unknown>(),
  GetGameStudios: read('/general/games/studios').query<Record<string, never>>().answer<unknown>(),
  GetGamesThemes: read('/general/games/themes').query<Record<string, never>>().answer<unknown>(),
  UnsubscribeFromNotifications: write(
    'POST',
    '/general/notifications/unsubscribe',
  ).body<UnsubscribeFromNotificationsRequest>(),
  GetRecentWins: read('/general/wins/recent').query<GetRecentWinsParams>().answer<WinEntry[]>(),
  GetTopWins: read('/general/wins/top').query<GetTopWinsParams>().answer<WinEntry[]>(),
  GetSportTopWins: read('/general/sport/wins/top').query<Record<string, never>>().answer<unknown>(),
}
