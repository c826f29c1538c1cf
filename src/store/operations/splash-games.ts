import type { ESplashGameType } from '@/base/enums'
import { read } from '@/store/operation'
import type { PromotionalClientLaunch } from './promotions'

export const splashGames = {
  GetSplashJwtToken: read('/splash/jwt-token')
    .query<{ splashGameType: ESplashGameType }>()
    .answer<PromotionalClientLaunch>(),
}
