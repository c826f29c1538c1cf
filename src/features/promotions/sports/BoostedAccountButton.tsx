import { PromotionTimer } from '@/common/promotions/countdown/PromotionTimer'
import { UntilEnd } from '@/common/promotions/countdown/UntilEnd'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import type { SportsBoostedAccountEntry } from '@/store/operations/sports-boosted-account'
import { BetNowButton } from './BetNowButton'
import { useClaimBoostedAccount } from './useClaimBoostedAccount'

type BoostedAccountButtonProps = {
  boostedAccount: SportsBoostedAccountEntry
  /** Where the time left already stands elsewhere. */
  hideTimer?: boolean
  onClaimed?: () => unknown
}

/** The next step with a boosted account: claim it, then bet. */
export function BoostedAccountButton({
  boostedAccount: { id, status, expirationDate },
  hideTimer = false,
  onClaimed,
}: BoostedAccountButtonProps) {
  const { t } = useTranslation()
  const [sportsBoostedAccountName = ''] = usePromotionNames(['SportsBoostedAccountName'])
  const { run, isRunning } = useClaimBoostedAccount(id, onClaimed)
  if (status !== 'Awarded' && status !== 'ReadyToBeClaimed') return null
  return (
    <>
      <UntilEnd endsAt={expirationDate}>
        {status === 'Awarded' ? (
          <BetNowButton title={t('profile.promotions.sport.boostedAccounts.betNowButton')} />
        ) : (
          <Button
            title={t('profile.promotions.sport.boostedAccounts.claimButton')}
            loading={isRunning}
            onPress={() => run()}
          />
        )}
      </UntilEnd>
      {!hideTimer && !!expirationDate && (
        <PromotionTimer
          endsAt={expirationDate}
          label={t('profile.promotions.sport.boostedAccounts.expirationTimerCaption', { sportsBoostedAccountName })}
        />
      )}
    </>
  )
}
