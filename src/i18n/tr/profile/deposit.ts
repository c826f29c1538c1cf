import { depositBonus } from './depositBonus'
import { depositStartedErrorReason } from './depositStartedErrorReason'
import { paymentMethod } from './paymentMethod'

const storedDetails =
  'Tek tıkla ödemeyi etkinleştirdiğinizde ödeme bilgileriniz güvenle saklanır ve sonraki seferlerde tek tıkla para yatırırsınız. Bu işlemlerde tekrar kimlik doğrulaması gerekmez.'
const ownAccount =
  'Tek tıkla para yatırırken kendi banka hesabınızı kullanmak sizin sorumluluğunuzdadır. Para yalnızca aynı hesaba çekilebilir.'

export const deposit = {
  usePreviousCardCheckboxInputLabel: 'Önceki banka hesabımı kullan',
  methodSelectionScreenTitle: 'Para yatırma',
  lastDepositMethodHeader: 'Son para yatırma yöntemi',
  quickDepositButton: 'Hızlı para yatır',
  editAmountButtonAccessibilityLabel: 'Yatırılacak tutarı düzenle',
  depositLimitReachedNoteDescription: 'Para yatırma limitinize ulaştınız.',
  depositLimitReachedNoteButton: 'Limitlerinizi görün',
  depositLimitReachedWithAmountNoteDescription:
    'Para yatırma limitinize ulaştınız. {{dateTime}} tarihinden itibaren {{amount}} yatırabilirsiniz.',
  depositNotAllowedNoteDescription:
    'Şu anda para yatıramazsınız. Bunun bir hata olduğunu düşünüyorsanız müşteri hizmetleriyle iletişime geçin.',
  depositNotAllowedNoteButton: 'Bize ulaş',
  netDepositLimitReachedNoteDescription: 'Net para yatırma limitinize ulaştınız.',
  netDepositLimitReachedNoteButton: 'Limitlerinizi görün',
  balanceLimitReachedNoteDescription: 'Bakiye limitinize ulaştınız.',
  balanceLimitReachedNoteButton: 'Bakiye limitini değiştir',
  balanceLimitReachedNoteDescriptionBlocksPlay:
    'Bakiye limitinize ulaştınız. Oynamaya devam etmek için para çekme talebinde bulunmanız gerekir.',
  balanceLimitReachedNoteButtonBlocksPlay: 'Para çek',
  netDepositLimitInfo: {
    header: 'Net para yatırma limiti',
    errorStateHeader: 'Net para yatırma limiti yüklenemedi',
    errorStateInformationText:
      'Net para yatırma limiti yüklenirken bir sorun oluştu. Daha sonra tekrar deneyin; sorun devam ederse müşteri hizmetleriyle iletişime geçin.',
  },
  paymentMethod,
  depositNotAllowedReason: {
    closedLoopCheckBalance:
      'Mevcut bakiyeniz kapalı döngü kısıtlaması olan bir yöntemden geliyor: {{lastPaymentMethod}}. Bu yöntemle para yatırmaya devam edin veya önce parayı çekin.',
    closedLoopCheckMethod:
      'Bu yöntemin kapalı döngü kısıtlaması var, mevcut bakiyenizin kaynağı ise farklı: {{lastPaymentMethod}}. Önce parayı çekin veya bu kısıtlamanın olmadığı bir yöntem seçin.',
    mainAccountNotConfigured: 'Ana banka hesabınız belirlenmemiş. Ayarlarınızı kontrol edin.',
    dailyUsesPaymentMethodLimitExceeded: 'Bu yöntemin günlük kullanım sınırına ulaştınız.',
    mainAccountNotVerified:
      'Ana banka hesabınız doğrulanmadı. Doğrulamak için ilk para yatırma işleminizi iDEAL ile yapın.',
  },
  unknownLastPaymentMethod: 'bilinmeyen bir yöntem',
  amountSelectionScreenTitle: 'Tutar seçin',
  methodDepositHeader: '{{methodName}} ile para yatırma',
  paymentMethodHeader: 'Ödeme yöntemi',
  changeMethodButton: 'Yöntemi değiştir',
  otherDepositMethodsHeader: 'Diğer para yatırma yöntemleri',
  oneClickDepositHeader: 'Tek tıkla para yatırma',
  fastAndEasyStamp: 'Hızlı ve kolay',
  preferDepositingInPersonLabel: 'Parayı şubede yatırmak ister misiniz?',
  findACasinoLink: 'Casino bul',
  amountInput: {
    inputAccessibilityLabel: 'Yatırılacak tutar',
    decreaseAmountAccessibilityLabel: 'Tutarı azalt',
    increaseAmountAccessibilityLabel: 'Tutarı artır',
  },
  codeTextInputLabel: 'Kod',
  verificationCodeTextInputLabel: 'Doğrulama kodu',
  walletIdTextInputLabel: 'Cüzdan numarası',
  amountHeader: 'Tutar',
  spainStaticBankTransfer: {
    recipientLabel: 'Alıcı',
    ibanLabel: 'IBAN (banka hesap numarası)',
    copySuccess: '{{text}} panoya kopyalandı.',
    copyError: 'Panoya kopyalanamadı.',
    descriptionLabel: 'Açıklama',
    bankTransferDetailsHeader: 'Banka havalesi bilgileri',
    transferInstructions: 'İstediğiniz tutarı banka hesabınızdan şu hesaba gönderin:',
    copyButtonAccessibilityLabel: 'Panoya kopyala: {{label}}',
    noteTitle: 'Not:',
    noteUsername:
      'Havaleyi daha hızlı işleyebilmemiz için açıklamaya <b>kullanıcı adınızı</b> ve <b>kimlik numaranızı</b> yazın.',
    noteMinimumAmount: 'Banka havalesi için en düşük tutar <b>€10</b>.',
    noteNotInstant: 'Para bakiyenize anında geçmez. Hafta içi gelen havaleler ertesi gün eklenir.',
    noteWeekends: 'Hafta sonu veya tatil günlerinde yapılan havaleler bir sonraki iş günü eklenir.',
    noteOwnAccount: 'Başkasına ait bir yöntemle ödeme yaparsanız hesabınız engellenir.',
    depositLimitLeftRowLabel: 'Kalan {{period, lowercase}} para yatırma limitiniz',
  },
  amountPlaceholder: 'Tutar',
  depositButton: 'Para yatır',
  amountValidation: {
    required: 'Yatırmak istediğiniz tutarı seçin',
    minimumDepositAmount: 'En az {{amount}} yatırabilirsiniz',
    depositLimit:
      'Mevcut {{period}} para yatırma limitinizle en fazla {{amount}} yatırabilirsiniz. <a>Para yatırma limitinizi değiştirin</a>',
    netDepositLimit: 'Mevcut {{period}} net para yatırma limitinizle en fazla {{amount}} yatırabilirsiniz',
    balanceLimit: 'Bakiye limitinize ulaşmadan önce en fazla {{amount}} yatırabilirsiniz',
    maximumDepositAmount: 'En fazla {{amount}} yatırabilirsiniz',
  },
  depositStartedErrorReason,
  bankAccountVerificationRequiredNoteTitle: 'Banka hesabı doğrulaması gerekli',
  bankAccountVerificationRequiredNoteBody:
    'Seçtiğiniz banka hesabı henüz doğrulanmadı. Tek tıkla ödeme yapmak için doğrulayın.',
  verifyBankAccountButton: 'Şimdi doğrula',
  depositNotAllowedTitle: 'Para yatırılamadı',
  bankAccountUnverifiedConfirmButton: 'Banka hesabımı doğrula',
  paymentCredentialsUnverifiedConfirmButton: 'Ödeme bilgilerimi kontrol et',
  bankAccountUnverifiedCancelButton: 'İptal et',
  processOneClickPaymentButton: 'Tek tıkla para yatır',
  activateOneClickButton: 'Tek tıkla ödemeyi etkinleştir',
  makeFirstDepositButton: 'İlk kez para yatır',
  oneClickPaymentHeader: 'Tek tıkla ödeme',
  oneClickPaymentInfoButtonAccessibilityLabel: 'Tek tıkla ödeme hakkında bilgi',
  oneClickPaymentInfoSheetBody: storedDetails,
  oneClickPaymentInfoSheetActiveBody:
    'Ödeme bilgileriniz, tekrar kimlik doğrulaması gerekmeden tek tıkla ödeme yapabilmeniz için güvenle saklanır. <b>Dikkat:</b> para kendi banka hesabınızdan yatırılmalıdır. Güvenliğiniz için para yalnızca aynı hesaba çekilebilir.',
  chooseAccountHeader: 'Hesap seçin',
  bankAccountNumberTextInputLabel: 'Banka hesap numarası',
  otherBankAccountLabel: 'Başka bir banka hesabı',
  activateOneClickErrorMessage:
    'Bu yöntemin kapalı döngü kısıtlaması olduğu için şu anda yeni ödeme bilgisi ekleyemezsiniz. Tekrar kullanmak için tek tıkla ödemeyi yeniden etkinleştirin.',
  activateOneClickNoteTitle: 'Dikkat',
  oneClickOwnAccountNoteBody: ownAccount,
  oneClickNewAccountNoteBody: 'Yeni banka hesabınız için tek tıkla ödemeyi yeniden etkinleştirmeniz gerekir.',
  oneClickDetailsKeptLabel: 'Ödeme bilgileriniz tek tıkla para yatırmanız için saklanır.',
  oneClickNoteBody: `${storedDetails} <b>Dikkat:</b> ${ownAccount}`,
  depositBonus,
  bonusSelectionScreenTitle: 'Bonuslar',
  header: 'Hesabınıza para yatırın',
}
