import { microblinkVerification } from './microblinkVerification'

export const identity = {
  verificationStatusLabel: 'Doğrulama durumu:',
  verificationEmptyStateTitle: 'Şu anda sizden belge istemiyoruz.',
  requiredNoteTitle: 'Kimlik doğrulaması gerekli',
  requiredNoteDescription: 'Para yatırmak, para çekmek ve tüm oyunlara erişmek için kimliğinizi şimdi doğrulayın.',
  verifiedNoteTitle: 'Kimlik doğrulandı',
  verifiedNoteDescription: 'Her şey tamam. Hesabınız tamamen aktif.',
  expiredNoteDescription: 'Kimliğiniz doğrulandı, ancak belgenizin süresi o zamandan beri doldu.',
  verifiedNoteExpirationDate: 'Son geçerlilik tarihi:',
  declinedNoteTitle: 'Bir sorun oluştu',
  declinedNoteDescription:
    'Kimlik kartınızın fotoğrafında bir sorun var. Ayrıntılar için e-postanıza bakın ve tekrar deneyin.',
  declinedNoteSubmittedDate: 'Gönderildi:',
  underProgressNoteTitle: 'İnceleniyor',
  underProgressNoteDescription:
    'Belgelerinizi inceliyoruz, bu genellikle birkaç dakika sürer. Başka bir şey yapmanız gerekmiyor.',
  idFrontMissingNoteDescription: 'Belgelerinizi inceliyoruz. Ön yüzün fotoğrafını hâlâ gönderebilirsiniz.',
  idBackMissingNoteDescription: 'Belgelerinizi inceliyoruz. Arka yüzün fotoğrafını hâlâ gönderebilirsiniz.',
  underProgressNoteSubmittedDate: 'Gönderildi:',
  verificationStatusCardTitle: 'Doğrulama durumu',
  documentsSubmittedStepTitle: 'Belgeler gönderildi',
  verificationDeclinedStepTitle: 'Doğrulama reddedildi',
  underReviewStepTitle: 'İnceleniyor',
  underReviewStepSubtitle: 'Genellikle birkaç dakika',
  resubmitDocumentsStepTitle: 'Belgelerinizi tekrar gönderin',
  fixIssueStepSubtitle: 'Sorunu giderin',
  submittedDateToday: 'Bugün - {{time}}',
  showVerificationMethods: 'Doğrulama yöntemlerini göster',
  hideVerificationMethods: 'Doğrulama yöntemlerini gizle',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Anında doğrulama',
  easyToUseText: 'Kolay kullanım',
  extraSecureText: 'Ekstra güvenli',
  verifyWithItsmeButton: 'itsme® ile doğrula',
  identificationNumberTextInputLabel: 'Kimlik kartı numarası',
  expirationDateTextInputLabel: 'Son geçerlilik tarihi',
  expirationDateTextInputPlaceholder: 'gg.aa.yyyy',
  informationText:
    'Belgeniz pasaport, kimlik kartı veya vatandaşlık kartı olabilir. Aşağıdakilerin tümü görünmelidir:\n- Fotoğraf\n- Ad ve soyadı\n- Düzenlenme tarihi\n- Son geçerlilik tarihi\n- Doğum tarihi\n- Kimlik numarası\n- MRZ satırları veya barkod\nKartın gerçek olduğunu onaylayabilmemiz için tüm köşeleri fotoğrafta olsun. İki yüzünde de bilgi varsa her yüzün fotoğrafını gönderin.',
  idFrontFilePickerTitle: 'Kimlik kartı (ön yüz)',
  idFrontFilePickerCaption: 'Bir görsel seçin',
  idBackFilePickerTitle: 'Kimlik kartı (arka yüz)',
  idBackFilePickerCaption: 'Bir görsel seçin',
  updateButton: 'Güncelle',
  verificationSuccessMessage: 'Kimlik doğrulamanız güncellendi.',
  dateSavedMessage: 'Son geçerlilik tarihi kaydedildi.',
  uploadIdentityVerificationDocumentsCardTitle: 'Belgelerinizi yükleyin',
  uploadIdentityVerificationDocumentsCardBody:
    'Kimlik kartınızın fotoğrafını güvenle yükleyerek kimliğinizi doğrulayın. Belgenin net ve okunaklı olduğundan emin olun.',
  uploadIdentityVerificationDocumentsCardButton: 'Belge yükleyerek doğrula',
  checkinCardTitle: 'Kimlik belgelerinizi tarayın',
  checkinCardBody:
    'En yeni pasaportunuzu, kimlik kartınızı veya sürücü belgenizi tarayarak kimliğinizi güvenle doğrulayın. Belgenizi hazır bulundurun ve ekrandaki adımları izleyin.',
  checkinCardBodyBGC:
    'Belçika kimlik kartınızı veya vatandaşlık kartınızı tarayın. İkisi de yoksa pasaportunuzu deneyin.',
  checkinOpenIdScanButton: 'Şimdi doğrula',
  checkinOpenIdScanAgainButton: 'Tekrar doğrula',
  checkinVerifiedNoteDescription: 'Belgeleriniz doğrulandı. Başka bir şey yapmanız gerekmiyor.',
  checkinDeclinedNoteDescription: 'Belgeleriniz reddedildi. Belgenizin geçerli olduğundan emin olun ve tekrar deneyin.',
  checkinWaitingForApprovalNoteDescription:
    'Belgelerinizi inceliyoruz, bu genellikle birkaç dakika sürer. Daha uzun sürerse müşteri hizmetleriyle iletişime geçin.',
  canNotStartCheckinVerificationReason: {
    none: 'Bilinmeyen bir hata oluştu. Tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
    tooManyAttempts:
      'Bu yöntemi şu anda tekrar kullanamazsınız. Daha sonra tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
  },
  checkinVerification: {
    errorStateHeader: 'Doğrulama başlatılamadı',
    saveCheckinVerificationSuccessMessage: 'Kimlik taramanız gönderildi ve şimdi inceleniyor.',
    saveCheckinVerificationErrorMessage:
      'Belgenizin taraması işlenirken bir sorun oluştu. Tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
  },
  veridasCardTitle: 'Kimlik belgelerinizi tarayın',
  veridasCardBody: 'Kimlik belgenizi tarayarak kimliğinizi doğrulayın.',
  veridasOpenScanButton: 'Şimdi doğrula',
  veridasOpenScanAgainButton: 'Tekrar doğrula',
  veridasVerifiedNoteDescription: 'Belgeleriniz doğrulandı. Başka bir şey yapmanız gerekmiyor.',
  veridasDeclinedNoteDescription: 'Belgeleriniz reddedildi. Belgenizin geçerli olduğundan emin olun ve tekrar deneyin.',
  veridasWaitingForApprovalNoteDescription:
    'Belgelerinizi inceliyoruz, bu genellikle birkaç dakika sürer. Daha uzun sürerse müşteri hizmetleriyle iletişime geçin.',
  veridasVerification: {
    tokenErrorTitle: 'Doğrulama başlatılamadı',
    tokenErrorDescription:
      'Doğrulama başlatılırken bir sorun oluştu. Tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
    processingErrorTitle: 'Doğrulama işlenemedi',
    processingErrorDescription:
      'Doğrulama işlenirken bir sorun oluştu. Tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
    iframeError: 'Tarama sırasında bir sorun oluştu. Tekrar deneyin.',
    processVerificationSuccessMessage: 'Doğrulamanız gönderildi.',
    maxAttemptsReachedTitle: 'Deneme sınırına ulaştınız',
    maxAttemptsReachedDescription:
      'Doğrulama denemesi sınırına ulaştınız. Daha sonra tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
  },
  microblinkVerification,
  microblinkCardTitle: 'Kimlik doğrulaması',
  microblinkCardBody: 'Profilinizi doğrulamak için kimlik belgenizi tarayın.',
  microblinkOpenScanButton: 'Belgeyi tara',
  microblinkOpenScanAgainButton: 'Tekrar tara',
  microblinkVerifiedNoteDescription: 'Kimliğiniz doğrulandı.',
  microblinkDeclinedNoteDescription: 'Kimlik doğrulamanız reddedildi.',
  microblinkWaitingForApprovalNoteDescription: 'Kimliğinizi kontrol ediyoruz.',
}
