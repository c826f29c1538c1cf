import { useNavigation } from '@react-navigation/native'
import { refreshMoney, refreshPromotions } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useRedeemVoucherHook } from '@/store/api/vouchers'

type Redemption = {
  voucherCode: string
  /** Shows a refusal where the code was typed; a toast tells it to players who have left. */
  onRefused?: (text: string) => void
}

/** Turns a voucher into money. */
export function useRedeemVoucher(onRedeemed: () => unknown) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const redeem = useRedeemVoucherHook()

  return useWrite({
    async run({ voucherCode, onRefused }: Redemption) {
      try {
        await redeem(voucherCode)
        return true
      } catch (error) {
        if (!onRefused || !navigation.isFocused()) throw error
        onRefused(t('profile.vouchers.redeemErrorMessage'))
        return false
      }
    },
    toastId: 'RedeemVoucherToast',
    success: isRedeemed => (isRedeemed ? t('profile.vouchers.redeemSuccessMessage') : undefined),
    refusal: { general: 'profile.vouchers.redeemErrorMessage' },
    refresh: client => Promise.all([refreshMoney(client), refreshPromotions(client)]),
    onSuccess: isRedeemed => isRedeemed && onRedeemed(),
  })
}
