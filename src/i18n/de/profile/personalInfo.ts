export const personalInfo = {
  emailVerificationNoteTitle: 'E-Mail-Adresse nicht verifiziert',
  emailVerificationNoteBody:
    'Wir haben eine Bestätigungs-E-Mail an <0>{{email}}</0> gesendet. Wenn du sie nicht findest, fordere unten eine neue an.',
  resendVerificationEmailButton: 'E-Mail erneut senden',
  resendVerificationEmailSuccessMessage:
    'Wir haben dir die Bestätigungs-E-Mail noch einmal gesendet. Sieh in deinem Posteingang nach.',
  resendVerificationEmailErrorMessage:
    'Beim Senden der Bestätigungs-E-Mail ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
  emailListItemTitle: 'E-Mail-Adresse',
  changeUsernameListItemTitle: 'Benutzername',
  changePhoneNumberListItemTitle: 'Telefonnummer',
  updateAddressListItemTitle: 'Adresse',
  changeEmail: {
    emailTextInputLabel: 'E-Mail-Adresse',
    button: 'E-Mail-Adresse ändern',
    changeEmailSuccessMessage: 'Deine E-Mail-Adresse wurde geändert: {{email}}.',
    addPasswordToChangeEmailNoteTitle: 'Passwort erforderlich',
    addPasswordToChangeEmailNote:
      'Um deine E-Mail-Adresse zu ändern, musst du für dieses Konto zuerst ein Passwort festlegen.',
    addPasswordToChangeEmailButton: 'Passwort hinzufügen',
    changeEmailErrorType: {
      emailAlreadyUsed: 'Diese E-Mail-Adresse wird bereits verwendet.',
      invalidEmail: 'Diese E-Mail-Adresse ist ungültig.',
      userNotFound: 'Dein Konto wurde nicht gefunden. Wende dich an den Support.',
      noDatabaseIdentityFound:
        'Du loggst dich in dieses Konto nicht mit einem Passwort ein. Deshalb kann die E-Mail-Adresse nicht geändert werden. Wende dich an den Support.',
      auth0UpdateFailed:
        'Deine E-Mail-Adresse konnte nicht geändert werden. Versuch es später noch einmal oder wende dich an den Support.',
    },
  },
  changeUsername: {
    usernameTextInputLabel: 'Benutzername',
    button: 'Benutzernamen ändern',
    changeUsernameSuccessMessage: 'Dein Benutzername wurde geändert.',
    usernameAvailableErrorType: {
      isEmpty: 'Gib einen Benutzernamen ein.',
      tooLong: 'Dieser Benutzername ist zu lang. Gib einen kürzeren ein.',
      illegalCharacters: 'Dieser Benutzername enthält unzulässige Zeichen. Verwende nur Buchstaben und Ziffern.',
      alreadyTaken: 'Dieser Benutzername ist bereits vergeben.',
      blacklisted: 'Dieser Benutzername ist nicht erlaubt. Wähle einen anderen.',
      noDifference: 'Das ist bereits dein Benutzername.',
      externalApiError:
        'Bei der Prüfung, ob dieser Benutzername verfügbar ist, ist etwas schiefgelaufen. Versuch es später noch einmal.',
    },
  },
  changePhoneNumber: {
    phoneNumberTextInputLabel: 'Telefonnummer',
    phoneNumberTextInputPlaceholderBGC: '+32 123 45 67 89',
    phoneNumberTextInputPlaceholderKSA: '+31 123 45 67 89',
    phoneNumberTextInputPlaceholderDGOJ: '+34 123 45 67 89',
    phoneNumberTextInputPlaceholderMGA: '+356 123 45 67 89',
    button: 'Telefonnummer ändern',
    changePhoneNumberSuccessMessage: 'Deine Telefonnummer wurde geändert.',
  },
  updateAddress: {
    countryOfResidencePickerInputLabel: 'Wohnsitzland',
    cityTextInputLabel: 'Ort',
    cityTextInputPlaceholder: 'Gib deinen Ort ein',
    postalCodeTextInputLabel: 'Postleitzahl',
    postalCodeTextInputPlaceholder: 'Gib deine Postleitzahl ein',
    streetTextInputLabel: 'Straße',
    streetTextInputPlaceholder: 'Gib deine Straße ein',
    houseNumberTextInputLabel: 'Hausnummer',
    houseNumberTextInputPlaceholder: 'Gib deine Hausnummer ein',
    postalBoxTextInputLabel: 'Adresszusatz',
    postalBoxTextInputPlaceholder: 'Gib deinen Adresszusatz ein',
    provinceTextInputLabel: 'Provinz',
    provinceTextInputPlaceholder: 'Gib deine Provinz ein',
    taxRegimePickerInputLabel: 'Steuergebiet',
    button: 'Adresse ändern',
    updateAddressSuccessMessage: 'Deine Adresse wurde geändert.',
    textDivider: 'oder',
    updateWithItsmeButton: 'Mit itsme® ändern',
  },
} as const
