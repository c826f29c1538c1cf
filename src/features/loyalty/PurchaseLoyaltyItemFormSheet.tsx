import { useWindowDimensions } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { capitalize } from '@/base/format/capitalize'
import { ButtonColumn } from '@/common/layout/ButtonColumn'
import { formatZentils } from '@/common/loyalty/formatZentils'
import { UntilEnd } from '@/common/promotions/countdown/UntilEnd'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { ReadContent } from '@/common/reads/ReadContent'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Button } from '@/design-system/atoms/Button'
import { Image } from '@/design-system/atoms/Image'
import { Typography } from '@/design-system/atoms/Typography'
import { FormError } from '@/design-system/components/FormError'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetLoyaltyShopItemById } from '@/store/api/loyalty'
import type { LoyaltyShopItem } from '@/store/operations/loyalty'
import { LoyaltyShopFrozenNote } from './LoyaltyShopFrozenNote'
import { useListedShopItem } from './useListedShopItem'
import { usePurchaseLoyaltyReward } from './usePurchaseLoyaltyReward'

/** On lower screens the picture would push the buttons out of sight. */
const MIN_HEIGHT_FOR_PICTURE = 360

/** Asks before an item of the loyalty shop is bought. */
export function PurchaseLoyaltyItemFormSheet() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const { shopItemId } = useParams('PurchaseLoyaltyItemFormSheet')
  const read = useGetLoyaltyShopItemById(shopItemId)
  const listed = useListedShopItem(shopItemId)

  return (
    <FormSheetScrollView background="main-primary" androidMinHeight="none" contentContainerStyle={styles.content}>
      <ReadContent
        read={{ ...read, data: read.data ?? listed }}
        loader={<ActivityIndicator />}
        failure={{ containerStyle: styles.failure }}
      >
        {shopItem => <Purchase shopItem={shopItem} close={close} />}
      </ReadContent>
      <ButtonColumn>
        <Button type="secondary" title={t('promo.loyalty.shopItem.bottomSheetCancelButton')} onPress={() => close()} />
      </ButtonColumn>
    </FormSheetScrollView>
  )
}

function Purchase({ shopItem, close }: { shopItem: LoyaltyShopItem; close: () => unknown }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { width, height } = useWindowDimensions()
  const [pointsName = ''] = usePromotionNames(['LoyaltySpendablePoints'])
  const { run, isRunning, errorMessage } = usePurchaseLoyaltyReward(shopItem, close)
  const { title, price, image, expiryDate } = shopItem
  const pictureWidth = Math.min(0.65 * width, 160)

  return (
    <>
      {height >= MIN_HEIGHT_FOR_PICTURE && (
        <Image
          source={{ uri: image?.imageSourcePath }}
          thumbHash={image?.thumbHash}
          width={pictureWidth}
          height={pictureWidth / 1.5}
          style={styles.picture}
        />
      )}
      <Typography.Display3 role="heading" style={styles.title}>
        {title}
      </Typography.Display3>
      <Typography.Display6 style={styles.question}>
        <TaggedText
          textKey="promo.loyalty.shopItem.bottomSheetBody"
          values={{
            title,
            price: formatZentils(price, appLanguage),
            loyaltySpendablePointsName: capitalize(pointsName),
          }}
          tags={{ 0: text => <Typography.Display6 style={styles.price}>{text}</Typography.Display6> }}
        />
      </Typography.Display6>
      <LoyaltyShopFrozenNote />
      <FormError style={styles.error}>{errorMessage}</FormError>
      <UntilEnd endsAt={expiryDate}>
        <ButtonColumn>
          <Button
            testID="BuyZentmartConfirmButton"
            title={t('promo.loyalty.shopItem.bottomSheetConfirmButton')}
            loading={isRunning}
            onPress={() => run()}
          />
        </ButtonColumn>
      </UntilEnd>
    </>
  )
}

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => ({
  content: { gap: gridSize() },
  // As wide as the button below it.
  failure: { paddingHorizontal: 0 },
  picture: { alignSelf: 'center', marginBottom: gridSize(), borderRadius: radius.xl, backgroundColor: placeholder },
  title: { fontWeight: 'bold', textAlign: 'center' },
  question: { marginBottom: gridSize(2), textAlign: 'center' },
  price: { fontWeight: 'bold' },
  error: { textAlign: 'center' },
}))
