import { depositBonus } from './depositBonus'
import { depositStartedErrorReason } from './depositStartedErrorReason'
import { paymentMethod } from './paymentMethod'

const storedDetails =
  'Când activezi plățile cu un clic, îți stocăm datele de plată în siguranță, ca să faci următoarele depuneri cu un singur clic. Aceste depuneri nu mai cer autentificare.'
const ownAccount =
  'Ai responsabilitatea să faci depunerile cu un clic din propriul cont bancar. Retragerile ajung doar în același cont.'

export const deposit = {
  usePreviousCardCheckboxInputLabel: 'Folosește contul bancar anterior',
  methodSelectionScreenTitle: 'Depunere',
  lastDepositMethodHeader: 'Ultima metodă de depunere',
  quickDepositButton: 'Depunere rapidă',
  editAmountButtonAccessibilityLabel: 'Modifică suma depunerii',
  depositLimitReachedNoteDescription: 'Ai atins limita de depunere.',
  depositLimitReachedNoteButton: 'Vezi limitele tale',
  depositLimitReachedWithAmountNoteDescription:
    'Ai atins limita de depunere. Poți depune {{amount}} începând cu {{dateTime}}.',
  depositNotAllowedNoteDescription:
    'Momentan nu poți face depuneri. Dacă crezi că este o greșeală, contactează serviciul clienți.',
  depositNotAllowedNoteButton: 'Contactează-ne',
  netDepositLimitReachedNoteDescription: 'Ai atins limita de depunere netă.',
  netDepositLimitReachedNoteButton: 'Vezi limitele tale',
  balanceLimitReachedNoteDescription: 'Ai atins limita de sold.',
  balanceLimitReachedNoteButton: 'Modifică limita de sold',
  balanceLimitReachedNoteDescriptionBlocksPlay:
    'Ai atins limita de sold. Ca să joci în continuare, trebuie să soliciți o retragere.',
  balanceLimitReachedNoteButtonBlocksPlay: 'Solicită o retragere',
  netDepositLimitInfo: {
    header: 'Limită de depunere netă',
    errorStateHeader: 'Nu am putut încărca limita de depunere netă',
    errorStateInformationText:
      'A apărut o eroare la încărcarea limitei de depunere netă. Încercați din nou mai târziu sau contactați serviciul clienți dacă problema persistă.',
  },
  paymentMethod,
  depositNotAllowedReason: {
    closedLoopCheckBalance:
      'Soldul tău actual provine din {{lastPaymentMethod}}, metodă cu circuit închis. Depune în continuare cu aceeași metodă sau retrage mai întâi banii.',
    closedLoopCheckMethod:
      'Această metodă are circuit închis, iar soldul tău actual provine din {{lastPaymentMethod}}. Retrage mai întâi banii sau alege o metodă fără această restricție.',
    mainAccountNotConfigured: 'Nu ai stabilit un cont bancar principal. Verifică setările.',
    dailyUsesPaymentMethodLimitExceeded: 'Ai atins numărul maxim de utilizări pe zi ale acestei metode.',
    mainAccountNotVerified:
      'Contul tău bancar principal nu este verificat. Fă prima depunere cu iDEAL ca să îl verifici.',
  },
  unknownLastPaymentMethod: 'sursă necunoscută',
  amountSelectionScreenTitle: 'Alege o sumă',
  methodDepositHeader: 'Depunere cu {{methodName}}',
  paymentMethodHeader: 'Metodă de plată',
  changeMethodButton: 'Schimbă metoda',
  otherDepositMethodsHeader: 'Alte metode de depunere',
  oneClickDepositHeader: 'Depunere cu un clic',
  fastAndEasyStamp: 'Rapid și simplu',
  preferDepositingInPersonLabel: 'Preferi să depui într-un cazinou?',
  findACasinoLink: 'Găsește un cazinou',
  amountInput: {
    inputAccessibilityLabel: 'Suma depunerii',
    decreaseAmountAccessibilityLabel: 'Micșorează suma',
    increaseAmountAccessibilityLabel: 'Mărește suma',
  },
  codeTextInputLabel: 'Cod',
  verificationCodeTextInputLabel: 'Cod de verificare',
  walletIdTextInputLabel: 'ID-ul portofelului',
  amountHeader: 'Sumă',
  spainStaticBankTransfer: {
    recipientLabel: 'Destinatar',
    ibanLabel: 'IBAN (numărul contului bancar)',
    copySuccess: 'S-a copiat: {{text}}',
    copyError: 'Copierea nu a reușit.',
    descriptionLabel: 'Descriere',
    bankTransferDetailsHeader: 'Datele transferului bancar',
    transferInstructions: 'Transferă suma dorită din contul tău bancar către:',
    copyButtonAccessibilityLabel: 'Copiază: {{label}}',
    noteTitle: 'Notă:',
    noteUsername:
      'Scrie <b>numele de utilizator</b> și <b>numărul de identificare</b> în descrierea transferului, ca să îl putem procesa mai repede.',
    noteMinimumAmount: 'Suma minimă pentru un transfer bancar este de <b>10 €</b>.',
    noteNotInstant:
      'Depunerea nu este instantanee. Transferurile primite în timpul săptămânii se creditează a doua zi.',
    noteWeekends: 'Transferurile făcute în weekend sau de sărbători se creditează în următoarea zi lucrătoare.',
    noteOwnAccount: 'Contul tău va fi blocat dacă plătești cu o metodă care aparține altcuiva.',
    depositLimitLeftRowLabel: 'Rămas din limita de depunere {{period, lowercase}}',
  },
  amountPlaceholder: 'Sumă',
  depositButton: 'Depune',
  amountValidation: {
    required: 'Alege suma pe care vrei să o depui',
    minimumDepositAmount: 'Depunerea minimă este de {{amount}}',
    depositLimit:
      'Limita ta de depunere {{period}} îți permite să depui cel mult {{amount}}. <a>Modifică limita de depunere</a>',
    netDepositLimit: 'Limita ta de depunere netă {{period}} îți permite să depui cel mult {{amount}}',
    balanceLimit: 'Poți depune cel mult {{amount}} până atingi limita de sold',
    maximumDepositAmount: 'Depunerea maximă este de {{amount}}',
  },
  depositStartedErrorReason,
  bankAccountVerificationRequiredNoteTitle: 'Verifică-ți contul bancar',
  bankAccountVerificationRequiredNoteBody:
    'Contul bancar ales nu este încă verificat. Verifică-l ca să folosești plățile cu un clic.',
  verifyBankAccountButton: 'Verifică acum',
  depositNotAllowedTitle: 'Depunerea ta nu poate fi procesată',
  bankAccountUnverifiedConfirmButton: 'Verifică-ți contul bancar',
  paymentCredentialsUnverifiedConfirmButton: 'Vezi datele de plată',
  bankAccountUnverifiedCancelButton: 'Anulează',
  processOneClickPaymentButton: 'Depunere cu un clic',
  activateOneClickButton: 'Activează plățile cu un clic',
  makeFirstDepositButton: 'Fă prima ta depunere',
  oneClickPaymentHeader: 'Plăți cu un clic',
  oneClickPaymentInfoButtonAccessibilityLabel: 'Mai multe despre plățile cu un clic',
  oneClickPaymentInfoSheetBody: storedDetails,
  oneClickPaymentInfoSheetActiveBody:
    'Datele tale de plată sunt stocate în siguranță pentru plăți cu un clic, fără altă autentificare. <b>Reține:</b> depunerile trebuie să vină din propriul cont bancar. Pentru siguranța ta, retragerile ajung doar în același cont.',
  chooseAccountHeader: 'Alege un cont',
  bankAccountNumberTextInputLabel: 'Numărul contului bancar',
  otherBankAccountLabel: 'Alt cont bancar',
  activateOneClickErrorMessage:
    'Momentan nu poți adăuga date de plată noi, pentru că această metodă are circuit închis. Activează din nou plățile cu un clic ca să le poți folosi.',
  activateOneClickNoteTitle: 'Reține',
  oneClickOwnAccountNoteBody: ownAccount,
  oneClickNewAccountNoteBody: 'Trebuie să activezi din nou plățile cu un clic pentru noul tău cont bancar.',
  oneClickDetailsKeptLabel: 'Datele tale de plată sunt păstrate pentru depuneri cu un clic.',
  oneClickNoteBody: `${storedDetails} <b>Reține:</b> ${ownAccount}`,
  depositBonus,
  bonusSelectionScreenTitle: 'Bonusuri',
  header: 'Depune bani în contul tău',
}
