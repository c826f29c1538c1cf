import type { EContentType } from '@/base/enums'
import type { MediaReference, Translation } from './common'

/** The pictures of a promotion; the first one is shown. */
export type PromotionImages = {
  imageItems?: MediaReference[]
}

/** The games or sport events on which a promotion counts. */
export type PromotionContentFilter = {
  id: number
  contentType?: EContentType
  /** Lowest decimal odds of a bet that counts. */
  minimumOdds?: number
  description?: Translation[]
  termsAndConditionsLink?: string
}
