import { microblinkVerification } from './microblinkVerification'

export const identity = {
  verificationStatusLabel: 'Статус на верификацията:',
  verificationEmptyStateTitle: 'В момента не са ни нужни документи от Вас.',
  requiredNoteTitle: 'Нужна е верификация на самоличността',
  requiredNoteDescription:
    'Потвърдете самоличността си сега, за да получите достъп до депозити, тегления и всички игри.',
  verifiedNoteTitle: 'Самоличността е потвърдена',
  verifiedNoteDescription: 'Всичко е наред. Профилът Ви е напълно активен.',
  expiredNoteDescription: 'Самоличността Ви е потвърдена, но междувременно документът Ви е изтекъл.',
  verifiedNoteExpirationDate: 'Валидно до:',
  declinedNoteTitle: 'Възникна проблем',
  declinedNoteDescription:
    'Има проблем със снимката на личната Ви карта. Проверете имейла си за подробности и опитайте отново.',
  declinedNoteSubmittedDate: 'Изпратено:',
  underProgressNoteTitle: 'В процес на проверка',
  underProgressNoteDescription:
    'Проверяваме документите Ви, което обикновено отнема няколко минути. Не е нужно да правите нищо друго.',
  idFrontMissingNoteDescription: 'Проверяваме документите Ви. Все още можете да изпратите снимка на лицевата страна.',
  idBackMissingNoteDescription: 'Проверяваме документите Ви. Все още можете да изпратите снимка на гърба.',
  bothMissingNoteDescription: 'Самоличността Ви е потвърдена, но все още ни трябват снимки на новия Ви документ.',
  underProgressNoteSubmittedDate: 'Изпратено:',
  verificationStatusCardTitle: 'Статус на верификацията',
  documentsSubmittedStepTitle: 'Документите са изпратени',
  verificationDeclinedStepTitle: 'Верификацията е отказана',
  underReviewStepTitle: 'В процес на проверка',
  underReviewStepSubtitle: 'Обикновено няколко минути',
  resubmitDocumentsStepTitle: 'Изпратете документите си отново',
  fixIssueStepSubtitle: 'Отстранете проблема',
  submittedDateToday: 'Днес – {{time}}',
  showVerificationMethods: 'Покажи методите за верификация',
  hideVerificationMethods: 'Скрий методите за верификация',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Незабавно потвърждение',
  easyToUseText: 'Лесно за използване',
  extraSecureText: 'Допълнителна сигурност',
  verifyWithItsmeButton: 'Потвърди с itsme®',
  identificationNumberTextInputLabel: 'Номер на личната карта',
  expirationDateTextInputLabel: 'Срок на валидност',
  expirationDateTextInputPlaceholder: 'дд.мм.гггг',
  informationText:
    'Документът Ви може да е паспорт, лична карта или гражданска карта. Всичко изброено трябва да се вижда:\n- Снимка\n- Пълно име\n- Дата на издаване\n- Срок на валидност\n- Дата на раждане\n- Идентификационен номер\n- MRZ редове или баркод\nВсички ъгли на картата трябва да са в кадър, за да потвърдим, че е автентична. Изпратете снимка на всяка страна, ако и двете съдържат информация.',
  idFrontFilePickerTitle: 'Лична карта (лице)',
  idFrontFilePickerCaption: 'Изберете изображение',
  idBackFilePickerTitle: 'Лична карта (гръб)',
  idBackFilePickerCaption: 'Изберете изображение',
  updateButton: 'Актуализирай',
  verificationSuccessMessage: 'Верификацията на самоличността Ви е актуализирана.',
  dateSavedMessage: 'Срокът на валидност е запазен.',
  uploadIdentityVerificationDocumentsCardTitle: 'Качете документите си',
  uploadIdentityVerificationDocumentsCardBody:
    'Потвърдете самоличността си, като качите по сигурен начин снимка на личната си карта. Документът трябва да е ясен и четлив.',
  uploadIdentityVerificationDocumentsCardButton: 'Потвърди с качване',
  checkinCardTitle: 'Сканирайте документите си за самоличност',
  checkinCardBody:
    'Потвърдете самоличността си по сигурен начин, като сканирате най-новия си паспорт, лична карта или шофьорска книжка. Подгответе документа си и следвайте стъпките на екрана.',
  checkinCardBodyBGC:
    'Сканирайте белгийската си лична карта или гражданска карта. Ако нямате нито една от двете, опитайте с паспорта си.',
  checkinOpenIdScanButton: 'Потвърди сега',
  checkinOpenIdScanAgainButton: 'Потвърди отново',
  checkinVerifiedNoteDescription: 'Документите Ви са потвърдени. Не е нужно да правите нищо друго.',
  checkinDeclinedNoteDescription:
    'Документите Ви са отказани. Проверете дали документът Ви е валиден и опитайте отново.',
  checkinWaitingForApprovalNoteDescription:
    'Проверяваме документите Ви, което обикновено отнема няколко минути. Свържете се с поддръжката, ако отнеме повече.',
  canNotStartCheckinVerificationReason: {
    none: 'Възникна неизвестен проблем. Опитайте отново или се свържете с поддръжката.',
    tooManyAttempts:
      'В момента не можете да използвате този метод отново. Опитайте по-късно или се свържете с поддръжката.',
  },
  checkinVerification: {
    errorStateHeader: 'Верификацията не започна',
    saveCheckinVerificationSuccessMessage: 'Сканираният документ е изпратен и се проверява.',
    saveCheckinVerificationErrorMessage:
      'Възникна проблем при обработката на сканирания документ. Опитайте отново или се свържете с поддръжката.',
  },
  veridasCardTitle: 'Сканирайте документите си за самоличност',
  veridasCardBody: 'Потвърдете самоличността си, като сканирате документа си за самоличност.',
  veridasOpenScanButton: 'Потвърди сега',
  veridasOpenScanAgainButton: 'Потвърди отново',
  veridasVerifiedNoteDescription: 'Документите Ви са потвърдени. Не е нужно да правите нищо друго.',
  veridasDeclinedNoteDescription:
    'Документите Ви са отказани. Проверете дали документът Ви е валиден и опитайте отново.',
  veridasWaitingForApprovalNoteDescription:
    'Проверяваме документите Ви, което обикновено отнема няколко минути. Свържете се с поддръжката, ако отнеме повече.',
  veridasVerification: {
    tokenErrorTitle: 'Верификацията не започна',
    tokenErrorDescription:
      'Възникна проблем при започването на верификацията. Опитайте отново или се свържете с поддръжката.',
    processingErrorTitle: 'Верификацията не беше обработена',
    processingErrorDescription:
      'Възникна проблем при обработката на верификацията. Опитайте отново или се свържете с поддръжката.',
    iframeError: 'Възникна проблем при сканирането. Опитайте отново.',
    processVerificationSuccessMessage: 'Верификацията Ви е изпратена.',
    maxAttemptsReachedTitle: 'Достигнахте максималния брой опити',
    maxAttemptsReachedDescription:
      'Достигнахте максималния брой опити за верификация. Опитайте отново по-късно или се свържете с поддръжката.',
  },
  microblinkVerification,
  microblinkCardTitle: 'Верификация на самоличността',
  microblinkCardBody: 'Сканирайте документа си за самоличност, за да потвърдите профила си.',
  microblinkOpenScanButton: 'Сканирай документ',
  microblinkOpenScanAgainButton: 'Сканирай отново',
  microblinkVerifiedNoteDescription: 'Самоличността Ви е потвърдена.',
  microblinkDeclinedNoteDescription: 'Верификацията на самоличността Ви е отказана.',
  microblinkWaitingForApprovalNoteDescription: 'Проверяваме самоличността Ви.',
}
