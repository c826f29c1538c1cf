export const modals = {
  accountClosed: {
    title: 'Din konto er lukket',
    informationText: 'Du kan ikke længere logge ind med denne konto. Kontakt kundeservice, hvis du har spørgsmål.',
  },
  accountInactive: {
    title: 'Din konto er inaktiv',
    informationText: 'Du har ikke brugt din konto i lang tid. Kontakt kundeservice for at aktivere den igen.',
  },
  bankAcountVerificationWithBankStatus: {
    successTitle: 'Bankkontoen er verificeret',
    successBody: 'Din bankkonto er verificeret. Du kan nu bruge den til udbetalinger.',
    errorTitle: 'Bankkontoen er ikke verificeret',
    truelayerErrorBody:
      'Noget gik galt, da din bankkonto skulle verificeres. Prøv igen senere, eller kontakt kundeservice, hvis problemet fortsætter.',
    verificationFailedErrorBody: 'Din bank bekræftede ikke verificeringen. Prøv igen, eller kontakt kundeservice.',
    notBegunErrorBody: 'Der er ingen verificering med din bank i gang. Du kan starte en på din konto.',
  },
  depositStatus: {
    success: {
      title: 'Indbetalingen er gennemført',
      informationText: 'Pengene er sat ind på din saldo.',
      earlierInformationText:
        'Dette er din tidligere indbetaling. Den nye blev ikke gennemført, og der blev ikke brugt en bonus til den.',
      continuePlaying: 'Spil videre',
    },
    error: {
      title: 'Indbetalingen mislykkedes',
      informationText:
        'Din indbetaling blev ikke gennemført. Prøv igen, eller kontakt kundeservice, hvis problemet fortsætter.',
      tryAgainButton: 'Prøv igen',
    },
    pending: {
      title: 'Indbetalingen er på vej',
      informationText: 'Din indbetaling bliver behandlet. Pengene sættes ind på din saldo, når den er gennemført.',
    },
  },
  geoBlocked: {
    title: 'Ikke tilgængelig i dit land',
    informationText: 'Du kan ikke bruge appen, hvor du er nu.\n\nLand: {{currentCountry}}\nIP-adresse: {{ip}}',
  },
  ipBlocked: {
    title: 'Adgangen er blokeret',
    informationText:
      'Du kan ikke bruge appen fra din nuværende IP-adresse. Kontakt kundeservice, hvis du mener, det er en fejl.',
  },
  linkClashingUser: {
    header: 'Du har allerede en konto',
    description:
      'Vi har fundet en konto med de samme oplysninger:\n\nE-mail: {{email}}\nTelefonnummer: {{phoneNumber}}\nPersonnummer: {{nationalNumber}}\n\nVil du knytte dit login til denne konto?',
    confirmButton: 'Tilknyt konto',
    cancelButton: 'Annuller',
  },
  maintenance: {
    title: 'Vi er snart tilbage',
    informationText: 'Vi arbejder på appen. Prøv igen om lidt.',
  },
  needsConsent: {
    title: 'Vi har brug for dit samtykke',
    informationText: 'Før du kan fortsætte hos {{tenantName}}, skal vi have dit svar på punkterne herunder.',
    preferencesTitle: 'Dine præferencer',
    preferencesDescription: 'Vælg, hvordan vi må kontakte dig.',
    serviceContractsTitle: 'Vilkår og aftaler',
    serviceContractsDescription: 'Læs og accepter disse dokumenter for at fortsætte.',
    acceptText: 'Jeg har læst og accepterer <a>{{contractName}}</a>',
    submitButton: 'Bekræft',
    cancelButton: 'Annuller',
    needsApprovalErrorMessage: 'Accepter alle obligatoriske punkter for at fortsætte.',
    addPhoneNumberAlertTitle: 'Tilføj dit telefonnummer',
    addPhoneNumberAlertMessage: "Du vil gerne modtage sms'er, men vi har ikke dit telefonnummer endnu.",
    addPhoneNumberAlertConfirmButton: 'Tilføj nummer',
    addPhoneNumberAlertCancelButton: 'Ikke nu',
    preferenceName: {
      allSms: "Jeg vil gerne modtage sms'er med tilbud",
      bonusMail: 'Jeg vil gerne modtage de seneste tilbud på e-mail',
      newsLetterMail: 'Jeg vil gerne modtage nyheder på e-mail',
      unknown: 'Jeg vil gerne modtage andre beskeder',
    },
    serviceContract: {
      errorStateHeader: 'Kunne ikke indlæse aftalen',
      errorStateInformationText:
        'Noget gik galt, da aftalen skulle indlæses. Prøv igen senere, eller kontakt kundeservice.',
    },
  },
  notAllowedToPlay: {
    title: 'Du kan ikke spille',
    informationText: 'Du kan ikke spille, fordi {{reason}}.',
    closeButton: 'Luk',
  },
  popupNotifications: {
    nextButton: 'Næste',
    closeButton: 'Luk',
    depositButton: 'Indbetal',
    verifyUserIdentityButton: 'Verificer din identitet',
  },
  tooManyRequests: {
    title: 'For mange forespørgsler',
    informationText: 'Din enhed har sendt for mange forespørgsler på kort tid. Vent et øjeblik, før du fortsætter.',
    resumeButton: 'Fortsæt',
    cooldownTitle: 'Fortsæt om {{count}} s',
  },
  unsubscribeEmail: {
    title: 'Afmeld vores e\u2011mails',
    emailTextInputLabel: 'E-mailadresse',
    emailTextInputPlaceholder: 'Indtast din e-mailadresse',
    unsubscribeButton: 'Afmeld',
    cancelButton: 'Annuller',
    unsubscribeEmailSuccessMessage: 'Du er nu afmeldt.',
    unsubscribeFromNotificationResult: {
      unknownError: 'Du kunne ikke afmeldes. Prøv igen senere, eller kontakt kundeservice.',
      wrongCodeError: 'Linket til afmelding er ikke gyldigt. Brug linket i din seneste e-mail.',
      wrongEmailError: 'Det er ikke den e-mailadresse, som beskeden blev sendt til.',
    },
  },
}
