import { PromotionTimer } from '@/common/promotions/countdown/PromotionTimer'
import { UntilEnd } from '@/common/promotions/countdown/UntilEnd'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import type { SportsBonusAccount } from '@/store/operations/sports-bonus'
import { BetNowButton } from './BetNowButton'
import { useClaimSportsBonus } from './useClaimSportsBonus'

/** The next step with a free bet or bonus: claim it, then bet. */
export function SportBonusButton({ bonus }: { bonus: SportsBonusAccount }) {
  const { t } = useTranslation()
  const { id, status, expirationDate, bonusCampaign } = bonus
  const { run, isRunning } = useClaimSportsBonus(id, bonusCampaign?.bonusType)
  const isWaiting = status === 'ReadyToBeClaimed'
  if (!isWaiting && status !== 'Active') return null
  return (
    <>
      <UntilEnd endsAt={expirationDate}>
        {isWaiting ? (
          <Button title={t('profile.promotions.sport.claimButton')} loading={isRunning} onPress={() => run()} />
        ) : (
          <BetNowButton title={t('profile.promotions.sport.betNowButton')} />
        )}
      </UntilEnd>
      {isWaiting && !!expirationDate && (
        <PromotionTimer endsAt={expirationDate} label={t('profile.promotions.sport.expiresInLabel')} />
      )}
    </>
  )
}
