export const financial = {
  verificationStatusLabel: 'Estado da verificação:',
  informationHeader: 'Como obtenho a liquidação do imposto?',
  informationDescription:
    'Envie a sua liquidação definitiva do imposto ("Definitieve aanslag") da autoridade tributária dos Países Baixos. É o único documento que aceitamos. Mostra o seu nome, os seus rendimentos e o seu imposto. Não precisamos de saber de onde vêm os seus rendimentos. A nossa equipa analisa o documento quase de imediato ou, se não for possível, no prazo de 1 a 2 dias úteis.',
  updateButton: 'Enviar',
  watchVideoButton: 'Ver o vídeo',
  uploadVerificationFileSuccessMessage:
    'A sua verificação financeira foi enviada. Aguarde enquanto analisamos os seus documentos.',
  uploadTitle: 'Enviar documentos financeiros',
  filePickerTitle: 'Verificação financeira',
  filePickerCaption: 'Escolha uma imagem',
  errorStateHeader: 'Não foi possível carregar o vídeo da verificação',
  errorStateInformationText:
    'Ocorreu um erro ao carregar o vídeo da verificação. Tente novamente mais tarde ou contacte o apoio ao cliente se o problema persistir.',
  pageInfo: 'Já tem a liquidação do imposto? <a>Envie-a aqui</a>.',
  step1: {
    title: 'Passo 1: entre em Mijn Belastingdienst',
    item1: 'Visite o site: ',
    item2: 'Entre com o seu DigiD.',
  },
  step2: {
    title: 'Passo 2: abra a sua declaração de rendimentos',
    item1:
      'No menu superior, escolha «Belastingzaken» (assuntos fiscais) e, depois, «Inkomstenbelasting» (imposto sobre o rendimento). Costuma ser a primeira opção.',
    item2: 'Toque no ano para o qual já existe uma liquidação definitiva. Escolha sempre a versão mais recente.',
  },
  step3: {
    title: 'Passo 3: transfira a liquidação definitiva do imposto',
    item1:
      'Escolha o documento «Definitieve aanslag» (liquidação definitiva) desse ano, com «Belastingdienst» como remetente.',
    item2:
      'Abre-se uma nova página. Toque de novo no nome do ficheiro e guarde o documento. No telemóvel, partilhe o documento e guarde-o nos seus ficheiros.',
    item3: 'Envie o documento no fim desta página.',
  },
  noteCannotUploadTitle: 'Não é possível enviar documentos',
  cannotUploadUntilErrorMessage:
    'Não pode enviar documentos pelo seguinte motivo: {{reason}} Tente novamente com um novo documento depois de {{date}}.',
  cannotUploadErrorMessage: 'Não pode enviar este documento pelo seguinte motivo: {{reason}}',
  reasonNotAllowedToUpload: {
    none: 'Ocorreu um erro. Tente novamente mais tarde.',
    noUploadNeeded: 'De momento, não é necessário nenhum documento.',
    cooldownNotPassed: 'O período de espera ainda não terminou.',
    verificationTypeNotEnabled: 'Este tipo de verificação não está ativo.',
    userVerificationStatusInvalid: 'O estado da sua verificação não permite enviar documentos.',
    uploadVerificationFileDataInvalid: 'O ficheiro não é válido.',
    verificationFileTypeNotAllowed: 'Este tipo de ficheiro não é permitido.',
    mimeTypeNotAllowed: 'Este formato de ficheiro não é permitido.',
    maxAmountOfDocumentsReached: 'Atingiu o número máximo de documentos.',
  },
  noteTitle: 'Tenha em atenção:',
  noteDescription:
    'Não podemos aceitar um comprovativo de rendimento registado nem uma declaração de rendimentos entregue.',
}
