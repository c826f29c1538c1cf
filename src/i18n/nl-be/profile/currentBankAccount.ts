export const currentBankAccount = {
  header: 'Stel je huidige bankrekening in',
  informationText: 'Kies de bankrekening die als je hoofdrekening voor stortingen en opnames wordt getoond.',
  addNewBankAccountButton: 'Nieuwe bankrekening toevoegen',
  confirmationOkayButton: 'OK',
  confirmationCancelButton: 'Annuleren',
  errorStateTitle: 'Het laden van de bankrekeningen is mislukt',
  errorStateInformationText:
    'Er ging iets mis tijdens het laden van de bankrekeningen. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
  errors: {
    invalidIban: 'Deze IBAN is niet geldig of het land ervan wordt niet ondersteund.',
    missingBankAccountId: 'De ID van de bankrekening ontbreekt.',
    invalidAccountHolderName: 'De naam van de rekeninghouder is niet geldig.',
    noUserVerification: 'De documenten voor je verificatie ontbreken.',
    missingArchiveReason: 'De reden om de bankrekening te verwijderen ontbreekt.',
    currentBankAccount: 'Dit is al je huidige bankrekening.',
  },
  updateMainBankAccountErrorMessage:
    'Er ging iets mis tijdens het bijwerken van je hoofdrekening. Probeer het opnieuw of neem contact op met de klantendienst.',
  updateMainBankAccountSuccessMessage: 'Je hoofdrekening is bijgewerkt.',
  addNewBankAccountErrorMessage:
    'Er ging iets mis tijdens het toevoegen van je bankrekening. Probeer het opnieuw of neem contact op met de klantendienst.',
  noteTitle: 'Let op: ',
  displayedAsMainNoteBody: 'Deze rekening wordt getoond als je hoofdrekening voor stortingen en opnames.',
  depositToConfirmNoteBody:
    'Je eerste storting vanaf deze rekening geldt als bevestiging. Je kunt geen geld opnemen naar rekeningen die niet zijn bevestigd.',
  makeDepositButton: 'Geld storten',
  bankAccountNotVerifiedNoteBody:
    'Je huidige bankrekening is niet geverifieerd. Doe een storting vanaf {{iban}} om die te bevestigen: we aanvaarden alleen stortingen van deze IBAN. Moet je je bankgegevens bijwerken?',
  visitBankAccountSettingsButton: 'Bankrekening controleren',
  visitPaymentCredentialsButton: 'Betaalgegevens controleren',
  confirmationAlertTitle: 'Huidige bankrekening wijzigen in {{iban}}',
  confirmationAlertDescription:
    'Je staat op het punt je hoofdrekening te wijzigen in <b>{{iban}}</b>. Deze rekening wordt getoond als je hoofdrekening voor stortingen en opnames.',
}
