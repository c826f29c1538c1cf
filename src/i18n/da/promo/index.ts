import { loyalty } from './loyalty'
import { tournaments } from './tournaments'

export const promo = {
  errorStateHeader: 'Kunne ikke indlæse tilbuddene',
  errorStateInformationText:
    'Noget gik galt, da tilbuddene skulle indlæses. Prøv igen senere, eller kontakt kundeservice, hvis problemet fortsætter.',
  emptyStateTitle: 'Der er ingen aktive tilbud lige nu. Kig snart forbi igen!',
  loyalty,
  tournaments,
  splash: {
    errorStateHeader: 'Kunne ikke indlæse {{splashQuizName}}',
    errorStateInformationText:
      'Der opstod en fejl, da vi ville indlæse {{splashQuizName}}. Prøv igen senere, eller kontakt kundeservice.',
    notAllowed: {
      description:
        'Du har ikke adgang til denne side, fordi du ikke kan modtage tilbud. Kontakt gerne kundeservice, hvis du har spørgsmål.',
      title: 'Tilbud er ikke tilgængelige for din konto',
    },
    splashBadRequestType: {
      noDepositMade: {
        title: 'Tilbud er ikke tilgængelige for din konto',
        description: 'Du kan ikke deltage i dette tilbud, fordi du endnu ikke har indbetalt.',
      },
      notAllowedSportPromotions: {
        title: 'Tilbud er ikke tilgængelige for din konto',
        description:
          'Du kan ikke deltage i dette tilbud, fordi du ikke opfylder betingelserne. Læs mere på siden med tilbud.',
      },
      notAllowedGamePromotions: {
        title: 'Tilbud er ikke tilgængelige for din konto',
        description: 'Du kan ikke deltage i dette tilbud, fordi du ikke kan modtage tilbud.',
      },
      userNotFound: {
        title: 'Kunne ikke indlæse {{splashQuizName}}',
        description:
          'Der opstod en fejl, da vi ville indlæse {{splashQuizName}}. Prøv igen senere, eller kontakt kundeservice.',
      },
      userNotOptedIn: {
        title: 'Tilbud er ikke tilgængelige for din konto',
        description: 'Du kan ikke deltage i dette tilbud, fordi du ikke har valgt det til.',
      },
      noBetPlaced: {
        title: 'Tilbud er ikke tilgængelige for din konto',
        description:
          'Du kan ikke deltage i dette tilbud, fordi du ikke opfylder betingelserne. Læs mere på siden med tilbud.',
      },
    },
  },
  vault: {
    tokensText: 'Tokens: {{tokens}}',
    errorStateInformationText:
      'Noget gik galt, da pengeboksen skulle indlæses. Prøv igen senere, eller kontakt kundeservice, hvis problemet fortsætter.',
    errorStateHeader: 'Kunne ikke indlæse pengeboksen',
    exitAlertConfirmButton: 'Forlad',
    exitAlertCancelButton: 'Annuller',
    exitAlertMessage: 'Er du sikker på, at du vil forlade pengeboksen?',
    exitAlertTitle: 'Forlad pengeboksen',
    notAllowed: {
      title: 'Tilbud er ikke tilgængelige for din konto',
      description:
        'Du har ikke adgang til denne side, fordi du ikke kan modtage tilbud. Kontakt gerne kundeservice, hvis du har spørgsmål.',
    },
  },
  promotionalCalendar: {
    errorStateInformationText:
      'Noget gik galt, da tilbudskalenderen skulle indlæses. Prøv igen senere, eller kontakt kundeservice, hvis problemet fortsætter.',
    errorStateHeader: 'Kunne ikke indlæse tilbudskalenderen',
    exitAlertConfirmButton: 'Forlad',
    exitAlertCancelButton: 'Annuller',
    exitAlertMessage: 'Er du sikker på, at du vil forlade tilbudskalenderen?',
    exitAlertTitle: 'Forlad tilbudskalenderen',
  },
  boosterPack: {
    boosterPacksLeftText: 'Tilgængelige: {{boosterPacksLeft}}',
    errorStateInformationText:
      'Noget gik galt, da boosterpakken skulle indlæses. Prøv igen senere, eller kontakt kundeservice, hvis problemet fortsætter.',
    errorStateHeader: 'Kunne ikke indlæse boosterpakken',
    exitAlertConfirmButton: 'Forlad',
    exitAlertCancelButton: 'Annuller',
    exitAlertMessage: 'Er du sikker på, at du vil forlade {{featureName}}?',
    exitAlertTitle: 'Forlad {{featureName}}',
  },
}
