import { depositBonus } from './depositBonus'
import { depositStartedErrorReason } from './depositStartedErrorReason'
import { paymentMethod } from './paymentMethod'

const storedDetails =
  'Når du aktiverer betaling med ét klik, gemmes dine betalingsoplysninger sikkert, så dine næste indbetalinger kun kræver et enkelt klik. Du skal ikke godkende dem igen.'
const ownAccount =
  'Du er selv ansvarlig for, at indbetalinger med ét klik kommer fra din egen bankkonto. Udbetalinger går kun til den samme konto.'

export const deposit = {
  usePreviousCardCheckboxInputLabel: 'Brug min tidligere bankkonto',
  methodSelectionScreenTitle: 'Indbetaling',
  lastDepositMethodHeader: 'Senest brugte metode',
  quickDepositButton: 'Hurtig indbetaling',
  editAmountButtonAccessibilityLabel: 'Ret beløbet for indbetalingen',
  depositLimitReachedNoteDescription: 'Du har nået din indbetalingsgrænse.',
  depositLimitReachedNoteButton: 'Se dine grænser',
  depositLimitReachedWithAmountNoteDescription:
    'Du har nået din indbetalingsgrænse. Du kan indbetale {{amount}} fra {{dateTime}}.',
  depositNotAllowedNoteDescription:
    'Du kan ikke indbetale i øjeblikket. Kontakt kundeservice, hvis du mener, det er en fejl.',
  depositNotAllowedNoteButton: 'Kontakt kundeservice',
  netDepositLimitReachedNoteDescription: 'Du har nået din nettoindbetalingsgrænse.',
  netDepositLimitReachedNoteButton: 'Se dine grænser',
  balanceLimitReachedNoteDescription: 'Du har nået din saldogrænse.',
  balanceLimitReachedNoteButton: 'Ændr saldogrænse',
  balanceLimitReachedNoteDescriptionBlocksPlay:
    'Du har nået din saldogrænse. Du skal anmode om en udbetaling for at spille videre.',
  balanceLimitReachedNoteButtonBlocksPlay: 'Anmod om en udbetaling',
  netDepositLimitInfo: {
    header: 'Nettoindbetalingsgrænse',
    errorStateHeader: 'Kunne ikke indlæse nettoindbetalingsgrænsen',
    errorStateInformationText:
      'Noget gik galt, da nettoindbetalingsgrænsen skulle indlæses. Prøv igen senere, eller kontakt kundeservice, hvis problemet fortsætter.',
  },
  paymentMethod,
  depositNotAllowedReason: {
    closedLoopCheckBalance:
      'Din nuværende saldo kommer fra {{lastPaymentMethod}}, som ikke kan blandes med andre metoder. Indbetal igen med samme metode, eller få pengene udbetalt først.',
    closedLoopCheckMethod:
      'Denne metode kan ikke blandes med andre, og din nuværende saldo kommer fra {{lastPaymentMethod}}. Få pengene udbetalt først, eller vælg en metode uden denne begrænsning.',
    mainAccountNotConfigured: 'Du har ikke valgt en primær bankkonto. Tjek dine indstillinger.',
    dailyUsesPaymentMethodLimitExceeded: 'Du har brugt denne metode det maksimale antal gange i dag.',
    mainAccountNotVerified:
      'Din primære bankkonto er ikke verificeret. Foretag din første indbetaling med iDEAL for at verificere den.',
  },
  unknownLastPaymentMethod: 'en ukendt kilde',
  amountSelectionScreenTitle: 'Vælg et beløb',
  methodDepositHeader: 'Indbetaling med {{methodName}}',
  paymentMethodHeader: 'Betalingsmetode',
  changeMethodButton: 'Skift metode',
  otherDepositMethodsHeader: 'Andre betalingsmetoder',
  oneClickDepositHeader: 'Indbetaling med ét klik',
  fastAndEasyStamp: 'Hurtigt og nemt',
  preferDepositingInPersonLabel: 'Vil du hellere indbetale personligt?',
  findACasinoLink: 'Find et casino',
  amountInput: {
    inputAccessibilityLabel: 'Beløb for indbetaling',
    decreaseAmountAccessibilityLabel: 'Sæt beløbet ned',
    increaseAmountAccessibilityLabel: 'Sæt beløbet op',
  },
  codeTextInputLabel: 'Kode',
  verificationCodeTextInputLabel: 'Verificeringskode',
  walletIdTextInputLabel: 'Wallet-id',
  amountHeader: 'Beløb',
  spainStaticBankTransfer: {
    recipientLabel: 'Modtager',
    ibanLabel: 'IBAN (bankkontonummer)',
    copySuccess: '{{text}} er kopieret til udklipsholderen.',
    copyError: 'Kunne ikke kopiere til udklipsholderen.',
    descriptionLabel: 'Tekst til modtager',
    bankTransferDetailsHeader: 'Oplysninger til bankoverførsel',
    transferInstructions: 'Overfør det beløb, du ønsker, fra din bankkonto til:',
    copyButtonAccessibilityLabel: 'Kopier til udklipsholderen: {{label}}',
    noteTitle: 'Bemærk:',
    noteUsername:
      'Skriv dit <b>brugernavn</b> og dit <b>identifikationsnummer</b> i teksten til modtageren, så vi kan behandle overførslen hurtigere.',
    noteMinimumAmount: 'Du skal overføre mindst <b>10 €</b>.',
    noteNotInstant:
      'Pengene er ikke på din konto med det samme. Overførsler, vi modtager på hverdage, indsættes næste dag.',
    noteWeekends: 'Overførsler i weekender og på helligdage indsættes den næste hverdag.',
    noteOwnAccount: 'Din konto bliver spærret, hvis du betaler med en metode, der tilhører en anden.',
    depositLimitLeftRowLabel: 'Tilbage af din {{period, lowercase}}e indbetalingsgrænse',
  },
  amountPlaceholder: 'Beløb',
  depositButton: 'Indbetal',
  amountValidation: {
    required: 'Vælg det beløb, du vil indbetale',
    minimumDepositAmount: 'Du skal indbetale mindst {{amount}}',
    depositLimit:
      'Du kan højst indbetale {{amount}} på grund af din {{period}}e indbetalingsgrænse. <a>Ændr din indbetalingsgrænse</a>',
    netDepositLimit: 'Du kan højst indbetale {{amount}} på grund af din {{period}}e nettoindbetalingsgrænse',
    balanceLimit: 'Du kan højst indbetale {{amount}}, før du når din saldogrænse',
    maximumDepositAmount: 'Du kan højst indbetale {{amount}}',
  },
  depositStartedErrorReason,
  bankAccountVerificationRequiredNoteTitle: 'Bankkontoen skal verificeres',
  bankAccountVerificationRequiredNoteBody:
    'Den valgte bankkonto er ikke verificeret endnu. Verificer den for at bruge betaling med ét klik.',
  verifyBankAccountButton: 'Verificer nu',
  depositNotAllowedTitle: 'Din indbetaling kan ikke gennemføres',
  bankAccountUnverifiedConfirmButton: 'Verificer min bankkonto',
  paymentCredentialsUnverifiedConfirmButton: 'Tjek betalingsoplysninger',
  bankAccountUnverifiedCancelButton: 'Annuller',
  processOneClickPaymentButton: 'Indbetal med ét klik',
  activateOneClickButton: 'Aktiver betaling med ét klik',
  makeFirstDepositButton: 'Foretag din første indbetaling',
  oneClickPaymentHeader: 'Betaling med ét klik',
  oneClickPaymentInfoButtonAccessibilityLabel: 'Mere om betaling med ét klik',
  oneClickPaymentInfoSheetBody: storedDetails,
  oneClickPaymentInfoSheetActiveBody:
    'Dine betalingsoplysninger er gemt sikkert til betaling med ét klik, så du ikke skal godkende igen. <b>Bemærk:</b> Indbetalinger skal komme fra din egen bankkonto. Af hensyn til din sikkerhed går udbetalinger kun til den samme konto.',
  chooseAccountHeader: 'Vælg en konto',
  bankAccountNumberTextInputLabel: 'Bankkontonummer',
  otherBankAccountLabel: 'En anden bankkonto',
  activateOneClickErrorMessage:
    'Du kan ikke tilføje nye betalingsoplysninger nu, fordi denne metode ikke kan blandes med andre. Aktiver betaling med ét klik igen for at bruge det igen.',
  activateOneClickNoteTitle: 'Bemærk',
  oneClickOwnAccountNoteBody: ownAccount,
  oneClickNewAccountNoteBody: 'Du skal aktivere betaling med ét klik igen for din nye bankkonto.',
  oneClickDetailsKeptLabel: 'Dine betalingsoplysninger gemmes til indbetaling med ét klik.',
  oneClickNoteBody: `${storedDetails} <b>Bemærk:</b> ${ownAccount}`,
  depositBonus,
  bonusSelectionScreenTitle: 'Bonusser',
  header: 'Indbetal penge på din konto',
}
