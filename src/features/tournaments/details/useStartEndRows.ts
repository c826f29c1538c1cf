import { format } from 'date-fns/format'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { UnixSeconds } from '@/store/records/common'

/** Digits only, the same in every language. */
const formatMoment = (moment: UnixSeconds) => format(moment * 1000, 'dd/MM, HH:mm')

export function useStartEndRows({ start, end }: { start: UnixSeconds; end: UnixSeconds }) {
  const { t } = useTranslation()
  return [
    { icon: IconSource.Calendar, label: t('promo.tournaments.details.startLabel'), value: formatMoment(start) },
    { icon: IconSource.Flag, label: t('promo.tournaments.details.endLabel'), value: formatMoment(end) },
  ]
}
