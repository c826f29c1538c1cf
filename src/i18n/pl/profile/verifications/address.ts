export const address = {
  verificationStatusLabel: 'Status weryfikacji:',
  addressLabel: 'Adres',
  verificationEmptyStateTitle: 'Obecnie nie potrzebujemy żadnych dokumentów',
  informationText:
    'Możesz użyć rachunku za media (gaz, wodę lub prąd), wyciągu z karty kredytowej lub wyciągu bankowego. Na dokumencie muszą być widoczne:\n• Data wystawienia (najwyżej sprzed 3 miesięcy)\n• Imię i nazwisko\n• Adres zamieszkania\nUpewnij się, że na zdjęciu widać wszystkie rogi dokumentu, abyśmy mogli sprawdzić jego autentyczność.',
  filePickerTitle: 'Potwierdzenie adresu',
  filePickerCaption: 'Wybierz zdjęcie',
  updateButton: 'Wyślij',
  uploadVerificationFileSuccessMessage:
    'Twoje dokumenty do weryfikacji adresu zostały wysłane. Poczekaj, aż je sprawdzimy.',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Natychmiastowa weryfikacja',
  easyToUseText: 'Łatwa obsługa',
  extraSecureText: 'Dodatkowe bezpieczeństwo',
  verifyWithItsmeButton: 'Zweryfikuj przez itsme®',
  textDivider: 'lub',
  showOtherOptionsButton: 'Pokaż inne sposoby weryfikacji',
  idin: {
    title: 'Weryfikacja adresu',
    description:
      'Twój adres weryfikujemy automatycznie. Najpierw sami sprawdzamy kilka informacji, a w razie potrzeby przekierujemy Cię do iDIN.',
    currentAddressTitle: 'Obecny adres',
    verifiedNoteTitle: 'Adres zweryfikowany',
    verifiedNoteBody: 'Twój adres jest już zweryfikowany. Nie musisz nic więcej robić.',
    verifyNowButton: 'Zweryfikuj teraz',
    error: {
      unknown: 'Wystąpił nieznany błąd podczas łączenia z iDIN.',
      invalidRegulator: 'iDIN jest niedostępny w Twoim kraju. Skontaktuj się z obsługą klienta.',
      invalidRequestBody: 'Żądanie było nieprawidłowe. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
      tooManyAttempts: 'Było już zbyt wiele prób. Spróbuj ponownie później lub skontaktuj się z obsługą klienta.',
      noVerificationFoundOnRetry:
        'Nie znaleźliśmy Twojej weryfikacji. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
      invalidStateVerification:
        'Twoja weryfikacja ma nieprawidłowy status. Spróbuj ponownie później lub skontaktuj się z obsługą klienta.',
      userIsDeceased: 'Nie wolno nam weryfikować podanych danych. Skontaktuj się z obsługą klienta, aby uzyskać pomoc.',
      userIsCuratele: 'Zgodnie z prawem osoba o tych danych nie może otworzyć konta.',
    },
    errorToastMessage:
      'Wystąpił błąd podczas weryfikacji adresu. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
    mismatchNoteTitle: 'Uwaga:',
    mismatchNoteBody:
      'Nie mogliśmy zweryfikować Twojego adresu, ponieważ nasze dane nie zgadzają się z danymi z iDIN. Sprawdź, czy Twoje imię, nazwisko i adres są poprawne. Adres możesz zmienić <a>tutaj</a>.',
  },
}
