import { loyalty } from './loyalty'
import { tournaments } from './tournaments'

export const promo = {
  errorStateHeader: 'Het laden van de promoties is mislukt',
  errorStateInformationText:
    'Er is iets misgegaan tijdens het laden van de promoties. Probeer het later opnieuw of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
  emptyStateTitle: 'Er zijn momenteel geen actieve promoties, kom binnenkort terug!',
  loyalty,
  tournaments,
  splash: {
    errorStateHeader: 'Het laden van de {{splashQuizName}} is mislukt',
    errorStateInformationText:
      'Er is een fout opgetreden tijdens het laden van de {{splashQuizName}}. Probeer het later opnieuw of neem contact op met de klantendienst.',
    notAllowed: {
      description:
        'Deze pagina is niet beschikbaar voor u omdat u geen promoties mag ontvangen. Neem gerust contact op met de klantenservice als u vragen hebt.',
      title: 'Promoties niet beschikbaar voor uw account',
    },
    splashBadRequestType: {
      noDepositMade: {
        title: 'Promoties niet beschikbaar voor uw account',
        description: 'Je mag niet deelnemen aan deze promotie omdat je nog niet hebt gestort.',
      },
      notAllowedSportPromotions: {
        title: 'Promoties niet beschikbaar voor uw account',
        description:
          'Je mag niet deelnemen aan deze promotie omdat je niet aan de voorwaarden hebt voldaan (zie de Promo-pagina voor meer informatie).',
      },
      notAllowedGamePromotions: {
        title: 'Promoties niet beschikbaar voor uw account',
        description: 'Je mag niet deelnemen aan deze promotie omdat je geen promoties mag ontvangen.',
      },
      userNotFound: {
        title: 'Het laden van de {{splashQuizName}} is mislukt',
        description:
          'Er is een fout opgetreden tijdens het laden van de {{splashQuizName}}. Probeer het later opnieuw of neem contact op met de klantendienst.',
      },
      userNotOptedIn: {
        title: 'Promoties niet beschikbaar voor uw account',
        description: 'Je mag niet deelnemen aan deze promotie omdat je geen opt-in hebt gegeven.',
      },
      noBetPlaced: {
        title: 'Promoties niet beschikbaar voor uw account',
        description:
          'Je mag niet deelnemen aan deze promotie omdat je niet aan de voorwaarden hebt voldaan (zie de Promo-pagina voor meer informatie).',
      },
    },
  },
  vault: {
    tokensText: 'Tokens: {{tokens}}',
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van de kluis. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    errorStateHeader: 'Het laden van de kluis is mislukt',
    exitAlertConfirmButton: 'Verlaten',
    exitAlertCancelButton: 'Annuleren',
    exitAlertMessage: 'Weet u zeker dat u de kluis wilt verlaten?',
    exitAlertTitle: 'Kluis verlaten',
    notAllowed: {
      title: 'Promoties niet beschikbaar voor uw account',
      description:
        'Deze pagina is niet beschikbaar voor u omdat u geen promoties mag ontvangen. Neem gerust contact op met de klantenservice als u vragen hebt.',
    },
  },
  promotionalCalendar: {
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van de promotiekalender. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    errorStateHeader: 'De promotiekalender kon niet worden geladen',
    exitAlertConfirmButton: 'Verlaten',
    exitAlertCancelButton: 'Annuleren',
    exitAlertMessage: 'Weet u zeker dat u de promotiekalender wilt verlaten?',
    exitAlertTitle: 'Promotiekalender verlaten',
  },
  boosterPack: {
    boosterPacksLeftText: 'Beschikbaar: {{boosterPacksLeft}}',
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van het booster pack. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    errorStateHeader: 'Het booster pack kon niet worden geladen',
    exitAlertConfirmButton: 'Verlaten',
    exitAlertCancelButton: 'Annuleren',
    exitAlertMessage: 'Weet u zeker dat u  het {{featureName}} wilt afsluiten?',
    exitAlertTitle: '{{featureName}} verlaten',
  },
}
