export const personalInfo = {
  emailVerificationNoteTitle: 'Indirizzo e-mail non verificato',
  emailVerificationNoteBody:
    "Abbiamo inviato un'e-mail di verifica a <0>{{email}}</0>. Se non la trovi, richiedine un'altra qui sotto.",
  resendVerificationEmailButton: "Invia di nuovo l'e-mail",
  resendVerificationEmailSuccessMessage:
    "Abbiamo inviato di nuovo l'e-mail di verifica. Controlla la tua posta in arrivo.",
  resendVerificationEmailErrorMessage:
    "Qualcosa è andato storto durante l'invio dell'e-mail di verifica. Riprova più tardi o contatta l'assistenza se il problema persiste.",
  emailListItemTitle: 'Indirizzo e-mail',
  changeUsernameListItemTitle: 'Nome utente',
  changePhoneNumberListItemTitle: 'Numero di telefono',
  updateAddressListItemTitle: 'Indirizzo',
  changeEmail: {
    emailTextInputLabel: 'Indirizzo e-mail',
    button: 'Cambia indirizzo e-mail',
    changeEmailSuccessMessage: 'Il tuo nuovo indirizzo e-mail è {{email}}.',
    addPasswordToChangeEmailNoteTitle: 'Password richiesta',
    addPasswordToChangeEmailNote:
      'Per cambiare il tuo indirizzo e-mail, devi prima impostare una password per questo conto gioco.',
    addPasswordToChangeEmailButton: 'Aggiungi una password',
    changeEmailErrorType: {
      emailAlreadyUsed: 'Questo indirizzo e-mail è già in uso.',
      invalidEmail: 'Questo indirizzo e-mail non è valido.',
      userNotFound: "Il tuo conto gioco non è stato trovato. Contatta l'assistenza.",
      noDatabaseIdentityFound:
        "Non accedi a questo conto gioco con una password, quindi non è possibile cambiare l'indirizzo e-mail. Contatta l'assistenza.",
      auth0UpdateFailed:
        "Non è stato possibile aggiornare il tuo indirizzo e-mail. Riprova più tardi o contatta l'assistenza.",
    },
  },
  changeUsername: {
    usernameTextInputLabel: 'Nome utente',
    button: 'Cambia nome utente',
    changeUsernameSuccessMessage: 'Il tuo nome utente è stato cambiato.',
    usernameAvailableErrorType: {
      isEmpty: 'Inserisci un nome utente.',
      tooLong: 'Questo nome utente è troppo lungo. Inseriscine uno più corto.',
      illegalCharacters: 'Questo nome utente contiene caratteri non consentiti. Usa solo lettere e cifre.',
      alreadyTaken: 'Questo nome utente è già in uso.',
      blacklisted: 'Questo nome utente non è consentito. Scegline un altro.',
      noDifference: 'Questo è già il tuo nome utente.',
      externalApiError:
        'Qualcosa è andato storto durante il controllo della disponibilità di questo nome utente. Riprova più tardi.',
    },
  },
  changePhoneNumber: {
    phoneNumberTextInputLabel: 'Numero di telefono',
    phoneNumberTextInputPlaceholderBGC: '+32 123 45 67 89',
    phoneNumberTextInputPlaceholderKSA: '+31 123 45 67 89',
    phoneNumberTextInputPlaceholderDGOJ: '+34 123 45 67 89',
    phoneNumberTextInputPlaceholderMGA: '+356 123 45 67 89',
    button: 'Cambia numero di telefono',
    changePhoneNumberSuccessMessage: 'Il tuo numero di telefono è stato cambiato.',
  },
  updateAddress: {
    countryOfResidencePickerInputLabel: 'Paese di residenza',
    cityTextInputLabel: 'Città',
    cityTextInputPlaceholder: 'Inserisci la tua città',
    postalCodeTextInputLabel: 'Codice postale',
    postalCodeTextInputPlaceholder: 'Inserisci il tuo codice postale',
    streetTextInputLabel: 'Via',
    streetTextInputPlaceholder: 'Inserisci la tua via',
    houseNumberTextInputLabel: 'Numero civico',
    houseNumberTextInputPlaceholder: 'Inserisci il numero civico',
    postalBoxTextInputLabel: 'Interno',
    postalBoxTextInputPlaceholder: "Inserisci il numero dell'interno",
    provinceTextInputLabel: 'Provincia',
    provinceTextInputPlaceholder: 'Inserisci la tua provincia',
    taxRegimePickerInputLabel: 'Regime fiscale',
    button: 'Aggiorna indirizzo',
    updateAddressSuccessMessage: 'Il tuo indirizzo è stato aggiornato.',
    textDivider: 'o',
    updateWithItsmeButton: 'Aggiorna con itsme®',
  },
}
