import { Button } from '@/design-system/atoms/Button'
import { Card } from '@/design-system/components/Card'
import { TextInput } from '@/design-system/components/TextInput'
import { useTranslation } from '@/i18n/useTranslation'
import { useRedeemVoucherForm } from './useRedeemVoucherForm'

export function RedeemVoucherForm() {
  const { t } = useTranslation()
  const { getFieldProps, handleSubmit, isSubmitting } = useRedeemVoucherForm()
  return (
    <Card enableGutters>
      <Card.Title role="heading">{t('profile.vouchers.redeemVoucherHeader')}</Card.Title>
      <TextInput
        {...getFieldProps('voucherCode')}
        label={t('profile.vouchers.voucherCodeTextInputLabel')}
        mask="9999 9999 9999 9999"
        placeholder="0000 0000 0000 0000"
        keyboardType="number-pad"
        returnKeyType="done"
        onSubmitEditing={() => handleSubmit()}
      />
      <Button title={t('profile.vouchers.redeemButton')} loading={isSubmitting} onPress={() => handleSubmit()} />
    </Card>
  )
}
