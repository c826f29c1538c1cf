export const withdraw = {
  methodSelectionScreenTitle: 'Para çekme',
  pendingWithdrawalsHeader: 'Bekleyen para çekme talepleri',
  pendingWithdrawalDestinationTitle: 'Hedef: <0>{{destination}}</0>',
  pendingWithdrawalPinCodeTitle: 'PIN kodu: <0>{{pinCode}}</0>',
  pendingWithdrawalCancelButton: 'İptal et',
  cancelPendingWithdrawalSuccessMessage: 'Para çekme talebiniz iptal edildi. {{amount}} bakiyenize geri eklendi.',
  cancelPendingWithdrawalErrorMessage:
    'Para çekme talebiniz iptal edilemedi. Daha sonra tekrar deneyin; sorun devam ederse müşteri hizmetleriyle iletişime geçin.',
  emailNeedsVerificationNoteTitle: 'E-posta adresiniz doğrulanmadı',
  emailNeedsVerificationNoteBody: 'Para çekebilmek için e-posta adresinizi doğrulayın.',
  maxPendingWithdrawalsReachedNoteTitle: 'Bekleyen talep sınırına ulaşıldı',
  maxPendingWithdrawalsReachedNoteBody:
    'Bekleyen para çekme taleplerinde sınıra ulaştınız. Yeni bir talepte bulunmak için bekleyen taleplerinizden birini iptal edin veya birinin işlenmesini bekleyin.',
  withdrawableBalance: 'Çekilebilir bakiye',
  withdrawableBalanceDescription:
    'Şu anda çekebileceğiniz tutar budur. Çekmeden önce çevrimini tamamlamanız gereken para buna dahil değildir.',
  withdrawableBalanceDescriptionKSA:
    'Şu anda çekebileceğiniz tutar budur. Bonus bakiyeniz ve otomatik çekilecek bakiyeniz buna dahil değildir.',
  autoWithdrawableBalance: 'Otomatik çekilecek bakiye',
  autoWithdrawableBalanceDescription:
    'Bakiye limitinizi aşan tutar budur. Her 24 saatte bir aktif ve doğrulanmış banka hesaplarınızdan birine çekilir.',
  withdrawalMethodsTitle: 'Para çekme yöntemleri',
  withdrawalNotAllowedNoteDescription:
    'Şu anda para çekemezsiniz. Bunun bir hata olduğunu düşünüyorsanız müşteri hizmetleriyle iletişime geçin.',
  withdrawalMethod: {
    bankAccount: {
      title: 'Banka hesabı',
      description: 'Para çekme, bankanıza bağlı olarak ortalama 24 saat sürer.',
    },
    casino: {
      title: 'Casino',
      description:
        'Bir casino şubesi seçin. Para çekme talebiniz onaylandığında nakdi hemen oradan alabilirsiniz; bu, banka hesabına çekmekten daha hızlıdır. Nakdi alırken bir kimlik belgesi göstermeniz ve en az 21 yaşında olmanız gerekir.',
    },
    neteller: { title: 'Neteller', description: '' },
    paypal: { title: 'Paypal', description: '' },
    skrill: { title: 'Skrill', description: '' },
    trustly: { title: 'Trustly', description: '' },
    trueLayer: {
      title: 'Anında para çekme',
      description:
        'Anında para çekme yalnızca doğrulanmış banka hesaplarına yapılabilir. Bir günde toplam {{maximumInstantAmount}} tutarından fazlasını çekerseniz işleminiz manuel onay gerektirir.',
    },
    creditCard: { title: 'Kredi kartı', description: '' },
    mock: {
      title: 'Test',
      description: 'Bu bir test yöntemidir. Para aktarılmaz.',
    },
  },
  withdrawalNotAllowedReason: {
    emailNotVerified: 'Para çekmek için e-posta adresinizi doğrulayın.',
    closedLoopCheckBalance:
      'Mevcut bakiyenizin kaynağı: {{lastPaymentMethod}}. Bu yöntemle yatırılan para yalnızca aynı yöntemle çekilebilir.',
    closedLoopCheckMethod:
      'Bu yöntemle yalnızca aynı yöntemle yatırılan para çekilebilir, mevcut bakiyenizin kaynağı ise farklı: {{lastPaymentMethod}}. Parayı o yöntemle çekin veya bu kısıtlamanın olmadığı bir yöntem seçin.',
    userNotOldEnoughToEnterCasino: 'Casinoda para çekmek için en az 21 yaşında olmanız gerekir.',
    bankAccountNotVerified: 'Banka hesabınız doğrulanmadı. Bu hesaptan ilk kez para yatırdığınızda doğrulanacak.',
    identityNotVerified: 'Para çekmek için kimliğinizi doğrulayın.',
    domicileNotVerified: 'Para çekmek için adresinizi doğrulayın.',
    bankAccountMismatch:
      'Bu, ana banka hesabınız değil. Ana banka hesabınızı değiştirin veya müşteri hizmetleriyle iletişime geçin.',
    userIsTestUser: 'Test kullanıcısı olarak giriş yaptınız. Para çekmek için normal bir hesap kullanın.',
    noIbanNumberForUser: 'Henüz bir IBAN eklemediniz. Önce bir banka hesabı ekleyin.',
    userIsUnderInvestigation: 'Hesabınız incelenirken para çekemezsiniz.',
    userIsSuspended: 'Hesabınız askıdayken para çekemezsiniz.',
    maxDailyUsesLimitExceeded: 'Bu yöntemin günlük kullanım sınırına ulaştınız.',
  },
  unknownLastPaymentMethod: 'bilinmeyen bir yöntem',
  amountSelectionScreenTitle: 'Para çekme',
  withdrawalMethodHeader: 'Para çekme yöntemi',
  changeMethodButton: 'Değiştir',
  withdrawalFeeCaption: 'Para çekme ücreti: %{{fee}}',
  dailyUsesCaption: 'Bugün kalan kullanım: {{dailyUsesLeft}}/{{maximumDailyUses}}',
  bankAccountOwnerText: 'Hesap sahibi: {{name}}',
  bankAccountNumberTextInputLabel: 'Banka hesap numarası',
  bankAccountVerificationRequiredNoteTitle: 'Banka hesabı doğrulanmadı',
  bankAccountVerificationRequiredNoteBody:
    'Seçtiğiniz banka hesabı doğrulanmadı. Para çekmeye devam etmek için doğrulayın.',
  verifyBankAccountButton: 'Banka hesabını doğrula',
  addBankAccountButton: 'Banka hesabı ekle',
  paymentCredentialPickerInputLabel: 'Hedef',
  methodSpecificCredentialRequiredNoteTitle: 'Para yatırmanız gerekli',
  methodSpecificCredentialRequiredNoteBody:
    'Para çekmek istediğiniz {{paymentCredentialType}} ile önce bu ödeme yöntemini kullanarak para yatırmanız gerekir.',
  provideMethodSpecificCredentialButton: 'Para yatır',
  credentialVerificationRequiredNoteTitle: 'Doğrulama gerekli',
  credentialVerificationRequiredNoteBody:
    'Seçtiğiniz {{paymentCredentialType}} doğrulanmadı. Para çekmeye devam etmek için doğrulayın.',
  verifyCredentialButton: 'Doğrula: {{paymentCredentialType}}',
  noPaymentCredentialsNoteTitle: 'Ödeme bilgisi bulunamadı',
  noPaymentCredentialsNoteBody: 'Bu ödeme yöntemiyle para çekmek için ödeme bilgilerinizi ekleyin.',
  addPaymentCredentialButton: 'Ödeme bilgisi ekle',
  casinoPickerInputLabel: 'Casino',
  requestWithdrawalHeader: 'Para çekme talebi',
  amountTextInputLabel: 'Tutar',
  amountInputAccessibilityLabel: 'Çekilecek tutar',
  amountValidation: {
    required: 'Çekmek istediğiniz tutarı girin.',
    balance: 'Mevcut çekilebilir bakiyenizden ({{withdrawableCash}}) fazlasını çekemezsiniz.',
    minAmount: 'En az {{amount}} çekebilirsiniz.',
    maxAmount: 'En fazla {{amount}} çekebilirsiniz.',
  },
  processPaymentButton: 'Para çek',
  withdrawalSuccessMessage: 'Bakiyenizden {{amount}} çekildi.',
  withdrawalStartedErrorReason: {
    balanceInsufficient: 'Para çekilemedi: bakiyeniz çok düşük.',
    bankAccountNumberInvalid: 'Para çekilemedi: banka hesap numarası geçerli değil.',
    casinoIdInvalid: 'Para çekilemedi: bu casino geçerli değil. Başka bir casino seçin.',
    dailyWithdrawToWalletLimitExceeded: 'Para çekilemedi: tutar günlük para çekme limitini aşıyor.',
    lessThanMinimumAmount: 'Para çekilemedi: tutar en düşük tutarın altında.',
    moreThanMaximumAmount: 'Para çekilemedi: tutar en yüksek tutarın üzerinde.',
    unknown: 'Para çekilemedi. Daha sonra tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
    withdrawableLimitExceeded: 'Para çekilemedi: tutar çekilebilir bakiyenizden yüksek.',
    withdrawalMethodNotAllowed: 'Para çekilemedi: bu para çekme yöntemini kullanamazsınız.',
    notAllowedByAuthority: 'Para çekilemedi: düzenleyici kurum izin vermiyor.',
    emailNotVerified: 'Para çekilemedi. Para çekmek için e-posta adresinizi doğrulayın.',
    userNotOldEnoughToEnterCasino: 'Para çekilemedi. Casinoda para çekmek için en az 21 yaşında olmanız gerekir.',
    closedLoopCheckBalance:
      'Para çekilemedi. Mevcut bakiyenizin kaynağı: {{lastPaymentMethod}}. Bu yöntemle yatırılan para yalnızca aynı yöntemle çekilebilir.',
    closedLoopCheckMethod:
      'Para çekilemedi. Bu yöntemle yalnızca aynı yöntemle yatırılan para çekilebilir, mevcut bakiyenizin kaynağı ise farklı: {{lastPaymentMethod}}. Parayı o yöntemle çekin veya bu kısıtlamanın olmadığı bir yöntem seçin.',
    bankAccountNotVerified:
      'Para çekilemedi: banka hesabınız doğrulanmadı. Bu hesaptan ilk kez para yatırdığınızda doğrulanacak.',
    identityNotVerified: 'Para çekilemedi. Para çekmek için kimliğinizi doğrulayın.',
    domicileNotVerified: 'Para çekilemedi. Para çekmek için adresinizi doğrulayın.',
    bankAccountMismatch:
      'Para çekilemedi: bu, ana banka hesabınız değil. Ana banka hesabınızı değiştirin veya müşteri hizmetleriyle iletişime geçin.',
    userIsTestUser:
      'Para çekilemedi: test kullanıcısı olarak giriş yaptınız. Para çekmek için normal bir hesap kullanın.',
    noIbanNumberForUser: 'Para çekilemedi: henüz bir IBAN eklemediniz. Önce bir banka hesabı ekleyin.',
    paymentMethodIdMissingEnum: 'Para çekilemedi: bu para çekme yöntemi şu anda desteklenmiyor.',
    withdrawalMethodNotFound: 'Para çekilemedi: bu para çekme yöntemi şu anda kullanılamıyor.',
    fraudAttemptDetected:
      'Para çekme işleminiz dolandırıcılık şüphesiyle durduruldu. Müşteri hizmetleriyle iletişime geçin.',
    userIsUnderInvestigation: 'Para çekilemedi. Hesabınız incelenirken para çekemezsiniz.',
    userIsSuspended: 'Para çekilemedi. Hesabınız askıdayken para çekemezsiniz.',
    dailyWithdrawalLimitExceeded: 'Para çekilemedi: tutar günlük para çekme limitinizi aşıyor.',
    weeklyWithdrawalLimitExceeded: 'Para çekilemedi: tutar haftalık para çekme limitinizi aşıyor.',
    monthlyWithdrawalLimitExceeded: 'Para çekilemedi: tutar aylık para çekme limitinizi aşıyor.',
    dailyUsesPaymentMethodLimitExceeded: 'Para çekilemedi: bu yöntemin günlük kullanım sınırına ulaştınız.',
    initFailed:
      'Para çekme işleminiz başlatılamadı. Daha sonra tekrar deneyin; sorun devam ederse müşteri hizmetleriyle iletişime geçin.',
    paymentCredentialNotVerified: 'Para çekilemedi. Ödeme bilgilerinizi para çekmede kullanabilmek için doğrulayın.',
    invalidPaymentCredential: 'Para çekilemedi: seçtiğiniz ödeme bilgileri geçerli değil.',
    maxPendingWithdrawalsReached:
      'Bekleyen para çekme taleplerinde sınıra ulaştınız. Yeni bir talepte bulunmak için bekleyen taleplerinizden birini iptal edin veya birinin işlenmesini bekleyin.',
    maxPendingWithdrawalsReachedNoCancellation:
      'Bekleyen para çekme taleplerinde sınıra ulaştınız. Bunlardan biri işlendiğinde yeni bir talepte bulunabilirsiniz.',
  },
  completeWithdrawScreenTitle: 'Para çekmeyi tamamla',
  completeWithdrawTitle: 'Para çekme tamamlansın mı?',
  completeWithdrawNoteTitle: 'Dikkat',
  completeWithdrawGenericCancellationTitle: 'Önemli',
  completeWithdrawGenericCancellationDescription:
    'Para çekme talebinde bulunursanız tüm aktif bonuslarınız ve promosyonlarınız iptal edilir.',
  playthroughBonusesLabel: 'Bonuslar',
  depositBonusesLabel: 'Para yatırma bonusları',
  totalPotentialCreditsLostLabel: 'Kaybedilecek olası krediler: <0>{{amount}}</0>',
  confirmWithdrawalButton: 'Para çekmeye devam et',
  completeWithdrawErrorStateHeader: 'Dikkat',
  completeWithdrawUnlimited: '',
  completeWithdrawUpToLabel: 'en fazla <0>{{amount}}</0>',
  keepBenefitsButton: '{{loyaltyProgramName}} avantajlarımı koru',
  completeWithdrawErrorStateInformationText:
    'Aktif promosyonlarınızı yükleyemedik. Para çekerseniz aktif ve kullanılabilir promosyonlarınızın TÜMÜ yine de iptal edilir.',
  completeWithdrawNoteBody:
    'Para çekmeye devam ederseniz aktif ve kullanılabilir tüm {{loyaltyProgramName}} avantajlarınız iptal edilir. Olası kredilerinizden <0>{{amount}}</0> kaybedersiniz.',
  completeWithdrawMonetaryAndNonMonetaryPromotionNoteBody:
    'Para çekmeye devam ederseniz aktif ve kullanılabilir tüm {{loyaltyProgramName}} avantajlarınız iptal edilir. Olası kredilerinizden <0>{{amount}}</0> ve {{loyaltyProgramName}} mağazasındaki promosyonlarınızı kaybedersiniz.',
  completeWithdrawNonMonetaryPromotionNoteBody:
    'Para çekmeye devam ederseniz aktif ve kullanılabilir tüm {{loyaltyProgramName}} avantajlarınız iptal edilir. {{loyaltyProgramName}} mağazasındaki promosyonlarınızı artık kullanamazsınız.',
  purchaseKeysLabel: 'Kilidi açılan mağaza ürünleri',
  bankAccountVerificationNotFoundNoteTitle: 'Banka hesabı bulunamadı',
  bankAccountVerificationNotFoundNoteBody:
    "IBAN'ı {{iban}} olan bir banka hesabı bulamadık. Müşteri hizmetleriyle iletişime geçin.",
  missionsLabel: 'Görevler',
  vouchersLabel: 'Hediye çekleri',
  voucherLabel: '{{count}} x hediye çeki ({{amount}})',
  sportsBonusesLabel: 'Spor promosyonları',
}
