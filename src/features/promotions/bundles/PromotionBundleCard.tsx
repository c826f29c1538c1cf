import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native-unistyles'
import { PromotionCard } from '@/common/promotions/cards/PromotionCard'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { Button } from '@/design-system/atoms/Button'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { ActionBundleOverviewEntry } from '@/store/operations/action-bundles'
import { BANNER_ASPECT_RATIO } from './bundleRules'

type PromotionBundleCardProps = { promotionBundle: ActionBundleOverviewEntry; isDisabled: boolean }

/** A bundle that waits to be opened. */
export function PromotionBundleCard({
  promotionBundle: { id, actionBundle = {} },
  isDisabled,
}: PromotionBundleCardProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const navigation = useNavigation()
  const [actionBundleName = ''] = usePromotionNames(['ActionBundle'])
  const name = getTranslation(actionBundle.name, appLanguage)
  const picture = actionBundle.images?.imageItems?.[0]

  return (
    <PromotionCard>
      {!!picture?.imageSourcePath && (
        <PromotionCard.Image
          image={picture.imageSourcePath}
          thumbHash={picture.thumbHash}
          style={styles.banner}
          frozenOverlay={{ compact: true }}
        />
      )}
      <PromotionCard.Title title={name} caption={getTranslation(actionBundle.shortDescription, appLanguage)} />
      <Button
        type={isDisabled ? 'disabled' : 'primary'}
        iconLeft={IconSource.Gift}
        title={t('profile.promotions.promotionBundles.bundleSelectButton', { actionBundleName })}
        onPress={() => navigation.navigate('PromotionBundleDetails', { promotionBundleId: id, name })}
      />
    </PromotionCard>
  )
}

const styles = StyleSheet.create({ banner: { aspectRatio: BANNER_ASPECT_RATIO } })
