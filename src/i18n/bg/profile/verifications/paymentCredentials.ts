export const paymentCredentials = {
  optionsTitle: 'Опции',
  currentBadge: 'Текуща',
  expiresOnCaption: 'Изтича на {{date}}',
  addPaymentCredentialCardTitle: 'Добавете нова {{credentialType}}',
  addPaymentCredentialCardDescription:
    'Следвайте стъпките, за да потвърдите данните си и да свържете своята {{credentialType}}.',
  addPaymentCredentialButton: 'Добави {{credentialType}}',
  uploadPaymentCredentialDocumentsCardTitle: 'Качете документи',
  uploadPaymentCredentialDocumentsCardDescription:
    'За да потвърдите своята {{credentialType}}, качете нужните документи. Те доказват, че данните Ви за плащане са истински, и защитават профила Ви.',
  uploadPaymentCredentialDocumentsButton: 'Качи документи',
  verifyButton: 'Потвърди',
  addPaymentCredential: {
    cardTitle: 'Добавете нова {{credentialType}}',
    paymentCredentialTypeTextInputLabel: '{{identifierType}}',
    paymentCredentialTypeTextInputPlaceholder: 'Въведете: {{identifierType}}',
    accountHolderTextInputLabel: 'Титуляр',
    accountHolderTextInputPlaceholder: 'Въведете име и фамилия',
    instructionsStep1: 'За да добавите нова {{credentialType}}, попълнете данните по-долу.',
    instructionsStep2:
      'Данните трябва да съвпадат с тези на Вашата {{credentialType}}, за да обработим заявката Ви правилно.',
    instructionsStep3:
      'След като изпратите формуляра, наш служител ще започне верификацията. Тя се прави на по-късен етап.',
    submitButton: 'Изпрати',
    createPaymentCredentialBadRequestType: {
      validationFailed: 'Данните Ви за плащане не бяха добавени. Свържете се с поддръжката.',
      unsupportedCredentialType: 'Този вид данни за плащане не се поддържа.',
      invalidIdentifier: 'Въведените данни не са валидни. Проверете ги и опитайте отново.',
      actionNotAllowed: 'Нямате право да добавите тези данни за плащане. Свържете се с поддръжката.',
    },
  },
  archivePaymentCredential: {
    formSheetTitle: 'Архивирайте своята {{credentialType}}',
    formSheetDescription:
      'Кажете ни защо искате да архивирате своята {{credentialType}}. Мнението Ви ни помага да подобрим услугата си.',
    reasonTextInputPlaceholder: 'Въведете причината',
    archivePaymentCredentialSuccessMessage: 'Вашата {{credentialType}} е архивирана.',
    paymentCredentialErrorType: {
      invalidModelState: 'Данните Ви за плащане не бяха архивирани. Свържете се с поддръжката.',
      credentialNotFound: 'Няма намерени данни за плащане.',
      mainPaymentCredential:
        'Не можете да архивирате тези данни за плащане, защото са основните Ви. Първо задайте други като основни.',
      paymentCredentialTypeDisabled: 'В момента този вид данни за плащане е изключен.',
      paymentCredentialArchived: 'Тези данни за плащане вече са архивирани.',
    },
  },
  uploadDocuments: {
    cardTitle: 'Качете документи',
    submissionGuidelinesNoteTitle: 'Указания за изпращане на документи',
    submissionGuidelinesNoteDescription: {
      bGC: {
        creditCard: '',
        bankAccount:
          'Изпратете RIB удостоверение, документ, който доказва, че банковата сметка е Ваша, или банково извлечение.\n\nИмето Ви и данните на банковата сметка трябва да се виждат.',
        skrill:
          'Изпратете екранна снимка на сметката си в Skrill.\n\nИмето Ви, ID на сметката и имейл адресът Ви трябва да се виждат.',
        neteller:
          'Изпратете екранна снимка на сметката си в Neteller.\n\nИмето Ви, ID на сметката и имейл адресът Ви трябва да се виждат.',
        payPal:
          'Изпратете екранна снимка на данните си за контакт в PayPal.\n\nИмейлът и адресът Ви трябва да се виждат.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      kSA: {
        creditCard:
          'Изпратете снимка на кредитната си карта.\n\nИмето Ви, номерът на картата и срокът на валидност трябва да се виждат.',
        bankAccount: '',
        skrill:
          'Изпратете екранна снимка на сметката си в Skrill.\n\nИмето Ви, ID на сметката и имейл адресът Ви трябва да се виждат.',
        neteller:
          'Изпратете екранна снимка на сметката си в Neteller.\n\nИмето Ви, ID на сметката и имейл адресът Ви трябва да се виждат.',
        payPal: 'Изпратете екранна снимка на профила си в PayPal.\n\nИмейлът и адресът Ви трябва да се виждат.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      dGOJ: {
        creditCard:
          'Изпратете снимка на кредитната си карта.\n\nИмето Ви, номерът на картата и срокът на валидност трябва да се виждат.',
        bankAccount:
          'Изпратете документ, който доказва, че банковата сметка е Ваша.\n\nИмето Ви и номерът на сметката трябва да се виждат.',
        skrill:
          'Изпратете екранна снимка на сметката си в Skrill.\n\nИмето Ви, ID на сметката и имейл адресът Ви трябва да се виждат.',
        neteller:
          'Изпратете екранна снимка на сметката си в Neteller.\n\nИмето Ви, ID на сметката и имейл адресът Ви трябва да се виждат.',
        payPal: 'Изпратете екранна снимка на профила си в PayPal.\n\nИмейлът и адресът Ви трябва да се виждат.',
        paysafeCard: '',
        rapidTransfer: '',
      },
    },
    uploadVerificationDocument: 'Качете документ за верификация',
    confirmButton: 'Качи документи',
    reachtedNumberOfAllowedDocumentsNoteTitle: 'Максимален брой документи',
    reachtedNumberOfAllowedDocumentsNoteDescription:
      'Достигнахте максималния брой документи. Свържете се с поддръжката за съдействие.',
    uploadVerificationFileSuccessMessage: 'Документите за плащане са изпратени. Моля, изчакайте, докато ги проверим.',
    uploadPaymentCredentialVerificationFileBadRequestType: {
      validationFailed:
        'Възникна проблем. Опитайте отново по-късно или се свържете с поддръжката, ако проблемът продължава.',
      credentialNotFound: 'Тези данни за плащане не бяха намерени. Опитайте отново или се свържете с поддръжката.',
      credentialWrongUser:
        'Тези данни за плащане не принадлежат на профила Ви. Опитайте отново или се свържете с поддръжката.',
      mimeTypeNotAllowed: 'Този файлов формат не е позволен.',
      unsupportedDocumentType: 'Този вид документ не се поддържа.',
      credentialArchived: 'Не можете да качвате документи, защото тези данни за плащане са архивирани.',
      uploadNotAllowedForStatus:
        'В момента не можете да качвате документи за тези данни за плащане. Презаредете екрана или се свържете с поддръжката.',
      maxDocumentsReached: 'Достигнахте максималния брой документи.',
      credentialTypeNotEnabled: 'Този вид данни за плащане не е включен. Свържете се с поддръжката.',
    },
  },
  archivePaymentCredentialButton: 'Архивирай {{credentialType}}',
  setMainPaymentCredential: {
    setDefaultButton: 'Задай основна {{credentialType}}',
    successMessage: 'Основните Ви данни за плащане са променени.',
    error: {
      validationFailed:
        'Възникна проблем. Опитайте отново по-късно или се свържете с поддръжката, ако проблемът продължава.',
      userNotFound: 'Основните Ви данни за плащане не бяха зададени. Опитайте отново или се свържете с поддръжката.',
      credentialNotFound:
        'Основните Ви данни за плащане не бяха зададени. Опитайте отново или се свържете с поддръжката.',
      credentialWrongUser:
        'Основните Ви данни за плащане не бяха зададени. Опитайте отново или се свържете с поддръжката.',
      credentialArchived: 'Не можете да зададете архивирани данни за плащане като основни.',
      actionNotAllowed: 'Това действие не е позволено. Свържете се с поддръжката.',
      default: 'Основните Ви данни за плащане не бяха зададени. Опитайте отново или се свържете с поддръжката.',
    },
  },
}
