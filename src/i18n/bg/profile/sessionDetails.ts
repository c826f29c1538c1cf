export const sessionDetails = {
  title: 'Вашата активност',
  errorStateHeader: 'Активността Ви не се зареди',
  errorStateInformationText:
    'Възникна проблем при зареждането на данните за текущата Ви сесия. Опитайте отново по-късно или се свържете с поддръжката.',
  overviewTitle: 'Преглед на активността в профила Ви',
  currentBalanceLabel: 'Текущ баланс на профила',
  startBalanceLabel: 'Баланс при влизането',
  totalBetsLabel: 'Общо залози от влизането насам',
  totalProfitLossLabel: 'Обща печалба или загуба от влизането насам',
  lastUpdatedLabel: 'Последна актуализация: {{dateUpdate}}',
  pastMonthsOverviewLabel:
    'За да прегледате транзакциите си от последните 12 месеца, отворете <a>историята на транзакциите</a>.',
  helpLabel: 'За помощ и съвети за отговорна игра посетете нашата <a>страница за отговорна игра</a>.',
}
