export const balanceLimits = {
  setBalanceLimitButton: 'Bakiye limiti belirle',
  header: 'Bakiye limiti',
  changeBalanceLimitLabel: 'Bakiye limitinizi değiştirin',
  errorStateHeader: 'Bakiye limitleriniz yüklenemedi',
  errorStateInformationText:
    'Bakiye limitleriniz yüklenirken bir sorun oluştu. Daha sonra tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
  emptyStateTitle: 'Henüz değişiklik talebiniz yok',
  requestedLimitUpdates: 'Tüm limit değişikliği talepleri',
  informationText:
    'Kontrol sizde olsun.\nEn yüksek bakiyeyi belirleyin.\nBakiye limitinizi aşan para otomatik olarak banka hesabınıza çekilir.',
  informationTextBlocksPlay:
    'Kontrol sizde olsun.\nEn yüksek bakiyeyi belirleyin.\nBakiyeniz bu tutarı aştığında oynamaya devam etmek için para çekme talebinde bulunmanız gerekir.',
  balanceLimitBlocksPlayUpcomingNoteDescription:
    '{{date}} tarihinden itibaren bakiyeniz bakiye limitinizin üzerindeyken oynayamayacaksınız. Limitinizi aşan tutarlar artık otomatik olarak çekilmeyecek, bakiyenizde kalacak.',
  balanceLimit: 'Bakiye limiti',
  amountLeftText: '{{amount}} kaldı',
  cancelLimitButton: 'Kaldır',
  notSetText: 'Belirlenmedi',
  bottomSheetCancelButton: 'İptal et',
  bottomSheetConfirmButton: 'Devam et',
  changeLimitSuccessMessage: 'Limitiniz belirlendi.',
  expiring: 'Bitiş tarihi: {{date}}',
  upcomingLimitUpdateText: 'Bakiye limitiniz {{date}} tarihinde {{amount}} olarak değişecek.',
  changeBalanceLimitBottomSheetTitle: 'Bakiye limitini değiştir',
  cancelBalanceLimitBottomSheetTitle: 'Bakiye limitini kaldır',
  changeBalanceLimitBottomSheetDescription:
    'Bakiye limitinizi {{amount}} olarak değiştirmek istediğinizden emin misiniz?',
  cancelBalanceLimitBottomSheetDescription: 'Bakiye limitinizi kaldırmak istediğinizden emin misiniz?',
  cancelLimitSuccessMessage: 'Limitiniz kaldırıldı.',
  changeLimitErrorMessage:
    'Bakiye limitiniz değiştirilirken bir sorun oluştu. Daha sonra tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
  amountValidation: {
    minAmount: 'Bakiye limiti en az {{amount}} olabilir.',
    maxAmount: 'Bakiye limiti en fazla {{amount}} olabilir.',
    notSameAsCurrent: 'Bu zaten aktif limitiniz. Başka bir tutar girin.',
    required: 'Limitiniz için bir tutar seçin.',
    valid: 'Geçerli bir bakiye limiti girin.',
  },
  permissionsErrorMessage: {
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Yeni bir limit talep etmeden önce sorumlu oyun testinizin bekleme süresinin bitmesini bekleyin.',
    awaitingUpdateCooldownPeriod: 'Yeni bir limit talep etmeden önce bekleme süresinin bitmesini bekleyin.',
    awaitingDeclineCooldownPeriod:
      'Son talebiniz reddedildi. Yeni bir limit talep etmeden önce bekleme süresinin bitmesini bekleyin.',
    referenceNotFound: 'Bir hata oluştu: referans bulunamadı. Müşteri hizmetleriyle iletişime geçin.',
    specialLimitUpdateRequestAlreadyQueued:
      'Limit değişikliği talebiniz zaten işleniyor. Sabrınız için teşekkür ederiz.',
    limitTypeNotEnabled: 'Bu dönem için bakiye limitleri şu anda kullanılamıyor. Başka bir dönem seçin.',
    financialVerificationRequired:
      'Önce mali durumunuzu doğrulayın. Bunu hesap ayarlarınızdaki doğrulamalar bölümünden yapabilirsiniz.',
    periodNotEnabled: 'Bu dönem kullanılamıyor. Limitiniz için başka bir dönem seçin.',
    noChange: 'Bu bakiye limiti, aktif limitinizle veya son talebinizle aynı.',
    noLimitToCancel: 'Bakiye limitiniz değiştirilirken bir hata oluştu. Müşteri hizmetleriyle iletişime geçin.',
    declarationNeeded:
      'Limitinizi değiştirebilmeniz için önce bilgilerinizi kontrol etmemiz gerekiyor. Doğrulama belgelerinizi yükleyin.',
    invalidLimitValue: 'Bu tutar geçerli değil. Başka bir tutar seçin veya müşteri hizmetleriyle iletişime geçin.',
    invalidUserId: 'Bir hata oluştu: kullanıcı hesabınız bulunamadı. Müşteri hizmetleriyle iletişime geçin.',
    invalidModelState: 'Bakiye limitiniz değiştirilirken bir hata oluştu. Müşteri hizmetleriyle iletişime geçin.',
    balanceLimitUnderBalance: 'Bu bakiye limiti mevcut bakiyenizden düşük.',
    userNotVerified: 'Önce kimliğinizi doğrulayın. Bunu profil ayarlarınızdaki doğrulamalar bölümünden yapabilirsiniz.',
    multiLimitUpdateNotEnabled: 'Birden fazla limiti aynı anda değiştiremezsiniz.',
    jointLimitUpdateRequestRejected: 'Aynı talepteki başka bir limit kabul edilmediği için bu limit değiştirilmedi.',
  },
}
