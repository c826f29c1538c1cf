export const vouchers = {
  redeemVoucherHeader: 'Активировать ваучер',
  vouchersHeader: 'Мои ваучеры',
  emptyStateTitle: 'Ваучеров нет',
  errorStateHeader: 'Не удалось загрузить ваучеры',
  errorStateInformationText:
    'При загрузке ваучеров произошла ошибка. Попробуйте позже или обратитесь в поддержку, если проблема повторится.',
  redeemVoucherBottomSheetHeader: 'Вы уверены, что хотите активировать этот ваучер?',
  voucherCodeTextInputLabel: 'Код ваучера',
  redeemButton: 'Активировать ваучер',
  cancelButton: 'Отменить',
  redeemSuccessMessage: 'Ваш ваучер активирован.',
  redeemErrorMessage:
    'Сейчас активировать ваучер не удалось. Попробуйте позже или обратитесь в поддержку, если проблема повторится.',
  expiresOnCaption: 'Действует до {{date}}',
  noExpiryDateCaption: 'Без срока действия',
  redeemAvailableVoucherButton: 'Активировать',
  notAllowed: {
    title: 'Акции недоступны для вашего аккаунта',
    description:
      'Ваучеры вам недоступны, потому что вы не можете участвовать в акциях. Если у вас есть вопросы, обратитесь в поддержку.',
  },
  voucherStatus: {
    used: 'Использован',
    notOrdered: 'Не заказан',
    revoked: 'Отозван',
    revokedAndReawarded: 'Отозван и выдан снова',
    expired: 'Срок истёк',
  },
} as const
