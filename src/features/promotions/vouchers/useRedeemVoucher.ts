import { refreshMoney, refreshPromotions } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetVouchersHook, useRedeemVoucherHook } from '@/store/api/vouchers'

/** Turns a voucher into money. */
export function useRedeemVoucher(onRedeemed: () => unknown, showRefusal?: (text: string) => void) {
  const { t } = useTranslation()
  const redeem = useRedeemVoucherHook()
  const readVouchers = useGetVouchersHook()

  async function isUsed(code: string) {
    const { data = [] } = await readVouchers({ resultsPerPage: 100 })
    return data.some(voucher => voucher.code === code && voucher.status === 'Used')
  }

  return useWrite({
    changes: ['voucher'],
    isPayment: true,
    run: ({ voucherCode }: { voucherCode: string }) => redeem(voucherCode),
    lookUp: {
      before: ({ voucherCode }) => isUsed(voucherCode),
      find: async ({ voucherCode }, wasUsed) => !wasUsed && isUsed(voucherCode),
    },
    findDone: ({ voucherCode }) => isUsed(voucherCode),
    toastId: 'RedeemVoucherToast',
    success: t('profile.vouchers.redeemSuccessMessage'),
    showRefusal,
    refusal: { general: 'profile.vouchers.redeemErrorMessage' },
    refresh: client => Promise.all([refreshMoney(client), refreshPromotions(client)]),
    onSuccess: onRedeemed,
  })
}
