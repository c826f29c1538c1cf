export const bankAccount = {
  addBankAccountDescription:
    'Vul de gegevens hieronder in om een nieuwe bankrekening toe te voegen. Ze moeten overeenkomen met je bankkaart of bankafschrift, zodat we je aanvraag juist kunnen verwerken.\n\nZodra je het formulier hebt verstuurd, starten onze medewerkers de verificatie. Dat gebeurt in een latere stap.',
  addBankAccountNote:
    'De naam van de rekeninghouder moet precies dezelfde zijn als op de bankkaart of het bankafschrift. Door onjuiste gegevens kan je aanvraag vertraging oplopen of worden geweigerd.',
  ibanTextInputLabel: 'IBAN-nummer',
  archiveBankAccountDescription:
    'Je staat op het punt de bankrekening {{bankAccountNumber}} te verwijderen. Vertel ons waarom je dat wilt.',
  reasonTextInputLabel: 'Reden',
  archiveBankAccountButton: 'Bankrekening verwijderen',
  archiveBankAccountSuccessMessage: 'De bankrekening {{bankAccountNumber}} is verwijderd.',
  archiveMainBankAccountErrorMessage: 'Dit is je hoofdrekening. Maak eerst een andere rekening je hoofdrekening.',
  accountHolderNameTextInputLabel: 'Rekeninghouder',
  addBankAccountButton: 'Bankrekening toevoegen',
  selectionEmptyStateTitle: 'Er zijn momenteel geen documenten nodig',
  filePickerTitle: 'Bankafschrift',
  filePickerCaption: 'Kies een afbeelding',
  updateButton: 'Versturen',
  uploadVerificationFileSuccessMessage:
    'De verificatie van je bankrekening is verstuurd. Wacht even terwijl we je documenten beoordelen.',
  cancelButton: 'Annuleren',
  informationText:
    'Je kunt een foto van je bankkaart of een rekeningbewijs van je bank (RIB) gebruiken. Alle gegevens moeten duidelijk zichtbaar zijn.\r\n\r\nGebruik je je bankkaart? Verberg dan het CVC-nummer.',
  verifyWithBankTitle: 'Verifiëren via je bank',
  instantlyVerifiedText: 'Meteen geverifieerd',
  easyToUseText: 'Eenvoudig in gebruik',
  extraSecureText: 'Extra veilig',
  verifyWithBankButton: 'Verifiëren via je bank',
  addNewBankAccountTitle: 'Nieuwe bankrekening toevoegen',
  addNewBankAccountDescription:
    'Voeg een nieuwe bankrekening toe door je identiteit veilig te bevestigen. Volg de stappen om je gegevens te bevestigen en de rekening te koppelen.',
  addNewBankAccountButton: 'Bankrekening toevoegen',
}
