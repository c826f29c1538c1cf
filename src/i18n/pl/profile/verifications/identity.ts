import { microblinkVerification } from './microblinkVerification'

export const identity = {
  verificationStatusLabel: 'Status weryfikacji:',
  verificationEmptyStateTitle: 'Obecnie nie potrzebujemy od Ciebie żadnych dokumentów.',
  requiredNoteTitle: 'Wymagana weryfikacja tożsamości',
  requiredNoteDescription: 'Zweryfikuj tożsamość teraz, aby uzyskać dostęp do wpłat, wypłat i wszystkich gier.',
  verifiedNoteTitle: 'Tożsamość zweryfikowana',
  verifiedNoteDescription: 'Wszystko się zgadza. Twoje konto jest w pełni aktywne.',
  expiredNoteDescription: 'Twoja tożsamość jest zweryfikowana, ale Twój dokument stracił już ważność.',
  verifiedNoteExpirationDate: 'Data ważności:',
  declinedNoteTitle: 'Wystąpił błąd',
  declinedNoteDescription:
    'Wystąpił problem ze zdjęciem Twojego dowodu osobistego. Szczegóły znajdziesz w e-mailu od nas. Spróbuj ponownie.',
  declinedNoteSubmittedDate: 'Wysłano:',
  underProgressNoteTitle: 'W trakcie sprawdzania',
  underProgressNoteDescription: 'Sprawdzamy Twoje dokumenty, co zwykle trwa kilka minut. Nie musisz nic więcej robić.',
  idFrontMissingNoteDescription: 'Sprawdzamy Twoje dokumenty. Możesz jeszcze przesłać zdjęcie przedniej strony.',
  idBackMissingNoteDescription: 'Sprawdzamy Twoje dokumenty. Możesz jeszcze przesłać zdjęcie tylnej strony.',
  bothMissingNoteDescription:
    'Twoja tożsamość jest zweryfikowana, ale wciąż potrzebujemy zdjęć Twojego nowego dokumentu.',
  underProgressNoteSubmittedDate: 'Wysłano:',
  verificationStatusCardTitle: 'Status weryfikacji',
  documentsSubmittedStepTitle: 'Dokumenty wysłane',
  verificationDeclinedStepTitle: 'Weryfikacja odrzucona',
  underReviewStepTitle: 'W trakcie sprawdzania',
  underReviewStepSubtitle: 'Zwykle kilka minut',
  resubmitDocumentsStepTitle: 'Wyślij dokumenty ponownie',
  fixIssueStepSubtitle: 'Rozwiąż problem',
  submittedDateToday: 'Dzisiaj – {{time}}',
  showVerificationMethods: 'Pokaż metody weryfikacji',
  hideVerificationMethods: 'Ukryj metody weryfikacji',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Natychmiastowa weryfikacja',
  easyToUseText: 'Łatwa obsługa',
  extraSecureText: 'Dodatkowe bezpieczeństwo',
  verifyWithItsmeButton: 'Zweryfikuj przez itsme®',
  identificationNumberTextInputLabel: 'Numer dowodu osobistego',
  expirationDateTextInputLabel: 'Data ważności',
  expirationDateTextInputPlaceholder: 'dd.mm.rrrr',
  informationText:
    'Możesz użyć paszportu, dowodu osobistego lub karty obywatela. Na dokumencie muszą być widoczne:\n- Zdjęcie\n- Pełne imię i nazwisko\n- Data wydania\n- Data ważności\n- Data urodzenia\n- Numer identyfikacyjny\n- Pasek MRZ lub kod kreskowy\nPokaż wszystkie rogi dokumentu, abyśmy mogli potwierdzić jego autentyczność. Jeśli informacje są po obu stronach, wyślij zdjęcie każdej z nich.',
  idFrontFilePickerTitle: 'Dowód osobisty (przód)',
  idFrontFilePickerCaption: 'Wybierz zdjęcie',
  idBackFilePickerTitle: 'Dowód osobisty (tył)',
  idBackFilePickerCaption: 'Wybierz zdjęcie',
  updateButton: 'Aktualizuj',
  verificationSuccessMessage: 'Twoja weryfikacja tożsamości została zaktualizowana.',
  dateSavedMessage: 'Data ważności została zapisana.',
  uploadIdentityVerificationDocumentsCardTitle: 'Prześlij dokumenty',
  uploadIdentityVerificationDocumentsCardBody:
    'Zweryfikuj tożsamość, bezpiecznie przesyłając zdjęcie dowodu osobistego. Upewnij się, że dokument jest wyraźny i czytelny.',
  uploadIdentityVerificationDocumentsCardButton: 'Prześlij dokument',
  checkinCardTitle: 'Zeskanuj dokument tożsamości',
  checkinCardBody:
    'Zweryfikuj tożsamość, bezpiecznie skanując swój najnowszy paszport, dowód osobisty lub prawo jazdy. Przygotuj dokument i postępuj zgodnie z instrukcjami na ekranie.',
  checkinCardBodyBGC:
    'Zeskanuj swój belgijski dowód osobisty lub kartę obywatela. Jeśli nie masz żadnego z nich, spróbuj z paszportem.',
  checkinOpenIdScanButton: 'Zweryfikuj teraz',
  checkinOpenIdScanAgainButton: 'Zweryfikuj ponownie',
  checkinVerifiedNoteDescription: 'Twoje dokumenty zostały zweryfikowane. Nie musisz nic więcej robić.',
  checkinDeclinedNoteDescription:
    'Twoje dokumenty zostały odrzucone. Sprawdź, czy Twój dokument jest ważny, i spróbuj ponownie.',
  checkinWaitingForApprovalNoteDescription:
    'Sprawdzamy Twoje dokumenty, co zwykle trwa kilka minut. Jeśli potrwa to dłużej, skontaktuj się z obsługą klienta.',
  canNotStartCheckinVerificationReason: {
    none: 'Wystąpił nieznany błąd. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
    tooManyAttempts:
      'Obecnie nie możesz ponownie użyć tej metody. Spróbuj ponownie później lub skontaktuj się z obsługą klienta.',
  },
  checkinVerification: {
    errorStateHeader: 'Nie udało się rozpocząć weryfikacji',
    saveCheckinVerificationSuccessMessage: 'Skan Twojego dokumentu został wysłany. Właśnie go sprawdzamy.',
    saveCheckinVerificationErrorMessage:
      'Wystąpił błąd podczas przetwarzania skanu dokumentu. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
  },
  veridasCardTitle: 'Zeskanuj dokument tożsamości',
  veridasCardBody: 'Zweryfikuj tożsamość, skanując swój dokument tożsamości.',
  veridasOpenScanButton: 'Zweryfikuj teraz',
  veridasOpenScanAgainButton: 'Zweryfikuj ponownie',
  veridasVerifiedNoteDescription: 'Twoje dokumenty zostały zweryfikowane. Nie musisz nic więcej robić.',
  veridasDeclinedNoteDescription:
    'Twoje dokumenty zostały odrzucone. Sprawdź, czy Twój dokument jest ważny, i spróbuj ponownie.',
  veridasWaitingForApprovalNoteDescription:
    'Sprawdzamy Twoje dokumenty, co zwykle trwa kilka minut. Jeśli potrwa to dłużej, skontaktuj się z obsługą klienta.',
  veridasVerification: {
    tokenErrorTitle: 'Nie udało się rozpocząć weryfikacji',
    tokenErrorDescription:
      'Wystąpił błąd podczas rozpoczynania weryfikacji. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
    processingErrorTitle: 'Nie udało się przetworzyć weryfikacji',
    processingErrorDescription:
      'Wystąpił błąd podczas przetwarzania weryfikacji. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
    iframeError: 'Wystąpił błąd podczas skanowania. Spróbuj ponownie.',
    processVerificationSuccessMessage: 'Twój skan został wysłany do weryfikacji.',
    maxAttemptsReachedTitle: 'Osiągnięto maksymalną liczbę prób',
    maxAttemptsReachedDescription:
      'Osiągnięto maksymalną liczbę prób weryfikacji. Spróbuj ponownie później lub skontaktuj się z obsługą klienta.',
  },
  microblinkVerification,
  microblinkCardTitle: 'Weryfikacja tożsamości',
  microblinkCardBody: 'Zeskanuj dokument tożsamości, aby zweryfikować swój profil.',
  microblinkOpenScanButton: 'Zeskanuj dokument',
  microblinkOpenScanAgainButton: 'Zeskanuj ponownie',
  microblinkVerifiedNoteDescription: 'Twoja tożsamość jest zweryfikowana.',
  microblinkDeclinedNoteDescription: 'Twoja weryfikacja tożsamości została odrzucona.',
  microblinkWaitingForApprovalNoteDescription: 'Sprawdzamy Twoją tożsamość.',
}
