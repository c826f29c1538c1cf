import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native-unistyles'
import { ButtonColumn } from '@/common/layout/ButtonColumn'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import { SafeAreaView } from '@/platform/SafeAreaView'
import { PromotionBundleClaimButton, type PromotionBundlePicks } from './PromotionBundleClaimButton'

/** Stays in reach while the rewards scroll. */
export function PromotionBundleDetailsFooter(picks: PromotionBundlePicks) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { promotionBundleId } = picks
  return (
    <SafeAreaView edges={['right', 'bottom', 'left']} style={styles.footer}>
      <ButtonColumn>
        <PromotionBundleClaimButton {...picks} />
        <Button
          type="tertiary"
          title={t('profile.promotions.promotionBundles.promoItem.claimConfirmationCancelButton')}
          onPress={() => navigation.navigate('PromoBundleDeleteFormSheet', { promotionBundleId })}
        />
      </ButtonColumn>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create(({ color, shadows, spacing: { gridSize } }) => ({
  footer: {
    padding: gridSize(2),
    paddingBottom: gridSize(),
    backgroundColor: color.surface['main-primary'],
    ...shadows.default,
  },
}))
