export const sessionDetails = {
  title: 'Tu actividad',
  errorStateHeader: 'No se ha podido cargar tu actividad',
  errorStateInformationText:
    'Algo ha ido mal al cargar la información de tu sesión actual. Inténtalo más tarde o contacta con atención al cliente.',
  overviewTitle: 'Resumen de la actividad de tu cuenta',
  currentBalanceLabel: 'Saldo actual de la cuenta',
  startBalanceLabel: 'Saldo al iniciar sesión',
  totalBetsLabel: 'Total apostado desde que iniciaste sesión',
  totalProfitLossLabel: 'Ganancia o pérdida total desde que iniciaste sesión',
  lastUpdatedLabel: 'Última actualización: {{dateUpdate}}',
  pastMonthsOverviewLabel:
    'Para revisar tus transacciones de los últimos 12 meses, ve a tu <a>historial de transacciones</a>.',
  helpLabel: 'Si necesitas ayuda y consejos, visita nuestra <a>página de juego responsable</a>.',
}
