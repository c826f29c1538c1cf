export const wallet = {
  selectionEmptyStateTitle: 'Şu anda belge gerekmiyor',
  informationText:
    'PayPal cüzdanınızın ekran görüntüsünü yükleyin. Aşağıdakilerin tümü görünmelidir:\n• Kişisel bilgiler\n• Ad ve soyadı\n• E-posta adresi\n• Adres',
  filePickerTitle: 'Cüzdan',
  filePickerCaption: 'Bir görsel seçin',
  updateButton: 'Gönder',
}
