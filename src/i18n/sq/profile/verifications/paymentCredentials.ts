export const paymentCredentials = {
  optionsTitle: 'Opsionet',
  currentBadge: 'Aktuale',
  expiresOnCaption: 'Skadon më {{date}}',
  addPaymentCredentialCardTitle: 'Shto një {{credentialType}} të re',
  addPaymentCredentialCardDescription:
    'Ndiqni hapat për të konfirmuar të dhënat dhe për të lidhur një {{credentialType}}.',
  addPaymentCredentialButton: 'Shto {{credentialType}}',
  uploadPaymentCredentialDocumentsCardTitle: 'Ngarko dokumentet',
  uploadPaymentCredentialDocumentsCardDescription:
    'Për të verifikuar këtë {{credentialType}}, ngarkoni dokumentet që na duhen. Ato konfirmojnë se të dhënat e pagesës janë autentike dhe mbrojnë profilin tuaj.',
  uploadPaymentCredentialDocumentsButton: 'Ngarko dokumentet',
  verifyButton: 'Verifiko',
  addPaymentCredential: {
    cardTitle: 'Shto një {{credentialType}} të re',
    paymentCredentialTypeTextInputLabel: '{{identifierType}}',
    paymentCredentialTypeTextInputPlaceholder: 'Shkruani: {{identifierType}}',
    accountHolderTextInputLabel: 'Titullari i llogarisë',
    accountHolderTextInputPlaceholder: 'Shkruani emrin dhe mbiemrin',
    instructionsStep1: 'Për të shtuar një {{credentialType}} të re, plotësoni të dhënat më poshtë.',
    instructionsStep2:
      'Të dhënat duhet të jenë saktësisht ato që ka kjo {{credentialType}}, që ta përpunojmë saktë kërkesën.',
    instructionsStep3:
      'Pasi ta dërgoni formularin, ekipi ynë do të fillojë verifikimin. Kjo bëhet në një hap të mëvonshëm.',
    submitButton: 'Dërgo',
    createPaymentCredentialBadRequestType: {
      validationFailed: 'Të dhënat tuaja të pagesës nuk u shtuan dot. Kontaktoni shërbimin e klientit.',
      unsupportedCredentialType: 'Ky lloj i të dhënave të pagesës nuk pranohet.',
      invalidIdentifier: 'Të dhënat që shkruat nuk janë të vlefshme. Kontrollojini dhe provoni përsëri.',
      actionNotAllowed: "Nuk ju lejohet t'i shtoni këto të dhëna pagese. Kontaktoni shërbimin e klientit.",
    },
  },
  archivePaymentCredential: {
    formSheetTitle: 'Arkivo këtë {{credentialType}}',
    formSheetDescription:
      'Na tregoni pse doni ta arkivoni këtë {{credentialType}}. Mendimi juaj na ndihmon të përmirësojmë shërbimin.',
    reasonTextInputPlaceholder: 'Shkruani arsyen',
    archivePaymentCredentialSuccessMessage: 'Kjo {{credentialType}} u arkivua.',
    paymentCredentialErrorType: {
      invalidModelState: 'Të dhënat tuaja të pagesës nuk u arkivuan dot. Kontaktoni shërbimin e klientit.',
      credentialNotFound: 'Nuk u gjetën të dhëna pagese.',
      mainPaymentCredential:
        "Këto të dhëna pagese nuk mund t'i arkivoni, sepse janë ato kryesoret. Caktoni më parë të tjera si kryesore.",
      paymentCredentialTypeDisabled: 'Ky lloj i të dhënave të pagesës është i çaktivizuar për momentin.',
      paymentCredentialArchived: 'Këto të dhëna pagese janë arkivuar tashmë.',
    },
  },
  uploadDocuments: {
    cardTitle: 'Ngarko dokumentet',
    submissionGuidelinesNoteTitle: 'Udhëzime për dërgimin e dokumenteve',
    submissionGuidelinesNoteDescription: {
      bGC: {
        creditCard: '',
        bankAccount:
          'Dërgoni një vërtetim RIB, një dokument që provon se llogaria bankare është e juaja, ose një ekstrakt bankar.\n\nSigurohuni që të duken emri dhe të dhënat e llogarisë bankare.',
        skrill:
          'Dërgoni një pamje ekrani të llogarisë suaj Skrill.\n\nSigurohuni që të duken emri, ID-ja e llogarisë dhe adresa e e-mailit.',
        neteller:
          'Dërgoni një pamje ekrani të llogarisë suaj Neteller.\n\nSigurohuni që të duken emri, ID-ja e llogarisë dhe adresa e e-mailit.',
        payPal:
          'Dërgoni një pamje ekrani të të dhënave tuaja të kontaktit në PayPal.\n\nSigurohuni që të duken adresa e e-mailit dhe adresa.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      kSA: {
        creditCard:
          'Dërgoni një imazh të kartës suaj të kreditit.\n\nSigurohuni që të duken emri, numri i kartës dhe data e skadimit.',
        bankAccount: '',
        skrill:
          'Dërgoni një pamje ekrani të llogarisë suaj Skrill.\n\nSigurohuni që të duken emri, ID-ja e llogarisë dhe adresa e e-mailit.',
        neteller:
          'Dërgoni një pamje ekrani të llogarisë suaj Neteller.\n\nSigurohuni që të duken emri, ID-ja e llogarisë dhe adresa e e-mailit.',
        payPal:
          'Dërgoni një pamje ekrani të profilit tuaj PayPal.\n\nSigurohuni që të duken adresa e e-mailit dhe adresa.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      dGOJ: {
        creditCard:
          'Dërgoni një imazh të kartës suaj të kreditit.\n\nSigurohuni që të duken emri, numri i kartës dhe data e skadimit.',
        bankAccount:
          'Dërgoni një dokument që provon se llogaria bankare është e juaja.\n\nSigurohuni që të duken emri dhe numri i llogarisë.',
        skrill:
          'Dërgoni një pamje ekrani të llogarisë suaj Skrill.\n\nSigurohuni që të duken emri, ID-ja e llogarisë dhe adresa e e-mailit.',
        neteller:
          'Dërgoni një pamje ekrani të llogarisë suaj Neteller.\n\nSigurohuni që të duken emri, ID-ja e llogarisë dhe adresa e e-mailit.',
        payPal:
          'Dërgoni një pamje ekrani të profilit tuaj PayPal.\n\nSigurohuni që të duken adresa e e-mailit dhe adresa.',
        paysafeCard: '',
        rapidTransfer: '',
      },
    },
    uploadVerificationDocument: 'Ngarko dokumentin e verifikimit',
    confirmButton: 'Ngarko dokumentet',
    reachtedNumberOfAllowedDocumentsNoteTitle: 'Numri maksimal i dokumenteve',
    reachtedNumberOfAllowedDocumentsNoteDescription:
      'Keni arritur numrin maksimal të dokumenteve. Për ta zgjidhur, kontaktoni shërbimin e klientit.',
    uploadVerificationFileSuccessMessage: "Dokumentet e pagesës u dërguan. Prisni derisa t'i shqyrtojmë.",
    uploadPaymentCredentialVerificationFileBadRequestType: {
      validationFailed:
        'Ndodhi një gabim. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit nëse problemi vazhdon.',
      credentialNotFound: 'Këto të dhëna pagese nuk u gjetën. Provoni përsëri ose kontaktoni shërbimin e klientit.',
      credentialWrongUser:
        'Këto të dhëna pagese nuk i përkasin llogarisë suaj. Provoni përsëri ose kontaktoni shërbimin e klientit.',
      mimeTypeNotAllowed: 'Ky format skedari nuk lejohet.',
      unsupportedDocumentType: 'Ky lloj dokumenti nuk pranohet.',
      credentialArchived: 'Nuk mund të ngarkoni dokumente, sepse këto të dhëna pagese janë arkivuar.',
      uploadNotAllowedForStatus:
        'Për momentin nuk mund të ngarkoni dokumente për këto të dhëna pagese. Rifreskoni ekranin ose kontaktoni shërbimin e klientit.',
      maxDocumentsReached: 'Keni arritur numrin maksimal të dokumenteve.',
      credentialTypeNotEnabled:
        'Ky lloj i të dhënave të pagesës nuk është i aktivizuar. Kontaktoni shërbimin e klientit.',
    },
  },
  archivePaymentCredentialButton: 'Arkivo këtë {{credentialType}}',
  setMainPaymentCredential: {
    setDefaultButton: 'Vendos si {{credentialType}} kryesore',
    successMessage: 'Të dhënat tuaja kryesore të pagesës u përditësuan.',
    error: {
      validationFailed:
        'Ndodhi një gabim. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit nëse problemi vazhdon.',
      userNotFound:
        'Të dhënat kryesore të pagesës nuk u vendosën dot. Provoni përsëri ose kontaktoni shërbimin e klientit.',
      credentialNotFound:
        'Të dhënat kryesore të pagesës nuk u vendosën dot. Provoni përsëri ose kontaktoni shërbimin e klientit.',
      credentialWrongUser:
        'Të dhënat kryesore të pagesës nuk u vendosën dot. Provoni përsëri ose kontaktoni shërbimin e klientit.',
      credentialArchived: "Të dhënat e arkivuara të pagesës nuk mund t'i vendosni si kryesore.",
      actionNotAllowed: 'Ky veprim nuk lejohet. Kontaktoni shërbimin e klientit.',
      default: 'Të dhënat kryesore të pagesës nuk u vendosën dot. Provoni përsëri ose kontaktoni shërbimin e klientit.',
    },
  },
}
