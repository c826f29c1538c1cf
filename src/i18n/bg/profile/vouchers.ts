export const vouchers = {
  redeemVoucherHeader: 'Използвайте ваучер',
  vouchersHeader: 'Моите ваучери',
  emptyStateTitle: 'Няма ваучери',
  errorStateHeader: 'Ваучерите не се заредиха',
  errorStateInformationText:
    'Възникна проблем при зареждането на ваучерите. Опитайте отново по-късно или се свържете с поддръжката, ако проблемът продължава.',
  redeemVoucherBottomSheetHeader: 'Наистина ли искате да използвате този ваучер?',
  voucherCodeTextInputLabel: 'Код на ваучера',
  redeemButton: 'Използвай ваучера',
  cancelButton: 'Отказ',
  redeemSuccessMessage: 'Ваучерът Ви е използван.',
  redeemErrorMessage:
    'В момента ваучерът Ви не може да бъде използван. Опитайте отново по-късно или се свържете с поддръжката, ако проблемът продължава.',
  expiresOnCaption: 'Изтича на {{date}}',
  noExpiryDateCaption: 'Без краен срок',
  redeemAvailableVoucherButton: 'Използвай',
  notAllowed: {
    title: 'Промоциите не са достъпни за профила Ви',
    description:
      'Ваучерите не са достъпни за Вас, защото нямате право да получавате промоции. Ако имате въпроси, свържете се с поддръжката.',
  },
  voucherStatus: {
    used: 'Използван',
    notOrdered: 'Не е поръчан',
    revoked: 'Оттеглен',
    revokedAndReawarded: 'Оттеглен и предоставен отново',
    expired: 'Изтекъл',
  },
}
