export const bankAccount = {
  addBankAccountDescription:
    'За да добавите нова банкова сметка, попълнете данните по-долу. Те трябва да съвпадат с банковата Ви карта или извлечение, за да обработим заявката Ви правилно.\n\nСлед като изпратите формуляра, наш служител ще започне верификацията. Тя се прави на по-късен етап.',
  addBankAccountNote:
    'Името на титуляря трябва да е точно като на банковата карта или извлечението. Неверни данни могат да забавят заявката Ви или да доведат до отказ.',
  ibanTextInputLabel: 'IBAN номер',
  archiveBankAccountDescription:
    'На път сте да премахнете банковата сметка {{bankAccountNumber}}. Кажете ни защо искате да я премахнете.',
  reasonTextInputLabel: 'Причина',
  archiveBankAccountButton: 'Премахни банкова сметка',
  archiveBankAccountSuccessMessage: 'Банковата сметка {{bankAccountNumber}} е премахната.',
  archiveMainBankAccountErrorMessage: 'Това е основната Ви банкова сметка. Първо направете друга сметка основна.',
  accountHolderNameTextInputLabel: 'Титуляр',
  addBankAccountButton: 'Добави банкова сметка',
  selectionEmptyStateTitle: 'В момента не са нужни документи',
  filePickerTitle: 'Банково извлечение',
  filePickerCaption: 'Изберете изображение',
  updateButton: 'Изпрати',
  uploadVerificationFileSuccessMessage:
    'Документите за верификация на банковата Ви сметка са изпратени. Моля, изчакайте, докато ги проверим.',
  cancelButton: 'Отказ',
  informationText:
    'Можете да използвате снимка на банковата си карта или удостоверение за банкова сметка (RIB). Всички данни трябва да се виждат ясно.\r\n\r\nАко използвате банковата си карта, скрийте CVC кода.',
  verifyWithBankTitle: 'Потвърдете чрез банката си',
  instantlyVerifiedText: 'Незабавно потвърждение',
  easyToUseText: 'Лесно за използване',
  extraSecureText: 'Допълнителна сигурност',
  verifyWithBankButton: 'Потвърди чрез банката',
  addNewBankAccountTitle: 'Добавете нова банкова сметка',
  addNewBankAccountDescription:
    'Добавете нова банкова сметка, като потвърдите самоличността си по сигурен начин. Следвайте стъпките, за да потвърдите данните си и да свържете сметката.',
  addNewBankAccountButton: 'Добави нова банкова сметка',
}
