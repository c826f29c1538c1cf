export const financial = {
  verificationStatusLabel: 'Doğrulama durumu:',
  informationHeader: 'Vergi tahakkukumu nasıl indiririm?',
  informationDescription:
    'Hollanda vergi dairesinden alınan kesinleşmiş gelir vergisi tahakkukunuzu ("Definitieve aanslag") yükleyin. Yalnızca bu belgeyi kabul ediyoruz. Bu belgede adınız, geliriniz ve verginiz yer alır. Gelirinizin kaynağını bilmemiz gerekmez. Ekibimiz belgenizi neredeyse anında, en geç 1-2 iş günü içinde inceler.',
  updateButton: 'Gönder',
  watchVideoButton: 'Videoyu izle',
  uploadVerificationFileSuccessMessage: 'Mali doğrulamanız gönderildi. Belgeleriniz incelenirken lütfen bekleyin.',
  uploadTitle: 'Mali belgeleri yükleyin',
  filePickerTitle: 'Mali doğrulama',
  filePickerCaption: 'Bir görsel seçin',
  errorStateHeader: 'Doğrulama videosu yüklenemedi',
  errorStateInformationText:
    'Doğrulama videosu yüklenirken bir sorun oluştu. Daha sonra tekrar deneyin; sorun devam ederse müşteri hizmetleriyle iletişime geçin.',
  pageInfo: 'Vergi tahakkukunuz zaten var mı? <a>Buradan yükleyin</a>.',
  step1: {
    title: "1. adım: Mijn Belastingdienst'e giriş yapın",
    item1: 'Web sitesine gidin: ',
    item2: 'DigiD ile giriş yapın.',
  },
  step2: {
    title: '2. adım: Gelir vergisi beyannamenizi açın',
    item1:
      'Üstteki menüden "Belastingzaken" (vergi işlemleri), ardından "Inkomstenbelasting" (gelir vergisi) seçeneğini seçin. Bu genellikle ilk seçenektir.',
    item2: 'Kesinleşmiş tahakkuku olan yıla dokunun. Her zaman en yeni sürümü seçin.',
  },
  step3: {
    title: '3. adım: Kesinleşmiş gelir vergisi tahakkukunuzu indirin',
    item1:
      'O yıla ait, göndereni "Belastingdienst" olan "Definitieve aanslag" (kesinleşmiş vergi tahakkuku) belgesini seçin.',
    item2:
      'Yeni bir sayfa açılır. Dosya adına tekrar dokunun ve belgeyi kaydedin. Telefonda belgeyi paylaşın ve dosyalarınıza kaydedin.',
    item3: 'Belgeyi bu sayfanın altından yükleyin.',
  },
  noteCannotUploadTitle: 'Belge yüklenemiyor',
  cannotUploadUntilErrorMessage:
    'Şu nedenle belge yükleyemezsiniz: {{reason}} {{date}} tarihinden sonra yeni bir belgeyle tekrar deneyin.',
  cannotUploadErrorMessage: 'Şu nedenle bu belgeyi yükleyemezsiniz: {{reason}}',
  reasonNotAllowedToUpload: {
    none: 'Bir hata oluştu. Daha sonra tekrar deneyin.',
    noUploadNeeded: 'Şu anda belge gerekmiyor.',
    cooldownNotPassed: 'Bekleme süresi henüz bitmedi.',
    verificationTypeNotEnabled: 'Bu doğrulama türü etkin değil.',
    userVerificationStatusInvalid: 'Doğrulamanızın durumu belge yüklemeye izin vermiyor.',
    uploadVerificationFileDataInvalid: 'Dosya geçerli değil.',
    verificationFileTypeNotAllowed: 'Bu dosya türüne izin verilmiyor.',
    mimeTypeNotAllowed: 'Bu dosya biçimine izin verilmiyor.',
    maxAmountOfDocumentsReached: 'Belge sınırına ulaştınız.',
  },
  noteTitle: 'Dikkat:',
  noteDescription: 'Kayıtlı gelir belgesini veya gönderilmiş vergi beyannamesini kabul edemeyiz.',
}
