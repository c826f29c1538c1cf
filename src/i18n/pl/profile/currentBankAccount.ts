export const currentBankAccount = {
  header: 'Ustaw główne konto bankowe',
  informationText: 'Wybierz konto bankowe, które będzie widoczne jako Twoje konto główne do wpłat i wypłat.',
  addNewBankAccountButton: 'Dodaj nowe konto bankowe',
  confirmationOkayButton: 'OK',
  confirmationCancelButton: 'Anuluj',
  errorStateTitle: 'Nie udało się wczytać kont bankowych',
  errorStateInformationText:
    'Wystąpił błąd podczas wczytywania kont bankowych. Spróbuj ponownie później, a jeśli problem się powtarza, skontaktuj się z obsługą klienta.',
  errors: {
    invalidIban: 'Ten IBAN jest nieprawidłowy lub pochodzi z nieobsługiwanego kraju.',
    missingBankAccountId: 'Brakuje identyfikatora konta bankowego.',
    invalidAccountHolderName: 'Imię i nazwisko właściciela konta są nieprawidłowe.',
    noUserVerification: 'Brakuje dokumentów do Twojej weryfikacji.',
    missingArchiveReason: 'Brakuje powodu usunięcia konta bankowego.',
    currentBankAccount: 'To już jest Twoje główne konto bankowe.',
  },
  updateMainBankAccountErrorMessage:
    'Wystąpił błąd podczas zmiany konta głównego. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
  updateMainBankAccountSuccessMessage: 'Twoje główne konto bankowe zostało zmienione.',
  addNewBankAccountErrorMessage:
    'Wystąpił błąd podczas dodawania konta bankowego. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
  noteTitle: 'Uwaga: ',
  displayedAsMainNoteBody: 'To konto będzie widoczne jako Twoje konto główne do wpłat i wypłat.',
  depositToConfirmNoteBody:
    'Pierwsza wpłata z tego konta je potwierdza. Na niepotwierdzone konta nie możesz wypłacać pieniędzy.',
  makeDepositButton: 'Dokonaj wpłaty',
  bankAccountNotVerifiedNoteBody:
    'Twoje główne konto bankowe nie jest zweryfikowane. Dokonaj wpłaty z {{iban}}, aby je potwierdzić: przyjmujemy wpłaty tylko z tego numeru IBAN. Chcesz zmienić swoje dane bankowe?',
  visitBankAccountSettingsButton: 'Sprawdź konto bankowe',
  visitPaymentCredentialsButton: 'Sprawdź dane płatnicze',
  confirmationAlertTitle: 'Zmień główne konto bankowe na {{iban}}',
  confirmationAlertDescription:
    'Zamierzasz zmienić swoje główne konto bankowe na <b>{{iban}}</b>. Będzie ono widoczne jako Twoje konto główne do wpłat i wypłat.',
}
