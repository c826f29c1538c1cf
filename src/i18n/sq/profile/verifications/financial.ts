export const financial = {
  verificationStatusLabel: 'Statusi i verifikimit:',
  informationHeader: 'Si ta shkarkoj vlerësimin tatimor?',
  informationDescription:
    'Ngarkoni vlerësimin tuaj përfundimtar tatimor ("Definitieve aanslag") nga administrata tatimore holandeze. Është i vetmi dokument që pranojmë. Ai tregon emrin, të ardhurat dhe tatimin tuaj. Nuk kemi nevojë të dimë nga vijnë të ardhurat tuaja. Ekipi ynë e shqyrton dokumentin pothuajse menjëherë, përndryshe brenda 1 ose 2 ditëve të punës.',
  updateButton: 'Dërgo',
  watchVideoButton: 'Shih videon',
  uploadVerificationFileSuccessMessage: 'Verifikimi juaj financiar u dërgua. Prisni derisa të shqyrtojmë dokumentet.',
  uploadTitle: 'Ngarko dokumentet financiare',
  filePickerTitle: 'Verifikimi financiar',
  filePickerCaption: 'Zgjidh një imazh',
  errorStateHeader: 'Videoja e verifikimit nuk u ngarkua',
  errorStateInformationText:
    'Ndodhi një gabim gjatë ngarkimit të videos së verifikimit. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit nëse problemi vazhdon.',
  pageInfo: 'E keni tashmë vlerësimin tatimor? <a>Ngarkojeni këtu</a>.',
  step1: {
    title: 'Hapi 1: Hyr te Mijn Belastingdienst',
    item1: 'Vizitoni faqen: ',
    item2: 'Hyni me DigiD.',
  },
  step2: {
    title: 'Hapi 2: Hap deklaratën e të ardhurave',
    item1:
      'Në menynë lart zgjidhni "Belastingzaken" (çështje tatimore) dhe pastaj "Inkomstenbelasting" (tatimi mbi të ardhurat). Zakonisht është zgjedhja e parë.',
    item2: 'Prekni vitin për të cilin ka një vlerësim përfundimtar. Zgjidhni gjithmonë versionin më të ri.',
  },
  step3: {
    title: 'Hapi 3: Shkarko vlerësimin përfundimtar',
    item1:
      'Zgjidhni dokumentin "Definitieve aanslag" (vlerësimi tatimor përfundimtar) të atij viti, me "Belastingdienst" si dërgues.',
    item2:
      'Hapet një faqe e re. Prekni përsëri emrin e skedarit dhe ruajeni dokumentin. Në telefon, ndajeni dokumentin dhe ruajeni te skedarët.',
    item3: 'Ngarkojeni dokumentin në fund të kësaj faqeje.',
  },
  noteCannotUploadTitle: 'Ngarkimi nuk është i mundur',
  cannotUploadUntilErrorMessage:
    'Nuk mund të ngarkoni dokumente për këtë arsye: {{reason}} Provoni përsëri me një dokument të ri pas {{date}}.',
  cannotUploadErrorMessage: 'Nuk mund ta ngarkoni këtë dokument për këtë arsye: {{reason}}',
  reasonNotAllowedToUpload: {
    none: 'Ndodhi një gabim. Provoni përsëri më vonë.',
    noUploadNeeded: 'Për momentin nuk duhen dokumente.',
    cooldownNotPassed: 'Periudha e pritjes nuk ka mbaruar ende.',
    verificationTypeNotEnabled: 'Ky lloj verifikimi nuk është i aktivizuar.',
    userVerificationStatusInvalid: 'Statusi i verifikimit tuaj nuk lejon ngarkime.',
    uploadVerificationFileDataInvalid: 'Skedari nuk është i vlefshëm.',
    verificationFileTypeNotAllowed: 'Ky lloj skedari nuk lejohet.',
    mimeTypeNotAllowed: 'Ky format skedari nuk lejohet.',
    maxAmountOfDocumentsReached: 'Keni arritur numrin maksimal të dokumenteve.',
  },
  noteTitle: 'Vini re:',
  noteDescription: 'Nuk pranojmë vërtetime të të ardhurave të regjistruara apo deklarata tatimore të dorëzuara.',
}
