import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { EBoostStatus } from '@/base/enums'
import { PromotionCard } from '@/common/promotions/cards/PromotionCard'
import { usePromotionFreeze } from '@/common/promotions/freeze/usePromotionFreeze'
import { type BoostInformation, useBoostInformation } from '@/common/promotions/useBoostInformation'
import { BoostAssets, ResourceType } from '@/core/contentful/resourceKeys'
import { useContentfulResourceByCodename } from '@/core/contentful/useContentfulResourceByCodename'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Text } from '@/design-system/atoms/Text'
import { useTranslation } from '@/i18n/useTranslation'
import type { BoostOverviewEntry } from '@/store/operations/boosts'
import { BoostButtons } from './BoostButtons'
import { BoostPayout } from './BoostPayout'
import { BoostTimer } from './BoostTimer'
import { CompletedBoost } from './CompletedBoost'
import { MinimumLoyaltyRankOverlay } from './MinimumLoyaltyRankOverlay'

/** A boost in a list of its status. */
export function BoostCard({ boost, status }: { boost: BoostOverviewEntry; status: EBoostStatus }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { isFrozen } = usePromotionFreeze()
  const information = useBoostInformation(boost)
  const { boostName, factor, showMinimumLoyaltyRank } = information

  const openEarlyPayoutInfo = () =>
    navigation.navigate('AlertFormSheet', {
      title: t('profile.promotions.boosts.earlyPayoutAlertTitle'),
      description: t('profile.promotions.boosts.earlyPayoutAlertDescription', {
        maxPayout: information.maxPayout ?? '',
      }),
    })

  return (
    <PromotionCard>
      <PromotionCard.Image
        image={information.image}
        thumbHash={boost.images?.imageItems?.[0]?.thumbHash}
        accessibilityLabel={boostName}
        onPress={() => navigation.navigate('BoostDetailsFormSheet', { boost, status })}
      >
        {factor && <Stamp label={factor} containerStyle={styles.rate} />}
        {showMinimumLoyaltyRank && !isFrozen && <MinimumLoyaltyRankOverlay {...information} />}
      </PromotionCard.Image>
      <PromotionCard.Title title={boostName} caption={information.boostType}>
        {status === 'Active' && <BoostPayout {...information} openEarlyPayoutInfo={openEarlyPayoutInfo} />}
      </PromotionCard.Title>
      {status === 'Active' && information.maxPayout && <BoostProgress {...information} />}
      {!showMinimumLoyaltyRank && (
        <View style={styles.footer}>
          <CompletedBoost {...information} />
          <BoostButtons boost={boost} status={status} />
          <BoostTimer boost={boost} status={status} />
        </View>
      )}
    </PromotionCard>
  )
}

/** How near a boost is to its maximum, and what that brings. */
function BoostProgress({ maxPayout, maxPayoutReachedAction, rewardActionName, ...progress }: BoostInformation) {
  const { t } = useTranslation()
  const { data: assets } = useContentfulResourceByCodename({ codename: ResourceType.Boost })
  const rewardAnimation = assets[BoostAssets.MaxPayoutRewardIconAnimated]?.asset

  return (
    <PromotionCard.Progress
      progress={progress.progress}
      progressPercentage={progress.progressPercentage}
      progressLabel={t('profile.promotions.boosts.progressionLabel')}
      riveUrl={maxPayoutReachedAction ? rewardAnimation : undefined}
    >
      <View style={styles.columns}>
        <View style={styles.column}>
          <Text.Caption>{t('profile.promotions.boosts.maxPayoutLabel')}</Text.Caption>
          <Text.CaptionBold numberOfLines={3}>{maxPayout}</Text.CaptionBold>
        </View>
        {!!rewardActionName && (
          <View style={styles.column}>
            <Text.Caption style={styles.right}>{t('profile.promotions.boosts.rewardLabel')}</Text.Caption>
            <Text.CaptionBold numberOfLines={3} style={styles.right}>
              {rewardActionName}
            </Text.CaptionBold>
          </View>
        )}
      </View>
    </PromotionCard.Progress>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  rate: { position: 'absolute', right: gridSize(), bottom: gridSize() },
  columns: { flexDirection: 'row', justifyContent: 'space-between', gap: gridSize(2) },
  column: { flexShrink: 1 },
  right: { textAlign: 'right' },
  footer: { gap: gridSize() },
}))
