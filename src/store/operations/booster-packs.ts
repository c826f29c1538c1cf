import type { ELanguage, EPlatformType } from '@/base/enums'
import { read } from '@/store/operation'
import type { PromotionalClientLaunch } from './promotions'

/** Admits the app to the separate booster-pack back end. */
export type BoosterPackToken = {
  token?: string
}

export const boosterPacks = {
  GetBoosterPackToken: read('/boosterpack/token').answer<BoosterPackToken>(),
  LaunchBoosterPack: read('/boosterpack')
    .query<{ platformType: EPlatformType; language: ELanguage; skinType?: string }>()
    .answer<PromotionalClientLaunch>(),
  GetBoosterPackOverview: read('/boosterpack/overview').query<Record<string, never>>().answer<unknown>(),
}
