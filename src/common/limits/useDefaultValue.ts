import type { EUserLimitV2Period } from '@/base/enums'
import { useLimitConfigurations } from './useLimitConfigurations'

/** The usual deposit limit of a period, or 0; the licence asks more of players who want a higher one. */
export const useDefaultValue = (period: EUserLimitV2Period) =>
  useLimitConfigurations()?.depositLimitConfigurations?.[`default${period}`] ?? 0
