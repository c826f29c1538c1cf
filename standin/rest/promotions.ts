import { countPromotions } from '../promotions'
import type { Handlers } from './call'
import { forPlayer } from './forPlayer'

export const promotions: Handlers = {
  GetPromotionCounts: forPlayer(({ player }) => countPromotions(player)),
}
