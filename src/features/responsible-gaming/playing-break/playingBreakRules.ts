import { formatDuration } from 'date-fns/formatDuration'
import type { Locale } from 'date-fns/locale'
import { EPlayingBreakUserOptionReasonType } from '@/store/enums'
import type { AuthenticatedStartup } from '@/store/operations/authentication'
import type { UserPlayingBreak } from '@/store/operations/playing-break'

/** A break that the player has taken, or an exclusion, which nobody can cancel here. */
export type Break = Partial<UserPlayingBreak> & { isExclusion?: boolean }

/** Stands for an end date of the player's own. */
export const CUSTOM_END_DATE_DURATION = -1

/** Why someone takes a break, in the order in which it is offered. */
export const REASON_OPTIONS = [
  'discontent',
  'feelingUnwell',
  'prevention',
  'inactive',
  'unfair',
  'competitor',
  'other',
] as const satisfies EPlayingBreakUserOptionReasonType[]
export type BreakReason = (typeof REASON_OPTIONS)[number]

/** The length of a break in words, such as "4 weeks 2 days". Months count from January, in UTC: no summer time adds an hour. */
export function formatBreakLength(seconds: number, locale: Locale) {
  const end = new Date(seconds * 1000)
  const days = end.getUTCDate() - 1
  const units = {
    years: end.getUTCFullYear() - 1970,
    months: end.getUTCMonth(),
    weeks: Math.floor(days / 7),
    days: days % 7,
    hours: end.getUTCHours(),
    minutes: end.getUTCMinutes(),
    seconds: end.getUTCSeconds(),
  }
  return formatDuration(units, { locale })
}

/** The exclusion in force, which the back end tells apart from breaks. It may have no known end. */
export function findExclusion({ allowedGames, allowedSports, selfExclusionExpiryDate }: AuthenticatedStartup = {}) {
  const isExcluded = [allowedGames, allowedSports].some(status =>
    status?.reasonsNotAllowedToPlay?.includes('SelfExcluded'),
  )
  if (!isExcluded) return undefined
  const end = Date.parse(selfExclusionExpiryDate ?? '')
  return { isExclusion: true, endDate: end ? end / 1000 : undefined }
}

/** The reason as it is sent: words of one's own belong to "other" alone. */
export function toSentReason({ reasonType, reason }: { reasonType: BreakReason; reason: string }, isRequired: boolean) {
  if (!isRequired) return { reasonType: EPlayingBreakUserOptionReasonType.none, reason: null }
  return { reasonType, reason: reasonType === 'other' && reason ? reason : null }
}
