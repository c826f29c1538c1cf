export const bankAccount = {
  addBankAccountDescription:
    'Чтобы добавить новый банковский счёт, заполните данные ниже. Они должны совпадать с вашей банковской картой или выпиской, чтобы мы правильно обработали запрос.\n\nКогда вы отправите форму, наши сотрудники начнут проверку. Это произойдёт на одном из следующих шагов.',
  addBankAccountNote:
    'Имя владельца счёта должно в точности совпадать с именем на банковской карте или в выписке. Из-за ошибок в данных запрос может задержаться или быть отклонён.',
  ibanTextInputLabel: 'Номер IBAN',
  archiveBankAccountDescription:
    'Вы удаляете банковский счёт {{bankAccountNumber}}. Расскажите, почему вы хотите его удалить.',
  reasonTextInputLabel: 'Причина',
  archiveBankAccountButton: 'Удалить банковский счёт',
  archiveBankAccountSuccessMessage: 'Банковский счёт {{bankAccountNumber}} удалён.',
  archiveMainBankAccountErrorMessage: 'Это ваш основной банковский счёт. Сначала сделайте основным другой счёт.',
  accountHolderNameTextInputLabel: 'Владелец счёта',
  addBankAccountButton: 'Добавить банковский счёт',
  selectionEmptyStateTitle: 'Сейчас документы не нужны',
  filePickerTitle: 'Банковская выписка',
  filePickerCaption: 'Выберите изображение',
  updateButton: 'Отправить',
  uploadVerificationFileSuccessMessage:
    'Документы для подтверждения банковского счёта отправлены. Подождите, пока мы их проверим.',
  cancelButton: 'Отменить',
  informationText:
    'Подойдёт фото банковской карты или справка о банковских реквизитах (RIB). Все данные должны быть хорошо видны.\r\n\r\nЕсли вы фотографируете карту, закройте код CVC.',
  verifyWithBankTitle: 'Подтверждение через банк',
  instantlyVerifiedText: 'Мгновенная проверка',
  easyToUseText: 'Просто в использовании',
  extraSecureText: 'Дополнительная защита',
  verifyWithBankButton: 'Подтвердить через банк',
  addNewBankAccountTitle: 'Новый банковский счёт',
  addNewBankAccountDescription:
    'Чтобы добавить новый банковский счёт, подтвердите личность безопасным способом. Следуйте инструкциям, чтобы подтвердить данные и привязать счёт.',
  addNewBankAccountButton: 'Добавить новый банковский счёт',
} as const
