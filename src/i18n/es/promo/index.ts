import { loyalty } from './loyalty'
import { tournaments } from './tournaments'

export const promo = {
  errorStateHeader: 'No se han podido cargar las promociones',
  errorStateInformationText:
    'Algo ha ido mal al cargar las promociones. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
  emptyStateTitle: 'Ahora mismo no hay promociones activas. ¡Vuelve pronto!',
  loyalty,
  tournaments,
  splash: {
    errorStateHeader: 'No se ha podido cargar {{splashQuizName}}',
    errorStateInformationText:
      'Algo ha ido mal al cargar {{splashQuizName}}. Inténtalo más tarde o contacta con atención al cliente.',
    notAllowed: {
      description:
        'Esta página no está disponible porque no puedes recibir promociones. Si tienes alguna duda, contacta con atención al cliente.',
      title: 'Promociones no disponibles para tu cuenta',
    },
    splashBadRequestType: {
      noDepositMade: {
        title: 'Promociones no disponibles para tu cuenta',
        description: 'No puedes participar en esta promoción porque todavía no has hecho ningún depósito.',
      },
      notAllowedSportPromotions: {
        title: 'Promociones no disponibles para tu cuenta',
        description:
          'No puedes participar en esta promoción porque no cumples las condiciones (consulta la página de promociones).',
      },
      notAllowedGamePromotions: {
        title: 'Promociones no disponibles para tu cuenta',
        description: 'No puedes participar en esta promoción porque no puedes recibir promociones.',
      },
      userNotFound: {
        title: 'No se ha podido cargar {{splashQuizName}}',
        description:
          'Algo ha ido mal al cargar {{splashQuizName}}. Inténtalo más tarde o contacta con atención al cliente.',
      },
      userNotOptedIn: {
        title: 'Promociones no disponibles para tu cuenta',
        description: 'No puedes participar en esta promoción porque no la has activado.',
      },
      noBetPlaced: {
        title: 'Promociones no disponibles para tu cuenta',
        description:
          'No puedes participar en esta promoción porque no cumples las condiciones (consulta la página de promociones).',
      },
    },
  },
  vault: {
    tokensText: 'Fichas: {{tokens}}',
    errorStateInformationText:
      'Algo ha ido mal al cargar la caja fuerte. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
    errorStateHeader: 'No se ha podido cargar la caja fuerte',
    exitAlertConfirmButton: 'Salir',
    exitAlertCancelButton: 'Cancelar',
    exitAlertMessage: '¿Seguro que quieres salir de la caja fuerte?',
    exitAlertTitle: 'Salir de la caja fuerte',
    notAllowed: {
      title: 'Promociones no disponibles para tu cuenta',
      description:
        'Esta página no está disponible porque no puedes recibir promociones. Si tienes alguna duda, contacta con atención al cliente.',
    },
  },
  promotionalCalendar: {
    errorStateInformationText:
      'Algo ha ido mal al cargar el calendario promocional. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
    errorStateHeader: 'No se ha podido cargar el calendario promocional',
    exitAlertConfirmButton: 'Salir',
    exitAlertCancelButton: 'Cancelar',
    exitAlertMessage: '¿Seguro que quieres salir del calendario promocional?',
    exitAlertTitle: 'Salir del calendario promocional',
  },
  boosterPack: {
    boosterPacksLeftText: 'Disponibles: {{boosterPacksLeft}}',
    errorStateInformationText:
      'Algo ha ido mal al cargar el booster pack. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
    errorStateHeader: 'No se ha podido cargar el booster pack',
    exitAlertConfirmButton: 'Salir',
    exitAlertCancelButton: 'Cancelar',
    exitAlertMessage: '¿Seguro que quieres salir de {{featureName}}?',
    exitAlertTitle: 'Salir de {{featureName}}',
  },
}
