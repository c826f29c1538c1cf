import { microblinkVerification } from './microblinkVerification'

export const identity = {
  verificationStatusLabel: 'Statusi i verifikimit:',
  verificationEmptyStateTitle: 'Për momentin nuk na duhen dokumente nga ju.',
  requiredNoteTitle: 'Duhet verifikimi i identitetit',
  requiredNoteDescription:
    'Verifikoni tani identitetin për të depozituar, për të tërhequr dhe për të luajtur çdo lojë.',
  verifiedNoteTitle: 'Identiteti u verifikua',
  verifiedNoteDescription: 'Gjithçka është në rregull. Llogaria juaj është plotësisht aktive.',
  expiredNoteDescription: 'Identiteti juaj është verifikuar, por dokumenti juaj ka skaduar ndërkohë.',
  verifiedNoteExpirationDate: 'Data e skadimit:',
  declinedNoteTitle: 'Ndodhi një gabim',
  declinedNoteDescription:
    'Pati një problem me foton e kartës suaj të identitetit. Shihni hollësitë në e-mail dhe provoni përsëri.',
  declinedNoteSubmittedDate: 'Dërguar:',
  underProgressNoteTitle: 'Në shqyrtim',
  underProgressNoteDescription:
    'Po shqyrtojmë dokumentet tuaja, zakonisht për pak minuta. Nuk keni nevojë të bëni asgjë tjetër.',
  idFrontMissingNoteDescription: 'Po shqyrtojmë dokumentet tuaja. Mund të dërgoni ende një foto të anës së përparme.',
  idBackMissingNoteDescription: 'Po shqyrtojmë dokumentet tuaja. Mund të dërgoni ende një foto të anës së pasme.',
  bothMissingNoteDescription: 'Identiteti juaj është verifikuar, por na duhen ende foto të dokumentit tuaj të ri.',
  underProgressNoteSubmittedDate: 'Dërguar:',
  verificationStatusCardTitle: 'Statusi i verifikimit',
  documentsSubmittedStepTitle: 'Dokumentet u dërguan',
  verificationDeclinedStepTitle: 'Verifikimi u refuzua',
  underReviewStepTitle: 'Në shqyrtim',
  underReviewStepSubtitle: 'Zakonisht pak minuta',
  resubmitDocumentsStepTitle: 'Dërgo përsëri dokumentet',
  fixIssueStepSubtitle: 'Zgjidh problemin',
  submittedDateToday: 'Sot - {{time}}',
  showVerificationMethods: 'Shfaq mënyrat e verifikimit',
  hideVerificationMethods: 'Fshih mënyrat e verifikimit',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Verifikim i menjëhershëm',
  easyToUseText: 'I lehtë në përdorim',
  extraSecureText: 'Edhe më i sigurt',
  verifyWithItsmeButton: 'Verifiko me itsme®',
  identificationNumberTextInputLabel: 'Numri i kartës së identitetit',
  expirationDateTextInputLabel: 'Data e skadimit',
  expirationDateTextInputPlaceholder: 'dd.mm.vvvv',
  informationText:
    'Dokumenti mund të jetë pasaportë, kartë identiteti ose kartë qytetari. Duhet të duken të gjitha këto:\n- Fotoja\n- Emri i plotë\n- Data e lëshimit\n- Data e skadimit\n- Datëlindja\n- Numri i identifikimit\n- Rreshtat MRZ ose barkodi\nNë foto duhet të duken të gjitha këndet e kartës, që të konfirmojmë se është autentike. Dërgoni një foto për secilën anë nëse të dyja anët kanë të dhëna.',
  idFrontFilePickerTitle: 'Karta e identitetit (para)',
  idFrontFilePickerCaption: 'Zgjidh një imazh',
  idBackFilePickerTitle: 'Karta e identitetit (prapa)',
  idBackFilePickerCaption: 'Zgjidh një imazh',
  updateButton: 'Përditëso',
  verificationSuccessMessage: 'Verifikimi i identitetit u përditësua.',
  dateSavedMessage: 'Data e skadimit u ruajt.',
  uploadIdentityVerificationDocumentsCardTitle: 'Ngarko dokumentet',
  uploadIdentityVerificationDocumentsCardBody:
    'Verifikoni identitetin duke ngarkuar në mënyrë të sigurt një foto të kartës së identitetit. Sigurohuni që dokumenti të jetë i qartë dhe i lexueshëm.',
  uploadIdentityVerificationDocumentsCardButton: 'Verifiko me ngarkim',
  checkinCardTitle: 'Skano dokumentet e identitetit',
  checkinCardBody:
    'Verifikoni identitetin në mënyrë të sigurt duke skanuar pasaportën, kartën e identitetit ose lejen e drejtimit më të fundit. Mbajeni dokumentin gati dhe ndiqni hapat në ekran.',
  checkinCardBodyBGC:
    'Skanoni kartën belge të identitetit ose kartën e qytetarit. Nëse nuk keni asnjërën, provoni me pasaportën.',
  checkinOpenIdScanButton: 'Verifiko tani',
  checkinOpenIdScanAgainButton: 'Verifiko përsëri',
  checkinVerifiedNoteDescription: 'Dokumentet tuaja u verifikuan. Nuk duhet të bëni asgjë tjetër.',
  checkinDeclinedNoteDescription:
    'Dokumentet tuaja u refuzuan. Kontrolloni nëse dokumenti është i vlefshëm dhe provoni përsëri.',
  checkinWaitingForApprovalNoteDescription:
    'Po shqyrtojmë dokumentet tuaja, zakonisht për pak minuta. Nëse zgjat më shumë, kontaktoni shërbimin e klientit.',
  canNotStartCheckinVerificationReason: {
    none: 'Ndodhi një gabim i panjohur. Provoni përsëri ose kontaktoni shërbimin e klientit.',
    tooManyAttempts:
      'Për momentin nuk mund ta përdorni përsëri këtë mënyrë. Provoni më vonë ose kontaktoni shërbimin e klientit.',
  },
  checkinVerification: {
    errorStateHeader: 'Verifikimi nuk u nis dot',
    saveCheckinVerificationSuccessMessage: 'Skanimi i dokumentit u dërgua dhe tani është në shqyrtim.',
    saveCheckinVerificationErrorMessage:
      'Ndodhi një gabim gjatë përpunimit të skanimit. Provoni përsëri ose kontaktoni shërbimin e klientit.',
  },
  veridasCardTitle: 'Skano dokumentet e identitetit',
  veridasCardBody: 'Verifikoni identitetin duke skanuar dokumentin tuaj të identitetit.',
  veridasOpenScanButton: 'Verifiko tani',
  veridasOpenScanAgainButton: 'Verifiko përsëri',
  veridasVerifiedNoteDescription: 'Dokumentet tuaja u verifikuan. Nuk duhet të bëni asgjë tjetër.',
  veridasDeclinedNoteDescription:
    'Dokumentet tuaja u refuzuan. Kontrolloni nëse dokumenti është i vlefshëm dhe provoni përsëri.',
  veridasWaitingForApprovalNoteDescription:
    'Po shqyrtojmë dokumentet tuaja, zakonisht për pak minuta. Nëse zgjat më shumë, kontaktoni shërbimin e klientit.',
  veridasVerification: {
    tokenErrorTitle: 'Verifikimi nuk u nis dot',
    tokenErrorDescription:
      'Ndodhi një gabim gjatë nisjes së verifikimit. Provoni përsëri ose kontaktoni shërbimin e klientit.',
    processingErrorTitle: 'Verifikimi nuk u përpunua dot',
    processingErrorDescription:
      'Ndodhi një gabim gjatë përpunimit të verifikimit. Provoni përsëri ose kontaktoni shërbimin e klientit.',
    iframeError: 'Ndodhi një gabim gjatë skanimit. Provoni përsëri.',
    processVerificationSuccessMessage: 'Verifikimi juaj u dërgua.',
    maxAttemptsReachedTitle: 'Keni arritur numrin maksimal të provave',
    maxAttemptsReachedDescription:
      'Keni arritur numrin maksimal të provave për verifikim. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit.',
  },
  microblinkVerification,
  microblinkCardTitle: 'Verifikimi i identitetit',
  microblinkCardBody: 'Skanoni dokumentin e identitetit për të verifikuar profilin.',
  microblinkOpenScanButton: 'Skano dokumentin',
  microblinkOpenScanAgainButton: 'Skano përsëri',
  microblinkVerifiedNoteDescription: 'Identiteti juaj është verifikuar.',
  microblinkDeclinedNoteDescription: 'Verifikimi i identitetit tuaj u refuzua.',
  microblinkWaitingForApprovalNoteDescription: 'Po kontrollojmë identitetin tuaj.',
}
