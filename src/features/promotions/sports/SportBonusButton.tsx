import { PromotionTimer } from '@/common/promotions/countdown/PromotionTimer'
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
  if (status === 'Active') return <BetNowButton title={t('profile.promotions.sport.betNowButton')} />
  if (status !== 'ReadyToBeClaimed') return null
  return (
    <>
      <Button title={t('profile.promotions.sport.claimButton')} loading={isRunning} onPress={() => run()} />
      {!!expirationDate && (
        <PromotionTimer endsAt={expirationDate} label={t('profile.promotions.sport.expiresInLabel')} />
      )}
    </>
  )
}
