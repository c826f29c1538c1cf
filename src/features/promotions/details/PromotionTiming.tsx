import { StyleSheet } from 'react-native-unistyles'
import { capitalize } from '@/base/format/capitalize'
import { formatRelative } from '@/base/format/formatMoment'
import { useNow } from '@/base/time/useNow'
import { type PromotionDetail, PromotionDetails } from '@/common/promotions/PromotionDetails'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import type { UnixSeconds } from '@/store/records/common'
import { PromotionDetailsTimer } from './PromotionDetailsTimer'

/** What does not apply to the promotion now is left out. */
type PromotionTimingProps = {
  group: 'profile.promotions.boosts' | 'profile.promotions.cashback'
  startsAt?: UnixSeconds | false
  activateBefore?: UnixSeconds | false
  startedAt?: UnixSeconds | false
  endsAt?: UnixSeconds | false
  duration?: string | false
  more?: readonly PromotionDetail[]
}

/** The times of a promotion that begins and ends, in its details sheet. */
export function PromotionTiming({ group, startsAt, activateBefore, startedAt, endsAt, ...rest }: PromotionTimingProps) {
  const { t } = useTranslation()
  const locale = useLocale()
  const now = useNow(60_000)
  const formatMoment = useFormatMoment()

  return (
    <PromotionDetails
      title={t(`${group}.timingTitle`)}
      rows={[
        {
          icon: IconSource.Clock,
          label: t(`${group}.startsLabel`),
          value: !!startsAt && (
            <Typography.Display6 style={styles.start}>
              {capitalize(formatRelative(startsAt * 1000, now, { locale }))}
            </Typography.Display6>
          ),
        },
        {
          icon: IconSource.Clock,
          label: t(`${group}.toActivateBeforeLabel`),
          value: !!activateBefore && <PromotionDetailsTimer endsAt={activateBefore} />,
        },
        {
          icon: IconSource.Clock,
          label: t(`${group}.startedOnLabel`),
          value: !!startedAt && formatMoment(startedAt),
        },
        {
          icon: IconSource.HourglassMedium,
          label: t(`${group}.timeLeftLabel`),
          value: !!endsAt && <PromotionDetailsTimer endsAt={endsAt} />,
        },
        { icon: IconSource.Clock, label: t(`${group}.durationLabel`), value: rest.duration },
        ...(rest.more ?? []),
      ]}
    />
  )
}

const styles = StyleSheet.create(({ color }) => ({
  start: { flexShrink: 1, fontWeight: 'bold', textAlign: 'right', color: color.text['warning-primary'] },
}))
