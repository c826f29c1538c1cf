import { useRef } from 'react'
import { Keyboard } from 'react-native'
import { useForm } from '@/base/forms/useForm'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useTranslation } from '@/i18n/useTranslation'
import { useRedeemVoucher } from './useRedeemVoucher'

/** The form for a code from a card or a letter; the screen closes once it is redeemed. */
export function useRedeemVoucherForm() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const refusal = useRef<string>(undefined)
  const { run, isRunning } = useRedeemVoucher(close, text => (refusal.current = text))

  const form = useForm({
    initialValues: { voucherCode: '' },
    validate: ({ voucherCode }) => (voucherCode.trim() ? {} : { voucherCode: t('common.validation.code.required') }),
    async onSubmit({ voucherCode }) {
      Keyboard.dismiss()
      refusal.current = undefined
      await run({ voucherCode: voucherCode.replaceAll(/\s/g, '') })
      return { voucherCode: refusal.current }
    },
  })
  return { ...form, isSubmitting: isRunning }
}
