import { loyalty } from './loyalty'
import { tournaments } from './tournaments'

export const promo = {
  errorStateHeader: 'Aktionen konnten nicht geladen werden',
  errorStateInformationText:
    'Beim Laden der Aktionen ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
  emptyStateTitle: 'Zurzeit gibt es keine Aktionen. Schau bald wieder vorbei!',
  loyalty,
  tournaments,
  splash: {
    errorStateHeader: '{{splashQuizName}} konnte nicht geladen werden',
    errorStateInformationText:
      'Beim Laden ist ein Fehler aufgetreten ({{splashQuizName}}). Versuch es später noch einmal oder wende dich an den Support.',
    notAllowed: {
      description:
        'Diese Seite ist für dich nicht verfügbar, weil du keine Aktionen erhalten darfst. Bei Fragen hilft dir der Support gern weiter.',
      title: 'Aktionen für dein Konto nicht verfügbar',
    },
    splashBadRequestType: {
      noDepositMade: {
        title: 'Aktionen für dein Konto nicht verfügbar',
        description: 'Du kannst an dieser Aktion nicht teilnehmen, weil du noch nichts eingezahlt hast.',
      },
      notAllowedSportPromotions: {
        title: 'Aktionen für dein Konto nicht verfügbar',
        description:
          'Du kannst an dieser Aktion nicht teilnehmen, weil du die Bedingungen nicht erfüllst (mehr dazu auf der Aktionsseite).',
      },
      notAllowedGamePromotions: {
        title: 'Aktionen für dein Konto nicht verfügbar',
        description: 'Du kannst an dieser Aktion nicht teilnehmen, weil du keine Aktionen erhalten darfst.',
      },
      userNotFound: {
        title: '{{splashQuizName}} konnte nicht geladen werden',
        description:
          'Beim Laden ist ein Fehler aufgetreten ({{splashQuizName}}). Versuch es später noch einmal oder wende dich an den Support.',
      },
      userNotOptedIn: {
        title: 'Aktionen für dein Konto nicht verfügbar',
        description: 'Du kannst an dieser Aktion nicht teilnehmen, weil du sie nicht freigegeben hast.',
      },
      noBetPlaced: {
        title: 'Aktionen für dein Konto nicht verfügbar',
        description:
          'Du kannst an dieser Aktion nicht teilnehmen, weil du die Bedingungen nicht erfüllst (mehr dazu auf der Aktionsseite).',
      },
    },
  },
  vault: {
    tokensText: 'Tokens: {{tokens}}',
    errorStateInformationText:
      'Beim Laden des Tresors ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
    errorStateHeader: 'Tresor konnte nicht geladen werden',
    exitAlertConfirmButton: 'Verlassen',
    exitAlertCancelButton: 'Abbrechen',
    exitAlertMessage: 'Möchtest du den Tresor wirklich verlassen?',
    exitAlertTitle: 'Tresor verlassen',
    notAllowed: {
      title: 'Aktionen für dein Konto nicht verfügbar',
      description:
        'Diese Seite ist für dich nicht verfügbar, weil du keine Aktionen erhalten darfst. Bei Fragen hilft dir der Support gern weiter.',
    },
  },
  promotionalCalendar: {
    errorStateInformationText:
      'Beim Laden des Aktionskalenders ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
    errorStateHeader: 'Aktionskalender konnte nicht geladen werden',
    exitAlertConfirmButton: 'Verlassen',
    exitAlertCancelButton: 'Abbrechen',
    exitAlertMessage: 'Möchtest du den Aktionskalender wirklich verlassen?',
    exitAlertTitle: 'Aktionskalender verlassen',
  },
  boosterPack: {
    boosterPacksLeftText: 'Verfügbar: {{boosterPacksLeft}}',
    errorStateInformationText:
      'Beim Laden des Boosterpacks ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
    errorStateHeader: 'Boosterpack konnte nicht geladen werden',
    exitAlertConfirmButton: 'Verlassen',
    exitAlertCancelButton: 'Abbrechen',
    exitAlertMessage: 'Möchtest du das Boosterpack wirklich verlassen?',
    exitAlertTitle: 'Boosterpack verlassen',
  },
} as const
