export const vouchers = {
  redeemVoucherHeader: 'Canjear un vale',
  vouchersHeader: 'Mis vales',
  emptyStateTitle: 'No hay vales',
  errorStateHeader: 'No se han podido cargar los vales',
  errorStateInformationText:
    'Algo ha ido mal al cargar los vales. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
  redeemVoucherBottomSheetHeader: '¿Seguro que quieres usar este vale?',
  voucherCodeTextInputLabel: 'Código del vale',
  redeemButton: 'Canjear el vale',
  cancelButton: 'Cancelar',
  redeemSuccessMessage: 'Has canjeado tu vale.',
  redeemErrorMessage:
    'Ahora mismo no se puede canjear tu vale. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
  expiresOnCaption: 'Caduca el {{date}}',
  noExpiryDateCaption: 'Sin fecha de caducidad',
  redeemAvailableVoucherButton: 'Canjear',
  notAllowed: {
    title: 'Promociones no disponibles para tu cuenta',
    description:
      'Los vales no están disponibles porque no puedes recibir promociones. Si tienes alguna duda, contacta con atención al cliente.',
  },
  voucherStatus: {
    used: 'Usado',
    notOrdered: 'No pedido',
    revoked: 'Revocado',
    revokedAndReawarded: 'Revocado y concedido de nuevo',
    expired: 'Caducado',
  },
}
