export const paymentCredentials = {
  optionsTitle: 'Параметри',
  currentBadge: 'Основні',
  expiresOnCaption: 'Діє до {{date}}',
  addPaymentCredentialCardTitle: 'Нові платіжні дані: {{credentialType}}',
  addPaymentCredentialCardDescription:
    'Виконайте кілька кроків, щоб підтвердити та прив’язати свої дані ({{credentialType}}).',
  addPaymentCredentialButton: 'Додати: {{credentialType}}',
  uploadPaymentCredentialDocumentsCardTitle: 'Завантажте документи',
  uploadPaymentCredentialDocumentsCardDescription:
    'Щоб підтвердити свої платіжні дані ({{credentialType}}), завантажте потрібні документи. Вони засвідчують справжність ваших платіжних даних і захищають ваш профіль.',
  uploadPaymentCredentialDocumentsButton: 'Завантажити документи',
  verifyButton: 'Підтвердити',
  addPaymentCredential: {
    cardTitle: 'Нові платіжні дані: {{credentialType}}',
    paymentCredentialTypeTextInputLabel: '{{identifierType}}',
    paymentCredentialTypeTextInputPlaceholder: 'Заповніть поле «{{identifierType}}»',
    accountHolderTextInputLabel: 'Власник рахунку',
    accountHolderTextInputPlaceholder: 'Введіть ім’я та прізвище',
    instructionsStep1: 'Щоб додати нові платіжні дані ({{credentialType}}), заповніть поля нижче.',
    instructionsStep2:
      'Введені дані мають збігатися з вашими платіжними даними ({{credentialType}}), щоб ми могли правильно обробити ваш запит.',
    instructionsStep3: 'Коли ви надішлете форму, наші працівники почнуть верифікацію. Це буде наступний крок.',
    submitButton: 'Надіслати',
    createPaymentCredentialBadRequestType: {
      validationFailed: 'Не вдалося додати ваші платіжні дані. Зв’яжіться з підтримкою.',
      unsupportedCredentialType: 'Цей тип платіжних даних не підтримується.',
      invalidIdentifier: 'Введені дані неправильні. Перевірте їх і спробуйте ще раз.',
      actionNotAllowed: 'Вам не дозволено додавати ці платіжні дані. Зв’яжіться з підтримкою.',
    },
  },
  archivePaymentCredential: {
    formSheetTitle: 'Архівувати: {{credentialType}}',
    formSheetDescription:
      'Розкажіть, чому ви хочете архівувати ці дані ({{credentialType}}). Ваш відгук допомагає нам ставати кращими.',
    reasonTextInputPlaceholder: 'Введіть причину',
    archivePaymentCredentialSuccessMessage: 'Ваші платіжні дані ({{credentialType}}) архівовано.',
    paymentCredentialErrorType: {
      invalidModelState: 'Не вдалося архівувати ваші платіжні дані. Зв’яжіться з підтримкою.',
      credentialNotFound: 'Платіжних даних не знайдено.',
      mainPaymentCredential:
        'Ви не можете архівувати ці платіжні дані, бо вони основні. Спершу зробіть основними інші.',
      paymentCredentialTypeDisabled: 'Цей тип платіжних даних зараз вимкнено.',
      paymentCredentialArchived: 'Ці платіжні дані вже архівовано.',
    },
  },
  uploadDocuments: {
    cardTitle: 'Завантажте документи',
    submissionGuidelinesNoteTitle: 'Вимоги до документів',
    submissionGuidelinesNoteDescription: {
      bGC: {
        creditCard: '',
        bankAccount:
          'Надайте довідку RIB, документ, який підтверджує, що банківський рахунок належить вам, або банківську виписку.\n\nПереконайтеся, що видно ваше ім’я та реквізити рахунку.',
        skrill:
          'Надайте знімок екрана свого рахунку Skrill.\n\nПереконайтеся, що видно ваше ім’я, ID рахунку та адресу електронної пошти.',
        neteller:
          'Надайте знімок екрана свого рахунку Neteller.\n\nПереконайтеся, що видно ваше ім’я, ID рахунку та адресу електронної пошти.',
        payPal:
          'Надайте знімок екрана зі своїми контактними даними в PayPal.\n\nПереконайтеся, що видно адресу електронної пошти та домашню адресу.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      kSA: {
        creditCard:
          'Надайте зображення своєї кредитної картки.\n\nПереконайтеся, що видно ваше ім’я, номер картки та термін її дії.',
        bankAccount: '',
        skrill:
          'Надайте знімок екрана свого рахунку Skrill.\n\nПереконайтеся, що видно ваше ім’я, ID рахунку та адресу електронної пошти.',
        neteller:
          'Надайте знімок екрана свого рахунку Neteller.\n\nПереконайтеся, що видно ваше ім’я, ID рахунку та адресу електронної пошти.',
        payPal:
          'Надайте знімок екрана свого профілю PayPal.\n\nПереконайтеся, що видно адресу електронної пошти та домашню адресу.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      dGOJ: {
        creditCard:
          'Надайте зображення своєї кредитної картки.\n\nПереконайтеся, що видно ваше ім’я, номер картки та термін її дії.',
        bankAccount:
          'Надайте документ, який підтверджує, що банківський рахунок належить вам.\n\nПереконайтеся, що видно ваше ім’я та номер рахунку.',
        skrill:
          'Надайте знімок екрана свого рахунку Skrill.\n\nПереконайтеся, що видно ваше ім’я, ID рахунку та адресу електронної пошти.',
        neteller:
          'Надайте знімок екрана свого рахунку Neteller.\n\nПереконайтеся, що видно ваше ім’я, ID рахунку та адресу електронної пошти.',
        payPal:
          'Надайте знімок екрана свого профілю PayPal.\n\nПереконайтеся, що видно адресу електронної пошти та домашню адресу.',
        paysafeCard: '',
        rapidTransfer: '',
      },
    },
    uploadVerificationDocument: 'Завантажити документ для верифікації',
    confirmButton: 'Завантажити документи',
    reachtedNumberOfAllowedDocumentsNoteTitle: 'Максимальна кількість документів',
    reachtedNumberOfAllowedDocumentsNoteDescription:
      'Ви досягли максимальної кількості документів. Щоб розв’язати цю проблему, зв’яжіться з підтримкою.',
    uploadVerificationFileSuccessMessage: 'Документи щодо платіжних даних надіслано. Зачекайте, доки ми їх перевіримо.',
    uploadPaymentCredentialVerificationFileBadRequestType: {
      validationFailed: 'Сталася помилка. Спробуйте пізніше або зв’яжіться з підтримкою, якщо проблема не зникне.',
      credentialNotFound: 'Ці платіжні дані не знайдено. Спробуйте ще раз або зв’яжіться з підтримкою.',
      credentialWrongUser:
        'Ці платіжні дані не належать до вашого акаунта. Спробуйте ще раз або зв’яжіться з підтримкою.',
      mimeTypeNotAllowed: 'Цей формат файлу не дозволено.',
      unsupportedDocumentType: 'Цей тип документа не підтримується.',
      credentialArchived: 'Ви не можете завантажити документи, бо ці платіжні дані архівовано.',
      uploadNotAllowedForStatus:
        'Зараз ви не можете завантажити документи щодо цих платіжних даних. Оновіть цей екран або зв’яжіться з підтримкою.',
      maxDocumentsReached: 'Ви досягли максимальної кількості документів.',
      credentialTypeNotEnabled: 'Цей тип платіжних даних не ввімкнено. Зв’яжіться з підтримкою.',
    },
  },
  archivePaymentCredentialButton: 'Архівувати: {{credentialType}}',
  setMainPaymentCredential: {
    setDefaultButton: 'Зробити основними ({{credentialType}})',
    successMessage: 'Ваші основні платіжні дані змінено.',
    error: {
      validationFailed: 'Сталася помилка. Спробуйте пізніше або зв’яжіться з підтримкою, якщо проблема не зникне.',
      userNotFound: 'Не вдалося змінити основні платіжні дані. Спробуйте ще раз або зв’яжіться з підтримкою.',
      credentialNotFound: 'Не вдалося змінити основні платіжні дані. Спробуйте ще раз або зв’яжіться з підтримкою.',
      credentialWrongUser: 'Не вдалося змінити основні платіжні дані. Спробуйте ще раз або зв’яжіться з підтримкою.',
      credentialArchived: 'Архівовані платіжні дані не можна зробити основними.',
      actionNotAllowed: 'Цю дію не дозволено. Зв’яжіться з підтримкою.',
      default: 'Не вдалося змінити основні платіжні дані. Спробуйте ще раз або зв’яжіться з підтримкою.',
    },
  },
}
