import { loyalty } from './loyalty'
import { tournaments } from './tournaments'

export const promo = {
  errorStateHeader: 'Impossible de charger les promotions',
  errorStateInformationText:
    "Un problème s'est produit lors du chargement des promotions. Réessayez plus tard ou contactez le service client si le problème persiste.",
  emptyStateTitle: "Il n'y a pas de promotions actives pour le moment, revenez bientôt !",
  loyalty,
  tournaments,
  splash: {
    errorStateHeader: 'Impossible de charger le {{splashQuizName}}',
    errorStateInformationText:
      "Un problème s'est produit lors du chargement du {{splashQuizName}}. Réessayez plus tard ou contactez le service client.",
    notAllowed: {
      description:
        "Cette page n'est pas disponible pour vous parce que vous ne pouvez pas recevoir de promotions. N'hésitez pas à contacter le service client si vous avez des questions.",
      title: 'Promotions indisponibles pour votre compte',
    },
    splashBadRequestType: {
      noDepositMade: {
        title: 'Promotions indisponibles pour votre compte',
        description:
          "Vous ne pouvez pas participer à cette promotion parce que vous n'avez pas encore effectué de dépôt.",
      },
      notAllowedSportPromotions: {
        title: 'Promotions indisponibles pour votre compte',
        description:
          "Vous ne pouvez pas participer à cette promotion parce que vous n'en remplissez pas les conditions (plus d'infos sur la page Promo).",
      },
      notAllowedGamePromotions: {
        title: 'Promotions indisponibles pour votre compte',
        description:
          'Vous ne pouvez pas participer à cette promotion parce que vous ne pouvez pas recevoir de promotions.',
      },
      userNotFound: {
        title: 'Impossible de charger le {{splashQuizName}}',
        description:
          "Un problème s'est produit lors du chargement du {{splashQuizName}}. Réessayez plus tard ou contactez le service client.",
      },
      userNotOptedIn: {
        title: 'Promotions indisponibles pour votre compte',
        description: "Vous ne pouvez pas participer à cette promotion parce que vous ne l'avez pas activée.",
      },
      noBetPlaced: {
        title: 'Promotions indisponibles pour votre compte',
        description:
          "Vous ne pouvez pas participer à cette promotion parce que vous n'en remplissez pas les conditions (plus d'infos sur la page Promo).",
      },
    },
  },
  vault: {
    tokensText: 'Tokens: {{tokens}}',
    errorStateInformationText:
      "Un problème s'est produit lors du chargement du coffre-fort. Réessayez plus tard ou contactez le service client si le problème persiste.",
    errorStateHeader: 'Impossible de charger le coffre-fort',
    exitAlertConfirmButton: 'Quitter',
    exitAlertCancelButton: 'Annuler',
    exitAlertMessage: 'Êtes-vous sûr de vouloir quitter le coffre-fort ?',
    exitAlertTitle: 'Quitter le coffre-fort',
    notAllowed: {
      title: 'Promotions indisponibles pour votre compte',
      description:
        "Cette page n'est pas disponible pour vous parce que vous ne pouvez pas recevoir de promotions. N'hésitez pas à contacter le service client si vous avez des questions.",
    },
  },
  promotionalCalendar: {
    errorStateInformationText:
      "Un problème s'est produit lors du chargement du calendrier promotionnel. Réessayez plus tard ou contactez le service client si le problème persiste.",
    errorStateHeader: 'Impossible de charger le calendrier promotionnel',
    exitAlertConfirmButton: 'Quitter',
    exitAlertCancelButton: 'Annuler',
    exitAlertMessage: 'Êtes-vous sûr de vouloir quitter le calendrier promotionnel ?',
    exitAlertTitle: 'Quitter le calendrier promotionnel',
  },
  boosterPack: {
    boosterPacksLeftText: 'Disponibles : {{boosterPacksLeft}}',
    errorStateInformationText:
      "Un problème s'est produit lors du chargement du pack booster. Réessayez plus tard ou contactez le service client si le problème persiste.",
    errorStateHeader: 'Impossible de charger le pack booster',
    exitAlertConfirmButton: 'Quitter',
    exitAlertCancelButton: 'Annuler',
    exitAlertMessage: 'Êtes-vous sûr de vouloir quitter le {{featureName}}\u00a0?',
    exitAlertTitle: 'Quitter le {{featureName}}',
  },
}
