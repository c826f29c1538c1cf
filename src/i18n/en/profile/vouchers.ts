/**
 * Provides the English text for listing vouchers and redeeming one, from entering a code through
 * the confirmation question to success or failure. The expiry caption has two forms:
 * expiresOnCaption requires a {{date}}, and noExpiryDateCaption covers a voucher without one. The
 * voucherStatus labels describe vouchers that are no longer or not yet usable, and notAllowed
 * replaces the offer for users excluded from promotions.
 */
export const vouchers = {
  redeemVoucherHeader: 'Redeem a voucher',
  vouchersHeader: 'My vouchers',
  emptyStateTitle: 'No vouchers',
  errorStateHeader: 'Failed to load the vouchers',
  errorStateInformationText:
    'Something went wrong while loading the vouchers. Try again later or contact support if the problem persists.',
  redeemVoucherBottomSheetHeader: 'Are you sure you want to use this voucher?',
  voucherCodeTextInputLabel: 'Voucher code',
  redeemButton: 'Redeem voucher',
  cancelButton: 'Cancel',
  redeemSuccessMessage: 'Your voucher was redeemed.',
  redeemErrorMessage:
    'Your voucher cannot be redeemed at the moment. Try again later or contact support if the problem persists.',
  expiresOnCaption: 'Expires on {{date}}',
  noExpiryDateCaption: 'No expiry date',
  redeemAvailableVoucherButton: 'Redeem',
  notAllowed: {
    title: 'Promotions unavailable for your account',
    description:
      'Vouchers are not available to you because you are not allowed to receive promotions. Feel free to contact support if you have any questions.',
  },
  voucherStatus: {
    used: 'Used',
    notOrdered: 'Not ordered',
    revoked: 'Revoked',
    revokedAndReawarded: 'Revoked and awarded again',
    expired: 'Expired',
  },
} as const
