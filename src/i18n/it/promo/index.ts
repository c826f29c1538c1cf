import { loyalty } from './loyalty'
import { tournaments } from './tournaments'

export const promo = {
  errorStateHeader: 'Impossibile caricare le promozioni',
  errorStateInformationText:
    "Qualcosa è andato storto durante il caricamento delle promozioni. Riprova più tardi o contatta l'assistenza se il problema persiste.",
  emptyStateTitle: 'Al momento non ci sono promozioni attive, torna presto!',
  loyalty,
  tournaments,
  splash: {
    errorStateHeader: 'Impossibile caricare {{splashQuizName}}',
    errorStateInformationText:
      "Si è verificato un errore durante il caricamento di {{splashQuizName}}. Riprova più tardi o contatta l'assistenza.",
    notAllowed: {
      description:
        "Questa pagina non è disponibile perché non ti è consentito ricevere promozioni. Se hai domande, contatta l'assistenza.",
      title: 'Promozioni non disponibili per il tuo conto gioco',
    },
    splashBadRequestType: {
      noDepositMade: {
        title: 'Promozioni non disponibili per il tuo conto gioco',
        description: 'Non puoi partecipare a questa promozione perché non hai ancora effettuato un deposito.',
      },
      notAllowedSportPromotions: {
        title: 'Promozioni non disponibili per il tuo conto gioco',
        description:
          'Non puoi partecipare a questa promozione perché non soddisfi le condizioni (per saperne di più, vedi la pagina Promo).',
      },
      notAllowedGamePromotions: {
        title: 'Promozioni non disponibili per il tuo conto gioco',
        description: 'Non puoi partecipare a questa promozione perché non ti è consentito ricevere promozioni.',
      },
      userNotFound: {
        title: 'Impossibile caricare {{splashQuizName}}',
        description:
          "Si è verificato un errore durante il caricamento di {{splashQuizName}}. Riprova più tardi o contatta l'assistenza.",
      },
      userNotOptedIn: {
        title: 'Promozioni non disponibili per il tuo conto gioco',
        description: 'Non puoi partecipare a questa promozione perché non hai dato la tua adesione.',
      },
      noBetPlaced: {
        title: 'Promozioni non disponibili per il tuo conto gioco',
        description:
          'Non puoi partecipare a questa promozione perché non soddisfi le condizioni (per saperne di più, vedi la pagina Promo).',
      },
    },
  },
  vault: {
    tokensText: 'Gettoni: {{tokens}}',
    errorStateInformationText:
      "Qualcosa è andato storto durante il caricamento del caveau. Riprova più tardi o contatta l'assistenza se il problema persiste.",
    errorStateHeader: 'Impossibile caricare il caveau',
    exitAlertConfirmButton: 'Esci',
    exitAlertCancelButton: 'Annulla',
    exitAlertMessage: 'Vuoi davvero uscire dal caveau?',
    exitAlertTitle: 'Esci dal caveau',
    notAllowed: {
      title: 'Promozioni non disponibili per il tuo conto gioco',
      description:
        "Questa pagina non è disponibile perché non ti è consentito ricevere promozioni. Se hai domande, contatta l'assistenza.",
    },
  },
  promotionalCalendar: {
    errorStateInformationText:
      "Qualcosa è andato storto durante il caricamento del calendario promozionale. Riprova più tardi o contatta l'assistenza se il problema persiste.",
    errorStateHeader: 'Impossibile caricare il calendario promozionale',
    exitAlertConfirmButton: 'Esci',
    exitAlertCancelButton: 'Annulla',
    exitAlertMessage: 'Vuoi davvero uscire dal calendario promozionale?',
    exitAlertTitle: 'Esci dal calendario promozionale',
  },
  boosterPack: {
    boosterPacksLeftText: 'Disponibili: {{boosterPacksLeft}}',
    errorStateInformationText:
      "Qualcosa è andato storto durante il caricamento del booster pack. Riprova più tardi o contatta l'assistenza se il problema persiste.",
    errorStateHeader: 'Impossibile caricare il booster pack',
    exitAlertConfirmButton: 'Esci',
    exitAlertCancelButton: 'Annulla',
    exitAlertMessage: 'Vuoi davvero uscire da {{featureName}}?',
    exitAlertTitle: 'Esci da {{featureName}}',
  },
}
