export const modals = {
  accountClosed: {
    title: 'Hesabınız kapalı',
    informationText: 'Bu hesapla artık giriş yapamazsınız. Sorularınız varsa müşteri hizmetleriyle iletişime geçin.',
  },
  accountInactive: {
    title: 'Hesabınız aktif değil',
    informationText:
      'Hesabınızı uzun süredir kullanmadınız. Yeniden etkinleştirmek için müşteri hizmetleriyle iletişime geçin.',
  },
  bankAcountVerificationWithBankStatus: {
    successTitle: 'Banka hesabı doğrulandı',
    successBody: 'Banka hesabınız doğrulandı. Artık para çekmek için kullanabilirsiniz.',
    errorTitle: 'Banka hesabı doğrulanmadı',
    truelayerErrorBody:
      'Banka hesabınız doğrulanırken bir sorun oluştu. Daha sonra tekrar deneyin; sorun devam ederse müşteri hizmetleriyle iletişime geçin.',
    verificationFailedErrorBody:
      'Bankanız doğrulamayı onaylamadı. Tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
    notBegunErrorBody: 'Bankanızla devam eden bir doğrulama yok. Hesabınızdan yeni bir doğrulama başlatabilirsiniz.',
  },
  depositStatus: {
    success: {
      title: 'Para yatırıldı',
      informationText: 'Para bakiyenize eklendi.',
      earlierInformationText: 'Bu, önceki para yatırma işleminiz. Yenisi yapılmadı ve onun için bonus kullanılmadı.',
      continuePlaying: 'Oynamaya devam et',
    },
    error: {
      title: 'Para yatırılamadı',
      informationText:
        'Para yatırma işleminiz tamamlanmadı. Tekrar deneyin; sorun devam ederse müşteri hizmetleriyle iletişime geçin.',
      tryAgainButton: 'Tekrar dene',
    },
    pending: {
      title: 'İşlem beklemede',
      informationText: 'Para yatırma işleminiz sürüyor. Tamamlandığında para bakiyenize eklenecek.',
    },
  },
  geoBlocked: {
    title: 'Ülkenizde kullanılamıyor',
    informationText:
      'Bu uygulamayı bulunduğunuz konumdan kullanamazsınız.\n\nÜlke: {{currentCountry}}\nIP adresi: {{ip}}',
  },
  ipBlocked: {
    title: 'Erişim engellendi',
    informationText:
      'Bu uygulamayı mevcut IP adresinizden kullanamazsınız. Bunun bir hata olduğunu düşünüyorsanız müşteri hizmetleriyle iletişime geçin.',
  },
  linkClashingUser: {
    header: 'Zaten bir hesabınız var',
    description:
      'Aynı bilgilere sahip bir hesap bulduk:\n\nE-posta: {{email}}\nTelefon numarası: {{phoneNumber}}\nUlusal kimlik numarası: {{nationalNumber}}\n\nGiriş yönteminizi bu hesaba bağlamak istiyor musunuz?',
    confirmButton: 'Hesapları bağla',
    cancelButton: 'İptal et',
  },
  maintenance: {
    title: 'Birazdan döneceğiz',
    informationText: 'Uygulama üzerinde çalışıyoruz. Kısa bir süre sonra tekrar bakın.',
  },
  needsConsent: {
    title: 'Onayınıza ihtiyacımız var',
    informationText: '{{tenantName}} üzerinde devam edebilmeniz için aşağıdaki konularda yanıtınıza ihtiyacımız var.',
    preferencesTitle: 'Tercihleriniz',
    preferencesDescription: 'Sizinle nasıl iletişim kurabileceğimizi seçin.',
    serviceContractsTitle: 'Şartlar ve sözleşmeler',
    serviceContractsDescription: 'Devam etmek için bu belgeleri okuyup kabul edin.',
    acceptText: '<a>{{contractName}}</a> belgesini okudum ve kabul ediyorum',
    submitButton: 'Onayla',
    cancelButton: 'İptal et',
    needsApprovalErrorMessage: 'Devam etmek için zorunlu tüm maddeleri kabul edin.',
    addPhoneNumberAlertTitle: 'Telefon numaranızı ekleyin',
    addPhoneNumberAlertMessage: 'SMS almak istiyorsunuz ama telefon numaranız henüz bizde yok.',
    addPhoneNumberAlertConfirmButton: 'Telefon numarası ekle',
    addPhoneNumberAlertCancelButton: 'Şimdi değil',
    preferenceName: {
      allSms: "Promosyon SMS'leri almak istiyorum",
      bonusMail: 'En yeni promosyonları ve teklifleri e-postayla almak istiyorum',
      newsLetterMail: 'Haberleri e-postayla almak istiyorum',
      unknown: 'Diğer mesajları almak istiyorum',
    },
    serviceContract: {
      errorStateHeader: 'Sözleşme yüklenemedi',
      errorStateInformationText:
        'Sözleşme yüklenirken bir sorun oluştu. Daha sonra tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
    },
  },
  notAllowedToPlay: {
    title: 'Oynayamazsınız',
    informationText: 'Oynayamazsınız, çünkü {{reason}}.',
    closeButton: 'Kapat',
  },
  popupNotifications: {
    nextButton: 'İleri',
    closeButton: 'Kapat',
    depositButton: 'Para yatır',
    verifyUserIdentityButton: 'Kimliğimi doğrula',
  },
  tooManyRequests: {
    title: 'Çok fazla istek',
    informationText: 'Cihazınız kısa sürede çok fazla istek gönderdi. Devam etmeden önce biraz bekleyin.',
    resumeButton: 'Devam et',
    cooldownTitle: '{{count}} sn sonra devam et',
  },
  unsubscribeEmail: {
    title: 'E\u2011posta aboneliğinden çıkın',
    emailTextInputLabel: 'E-posta adresi',
    emailTextInputPlaceholder: 'E-posta adresinizi girin',
    unsubscribeButton: 'Abonelikten çık',
    cancelButton: 'İptal et',
    unsubscribeEmailSuccessMessage: 'Abonelikten çıktınız.',
    unsubscribeFromNotificationResult: {
      unknownError:
        'Abonelikten çıkarılamadınız. Daha sonra tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
      wrongCodeError: 'Bu bağlantı geçerli değil. En son e-postanızdaki bağlantıyı kullanın.',
      wrongEmailError: 'Mesaj bu e-posta adresine gönderilmemişti.',
    },
  },
}
