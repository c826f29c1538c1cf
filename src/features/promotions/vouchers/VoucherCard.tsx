import { useNavigation } from '@react-navigation/native'
import { Keyboard } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { formatDateTime } from '@/base/format/formatDateTime'
import { brand } from '@/brands/brand'
import { velmoraStar } from '@/common/assets'
import { useIsOver } from '@/common/promotions/countdown/useIsOver'
import { useRefreshPromotionsAtEnd } from '@/common/promotions/countdown/useRefreshPromotionsAtEnd'
import { useWebsiteAssets } from '@/core/contentful/useWebsiteAssets'
import { Button } from '@/design-system/atoms/Button'
import { Stamp } from '@/design-system/atoms/Stamp'
import { ListItem } from '@/design-system/components/ListItem'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useLocale } from '@/i18n/useLocale'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import type { VoucherEntry } from '@/store/operations/vouchers'

/** A voucher with what it is worth, and the way to redeem it. */
export function VoucherCard({ voucher }: { voucher: VoucherEntry }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { appLanguage } = useAppLanguage()
  const { code } = useLocale()
  const icon = useWebsiteAssets().voucherIcon?.url
  const { amount, expiresOn } = voucher
  const isOver = useIsOver(expiresOn)
  const status = isOver && voucher.status === 'Available' ? 'Expired' : voucher.status
  const isAvailable = status === 'Available'
  useRefreshPromotionsAtEnd((expiresOn ?? 0) * 1000)
  const statusText = findTextKey('profile.vouchers.voucherStatus', status)

  function open() {
    Keyboard.dismiss()
    if (isAvailable) navigation.navigate('RedeemVoucherFormSheet', voucher)
  }

  return (
    <ListItem disableGutters accessible={false} onPress={open} style={styles.row}>
      {brand.hasVoucherStar && <ListItem.Image source={icon ? { uri: icon } : velmoraStar} style={styles.picture} />}
      <ListItem.Content
        title={format(amount, appLanguage)}
        titleStyle={styles.amount}
        caption={
          expiresOn
            ? t('profile.vouchers.expiresOnCaption', { date: formatDateTime(expiresOn * 1000, code) })
            : t('profile.vouchers.noExpiryDateCaption')
        }
        style={styles.texts}
      />
      {isAvailable ? (
        <Button mini title={t('profile.vouchers.redeemAvailableVoucherButton')} onPress={open} style={styles.end} />
      ) : (
        statusText && <Stamp type="error" label={t(statusText)} containerStyle={styles.end} />
      )}
    </ListItem>
  )
}

const styles = StyleSheet.create(({ radius, spacing: { gridSize } }) => ({
  // A long status goes below the amount and the date rather than squeeze them.
  row: { flexWrap: 'wrap', rowGap: gridSize(0.5) },
  texts: { minWidth: 120 },
  end: { marginLeft: 'auto' },
  picture: { overflow: 'hidden', borderRadius: radius.full },
  amount: { fontWeight: 'bold' },
}))
