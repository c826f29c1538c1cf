import type { Changes } from '../adapt'

export const profile: Changes<'profile'> = {
  logOutButton: 'Afmelden',
  deposit: {
    depositNotAllowedNoteDescription:
      'Je kunt momenteel niet storten. Neem contact op met de klantendienst als je denkt dat dit niet klopt.',
    depositNotAllowedNoteButton: 'Naar de klantendienst',
    netDepositLimitInfo: {
      errorStateInformationText:
        'Er ging iets mis tijdens het laden van de nettostortingslimiet. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    },
    paymentMethod: {
      cash: 'Cash',
      creditCard: 'Kredietkaart',
    },
    preferDepositingInPersonLabel: 'Stort je liever ter plaatse?',
    spainStaticBankTransfer: {
      recipientLabel: 'Begunstigde',
      descriptionLabel: 'Mededeling',
      noteUsername:
        'Zet je <b>gebruikersnaam</b> en je <b>identificatienummer</b> in de mededeling van de overschrijving. Dan kunnen we die sneller verwerken.',
    },
    amountValidation: {
      minimumDepositAmount: 'De minimumstorting is {{amount}}',
      maximumDepositAmount: 'De maximumstorting is {{amount}}',
    },
    depositBonus: {
      notAllowed: {
        description:
          'Deze pagina is niet beschikbaar voor jou omdat je geen promoties mag ontvangen. Neem gerust contact op met de klantendienst als je vragen hebt.',
      },
      minDepositAmountLabel: 'Minimumstorting',
      cancelDepositBonusErrorMessage:
        'Er ging iets mis tijdens het annuleren van je bonus. Probeer het opnieuw of neem contact op met de klantendienst.',
    },
  },
  withdraw: {
    cancelPendingWithdrawalErrorMessage:
      'Je opname kon niet worden geannuleerd. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    withdrawalMethod: {
      casino: {
        description:
          'Kies een casinolocatie. Zodra je opname is goedgekeurd, kun je het geld daar meteen in cash afhalen. Dat gaat sneller dan een opname naar je bankrekening. Je moet bij het afhalen een identiteitsbewijs tonen en minstens 21 jaar oud zijn.',
      },
      creditCard: {
        title: 'Kredietkaart',
      },
    },
    withdrawalNotAllowedReason: {
      bankAccountMismatch:
        'Dit is niet je hoofdrekening. Wijzig je hoofdrekening of neem contact op met de klantendienst.',
      userIsTestUser: 'Je bent aangemeld als testgebruiker. Gebruik een gewoon account om geld op te nemen.',
    },
    amountValidation: {
      minAmount: 'De minimumopname is {{amount}}.',
      maxAmount: 'De maximumopname is {{amount}}.',
    },
    withdrawalStartedErrorReason: {
      unknown: 'Je opname is mislukt. Probeer het later opnieuw of neem contact op met de klantendienst.',
      bankAccountMismatch:
        'Je opname is mislukt omdat dit niet je hoofdrekening is. Wijzig je hoofdrekening of neem contact op met de klantendienst.',
      userIsTestUser:
        'Je opname is mislukt omdat je bent aangemeld als testgebruiker. Gebruik een gewoon account om geld op te nemen.',
      fraudAttemptDetected: 'Je opname is stopgezet vanwege mogelijke fraude. Neem contact op met de klantendienst.',
      initFailed:
        'Je opname kon niet worden gestart. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    },
    completeWithdrawGenericCancellationTitle: 'Opgelet',
    purchaseKeysLabel: 'Ontgrendelde shopitems',
    bankAccountVerificationNotFoundNoteBody:
      'We hebben geen bankrekening gevonden met de IBAN {{iban}}. Neem contact op met de klantendienst.',
  },
  personalInfo: {
    resendVerificationEmailErrorMessage:
      'Er ging iets mis tijdens het versturen van de verificatiemail. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    changeEmail: {
      changeEmailErrorType: {
        userNotFound: 'Je account is niet gevonden. Neem contact op met de klantendienst.',
        noDatabaseIdentityFound:
          'Je meldt je bij dit account niet aan met een wachtwoord. Daarom kan het e-mailadres niet worden gewijzigd. Neem contact op met de klantendienst.',
        auth0UpdateFailed:
          'Je e-mailadres kon niet worden bijgewerkt. Probeer het later opnieuw of neem contact op met de klantendienst.',
      },
    },
    changeUsername: {
      usernameAvailableErrorType: {
        externalApiError:
          'Er ging iets mis tijdens het controleren of deze gebruikersnaam beschikbaar is. Probeer het later opnieuw.',
      },
    },
    updateAddress: {
      postalBoxTextInputLabel: 'Bus',
      postalBoxTextInputPlaceholder: 'Vul je busnummer in',
    },
  },
  verifications: {
    identity: {
      declinedNoteTitle: 'Er ging iets mis',
      expirationDateTextInputPlaceholder: 'dd/mm/jjjj',
      informationText:
        'Je kunt een paspoort, een identiteitskaart of een verblijfskaart gebruiken. Dit moet allemaal zichtbaar zijn:\n- Foto\n- Volledige naam\n- Datum van afgifte\n- Vervaldatum\n- Geboortedatum\n- Identificatienummer\n- MRZ-regels of barcode\nZorg dat alle hoeken op de foto staan, zodat we kunnen bevestigen dat de kaart echt is. Stuur een foto van elke kant als er op beide kanten gegevens staan.',
      checkinWaitingForApprovalNoteDescription:
        'We beoordelen je documenten. Dat duurt meestal enkele minuten. Neem contact op met de klantendienst als het langer duurt.',
      canNotStartCheckinVerificationReason: {
        none: 'Er is een onbekende fout opgetreden. Probeer het opnieuw of neem contact op met de klantendienst.',
        tooManyAttempts:
          'Je kunt deze methode momenteel niet opnieuw gebruiken. Probeer het later opnieuw of neem contact op met de klantendienst.',
      },
      checkinVerification: {
        saveCheckinVerificationErrorMessage:
          'Er ging iets mis tijdens het verwerken van de scan van je document. Probeer het opnieuw of neem contact op met de klantendienst.',
      },
      veridasWaitingForApprovalNoteDescription:
        'We beoordelen je documenten. Dat duurt meestal enkele minuten. Neem contact op met de klantendienst als het langer duurt.',
      veridasVerification: {
        tokenErrorDescription:
          'Er ging iets mis tijdens het starten van de verificatie. Probeer het opnieuw of neem contact op met de klantendienst.',
        processingErrorDescription:
          'Er ging iets mis tijdens het verwerken van de verificatie. Probeer het opnieuw of neem contact op met de klantendienst.',
        iframeError: 'Er ging iets mis tijdens het scannen. Probeer het opnieuw.',
        maxAttemptsReachedDescription:
          'Je hebt het maximumaantal pogingen voor de verificatie bereikt. Probeer het later opnieuw of neem contact op met de klantendienst.',
      },
      microblinkVerification: {
        documentType: {
          residencePermit: 'Verblijfskaart',
        },
        microblinkProcessingError: {
          unknown: 'Er ging iets mis. Probeer het opnieuw.',
          invalidIssueCountry:
            'We kunnen geen documenten aanvaarden uit het land dat dit document heeft afgegeven. Gebruik een ander document.',
          passportNumberIsNotUnique:
            'Dit paspoort is al gekoppeld aan een ander account. Neem contact op met de klantendienst.',
          passportNumberMismatch:
            'Het paspoortnummer komt niet overeen met onze gegevens. Neem contact op met de klantendienst.',
          idNumberMismatch:
            'Het identificatienummer komt niet overeen met onze gegevens. Neem contact op met de klantendienst.',
          personalInfoMismatch:
            'Je persoonlijke gegevens komen niet overeen met onze gegevens. Neem contact op met de klantendienst.',
        },
        microblinkApiMessage: {
          inconclusiveResult:
            'We konden geen beslissing nemen. Probeer het opnieuw of neem contact op met de klantendienst.',
          documentExpired:
            'Je document is verlopen. Probeer het opnieuw met een geldig document of neem contact op met de klantendienst.',
        },
        inconclusiveResultOnlyNoteDescription:
          'We konden geen beslissing nemen. Scan het echte document, geen fotokopie en geen foto op een ander scherm. Neem contact op met de klantendienst als het probleem zich blijft voordoen.',
        documentSelector: {
          description: 'We aanvaarden de volgende documenten uit {{country}}.',
        },
        disallowedClass: {
          category: 'Document niet aanvaard',
        },
        phase: {
          rejectedDescription: 'Je document kon niet worden geverifieerd. Neem contact op met de klantendienst.',
          initErrorDescription: 'De documentscanner kon niet worden gestart. Neem contact op met de klantendienst.',
          maxAttemptsReachedDescription:
            'Je hebt het maximumaantal pogingen voor de verificatie bereikt. Probeer het later opnieuw of neem contact op met de klantendienst.',
          failedTitle: 'Er ging iets mis',
        },
      },
    },
    address: {
      informationText:
        'Je kunt een factuur van een nutsbedrijf (gas, water of elektriciteit), een kredietkaartafschrift of een bankafschrift gebruiken. Dit moet allemaal zichtbaar zijn:\n• Datum van afgifte (maximaal 3 maanden geleden)\n• Voor- en achternaam\n• Thuisadres\nZorg dat alle hoeken van het document op de foto staan, zodat we kunnen zien dat het echt is.',
      idin: {
        error: {
          invalidRegulator: 'iDIN is niet beschikbaar in je land. Neem contact op met de klantendienst.',
          invalidRequestBody:
            'De aanvraag was niet geldig. Probeer het opnieuw of neem contact op met de klantendienst.',
          tooManyAttempts:
            'Je hebt het te vaak geprobeerd. Probeer het later opnieuw of neem contact op met de klantendienst.',
          noVerificationFoundOnRetry:
            'We hebben je verificatie niet gevonden. Probeer het opnieuw of neem contact op met de klantendienst.',
          invalidStateVerification:
            'De status van je verificatie is niet geldig. Probeer het later opnieuw of neem contact op met de klantendienst.',
          userIsDeceased:
            'We mogen de opgegeven gegevens niet verifiëren. Neem contact op met de klantendienst voor hulp.',
        },
        errorToastMessage:
          'Er ging iets mis tijdens het verifiëren van je adres. Probeer het opnieuw of neem contact op met de klantendienst.',
      },
    },
    financial: {
      informationDescription:
        'Upload je definitieve aanslag inkomstenbelasting van de Nederlandse Belastingdienst. Dat is het enige document dat we aanvaarden. Daarop staan je naam, je inkomen en je belasting. We hoeven niet te weten waar je inkomen vandaan komt. Onze medewerkers beoordelen je document bijna meteen, of anders binnen 1 tot 2 werkdagen.',
      errorStateInformationText:
        'Er ging iets mis tijdens het laden van de verificatievideo. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
      reasonNotAllowedToUpload: {
        none: 'Er is een fout opgetreden. Probeer het later opnieuw.',
      },
      noteDescription:
        'Een verklaring geregistreerd inkomen of een ingediende belastingaangifte kunnen we niet aanvaarden.',
    },
    paymentCredentials: {
      addPaymentCredential: {
        createPaymentCredentialBadRequestType: {
          validationFailed: 'Je betaalgegevens konden niet worden toegevoegd. Neem contact op met de klantendienst.',
          actionNotAllowed: 'Je mag deze betaalgegevens niet toevoegen. Neem contact op met de klantendienst.',
        },
      },
      archivePaymentCredential: {
        paymentCredentialErrorType: {
          invalidModelState: 'Je betaalgegevens konden niet worden gearchiveerd. Neem contact op met de klantendienst.',
        },
      },
      uploadDocuments: {
        submissionGuidelinesNoteDescription: {
          kSA: {
            creditCard:
              'Stuur een foto van je kredietkaart.\n\nZorg dat je naam, het kaartnummer en de vervaldatum zichtbaar zijn.',
          },
          dGOJ: {
            creditCard:
              'Stuur een foto van je kredietkaart.\n\nZorg dat je naam, het kaartnummer en de vervaldatum zichtbaar zijn.',
          },
        },
        reachtedNumberOfAllowedDocumentsNoteDescription:
          'Je hebt het maximumaantal documenten bereikt. Neem contact op met de klantendienst om dit op te lossen.',
        uploadPaymentCredentialVerificationFileBadRequestType: {
          validationFailed:
            'Er ging iets mis. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
          credentialNotFound:
            'Deze betaalgegevens zijn niet gevonden. Probeer het opnieuw of neem contact op met de klantendienst.',
          credentialWrongUser:
            'Deze betaalgegevens horen niet bij je account. Probeer het opnieuw of neem contact op met de klantendienst.',
          uploadNotAllowedForStatus:
            'Je kunt momenteel geen documenten uploaden voor deze betaalgegevens. Vernieuw dit scherm of neem contact op met de klantendienst.',
          credentialTypeNotEnabled:
            'Dit type betaalgegevens is niet ingeschakeld. Neem contact op met de klantendienst.',
        },
      },
      setMainPaymentCredential: {
        error: {
          validationFailed:
            'Er ging iets mis. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
          userNotFound:
            'Je standaardbetaalgegevens konden niet worden ingesteld. Probeer het opnieuw of neem contact op met de klantendienst.',
          credentialNotFound:
            'Je standaardbetaalgegevens konden niet worden ingesteld. Probeer het opnieuw of neem contact op met de klantendienst.',
          credentialWrongUser:
            'Je standaardbetaalgegevens konden niet worden ingesteld. Probeer het opnieuw of neem contact op met de klantendienst.',
          actionNotAllowed: 'Deze actie is niet toegestaan. Neem contact op met de klantendienst.',
          default:
            'Je standaardbetaalgegevens konden niet worden ingesteld. Probeer het opnieuw of neem contact op met de klantendienst.',
        },
      },
    },
    uploadVerificationFileErrorReason: {
      cooldownNotPassed: 'Je kunt nog geen nieuw document uploaden. Probeer het later opnieuw.',
      verificationFileTypeNotAllowed: 'Dit soort document wordt niet aanvaard.',
    },
  },
  settings: {
    notifications: {
      onMarketingBlacklistNoteBody:
        'Je staat op een zwarte lijst voor alle marketingberichten. Neem contact op met de klantendienst als je denkt dat dit niet klopt.',
      pushNotificationsInformationText:
        'Pushmeldingen houden je op de hoogte van wijzigingen in je account en van promoties. Je beheert ze in de app-instellingen van je toestel.',
      communicationLanguage: {
        changeLanguageErrorMessage: 'Er ging iets mis tijdens het wijzigen van je communicatietaal.',
      },
    },
    closeAccount: {
      bulletList: {
        login: 'Je kunt je niet meer aanmelden met dit account.',
      },
      confirmationInformationText:
        'Typ hieronder "{{confirmationSentence}}" om te bevestigen dat je je account wilt sluiten. Dit gaat meteen in en je kunt je daarna niet meer aanmelden.',
      contactSupportButton: 'Account sluiten via de klantendienst',
    },
    password: {
      loginEmailNoteTitle: 'Je e-mailadres om je aan te melden',
      loginEmailNoteBody: 'Gebruik dit e-mailadres om je met een wachtwoord aan te melden: <bold>{{email}}</bold>',
      addPasswordErrorType: {
        userNotFound:
          'Er ging iets mis tijdens het opzoeken van je account. Probeer het later opnieuw of neem contact op met de klantendienst.',
        auth0UserAlreadyHasDbConnection:
          'Je account heeft al een wachtwoord. Meld je opnieuw aan of neem contact op met de klantendienst.',
        auth0UpdateFailed:
          'Er ging iets mis tijdens het toevoegen van je wachtwoord. Probeer het later opnieuw of neem contact op met de klantendienst.',
      },
      changePasswordBadRequestType: {
        unknown: 'Er ging iets mis. Neem contact op met de klantendienst.',
        auth0UserHasNoDatabaseIdentity:
          'Er ging iets mis tijdens het wijzigen van je wachtwoord. Meld je opnieuw aan of neem contact op met de klantendienst.',
        auth0UpdateFailed:
          'Er ging iets mis tijdens het wijzigen van je wachtwoord. Probeer het later opnieuw of neem contact op met de klantendienst.',
        auth0UserLinkNotFound:
          'Er ging iets mis tijdens het opzoeken van je account. Probeer het later opnieuw of neem contact op met de klantendienst.',
      },
    },
    socialAccounts: {
      informationText: 'Koppel je accounts om tijd te besparen en je met één klik aan te melden.',
      disconnectAlertDescription:
        'Weet je zeker dat je je {{identityProviderName}}-account wilt ontkoppelen? Je kunt je er dan niet meer mee aanmelden.',
    },
    currentBankAccount: {
      errorStateInformationText:
        'Er ging iets mis tijdens het laden van de bankrekeningen. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
      updateMainBankAccountErrorMessage:
        'Er ging iets mis tijdens het bijwerken van je hoofdrekening. Probeer het opnieuw of neem contact op met de klantendienst.',
      addNewBankAccountErrorMessage:
        'Er ging iets mis tijdens het toevoegen van je bankrekening. Probeer het opnieuw of neem contact op met de klantendienst.',
      bankAccountNotVerifiedNoteBody:
        'Je huidige bankrekening is niet geverifieerd. Doe een storting vanaf {{iban}} om die te bevestigen: we aanvaarden alleen stortingen van deze IBAN. Moet je je bankgegevens bijwerken?',
    },
  },
  vouchers: {
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van de vouchers. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    redeemErrorMessage:
      'Je voucher kan momenteel niet worden ingewisseld. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    notAllowed: {
      description:
        'Vouchers zijn niet beschikbaar voor jou omdat je geen promoties mag ontvangen. Neem gerust contact op met de klantendienst als je vragen hebt.',
    },
  },
  history: {
    monthlySummaryErrorStateInformationText:
      'Er ging iets mis tijdens het laden van het maandoverzicht. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    summaryTimeoutError:
      'Het laden van het jaaroverzicht duurde te lang. Probeer het later opnieuw of neem contact op met de klantendienst.',
    summaryGenericError:
      'Er ging iets mis tijdens het laden van het jaaroverzicht. Probeer het later opnieuw of neem contact op met de klantendienst.',
    summaryDownloadError:
      'Er ging iets mis tijdens het downloaden van het jaarrapport. Probeer het later opnieuw of neem contact op met de klantendienst.',
    summaryItems: {
      totalLogins: 'Totaal aantal aanmeldingen',
    },
    playGameErrorMessage:
      'Er ging iets mis tijdens het laden van het spel. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    gameNotFoundErrorMessage:
      'Het spel van deze activiteit is niet gevonden. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    playNowButton: 'Speel nu',
  },
  promotions: {
    sport: {
      cancelErrorMessage:
        'Je promotie kon niet worden geannuleerd. Probeer het opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
      activateErrorMessage:
        'Je promotie kon niet worden geactiveerd. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
      betNowButton: 'Wed nu',
      minimumOddsLabel: 'Minimumquotering {{minimumOdds}}',
      notAllowed: {
        description:
          'Deze pagina is niet beschikbaar voor jou omdat je geen promoties mag ontvangen. Neem gerust contact op met de klantendienst als je vragen hebt.',
      },
      boostedAccounts: {
        betNowButton: 'Wed nu',
        activateErrorMessage:
          'Je {{sportsBoostedAccountName}} kon niet worden geclaimd. Probeer het later opnieuw of neem contact op met de klantendienst.',
        maxStakeLabel: 'Maximuminzet',
      },
    },
    freeSpins: {
      playNowButton: 'Speel nu',
      errorStateInformationText:
        'Er ging iets mis tijdens het laden van je {{freeSpinsName}}. Probeer het later opnieuw of neem contact op met de klantendienst.',
      claimErrorMessage: 'Je {{freeSpinsName}} kunnen nu niet worden geclaimd. Probeer het later opnieuw.',
      notAllowed: {
        description:
          'Deze pagina is niet beschikbaar voor jou omdat je geen promoties mag ontvangen. Neem gerust contact op met de klantendienst als je vragen hebt.',
      },
    },
    boosts: {
      betNowButton: 'Wed nu',
      playNowButton: 'Speel nu',
      activateErrorMessage:
        'Het activeren is mislukt. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
      minimumWinAmountLabel: 'Minimumwinst',
      winsErrorStateInformationText:
        'Er ging iets mis tijdens het laden van je winsten uit boosts. Probeer het later opnieuw of neem contact op met de klantendienst.',
      cancelBoostErrorMessage:
        'Je {{boostFeatureName}} kon niet worden geannuleerd. Probeer het opnieuw of neem contact op met de klantendienst.',
      errorStateInformationText:
        'Er ging iets mis tijdens het laden van je {{boostFeatureName}}. Probeer het later opnieuw of neem contact op met de klantendienst.',
      optInErrorMessage:
        'Je keuze kon niet worden opgeslagen. Probeer het opnieuw of neem contact op met de klantendienst.',
      minOddsLabel: 'Minimumquotering',
      boostsBadRequestType: {
        unknown:
          'Er ging iets mis tijdens het activeren van je {{boostFeatureName}}. Probeer het opnieuw of neem contact op met de klantendienst.',
        boostDoesNotExist:
          'Je {{boostFeatureName}} is niet gevonden. Probeer het opnieuw of neem contact op met de klantendienst.',
        invalidStateForCancellation:
          'Er is een onverwachte fout opgetreden tijdens het activeren van je {{boostFeatureName}}. Probeer het opnieuw of neem contact op met de klantendienst.',
        invalidAggregationFunction:
          'Er is een onverwachte fout opgetreden tijdens het activeren van je {{boostFeatureName}}. Probeer het opnieuw of neem contact op met de klantendienst.',
      },
      boostNotActivatableReasonType: {
        none: 'Je kunt je {{boostFeatureName}} niet activeren. Probeer het later opnieuw of neem contact op met de klantendienst.',
      },
      notAllowed: {
        description:
          'Deze pagina is niet beschikbaar voor jou omdat je geen promoties mag ontvangen. Neem gerust contact op met de klantendienst als je vragen hebt.',
      },
      cannotParticipateReason: {
        none: 'Je kunt nu niet deelnemen aan deze boost. Probeer het later opnieuw of neem contact op met de klantendienst.',
      },
      boostWinDetails: {
        errorStateInformationText:
          'Er ging iets mis tijdens het laden van je {{boostFeatureName}}. Probeer het later opnieuw of neem contact op met de klantendienst.',
      },
      optInErrors: {
        userNotFound: 'Je profiel is niet gevonden. Probeer het later opnieuw of neem contact op met de klantendienst.',
        optInDisabled: 'Deelnemen aan {{boostsFeatureName}} is momenteel uitgeschakeld. Probeer het later opnieuw.',
      },
    },
    cashback: {
      activateErrorMessage:
        'Het activeren is mislukt. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
      cancelCashbackErrorMessage:
        'Je {{cashbackFeatureName}} kon niet worden geannuleerd. Probeer het opnieuw of neem contact op met de klantendienst.',
      errorStateInformationText:
        'Er ging iets mis tijdens het laden van je {{cashbackFeatureName}}. Probeer het later opnieuw of neem contact op met de klantendienst.',
      playNowButton: 'Speel nu',
      winsErrorStateInformationText:
        'Er ging iets mis tijdens het laden van de winsten uit je {{cashbacksFeatureName}}. Probeer het later opnieuw of neem contact op met de klantendienst.',
      notAllowed: {
        description:
          'Deze pagina is niet beschikbaar voor jou omdat je geen promoties mag ontvangen. Neem gerust contact op met de klantendienst als je vragen hebt.',
      },
      cashbackNotActivatableReason: {
        none: 'Je {{cashbackFeatureName}} kan niet worden geactiveerd. Probeer het later opnieuw of neem contact op met de klantendienst.',
      },
    },
    playthroughBonus: {
      playNowButton: 'Speel nu',
      activatePlaythroughBonusErrorMessage:
        'Er ging iets mis tijdens het activeren van je bonus. Probeer het opnieuw of neem contact op met de klantendienst.',
      cancelPlaythroughBonusErrorMessage:
        'Er ging iets mis tijdens het annuleren van je bonus. Probeer het opnieuw of neem contact op met de klantendienst.',
      errorStateInformationText:
        'Er ging iets mis tijdens het laden van je bonussen. Probeer het later opnieuw of neem contact op met de klantendienst.',
      notAllowed: {
        description:
          'Deze pagina is niet beschikbaar voor jou omdat je geen promoties mag ontvangen. Neem gerust contact op met de klantendienst als je vragen hebt.',
      },
      cannotActivateReason: {
        none: {
          description:
            'Deze bonus kan niet worden geactiveerd. Probeer het later opnieuw of neem contact op met de klantendienst.',
        },
        userNotAllowedToReceivePromotion: {
          description: 'Je mag deze promotie niet ontvangen. Neem contact op met de klantendienst als je vragen hebt.',
        },
      },
      errors: {
        eInvalidStatus:
          'Deze bonus kon door een fout niet worden geactiveerd. Probeer het opnieuw of neem contact op met de klantendienst.',
      },
    },
    permissions: {
      notAllowed: {
        description:
          'Deze pagina is niet beschikbaar voor jou omdat je geen promoties mag ontvangen. Neem gerust contact op met de klantendienst als je vragen hebt.',
      },
    },
    promotionBundles: {
      cancelPromotionBundleErrorMessage:
        'Er ging iets mis tijdens het annuleren van je promotie. Probeer het opnieuw of neem contact op met de klantendienst.',
      promoItem: {
        errors: {
          unknown:
            'Er is een onverwacht probleem opgetreden tijdens het claimen van je promotie. Probeer het opnieuw of neem contact op met de klantendienst.',
        },
      },
    },
    missions: {
      errorClaimingMission: 'Er ging iets mis met je {{missionFeatureName, uncapitalize}}',
      errorEnrollMission: 'Er ging iets mis met je inschrijving',
      missionsErrorStateInformationText:
        'Er ging iets mis tijdens het laden van je {{missionsFeatureName, uncapitalize}}. Probeer het later opnieuw of neem contact op met de klantendienst.',
      minBetLabel: 'Minimuminzet',
      playNowButton: 'Speel nu',
      missionRewardType: {
        unlockedShopItem: 'Ontgrendeld shopitem',
        contestQuestionEntry: 'Deelname aan wedstrijdvraag',
      },
      missionBadRequestType: {
        missionUserStateNotFound: 'Deze missie is niet gevonden. Probeer het later opnieuw.',
        userIdMismatch: 'Er ging iets mis. Probeer het later opnieuw of neem contact op met de klantendienst.',
        criteriaProgressionInvalidValueFormat:
          'Er ging iets mis. Probeer het later opnieuw of neem contact op met de klantendienst.',
      },
    },
    boosterpacks: {
      errorStateInformationText: 'Er ging iets mis tijdens het laden van je booster packs.',
    },
  },
  responsibleGaming: {
    playingBreak: {
      customEndDatePickerPlaceholder: 'DD/MM/JJJJ',
      playingBreakUserOptionReasonType: {
        discontent: {
          informationMessage:
            'Help ons verbeteren. Neem contact op met de klantendienst en vertel ons wat je vindt: we houden rekening met je mening.',
        },
        unfair: {
          informationMessage:
            'We houden ons volledig aan de lokale kansspelwet, worden elk jaar gecontroleerd en garanderen eerlijk spel. Neem contact op met de klantendienst als je vragen hebt.',
        },
        feelingUnwell: {
          informationMessage:
            'Het is goed om af en toe een pauze te nemen. Gokken moet leuk blijven. Neem contact op met de klantendienst als je wilt praten en lees over verantwoord spelen in ons helpcentrum.',
        },
        prevention: {
          informationMessage:
            'Gok altijd verantwoord. Overweeg ook om je limieten te verlagen. Neem contact op met de klantendienst als je vragen hebt.',
        },
      },
    },
    depositLimits: {
      depositLimitRequestsErrorStateInformationText:
        'Er ging iets mis tijdens het laden van je stortingslimieten. Probeer het later opnieuw of neem contact op met de klantendienst.',
      changeLimitErrorMessage:
        'Er ging iets mis tijdens het wijzigen van je stortingslimiet. Probeer het later opnieuw of neem contact op met de klantendienst.',
      detailedUserLimitStatus: {
        expiringCanExceedResponseUnknown:
          'Er ging iets mis tijdens het contact met de Nationale Bank van België. Neem contact op met de klantendienst.',
        awaitingResponsibleGamingContactMoment:
          'We moeten je spreken voordat we je limiet kunnen verhogen. Onze klantendienst neemt binnenkort contact met je op.',
      },
      confirmation: {
        permissionsErrorMessage: {
          invalidModelState:
            'Er is een fout opgetreden tijdens het wijzigen van je stortingslimiet. Neem contact op met de klantendienst.',
          invalidUserId:
            'Er is een fout opgetreden: je account is niet gevonden. Neem contact op met de klantendienst.',
          invalidLimitValue:
            'Dit bedrag is niet geldig. Kies een ander bedrag of neem contact op met de klantendienst.',
          noLimitToCancel:
            'Er is een fout opgetreden tijdens het wijzigen van je stortingslimiet. Neem contact op met de klantendienst.',
          referenceNotFound:
            'Er is een fout opgetreden: er is geen referentie gevonden. Neem contact op met de klantendienst.',
        },
        detailedUserLimitUpdateRequestState: {
          declined: 'Je stortingslimiet is niet gewijzigd. Neem contact op met de klantendienst voor meer informatie.',
          expired: 'Je stortingslimiet is niet gewijzigd. Neem contact op met de klantendienst voor meer informatie.',
          queuedUnknownReason:
            'Er is een fout opgetreden tijdens het wijzigen van je stortingslimiet. Neem contact op met de klantendienst voor meer informatie.',
          declinedByBGC:
            'Je aanvraag voor een stortingslimiet {{period}} is afgewezen door de Belgische Kansspelcommissie. Neem contact op met de klantendienst voor meer informatie.',
          declinedByManualApproval:
            'Je stortingslimiet is niet gewijzigd. Neem contact op met de klantendienst voor meer informatie.',
          queuedCanExceedResponseUnknown:
            'Er is een fout opgetreden tijdens het wijzigen van je stortingslimiet. Neem contact op met de klantendienst voor meer informatie.',
          awaitingResponsibleGamingContactMoment:
            'We moeten je spreken voordat we je limiet kunnen verhogen. Onze klantendienst neemt binnenkort contact met je op.',
        },
      },
      multiLimit: {
        requestStatus: {
          title: {
            somethingWentWrong_one: 'Er ging iets mis met je limiet {{periods}}',
            somethingWentWrong_other: 'Er ging iets mis met je limieten {{periods}}',
            awaitingSupportContact_one:
              'Je limiet {{periods}} wacht tot de klantendienst contact met je heeft opgenomen',
            awaitingSupportContact_other:
              'Je limieten {{periods}} wachten tot de klantendienst contact met je heeft opgenomen',
          },
        },
      },
    },
    playingBreakBadRequestType: {
      invalidUserId: 'Je gebruikers-ID is niet geldig. Probeer het opnieuw of neem contact op met de klantendienst.',
    },
    balanceLimits: {
      errorStateInformationText:
        'Er ging iets mis tijdens het laden van je saldolimieten. Probeer het later opnieuw of neem contact op met de klantendienst.',
      changeLimitErrorMessage:
        'Er ging iets mis tijdens het wijzigen van je saldolimiet. Probeer het later opnieuw of neem contact op met de klantendienst.',
      permissionsErrorMessage: {
        referenceNotFound:
          'Er is een fout opgetreden: er is geen referentie gevonden. Neem contact op met de klantendienst.',
        noLimitToCancel:
          'Er is een fout opgetreden tijdens het wijzigen van je saldolimiet. Neem contact op met de klantendienst.',
        invalidLimitValue: 'Dit bedrag is niet geldig. Kies een ander bedrag of neem contact op met de klantendienst.',
        invalidUserId: 'Er is een fout opgetreden: je account is niet gevonden. Neem contact op met de klantendienst.',
        invalidModelState:
          'Er is een fout opgetreden tijdens het wijzigen van je saldolimiet. Neem contact op met de klantendienst.',
      },
    },
    sessionLimits: {
      errorStateInformationText:
        'Er ging iets mis tijdens het laden van je tijdslimieten. Probeer het later opnieuw of neem contact op met de klantendienst.',
      changeLimitErrorMessage:
        'Er ging iets mis tijdens het wijzigen van je limiet. Probeer het later opnieuw of neem contact op met de klantendienst.',
      permissionsErrorMessage: {
        referenceNotFound:
          'Er is een fout opgetreden: er is geen referentie gevonden. Neem contact op met de klantendienst.',
        noLimitToCancel:
          'Er is een fout opgetreden tijdens het wijzigen van je tijdslimiet. Neem contact op met de klantendienst.',
        invalidLimitValue:
          'Deze waarde is niet geldig. Kies een andere waarde of neem contact op met de klantendienst.',
        invalidUserId: 'Er is een fout opgetreden: je account is niet gevonden. Neem contact op met de klantendienst.',
        invalidModelState:
          'Er is een fout opgetreden tijdens het wijzigen van je tijdslimiet. Neem contact op met de klantendienst.',
      },
    },
    netDepositLimit: {
      errorStateInformationText:
        'Er ging iets mis tijdens het laden van je nettostortingslimiet. Probeer het later opnieuw of neem contact op met de klantendienst.',
    },
  },
  sessionDetails: {
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van de gegevens van je huidige sessie. Probeer het later opnieuw of neem contact op met de klantendienst.',
    startBalanceLabel: 'Saldo bij het aanmelden',
    totalBetsLabel: 'Totale inzet sinds je aanmelding',
    totalProfitLossLabel: 'Totale winst of verlies sinds je aanmelding',
  },
}
