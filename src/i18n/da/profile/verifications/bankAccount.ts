export const bankAccount = {
  addBankAccountDescription:
    'Udfyld oplysningerne herunder for at tilføje en ny bankkonto. De skal svare til dit bankkort eller kontoudtog, så vi kan behandle din anmodning korrekt.\n\nNår du har sendt formularen, går vores medarbejdere i gang med verificeringen. Det sker i et senere trin.',
  addBankAccountNote:
    'Kontohaverens navn skal være præcis det samme som på bankkortet eller kontoudtoget. Forkerte oplysninger kan forsinke din anmodning eller føre til, at den bliver afvist.',
  ibanTextInputLabel: 'IBAN-nummer',
  archiveBankAccountDescription:
    'Du er ved at fjerne bankkontoen {{bankAccountNumber}}. Fortæl os, hvorfor du vil fjerne den.',
  reasonTextInputLabel: 'Årsag',
  archiveBankAccountButton: 'Fjern bankkonto',
  archiveBankAccountSuccessMessage: 'Bankkontoen {{bankAccountNumber}} er fjernet.',
  archiveMainBankAccountErrorMessage: 'Det er din primære bankkonto. Gør først en anden konto til din primære.',
  accountHolderNameTextInputLabel: 'Kontohaver',
  addBankAccountButton: 'Tilføj bankkonto',
  selectionEmptyStateTitle: 'Vi mangler ingen dokumenter i øjeblikket',
  filePickerTitle: 'Kontoudtog',
  filePickerCaption: 'Vælg et billede',
  updateButton: 'Send',
  uploadVerificationFileSuccessMessage:
    'Verificeringen af din bankkonto er sendt. Vent, mens vi gennemgår dine dokumenter.',
  cancelButton: 'Annuller',
  informationText:
    'Du kan bruge et billede af dit bankkort eller en bekræftelse fra banken på dine kontooplysninger (RIB). Alle oplysninger skal kunne læses tydeligt.\r\n\r\nHvis du bruger dit bankkort, skal du skjule CVC-nummeret.',
  verifyWithBankTitle: 'Verificer med din bank',
  instantlyVerifiedText: 'Verificeret med det samme',
  easyToUseText: 'Nemt at bruge',
  extraSecureText: 'Ekstra sikkert',
  verifyWithBankButton: 'Verificer med din bank',
  addNewBankAccountTitle: 'Tilføj en ny bankkonto',
  addNewBankAccountDescription:
    'Tilføj en ny bankkonto ved at bekræfte din identitet på en sikker måde. Følg trinene for at bekræfte dine oplysninger og tilknytte kontoen.',
  addNewBankAccountButton: 'Tilføj ny bankkonto',
}
