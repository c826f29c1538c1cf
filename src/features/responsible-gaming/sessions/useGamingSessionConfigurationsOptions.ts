import { type FormatDurationOptions, formatDuration } from 'date-fns/formatDuration'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'

type Words = Parameters<typeof formatDuration>[0]

/** Seconds, with the words for them. */
const timeLimits: [number, Words][] = [
  [1800, { minutes: 30 }],
  [3600, { hours: 1 }],
  [7200, { hours: 2 }],
  [14_400, { hours: 4 }],
]
const notificationPeriods: [number, Words][] = [
  [300, { minutes: 5 }],
  [600, { minutes: 10 }],
  [900, { minutes: 15 }],
]
const restrictions: [number, Words][] = [
  [900, { minutes: 15 }],
  [1800, { minutes: 30 }],
  [3600, { hours: 1 }],
  [86_400, { days: 1 }],
  [604_800, { weeks: 1 }],
  [2_592_000, { months: 1 }],
]

/** The picker works on texts. */
export const NO_RESTRICTION = '0'

/** What a player can choose for a gaming session. */
export function useGamingSessionConfigurationsOptions() {
  const { t } = useTranslation()
  const options: FormatDurationOptions = { locale: useLocale() }
  const toOption = ([value, words]: [number, Words]) => ({ label: formatDuration(words, options), value })

  return {
    limitOptions: timeLimits.map(toOption),
    notificationPeriodOptions: notificationPeriods.map(toOption),
    restrictNextOptions: [
      { label: t('actionSheets.gamingSession.noRestrictionDuration'), value: NO_RESTRICTION },
      ...restrictions.map(toOption).map(({ label, value }) => ({ label, value: String(value) })),
    ],
  }
}
