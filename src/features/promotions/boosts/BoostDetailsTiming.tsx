import { useUnistyles } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { PromotionTiming } from '../details/PromotionTiming'
import type { BoostDetailsProps } from './BoostDetailsInfoFields'

/** When a boost starts, must be activated and ends. */
export function BoostDetailsTiming({ boost, status, boostInformation }: BoostDetailsProps) {
  const { t } = useTranslation()
  const { icon } = useUnistyles().theme.color
  const { startDate, endDate, boostUserState } = boost
  const { duration, isEarlyPayoutEnabled, isSports } = boostInformation
  const isActive = status === 'Active'

  return (
    <PromotionTiming
      group="profile.promotions.boosts"
      startsAt={status === 'Scheduled' && startDate}
      activateBefore={status === 'Unclaimed' && boostUserState?.expiryDate}
      startedAt={isActive && startDate}
      endsAt={isActive && endDate}
      duration={(!isActive || isSports) && duration}
      more={[
        {
          icon: IconSource.FastTimerClock,
          label: t('profile.promotions.boosts.earlyMaxPayoutLabel'),
          value: isEarlyPayoutEnabled && (
            <IconSvg source={IconSource.CheckCircleOutline} size={24} color={icon['success-primary']} />
          ),
        },
      ]}
    />
  )
}
