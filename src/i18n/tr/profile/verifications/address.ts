export const address = {
  verificationStatusLabel: 'Doğrulama durumu:',
  addressLabel: 'Adres',
  verificationEmptyStateTitle: 'Şu anda belge gerekmiyor',
  informationText:
    'Bir fatura (gaz, su veya elektrik), kredi kartı ekstresi ya da banka ekstresi kullanabilirsiniz. Aşağıdakilerin tümü görünmelidir:\n• Düzenlenme tarihi (en fazla 3 ay önce)\n• Ad ve soyadı\n• Ev adresi\nBelgenin gerçek olduğunu görebilmemiz için tüm köşelerinin fotoğrafta olduğundan emin olun.',
  filePickerTitle: 'İkametgâh belgesi',
  filePickerCaption: 'Bir görsel seçin',
  updateButton: 'Gönder',
  uploadVerificationFileSuccessMessage: 'Adres doğrulamanız gönderildi. Belgeleriniz incelenirken lütfen bekleyin.',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Anında doğrulama',
  easyToUseText: 'Kolay kullanım',
  extraSecureText: 'Ekstra güvenli',
  verifyWithItsmeButton: 'itsme® ile doğrula',
  textDivider: 'veya',
  showOtherOptionsButton: 'Diğer doğrulama seçeneklerini göster',
  idin: {
    title: 'Adres doğrulaması',
    description:
      'Adresinizi otomatik olarak doğruluyoruz. Önce bazı kontroller yapar, gerekirse sizi iDIN sayfasına yönlendiririz.',
    currentAddressTitle: 'Mevcut adres',
    verifiedNoteTitle: 'Adres doğrulandı',
    verifiedNoteBody: 'Adresiniz zaten doğrulandı. Başka bir şey yapmanız gerekmiyor.',
    verifyNowButton: 'Şimdi doğrula',
    error: {
      unknown: 'iDIN bağlantısı kurulurken bilinmeyen bir hata oluştu.',
      invalidRegulator: 'iDIN ülkenizde kullanılamıyor. Müşteri hizmetleriyle iletişime geçin.',
      invalidRequestBody: 'İstek geçerli değildi. Tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
      tooManyAttempts:
        'Çok fazla deneme yaptınız. Daha sonra tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
      noVerificationFoundOnRetry: 'Doğrulamanızı bulamadık. Tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
      invalidStateVerification:
        'Doğrulamanızın durumu geçerli değil. Daha sonra tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
      userIsDeceased:
        'Verdiğiniz bilgileri doğrulamamıza izin verilmiyor. Yardım için müşteri hizmetleriyle iletişime geçin.',
      userIsCuratele: 'Yasaya göre bu bilgilere sahip bir kişi hesap açamaz.',
    },
    errorToastMessage:
      'Adresiniz doğrulanırken bir sorun oluştu. Tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
    mismatchNoteTitle: 'Dikkat:',
    mismatchNoteBody:
      'Bizdeki bilgiler iDIN bilgileriyle eşleşmediği için adresinizi doğrulayamadık. Adınızın ve adresinizin doğru olduğundan emin olun. Adresinizi <a>buradan</a> güncelleyebilirsiniz.',
  },
}
