import { confirmation } from './confirmation'
import { multiLimit } from './multiLimit'

export const depositLimits = {
  depositLimitsHeader: 'Limity wpłat',
  depositLimitRequestsHeader: 'Wnioski o limit wpłat',
  depositLimitRequestsErrorStateHeader: 'Nie udało się wczytać wniosków o limit wpłat',
  depositLimitRequestsErrorStateInformationText:
    'Wystąpił błąd podczas wczytywania Twoich limitów wpłat. Spróbuj ponownie później lub skontaktuj się z obsługą klienta.',
  depositLimitRequestsEmptyStateTitle: 'Nie masz żadnych wniosków o zmianę limitu wpłat',
  informationText:
    'Zachowaj kontrolę. Ustaw limity wpłat, aby zdecydować, ile możesz wpłacić dziennie, tygodniowo lub miesięcznie.',
  limitTitle: '{{period}} limit',
  amountLeftText: 'Pozostało {{amount}}',
  notSetText: 'Nie ustawiono',
  changeLimitButton: 'Zmień',
  cancelLimitButton: 'Usuń',
  newLimitActiveFromLabel: 'Twój nowy limit obowiązuje od {{date}}',
  declineCooldownWarning:
    'Twój wniosek o zmianę tego limitu wpłat został odrzucony. Do {{dateUntil}} nie możesz złożyć wniosku o wyższy limit dla tego okresu.',
  updateLimitRequestTitle: '{{value}} (zmiana: {{period}} limit)',
  cancelLimitRequestTitle: 'Usunięcie: {{period}} limit',
  changeDepositLimitLabel: 'Zmień swój {{period}} limit',
  saveDepositLimitButton: 'Zapisz {{period}} limit',
  bottomSheetConfirmButton: 'Dalej',
  bottomSheetCancelButton: 'Anuluj',
  cancelBalanceLimitBottomSheetTitle: 'Usuń limit wpłat',
  cancelBalanceLimitBottomSheetDescription: 'Czy na pewno chcesz usunąć swój limit wpłat?',
  changeBalanceLimitBottomSheetDescription: 'Czy na pewno chcesz zmienić swój limit wpłat na {{amount}}?',
  changeBalanceLimitBottomSheetTitle: 'Zmień limit wpłat',
  changeLimitErrorMessage:
    'Wystąpił błąd podczas zmiany limitu wpłat. Spróbuj ponownie później lub skontaktuj się z obsługą klienta.',
  openChatButton: 'Otwórz czat',
  statusNoteTitle: 'Uwaga:',
  startTestButton: 'Rozpocznij test',
  detailedUserLimitStatus: {
    active: '',
    cancelled: '',
    expired: '',
    expiringUnknownReason: 'Twój {{period}} limit wpłat wygasa z nieznanego powodu.',
    awaitingCooldownPeriodCancelRequest: 'Twój {{period}} limit wpłat zostanie usunięty {{date}}.',
    awaitingCooldownPeriodUpdateRequest: 'Od {{date}} Twój {{period}} limit wpłat będzie wynosić {{amount}}.',
    awaitingSolvencyVerificationDocuments:
      'Zanim zmienimy Twój {{period}} limit wpłat, potrzebujemy dokumentów o Twojej wypłacalności.',
    awaitingApprovalFromBGC: 'Twój wniosek czeka na zatwierdzenie przez belgijską Komisję ds. Gier Losowych (BGC).',
    awaitingApprovalFromNationalBank: 'Twój {{period}} limit wpłat czeka na zatwierdzenie przez Narodowy Bank Belgii.',
    expiringCanExceedResponseUnknown:
      'Wystąpił błąd podczas kontaktu z Narodowym Bankiem Belgii. Skontaktuj się z obsługą klienta.',
    expiringManualApproval: 'Twój {{period}} limit wpłat wygasa po ręcznym zatwierdzeniu.',
    awaitingManualApprovalResponsibleGamingTest:
      'Twój {{period}} limit wpłat czeka na ręczne zatwierdzenie ze względu na test odpowiedzialnej gry.',
    awaitingResponsibleGamingTestResponse: 'Rozwiąż test odpowiedzialnej gry, aby zmienić swój {{period}} limit wpłat.',
    awaitingResponsibleGamingContactMoment:
      'Zanim podwyższymy Twój limit, musimy z Tobą porozmawiać. Obsługa klienta wkrótce się z Tobą skontaktuje.',
    awaitingFinancialVerificationApproval:
      'Sprawdzamy Twój dokument do weryfikacji finansowej. Dziękujemy za cierpliwość.',
    none: '',
  },
  specialDepositLimitDGOJ: {
    specialDepositLimitDGOJWarning:
      'Nie możesz złożyć wniosku o limity wpłat wyższe niż:\n{{defaultDailyLimit}} euro dziennie\n{{defaultWeeklyLimit}} euro tygodniowo\n{{defaultMonthlyLimit}} euro miesięcznie\nDo: {{dateUntil}}\nPowód: {{reason}}\nNadal możesz obniżyć swoje limity.',
    specialLimitPermissionReasons: {
      none: 'Nieznany',
      awaitingUpdateCooldownPeriod: 'Okres oczekiwania po ostatniej zmianie limitu jeszcze się nie skończył',
      awaitingResponsibleGamingTestCooldownPeriod:
        'Okres oczekiwania po Twoim teście odpowiedzialnej gry jeszcze się nie skończył',
      awaitingDeclineCooldownPeriod: 'Okres oczekiwania po odrzuceniu wniosku jeszcze się nie skończył',
    },
  },
  exceedRequest: {
    title: 'Sprawdzenie przez Narodowy Bank Belgii',
    requestDateCaption: 'Data wniosku: {{requestDate}}',
    description:
      'Aby podwyższyć limit wpłat powyżej {{maxWeeklyFinancialVerificationRequired}} tygodniowo, potrzebujesz zgody Narodowego Banku Belgii. Nawet wtedy nowy limit zostanie zatwierdzony dopiero po 72 godzinach od daty wniosku.',
    bgcCanExceedResponse: {
      canExceed: 'Zatwierdzono',
      cannotExceed: 'Odrzucono',
      unknown: 'Status nieznany',
      pending: 'W toku',
    },
  },
  confirmation,
  amountValidation: {
    required: 'Wybierz, ile ma wynosić Twój {{period}} limit wpłat.',
    positive: 'Twój {{period}} limit wpłat musi być wyższy niż 0.',
    minAmount: 'Minimalny {{period}} limit wpłat to {{amount}}.',
    maxAmount: 'Maksymalny {{period}} limit wpłat to {{amount}}.',
    valid: 'Podaj prawidłowy limit wpłat.',
  },
  multiLimit,
}
