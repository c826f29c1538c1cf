import { refreshMoney, refreshPromotions } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useRedeemVoucherHook } from '@/store/api/vouchers'

/** Turns a voucher into money. */
export function useRedeemVoucher(onRedeemed: () => unknown, showRefusal?: (text: string) => void) {
  const { t } = useTranslation()
  const redeem = useRedeemVoucherHook()

  return useWrite({
    changes: ['voucher'],
    run: ({ voucherCode }: { voucherCode: string }) => redeem(voucherCode),
    toastId: 'RedeemVoucherToast',
    success: t('profile.vouchers.redeemSuccessMessage'),
    showRefusal,
    refusal: { general: 'profile.vouchers.redeemErrorMessage' },
    refresh: client => Promise.all([refreshMoney(client), refreshPromotions(client)]),
    onSuccess: onRedeemed,
  })
}
