export const bankAccount = {
  addBankAccountDescription:
    'Yeni bir banka hesabı eklemek için aşağıdaki bilgileri doldurun. Talebinizi doğru işleyebilmemiz için bilgiler banka kartınızla veya banka ekstrenizle eşleşmelidir.\n\nFormu gönderdikten sonra ekibimiz doğrulamayı başlatır. Bu, sonraki bir adımda yapılır.',
  addBankAccountNote:
    'Hesap sahibinin adı, banka kartındaki veya banka ekstresindeki adla tam olarak aynı olmalıdır. Yanlış bilgiler talebinizi geciktirebilir veya reddedilmesine neden olabilir.',
  ibanTextInputLabel: 'IBAN numarası',
  archiveBankAccountDescription:
    '{{bankAccountNumber}} numaralı banka hesabını kaldırmak üzeresiniz. Neden kaldırmak istediğinizi yazın.',
  reasonTextInputLabel: 'Neden',
  archiveBankAccountButton: 'Banka hesabını kaldır',
  archiveBankAccountSuccessMessage: '{{bankAccountNumber}} numaralı banka hesabı kaldırıldı.',
  archiveMainBankAccountErrorMessage: 'Bu, ana banka hesabınız. Önce başka bir hesabı ana hesabınız yapın.',
  accountHolderNameTextInputLabel: 'Hesap sahibi',
  addBankAccountButton: 'Banka hesabı ekle',
  selectionEmptyStateTitle: 'Şu anda belge gerekmiyor',
  filePickerTitle: 'Banka ekstresi',
  filePickerCaption: 'Bir görsel seçin',
  updateButton: 'Gönder',
  uploadVerificationFileSuccessMessage:
    'Banka hesabı doğrulamanız gönderildi. Belgeleriniz incelenirken lütfen bekleyin.',
  cancelButton: 'İptal et',
  informationText:
    'Banka kartınızın fotoğrafını veya banka kimlik belgesini (RIB) kullanabilirsiniz. Tüm bilgiler açıkça görünmelidir.\r\n\r\nBanka kartınızı kullanıyorsanız CVC numarasını gizleyin.',
  verifyWithBankTitle: 'Bankanızla doğrulayın',
  instantlyVerifiedText: 'Anında doğrulama',
  easyToUseText: 'Kolay kullanım',
  extraSecureText: 'Ekstra güvenli',
  verifyWithBankButton: 'Bankamla doğrula',
  addNewBankAccountTitle: 'Yeni banka hesabı ekleyin',
  addNewBankAccountDescription:
    'Kimliğinizi güvenle onaylayarak yeni bir banka hesabı ekleyin. Bilgilerinizi onaylamak ve hesabı bağlamak için adımları izleyin.',
  addNewBankAccountButton: 'Yeni banka hesabı ekle',
}
