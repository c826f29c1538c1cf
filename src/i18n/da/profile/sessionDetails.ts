export const sessionDetails = {
  title: 'Din aktivitet',
  errorStateHeader: 'Kunne ikke indlæse din aktivitet',
  errorStateInformationText:
    'Noget gik galt, da oplysningerne om din nuværende session skulle indlæses. Prøv igen senere, eller kontakt kundeservice.',
  overviewTitle: 'Oversigt over aktiviteten på din konto',
  currentBalanceLabel: 'Nuværende saldo',
  startBalanceLabel: 'Saldo, da du loggede ind',
  totalBetsLabel: 'Indsatser i alt, siden du loggede ind',
  totalProfitLossLabel: 'Gevinst eller tab i alt, siden du loggede ind',
  lastUpdatedLabel: 'Senest opdateret: {{dateUpdate}}',
  pastMonthsOverviewLabel: 'Du kan se dine transaktioner fra de seneste 12 måneder i din <a>transaktionshistorik</a>.',
  helpLabel: 'Få hjælp og råd om ansvarligt spil på vores <a>side om ansvarligt spil</a>.',
}
