import type { ELanguage, EPlatformType } from '@/store/enums'
import { read } from '@/store/operation'
import type { BoosterPackToken } from '@/store/records/booster-packs'
import type { PromotionalClientLaunch } from '@/store/records/promotions'

export const boosterPacks = {
  GetBoosterPackToken: read('/boosterpack/token').answer<BoosterPackToken>(),
  LaunchBoosterPack: read('/boosterpack')
    .query<{ platformType: EPlatformType; language: ELanguage; skinType?: string }>()
    .answer<PromotionalClientLaunch>(),
  GetBoosterPackOverview: read('/boosterpack/overview').query<Record<string, never>>().answer<unknown>(),
}
