export { appendContentLoaders } from './appendContentLoaders'
export { fetchWithRetry } from '../fetchWithRetry'
export { getDeviceType, getPlatform } from '@/platform/getDeviceType'
export { getLimitUpdateRequestType } from './getLimitUpdateRequestType'
export { getNextPageParam } from './getNextPageParam'
export {
  getBoostTranslations,
  getCashbackTranslations,
  getPromotionNames,
  type PromotionNameKey,
} from './getPromotionNames'
export { getDefaultLanguage, getTranslation } from './getTranslation'
export { invalidateRecentGames } from './invalidateRecentGames'
export { isError, isPreconditionError } from './isError'
export { isVerified } from './isVerified'
export { LAUNCH_OPTIONS } from './launchOptions'
export { createKeepAliveRequest, sendKeepAlive } from '../sendKeepAlive'
export { toQueryString } from './toQueryString'
export { isRecentWinsParams, isTopWinsParams } from './winsParams'
export { writeOptimistically } from './writeOptimistically'
