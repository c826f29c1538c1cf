import { microblinkVerification } from './microblinkVerification'

export const identity = {
  verificationStatusLabel: 'Estado da verificação:',
  verificationEmptyStateTitle: 'De momento, não precisamos de nenhum documento seu.',
  requiredNoteTitle: 'Verificação de identidade necessária',
  requiredNoteDescription:
    'Verifique agora a sua identidade para ter acesso a depósitos, levantamentos e a todos os jogos.',
  verifiedNoteTitle: 'Identidade verificada',
  verifiedNoteDescription: 'Está tudo em ordem. A sua conta está totalmente ativa.',
  expiredNoteDescription: 'A sua identidade está verificada, mas o seu documento entretanto expirou.',
  verifiedNoteExpirationDate: 'Data de validade:',
  declinedNoteTitle: 'Ocorreu um erro',
  declinedNoteDescription:
    'Houve um problema com a fotografia do seu documento de identificação. Consulte os detalhes no seu e-mail e tente novamente.',
  declinedNoteSubmittedDate: 'Enviado:',
  underProgressNoteTitle: 'Em análise',
  underProgressNoteDescription:
    'Estamos a analisar os seus documentos, o que costuma demorar alguns minutos. Não precisa de fazer mais nada.',
  idFrontMissingNoteDescription: 'Estamos a analisar os seus documentos. Ainda pode enviar uma foto da frente.',
  idBackMissingNoteDescription: 'Estamos a analisar os seus documentos. Ainda pode enviar uma foto do verso.',
  bothMissingNoteDescription: 'A sua identidade está verificada, mas ainda precisamos de fotos do seu novo documento.',
  underProgressNoteSubmittedDate: 'Enviado:',
  verificationStatusCardTitle: 'Estado da verificação',
  documentsSubmittedStepTitle: 'Documentos enviados',
  verificationDeclinedStepTitle: 'Verificação recusada',
  underReviewStepTitle: 'Em análise',
  underReviewStepSubtitle: 'Normalmente, alguns minutos',
  resubmitDocumentsStepTitle: 'Envie de novo os seus documentos',
  fixIssueStepSubtitle: 'Resolva o problema',
  submittedDateToday: 'Hoje - {{time}}',
  showVerificationMethods: 'Mostrar métodos de verificação',
  hideVerificationMethods: 'Ocultar métodos de verificação',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Verificação imediata',
  easyToUseText: 'Fácil de usar',
  extraSecureText: 'Segurança reforçada',
  verifyWithItsmeButton: 'Verificar com itsme®',
  identificationNumberTextInputLabel: 'Número do documento',
  expirationDateTextInputLabel: 'Data de validade',
  expirationDateTextInputPlaceholder: 'dd/mm/aaaa',
  informationText:
    'O documento pode ser um passaporte, um cartão de identidade ou um cartão de cidadão. Têm de estar visíveis todos estes elementos:\n- Fotografia\n- Nome completo\n- Data de emissão\n- Data de validade\n- Data de nascimento\n- Número de identificação\n- Linhas MRZ ou código de barras\nMostre todos os cantos do documento, para podermos confirmar que é autêntico. Se os dois lados tiverem informações, envie uma fotografia de cada lado.',
  idFrontFilePickerTitle: 'Documento (frente)',
  idFrontFilePickerCaption: 'Escolha uma imagem',
  idBackFilePickerTitle: 'Documento (verso)',
  idBackFilePickerCaption: 'Escolha uma imagem',
  updateButton: 'Atualizar',
  verificationSuccessMessage: 'A verificação da sua identidade foi atualizada.',
  dateSavedMessage: 'A data de validade foi guardada.',
  uploadIdentityVerificationDocumentsCardTitle: 'Envie os seus documentos',
  uploadIdentityVerificationDocumentsCardBody:
    'Verifique a sua identidade enviando, em segurança, uma fotografia do seu documento de identificação. Certifique-se de que o documento está nítido e legível.',
  uploadIdentityVerificationDocumentsCardButton: 'Enviar documentos',
  checkinCardTitle: 'Digitalize os seus documentos',
  checkinCardBody:
    'Verifique a sua identidade em segurança, digitalizando o seu passaporte, cartão de identidade ou carta de condução mais recente. Tenha o documento à mão e siga os passos no ecrã.',
  checkinCardBodyBGC:
    'Digitalize o seu cartão de identidade ou cartão de cidadão belga. Se não tiver nenhum dos dois, tente com o seu passaporte.',
  checkinOpenIdScanButton: 'Verificar agora',
  checkinOpenIdScanAgainButton: 'Verificar de novo',
  checkinVerifiedNoteDescription: 'Os seus documentos foram verificados. Não precisa de fazer mais nada.',
  checkinDeclinedNoteDescription:
    'Os seus documentos foram recusados. Confirme que o documento é válido e tente novamente.',
  checkinWaitingForApprovalNoteDescription:
    'Estamos a analisar os seus documentos, o que costuma demorar alguns minutos. Se demorar mais, contacte o apoio ao cliente.',
  canNotStartCheckinVerificationReason: {
    none: 'Ocorreu um erro desconhecido. Tente novamente ou contacte o apoio ao cliente.',
    tooManyAttempts:
      'De momento, não pode voltar a usar este método. Tente novamente mais tarde ou contacte o apoio ao cliente.',
  },
  checkinVerification: {
    errorStateHeader: 'Não foi possível iniciar a verificação',
    saveCheckinVerificationSuccessMessage: 'O seu documento digitalizado foi enviado e está a ser analisado.',
    saveCheckinVerificationErrorMessage:
      'Ocorreu um erro ao processar o seu documento digitalizado. Tente novamente ou contacte o apoio ao cliente.',
  },
  veridasCardTitle: 'Digitalize os seus documentos',
  veridasCardBody: 'Verifique a sua identidade digitalizando o seu documento de identificação.',
  veridasOpenScanButton: 'Verificar agora',
  veridasOpenScanAgainButton: 'Verificar de novo',
  veridasVerifiedNoteDescription: 'Os seus documentos foram verificados. Não precisa de fazer mais nada.',
  veridasDeclinedNoteDescription:
    'Os seus documentos foram recusados. Confirme que o documento é válido e tente novamente.',
  veridasWaitingForApprovalNoteDescription:
    'Estamos a analisar os seus documentos, o que costuma demorar alguns minutos. Se demorar mais, contacte o apoio ao cliente.',
  veridasVerification: {
    tokenErrorTitle: 'Não foi possível iniciar a verificação',
    tokenErrorDescription: 'Ocorreu um erro ao iniciar a verificação. Tente novamente ou contacte o apoio ao cliente.',
    processingErrorTitle: 'Não foi possível processar a verificação',
    processingErrorDescription:
      'Ocorreu um erro ao processar a verificação. Tente novamente ou contacte o apoio ao cliente.',
    iframeError: 'Ocorreu um erro durante a digitalização. Tente novamente.',
    processVerificationSuccessMessage: 'A sua verificação foi enviada.',
    maxAttemptsReachedTitle: 'Atingiu o número máximo de tentativas',
    maxAttemptsReachedDescription:
      'Atingiu o número máximo de tentativas de verificação. Tente novamente mais tarde ou contacte o apoio ao cliente.',
  },
  microblinkVerification,
  microblinkCardTitle: 'Verificação de identidade',
  microblinkCardBody: 'Digitalize o seu documento de identificação para verificar o seu perfil.',
  microblinkOpenScanButton: 'Digitalizar documento',
  microblinkOpenScanAgainButton: 'Digitalizar de novo',
  microblinkVerifiedNoteDescription: 'A sua identidade está verificada.',
  microblinkDeclinedNoteDescription: 'A verificação da sua identidade foi recusada.',
  microblinkWaitingForApprovalNoteDescription: 'Estamos a verificar a sua identidade.',
}
