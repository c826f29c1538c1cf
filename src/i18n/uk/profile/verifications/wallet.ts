export const wallet = {
  selectionEmptyStateTitle: 'Зараз документи не потрібні',
  informationText:
    'Завантажте знімок екрана свого гаманця PayPal. Має бути видно все з переліченого:\n• особисті дані\n• ім’я та прізвище\n• адресу електронної пошти\n• адресу',
  filePickerTitle: 'Гаманець',
  filePickerCaption: 'Виберіть зображення',
  updateButton: 'Надіслати',
}
