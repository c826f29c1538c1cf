export const modals = {
  accountClosed: {
    title: 'A sua conta está encerrada',
    informationText: 'Já não pode entrar com esta conta. Se tiver alguma questão, contacte o apoio ao cliente.',
  },
  accountInactive: {
    title: 'A sua conta está inativa',
    informationText: 'Não usa a sua conta há muito tempo. Contacte o apoio ao cliente para a reativar.',
  },
  bankAcountVerificationWithBankStatus: {
    successTitle: 'Conta bancária verificada',
    successBody: 'A sua conta bancária está verificada. Já a pode usar para levantamentos.',
    errorTitle: 'Conta bancária não verificada',
    truelayerErrorBody:
      'Ocorreu um erro ao verificar a sua conta bancária. Tente novamente mais tarde ou contacte o apoio ao cliente se o problema persistir.',
    verificationFailedErrorBody:
      'O seu banco não confirmou a verificação. Tente novamente ou contacte o apoio ao cliente.',
    notBegunErrorBody: 'Não há nenhuma verificação com o seu banco em curso. Pode iniciar uma na sua conta.',
  },
  depositStatus: {
    success: {
      title: 'Depósito concluído',
      informationText: 'O dinheiro já está no seu saldo.',
      earlierInformationText:
        'Este é o seu depósito anterior. O novo não foi feito e não foi usado nenhum bónus para ele.',
      continuePlaying: 'Continuar a jogar',
    },
    error: {
      title: 'O depósito falhou',
      informationText:
        'O seu depósito não foi concluído. Tente novamente ou contacte o apoio ao cliente se o problema persistir.',
      tryAgainButton: 'Tentar novamente',
    },
    pending: {
      title: 'Depósito pendente',
      informationText:
        'O seu depósito está a ser processado. Assim que estiver concluído, o dinheiro entra no seu saldo.',
    },
  },
  geoBlocked: {
    title: 'Indisponível no seu país',
    informationText:
      'Não pode usar esta app a partir da sua localização atual.\n\nPaís: {{currentCountry}}\nEndereço IP: {{ip}}',
  },
  ipBlocked: {
    title: 'Acesso bloqueado',
    informationText:
      'Não pode usar esta app a partir do seu endereço IP atual. Se acha que se trata de um erro, contacte o apoio ao cliente.',
  },
  linkClashingUser: {
    header: 'Já tem uma conta',
    description:
      'Encontrámos uma conta com os mesmos dados:\n\nE-mail: {{email}}\nTelemóvel: {{phoneNumber}}\nNúmero de identificação nacional: {{nationalNumber}}\n\nQuer associar o seu acesso a esta conta?',
    confirmButton: 'Associar contas',
    cancelButton: 'Cancelar',
  },
  maintenance: {
    title: 'Voltamos já',
    informationText: 'Estamos a trabalhar na app. Volte daqui a pouco.',
  },
  needsConsent: {
    title: 'Precisamos do seu consentimento',
    informationText: 'Antes de continuar em {{tenantName}}, precisamos da sua resposta aos pontos abaixo.',
    preferencesTitle: 'As suas preferências',
    preferencesDescription: 'Escolha como podemos contactar consigo.',
    serviceContractsTitle: 'Termos e contratos',
    serviceContractsDescription: 'Leia estes documentos e aceite-os para continuar.',
    acceptText: 'Li e aceito: <a>{{contractName}}</a>',
    submitButton: 'Confirmar',
    cancelButton: 'Cancelar',
    needsApprovalErrorMessage: 'Aceite todos os pontos obrigatórios para continuar.',
    addPhoneNumberAlertTitle: 'Adicione o seu número de telemóvel',
    addPhoneNumberAlertMessage: 'Quer receber SMS, mas ainda não temos o seu número de telemóvel.',
    addPhoneNumberAlertConfirmButton: 'Adicionar número',
    addPhoneNumberAlertCancelButton: 'Agora não',
    preferenceName: {
      allSms: 'Quero receber SMS promocionais',
      bonusMail: 'Quero receber as últimas promoções e ofertas por e-mail',
      newsLetterMail: 'Quero receber novidades por e-mail',
      unknown: 'Quero receber outras mensagens',
    },
    serviceContract: {
      errorStateHeader: 'Não foi possível carregar o contrato',
      errorStateInformationText:
        'Ocorreu um erro ao carregar o contrato. Tente novamente mais tarde ou contacte o apoio ao cliente.',
    },
  },
  notAllowedToPlay: {
    title: 'Não pode jogar',
    informationText: 'Não pode jogar porque {{reason}}.',
    closeButton: 'Fechar',
  },
  popupNotifications: {
    nextButton: 'Seguinte',
    closeButton: 'Fechar',
    depositButton: 'Depositar',
    verifyUserIdentityButton: 'Verificar identidade',
  },
  tooManyRequests: {
    title: 'Demasiados pedidos',
    informationText:
      'O seu dispositivo enviou demasiados pedidos em pouco tempo. Aguarde um momento antes de continuar.',
    resumeButton: 'Continuar',
    cooldownTitle: 'Continuar daqui a {{count}} s',
  },
  unsubscribeEmail: {
    title: 'Deixar de receber os nossos e\u2011mails',
    emailTextInputLabel: 'Endereço de e-mail',
    emailTextInputPlaceholder: 'Introduza o seu endereço de e-mail',
    unsubscribeButton: 'Deixar de receber',
    cancelButton: 'Cancelar',
    unsubscribeEmailSuccessMessage: 'Já não vai receber os nossos e-mails.',
    unsubscribeFromNotificationResult: {
      unknownError:
        'Não foi possível cancelar o envio de e-mails. Tente novamente mais tarde ou contacte o apoio ao cliente.',
      wrongCodeError: 'Este link não é válido. Use o link do e-mail mais recente que lhe enviámos.',
      wrongEmailError: 'Este não é o endereço de e-mail para o qual enviámos a mensagem.',
    },
  },
}
