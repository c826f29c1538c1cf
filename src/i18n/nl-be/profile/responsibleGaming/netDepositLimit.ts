export const netDepositLimit = {
  netDepositLimitHeader: 'Nettostortingslimiet',
  setLimitTitle: 'Stel een nettostortingslimiet in',
  requestLimitNoteTitle: 'Wil je een hogere limiet aanvragen?',
  requestLimitNoteBody:
    'Dat kan, maar eerst moet je aantonen dat je netto-inkomen hoog genoeg is. Tik op de knop hieronder om te beginnen.',
  errorStateHeader: 'Het laden van je nettostortingslimiet is mislukt',
  errorStateInformationText:
    'Er ging iets mis tijdens het laden van je nettostortingslimiet. Probeer het later opnieuw of neem contact op met de klantendienst.',
  limitTitle: '{{period}}',
  amountLeftText: 'Nog {{amount}} over',
  noActiveLimitForPeriodText: 'Je hebt geen actieve limiet voor deze periode',
  updateFinancialVerificationButton: 'Financiële verificatie bijwerken',
  informationText:
    'Je nettostortingslimiet bepaalt hoeveel je netto per kalendermaand kunt storten. Elke storting brengt je dichter bij je limiet, maar winst die je opneemt, wordt van je totale stortingen afgetrokken.\n\nLees <a>meer over de nettostortingslimiet</a> in ons helpcentrum.',
}
