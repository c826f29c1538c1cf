import type { GetRecentWinsParams, GetTopWinsParams } from '@/store/operations/general'

/** Top wins have a period, recent wins have none; a record with half a period is neither. */
export const isTopWinsParams = (params: object): params is GetTopWinsParams =>
  'startdate' in params && 'enddate' in params

export const isRecentWinsParams = (params: object): params is GetRecentWinsParams =>
  !('startdate' in params) && !('enddate' in params)
