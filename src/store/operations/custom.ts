import { read } from '@/store/operation'

export const custom = {
  GetBalance: read('/custom/balance').answer<unknown>(),
  GetGameSiteMap: read('/custom/sitemap/games').answer<unknown>(),
  GetGameCategoriesSiteMap: read('/custom/sitemap/categories').answer<unknown>(),
  GetGameStudioSiteMap: read('/custom/sitemap/studios').answer<unknown>(),
  GetGameThemesSiteMap: read('/custom/sitemap/themes').answer<unknown>(),
  GetNumberOfUnreadNotifications: read('/custom/unread-notifications').answer<unknown>(),
  IsUserAuthenticated: read('/custom/authenticated').answer<unknown>(),
  HasRecentGames: read('/custom/recentgames').query<Record<string, never>>().answer<unknown>(),
}
