export const paymentCredentials = {
  optionsTitle: 'Opcje',
  currentBadge: 'Główne',
  expiresOnCaption: 'Data ważności: {{date}}',
  addPaymentCredentialCardTitle: 'Dodaj nowe dane: {{credentialType}}',
  addPaymentCredentialCardDescription:
    'Wykonaj kolejne kroki, aby potwierdzić i połączyć swoje dane ({{credentialType}}).',
  addPaymentCredentialButton: 'Dodaj: {{credentialType}}',
  uploadPaymentCredentialDocumentsCardTitle: 'Prześlij dokumenty',
  uploadPaymentCredentialDocumentsCardDescription:
    'Aby zweryfikować swoje dane ({{credentialType}}), prześlij potrzebne dokumenty. Potwierdzają one autentyczność Twoich danych płatniczych i chronią Twój profil.',
  uploadPaymentCredentialDocumentsButton: 'Prześlij dokumenty',
  verifyButton: 'Zweryfikuj',
  addPaymentCredential: {
    cardTitle: 'Dodaj nowe dane: {{credentialType}}',
    paymentCredentialTypeTextInputLabel: '{{identifierType}}',
    paymentCredentialTypeTextInputPlaceholder: 'Podaj: {{identifierType}}',
    accountHolderTextInputLabel: 'Właściciel konta',
    accountHolderTextInputPlaceholder: 'Podaj imię i nazwisko',
    instructionsStep1: 'Aby dodać nowe dane płatnicze ({{credentialType}}), wypełnij poniższe pola.',
    instructionsStep2:
      'Podane informacje muszą się zgadzać z Twoimi danymi ({{credentialType}}), abyśmy mogli poprawnie rozpatrzyć Twój wniosek.',
    instructionsStep3: 'Gdy wyślesz formularz, nasi pracownicy rozpoczną weryfikację. To kolejny etap.',
    submitButton: 'Wyślij',
    createPaymentCredentialBadRequestType: {
      validationFailed: 'Nie udało się dodać Twoich danych płatniczych. Skontaktuj się z obsługą klienta.',
      unsupportedCredentialType: 'Ten rodzaj danych płatniczych nie jest obsługiwany.',
      invalidIdentifier: 'Podane dane są nieprawidłowe. Sprawdź je i spróbuj ponownie.',
      actionNotAllowed: 'Nie możesz dodać tych danych płatniczych. Skontaktuj się z obsługą klienta.',
    },
  },
  archivePaymentCredential: {
    formSheetTitle: 'Archiwizuj: {{credentialType}}',
    formSheetDescription:
      'Napisz nam, dlaczego chcesz zarchiwizować te dane ({{credentialType}}). Twoja opinia pomaga nam ulepszać usługi.',
    reasonTextInputPlaceholder: 'Podaj powód',
    archivePaymentCredentialSuccessMessage: 'Twoje dane ({{credentialType}}) zostały zarchiwizowane.',
    paymentCredentialErrorType: {
      invalidModelState: 'Nie udało się zarchiwizować Twoich danych płatniczych. Skontaktuj się z obsługą klienta.',
      credentialNotFound: 'Nie znaleziono danych płatniczych.',
      mainPaymentCredential:
        'Nie możesz zarchiwizować tych danych płatniczych, ponieważ są to Twoje dane główne. Najpierw ustaw inne jako główne.',
      paymentCredentialTypeDisabled: 'Ten rodzaj danych płatniczych jest obecnie wyłączony.',
      paymentCredentialArchived: 'Te dane płatnicze są już zarchiwizowane.',
    },
  },
  uploadDocuments: {
    cardTitle: 'Prześlij dokumenty',
    submissionGuidelinesNoteTitle: 'Wskazówki dotyczące dokumentów',
    submissionGuidelinesNoteDescription: {
      bGC: {
        creditCard: '',
        bankAccount:
          'Prześlij zaświadczenie RIB, dokument potwierdzający, że konto bankowe należy do Ciebie, lub wyciąg bankowy.\n\nUpewnij się, że widać Twoje imię i nazwisko oraz dane konta bankowego.',
        skrill:
          'Prześlij zrzut ekranu swojego konta Skrill.\n\nUpewnij się, że widać Twoje imię i nazwisko, identyfikator konta i adres e-mail.',
        neteller:
          'Prześlij zrzut ekranu swojego konta Neteller.\n\nUpewnij się, że widać Twoje imię i nazwisko, identyfikator konta i adres e-mail.',
        payPal:
          'Prześlij zrzut ekranu z danymi kontaktowymi w PayPal.\n\nUpewnij się, że widać Twój adres e-mail i adres.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      kSA: {
        creditCard:
          'Prześlij zdjęcie swojej karty kredytowej.\n\nUpewnij się, że widać Twoje imię i nazwisko, numer karty i datę ważności.',
        bankAccount: '',
        skrill:
          'Prześlij zrzut ekranu swojego konta Skrill.\n\nUpewnij się, że widać Twoje imię i nazwisko, identyfikator konta i adres e-mail.',
        neteller:
          'Prześlij zrzut ekranu swojego konta Neteller.\n\nUpewnij się, że widać Twoje imię i nazwisko, identyfikator konta i adres e-mail.',
        payPal: 'Prześlij zrzut ekranu swojego profilu PayPal.\n\nUpewnij się, że widać Twój adres e-mail i adres.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      dGOJ: {
        creditCard:
          'Prześlij zdjęcie swojej karty kredytowej.\n\nUpewnij się, że widać Twoje imię i nazwisko, numer karty i datę ważności.',
        bankAccount:
          'Prześlij dokument potwierdzający, że konto bankowe należy do Ciebie.\n\nUpewnij się, że widać Twoje imię i nazwisko oraz numer konta.',
        skrill:
          'Prześlij zrzut ekranu swojego konta Skrill.\n\nUpewnij się, że widać Twoje imię i nazwisko, identyfikator konta i adres e-mail.',
        neteller:
          'Prześlij zrzut ekranu swojego konta Neteller.\n\nUpewnij się, że widać Twoje imię i nazwisko, identyfikator konta i adres e-mail.',
        payPal: 'Prześlij zrzut ekranu swojego profilu PayPal.\n\nUpewnij się, że widać Twój adres e-mail i adres.',
        paysafeCard: '',
        rapidTransfer: '',
      },
    },
    uploadVerificationDocument: 'Prześlij dokument do weryfikacji',
    confirmButton: 'Prześlij dokumenty',
    reachtedNumberOfAllowedDocumentsNoteTitle: 'Maksymalna liczba dokumentów',
    reachtedNumberOfAllowedDocumentsNoteDescription:
      'Osiągnięto maksymalną liczbę dokumentów. Skontaktuj się z obsługą klienta, aby rozwiązać ten problem.',
    uploadVerificationFileSuccessMessage:
      'Dokumenty dotyczące Twoich płatności zostały wysłane. Poczekaj, aż je sprawdzimy.',
    uploadPaymentCredentialVerificationFileBadRequestType: {
      validationFailed:
        'Wystąpił błąd. Spróbuj ponownie później, a jeśli problem się powtarza, skontaktuj się z obsługą klienta.',
      credentialNotFound:
        'Nie znaleziono tych danych płatniczych. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
      credentialWrongUser:
        'Te dane płatnicze nie należą do Twojego konta. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
      mimeTypeNotAllowed: 'Ten format pliku jest niedozwolony.',
      unsupportedDocumentType: 'Ten rodzaj dokumentu nie jest obsługiwany.',
      credentialArchived: 'Nie możesz przesłać dokumentów, ponieważ te dane płatnicze są zarchiwizowane.',
      uploadNotAllowedForStatus:
        'Nie możesz teraz przesłać dokumentów dla tych danych płatniczych. Odśwież ten ekran lub skontaktuj się z obsługą klienta.',
      maxDocumentsReached: 'Osiągnięto maksymalną liczbę dokumentów.',
      credentialTypeNotEnabled: 'Ten rodzaj danych płatniczych nie jest włączony. Skontaktuj się z obsługą klienta.',
    },
  },
  archivePaymentCredentialButton: 'Archiwizuj: {{credentialType}}',
  setMainPaymentCredential: {
    setDefaultButton: 'Ustaw jako główne: {{credentialType}}',
    successMessage: 'Twoje główne dane płatnicze zostały zmienione.',
    error: {
      validationFailed:
        'Wystąpił błąd. Spróbuj ponownie później, a jeśli problem się powtarza, skontaktuj się z obsługą klienta.',
      userNotFound:
        'Nie udało się ustawić głównych danych płatniczych. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
      credentialNotFound:
        'Nie udało się ustawić głównych danych płatniczych. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
      credentialWrongUser:
        'Nie udało się ustawić głównych danych płatniczych. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
      credentialArchived: 'Nie możesz ustawić zarchiwizowanych danych płatniczych jako głównych.',
      actionNotAllowed: 'Ta operacja jest niedozwolona. Skontaktuj się z obsługą klienta.',
      default:
        'Nie udało się ustawić głównych danych płatniczych. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
    },
  },
}
