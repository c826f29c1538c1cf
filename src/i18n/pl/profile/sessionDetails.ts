export const sessionDetails = {
  title: 'Twoja aktywność',
  errorStateHeader: 'Nie udało się wczytać Twojej aktywności',
  errorStateInformationText:
    'Wystąpił błąd podczas wczytywania informacji o Twojej bieżącej sesji. Spróbuj ponownie później lub skontaktuj się z obsługą klienta.',
  overviewTitle: 'Przegląd aktywności na Twoim koncie',
  currentBalanceLabel: 'Obecne saldo konta',
  startBalanceLabel: 'Saldo w chwili zalogowania',
  totalBetsLabel: 'Suma stawek od zalogowania',
  totalProfitLossLabel: 'Łączny zysk lub strata od zalogowania',
  lastUpdatedLabel: 'Ostatnia aktualizacja: {{dateUpdate}}',
  pastMonthsOverviewLabel: 'Transakcje z ostatnich 12 miesięcy znajdziesz w sekcji <a>historia transakcji</a>.',
  helpLabel: 'Pomoc i porady znajdziesz na stronie <a>Odpowiedzialna gra</a>.',
}
