import { useState } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { brand } from '@/brands/brand'
import { velmoraStar } from '@/common/assets'
import { ButtonColumn } from '@/common/layout/ButtonColumn'
import { useIsOver } from '@/common/promotions/countdown/useIsOver'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { Button } from '@/design-system/atoms/Button'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Typography } from '@/design-system/atoms/Typography'
import { FormError } from '@/design-system/components/FormError'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { ListItem } from '@/design-system/components/ListItem'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { useRedeemVoucher } from './useRedeemVoucher'
import { formatVoucherCode } from './voucherRules'

/** Asks before a voucher of the list is redeemed. */
export function RedeemVoucherFormSheet() {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { close } = useOwnScreen()
  const { amount, code, expiresOn } = useParams('RedeemVoucherFormSheet')
  const isOver = useIsOver(expiresOn)
  const [errorMessage, setErrorMessage] = useState<string>()
  const { run, isRunning } = useRedeemVoucher(close, setErrorMessage)

  function redeem() {
    setErrorMessage(undefined)
    void run({ voucherCode: code })
  }

  return (
    <FormSheetScrollView background="main-primary" androidMinHeight="none">
      <Typography.Display4 role="heading" style={styles.question}>
        {t('profile.vouchers.redeemVoucherBottomSheetHeader')}
      </Typography.Display4>
      <ListItem disabled style={styles.voucher}>
        {brand.hasVoucherStar && <ListItem.Image source={velmoraStar} />}
        <ListItem.Content
          title={format(amount, appLanguage)}
          titleStyle={styles.amount}
          caption={formatVoucherCode(code)}
        />
        {isOver && <Stamp type="error" label={t('profile.vouchers.voucherStatus.expired')} />}
      </ListItem>
      <FormError style={styles.error}>{errorMessage}</FormError>
      <ButtonColumn>
        <Button
          title={t('profile.vouchers.redeemButton')}
          loading={isRunning}
          disabled={isOver || !code}
          onPress={redeem}
        />
        <Button type="secondary" title={t('profile.vouchers.cancelButton')} onPress={() => close()} />
      </ButtonColumn>
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  question: { fontWeight: 'bold', textAlign: 'center' },
  voucher: { marginVertical: gridSize(3), borderRadius: radius.brand, backgroundColor: color.surface.secondary },
  amount: { fontWeight: 'bold' },
  error: { textAlign: 'center' },
}))
