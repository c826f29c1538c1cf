import type { EDeviceType } from '@/store/enums'
import { paged, postRead, read } from '@/store/operation'
import type {
  GameCategory,
  GameLaunchResponse,
  GamesByContentFilterPage,
  GamesPage,
  GamesRtpRanking,
  GameStudio,
  GameTheme,
  GameV2,
  GetGameGroupsParams,
  GetGamesByContentFilterAndScalingFactorParams,
  GetGamesThemesV2Params,
  GetGamesV2Params,
  LaunchGameRequest,
} from '@/store/records/games'

export const games = {
  GetGamesV2: paged('/v2/games', 'currentPageNumber').query<GetGamesV2Params>().answer<GamesPage>(),
  GetGamesByGameIDs: read('/v2/games/game-ids').query<Record<string, never>>().answer<unknown>(),
  GetGamesByContentFilter: paged('/v2/games/contentfilter', 'currentPageNumber')
    .query<Record<string, never>>()
    .answer<unknown>(),
  GetGamesRtpRanking: read('/v2/games/rtp-ranking')
    .query<{ filterDeviceType?: EDeviceType }>()
    .answer<GamesRtpRanking>(),
  GetGamesByScalingFactor: paged('/v2/games/scalingfactor', 'currentPageNumber')
    .query<Record<string, never>>()
    .answer<unknown>(),
  GetGamesByContentFilterAndScalingFactor: paged('/v2/games/contentfilters-scalingfactor', 'currentPageNumber')
    .query<GetGamesByContentFilterAndScalingFactorParams>()
    .answer<GamesByContentFilterPage>(),
  GetGameV2: read('/v2/games/{gameId}').answer<GameV2>(),
  GetGamesByJackpotV2: read('/v2/games/jackpot/{jackpotId}/games').answer<unknown>(),
  GetGameByUrlV2: read('/v2/games/{studioUrlName}/{gameUrlName}').query<Record<string, never>>().answer<unknown>(),
  GetGamesCategoriesV2: read('/v2/games/categories').query<GetGameGroupsParams>().answer<GameCategory[]>(),
  GetGameStudiosV2: read('/v2/games/studios').query<GetGameGroupsParams>().answer<GameStudio[]>(),
  GetGamesThemesV2: read('/v2/games/themes').query<GetGamesThemesV2Params>().answer<GameTheme[]>(),
  LaunchGameCash: postRead('/v2/games/launch/cash').body<LaunchGameRequest>().answer<GameLaunchResponse>(),
  LaunchGameDemo: postRead('/v2/games/launch/demo').body<LaunchGameRequest>().answer<GameLaunchResponse>(),
}
