export const sessionLimits = {
  header: 'Limiti di tempo',
  informationText: 'Mantieni il controllo del tuo tempo di gioco.',
  bottomSheetCancelButton: 'Indietro',
  bottomSheetConfirmButton: 'Continua',
  cancelSessionLimitBottomSheetTitle: 'Annulla limite di tempo',
  cancelSessionLimitBottomSheetDescription: 'Vuoi davvero annullare il tuo limite di tempo?',
  limitTitle: '{{period}}',
  cancelSessionLimitButton: 'Annulla',
  saveSessionLimitButton: 'Salva limite {{period}}',
  changeSessionLimitLabel: 'Modifica il tuo limite di tempo {{period}}',
  sessionLimitRequestsHeader: 'Tutte le modifiche richieste',
  errorStateHeader: 'Impossibile caricare i tuoi limiti di tempo',
  errorStateInformationText:
    "Qualcosa è andato storto durante il caricamento dei tuoi limiti di tempo. Riprova più tardi o contatta l'assistenza.",
  emptyStateTitle: 'Non hai richiesto modifiche',
  cancelLimitSuccessMessage: 'Il tuo limite è stato annullato.',
  changeLimitSuccessMessage: 'Il tuo limite è stato impostato.',
  notSetText: 'Non hai un limite attivo per questo periodo',
  amountLeftText: 'Residuo: {{amount}}',
  upcomingLimitUpdateText: 'Dal {{date}} il tuo limite {{period}} sarà di {{duration}}.',
  upcomingLimitCancelText: 'Dal {{date}} il tuo limite {{period}} non sarà più attivo.',
  changeLimitErrorMessage:
    "Qualcosa è andato storto durante la modifica del limite. Riprova più tardi o contatta l'assistenza.",
  updateLimitRequestTitle: '{{value}} (modifica del limite {{period}})',
  cancelLimitRequestTitle: 'Annullamento del limite {{period}}',
  changeSessionLimitBottomSheetTitle: 'Modifica limite di tempo {{period}}',
  changeSessionLimitBottomSheetDescription: 'Vuoi davvero portare il tuo limite di tempo {{period}} a {{timeframe}}?',
  amountValidation: {
    required: 'Inserisci un valore per il tuo limite.',
    notSameAsCurrent: 'Questo è già il tuo limite attivo. Inserisci un altro valore.',
    minAmount: 'Inserisci almeno {{amount}}.',
    valid: 'Inserisci un limite di tempo valido.',
    maxAmount: 'Inserisci al massimo {{amount}}.',
  },
  permissionsErrorMessage: {
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Prima di richiedere un nuovo limite, attendi la fine del periodo di attesa del test sul gioco responsabile.',
    awaitingUpdateCooldownPeriod: 'Prima di richiedere un nuovo limite, attendi la fine del periodo di attesa.',
    awaitingDeclineCooldownPeriod:
      'La tua ultima richiesta è stata rifiutata. Prima di richiedere un nuovo limite, attendi la fine del periodo di attesa.',
    referenceNotFound: "Si è verificato un errore: nessun riferimento trovato. Contatta l'assistenza.",
    specialLimitUpdateRequestAlreadyQueued:
      'La tua richiesta di modifica del limite è già in elaborazione. Grazie per la pazienza.',
    limitTypeNotEnabled:
      'Al momento i limiti di tempo per questo periodo non sono disponibili. Scegli un altro periodo.',
    financialVerificationRequired:
      'Verifica prima la tua situazione finanziaria. Puoi farlo nella sezione Verifiche delle impostazioni.',
    periodNotEnabled: 'Questo periodo non è disponibile. Scegli un altro periodo per il tuo limite.',
    noChange: 'Questo limite di tempo è uguale al tuo limite attivo o alla tua ultima richiesta.',
    noLimitToCancel: "Si è verificato un errore durante la modifica del limite di tempo. Contatta l'assistenza.",
    declarationNeeded:
      'Prima di modificare il limite dobbiamo controllare i tuoi dati. Carica i documenti di verifica.',
    invalidLimitValue: "Questo valore non è valido. Scegline un altro o contatta l'assistenza.",
    invalidUserId: "Si è verificato un errore: il tuo conto gioco non è stato trovato. Contatta l'assistenza.",
    invalidModelState: "Si è verificato un errore durante la modifica del limite di tempo. Contatta l'assistenza.",
    balanceLimitUnderBalance: 'Questo limite di saldo è inferiore al tuo saldo attuale.',
    userNotVerified: 'Verifica prima la tua identità. Puoi farlo nella sezione Verifiche delle impostazioni.',
    multiLimitUpdateNotEnabled: 'Non puoi modificare più limiti contemporaneamente.',
    jointLimitUpdateRequestRejected:
      'Questo limite non è stato modificato perché un altro limite della stessa richiesta è stato rifiutato.',
  },
  textInput: { postfix: { hours: 'ore', days: 'giorni' } },
}
