import { addDays } from 'date-fns/addDays'
import { endOfDay } from 'date-fns/endOfDay'
import { format } from 'date-fns/format'
import { isSameDay } from 'date-fns/isSameDay'
import { parseISO } from 'date-fns/parseISO'
import { startOfDay } from 'date-fns/startOfDay'
import { formatDate } from '@/base/format/formatDate'
import { formatTime } from '@/base/format/formatTime'
import { PromoSection } from '@/core/contentful/contentKinds'
import type { PromotionItemFragment } from '@/core/contentful/documents/pages'

const DAYS_TO_SHOW = 4
const WEEKDAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday']

export type PromoCalendarDay = {
  id: string
  /** Its first moment. */
  date: Date
  dateLabel: string
  isToday: boolean
}

/** The time that a promotion runs on a day, in milliseconds. */
type Instance = { start: number; end: number }

export type ResolvedPromo<Item = PromotionItemFragment> = { item: Item; section: PromoSection } & Partial<Instance>

type Schedule = Pick<
  PromotionItemFragment,
  'calendarSection' | 'scheduleType' | 'daysOfWeek' | 'date' | 'startTime' | 'endTime' | 'validFrom' | 'validTo'
>

/** The days to choose from, today first. */
export const buildDays = (now: number, locale: string): PromoCalendarDay[] =>
  Array.from({ length: DAYS_TO_SHOW }, (_, index) => {
    const date = addDays(startOfDay(now), index)
    return {
      id: format(date, 'yyyy-MM-dd'),
      date,
      dateLabel: formatDate(date, locale, { year: undefined }),
      isToday: index === 0,
    }
  })

/** Where a promotion stands on a day of the calendar; nothing when it has no place there. */
export function resolvePromo<Item extends Schedule>(
  item: Item,
  { date, isToday }: Pick<PromoCalendarDay, 'date' | 'isToday'>,
  now: number,
): ResolvedPromo<Item> | undefined {
  // Tournaments are read from the tournament service instead.
  if (item.calendarSection === 'tournament') return undefined
  if (item.calendarSection === 'other' || !hasSchedule(item))
    return isValidOn(item, date) ? { item, section: PromoSection.Other } : undefined

  // What began last evening and runs past midnight still belongs to today.
  const overnight = isToday ? getInstance(item, addDays(date, -1)) : undefined
  if (overnight && overnight.end > date.getTime() && now <= overnight.end)
    return { item, section: PromoSection.Active, ...overnight }

  if (isPastPromo(item, now)) return { item, section: PromoSection.Finished }
  const instance = getInstance(item, date)
  return instance && { item, section: isToday ? getSection(instance, now) : PromoSection.Upcoming, ...instance }
}

const hasSchedule = ({ date, startTime, endTime, daysOfWeek, scheduleType }: Schedule) =>
  !!(date || startTime || endTime || daysOfWeek?.length || scheduleType)

/** Whether a promotion will not come again. */
function isPastPromo({ date, validTo }: Schedule, now: number) {
  if (date) return startOfDay(parseISO(date)) < startOfDay(now)
  return !!validTo && endOfDay(parseISO(validTo)).getTime() < now
}

/** From when until when a promotion is there at all, in milliseconds, as far as it has dates. */
export function getPromoPeriod(item: Schedule) {
  // Without a date, or with one that can't be read, there is no such day.
  const [first, last] = [item.date || item.validFrom, item.date || item.validTo].map(text => parseISO(text ?? ''))
  return {
    start: (getInstance(item, startOfDay(first!))?.start ?? startOfDay(first!).getTime()) || -Infinity,
    end: (getInstance(item, startOfDay(last!))?.end ?? endOfDay(last!).getTime()) || Infinity,
  }
}

const isValidOn = ({ validFrom, validTo }: Schedule, day: Date) =>
  !(validFrom && day < startOfDay(parseISO(validFrom))) && !(validTo && day > endOfDay(parseISO(validTo)))

function isPlannedOn({ date, scheduleType, daysOfWeek }: Schedule, day: Date) {
  const type = scheduleType?.toLowerCase()
  if (date) return isSameDay(parseISO(date), day)
  if (type === 'daily') return true
  return daysOfWeek?.length ? daysOfWeek.includes(WEEKDAYS[day.getDay()]!) : type === 'weekly'
}

function getInstance(item: Schedule, day: Date): Instance | undefined {
  if (!isValidOn(item, day) || !isPlannedOn(item, day)) return undefined
  const start = atTime(day, item.startTime ?? '')
  const endTime = item.endTime ?? '23:59'
  const end = atTime(day, endTime)
  return { start, end: end > start ? end : atTime(addDays(day, 1), endTime) }
}

function atTime(day: Date, time: string) {
  const [hours = 0, minutes = 0] = time.split(':').map(part => Number(part) || 0)
  return new Date(day).setHours(hours, minutes, 0, 0)
}

function getSection({ start, end }: Instance, now: number) {
  if (now > end) return PromoSection.Finished
  return now >= start ? PromoSection.Active : PromoSection.Upcoming
}

/** Such as 08:00 – 23:59. */
export const formatTimeRange = (start: number, end: number, locale: string) =>
  [start, end].map(time => formatTime(time, locale, { second: undefined })).join(' – ')

/** What a promotion is about, in a word. */
export function promoCategoryLabel({
  tagsCollection,
  calendarSection,
}: Pick<PromotionItemFragment, 'tagsCollection' | 'calendarSection'>) {
  const label = tagsCollection?.items.find(tag => tag?.label)?.label
  return label ?? (calendarSection && calendarSection !== 'other' ? calendarSection : undefined)
}
