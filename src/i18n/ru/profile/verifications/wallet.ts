export const wallet = {
  selectionEmptyStateTitle: 'Сейчас документы не нужны',
  informationText:
    'Загрузите скриншот своего кошелька PayPal. На нём должны быть видны:\n• Личные данные\n• Имя и фамилия\n• Адрес электронной почты\n• Адрес',
  filePickerTitle: 'Кошелёк',
  filePickerCaption: 'Выберите изображение',
  updateButton: 'Отправить',
} as const
