import { closeAccount } from './closeAccount'
import { currentBankAccount } from './currentBankAccount'

export const settings = {
  notificationListItemTitle: 'Notifiche',
  themeListItemTitle: 'Tema',
  passwordListItemTitle: 'Cambia password',
  closeAccountListItemTitle: 'Chiudi il conto gioco',
  closeAccountLinkTitle: 'Chiudi il mio conto gioco',
  serviceContractsItemTitle: 'Contratti di servizio',
  serviceContractsHistoryTitle: 'Cronologia {{serviceContractName}}',
  notifications: {
    onMarketingBlacklistNoteTitle: 'Nota bene:',
    onMarketingBlacklistNoteBody:
      "Il tuo conto gioco non può ricevere comunicazioni di marketing. Se pensi che sia un errore, contatta l'assistenza.",
    pushNotificationsInformationText:
      "Le notifiche push ti informano sulle modifiche al tuo conto gioco e sulle promozioni. Puoi gestirle nelle impostazioni dell'app sul tuo dispositivo.",
    pushNotificationsListItemTitle: 'Notifiche push',
    pushNotificationsChannelName: 'Notifiche push',
    addPhoneNumberNoteTitle: 'Aggiungi il numero di telefono',
    addPhoneNumberNoteDescription: 'Per ricevere SMS devi aggiungere un numero di telefono.',
    addPhoneNumberButton: 'Aggiungi numero',
    notificationPreferenceName: {
      unknown: {
        title: 'Altro',
        description: '',
      },
      newsLetterMail: {
        title: 'Newsletter',
        description: 'Voglio ricevere le novità per e-mail.',
      },
      bonusMail: {
        description: 'Voglio ricevere le ultime promozioni e offerte per e-mail.',
        title: 'Promozioni',
      },
      allSms: {
        title: 'SMS promozionali',
        description: 'Voglio ricevere SMS promozionali.',
      },
    },
    communicationLanguage: {
      title: 'Lingua delle comunicazioni',
      description:
        'Usiamo questa lingua per aggiornamenti importanti e notifiche. Puoi cambiare la tua preferenza in qualsiasi momento.',
      changeLanguageErrorMessage: "Qualcosa è andato storto durante l'aggiornamento della lingua delle comunicazioni.",
    },
  },
  theme: {
    lightThemeLabel: 'Chiaro',
    darkThemeLabel: 'Scuro',
    autoThemeLabel: 'Automatico',
  },
  closeAccount,
  serviceContracts: {
    showHistoryLink: 'Mostra cronologia',
    contractVersionLabel: 'Versione del contratto',
    showContractLink: 'Mostra contratto',
    serviceContractsTitle: 'Contratti di servizio',
    serviceContractsDescription: 'Qui trovi i contratti di servizio che hai firmato in passato.',
    serviceContractsHistoryDescription:
      'Qui trovi le versioni del contratto di servizio {{serviceContractName}} che hai firmato in passato.',
  },
  password: {
    loginEmailNoteTitle: 'La tua e-mail di accesso',
    loginEmailNoteBody: 'Per accedere con e-mail e password, usa questa e-mail: <bold>{{email}}</bold>',
    passwordInputLabel: 'Password attuale',
    passwordInputPlaceholder: 'Password attuale',
    newPasswordInputLabel: 'Nuova password',
    newPasswordInputPlaceholder: 'Nuova password',
    confirmPasswordInputLabel: 'Conferma la nuova password',
    confirmPasswordInputPlaceholder: 'Nuova password',
    changePasswordButton: 'Cambia password',
    addPasswordButton: 'Aggiungi password',
    changePasswordSuccessMessage: 'La tua password è stata cambiata.',
    addPasswordSuccessMessage: 'Una password è stata aggiunta al tuo conto gioco.',
    addPasswordErrorType: {
      userNotFound:
        "Qualcosa è andato storto durante la ricerca del tuo conto gioco. Riprova più tardi o contatta l'assistenza.",
      invalidEmail: 'Questo indirizzo e-mail non è valido.',
      emailAlreadyUsed: 'Questo indirizzo e-mail è già in uso.',
      auth0UserAlreadyHasDbConnection:
        "Il tuo conto gioco ha già una password. Prova ad accedere di nuovo o contatta l'assistenza.",
      auth0UpdateFailed:
        "Qualcosa è andato storto durante l'aggiunta della password. Riprova più tardi o contatta l'assistenza.",
      weakPassword: 'La tua password è troppo debole. Scegline una più sicura.',
    },
    changePasswordBadRequestType: {
      unknown: "Qualcosa è andato storto. Contatta l'assistenza.",
      confirmPasswordDoesNotMatch: 'Le password devono coincidere.',
      auth0UserHasNoDatabaseIdentity:
        "Qualcosa è andato storto durante il cambio della password. Prova ad accedere di nuovo o contatta l'assistenza.",
      weakPassword: 'La tua password non è abbastanza sicura.',
      auth0UpdateFailed:
        "Qualcosa è andato storto durante il cambio della password. Riprova più tardi o contatta l'assistenza.",
      emptyPassword: 'La password non può essere vuota.',
      passwordTooShort: 'La tua password è troppo corta.',
      passwordMustContainUpperCase: 'La password deve contenere almeno una lettera maiuscola.',
      passwordMustContainLowerCase: 'La password deve contenere almeno una lettera minuscola.',
      passwordMustContainDigit: 'La password deve contenere almeno un numero.',
      passwordMustContainSymbol: 'La password deve contenere almeno un simbolo.',
      auth0UserLinkNotFound:
        "Qualcosa è andato storto durante la ricerca del tuo conto gioco. Riprova più tardi o contatta l'assistenza.",
    },
  },
  socialAccountsListItemTitle: 'Account collegati',
  socialAccounts: {
    informationText: 'Collega i tuoi account per risparmiare tempo e accedere con un clic.',
    connectButton: 'Collega',
    connectedLabel: 'Collegato',
    linkSocialAccountSuccessMessage: 'Il tuo profilo è ora collegato a {{provider}}.',
    privacyPolicyCaption:
      'I tuoi dati personali restano riservati. Non li condividiamo con altri senza il tuo consenso esplicito, come descritto nella nostra <0>informativa sulla privacy</0>.',
    setUpPasswordTitle: 'Imposta una password',
    setUpPasswordInformationText:
      "Hai completato la registrazione con un altro servizio, come itsme? Ti consigliamo di aggiungere una password, nel caso in cui perdessi l'accesso a quel servizio.",
    setUpPasswordButton: 'Aggiungi una password',
    disconnectButton: 'Scollega',
    cancelButton: 'Annulla',
    disconnectAlertTitle: 'Scollega {{identityProviderName}}',
    disconnectAlertDescription:
      'Vuoi davvero scollegare il tuo account {{identityProviderName}}? Non potrai più usarlo per accedere.',
    disconnectSuccessMessage: 'Il tuo account {{identityProviderName}} è stato scollegato.',
    disconnectErrorMessage: 'Non è stato possibile scollegare il tuo account.',
  },
  currentBankAccountListItemTitle: 'Conto bancario attuale',
  currentBankAccount,
}
