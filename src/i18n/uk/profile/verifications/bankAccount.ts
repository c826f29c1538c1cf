export const bankAccount = {
  addBankAccountDescription:
    'Щоб додати новий банківський рахунок, заповніть поля нижче. Дані мають збігатися з вашою банківською карткою або випискою, щоб ми могли правильно обробити ваш запит.\n\nКоли ви надішлете форму, наші працівники почнуть верифікацію. Це буде наступний крок.',
  addBankAccountNote:
    'Ім’я власника рахунку має бути точно таким, як на банківській картці чи у виписці. Через неправильні дані ваш запит можуть затримати або відхилити.',
  ibanTextInputLabel: 'Номер IBAN',
  archiveBankAccountDescription:
    'Ви збираєтеся видалити банківський рахунок {{bankAccountNumber}}. Розкажіть, чому ви хочете його видалити.',
  reasonTextInputLabel: 'Причина',
  archiveBankAccountButton: 'Видалити рахунок',
  archiveBankAccountSuccessMessage: 'Банківський рахунок {{bankAccountNumber}} видалено.',
  archiveMainBankAccountErrorMessage: 'Це ваш основний банківський рахунок. Спершу зробіть основним інший рахунок.',
  accountHolderNameTextInputLabel: 'Власник рахунку',
  addBankAccountButton: 'Додати рахунок',
  selectionEmptyStateTitle: 'Зараз документи не потрібні',
  filePickerTitle: 'Банківська виписка',
  filePickerCaption: 'Виберіть зображення',
  updateButton: 'Надіслати',
  uploadVerificationFileSuccessMessage:
    'Документи для верифікації банківського рахунку надіслано. Зачекайте, доки ми їх перевіримо.',
  cancelButton: 'Скасувати',
  informationText:
    'Підійде фото вашої банківської картки або банківська довідка з реквізитами (RIB). Усі дані має бути чітко видно.\r\n\r\nЯкщо ви надсилаєте фото картки, закрийте код CVC.',
  verifyWithBankTitle: 'Підтвердьте через свій банк',
  instantlyVerifiedText: 'Миттєве підтвердження',
  easyToUseText: 'Легко користуватися',
  extraSecureText: 'Додатковий захист',
  verifyWithBankButton: 'Підтвердити через банк',
  addNewBankAccountTitle: 'Додайте новий банківський рахунок',
  addNewBankAccountDescription:
    'Щоб додати новий банківський рахунок, безпечно підтвердьте свою особу. Виконайте кілька кроків, щоб підтвердити дані та прив’язати рахунок.',
  addNewBankAccountButton: 'Додати новий рахунок',
}
