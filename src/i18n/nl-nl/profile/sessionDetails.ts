export const sessionDetails = {
  title: 'Je activiteiten',
  errorStateHeader: 'Het laden van je activiteiten is mislukt',
  errorStateInformationText:
    'Er is iets misgegaan tijdens het laden van de gegevens van je huidige sessie. Probeer het later nog eens of neem contact op met de klantenservice.',
  overviewTitle: 'Overzicht van je accountactiviteiten',
  currentBalanceLabel: 'Huidig accountsaldo',
  startBalanceLabel: 'Saldo bij het inloggen',
  totalBetsLabel: 'Totale inzet sinds je bent ingelogd',
  totalProfitLossLabel: 'Totale winst of verlies sinds je bent ingelogd',
  lastUpdatedLabel: 'Laatst bijgewerkt: {{dateUpdate}}',
  pastMonthsOverviewLabel: 'Je transacties van de afgelopen 12 maanden vind je in je <a>transactiegeschiedenis</a>.',
  helpLabel: 'Hulp en advies over verantwoord spelen vind je op onze <a>pagina over verantwoord spelen</a>.',
}
