import { useTranslation } from '@/i18n/useTranslation'

type Label = 'daysShortLabel' | 'hoursShortLabel' | 'minutesShortLabel' | 'secondsShortLabel'

/** The unit of a countdown, such as "h". */
export const useTimerLabelName = (label: Label) => useTranslation().t(`common.timer.${label}`)
