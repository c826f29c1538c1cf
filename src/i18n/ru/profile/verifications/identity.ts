import { microblinkVerification } from './microblinkVerification'

export const identity = {
  verificationStatusLabel: 'Статус верификации:',
  verificationEmptyStateTitle: 'Сейчас нам не нужны ваши документы.',
  requiredNoteTitle: 'Нужно подтвердить личность',
  requiredNoteDescription:
    'Подтвердите личность сейчас, чтобы получить доступ к депозитам, выводу средств и всем играм.',
  verifiedNoteTitle: 'Личность подтверждена',
  verifiedNoteDescription: 'Всё в порядке. Ваш аккаунт полностью активен.',
  expiredNoteDescription: 'Ваша личность подтверждена, но срок действия документа с тех пор истёк.',
  verifiedNoteExpirationDate: 'Действует до:',
  declinedNoteTitle: 'Что-то пошло не так',
  declinedNoteDescription:
    'С фото вашего удостоверения личности возникла проблема. Подробности — в письме на вашей почте. Проверьте его и попробуйте ещё раз.',
  declinedNoteSubmittedDate: 'Отправлено:',
  underProgressNoteTitle: 'На проверке',
  underProgressNoteDescription:
    'Мы проверяем ваши документы, обычно это занимает несколько минут. Больше ничего делать не нужно.',
  idFrontMissingNoteDescription: 'Мы проверяем ваши документы. Вы ещё можете отправить фото лицевой стороны.',
  idBackMissingNoteDescription: 'Мы проверяем ваши документы. Вы ещё можете отправить фото обратной стороны.',
  bothMissingNoteDescription: 'Ваша личность подтверждена, но нам ещё нужны фото вашего нового документа.',
  underProgressNoteSubmittedDate: 'Отправлено:',
  verificationStatusCardTitle: 'Статус верификации',
  documentsSubmittedStepTitle: 'Документы отправлены',
  verificationDeclinedStepTitle: 'Верификация отклонена',
  underReviewStepTitle: 'На проверке',
  underReviewStepSubtitle: 'Обычно несколько минут',
  resubmitDocumentsStepTitle: 'Отправьте документы ещё раз',
  fixIssueStepSubtitle: 'Исправьте проблему',
  submittedDateToday: 'Сегодня, {{time}}',
  showVerificationMethods: 'Показать способы верификации',
  hideVerificationMethods: 'Скрыть способы верификации',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Мгновенная проверка',
  easyToUseText: 'Просто в использовании',
  extraSecureText: 'Дополнительная защита',
  verifyWithItsmeButton: 'Подтвердить через itsme®',
  identificationNumberTextInputLabel: 'Номер удостоверения личности',
  expirationDateTextInputLabel: 'Действует до',
  expirationDateTextInputPlaceholder: 'дд.мм.гггг',
  informationText:
    'Подойдёт паспорт, удостоверение личности или карта гражданина. На документе должны быть видны:\n- Фото\n- Полное имя\n- Дата выдачи\n- Срок действия\n- Дата рождения\n- Идентификационный номер\n- Строки MRZ или штрихкод\nВ кадр должны попасть все углы документа, чтобы мы могли убедиться в его подлинности. Если данные есть на обеих сторонах, отправьте фото каждой.',
  idFrontFilePickerTitle: 'Удостоверение личности (лицевая сторона)',
  idFrontFilePickerCaption: 'Выберите изображение',
  idBackFilePickerTitle: 'Удостоверение личности (обратная сторона)',
  idBackFilePickerCaption: 'Выберите изображение',
  updateButton: 'Обновить',
  verificationSuccessMessage: 'Данные для подтверждения личности обновлены.',
  dateSavedMessage: 'Срок действия сохранён.',
  uploadIdentityVerificationDocumentsCardTitle: 'Загрузите документы',
  uploadIdentityVerificationDocumentsCardBody:
    'Чтобы подтвердить личность, безопасно загрузите фото удостоверения личности. Документ должен быть чётким и разборчивым.',
  uploadIdentityVerificationDocumentsCardButton: 'Загрузить документы',
  checkinCardTitle: 'Отсканируйте удостоверение личности',
  checkinCardBody:
    'Чтобы безопасно подтвердить личность, отсканируйте свой актуальный паспорт, удостоверение личности или водительские права. Приготовьте документ и следуйте инструкциям на экране.',
  checkinCardBodyBGC:
    'Отсканируйте бельгийское удостоверение личности или карту гражданина. Если у вас нет ни того, ни другого, попробуйте паспорт.',
  checkinOpenIdScanButton: 'Подтвердить сейчас',
  checkinOpenIdScanAgainButton: 'Подтвердить ещё раз',
  checkinVerifiedNoteDescription: 'Ваши документы подтверждены. Больше ничего делать не нужно.',
  checkinDeclinedNoteDescription:
    'Ваши документы отклонены. Проверьте, действителен ли документ, и попробуйте ещё раз.',
  checkinWaitingForApprovalNoteDescription:
    'Мы проверяем ваши документы, обычно это занимает несколько минут. Если проверка затянется, обратитесь в поддержку.',
  canNotStartCheckinVerificationReason: {
    none: 'Произошла неизвестная ошибка. Попробуйте ещё раз или обратитесь в поддержку.',
    tooManyAttempts: 'Сейчас снова использовать этот способ нельзя. Попробуйте позже или обратитесь в поддержку.',
  },
  checkinVerification: {
    errorStateHeader: 'Не удалось начать верификацию',
    saveCheckinVerificationSuccessMessage: 'Скан вашего документа отправлен и сейчас проверяется.',
    saveCheckinVerificationErrorMessage:
      'При обработке скана документа произошла ошибка. Попробуйте ещё раз или обратитесь в поддержку.',
  },
  veridasCardTitle: 'Отсканируйте удостоверение личности',
  veridasCardBody: 'Чтобы подтвердить личность, отсканируйте удостоверение личности.',
  veridasOpenScanButton: 'Подтвердить сейчас',
  veridasOpenScanAgainButton: 'Подтвердить ещё раз',
  veridasVerifiedNoteDescription: 'Ваши документы подтверждены. Больше ничего делать не нужно.',
  veridasDeclinedNoteDescription:
    'Ваши документы отклонены. Проверьте, действителен ли документ, и попробуйте ещё раз.',
  veridasWaitingForApprovalNoteDescription:
    'Мы проверяем ваши документы, обычно это занимает несколько минут. Если проверка затянется, обратитесь в поддержку.',
  veridasVerification: {
    tokenErrorTitle: 'Не удалось начать верификацию',
    tokenErrorDescription: 'При запуске верификации произошла ошибка. Попробуйте ещё раз или обратитесь в поддержку.',
    processingErrorTitle: 'Не удалось обработать верификацию',
    processingErrorDescription:
      'При обработке верификации произошла ошибка. Попробуйте ещё раз или обратитесь в поддержку.',
    iframeError: 'При сканировании произошла ошибка. Попробуйте ещё раз.',
    processVerificationSuccessMessage: 'Данные для верификации отправлены.',
    maxAttemptsReachedTitle: 'Попытки закончились',
    maxAttemptsReachedDescription:
      'Вы использовали все попытки верификации. Попробуйте позже или обратитесь в поддержку.',
  },
  microblinkVerification,
  microblinkCardTitle: 'Подтверждение личности',
  microblinkCardBody: 'Чтобы подтвердить личность, отсканируйте удостоверение личности.',
  microblinkOpenScanButton: 'Сканировать документ',
  microblinkOpenScanAgainButton: 'Сканировать ещё раз',
  microblinkVerifiedNoteDescription: 'Ваша личность подтверждена.',
  microblinkDeclinedNoteDescription: 'Подтвердить вашу личность не удалось.',
  microblinkWaitingForApprovalNoteDescription: 'Мы проверяем вашу личность.',
} as const
