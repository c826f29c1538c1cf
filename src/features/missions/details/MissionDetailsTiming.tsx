import { formatDistance, formatTimeLeft } from '@/base/format/formatMoment'
import { useNow } from '@/base/time/useNow'
import { PromotionDetails } from '@/common/promotions/PromotionDetails'
import { IconSource } from '@/design-system/icons'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import type { BoosterPackMissionEntry } from '@/store/booster-pack-client/operations'
import { getMissionWindow } from '../missionRules'

/** When a mission began or will begin, and how long it lasts. */
export function MissionDetailsTiming({ mission }: { mission: BoosterPackMissionEntry }) {
  const { t } = useTranslation()
  const locale = useLocale()
  const { startsAt, endsAt, isScheduled } = getMissionWindow(mission)
  const now = useNow(60_000, endsAt * 1000 || Infinity)
  const from = isScheduled ? startsAt * 1000 : now

  return (
    <PromotionDetails
      title={t('profile.promotions.missions.timingTitle')}
      rows={[
        {
          icon: IconSource.Clock,
          label: t(`profile.promotions.missions.${isScheduled ? 'startsInLabel' : 'startedLabel'}`),
          value:
            !!startsAt &&
            (isScheduled
              ? formatTimeLeft(startsAt * 1000, now, locale)
              : formatDistance(startsAt * 1000, now, { addSuffix: true, locale })),
        },
        {
          icon: IconSource.HourglassMedium,
          label: t(`profile.promotions.missions.${isScheduled ? 'durationLabel' : 'timeLeftLabel'}`),
          value: now < endsAt * 1000 && formatTimeLeft(endsAt * 1000, from, locale),
        },
      ]}
    />
  )
}
