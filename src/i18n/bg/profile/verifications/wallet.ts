export const wallet = {
  selectionEmptyStateTitle: 'В момента не са нужни документи',
  informationText:
    'Качете екранна снимка на портфейла си в PayPal. Всичко изброено трябва да се вижда:\n• Лични данни\n• Име и фамилия\n• Имейл адрес\n• Адрес',
  filePickerTitle: 'Портфейл',
  filePickerCaption: 'Изберете изображение',
  updateButton: 'Изпрати',
}
