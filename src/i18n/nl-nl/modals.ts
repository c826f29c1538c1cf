export const modals = {
  accountClosed: {
    title: 'Je account is gesloten',
    informationText:
      'Je kunt niet meer inloggen met dit account. Neem contact op met de klantenservice als je vragen hebt.',
  },
  accountInactive: {
    title: 'Je account is inactief',
    informationText:
      'Je hebt je account lange tijd niet gebruikt. Neem contact op met de klantenservice om het weer te activeren.',
  },
  bankAcountVerificationWithBankStatus: {
    successTitle: 'Bankrekening geverifieerd',
    successBody: 'Je bankrekening is geverifieerd. Je kunt nu geld opnemen naar deze rekening.',
    errorTitle: 'Bankrekening niet geverifieerd',
    truelayerErrorBody:
      'Er is iets misgegaan tijdens het verifiëren van je bankrekening. Probeer het later nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
    verificationFailedErrorBody:
      'Je bank heeft de verificatie niet bevestigd. Probeer het opnieuw of neem contact op met de klantenservice.',
    notBegunErrorBody: 'Er loopt geen verificatie bij je bank. Je kunt er een starten in je account.',
  },
  depositStatus: {
    success: {
      title: 'Storting gelukt',
      informationText: 'Het geld is toegevoegd aan je saldo.',
      earlierInformationText: 'Dit is je eerdere storting. De nieuwe is niet gedaan en er is geen bonus voor gebruikt.',
      continuePlaying: 'Verder spelen',
    },
    error: {
      title: 'Storting mislukt',
      informationText:
        'Je storting is niet voltooid. Probeer het opnieuw of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
      tryAgainButton: 'Opnieuw proberen',
    },
    pending: {
      title: 'Storting in behandeling',
      informationText: 'Je storting wordt verwerkt. Zodra dat klaar is, wordt het geld toegevoegd aan je saldo.',
    },
  },
  geoBlocked: {
    title: 'Niet beschikbaar in je land',
    informationText:
      'Je kunt deze app niet gebruiken vanaf je huidige locatie.\n\nLand: {{currentCountry}}\nIP-adres: {{ip}}',
  },
  ipBlocked: {
    title: 'Toegang geblokkeerd',
    informationText:
      'Je kunt deze app niet gebruiken vanaf je huidige IP-adres. Neem contact op met de klantenservice als je denkt dat dit niet klopt.',
  },
  linkClashingUser: {
    header: 'Je hebt al een account',
    description:
      'We hebben een bestaand account met dezelfde gegevens gevonden:\n\nE-mail: {{email}}\nTelefoonnummer: {{phoneNumber}}\nBurgerservicenummer: {{nationalNumber}}\n\nWil je je inlogmethode aan dit account koppelen?',
    confirmButton: 'Accounts koppelen',
    cancelButton: 'Annuleren',
  },
  maintenance: {
    title: 'We zijn zo terug',
    informationText: 'We werken aan de app. Kom over een tijdje terug.',
  },
  needsConsent: {
    title: 'We hebben je toestemming nodig',
    informationText: 'Voordat je verder kunt bij {{tenantName}}, vragen we je antwoord op de punten hieronder.',
    preferencesTitle: 'Je voorkeuren',
    preferencesDescription: 'Kies hoe we contact met je mogen opnemen.',
    serviceContractsTitle: 'Voorwaarden en contracten',
    serviceContractsDescription: 'Lees deze documenten en accepteer ze om verder te gaan.',
    acceptText: 'Ik heb dit gelezen en ga akkoord: <a>{{contractName}}</a>',
    submitButton: 'Bevestigen',
    cancelButton: 'Annuleren',
    needsApprovalErrorMessage: 'Accepteer alle verplichte punten om verder te gaan.',
    addPhoneNumberAlertTitle: 'Voeg je telefoonnummer toe',
    addPhoneNumberAlertMessage: 'Je wilt sms-berichten ontvangen, maar we hebben je telefoonnummer nog niet.',
    addPhoneNumberAlertConfirmButton: 'Nummer toevoegen',
    addPhoneNumberAlertCancelButton: 'Niet nu',
    preferenceName: {
      allSms: 'Ik wil promoties ontvangen via sms',
      bonusMail: 'Ik wil de nieuwste promoties en aanbiedingen ontvangen via e-mail',
      newsLetterMail: 'Ik wil nieuws ontvangen via e-mail',
      unknown: 'Ik wil andere berichten ontvangen',
    },
    serviceContract: {
      errorStateHeader: 'Het laden van het contract is mislukt',
      errorStateInformationText:
        'Er is iets misgegaan tijdens het laden van het contract. Probeer het later nog eens of neem contact op met de klantenservice.',
    },
  },
  notAllowedToPlay: {
    title: 'Je mag niet spelen',
    informationText: 'Je kunt niet spelen omdat {{reason}}.',
    closeButton: 'Sluiten',
  },
  popupNotifications: {
    nextButton: 'Volgende',
    closeButton: 'Sluiten',
    depositButton: 'Storten',
    verifyUserIdentityButton: 'Identiteit verifiëren',
  },
  tooManyRequests: {
    title: 'Te veel verzoeken',
    informationText: 'Je apparaat heeft in korte tijd te veel verzoeken verstuurd. Wacht even voordat je verdergaat.',
    resumeButton: 'Doorgaan',
    cooldownTitle: 'Doorgaan over {{count}} s',
  },
  unsubscribeEmail: {
    title: 'Uitschrijven voor onze e\u2011mails',
    emailTextInputLabel: 'E-mailadres',
    emailTextInputPlaceholder: 'Vul je e-mailadres in',
    unsubscribeButton: 'Uitschrijven',
    cancelButton: 'Annuleren',
    unsubscribeEmailSuccessMessage: 'Je bent uitgeschreven.',
    unsubscribeFromNotificationResult: {
      unknownError: 'Het uitschrijven is mislukt. Probeer het later nog eens of neem contact op met de klantenservice.',
      wrongCodeError: 'Deze uitschrijflink is niet geldig. Gebruik de link in je meest recente e-mail.',
      wrongEmailError: 'Dit is niet het e-mailadres waarnaar het bericht is gestuurd.',
    },
  },
}
