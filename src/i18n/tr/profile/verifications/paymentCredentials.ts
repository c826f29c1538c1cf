export const paymentCredentials = {
  optionsTitle: 'Seçenekler',
  currentBadge: 'Geçerli',
  expiresOnCaption: 'Son geçerlilik: {{date}}',
  addPaymentCredentialCardTitle: 'Yeni {{credentialType}} ekleyin',
  addPaymentCredentialCardDescription:
    'Yeni {{credentialType}} bilgilerinizi onaylamak ve profilinize bağlamak için adımları izleyin.',
  addPaymentCredentialButton: 'Yeni {{credentialType}} ekle',
  uploadPaymentCredentialDocumentsCardTitle: 'Belge yükleyin',
  uploadPaymentCredentialDocumentsCardDescription:
    'Doğrulanacak {{credentialType}} için gereken belgeleri yükleyin. Bunlar ödeme bilgilerinizin gerçek olduğunu gösterir ve profilinizi korur.',
  uploadPaymentCredentialDocumentsButton: 'Belge yükle',
  verifyButton: 'Doğrula',
  addPaymentCredential: {
    cardTitle: 'Yeni {{credentialType}} ekleyin',
    paymentCredentialTypeTextInputLabel: '{{identifierType}}',
    paymentCredentialTypeTextInputPlaceholder: '{{identifierType}} girin',
    accountHolderTextInputLabel: 'Hesap sahibi',
    accountHolderTextInputPlaceholder: 'Ad ve soyadı girin',
    instructionsStep1: 'Yeni {{credentialType}} eklemek için aşağıdaki bilgileri doldurun.',
    instructionsStep2:
      'Talebinizi doğru işleyebilmemiz için girdikleriniz {{credentialType}} bilgilerinizle eşleşmelidir.',
    instructionsStep3: 'Formu gönderdikten sonra ekibimiz doğrulamayı başlatır. Bu, sonraki bir adımda yapılır.',
    submitButton: 'Gönder',
    createPaymentCredentialBadRequestType: {
      validationFailed: 'Ödeme bilgileriniz eklenemedi. Müşteri hizmetleriyle iletişime geçin.',
      unsupportedCredentialType: 'Bu ödeme bilgisi türü desteklenmiyor.',
      invalidIdentifier: 'Girdiğiniz bilgiler geçerli değil. Kontrol edip tekrar deneyin.',
      actionNotAllowed: 'Bu ödeme bilgilerini ekleyemezsiniz. Müşteri hizmetleriyle iletişime geçin.',
    },
  },
  archivePaymentCredential: {
    formSheetTitle: 'Bu {{credentialType}} arşivlensin mi?',
    formSheetDescription:
      'Bu {{credentialType}} için arşivleme nedeninizi yazın. Geri bildiriminiz hizmetimizi geliştirmemize yardımcı olur.',
    reasonTextInputPlaceholder: 'Nedeni girin',
    archivePaymentCredentialSuccessMessage: 'Seçtiğiniz {{credentialType}} arşivlendi.',
    paymentCredentialErrorType: {
      invalidModelState: 'Ödeme bilgileriniz arşivlenemedi. Müşteri hizmetleriyle iletişime geçin.',
      credentialNotFound: 'Ödeme bilgisi bulunamadı.',
      mainPaymentCredential:
        'Ana ödeme bilgileriniz olduğu için bunları arşivleyemezsiniz. Önce başka bilgileri ana ödeme bilgileriniz yapın.',
      paymentCredentialTypeDisabled: 'Bu ödeme bilgisi türü şu anda devre dışı.',
      paymentCredentialArchived: 'Bu ödeme bilgileri zaten arşivlendi.',
    },
  },
  uploadDocuments: {
    cardTitle: 'Belge yükleyin',
    submissionGuidelinesNoteTitle: 'Belge gönderme kuralları',
    submissionGuidelinesNoteDescription: {
      bGC: {
        creditCard: '',
        bankAccount:
          'Bir RIB belgesi, banka hesabının size ait olduğunu gösteren bir belge veya banka ekstresi gönderin.\n\nAdınızın ve banka hesabı bilgilerinizin göründüğünden emin olun.',
        skrill:
          'Skrill hesabınızın ekran görüntüsünü gönderin.\n\nAdınızın, hesap numaranızın ve e-posta adresinizin göründüğünden emin olun.',
        neteller:
          'Neteller hesabınızın ekran görüntüsünü gönderin.\n\nAdınızın, hesap numaranızın ve e-posta adresinizin göründüğünden emin olun.',
        payPal:
          'PayPal iletişim bilgilerinizin ekran görüntüsünü gönderin.\n\nE-posta adresinizin ve adresinizin göründüğünden emin olun.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      kSA: {
        creditCard:
          'Kredi kartınızın bir görüntüsünü gönderin.\n\nAdınızın, kart numarasının ve son kullanma tarihinin göründüğünden emin olun.',
        bankAccount: '',
        skrill:
          'Skrill hesabınızın ekran görüntüsünü gönderin.\n\nAdınızın, hesap numaranızın ve e-posta adresinizin göründüğünden emin olun.',
        neteller:
          'Neteller hesabınızın ekran görüntüsünü gönderin.\n\nAdınızın, hesap numaranızın ve e-posta adresinizin göründüğünden emin olun.',
        payPal:
          'PayPal profilinizin ekran görüntüsünü gönderin.\n\nE-posta adresinizin ve adresinizin göründüğünden emin olun.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      dGOJ: {
        creditCard:
          'Kredi kartınızın bir görüntüsünü gönderin.\n\nAdınızın, kart numarasının ve son kullanma tarihinin göründüğünden emin olun.',
        bankAccount:
          'Banka hesabının size ait olduğunu gösteren bir belge gönderin.\n\nAdınızın ve hesap numaranızın göründüğünden emin olun.',
        skrill:
          'Skrill hesabınızın ekran görüntüsünü gönderin.\n\nAdınızın, hesap numaranızın ve e-posta adresinizin göründüğünden emin olun.',
        neteller:
          'Neteller hesabınızın ekran görüntüsünü gönderin.\n\nAdınızın, hesap numaranızın ve e-posta adresinizin göründüğünden emin olun.',
        payPal:
          'PayPal profilinizin ekran görüntüsünü gönderin.\n\nE-posta adresinizin ve adresinizin göründüğünden emin olun.',
        paysafeCard: '',
        rapidTransfer: '',
      },
    },
    uploadVerificationDocument: 'Doğrulama belgesi yükle',
    confirmButton: 'Belgeleri yükle',
    reachtedNumberOfAllowedDocumentsNoteTitle: 'Belge sınırına ulaşıldı',
    reachtedNumberOfAllowedDocumentsNoteDescription:
      'Belge sınırına ulaştınız. Çözüm için müşteri hizmetleriyle iletişime geçin.',
    uploadVerificationFileSuccessMessage: 'Ödeme belgeleriniz gönderildi. Belgeler incelenirken lütfen bekleyin.',
    uploadPaymentCredentialVerificationFileBadRequestType: {
      validationFailed:
        'Bir sorun oluştu. Daha sonra tekrar deneyin; sorun devam ederse müşteri hizmetleriyle iletişime geçin.',
      credentialNotFound: 'Bu ödeme bilgileri bulunamadı. Tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
      credentialWrongUser:
        'Bu ödeme bilgileri hesabınıza ait değil. Tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
      mimeTypeNotAllowed: 'Bu dosya biçimine izin verilmiyor.',
      unsupportedDocumentType: 'Bu belge türü desteklenmiyor.',
      credentialArchived: 'Bu ödeme bilgileri arşivlendiği için belge yükleyemezsiniz.',
      uploadNotAllowedForStatus:
        'Şu anda bu ödeme bilgileri için belge yükleyemezsiniz. Bu ekranı yenileyin veya müşteri hizmetleriyle iletişime geçin.',
      maxDocumentsReached: 'Belge sınırına ulaştınız.',
      credentialTypeNotEnabled: 'Bu ödeme bilgisi türü etkin değil. Müşteri hizmetleriyle iletişime geçin.',
    },
  },
  archivePaymentCredentialButton: 'Bu {{credentialType}} arşivlensin',
  setMainPaymentCredential: {
    setDefaultButton: 'Varsayılan {{credentialType}} yap',
    successMessage: 'Ana ödeme bilgileriniz güncellendi.',
    error: {
      validationFailed:
        'Bir sorun oluştu. Daha sonra tekrar deneyin; sorun devam ederse müşteri hizmetleriyle iletişime geçin.',
      userNotFound: 'Ana ödeme bilgileriniz belirlenemedi. Tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
      credentialNotFound:
        'Ana ödeme bilgileriniz belirlenemedi. Tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
      credentialWrongUser:
        'Ana ödeme bilgileriniz belirlenemedi. Tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
      credentialArchived: 'Arşivlenmiş ödeme bilgilerini ana ödeme bilgileriniz yapamazsınız.',
      actionNotAllowed: 'Bu işleme izin verilmiyor. Müşteri hizmetleriyle iletişime geçin.',
      default: 'Ana ödeme bilgileriniz belirlenemedi. Tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
    },
  },
}
