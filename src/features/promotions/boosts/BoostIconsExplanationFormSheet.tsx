import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { BoostIconsExplanation } from './BoostIconsExplanation'

export function BoostIconsExplanationFormSheet() {
  const { t } = useTranslation()
  const [boostFeatureName = ''] = usePromotionNames(['BoostName'])
  return (
    <FormSheetScrollView background="main-primary" androidMinHeight="none" contentContainerStyle={styles.content}>
      <View style={styles.heading}>
        <IconSvg source={IconSource.Info} size={24} />
        <Typography.Display4 role="heading" style={styles.title}>
          {t('profile.promotions.boosts.iconsExplanationHeader', { boostFeatureName })}
        </Typography.Display4>
      </View>
      <BoostIconsExplanation />
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  content: { gap: gridSize(2) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
  title: { flex: 1, fontWeight: 'bold' },
}))
