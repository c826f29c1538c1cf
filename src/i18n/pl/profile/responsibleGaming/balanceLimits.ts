export const balanceLimits = {
  setBalanceLimitButton: 'Ustaw limit salda',
  header: 'Limit salda',
  changeBalanceLimitLabel: 'Zmień swój limit salda',
  errorStateHeader: 'Nie udało się wczytać limitów salda',
  errorStateInformationText:
    'Wystąpił błąd podczas wczytywania Twoich limitów salda. Spróbuj ponownie później lub skontaktuj się z obsługą klienta.',
  emptyStateTitle: 'Nie masz żadnych wniosków o zmianę',
  requestedLimitUpdates: 'Wszystkie wnioski o zmianę limitu',
  informationText:
    'Zachowaj kontrolę.\nUstaw maksymalne saldo.\nPieniądze powyżej limitu salda są automatycznie wypłacane na Twoje konto bankowe.',
  informationTextBlocksPlay:
    'Zachowaj kontrolę.\nUstaw maksymalne saldo.\nGdy saldo je przekroczy, musisz zlecić wypłatę, aby grać dalej.',
  balanceLimitBlocksPlayUpcomingNoteDescription:
    'Od {{date}} nie będziesz mógł grać, dopóki Twoje saldo będzie przekraczać limit salda. Kwoty powyżej limitu pozostaną na Twoim saldzie i nie będą już automatycznie wypłacane.',
  balanceLimit: 'Limit salda',
  amountLeftText: 'Pozostało {{amount}}',
  cancelLimitButton: 'Usuń',
  notSetText: 'Nie ustawiono',
  bottomSheetCancelButton: 'Anuluj',
  bottomSheetConfirmButton: 'Dalej',
  changeLimitSuccessMessage: 'Twój limit został ustawiony.',
  expiring: 'Wygasa: {{date}}',
  upcomingLimitUpdateText: 'Od {{date}} Twój limit salda będzie wynosić {{amount}}.',
  changeBalanceLimitBottomSheetTitle: 'Zmień limit salda',
  cancelBalanceLimitBottomSheetTitle: 'Usuń limit salda',
  changeBalanceLimitBottomSheetDescription: 'Czy na pewno chcesz zmienić swój limit salda na {{amount}}?',
  cancelBalanceLimitBottomSheetDescription: 'Czy na pewno chcesz usunąć swój limit salda?',
  cancelLimitSuccessMessage: 'Twój limit został usunięty.',
  changeLimitErrorMessage:
    'Wystąpił błąd podczas zmiany limitu salda. Spróbuj ponownie później lub skontaktuj się z obsługą klienta.',
  amountValidation: {
    minAmount: 'Minimalny limit salda to {{amount}}.',
    maxAmount: 'Maksymalny limit salda to {{amount}}.',
    notSameAsCurrent: 'To już jest Twój aktywny limit. Podaj inną kwotę.',
    required: 'Wybierz kwotę limitu.',
    valid: 'Podaj prawidłowy limit salda.',
  },
  permissionsErrorMessage: {
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Zanim złożysz wniosek o nowy limit, poczekaj, aż skończy się okres oczekiwania po Twoim teście odpowiedzialnej gry.',
    awaitingUpdateCooldownPeriod: 'Zanim złożysz wniosek o nowy limit, poczekaj, aż skończy się okres oczekiwania.',
    awaitingDeclineCooldownPeriod:
      'Twój ostatni wniosek został odrzucony. Zanim złożysz wniosek o nowy limit, poczekaj, aż skończy się okres oczekiwania.',
    referenceNotFound: 'Wystąpił błąd: nie znaleziono numeru sprawy. Skontaktuj się z obsługą klienta.',
    specialLimitUpdateRequestAlreadyQueued:
      'Twój wniosek o zmianę limitu jest już rozpatrywany. Dziękujemy za cierpliwość.',
    limitTypeNotEnabled: 'Limity salda dla tego okresu są obecnie niedostępne. Wybierz inny okres.',
    financialVerificationRequired:
      'Najpierw zweryfikuj swoją sytuację finansową. Zrobisz to w ustawieniach konta, w sekcji „Weryfikacje”.',
    periodNotEnabled: 'Ten okres jest niedostępny. Wybierz inny okres dla swojego limitu.',
    noChange: 'Ten limit salda jest taki sam jak Twój aktywny limit lub ostatni wniosek.',
    noLimitToCancel: 'Wystąpił błąd podczas zmiany limitu salda. Skontaktuj się z obsługą klienta.',
    declarationNeeded: 'Zanim zmienisz limit, musimy sprawdzić Twoje dane. Prześlij dokumenty do weryfikacji.',
    invalidLimitValue: 'Ta kwota jest nieprawidłowa. Wybierz inną kwotę lub skontaktuj się z obsługą klienta.',
    invalidUserId: 'Wystąpił błąd: nie znaleziono Twojego konta użytkownika. Skontaktuj się z obsługą klienta.',
    invalidModelState: 'Wystąpił błąd podczas zmiany limitu salda. Skontaktuj się z obsługą klienta.',
    balanceLimitUnderBalance: 'Ten limit salda jest niższy niż Twoje obecne saldo.',
    userNotVerified: 'Najpierw zweryfikuj swoją tożsamość. Zrobisz to w ustawieniach profilu, w sekcji „Weryfikacje”.',
    multiLimitUpdateNotEnabled: 'Nie możesz zmienić kilku limitów naraz.',
    jointLimitUpdateRequestRejected:
      'Ten limit nie został zmieniony, ponieważ inny limit z tego samego wniosku został odrzucony.',
  },
}
