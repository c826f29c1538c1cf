export const paymentCredentials = {
  optionsTitle: 'Opțiuni',
  currentBadge: 'Actual',
  expiresOnCaption: 'Expiră la {{date}}',
  addPaymentCredentialCardTitle: 'Adaugă un {{credentialType}} nou',
  addPaymentCredentialCardDescription: 'Urmează pașii ca să îți confirmi datele și să asociezi un {{credentialType}}.',
  addPaymentCredentialButton: 'Adaugă {{credentialType}}',
  uploadPaymentCredentialDocumentsCardTitle: 'Încarcă documentele',
  uploadPaymentCredentialDocumentsCardDescription:
    'Ca să verifici acest {{credentialType}}, încarcă documentele de care avem nevoie. Ele confirmă că datele tale de plată sunt autentice și îți protejează profilul.',
  uploadPaymentCredentialDocumentsButton: 'Încarcă documentele',
  verifyButton: 'Verifică',
  addPaymentCredential: {
    cardTitle: 'Adaugă un {{credentialType}} nou',
    paymentCredentialTypeTextInputLabel: '{{identifierType}}',
    paymentCredentialTypeTextInputPlaceholder: 'Introdu: {{identifierType}}',
    accountHolderTextInputLabel: 'Titularul contului',
    accountHolderTextInputPlaceholder: 'Introdu numele și prenumele',
    instructionsStep1: 'Ca să adaugi un {{credentialType}} nou, completează datele de mai jos.',
    instructionsStep2:
      'Datele trebuie să fie exact cele pe care le are acest {{credentialType}}, ca să putem procesa corect solicitarea ta.',
    instructionsStep3:
      'După ce trimiți formularul, echipa noastră începe verificarea. Aceasta are loc într-o etapă ulterioară.',
    submitButton: 'Trimite',
    createPaymentCredentialBadRequestType: {
      validationFailed: 'Datele tale de plată nu au putut fi adăugate. Contactează serviciul clienți.',
      unsupportedCredentialType: 'Acest tip de date de plată nu este acceptat.',
      invalidIdentifier: 'Datele introduse nu sunt valide. Verifică-le și încearcă din nou.',
      actionNotAllowed: 'Nu ai voie să adaugi aceste date de plată. Contactează serviciul clienți.',
    },
  },
  archivePaymentCredential: {
    formSheetTitle: 'Arhivează acest {{credentialType}}',
    formSheetDescription:
      'Spune-ne de ce vrei să arhivezi acest {{credentialType}}. Părerea ta ne ajută să ne îmbunătățim serviciile.',
    reasonTextInputPlaceholder: 'Introdu motivul',
    archivePaymentCredentialSuccessMessage: 'Acest {{credentialType}} a fost arhivat.',
    paymentCredentialErrorType: {
      invalidModelState: 'Datele tale de plată nu au putut fi arhivate. Contactează serviciul clienți.',
      credentialNotFound: 'Nu s-au găsit date de plată.',
      mainPaymentCredential:
        'Nu poți arhiva aceste date de plată pentru că sunt cele principale. Setează mai întâi altele ca principale.',
      paymentCredentialTypeDisabled: 'Acest tip de date de plată este dezactivat momentan.',
      paymentCredentialArchived: 'Aceste date de plată sunt deja arhivate.',
    },
  },
  uploadDocuments: {
    cardTitle: 'Încarcă documentele',
    submissionGuidelinesNoteTitle: 'Cum trimiți documentele',
    submissionGuidelinesNoteDescription: {
      bGC: {
        creditCard: '',
        bankAccount:
          'Trimite un certificat RIB, un document care dovedește că ești titularul contului bancar sau un extras de cont.\n\nAsigură-te că numele tău și datele contului bancar sunt vizibile.',
        skrill:
          'Trimite o captură de ecran a contului tău Skrill.\n\nAsigură-te că numele, ID-ul contului și adresa de e-mail sunt vizibile.',
        neteller:
          'Trimite o captură de ecran a contului tău Neteller.\n\nAsigură-te că numele, ID-ul contului și adresa de e-mail sunt vizibile.',
        payPal:
          'Trimite o captură de ecran a datelor tale de contact din PayPal.\n\nAsigură-te că adresa de e-mail și adresa poștală sunt vizibile.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      kSA: {
        creditCard:
          'Trimite o imagine a cardului tău de credit.\n\nAsigură-te că numele, numărul cardului și data expirării sunt vizibile.',
        bankAccount: '',
        skrill:
          'Trimite o captură de ecran a contului tău Skrill.\n\nAsigură-te că numele, ID-ul contului și adresa de e-mail sunt vizibile.',
        neteller:
          'Trimite o captură de ecran a contului tău Neteller.\n\nAsigură-te că numele, ID-ul contului și adresa de e-mail sunt vizibile.',
        payPal:
          'Trimite o captură de ecran a profilului tău PayPal.\n\nAsigură-te că adresa de e-mail și adresa poștală sunt vizibile.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      dGOJ: {
        creditCard:
          'Trimite o imagine a cardului tău de credit.\n\nAsigură-te că numele, numărul cardului și data expirării sunt vizibile.',
        bankAccount:
          'Trimite un document care dovedește că ești titularul contului bancar.\n\nAsigură-te că numele tău și numărul contului sunt vizibile.',
        skrill:
          'Trimite o captură de ecran a contului tău Skrill.\n\nAsigură-te că numele, ID-ul contului și adresa de e-mail sunt vizibile.',
        neteller:
          'Trimite o captură de ecran a contului tău Neteller.\n\nAsigură-te că numele, ID-ul contului și adresa de e-mail sunt vizibile.',
        payPal:
          'Trimite o captură de ecran a profilului tău PayPal.\n\nAsigură-te că adresa de e-mail și adresa poștală sunt vizibile.',
        paysafeCard: '',
        rapidTransfer: '',
      },
    },
    uploadVerificationDocument: 'Încarcă documentul de verificare',
    confirmButton: 'Încarcă documentele',
    reachtedNumberOfAllowedDocumentsNoteTitle: 'Număr maxim de documente',
    reachtedNumberOfAllowedDocumentsNoteDescription:
      'Ai atins numărul maxim de documente. Contactează serviciul clienți ca să rezolvi problema.',
    uploadVerificationFileSuccessMessage: 'Documentele tale de plată au fost trimise. Așteaptă puțin cât le analizăm.',
    uploadPaymentCredentialVerificationFileBadRequestType: {
      validationFailed:
        'A apărut o eroare. Încearcă din nou mai târziu sau contactează serviciul clienți dacă problema persistă.',
      credentialNotFound: 'Aceste date de plată nu au fost găsite. Încearcă din nou sau contactează serviciul clienți.',
      credentialWrongUser:
        'Aceste date de plată nu aparțin contului tău. Încearcă din nou sau contactează serviciul clienți.',
      mimeTypeNotAllowed: 'Acest format de fișier nu este permis.',
      unsupportedDocumentType: 'Acest tip de document nu este acceptat.',
      credentialArchived: 'Nu poți încărca documente pentru că aceste date de plată sunt arhivate.',
      uploadNotAllowedForStatus:
        'Momentan nu poți încărca documente pentru aceste date de plată. Reîncarcă ecranul sau contactează serviciul clienți.',
      maxDocumentsReached: 'Ai atins numărul maxim de documente.',
      credentialTypeNotEnabled: 'Acest tip de date de plată nu este activat. Contactează serviciul clienți.',
    },
  },
  archivePaymentCredentialButton: 'Arhivează acest {{credentialType}}',
  setMainPaymentCredential: {
    setDefaultButton: 'Setează drept {{credentialType}} principal',
    successMessage: 'Datele tale de plată principale au fost actualizate.',
    error: {
      validationFailed:
        'A apărut o eroare. Încearcă din nou mai târziu sau contactează serviciul clienți dacă problema persistă.',
      userNotFound:
        'Datele tale de plată principale nu au putut fi setate. Încearcă din nou sau contactează serviciul clienți.',
      credentialNotFound:
        'Datele tale de plată principale nu au putut fi setate. Încearcă din nou sau contactează serviciul clienți.',
      credentialWrongUser:
        'Datele tale de plată principale nu au putut fi setate. Încearcă din nou sau contactează serviciul clienți.',
      credentialArchived: 'Nu poți seta ca principale niște date de plată arhivate.',
      actionNotAllowed: 'Această acțiune nu este permisă. Contactează serviciul clienți.',
      default:
        'Datele tale de plată principale nu au putut fi setate. Încearcă din nou sau contactează serviciul clienți.',
    },
  },
}
