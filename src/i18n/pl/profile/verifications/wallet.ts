export const wallet = {
  selectionEmptyStateTitle: 'Obecnie nie potrzebujemy żadnych dokumentów',
  informationText:
    'Prześlij zrzut ekranu swojego portfela PayPal. Muszą być na nim widoczne:\n• Dane osobowe\n• Imię i nazwisko\n• Adres e-mail\n• Adres',
  filePickerTitle: 'Portfel',
  filePickerCaption: 'Wybierz zdjęcie',
  updateButton: 'Wyślij',
}
