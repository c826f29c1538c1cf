export const confirmation = {
  update: {
    noteTitle: 'Uwaga:',
    noteBody: {
      stayAboveDefaultValue_one: 'Twój limit zmieni się, gdy zatwierdzi go belgijska Komisja ds. Gier Losowych.',
      stayAboveDefaultValue_other: 'Twój limit zmieni się, gdy zatwierdzi go belgijska Komisja ds. Gier Losowych.',
      exceedDefaultValue_one:
        'Twój limit zmieni się, gdy zatwierdzi go belgijska Komisja ds. Gier Losowych. Potrwa to około {{count}} dnia.',
      exceedDefaultValue_other:
        'Twój limit zmieni się, gdy zatwierdzi go belgijska Komisja ds. Gier Losowych. Potrwa to około {{count}} dni.',
      fallBelowDefaultValue_one:
        'Czy na pewno chcesz obniżyć swój {{period}} limit wpłat do {{amount}}? Jeśli później zechcesz ustawić limit powyżej {{defaultValue}}, belgijska Komisja ds. Gier Losowych będzie musiała ponownie przeprowadzić pełną procedurę zatwierdzenia.',
      fallBelowDefaultValue_other:
        'Czy na pewno chcesz obniżyć swój {{period}} limit wpłat do {{amount}}? Jeśli później zechcesz ustawić limit powyżej {{defaultValue}}, belgijska Komisja ds. Gier Losowych będzie musiała ponownie przeprowadzić pełną procedurę zatwierdzenia.',
      stayBelowDefaultValue_one: '',
      stayBelowDefaultValue_other: '',
    },
  },
  cancel: {
    noteTitle: 'Uwaga:',
    noteBody: {
      stayAboveDefaultValue_one: 'Twój limit zostanie usunięty, gdy zatwierdzi to belgijska Komisja ds. Gier Losowych.',
      stayAboveDefaultValue_other:
        'Twój limit zostanie usunięty, gdy zatwierdzi to belgijska Komisja ds. Gier Losowych.',
      exceedDefaultValue_one:
        'Twój limit zostanie usunięty, gdy zatwierdzi to belgijska Komisja ds. Gier Losowych. Potrwa to około {{count}} dnia.',
      exceedDefaultValue_other:
        'Twój limit zostanie usunięty, gdy zatwierdzi to belgijska Komisja ds. Gier Losowych. Potrwa to około {{count}} dni.',
      stayBelowDefaultValue: '',
      fallBelowDefaultValue_one: '',
      fallBelowDefaultValue_other: '',
    },
  },
  permissionsErrorMessage: {
    invalidModelState: 'Wystąpił błąd podczas zmiany limitu wpłat. Skontaktuj się z obsługą klienta.',
    invalidUserId: 'Wystąpił błąd: nie znaleziono Twojego konta użytkownika. Skontaktuj się z obsługą klienta.',
    invalidLimitValue: 'Ta kwota jest nieprawidłowa. Wybierz inną kwotę lub skontaktuj się z obsługą klienta.',
    declarationNeeded: 'Zanim zmienisz limit, musimy sprawdzić Twoje dane. Prześlij dokumenty do weryfikacji.',
    noLimitToCancel: 'Wystąpił błąd podczas zmiany limitu wpłat. Skontaktuj się z obsługą klienta.',
    noChange: 'Ten limit jest taki sam jak Twój aktywny limit lub ostatni wniosek.',
    periodNotEnabled: 'Ten okres jest niedostępny. Wybierz inny okres dla swojego limitu.',
    financialVerificationRequired:
      'Najpierw zweryfikuj swoją sytuację finansową. Zrobisz to w ustawieniach konta, w sekcji „Weryfikacje”.',
    limitTypeNotEnabled: 'Limity wpłat dla tego okresu są obecnie niedostępne. Wybierz inny okres.',
    specialLimitUpdateRequestAlreadyQueued:
      'Twój wniosek o zmianę limitu jest już rozpatrywany. Dziękujemy za cierpliwość.',
    awaitingUpdateCooldownPeriod: 'Zanim złożysz wniosek o nowy limit, poczekaj, aż skończy się okres oczekiwania.',
    awaitingDeclineCooldownPeriod:
      'Twój ostatni wniosek został odrzucony. Zanim złożysz wniosek o nowy limit, poczekaj, aż skończy się okres oczekiwania.',
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Zanim złożysz wniosek o nowy limit, poczekaj, aż skończy się okres oczekiwania po Twoim teście odpowiedzialnej gry.',
    referenceNotFound: 'Wystąpił błąd: nie znaleziono numeru sprawy. Skontaktuj się z obsługą klienta.',
    balanceLimitUnderBalance: 'Ten limit salda jest niższy niż Twoje obecne saldo.',
    userNotVerified: 'Najpierw zweryfikuj swoją tożsamość. Zrobisz to w ustawieniach profilu, w sekcji „Weryfikacje”.',
    multiLimitUpdateNotEnabled: 'Nie możesz zmienić kilku limitów naraz.',
    jointLimitUpdateRequestRejected:
      'Ten limit nie został zmieniony, ponieważ inny limit z tego samego wniosku został odrzucony.',
  },
  detailedUserLimitUpdateRequestState: {
    approved: 'Twój {{period}} limit wpłat został zmieniony.',
    declined: 'Twój limit wpłat nie został zmieniony. Więcej informacji uzyskasz w obsłudze klienta.',
    expired: 'Twój limit wpłat nie został zmieniony. Więcej informacji uzyskasz w obsłudze klienta.',
    queuedUnknownReason: 'Wystąpił błąd podczas zmiany limitu wpłat. Więcej informacji uzyskasz w obsłudze klienta.',
    awaitingCooldownPeriodUpdateRequest:
      'Otrzymaliśmy wniosek o nowy {{period}} limit wpłat. Powinien zacząć obowiązywać {{date}}.',
    awaitingCooldownPeriodCancelRequest: 'Twój {{period}} limit wpłat zostanie usunięty {{date}}.',
    awaitingSolvencyVerificationDocuments:
      'Twój nowy {{period}} limit wpłat czeka na sprawdzenie wypłacalności. Prześlij wymagane dokumenty.',
    awaitingApprovalFromBGC:
      'Twój nowy {{period}} limit wpłat czeka na zatwierdzenie przez belgijską Komisję ds. Gier Losowych. Zwykle trwa to 3 dni.',
    declinedByBGC:
      'Twój nowy {{period}} limit wpłat został odrzucony przez belgijską Komisję ds. Gier Losowych. Więcej informacji uzyskasz w obsłudze klienta.',
    declinedByManualApproval: 'Twój limit wpłat nie został zmieniony. Więcej informacji uzyskasz w obsłudze klienta.',
    pGSIRequiredByPlayingBehavior:
      'Twój nowy {{period}} limit wpłat czeka na test samooceny PGSI. Rozwiąż go na naszej stronie internetowej.',
    pGSIRequiredByAge:
      'Twój nowy {{period}} limit wpłat czeka na test samooceny PGSI. Rozwiąż go na naszej stronie internetowej.',
    thirtyDaysCooldownByPlayingBehavior:
      'Twój nowy {{period}} limit wpłat jest wstrzymany na 30 dni ze względu na Twój sposób gry.',
    awaitingApprovalFromNationalBank:
      'Twój nowy {{period}} limit wpłat czeka na zatwierdzenie przez Narodowy Bank Belgii.',
    queuedCanExceedResponseUnknown:
      'Wystąpił błąd podczas zmiany limitu wpłat. Więcej informacji uzyskasz w obsłudze klienta.',
    queuedForManualApproval: 'Twój nowy {{period}} limit wpłat czeka na ręczne zatwierdzenie.',
    declinedResponsibleGamingTest:
      'Twój nowy {{period}} limit wpłat został odrzucony ze względu na wynik testu odpowiedzialnej gry.',
    awaitingResponsibleGamingTestResponse:
      'Twój nowy {{period}} limit wpłat czeka na test odpowiedzialnej gry. Rozwiąż test, aby kontynuować.',
    awaitingManualApprovalResponsibleGamingTest:
      'Twój nowy {{period}} limit wpłat czeka na ręczne zatwierdzenie ze względu na test odpowiedzialnej gry.',
    awaitingResponsibleGamingContactMoment:
      'Zanim podwyższymy Twój limit, musimy z Tobą porozmawiać. Obsługa klienta wkrótce się z Tobą skontaktuje.',
    awaitingFinancialVerificationApproval:
      'Sprawdzamy Twój dokument do weryfikacji finansowej. Dziękujemy za cierpliwość.',
  },
}
