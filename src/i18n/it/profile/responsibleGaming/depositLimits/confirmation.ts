export const confirmation = {
  update: {
    noteTitle: 'Nota bene:',
    noteBody: {
      stayAboveDefaultValue_one: "Il tuo limite cambierà dopo l'approvazione della Commissione belga dei giochi.",
      stayAboveDefaultValue_other: "Il tuo limite cambierà dopo l'approvazione della Commissione belga dei giochi.",
      exceedDefaultValue_one:
        "Il tuo limite cambierà dopo l'approvazione della Commissione belga dei giochi. Di solito serve {{count}} giorno.",
      exceedDefaultValue_other:
        "Il tuo limite cambierà dopo l'approvazione della Commissione belga dei giochi. Di solito servono {{count}} giorni.",
      fallBelowDefaultValue_one:
        "Vuoi davvero abbassare il tuo limite di deposito {{period}} a {{amount}}? Se in seguito vorrai superare {{defaultValue}}, servirà di nuovo l'intera procedura di approvazione della Commissione belga dei giochi.",
      fallBelowDefaultValue_other:
        "Vuoi davvero abbassare il tuo limite di deposito {{period}} a {{amount}}? Se in seguito vorrai superare {{defaultValue}}, servirà di nuovo l'intera procedura di approvazione della Commissione belga dei giochi.",
      stayBelowDefaultValue_one: '',
      stayBelowDefaultValue_other: '',
    },
  },
  cancel: {
    noteTitle: 'Nota bene:',
    noteBody: {
      stayAboveDefaultValue_one:
        "Il tuo limite verrà annullato dopo l'approvazione della Commissione belga dei giochi.",
      stayAboveDefaultValue_other:
        "Il tuo limite verrà annullato dopo l'approvazione della Commissione belga dei giochi.",
      exceedDefaultValue_one:
        "Il tuo limite verrà annullato dopo l'approvazione della Commissione belga dei giochi. Di solito serve {{count}} giorno.",
      exceedDefaultValue_other:
        "Il tuo limite verrà annullato dopo l'approvazione della Commissione belga dei giochi. Di solito servono {{count}} giorni.",
      stayBelowDefaultValue: '',
      fallBelowDefaultValue_one: '',
      fallBelowDefaultValue_other: '',
    },
  },
  permissionsErrorMessage: {
    invalidModelState: "Si è verificato un errore durante la modifica del limite di deposito. Contatta l'assistenza.",
    invalidUserId: "Si è verificato un errore: il tuo conto gioco non è stato trovato. Contatta l'assistenza.",
    invalidLimitValue: "Questo importo non è valido. Scegline un altro o contatta l'assistenza.",
    declarationNeeded:
      'Prima di modificare il limite dobbiamo controllare i tuoi dati. Carica i documenti di verifica.',
    noLimitToCancel: "Si è verificato un errore durante la modifica del limite di deposito. Contatta l'assistenza.",
    noChange: 'Questo limite è uguale al tuo limite attivo o alla tua ultima richiesta.',
    periodNotEnabled: 'Questo periodo non è disponibile. Scegli un altro periodo per il tuo limite.',
    financialVerificationRequired:
      'Verifica prima la tua situazione finanziaria. Puoi farlo nella sezione Verifiche delle impostazioni.',
    limitTypeNotEnabled:
      'Al momento i limiti di deposito per questo periodo non sono disponibili. Scegli un altro periodo.',
    specialLimitUpdateRequestAlreadyQueued:
      'La tua richiesta di modifica del limite è già in elaborazione. Grazie per la pazienza.',
    awaitingUpdateCooldownPeriod: 'Prima di richiedere un nuovo limite, attendi la fine del periodo di attesa.',
    awaitingDeclineCooldownPeriod:
      'La tua ultima richiesta è stata rifiutata. Prima di richiedere un nuovo limite, attendi la fine del periodo di attesa.',
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Prima di richiedere un nuovo limite, attendi la fine del periodo di attesa del test sul gioco responsabile.',
    referenceNotFound: "Si è verificato un errore: nessun riferimento trovato. Contatta l'assistenza.",
    balanceLimitUnderBalance: 'Questo limite di saldo è inferiore al tuo saldo attuale.',
    userNotVerified: 'Verifica prima la tua identità. Puoi farlo nella sezione Verifiche delle impostazioni.',
    multiLimitUpdateNotEnabled: 'Non puoi modificare più limiti contemporaneamente.',
    jointLimitUpdateRequestRejected:
      'Questo limite non è stato modificato perché un altro limite della stessa richiesta è stato rifiutato.',
  },
  detailedUserLimitUpdateRequestState: {
    approved: 'Il tuo limite di deposito {{period}} è stato modificato.',
    declined: "Il tuo limite di deposito non è stato modificato. Per saperne di più, contatta l'assistenza.",
    expired: "Il tuo limite di deposito non è stato modificato. Per saperne di più, contatta l'assistenza.",
    queuedUnknownReason:
      "Si è verificato un errore durante la modifica del limite di deposito. Per saperne di più, contatta l'assistenza.",
    awaitingCooldownPeriodUpdateRequest:
      'Hai richiesto un nuovo limite di deposito {{period}}. Dovrebbe essere attivo dal {{date}}.',
    awaitingCooldownPeriodCancelRequest: 'Il tuo limite di deposito {{period}} verrà annullato il {{date}}.',
    awaitingSolvencyVerificationDocuments:
      'La tua richiesta per il limite di deposito {{period}} è in attesa di una verifica di solvibilità. Carica i documenti richiesti.',
    awaitingApprovalFromBGC:
      "La tua richiesta per il limite di deposito {{period}} è in attesa dell'approvazione della Commissione belga dei giochi. Di solito servono 3 giorni.",
    declinedByBGC:
      "La tua richiesta per il limite di deposito {{period}} è stata rifiutata dalla Commissione belga dei giochi. Per saperne di più, contatta l'assistenza.",
    declinedByManualApproval:
      "Il tuo limite di deposito non è stato modificato. Per saperne di più, contatta l'assistenza.",
    pGSIRequiredByPlayingBehavior:
      'La tua richiesta per il limite di deposito {{period}} è in attesa del test di autovalutazione PGSI. Completalo sul nostro sito.',
    pGSIRequiredByAge:
      'La tua richiesta per il limite di deposito {{period}} è in attesa del test di autovalutazione PGSI. Completalo sul nostro sito.',
    thirtyDaysCooldownByPlayingBehavior:
      'La tua richiesta per il limite di deposito {{period}} è sospesa per 30 giorni a causa del tuo comportamento di gioco.',
    awaitingApprovalFromNationalBank:
      "La tua richiesta per il limite di deposito {{period}} è in attesa dell'approvazione della Banca nazionale del Belgio.",
    queuedCanExceedResponseUnknown:
      "Si è verificato un errore durante la modifica del limite di deposito. Per saperne di più, contatta l'assistenza.",
    queuedForManualApproval:
      "La tua richiesta per il limite di deposito {{period}} è in attesa di un'approvazione manuale.",
    declinedResponsibleGamingTest:
      'La tua richiesta per il limite di deposito {{period}} è stata rifiutata in base al tuo test sul gioco responsabile.',
    awaitingResponsibleGamingTestResponse:
      'La tua richiesta per il limite di deposito {{period}} è in attesa del test sul gioco responsabile. Completa il test per continuare.',
    awaitingManualApprovalResponsibleGamingTest:
      "La tua richiesta per il limite di deposito {{period}} è in attesa di un'approvazione manuale in base al tuo test sul gioco responsabile.",
    awaitingResponsibleGamingContactMoment:
      'Prima di aumentare il tuo limite dobbiamo parlare con te. Il nostro team di assistenza ti contatterà presto.',
    awaitingFinancialVerificationApproval:
      'Stiamo esaminando il tuo documento per la verifica finanziaria. Grazie per la pazienza.',
  },
}
