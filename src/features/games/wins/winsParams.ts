import { endOfDay } from 'date-fns/endOfDay'
import { startOfDay } from 'date-fns/startOfDay'
import { subDays } from 'date-fns/subDays'
import type { GetTopWinsParams } from '@/store/operations/general'
import type { WinsRoutes } from './WinsNavigationStack'

/** Rows of the lobby pass on the `params` of their own request. A link can only set `isLive` and `gameTypes`. */
export function toWinsParams({ params, isLive, gameTypes }: NonNullable<WinsRoutes['Wins']>): GetTopWinsParams {
  return { ...(isLive !== undefined && { isLive }), ...(gameTypes && { gametypes: gameTypes }), ...params }
}

export const isTopWins = ({ type, params }: NonNullable<WinsRoutes['Wins']>) =>
  type === 'top' || (params?.startdate !== undefined && params.enddate !== undefined)

const DAYS = 7

/** The days of the top wins until the player chooses others. */
export const getFirstRange = ({ startdate, enddate }: GetTopWinsParams, now: number) =>
  startdate !== undefined && enddate !== undefined
    ? { start: new Date(startdate * 1000), end: new Date(enddate * 1000) }
    : { start: subDays(now, DAYS), end: new Date(now) }

/** Whole days, in the time zone of the device. */
export const withDays = (params: GetTopWinsParams, { start, end }: { start: Date; end: Date }): GetTopWinsParams => ({
  ...params,
  startdate: startOfDay(start).getTime() / 1000,
  enddate: endOfDay(end).getTime() / 1000,
})
