import { depositBonus } from './depositBonus'
import { depositStartedErrorReason } from './depositStartedErrorReason'
import { paymentMethod } from './paymentMethod'

const storedDetails =
  'Se attivi i pagamenti con un clic, i tuoi dati di pagamento vengono salvati in modo sicuro e per i prossimi depositi ti basterà un clic, senza ulteriori autenticazioni.'
const ownAccount =
  'È tua responsabilità effettuare i depositi con un clic dal tuo conto bancario. I prelievi vanno solo su quello stesso conto.'

export const deposit = {
  usePreviousCardCheckboxInputLabel: 'Usa il mio conto bancario precedente',
  methodSelectionScreenTitle: 'Deposita',
  lastDepositMethodHeader: 'Ultimo metodo di deposito',
  quickDepositButton: 'Deposito rapido',
  editAmountButtonAccessibilityLabel: "Modifica l'importo del deposito",
  depositLimitReachedNoteDescription: 'Hai raggiunto il tuo limite di deposito.',
  depositLimitReachedNoteButton: 'Vedi i tuoi limiti',
  depositLimitReachedWithAmountNoteDescription:
    'Hai raggiunto il tuo limite di deposito. Potrai depositare {{amount}} dal {{dateTime}}.',
  depositNotAllowedNoteDescription:
    "Al momento non puoi effettuare depositi. Se pensi che sia un errore, contatta l'assistenza.",
  depositNotAllowedNoteButton: "Contatta l'assistenza",
  netDepositLimitReachedNoteDescription: 'Hai raggiunto il tuo limite di deposito netto.',
  netDepositLimitReachedNoteButton: 'Vedi i tuoi limiti',
  balanceLimitReachedNoteDescription: 'Hai raggiunto il tuo limite di saldo.',
  balanceLimitReachedNoteButton: 'Modifica il limite',
  balanceLimitReachedNoteDescriptionBlocksPlay:
    'Hai raggiunto il tuo limite di saldo. Per continuare a giocare devi richiedere un prelievo.',
  balanceLimitReachedNoteButtonBlocksPlay: 'Richiedi un prelievo',
  netDepositLimitInfo: {
    header: 'Limite di deposito netto',
    errorStateHeader: 'Impossibile caricare il limite di deposito netto',
    errorStateInformationText:
      "Qualcosa è andato storto durante il caricamento del limite di deposito netto. Riprova più tardi o contatta l'assistenza se il problema persiste.",
  },
  paymentMethod,
  depositNotAllowedReason: {
    closedLoopCheckBalance:
      'Il tuo saldo attuale proviene da {{lastPaymentMethod}} e può essere prelevato solo con lo stesso metodo. Continua a depositare con quel metodo o preleva prima il denaro.',
    closedLoopCheckMethod:
      'Il denaro depositato con questo metodo può essere prelevato solo con lo stesso metodo, ma il tuo saldo attuale proviene da {{lastPaymentMethod}}. Preleva prima il denaro o scegli un metodo senza questa restrizione.',
    mainAccountNotConfigured: 'Il tuo conto bancario principale non è impostato. Controlla le impostazioni.',
    dailyUsesPaymentMethodLimitExceeded: 'Per oggi hai già usato questo metodo il numero massimo di volte.',
    mainAccountNotVerified:
      'Il tuo conto bancario principale non è verificato. Per verificarlo, effettua il tuo primo deposito con iDEAL.',
  },
  unknownLastPaymentMethod: 'una fonte sconosciuta',
  amountSelectionScreenTitle: 'Scegli un importo',
  methodDepositHeader: 'Deposito con {{methodName}}',
  paymentMethodHeader: 'Metodo di pagamento',
  changeMethodButton: 'Cambia metodo',
  otherDepositMethodsHeader: 'Altri metodi di deposito',
  oneClickDepositHeader: 'Deposito con un clic',
  fastAndEasyStamp: 'Facile e veloce',
  preferDepositingInPersonLabel: 'Preferisci depositare di persona?',
  findACasinoLink: 'Trova un casinò',
  amountInput: {
    inputAccessibilityLabel: 'Importo del deposito',
    decreaseAmountAccessibilityLabel: "Diminuisci l'importo",
    increaseAmountAccessibilityLabel: "Aumenta l'importo",
  },
  codeTextInputLabel: 'Codice',
  verificationCodeTextInputLabel: 'Codice di verifica',
  walletIdTextInputLabel: 'ID del portafoglio',
  amountHeader: 'Importo',
  spainStaticBankTransfer: {
    recipientLabel: 'Beneficiario',
    ibanLabel: 'IBAN (numero di conto bancario)',
    copySuccess: 'Copiato negli appunti: {{text}}',
    copyError: 'Non è stato possibile copiare negli appunti.',
    descriptionLabel: 'Causale',
    bankTransferDetailsHeader: 'Dati per il bonifico',
    transferInstructions: "Effettua un bonifico dell'importo che vuoi dal tuo conto bancario a:",
    copyButtonAccessibilityLabel: 'Copia {{label}} negli appunti',
    noteTitle: 'Nota:',
    noteUsername:
      'Inserisci il tuo <b>nome utente</b> e il tuo <b>numero di identificazione</b> nella causale del bonifico, così potremo elaborarlo più in fretta.',
    noteMinimumAmount: "L'importo minimo di un bonifico è di <b>10 €</b>.",
    noteNotInstant:
      'Non è un deposito immediato. I bonifici ricevuti durante la settimana vengono accreditati il giorno dopo.',
    noteWeekends:
      'I bonifici effettuati nel fine settimana o nei giorni festivi vengono accreditati il giorno lavorativo successivo.',
    noteOwnAccount: "Se paghi con un metodo intestato a un'altra persona, il tuo conto gioco verrà bloccato.",
    depositLimitLeftRowLabel: 'Residuo del limite di deposito {{period, lowercase}}',
  },
  amountPlaceholder: 'Importo',
  depositButton: 'Deposita',
  amountValidation: {
    required: "Scegli l'importo che vuoi depositare",
    minimumDepositAmount: 'Il deposito minimo è di {{amount}}',
    depositLimit:
      'Puoi depositare al massimo {{amount}} in base al tuo limite di deposito {{period}}. <a>Modifica il limite di deposito</a>',
    netDepositLimit: 'Puoi depositare al massimo {{amount}} in base al tuo limite di deposito netto {{period}}',
    balanceLimit: 'Puoi depositare al massimo {{amount}} prima di raggiungere il tuo limite di saldo',
    maximumDepositAmount: 'Il deposito massimo è di {{amount}}',
  },
  depositStartedErrorReason,
  bankAccountVerificationRequiredNoteTitle: 'Verifica del conto bancario richiesta',
  bankAccountVerificationRequiredNoteBody:
    'Il conto bancario che hai scelto non è ancora verificato. Verificalo per usare i pagamenti con un clic.',
  verifyBankAccountButton: 'Verifica ora',
  depositNotAllowedTitle: 'Non è possibile effettuare il deposito',
  bankAccountUnverifiedConfirmButton: 'Verifica il conto bancario',
  paymentCredentialsUnverifiedConfirmButton: 'Controlla i dati di pagamento',
  bankAccountUnverifiedCancelButton: 'Annulla',
  processOneClickPaymentButton: 'Deposita con un clic',
  activateOneClickButton: 'Attiva i pagamenti con un clic',
  makeFirstDepositButton: 'Effettua il primo deposito',
  oneClickPaymentHeader: 'Pagamenti con un clic',
  oneClickPaymentInfoButtonAccessibilityLabel: 'Maggiori informazioni sui pagamenti con un clic',
  oneClickPaymentInfoSheetBody: storedDetails,
  oneClickPaymentInfoSheetActiveBody:
    'I tuoi dati di pagamento sono salvati in modo sicuro per i pagamenti con un clic, senza ulteriori autenticazioni. <b>Nota bene:</b> i depositi devono provenire dal tuo conto bancario. Per la tua sicurezza, i prelievi vanno solo su quello stesso conto.',
  chooseAccountHeader: 'Scegli un conto',
  bankAccountNumberTextInputLabel: 'Numero di conto bancario',
  otherBankAccountLabel: 'Un altro conto bancario',
  activateOneClickErrorMessage:
    'Al momento non puoi aggiungere nuovi dati di pagamento, perché questo metodo consente i prelievi solo sullo stesso conto usato per i depositi. Riattiva i pagamenti con un clic per usarli di nuovo.',
  activateOneClickNoteTitle: 'Nota bene',
  oneClickOwnAccountNoteBody: ownAccount,
  oneClickNewAccountNoteBody: 'Per il tuo nuovo conto bancario devi riattivare i pagamenti con un clic.',
  oneClickDetailsKeptLabel: 'I tuoi dati di pagamento vengono salvati per i depositi con un clic.',
  oneClickNoteBody: `${storedDetails} <b>Nota bene:</b> ${ownAccount}`,
  depositBonus,
  bonusSelectionScreenTitle: 'Bonus',
  header: 'Deposita denaro sul tuo conto gioco',
}
