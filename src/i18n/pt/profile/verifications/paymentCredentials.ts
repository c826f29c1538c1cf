export const paymentCredentials = {
  optionsTitle: 'Opções',
  currentBadge: 'Atual',
  expiresOnCaption: 'Expira a {{date}}',
  addPaymentCredentialCardTitle: 'Adicionar {{credentialType}}',
  addPaymentCredentialCardDescription: 'Siga os passos para confirmar e associar os seus dados de {{credentialType}}.',
  addPaymentCredentialButton: 'Adicionar {{credentialType}}',
  uploadPaymentCredentialDocumentsCardTitle: 'Enviar documentos',
  uploadPaymentCredentialDocumentsCardDescription:
    'Para verificar os seus dados de {{credentialType}}, envie os documentos necessários. Servem para confirmar que os dados de pagamento são autênticos e para proteger o seu perfil.',
  uploadPaymentCredentialDocumentsButton: 'Enviar documentos',
  verifyButton: 'Verificar',
  addPaymentCredential: {
    cardTitle: 'Adicionar {{credentialType}}',
    paymentCredentialTypeTextInputLabel: '{{identifierType}}',
    paymentCredentialTypeTextInputPlaceholder: '{{identifierType}}',
    accountHolderTextInputLabel: 'Titular da conta',
    accountHolderTextInputPlaceholder: 'Nome próprio e apelido',
    instructionsStep1: 'Para adicionar {{credentialType}}, preencha os dados abaixo.',
    instructionsStep2:
      'O que preencher tem de corresponder aos seus dados de {{credentialType}}, para podermos processar o seu pedido corretamente.',
    instructionsStep3: 'Depois de receber o formulário, a nossa equipa trata da verificação, num passo posterior.',
    submitButton: 'Enviar',
    createPaymentCredentialBadRequestType: {
      validationFailed: 'Não foi possível adicionar os seus dados de pagamento. Contacte o apoio ao cliente.',
      unsupportedCredentialType: 'Este tipo de dados de pagamento não é suportado.',
      invalidIdentifier: 'Os dados que introduziu não são válidos. Verifique-os e tente novamente.',
      actionNotAllowed: 'Não pode adicionar estes dados de pagamento. Contacte o apoio ao cliente.',
    },
  },
  archivePaymentCredential: {
    formSheetTitle: 'Arquivar {{credentialType}}',
    formSheetDescription:
      'Diga-nos porque quer arquivar os seus dados de {{credentialType}}. A sua opinião ajuda-nos a melhorar o nosso serviço.',
    reasonTextInputPlaceholder: 'Introduza o motivo',
    archivePaymentCredentialSuccessMessage: 'Os seus dados de {{credentialType}} foram arquivados.',
    paymentCredentialErrorType: {
      invalidModelState: 'Não foi possível arquivar os seus dados de pagamento. Contacte o apoio ao cliente.',
      credentialNotFound: 'Não encontrámos nenhuns dados de pagamento.',
      mainPaymentCredential:
        'Não pode arquivar estes dados de pagamento porque são os seus dados principais. Defina primeiro outros como principais.',
      paymentCredentialTypeDisabled: 'De momento, este tipo de dados de pagamento não está ativo.',
      paymentCredentialArchived: 'Estes dados de pagamento já estão arquivados.',
    },
  },
  uploadDocuments: {
    cardTitle: 'Enviar documentos',
    submissionGuidelinesNoteTitle: 'Como enviar os documentos',
    submissionGuidelinesNoteDescription: {
      bGC: {
        creditCard: '',
        bankAccount:
          'Envie um certificado de identidade bancária (RIB), um documento que comprove que é titular da conta bancária ou um extrato bancário.\n\nCertifique-se de que o seu nome e os dados da conta bancária estão visíveis.',
        skrill:
          'Envie uma captura de ecrã da sua conta Skrill.\n\nCertifique-se de que o seu nome, o ID da conta e o endereço de e-mail estão visíveis.',
        neteller:
          'Envie uma captura de ecrã da sua conta Neteller.\n\nCertifique-se de que o seu nome, o ID da conta e o endereço de e-mail estão visíveis.',
        payPal:
          'Envie uma captura de ecrã dos seus dados de contacto no PayPal.\n\nCertifique-se de que o seu endereço de e-mail e a sua morada estão visíveis.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      kSA: {
        creditCard:
          'Envie uma imagem do seu cartão de crédito.\n\nCertifique-se de que o seu nome, o número do cartão e a data de validade estão visíveis.',
        bankAccount: '',
        skrill:
          'Envie uma captura de ecrã da sua conta Skrill.\n\nCertifique-se de que o seu nome, o ID da conta e o endereço de e-mail estão visíveis.',
        neteller:
          'Envie uma captura de ecrã da sua conta Neteller.\n\nCertifique-se de que o seu nome, o ID da conta e o endereço de e-mail estão visíveis.',
        payPal:
          'Envie uma captura de ecrã do seu perfil PayPal.\n\nCertifique-se de que o seu endereço de e-mail e a sua morada estão visíveis.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      dGOJ: {
        creditCard:
          'Envie uma imagem do seu cartão de crédito.\n\nCertifique-se de que o seu nome, o número do cartão e a data de validade estão visíveis.',
        bankAccount:
          'Envie um documento que comprove que é titular da conta bancária.\n\nCertifique-se de que o seu nome e o número da conta estão visíveis.',
        skrill:
          'Envie uma captura de ecrã da sua conta Skrill.\n\nCertifique-se de que o seu nome, o ID da conta e o endereço de e-mail estão visíveis.',
        neteller:
          'Envie uma captura de ecrã da sua conta Neteller.\n\nCertifique-se de que o seu nome, o ID da conta e o endereço de e-mail estão visíveis.',
        payPal:
          'Envie uma captura de ecrã do seu perfil PayPal.\n\nCertifique-se de que o seu endereço de e-mail e a sua morada estão visíveis.',
        paysafeCard: '',
        rapidTransfer: '',
      },
    },
    uploadVerificationDocument: 'Enviar documento de verificação',
    confirmButton: 'Enviar documentos',
    reachtedNumberOfAllowedDocumentsNoteTitle: 'Número máximo de documentos',
    reachtedNumberOfAllowedDocumentsNoteDescription:
      'Atingiu o número máximo de documentos. Contacte o apoio ao cliente para resolver a situação.',
    uploadVerificationFileSuccessMessage:
      'Os seus documentos de pagamento foram enviados. Aguarde enquanto os analisamos.',
    uploadPaymentCredentialVerificationFileBadRequestType: {
      validationFailed:
        'Ocorreu um erro. Tente novamente mais tarde ou contacte o apoio ao cliente se o problema persistir.',
      credentialNotFound: 'Não encontrámos estes dados de pagamento. Tente novamente ou contacte o apoio ao cliente.',
      credentialWrongUser:
        'Estes dados de pagamento não pertencem à sua conta. Tente novamente ou contacte o apoio ao cliente.',
      mimeTypeNotAllowed: 'Este formato de ficheiro não é permitido.',
      unsupportedDocumentType: 'Este tipo de documento não é suportado.',
      credentialArchived: 'Não pode enviar documentos porque estes dados de pagamento estão arquivados.',
      uploadNotAllowedForStatus:
        'De momento, não pode enviar documentos para estes dados de pagamento. Atualize este ecrã ou contacte o apoio ao cliente.',
      maxDocumentsReached: 'Atingiu o número máximo de documentos.',
      credentialTypeNotEnabled: 'Este tipo de dados de pagamento não está ativo. Contacte o apoio ao cliente.',
    },
  },
  archivePaymentCredentialButton: 'Arquivar {{credentialType}}',
  setMainPaymentCredential: {
    setDefaultButton: 'Usar como {{credentialType}} principal',
    successMessage: 'Os seus dados de pagamento principais foram atualizados.',
    error: {
      validationFailed:
        'Ocorreu um erro. Tente novamente mais tarde ou contacte o apoio ao cliente se o problema persistir.',
      userNotFound:
        'Não foi possível definir os seus dados de pagamento principais. Tente novamente ou contacte o apoio ao cliente.',
      credentialNotFound:
        'Não foi possível definir os seus dados de pagamento principais. Tente novamente ou contacte o apoio ao cliente.',
      credentialWrongUser:
        'Não foi possível definir os seus dados de pagamento principais. Tente novamente ou contacte o apoio ao cliente.',
      credentialArchived: 'Não pode definir dados de pagamento arquivados como principais.',
      actionNotAllowed: 'Esta ação não é permitida. Contacte o apoio ao cliente.',
      default:
        'Não foi possível definir os seus dados de pagamento principais. Tente novamente ou contacte o apoio ao cliente.',
    },
  },
}
