export const freeSpins = {
  playNowButton: 'Jugar ahora',
  spinsTab: 'Tiradas',
  winsTab: 'Premios',
  winsEmptyStateTitle: 'Todavía no hay premios',
  awardedTitle: 'Gira y gana',
  readyToBeClaimedTitle: 'Por reclamar',
  claimButton: 'Reclamar',
  spinsExpireLabel: 'Tus tiradas caducan en',
  header: 'Mis {{freeSpinsName}}',
  caption:
    'Tus {{freeSpinsName}} valen para un juego o para todos los juegos de un proveedor. Gira y gana sin gastar nada.',
  emptyStateTitle: 'No hay {{freeSpinsName}}',
  errorStateHeader: 'No se han podido cargar tus {{freeSpinsName}}',
  errorStateInformationText:
    'Algo ha ido mal al cargar tus {{freeSpinsName}}. Inténtalo más tarde o contacta con atención al cliente.',
  emptyStateDescription:
    'Compra {{freeSpinsName}} en la tienda de {{loyaltyProgramName}} para disfrutar más del juego.',
  claimSuccessMessage: 'Has reclamado tus {{freeSpinsName}}. Ya puedes jugar.',
  claimErrorMessage: 'Ahora mismo no puedes reclamar tus {{freeSpinsName}}. Inténtalo más tarde.',
  availableSoonStampLabel: 'Disponible pronto',
  generalInformationTitle: 'Información general',
  timingTitle: 'Fechas',
  usedLabel: 'Usadas:',
  spinsValue: '{{numberOfSpinsAwarded}} x {{stakePerSpin}}',
  toActivateBeforeLabel: 'Tiempo para activar',
  timeLeftLabel: 'Tiempo restante',
  durationLabel: 'Duración',
  flexibleBudget: 'Presupuesto de {{totalValue}}',
  notAllowed: {
    title: 'Promociones no disponibles para tu cuenta',
    description:
      'Esta página no está disponible porque no puedes recibir promociones. Si tienes alguna duda, contacta con atención al cliente.',
  },
  freeSpinsType: {
    freeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Valor: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    freeSpinsBonusRounds: {
      stampLabel: '{{freeSpinsTypeBonusRounds, capitalize}}',
      caption: 'Valor: {{stakePerSpin}}',
    },
    freeChips: {
      stampLabel: '{{freeSpinsTypeFreeChips, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Valor: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    countdownFreeSpins: {
      stampLabel: '{{stakePerSpin}} · {{countdownDurationInSeconds}} s',
      caption: 'Tiradas ilimitadas a {{stakePerSpin}} durante {{countdownDurationInSeconds}} segundos',
    },
    flexibleFreeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}}: presupuesto de {{totalValue}}',
      caption: 'Valor: presupuesto de {{totalValue}}',
    },
  },
}
