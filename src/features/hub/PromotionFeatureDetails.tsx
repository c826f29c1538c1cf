import { Fragment } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { PromotionFeatureInfoItemFragment } from '@/core/contentful/documents/richContentBlocks'
import { Image } from '@/design-system/atoms/Image'
import { Text } from '@/design-system/atoms/Text'
import { TextDivider } from '@/design-system/components/TextDivider'
import { useTranslation } from '@/i18n/useTranslation'

/** What a feature offers, row by row. */
export function PromotionFeatureDetails({ feature }: { feature: PromotionFeatureInfoItemFragment }) {
  const { t } = useTranslation()
  return feature.detailsItemsCollection?.items.map((item, index) => (
    <Fragment key={`${item?.label}-${index}`}>
      {index > 0 && feature.hasDivider && (
        <TextDivider text={t('common.or')} textStyle={styles.text} style={styles.divider} />
      )}
      <View style={styles.row}>
        <View style={styles.tile}>
          <Image source={{ uri: item?.icon?.url }} width={16} height={16} resizeMode="contain" />
        </View>
        <Text.Body1 style={[styles.text, styles.label]}>{item?.label}</Text.Body1>
      </View>
    </Fragment>
  ))
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
  tile: {
    width: gridSize(3),
    height: gridSize(3),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
    backgroundColor: color['white-constant'],
  },
  text: { color: color['white-constant'] },
  label: { flex: 1 },
  divider: { marginVertical: 0 },
}))
