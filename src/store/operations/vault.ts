import type { ELanguage, EVaultSkin } from '@/base/enums'
import { read } from '@/store/operation'
import type { PromotionalClientLaunch } from './promotions'

export const vault = {
  LaunchMoneyVault: read('/vault')
    .query<{ language: ELanguage; skin?: EVaultSkin }>()
    .answer<PromotionalClientLaunch>(),
}
