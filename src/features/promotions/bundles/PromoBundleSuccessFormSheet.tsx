import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { Button } from '@/design-system/atoms/Button'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import { PromotionBundleConfirmationActionCard } from './PromotionBundleConfirmationActionCard'
import { PromotionBundleBanner } from './PromotionBundleReward'
import { PromotionBundleSeeRewardButton } from './PromotionBundleSeeRewardButton'
import { PromotionBundleSheet } from './PromotionBundleSheet'
import { useRewardNames } from './useRewardNames'

/** Hands over the claimed rewards and leads to each of them. */
export function PromoBundleSuccessFormSheet() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const { items } = useParams('PromoBundleSuccessFormSheet')
  const { names, subTypes } = useRewardNames(items)
  const [freeSpinsName = '', loyaltyProgramName = '', boostsName = '', cashbacksName = ''] = usePromotionNames([
    'FreeSpins',
    'LoyaltyProgram',
    'BoostsName',
    'CashbacksName',
  ])
  const [only, second] = items
  const single = second ? undefined : only
  const own =
    single && findTextKey('profile.promotions.promotionBundles.promoItem.claimSuccessSheetDescription', subTypes[0])
  const description = own
    ? t(own, { freeSpinsName, loyaltyProgramName, boostsName, cashbacksName })
    : t('profile.promotions.promotionBundles.promoItem.claimSuccessSheetDescriptionFallback', { count: items.length })

  return (
    <PromotionBundleSheet
      picture={single && <PromotionBundleBanner action={single} />}
      title={t('profile.promotions.promotionBundles.promoItem.claimSuccessSheetTitle', { count: items.length, names })}
      description={description}
      buttons={
        single ? (
          <PromotionBundleSeeRewardButton action={single} onClose={close} />
        ) : (
          <Button
            type="tertiary"
            title={t('profile.promotions.promotionBundles.promoItem.claimSuccessCloseButton')}
            onPress={close}
          />
        )
      }
    >
      {!single &&
        items.map(action => (
          <PromotionBundleConfirmationActionCard key={action.actionId} action={action}>
            <PromotionBundleSeeRewardButton action={action} onClose={close} />
          </PromotionBundleConfirmationActionCard>
        ))}
    </PromotionBundleSheet>
  )
}
