export const personalInfo = {
  emailVerificationNoteTitle: 'E-mailadres niet geverifieerd',
  emailVerificationNoteBody:
    'We hebben een verificatiemail gestuurd naar <0>{{email}}</0>. Vind je die niet? Vraag hieronder een nieuwe aan.',
  resendVerificationEmailButton: 'Verificatiemail opnieuw sturen',
  resendVerificationEmailSuccessMessage: 'We hebben de verificatiemail opnieuw gestuurd. Kijk in je inbox.',
  resendVerificationEmailErrorMessage:
    'Er is iets misgegaan tijdens het versturen van de verificatiemail. Probeer het later nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
  emailListItemTitle: 'E-mailadres',
  changeUsernameListItemTitle: 'Gebruikersnaam',
  changePhoneNumberListItemTitle: 'Telefoonnummer',
  updateAddressListItemTitle: 'Adres',
  changeEmail: {
    emailTextInputLabel: 'E-mailadres',
    button: 'E-mailadres wijzigen',
    changeEmailSuccessMessage: 'Je e-mailadres is gewijzigd in {{email}}.',
    addPasswordToChangeEmailNoteTitle: 'Wachtwoord vereist',
    addPasswordToChangeEmailNote:
      'Om je e-mailadres te wijzigen, moet je eerst een wachtwoord instellen voor dit account.',
    addPasswordToChangeEmailButton: 'Wachtwoord toevoegen',
    changeEmailErrorType: {
      emailAlreadyUsed: 'Dit e-mailadres is al in gebruik.',
      invalidEmail: 'Dit e-mailadres is niet geldig.',
      userNotFound: 'Je account is niet gevonden. Neem contact op met de klantenservice.',
      noDatabaseIdentityFound:
        'Je logt bij dit account niet in met een wachtwoord. Daarom kan het e-mailadres niet worden gewijzigd. Neem contact op met de klantenservice.',
      auth0UpdateFailed:
        'Je e-mailadres kon niet worden bijgewerkt. Probeer het later nog eens of neem contact op met de klantenservice.',
    },
  },
  changeUsername: {
    usernameTextInputLabel: 'Gebruikersnaam',
    button: 'Gebruikersnaam wijzigen',
    changeUsernameSuccessMessage: 'Je gebruikersnaam is gewijzigd.',
    usernameAvailableErrorType: {
      isEmpty: 'Vul een gebruikersnaam in.',
      tooLong: 'Deze gebruikersnaam is te lang. Kies een kortere.',
      illegalCharacters:
        'Deze gebruikersnaam bevat tekens die niet zijn toegestaan. Gebruik alleen letters en cijfers.',
      alreadyTaken: 'Deze gebruikersnaam is al in gebruik.',
      blacklisted: 'Deze gebruikersnaam is niet toegestaan. Kies een andere.',
      noDifference: 'Dit is al je gebruikersnaam.',
      externalApiError:
        'Er is iets misgegaan tijdens het controleren of deze gebruikersnaam beschikbaar is. Probeer het later nog eens.',
    },
  },
  changePhoneNumber: {
    phoneNumberTextInputLabel: 'Telefoonnummer',
    phoneNumberTextInputPlaceholderBGC: '+32 123 45 67 89',
    phoneNumberTextInputPlaceholderKSA: '+31 123 45 67 89',
    phoneNumberTextInputPlaceholderDGOJ: '+34 123 45 67 89',
    phoneNumberTextInputPlaceholderMGA: '+356 123 45 67 89',
    button: 'Telefoonnummer wijzigen',
    changePhoneNumberSuccessMessage: 'Je telefoonnummer is gewijzigd.',
  },
  updateAddress: {
    countryOfResidencePickerInputLabel: 'Land waar je woont',
    cityTextInputLabel: 'Woonplaats',
    cityTextInputPlaceholder: 'Vul je woonplaats in',
    postalCodeTextInputLabel: 'Postcode',
    postalCodeTextInputPlaceholder: 'Vul je postcode in',
    streetTextInputLabel: 'Straat',
    streetTextInputPlaceholder: 'Vul je straat in',
    houseNumberTextInputLabel: 'Huisnummer',
    houseNumberTextInputPlaceholder: 'Vul je huisnummer in',
    postalBoxTextInputLabel: 'Toevoeging',
    postalBoxTextInputPlaceholder: 'Vul je toevoeging in',
    provinceTextInputLabel: 'Provincie',
    provinceTextInputPlaceholder: 'Vul je provincie in',
    taxRegimePickerInputLabel: 'Belastingregeling',
    button: 'Adres bijwerken',
    updateAddressSuccessMessage: 'Je adres is bijgewerkt.',
    textDivider: 'of',
    updateWithItsmeButton: 'Bijwerken met itsme®',
  },
}
