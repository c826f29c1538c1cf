import { loyalty } from './loyalty'
import { tournaments } from './tournaments'

export const promo = {
  errorStateHeader: 'Het laden van de promoties is mislukt',
  errorStateInformationText:
    'Er is iets misgegaan tijdens het laden van de promoties. Probeer het later opnieuw of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
  emptyStateTitle: 'Er zijn nu geen actieve promoties, kijk binnenkort nog eens!',
  loyalty,
  tournaments,
  splash: {
    errorStateHeader: 'Het laden van {{splashQuizName}} is mislukt.',
    errorStateInformationText:
      'Er is een fout opgetreden tijdens het laden van de {{splashQuizName}}. Probeer het later nog eens of neem contact op met de klantenservice.',
    notAllowed: {
      description:
        'Deze pagina is niet beschikbaar voor jou omdat je geen bonussen mag ontvangen. Neem gerust contact op met de klantenservice als je vragen hebt.',
      title: 'Bonussen zijn niet beschikbaar voor je account',
    },
    splashBadRequestType: {
      noDepositMade: {
        title: 'Bonussen zijn niet beschikbaar voor je account',
        description: 'Je mag niet deelnemen aan deze promotie omdat je nog niet hebt gestort.',
      },
      notAllowedSportPromotions: {
        title: 'Bonussen zijn niet beschikbaar voor je account',
        description:
          'Je mag niet deelnemen aan deze promotie omdat je niet aan de voorwaarden hebt voldaan (zie de Promo-pagina voor meer informatie).',
      },
      notAllowedGamePromotions: {
        title: 'Bonussen zijn niet beschikbaar voor je account',
        description: 'Je mag niet deelnemen aan deze promotie omdat je geen promoties mag ontvangen.',
      },
      userNotFound: {
        title: 'Het laden van {{splashQuizName}} is mislukt',
        description:
          'Er is een fout opgetreden tijdens het laden van de {{splashQuizName}}. Probeer het later nog eens of neem contact op met de klantenservice.',
      },
      userNotOptedIn: {
        title: 'Bonussen zijn niet beschikbaar voor je account',
        description: 'Je mag niet deelnemen aan deze promotie omdat je geen opt-in hebt gegeven.',
      },
      noBetPlaced: {
        title: 'Bonussen zijn niet beschikbaar voor je account',
        description: 'Je kunt niet deelnemen aan deze promotie omdat je nog geen weddenschap hebt geplaatst.',
      },
    },
  },
  vault: {
    tokensText: 'Tokens: {{tokens}}',
    errorStateInformationText:
      'Er is iets misgegaan tijdens het laden van de kluis. Probeer het later nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
    errorStateHeader: 'Het laden van de kluis is mislukt',
    exitAlertConfirmButton: 'Verlaat',
    exitAlertCancelButton: 'Annuleren',
    exitAlertMessage: 'Weet je zeker dat je de kluis wilt verlaten?',
    exitAlertTitle: 'Kluis verlaten',
    notAllowed: {
      title: 'Bonussen zijn niet beschikbaar voor je account',
      description:
        'Deze pagina is niet beschikbaar voor jou omdat je geen bonussen mag ontvangen. Neem gerust contact op met de klantenservice als je vragen hebt.',
    },
  },
  promotionalCalendar: {
    errorStateInformationText:
      'Er is iets misgegaan tijdens het laden van de promotiekalender. Probeer het later nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
    errorStateHeader: 'Het laden van de promotiekalender is mislukt',
    exitAlertConfirmButton: 'Verlaat',
    exitAlertCancelButton: 'Annuleren',
    exitAlertMessage: 'Weet je zeker dat je de promotiekalender wilt verlaten?',
    exitAlertTitle: 'Promotiekalender verlaten',
  },
  boosterPack: {
    boosterPacksLeftText: 'Beschikbaar: {{boosterPacksLeft}}',
    errorStateInformationText:
      'Er is iets misgegaan tijdens het laden van het booster pack. Probeer het later nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
    errorStateHeader: 'Het laden van het booster pack is mislukt',
    exitAlertConfirmButton: 'Verlaat',
    exitAlertCancelButton: 'Annuleren',
    exitAlertMessage: 'Weet u zeker dat u het {{featureName}} wilt verlaten?',
    exitAlertTitle: '{{featureName}} verlaten',
  },
}
