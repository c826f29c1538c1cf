export const freeSpins = {
  playNowButton: 'Jogar agora',
  spinsTab: 'Rodadas',
  winsTab: 'Ganhos',
  winsEmptyStateTitle: 'Ainda não tem ganhos',
  awardedTitle: 'Rode e ganhe',
  readyToBeClaimedTitle: 'Por resgatar',
  claimButton: 'Resgatar',
  spinsExpireLabel: 'As suas rodadas expiram em',
  header: 'Para si: {{freeSpinsName}}',
  caption:
    'Pode usar {{freeSpinsName}} num só jogo ou em todos os jogos de um fornecedor. Rode e ganhe sem gastar nada.',
  emptyStateTitle: 'Sem {{freeSpinsName}}',
  errorStateHeader: 'Não foi possível carregar {{freeSpinsName}}',
  errorStateInformationText:
    'Ocorreu um erro ao carregar {{freeSpinsName}}. Tente novamente mais tarde ou contacte o apoio ao cliente.',
  emptyStateDescription: 'Compre {{freeSpinsName}} na loja {{loyaltyProgramName}} para tirar mais partido do jogo.',
  claimSuccessMessage: '{{freeSpinsName}} já na sua conta. Pode começar a jogar.',
  claimErrorMessage: 'De momento, não é possível resgatar {{freeSpinsName}}. Tente novamente mais tarde.',
  availableSoonStampLabel: 'Disponível em breve',
  generalInformationTitle: 'Informações gerais',
  timingTitle: 'Prazos',
  usedLabel: 'Já usou:',
  spinsValue: '{{numberOfSpinsAwarded}} x {{stakePerSpin}}',
  toActivateBeforeLabel: 'Tempo restante para ativar',
  timeLeftLabel: 'Tempo restante',
  durationLabel: 'Duração',
  flexibleBudget: '{{totalValue}} para jogar',
  notAllowed: {
    title: 'Promoções indisponíveis para a sua conta',
    description:
      'Esta página não está disponível para si porque não pode receber promoções. Se tiver alguma questão, contacte o apoio ao cliente.',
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
      caption: 'Rodadas ilimitadas a {{stakePerSpin}} durante {{countdownDurationInSeconds}} segundos',
    },
    flexibleFreeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}}: {{totalValue}} para jogar',
      caption: 'Valor: {{totalValue}} para jogar',
    },
  },
}
