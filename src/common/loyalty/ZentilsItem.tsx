import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Image } from '@/design-system/atoms/Image'
import { Typography } from '@/design-system/atoms/Typography'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { formatZentils } from './formatZentils'
import { useLoyaltyCurrencyImage } from './useLoyaltyCurrencyImage'

const PICTURE_SIZE = 20

type ZentilsItemProps = {
  zentils: number
  /** How many more times the player may buy the item, if that is limited. */
  remainingPurchases?: number | null
  testID?: string
}

/** An amount of the loyalty currency. */
export function ZentilsItem({ zentils, remainingPurchases, testID }: ZentilsItemProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const picture = useLoyaltyCurrencyImage()?.imageSourcePath

  return (
    <View style={styles.row}>
      <Typography.Display5 testID={testID} numberOfLines={1} style={styles.amount}>
        {formatZentils(zentils, appLanguage)}
      </Typography.Display5>
      {picture && <Image source={{ uri: picture }} width={PICTURE_SIZE} height={PICTURE_SIZE} resizeMode="contain" />}
      {typeof remainingPurchases === 'number' && (
        <Typography.Subtitle2 numberOfLines={1} style={styles.caption}>
          {`(${
            remainingPurchases
              ? t('promo.loyalty.overview.remainingPurchasesCaption', { remainingPurchases })
              : t('promo.loyalty.overview.fullyPurchasedCaption')
          })`}
        </Typography.Subtitle2>
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: gridSize(0.5) },
  amount: { fontWeight: 'bold' },
  caption: { flexShrink: 1 },
}))
