import { formatDateTime } from '@/base/format/formatDateTime'
import { IconSource } from '@/design-system/icons'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import type { UnixSeconds } from '@/store/records/common'

export function useStartEndRows({ start, end }: { start: UnixSeconds; end: UnixSeconds }) {
  const { t } = useTranslation()
  const { code } = useLocale()
  const formatMoment = (moment: UnixSeconds) => formatDateTime(moment * 1000, code, { year: undefined })
  return [
    { icon: IconSource.Calendar, label: t('promo.tournaments.details.startLabel'), value: formatMoment(start) },
    { icon: IconSource.Flag, label: t('promo.tournaments.details.endLabel'), value: formatMoment(end) },
  ]
}
