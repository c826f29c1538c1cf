export const modals = {
  accountClosed: {
    title: 'Contul dvs. este închis',
    informationText: 'Nu vă mai puteți conecta la acest cont. Dacă aveți întrebări, contactați serviciul clienți.',
  },
  accountInactive: {
    title: 'Contul dvs. este inactiv',
    informationText: 'Nu v-ați folosit contul de mult timp. Pentru a-l reactiva, contactați serviciul clienți.',
  },
  bankAcountVerificationWithBankStatus: {
    successTitle: 'Cont bancar verificat',
    successBody: 'Contul tău bancar a fost verificat. Acum îl poți folosi pentru retrageri.',
    errorTitle: 'Cont bancar neverificat',
    truelayerErrorBody:
      'A apărut o eroare la verificarea contului tău bancar. Încearcă din nou mai târziu sau contactează serviciul clienți dacă problema persistă.',
    verificationFailedErrorBody:
      'Banca ta nu a confirmat verificarea. Încearcă din nou sau contactează serviciul clienți.',
    notBegunErrorBody: 'Nu este în curs nicio verificare cu banca ta. Poți începe una din contul tău.',
  },
  depositStatus: {
    success: {
      title: 'Depunere reușită',
      informationText: 'Banii au fost adăugați în soldul tău.',
      earlierInformationText:
        'Aceasta este depunerea ta anterioară. Cea nouă nu a fost făcută și nu s-a folosit niciun bonus pentru ea.',
      continuePlaying: 'Joacă în continuare',
    },
    error: {
      title: 'Depunere nereușită',
      informationText:
        'Depunerea ta nu a fost finalizată. Încearcă din nou sau contactează serviciul clienți dacă problema persistă.',
      tryAgainButton: 'Încearcă din nou',
    },
    pending: {
      title: 'Depunere în așteptare',
      informationText: 'Depunerea ta este în curs de procesare. Banii vor apărea în sold după finalizare.',
    },
  },
  geoBlocked: {
    title: 'Indisponibil în țara dvs.',
    informationText:
      'Nu puteți folosi această aplicație din locul în care vă aflați.\n\nȚara: {{currentCountry}}\nAdresa IP: {{ip}}',
  },
  ipBlocked: {
    title: 'Acces blocat',
    informationText:
      'Nu puteți folosi această aplicație de la adresa dvs. IP actuală. Dacă credeți că este o greșeală, contactați serviciul clienți.',
  },
  linkClashingUser: {
    header: 'Aveți deja un cont',
    description:
      'Am găsit un cont existent cu aceleași date:\n\nE-mail: {{email}}\nNumăr de telefon: {{phoneNumber}}\nNumăr național de identificare: {{nationalNumber}}\n\nDoriți să asociați metoda dvs. de conectare acestui cont?',
    confirmButton: 'Asociază conturile',
    cancelButton: 'Anulează',
  },
  maintenance: {
    title: 'Revenim imediat',
    informationText: 'Lucrăm la aplicație. Revino peste puțin timp.',
  },
  needsConsent: {
    title: 'Avem nevoie de acordul tău',
    informationText: 'Ca să continui la {{tenantName}}, avem nevoie de răspunsul tău la punctele de mai jos.',
    preferencesTitle: 'Preferințele tale',
    preferencesDescription: 'Alege cum te putem contacta.',
    serviceContractsTitle: 'Termeni și contracte',
    serviceContractsDescription: 'Citește aceste documente și acceptă-le ca să continui.',
    acceptText: 'Am citit și accept <a>{{contractName}}</a>',
    submitButton: 'Confirmă',
    cancelButton: 'Anulează',
    needsApprovalErrorMessage: 'Acceptă toate punctele obligatorii ca să continui.',
    addPhoneNumberAlertTitle: 'Adaugă numărul de telefon',
    addPhoneNumberAlertMessage: 'Vrei să primești SMS-uri, dar încă nu avem numărul tău de telefon.',
    addPhoneNumberAlertConfirmButton: 'Adaugă numărul',
    addPhoneNumberAlertCancelButton: 'Nu acum',
    preferenceName: {
      allSms: 'Vreau să primesc SMS-uri promoționale',
      bonusMail: 'Vreau să primesc prin e-mail cele mai noi promoții și oferte',
      newsLetterMail: 'Vreau să primesc noutăți prin e-mail',
      unknown: 'Vreau să primesc alte mesaje',
    },
    serviceContract: {
      errorStateHeader: 'Contractul nu s-a încărcat',
      errorStateInformationText:
        'A apărut o eroare la încărcarea contractului. Încercați din nou mai târziu sau contactați serviciul clienți.',
    },
  },
  notAllowedToPlay: {
    title: 'Nu poți juca',
    informationText: 'Nu poți juca deoarece {{reason}}.',
    closeButton: 'Închide',
  },
  popupNotifications: {
    nextButton: 'Următoarea',
    closeButton: 'Închide',
    depositButton: 'Depune',
    verifyUserIdentityButton: 'Verifică-ți identitatea',
  },
  tooManyRequests: {
    title: 'Prea multe solicitări',
    informationText: 'Dispozitivul tău a trimis prea multe solicitări într-un timp scurt. Așteaptă puțin și continuă.',
    resumeButton: 'Continuă',
    cooldownTitle: 'Continuă în {{count}} s',
  },
  unsubscribeEmail: {
    title: 'Dezabonează-te de la e\u2011mailuri',
    emailTextInputLabel: 'Adresă de e-mail',
    emailTextInputPlaceholder: 'Introdu adresa de e-mail',
    unsubscribeButton: 'Dezabonează-te',
    cancelButton: 'Anulează',
    unsubscribeEmailSuccessMessage: 'Te-ai dezabonat.',
    unsubscribeFromNotificationResult: {
      unknownError: 'Nu te-am putut dezabona. Încearcă din nou mai târziu sau contactează serviciul clienți.',
      wrongCodeError: 'Acest link de dezabonare nu este valid. Folosește linkul din cel mai recent e-mail.',
      wrongEmailError: 'Aceasta nu este adresa de e-mail la care a fost trimis mesajul.',
    },
  },
}
