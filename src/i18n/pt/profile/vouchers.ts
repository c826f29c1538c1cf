export const vouchers = {
  redeemVoucherHeader: 'Resgatar um voucher',
  vouchersHeader: 'Os meus vouchers',
  emptyStateTitle: 'Sem vouchers',
  errorStateHeader: 'Não foi possível carregar os vouchers',
  errorStateInformationText:
    'Ocorreu um erro ao carregar os vouchers. Tente novamente mais tarde ou contacte o apoio ao cliente se o problema persistir.',
  redeemVoucherBottomSheetHeader: 'Tem a certeza de que quer usar este voucher?',
  voucherCodeTextInputLabel: 'Código do voucher',
  redeemButton: 'Resgatar voucher',
  cancelButton: 'Cancelar',
  redeemSuccessMessage: 'Resgatou o seu voucher.',
  redeemErrorMessage:
    'De momento, não é possível resgatar o seu voucher. Tente novamente mais tarde ou contacte o apoio ao cliente se o problema persistir.',
  expiresOnCaption: 'Expira a {{date}}',
  noExpiryDateCaption: 'Sem data de validade',
  redeemAvailableVoucherButton: 'Resgatar',
  notAllowed: {
    title: 'Promoções indisponíveis para a sua conta',
    description:
      'Os vouchers não estão disponíveis para si porque não pode receber promoções. Se tiver alguma questão, contacte o apoio ao cliente.',
  },
  voucherStatus: {
    used: 'Usado',
    notOrdered: 'Não encomendado',
    revoked: 'Retirado',
    revokedAndReawarded: 'Retirado e atribuído de novo',
    expired: 'Expirado',
  },
}
