export const uploadVerificationFileErrorReason = {
  noUploadNeeded: 'Na razie nie potrzebujemy od Ciebie żadnych dokumentów.',
  cooldownNotPassed: 'Nie możesz jeszcze przesłać nowego dokumentu. Spróbuj ponownie później.',
  cooldownNotPassedUntil: 'Nie możesz jeszcze przesłać nowego dokumentu. Spróbuj ponownie po {{date}}.',
  verificationTypeNotEnabled: 'Ten rodzaj weryfikacji jest obecnie niedostępny.',
  userVerificationStatusInvalid: 'Obecnie nie możesz przesłać dokumentu do tej weryfikacji.',
  uploadVerificationFileDataInvalid: 'Nie można odczytać tego pliku. Spróbuj z innym plikiem.',
  verificationFileTypeNotAllowed: 'Nie przyjmujemy dokumentów tego rodzaju.',
  mimeTypeNotAllowed: 'Ten format pliku nie jest obsługiwany. Prześlij inny plik.',
  maxAmountOfDocumentsReached: 'Osiągnięto maksymalną liczbę dokumentów, które możesz przesłać.',
}
