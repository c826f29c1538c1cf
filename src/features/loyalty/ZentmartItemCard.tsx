import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ZentilsItem } from '@/common/loyalty/ZentilsItem'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Image } from '@/design-system/atoms/Image'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { useTranslation } from '@/i18n/useTranslation'
import type { LoyaltyShopItem } from '@/store/operations/loyalty'
import { getLockIcon } from './getLockIcon'
import { ZentmartItemExpiryCountdown } from './ZentmartItemExpiryCountdown'
import { isLimited } from './zentmartRules'

const PICTURE = { width: 156, height: 104 }

/** An item of the loyalty shop; a press shows it in full. */
export function ZentmartItemCard({ shopItem }: { shopItem: LoyaltyShopItem }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { title, price, image, expiryDate, remainingPurchases } = shopItem
  const lock = getLockIcon(shopItem)

  return (
    <View style={styles.place}>
      <Card
        testID="ZentmartItemCard"
        style={styles.card}
        contentContainerStyle={styles.row}
        onPress={() => navigation.navigate('ShopItem', { shopItem })}
      >
        <Image
          {...PICTURE}
          source={{ uri: image?.imageSourcePath }}
          thumbHash={image?.thumbHash}
          style={styles.picture}
        />
        <View style={[styles.texts, isLimited(shopItem) && styles.belowStamp]}>
          <View style={styles.titleRow}>
            {lock && <IconSvg source={lock} size={20} />}
            <Typography.Subtitle1 numberOfLines={expiryDate ? 1 : 2} style={styles.title}>
              {title}
            </Typography.Subtitle1>
          </View>
          <ZentilsItem zentils={price} remainingPurchases={remainingPurchases} />
          {!!expiryDate && <ZentmartItemExpiryCountdown expiryDate={expiryDate} />}
        </View>
      </Card>
      {isLimited(shopItem) && (
        <Stamp
          variant="highlight"
          type="error"
          label={t('promo.loyalty.overview.maxPurchasebleStampLabel')}
          containerStyle={styles.stamp}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ placeholder, spacing: { gridSize } }) => ({
  place: { flex: 1, margin: gridSize() },
  card: { flex: 1 },
  row: { flexDirection: 'row', minHeight: PICTURE.height },
  picture: { flexShrink: 1, height: 'auto', minHeight: PICTURE.height, backgroundColor: placeholder },
  /** At least as wide as a countdown; on small phones the picture gives way. */
  texts: { flex: 1, minWidth: gridSize(23), gap: gridSize(0.5), padding: gridSize(2) },
  belowStamp: { paddingTop: gridSize(3.5), paddingBottom: gridSize() },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: gridSize(0.5) },
  title: { flexShrink: 1 },
  stamp: { position: 'absolute', top: -gridSize(), right: gridSize(2) },
}))
