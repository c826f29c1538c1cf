export const vouchers = {
  redeemVoucherHeader: 'Utiliser un bon de jeu',
  vouchersHeader: 'Mes bons de jeu',
  emptyStateTitle: 'Aucun bon de jeu',
  errorStateHeader: 'Impossible de charger les bons de jeu',
  errorStateInformationText:
    "Un problème s'est produit lors du chargement des bons de jeu. Réessayez plus tard ou contactez le service client si le problème persiste.",
  redeemVoucherBottomSheetHeader: 'Êtes-vous sûr de vouloir utiliser ce bon de jeu ?',
  voucherCodeTextInputLabel: 'Code du bon de jeu',
  redeemButton: 'Utiliser le bon',
  cancelButton: 'Annuler',
  redeemSuccessMessage: 'Votre bon de jeu a été utilisé.',
  redeemErrorMessage:
    'Votre bon de jeu ne peut pas être utilisé pour le moment. Réessayez plus tard ou contactez le service client si le problème persiste.',
  expiresOnCaption: 'Expire le {{date}}',
  noExpiryDateCaption: "Sans date d'expiration",
  redeemAvailableVoucherButton: 'Utiliser',
  notAllowed: {
    title: 'Promotions indisponibles pour votre compte',
    description:
      "Les bons de jeu ne sont pas disponibles pour vous parce que vous ne pouvez pas recevoir de promotions. N'hésitez pas à contacter le service client si vous avez des questions.",
  },
  voucherStatus: {
    used: 'Utilisé',
    notOrdered: 'Non commandé',
    revoked: 'Retiré',
    revokedAndReawarded: 'Retiré et attribué à nouveau',
    expired: 'Expiré',
  },
}
