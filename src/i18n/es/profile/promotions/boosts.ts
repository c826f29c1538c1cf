export const boosts = {
  header: 'Aumenta tus ganancias',
  winsTab: 'Premios',
  lastUpdatedText: 'Última actualización: {{datetime}}',
  winsEmptyStateTitle: 'Todavía no hay premios',
  cancelBoostGoBackButton: 'Volver',
  earlyMaxPayoutLabel: 'Pago máximo anticipado',
  maxPayoutRewardLabel: 'Recompensa por pago máximo',
  durationLabel: 'Duración',
  earlyPayoutAlertTitle: 'Pago anticipado posible',
  earlyPayoutAlertDescription: 'Recibirás el pago en cuanto alcances la ganancia máxima de {{maxPayout}}.',
  activateNowButton: 'Activar ahora',
  timeLeftToActivateLabel: 'Tiempo para activar:',
  betNowButton: 'Apostar ahora',
  playNowButton: 'Jugar ahora',
  payoutPending: 'Pendiente',
  activateErrorMessage:
    'No se ha podido activar. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
  payoutAmountLabel: 'Importe del pago',
  activatedLabel: 'Activado',
  paidOutLabel: 'Pagado',
  payoutTypeLabel: 'Tipo de pago',
  minimumWinAmountLabel: 'Ganancia mínima',
  winsErrorStateInformationText:
    'Algo ha ido mal al cargar los premios de tus boosts. Inténtalo más tarde o contacta con atención al cliente.',
  caption:
    'Descubre qué {{boostsFeatureName}} vas a tener pronto, activa lo que ya esté disponible y aprovecha lo que esté en marcha para aumentar tus ganancias.',
  boostsIconsExplainedLink: '{{boostFeatureName}}: qué significan los iconos',
  activeBoostsTitle: '{{boostsFeatureName, capitalize}} en marcha',
  scheduledBoostsTitle: '{{boostsFeatureName, capitalize}} en camino',
  unclaimedBoostsTitle: 'Activa tus {{boostsFeatureName}}',
  emptyStateTitle: 'No hay {{boostsFeatureName}}',
  emptyStateDescription: 'Vuelve pronto para descubrir más {{boostsFeatureName}} y ofertas exclusivas.',
  cancelBoostButton: 'Cancelar {{boostFeatureName}}',
  cancelBoostAlertTitle: 'Cancelar tu {{boostFeatureName}}',
  cancelBoostAlertMessage: '¿Seguro? Si cancelas tu {{boostFeatureName}}, no recibirás ningún pago.',
  cancelBoostConfirmButton: 'Cancelar {{boostFeatureName}}',
  cancelBoostSuccessMessage: 'Has cancelado tu {{boostFeatureName}}.',
  cancelBoostErrorMessage:
    'No se ha podido cancelar tu {{boostFeatureName}}. Inténtalo de nuevo o contacta con atención al cliente.',
  iconsExplanationHeader: 'Los iconos de {{boostFeatureName}}',
  earlyMaxPayoutDescription:
    'El icono de pago anticipado significa que tu {{boostFeatureName}} se paga en cuanto alcanzas la ganancia máxima. Si no, se paga al terminar.',
  maxPayoutRewardDescription:
    'Cuando una tarjeta muestra el icono de recompensa por pago máximo, tu {{boostFeatureName}} te da una recompensa adicional al alcanzar la ganancia máxima.',
  boostTypeLabel: 'Tipo de {{boostFeatureName}}',
  activateGamesBoostSuccessMessage: 'Tu {{boostFeatureName}} ya está en marcha. Juega y, si ganas, cobrarás más.',
  activateSportsBoostSuccessMessage: 'Tu {{boostFeatureName}} ya está en marcha. Apuesta y, si ganas, cobrarás más.',
  errorStateHeader: 'No se ha podido cargar tu {{boostFeatureName}}',
  errorStateInformationText:
    'Algo ha ido mal al cargar tu {{boostFeatureName}}. Inténtalo más tarde o contacta con atención al cliente.',
  winsErrorStateHeader: 'No se han podido cargar los premios de tus {{boostsFeatureName}}',
  optInErrorMessage: 'No se ha podido guardar tu elección. Inténtalo de nuevo o contacta con atención al cliente.',
  progressionLabel: 'Progreso:',
  minimumRankRequiredLabel: 'Rango mínimo necesario:',
  boostExpiresInLabel: '{{boostFeatureName, capitalize}}: caduca en',
  optInButton: 'Participar',
  optOutButton: 'Dejar de participar',
  boostCompletedNoteTitle: 'Ten en cuenta:',
  boostCompletedNoteDescription: 'Has completado el boost. Tu recompensa se desbloqueará cuando termine la promoción.',
  startsInLabel: 'Empieza en:',
  generalInformationTitle: 'Información general',
  rateLabel: '{{boostFeatureName, capitalize}}: porcentaje',
  minOddsLabel: 'Cuota mínima',
  maxPayoutLabel: 'Pago máximo',
  minMultiplierLabel: 'Multiplicador mínimo',
  voucherExpirationLabel: 'Validez del vale',
  extraRewardLabel: 'Recompensa adicional',
  rewardLabel: 'Recompensa',
  eligibleGamesLabel: 'Juegos válidos',
  seeGamesButton: 'Ver juegos',
  eligibleBetsLabel: 'Apuestas válidas',
  seeBetsButton: 'Ver apuestas',
  timingTitle: 'Fechas',
  startsLabel: 'Inicio',
  startedOnLabel: 'Inicio',
  toActivateBeforeLabel: 'Tiempo para activar',
  timeLeftLabel: 'Tiempo restante',
  boostsBadRequestType: {
    unknown:
      'Algo ha ido mal al activar tu {{boostFeatureName}}. Inténtalo de nuevo o contacta con atención al cliente.',
    activeBoostSameType:
      'No puedes activar tu {{boostFeatureName}} porque ya tienes activa una promoción del mismo tipo.',
    nonExpiredSelfActivatedBoostPresent:
      'No puedes activar tu {{boostFeatureName}} porque ya has activado otra promoción de este tipo.',
    boostDoesNotExist: 'No encontramos tu {{boostFeatureName}}. Inténtalo de nuevo o contacta con atención al cliente.',
    boostDoesNotBelongToUser: 'Esta promoción ({{boostFeatureName}}) no pertenece a tu cuenta.',
    boostAlreadyActivated: 'Ya has activado tu {{boostFeatureName}}.',
    boostExpired: 'Tu {{boostFeatureName}} ha caducado y ya no se puede activar.',
    invalidStateForCancellation:
      'Se ha producido un error inesperado al activar tu {{boostFeatureName}}. Inténtalo de nuevo o contacta con atención al cliente.',
    invalidAggregationFunction:
      'Se ha producido un error inesperado al activar tu {{boostFeatureName}}. Inténtalo de nuevo o contacta con atención al cliente.',
  },
  boostNotActivatableReasonType: {
    boostExpired: 'Esta promoción ({{boostFeatureName}}) ha caducado y ya no se puede activar.',
    boostAlreadyActivated: 'Ya has activado esta promoción ({{boostFeatureName}}).',
    activeBoostSameType:
      'No puedes activar esta promoción ({{boostFeatureName}}) porque ya tienes activa otra del mismo tipo.',
    none: 'No puedes activar esta promoción ({{boostFeatureName}}). Inténtalo más tarde o contacta con atención al cliente.',
  },
  notAllowed: {
    description:
      'Esta página no está disponible porque no puedes recibir promociones. Si tienes alguna duda, contacta con atención al cliente.',
    title: 'Promociones no disponibles para tu cuenta',
  },
  cannotParticipateReason: {
    none: 'Ahora mismo no puedes participar en este boost. Inténtalo más tarde o contacta con atención al cliente.',
    belowMinimumLoyaltyRank:
      'Tu rango de {{loyaltyProgramName}} es demasiado bajo. Necesitas el rango {{minimumLoyaltyRankName}} o uno superior para participar en {{boostFeatureName}}.',
  },
  boostWinDetails: {
    errorStateHeader: 'No se ha podido cargar tu {{boostFeatureName}}',
    errorStateInformationText:
      'Algo ha ido mal al cargar tu {{boostFeatureName}}. Inténtalo más tarde o contacta con atención al cliente.',
  },
  optInErrors: {
    userNotFound: 'No encontramos tu perfil. Inténtalo más tarde o contacta con atención al cliente.',
    userNotOptIn: 'No has activado {{boostsFeatureName}}. Activa la función para continuar.',
    individualOptInItemNotFound: 'Esta promoción ({{boostFeatureName}}) ya no está disponible.',
    unsupportedIndividualOptInType: 'No se admite este tipo de {{boostFeatureName}}.',
    individualOptInItemNotActive:
      'Esta promoción ({{boostFeatureName}}) no está en marcha ahora mismo. Vuelve más tarde.',
    optInDisabled: 'Ahora mismo no se puede activar {{boostsFeatureName}}. Inténtalo más tarde.',
    userNotAllowedToReceivePromotions: 'No puedes recibir promociones.',
  },
}
