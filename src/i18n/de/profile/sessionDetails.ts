export const sessionDetails = {
  title: 'Deine Aktivitäten',
  errorStateHeader: 'Aktivitäten konnten nicht geladen werden',
  errorStateInformationText:
    'Beim Laden der Informationen zu deiner aktuellen Sitzung ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support.',
  overviewTitle: 'Übersicht über deine Kontoaktivitäten',
  currentBalanceLabel: 'Aktuelles Guthaben',
  startBalanceLabel: 'Guthaben beim Einloggen',
  totalBetsLabel: 'Einsätze seit dem Einloggen',
  totalProfitLossLabel: 'Gewinn oder Verlust seit dem Einloggen',
  lastUpdatedLabel: 'Zuletzt aktualisiert: {{dateUpdate}}',
  pastMonthsOverviewLabel: 'Deine Transaktionen der letzten 12 Monate findest du in deinem <a>Transaktionsverlauf</a>.',
  helpLabel: 'Hilfe und Tipps zum verantwortungsvollen Spielen findest du auf unserer <a>Spielerschutzseite</a>.',
} as const
