export const closeAccount = {
  depositLimitCardTitle: 'Stortingslimiet',
  depositLimitCardDescription: 'Stel een stortingslimiet in om je uitgaven onder controle te houden.',
  depositLimitCardButton: 'Limiet instellen',
  playingBreakCardTitle: 'Speelpauze',
  playingBreakCardDescription: 'Kies hoelang je de toegang tot je profiel wilt blokkeren.',
  playingBreakCardButton: 'Pauze nemen',
  bulletList: {
    loyalty: 'Je verliest je loyaliteitsstatus.',
    login: 'Je kunt je niet meer aanmelden met dit account.',
    balance: 'Je verliest al het geld dat nog op je account staat.',
    transactionHistory: 'Je verliest je transactiegeschiedenis.',
    registration: 'Je hebt een nieuw account nodig om weer bij ons te spelen.',
  },
  withdrawBalanceInformationText:
    'Zodra je account gesloten is, kun je niet meer bij het geld dat er nog op staat. We raden je sterk aan om <a>al je resterende geld op te nemen</a> voordat je je account sluit. <strong>Je account kan niet worden hersteld of opnieuw geactiveerd</strong>, dus denk er goed over na.',
  subtitle: 'Je staat op het punt je account te sluiten!',
  description: 'Wil je er liever nog over nadenken? Deze twee opties kunnen je helpen zonder je profiel te sluiten:',
  confirmationSentence: 'Ik wil mijn account sluiten',
  confirmationInformationText:
    'Typ hieronder "{{confirmationSentence}}" om te bevestigen dat je je account wilt sluiten. Dit gaat meteen in en je kunt je daarna niet meer aanmelden.',
  confirmationSentenceInputLabel: 'Bevestiging',
  closeAccountButton: 'Mijn account sluiten',
  keepMyAccountOpenButton: 'Mijn account openhouden',
  contactSupportButton: 'Account sluiten via de klantendienst',
  closeAccountSuccessMessage: 'Je account is gesloten.',
  confirmationSentenceRequiredErrorMessage: 'Typ de zin om te bevestigen',
  confirmationSentenceNotMatchedErrorMessage: 'Je bevestiging moet gelijk zijn aan "{{confirmationSentence}}"',
}
