export const balanceLimits = {
  setBalanceLimitButton: 'Imposta limite di saldo',
  header: 'Limite di saldo',
  changeBalanceLimitLabel: 'Modifica il tuo limite di saldo',
  errorStateHeader: 'Impossibile caricare i tuoi limiti di saldo',
  errorStateInformationText:
    "Qualcosa è andato storto durante il caricamento dei tuoi limiti di saldo. Riprova più tardi o contatta l'assistenza.",
  emptyStateTitle: 'Non hai richiesto modifiche',
  requestedLimitUpdates: 'Tutte le modifiche richieste',
  informationText:
    'Mantieni il controllo.\nImposta un saldo massimo.\nIl denaro oltre il limite di saldo viene prelevato automaticamente sul tuo conto bancario.',
  informationTextBlocksPlay:
    'Mantieni il controllo.\nImposta un saldo massimo.\nQuando il saldo lo supera, per continuare a giocare devi richiedere un prelievo.',
  balanceLimitBlocksPlayUpcomingNoteDescription:
    'Dal {{date}} non potrai più giocare finché il tuo saldo supera il limite di saldo. Gli importi oltre il limite resteranno nel saldo e non verranno più prelevati automaticamente.',
  balanceLimit: 'Limite di saldo',
  amountLeftText: 'Residuo: {{amount}}',
  cancelLimitButton: 'Annulla',
  notSetText: 'Non impostato',
  bottomSheetCancelButton: 'Indietro',
  bottomSheetConfirmButton: 'Continua',
  changeLimitSuccessMessage: 'Il tuo limite è stato impostato.',
  expiring: 'Scadenza: {{date}}',
  upcomingLimitUpdateText: 'Dal {{date}} il tuo limite di saldo sarà di {{amount}}.',
  changeBalanceLimitBottomSheetTitle: 'Modifica limite di saldo',
  cancelBalanceLimitBottomSheetTitle: 'Annulla limite di saldo',
  changeBalanceLimitBottomSheetDescription: 'Vuoi davvero portare il tuo limite di saldo a {{amount}}?',
  cancelBalanceLimitBottomSheetDescription: 'Vuoi davvero annullare il tuo limite di saldo?',
  cancelLimitSuccessMessage: 'Il tuo limite è stato annullato.',
  changeLimitErrorMessage:
    "Qualcosa è andato storto durante la modifica del limite di saldo. Riprova più tardi o contatta l'assistenza.",
  amountValidation: {
    minAmount: 'Il limite di saldo minimo è di {{amount}}.',
    maxAmount: 'Il limite di saldo massimo è di {{amount}}.',
    notSameAsCurrent: 'Questo è già il tuo limite attivo. Inserisci un altro importo.',
    required: 'Scegli un importo per il tuo limite.',
    valid: 'Inserisci un limite di saldo valido.',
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
      'Al momento i limiti di saldo per questo periodo non sono disponibili. Scegli un altro periodo.',
    financialVerificationRequired:
      'Verifica prima la tua situazione finanziaria. Puoi farlo nella sezione Verifiche delle impostazioni.',
    periodNotEnabled: 'Questo periodo non è disponibile. Scegli un altro periodo per il tuo limite.',
    noChange: 'Questo limite di saldo è uguale al tuo limite attivo o alla tua ultima richiesta.',
    noLimitToCancel: "Si è verificato un errore durante la modifica del limite di saldo. Contatta l'assistenza.",
    declarationNeeded:
      'Prima di modificare il limite dobbiamo controllare i tuoi dati. Carica i documenti di verifica.',
    invalidLimitValue: "Questo importo non è valido. Scegline un altro o contatta l'assistenza.",
    invalidUserId: "Si è verificato un errore: il tuo conto gioco non è stato trovato. Contatta l'assistenza.",
    invalidModelState: "Si è verificato un errore durante la modifica del limite di saldo. Contatta l'assistenza.",
    balanceLimitUnderBalance: 'Questo limite di saldo è inferiore al tuo saldo attuale.',
    userNotVerified: 'Verifica prima la tua identità. Puoi farlo nella sezione Verifiche delle impostazioni.',
    multiLimitUpdateNotEnabled: 'Non puoi modificare più limiti contemporaneamente.',
    jointLimitUpdateRequestRejected:
      'Questo limite non è stato modificato perché un altro limite della stessa richiesta è stato rifiutato.',
  },
}
