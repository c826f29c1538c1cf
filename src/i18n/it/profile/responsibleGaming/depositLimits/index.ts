import { confirmation } from './confirmation'
import { multiLimit } from './multiLimit'

export const depositLimits = {
  depositLimitsHeader: 'Limiti di deposito',
  depositLimitRequestsHeader: 'Richieste per i limiti di deposito',
  depositLimitRequestsErrorStateHeader: 'Impossibile caricare le tue richieste',
  depositLimitRequestsErrorStateInformationText:
    "Qualcosa è andato storto durante il caricamento dei tuoi limiti di deposito. Riprova più tardi o contatta l'assistenza.",
  depositLimitRequestsEmptyStateTitle: 'Non hai richiesto modifiche ai limiti di deposito',
  informationText:
    'Mantieni il controllo. Imposta i limiti di deposito per decidere quanto puoi depositare al giorno, alla settimana o al mese.',
  limitTitle: '{{period}}',
  amountLeftText: 'Residuo: {{amount}}',
  notSetText: 'Non impostato',
  changeLimitButton: 'Modifica',
  cancelLimitButton: 'Annulla',
  newLimitActiveFromLabel: 'Il tuo nuovo limite è attivo dal {{date}}',
  declineCooldownWarning:
    'La tua richiesta di modificare questo limite di deposito è stata rifiutata. Potrai richiedere un limite più alto per questo periodo dal {{dateUntil}}.',
  updateLimitRequestTitle: '{{value}} (modifica del limite {{period}})',
  cancelLimitRequestTitle: 'Annullamento del limite {{period}}',
  changeDepositLimitLabel: 'Modifica il tuo limite {{period}}',
  saveDepositLimitButton: 'Salva limite {{period}}',
  bottomSheetConfirmButton: 'Continua',
  bottomSheetCancelButton: 'Indietro',
  cancelBalanceLimitBottomSheetTitle: 'Annulla limite di deposito',
  cancelBalanceLimitBottomSheetDescription: 'Vuoi davvero annullare il tuo limite di deposito?',
  changeBalanceLimitBottomSheetDescription: 'Vuoi davvero portare il tuo limite di deposito a {{amount}}?',
  changeBalanceLimitBottomSheetTitle: 'Modifica limite di deposito',
  changeLimitErrorMessage:
    "Qualcosa è andato storto durante la modifica del limite di deposito. Riprova più tardi o contatta l'assistenza.",
  openChatButton: 'Apri la chat',
  statusNoteTitle: 'Nota bene:',
  startTestButton: 'Inizia il test',
  detailedUserLimitStatus: {
    active: '',
    cancelled: '',
    expired: '',
    expiringUnknownReason: 'Il tuo limite di deposito {{period}} sta per scadere per un motivo sconosciuto.',
    awaitingCooldownPeriodCancelRequest: 'Il tuo limite di deposito {{period}} verrà annullato il {{date}}.',
    awaitingCooldownPeriodUpdateRequest: 'Dal {{date}} il tuo limite di deposito {{period}} sarà di {{amount}}.',
    awaitingSolvencyVerificationDocuments:
      'Per modificare il tuo limite di deposito {{period}} ci servono i tuoi documenti di solvibilità.',
    awaitingApprovalFromBGC: "La tua richiesta è in attesa dell'approvazione della Commissione belga dei giochi (BGC).",
    awaitingApprovalFromNationalBank:
      "Il tuo limite di deposito {{period}} è in attesa dell'approvazione della Banca nazionale del Belgio.",
    expiringCanExceedResponseUnknown:
      "Qualcosa è andato storto nel contatto con la Banca nazionale del Belgio. Contatta l'assistenza.",
    expiringManualApproval: "Il tuo limite di deposito {{period}} sta per scadere dopo un'approvazione manuale.",
    awaitingManualApprovalResponsibleGamingTest:
      "Il tuo limite di deposito {{period}} è in attesa di un'approvazione manuale in base al tuo test sul gioco responsabile.",
    awaitingResponsibleGamingTestResponse:
      'Per modificare il tuo limite di deposito {{period}}, completa il test sul gioco responsabile.',
    awaitingResponsibleGamingContactMoment:
      'Prima di aumentare il tuo limite dobbiamo parlare con te. Il nostro team di assistenza ti contatterà presto.',
    awaitingFinancialVerificationApproval:
      'Stiamo esaminando il tuo documento per la verifica finanziaria. Grazie per la pazienza.',
    none: '',
  },
  specialDepositLimitDGOJ: {
    specialDepositLimitDGOJWarning:
      'Non puoi richiedere limiti di deposito superiori a questi importi:\n{{defaultDailyLimit}} euro al giorno\n{{defaultWeeklyLimit}} euro alla settimana\n{{defaultMonthlyLimit}} euro al mese\nFino a: {{dateUntil}}\nMotivo: {{reason}}\nPuoi comunque abbassare i tuoi limiti.',
    specialLimitPermissionReasons: {
      none: 'Sconosciuto',
      awaitingUpdateCooldownPeriod: "Il periodo di attesa dopo l'ultima modifica del limite non è ancora terminato",
      awaitingResponsibleGamingTestCooldownPeriod:
        'Il periodo di attesa dopo il test sul gioco responsabile non è ancora terminato',
      awaitingDeclineCooldownPeriod: 'Il periodo di attesa dopo la richiesta rifiutata non è ancora terminato',
    },
  },
  exceedRequest: {
    title: 'Controllo della Banca nazionale del Belgio',
    requestDateCaption: 'Data della richiesta: {{requestDate}}',
    description:
      "Per portare il tuo limite di deposito oltre {{maxWeeklyFinancialVerificationRequired}} alla settimana serve l'approvazione della Banca nazionale del Belgio. Anche in quel caso, il nuovo limite viene approvato solo 72 ore dopo la data della richiesta.",
    bgcCanExceedResponse: {
      canExceed: 'Approvata',
      cannotExceed: 'Rifiutata',
      unknown: 'Sconosciuta',
      pending: 'In sospeso',
    },
  },
  confirmation,
  amountValidation: {
    required: 'Scegli un importo per il tuo limite di deposito {{period}}.',
    positive: 'Il tuo limite di deposito {{period}} deve essere superiore a 0.',
    minAmount: 'Il limite di deposito {{period}} minimo è di {{amount}}.',
    maxAmount: 'Il limite di deposito {{period}} massimo è di {{amount}}.',
    valid: 'Inserisci un limite di deposito valido.',
  },
  multiLimit,
}
