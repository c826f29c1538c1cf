export const paymentCredentials = {
  optionsTitle: 'Opties',
  currentBadge: 'Huidig',
  expiresOnCaption: 'Verloopt op {{date}}',
  addPaymentCredentialCardTitle: 'Nieuwe {{credentialType}} toevoegen',
  addPaymentCredentialCardDescription:
    'Volg de stappen om je gegevens te bevestigen en je {{credentialType}} te koppelen.',
  addPaymentCredentialButton: 'Voeg {{credentialType}} toe',
  uploadPaymentCredentialDocumentsCardTitle: 'Documenten uploaden',
  uploadPaymentCredentialDocumentsCardDescription:
    'Upload de documenten die we nodig hebben om je {{credentialType}} te verifiëren. Ze bevestigen dat je betaalgegevens echt zijn en beschermen je profiel.',
  uploadPaymentCredentialDocumentsButton: 'Documenten uploaden',
  verifyButton: 'Verifiëren',
  addPaymentCredential: {
    cardTitle: 'Nieuwe {{credentialType}} toevoegen',
    paymentCredentialTypeTextInputLabel: '{{identifierType}}',
    paymentCredentialTypeTextInputPlaceholder: '{{identifierType}} invullen',
    accountHolderTextInputLabel: 'Rekeninghouder',
    accountHolderTextInputPlaceholder: 'Vul voor- en achternaam in',
    instructionsStep1: 'Vul de gegevens hieronder in om een nieuwe {{credentialType}} toe te voegen.',
    instructionsStep2:
      'De gegevens moeten overeenkomen met die van je {{credentialType}}, zodat we je aanvraag juist kunnen verwerken.',
    instructionsStep3:
      'Zodra je het formulier hebt verstuurd, starten onze medewerkers de verificatie. Dat gebeurt in een latere stap.',
    submitButton: 'Versturen',
    createPaymentCredentialBadRequestType: {
      validationFailed: 'Je betaalgegevens konden niet worden toegevoegd. Neem contact op met de klantenservice.',
      unsupportedCredentialType: 'Dit type betaalgegevens wordt niet ondersteund.',
      invalidIdentifier: 'De ingevulde gegevens zijn niet geldig. Controleer ze en probeer het opnieuw.',
      actionNotAllowed: 'Je mag deze betaalgegevens niet toevoegen. Neem contact op met de klantenservice.',
    },
  },
  archivePaymentCredential: {
    formSheetTitle: 'Archiveer je {{credentialType}}',
    formSheetDescription:
      'Vertel ons waarom je je {{credentialType}} wilt archiveren. Met je feedback verbeteren we onze service.',
    reasonTextInputPlaceholder: 'Vul de reden in',
    archivePaymentCredentialSuccessMessage: 'Je {{credentialType}} is gearchiveerd.',
    paymentCredentialErrorType: {
      invalidModelState: 'Je betaalgegevens konden niet worden gearchiveerd. Neem contact op met de klantenservice.',
      credentialNotFound: 'Er zijn geen betaalgegevens gevonden.',
      mainPaymentCredential:
        'Je kunt deze betaalgegevens niet archiveren omdat ze als standaard zijn ingesteld. Stel eerst andere in als standaard.',
      paymentCredentialTypeDisabled: 'Dit type betaalgegevens is momenteel uitgeschakeld.',
      paymentCredentialArchived: 'Deze betaalgegevens zijn al gearchiveerd.',
    },
  },
  uploadDocuments: {
    cardTitle: 'Documenten uploaden',
    submissionGuidelinesNoteTitle: 'Richtlijnen voor je documenten',
    submissionGuidelinesNoteDescription: {
      bGC: {
        creditCard: '',
        bankAccount:
          'Stuur een rekeningbewijs van je bank (RIB), een document dat bewijst dat de bankrekening van jou is, of een bankafschrift.\n\nZorg dat je naam en je rekeninggegevens zichtbaar zijn.',
        skrill:
          'Stuur een schermafbeelding van je Skrill-rekening.\n\nZorg dat je naam, rekening-ID en e-mailadres zichtbaar zijn.',
        neteller:
          'Stuur een schermafbeelding van je Neteller-rekening.\n\nZorg dat je naam, rekening-ID en e-mailadres zichtbaar zijn.',
        payPal:
          'Stuur een schermafbeelding van je contactgegevens bij PayPal.\n\nZorg dat je e-mailadres en adres zichtbaar zijn.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      kSA: {
        creditCard:
          'Stuur een foto van je creditcard.\n\nZorg dat je naam, het kaartnummer en de vervaldatum zichtbaar zijn.',
        bankAccount: '',
        skrill:
          'Stuur een schermafbeelding van je Skrill-rekening.\n\nZorg dat je naam, rekening-ID en e-mailadres zichtbaar zijn.',
        neteller:
          'Stuur een schermafbeelding van je Neteller-rekening.\n\nZorg dat je naam, rekening-ID en e-mailadres zichtbaar zijn.',
        payPal: 'Stuur een schermafbeelding van je PayPal-profiel.\n\nZorg dat je e-mailadres en adres zichtbaar zijn.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      dGOJ: {
        creditCard:
          'Stuur een foto van je creditcard.\n\nZorg dat je naam, het kaartnummer en de vervaldatum zichtbaar zijn.',
        bankAccount:
          'Stuur een document dat bewijst dat de bankrekening van jou is.\n\nZorg dat je naam en rekeningnummer zichtbaar zijn.',
        skrill:
          'Stuur een schermafbeelding van je Skrill-rekening.\n\nZorg dat je naam, rekening-ID en e-mailadres zichtbaar zijn.',
        neteller:
          'Stuur een schermafbeelding van je Neteller-rekening.\n\nZorg dat je naam, rekening-ID en e-mailadres zichtbaar zijn.',
        payPal: 'Stuur een schermafbeelding van je PayPal-profiel.\n\nZorg dat je e-mailadres en adres zichtbaar zijn.',
        paysafeCard: '',
        rapidTransfer: '',
      },
    },
    uploadVerificationDocument: 'Verificatiedocument uploaden',
    confirmButton: 'Documenten uploaden',
    reachtedNumberOfAllowedDocumentsNoteTitle: 'Maximumaantal documenten',
    reachtedNumberOfAllowedDocumentsNoteDescription:
      'Je hebt het maximumaantal documenten bereikt. Neem contact op met de klantenservice om dit op te lossen.',
    uploadVerificationFileSuccessMessage:
      'De documenten voor je betaalgegevens zijn verstuurd. Wacht even terwijl we ze beoordelen.',
    uploadPaymentCredentialVerificationFileBadRequestType: {
      validationFailed:
        'Er is iets misgegaan. Probeer het later nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
      credentialNotFound:
        'Deze betaalgegevens zijn niet gevonden. Probeer het opnieuw of neem contact op met de klantenservice.',
      credentialWrongUser:
        'Deze betaalgegevens horen niet bij je account. Probeer het opnieuw of neem contact op met de klantenservice.',
      mimeTypeNotAllowed: 'Dit bestandsformaat is niet toegestaan.',
      unsupportedDocumentType: 'Dit type document wordt niet ondersteund.',
      credentialArchived: 'Je kunt geen documenten uploaden omdat deze betaalgegevens zijn gearchiveerd.',
      uploadNotAllowedForStatus:
        'Je kunt momenteel geen documenten uploaden voor deze betaalgegevens. Vernieuw dit scherm of neem contact op met de klantenservice.',
      maxDocumentsReached: 'Je hebt het maximumaantal documenten bereikt.',
      credentialTypeNotEnabled: 'Dit type betaalgegevens is niet ingeschakeld. Neem contact op met de klantenservice.',
    },
  },
  archivePaymentCredentialButton: 'Archiveer {{credentialType}}',
  setMainPaymentCredential: {
    setDefaultButton: 'Deze {{credentialType}} als standaard',
    successMessage: 'Je standaardbetaalgegevens zijn bijgewerkt.',
    error: {
      validationFailed:
        'Er is iets misgegaan. Probeer het later nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
      userNotFound:
        'Je standaardbetaalgegevens konden niet worden ingesteld. Probeer het opnieuw of neem contact op met de klantenservice.',
      credentialNotFound:
        'Je standaardbetaalgegevens konden niet worden ingesteld. Probeer het opnieuw of neem contact op met de klantenservice.',
      credentialWrongUser:
        'Je standaardbetaalgegevens konden niet worden ingesteld. Probeer het opnieuw of neem contact op met de klantenservice.',
      credentialArchived: 'Je kunt gearchiveerde betaalgegevens niet als standaard instellen.',
      actionNotAllowed: 'Deze actie is niet toegestaan. Neem contact op met de klantenservice.',
      default:
        'Je standaardbetaalgegevens konden niet worden ingesteld. Probeer het opnieuw of neem contact op met de klantenservice.',
    },
  },
}
