export const currentBankAccount = {
  header: 'Stel je huidige bankrekening in',
  informationText: 'Kies de bankrekening die als je hoofdrekening voor stortingen en opnames wordt getoond.',
  addNewBankAccountButton: 'Nieuwe bankrekening toevoegen',
  confirmationOkayButton: 'OK',
  confirmationCancelButton: 'Annuleren',
  errorStateTitle: 'Het laden van de bankrekeningen is mislukt',
  errorStateInformationText:
    'Er is iets misgegaan tijdens het laden van de bankrekeningen. Probeer het later nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
  errors: {
    invalidIban: 'Deze IBAN is niet geldig of het land ervan wordt niet ondersteund.',
    missingBankAccountId: 'De ID van de bankrekening ontbreekt.',
    invalidAccountHolderName: 'De naam van de rekeninghouder is niet geldig.',
    noUserVerification: 'De documenten voor je verificatie ontbreken.',
    missingArchiveReason: 'De reden om de bankrekening te verwijderen ontbreekt.',
    currentBankAccount: 'Dit is al je huidige bankrekening.',
  },
  updateMainBankAccountErrorMessage:
    'Er is iets misgegaan tijdens het bijwerken van je hoofdrekening. Probeer het opnieuw of neem contact op met de klantenservice.',
  updateMainBankAccountSuccessMessage: 'Je hoofdrekening is bijgewerkt.',
  addNewBankAccountErrorMessage:
    'Er is iets misgegaan tijdens het toevoegen van je bankrekening. Probeer het opnieuw of neem contact op met de klantenservice.',
  noteTitle: 'Let op: ',
  displayedAsMainNoteBody: 'Deze rekening wordt getoond als je hoofdrekening voor stortingen en opnames.',
  depositToConfirmNoteBody:
    'Je eerste storting vanaf deze rekening geldt als bevestiging. Je kunt geen geld opnemen naar rekeningen die niet zijn bevestigd.',
  makeDepositButton: 'Geld storten',
  bankAccountNotVerifiedNoteBody:
    'Je huidige bankrekening is niet geverifieerd. Doe een storting vanaf {{iban}} om die te bevestigen: we accepteren alleen stortingen van deze IBAN. Moet je je bankgegevens bijwerken?',
  visitBankAccountSettingsButton: 'Bankrekening controleren',
  visitPaymentCredentialsButton: 'Betaalgegevens controleren',
  confirmationAlertTitle: 'Huidige bankrekening wijzigen in {{iban}}',
  confirmationAlertDescription:
    'Je staat op het punt je hoofdrekening te wijzigen in <b>{{iban}}</b>. Deze rekening wordt getoond als je hoofdrekening voor stortingen en opnames.',
}
