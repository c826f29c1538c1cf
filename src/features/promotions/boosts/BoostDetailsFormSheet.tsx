import { PromotionStamp } from '@/common/promotions/cards/PromotionStamp'
import { PromotionFrozenNote } from '@/common/promotions/freeze/PromotionFrozenNote'
import { PromotionDetailsSheet } from '@/common/promotions/PromotionDetailsSheet'
import { useBoostInformation } from '@/common/promotions/useBoostInformation'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { SheetFooter } from '@/design-system/components/SheetFooter'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { BoostButtons } from './BoostButtons'
import { BoostDetailsInfoFields } from './BoostDetailsInfoFields'
import { BoostDetailsTiming } from './BoostDetailsTiming'
import { CompletedBoost } from './CompletedBoost'
import { useFreshBoost } from './useFreshBoost'

/** Everything about one boost. It follows the lists, so that taking part shows at once. */
export function BoostDetailsFormSheet() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const { boost, status } = useFreshBoost(useParams('BoostDetailsFormSheet'))
  const boostInformation = useBoostInformation(boost)
  const { boostName, boostType, image, payout, progress, progressPercentage } = boostInformation
  const details = { boost, status, boostInformation }

  return (
    <PromotionDetailsSheet>
      <PromotionDetailsSheet.Image image={image} />
      <PromotionDetailsSheet.Title title={boostName} numberOfLines={2} caption={boostType}>
        {status === 'Active' && <PromotionStamp icon={IconSource.Coins} label={`+ ${payout}`} />}
      </PromotionDetailsSheet.Title>
      <PromotionFrozenNote />
      {status === 'Active' && boostInformation.maxPayout && (
        <PromotionDetailsSheet.Progress
          label={t('profile.promotions.boosts.progressionLabel')}
          value={progressPercentage}
          progress={progress}
        />
      )}
      <BoostDetailsInfoFields {...details} />
      <BoostDetailsTiming {...details} />
      <CompletedBoost {...boostInformation} />
      {!boostInformation.showMinimumLoyaltyRank && (
        <SheetFooter>
          <BoostButtons
            boost={boost}
            status={status}
            cancelButtonType="tertiary"
            onActivated={close}
            onCancelled={close}
          />
        </SheetFooter>
      )}
    </PromotionDetailsSheet>
  )
}
