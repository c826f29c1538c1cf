export const bankAccount = {
  addBankAccountDescription:
    'Aby dodać nowe konto bankowe, podaj poniższe dane. Muszą się zgadzać z danymi na karcie płatniczej lub wyciągu bankowym, abyśmy mogli poprawnie rozpatrzyć Twój wniosek.\n\nGdy wyślesz formularz, nasi pracownicy rozpoczną weryfikację. To kolejny etap.',
  addBankAccountNote:
    'Imię i nazwisko właściciela konta muszą być dokładnie takie same jak na karcie płatniczej lub wyciągu bankowym. Błędne dane mogą opóźnić rozpatrzenie wniosku lub spowodować jego odrzucenie.',
  ibanTextInputLabel: 'Numer IBAN',
  archiveBankAccountDescription:
    'Zamierzasz usunąć konto bankowe {{bankAccountNumber}}. Napisz nam, dlaczego chcesz je usunąć.',
  reasonTextInputLabel: 'Powód',
  archiveBankAccountButton: 'Usuń konto bankowe',
  archiveBankAccountSuccessMessage: 'Konto bankowe {{bankAccountNumber}} zostało usunięte.',
  archiveMainBankAccountErrorMessage: 'To Twoje główne konto bankowe. Najpierw ustaw inne konto jako główne.',
  accountHolderNameTextInputLabel: 'Właściciel konta',
  addBankAccountButton: 'Dodaj konto bankowe',
  selectionEmptyStateTitle: 'Obecnie nie potrzebujemy żadnych dokumentów',
  filePickerTitle: 'Wyciąg bankowy',
  filePickerCaption: 'Wybierz zdjęcie',
  updateButton: 'Wyślij',
  uploadVerificationFileSuccessMessage:
    'Twoje dokumenty do weryfikacji konta bankowego zostały wysłane. Poczekaj, aż je sprawdzimy.',
  cancelButton: 'Anuluj',
  informationText:
    'Możesz użyć zdjęcia karty płatniczej lub zaświadczenia o danych konta bankowego (RIB). Wszystkie informacje muszą być dobrze widoczne.\r\n\r\nJeśli używasz karty płatniczej, zasłoń numer CVC.',
  verifyWithBankTitle: 'Zweryfikuj przez swój bank',
  instantlyVerifiedText: 'Natychmiastowa weryfikacja',
  easyToUseText: 'Łatwa obsługa',
  extraSecureText: 'Dodatkowe bezpieczeństwo',
  verifyWithBankButton: 'Zweryfikuj przez bank',
  addNewBankAccountTitle: 'Dodaj nowe konto bankowe',
  addNewBankAccountDescription:
    'Aby dodać nowe konto bankowe, bezpiecznie potwierdź swoją tożsamość. Wykonaj kolejne kroki, aby potwierdzić dane i połączyć konto.',
  addNewBankAccountButton: 'Dodaj nowe konto bankowe',
}
