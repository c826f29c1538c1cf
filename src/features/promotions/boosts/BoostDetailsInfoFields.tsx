import { useNavigation } from '@react-navigation/native'
import type { EBoostStatus } from '@/base/enums'
import { PromotionDetails } from '@/common/promotions/PromotionDetails'
import type { BoostInformation } from '@/common/promotions/useBoostInformation'
import { useOpenEligibleContent } from '@/common/promotions/useOpenEligibleContent'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { Button } from '@/design-system/atoms/Button'
import { Stamp } from '@/design-system/atoms/Stamp'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { BoostOverviewEntry } from '@/store/operations/boosts'
import { usePayoutTypeLabel } from '../details/usePayoutTypeLabel'

export type BoostDetailsProps = {
  boost: BoostOverviewEntry
  status: EBoostStatus
  boostInformation: BoostInformation
}

/** The terms of a boost. A running boost has no row for its games or events, because a button leads there. */
export function BoostDetailsInfoFields({ boost: { contentFilter }, status, boostInformation }: BoostDetailsProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const [boostFeatureName = ''] = usePromotionNames(['BoostName'])
  const payoutType = usePayoutTypeLabel(boostInformation.payoutType)
  const openEligibleContent = useOpenEligibleContent(contentFilter?.id, contentFilter?.contentType)
  const { isSports, factor, rewardActionName } = boostInformation
  const hasContentRow = status === 'Scheduled' || status === 'Unclaimed'

  const openReward = () =>
    navigation.navigate('AlertFormSheet', {
      title: t('profile.promotions.boosts.extraRewardLabel'),
      description: rewardActionName,
    })

  return (
    <PromotionDetails
      title={t('profile.promotions.boosts.generalInformationTitle')}
      rows={[
        {
          icon: IconSource.SealPercent,
          label: t('profile.promotions.boosts.rateLabel', { boostFeatureName }),
          value: factor && <Stamp label={factor} />,
        },
        {
          icon: IconSource.Crosshair,
          label: t('profile.promotions.boosts.minOddsLabel'),
          value: isSports && boostInformation.minimumOdds,
        },
        {
          icon: IconSource.Coins,
          label: t('profile.promotions.boosts.maxPayoutLabel'),
          value: boostInformation.maxPayout,
        },
        {
          icon: IconSource.XSquare,
          label: t('profile.promotions.boosts.minMultiplierLabel'),
          value: boostInformation.minimumMultiplier,
        },
        {
          icon: IconSource.MoneyWavy,
          label: t('profile.promotions.boosts.minimumWinAmountLabel'),
          value: boostInformation.minimumWinAmount,
        },
        {
          icon: IconSource.Target,
          label: t('profile.promotions.boosts.extraRewardLabel'),
          value: rewardActionName,
          onPress: openReward,
        },
        { icon: IconSource.Wallet, label: t('profile.promotions.boosts.payoutTypeLabel'), value: payoutType },
        {
          icon: IconSource.Ticket,
          label: t('profile.promotions.boosts.voucherExpirationLabel'),
          value: boostInformation.voucherDuration,
        },
        {
          icon: isSports ? IconSource.SoccerBall : IconSource.GameController,
          label: t(`profile.promotions.boosts.${isSports ? 'eligibleBetsLabel' : 'eligibleGamesLabel'}`),
          value: hasContentRow && (
            <Button
              mini
              type="secondary"
              title={t(`profile.promotions.boosts.${isSports ? 'seeBetsButton' : 'seeGamesButton'}`)}
              onPress={openEligibleContent}
            />
          ),
        },
      ]}
    />
  )
}
