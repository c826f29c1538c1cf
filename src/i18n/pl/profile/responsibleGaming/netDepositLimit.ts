export const netDepositLimit = {
  netDepositLimitHeader: 'Limit wpłat netto',
  setLimitTitle: 'Ustaw limit wpłat netto',
  requestLimitNoteTitle: 'Chcesz złożyć wniosek o wyższy limit?',
  requestLimitNoteBody:
    'Możesz to zrobić, ale najpierw musisz wykazać, że Twój dochód netto jest wystarczająco wysoki. Naciśnij przycisk poniżej, aby zacząć.',
  errorStateHeader: 'Nie udało się wczytać limitu wpłat netto',
  errorStateInformationText:
    'Wystąpił błąd podczas wczytywania Twojego limitu wpłat netto. Spróbuj ponownie później lub skontaktuj się z obsługą klienta.',
  limitTitle: '{{period}} limit',
  amountLeftText: 'Pozostało {{amount}}',
  noActiveLimitForPeriodText: 'Nie masz aktywnego limitu dla tego okresu',
  updateFinancialVerificationButton: 'Zaktualizuj weryfikację finansową',
  informationText:
    'Limit wpłat netto określa, jaką kwotę netto możesz wpłacić w miesiącu kalendarzowym. Każda wpłata przybliża Cię do limitu, ale wypłacone wygrane są odejmowane od sumy Twoich wpłat.\n\nPrzeczytaj w centrum pomocy <a>więcej o limicie wpłat netto</a>.',
}
