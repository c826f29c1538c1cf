import { depositBonus } from './depositBonus'
import { depositStartedErrorReason } from './depositStartedErrorReason'
import { paymentMethod } from './paymentMethod'

const storedDetails =
  'Als je betalen met één klik activeert, worden je betaalgegevens veilig bewaard. Zo stort je de volgende keer met één klik. Voor die stortingen is geen extra bevestiging nodig.'
const ownAccount =
  'Je bent er zelf verantwoordelijk voor dat je met één klik stort vanaf je eigen bankrekening. Opnames gaan alleen naar diezelfde rekening.'

export const deposit = {
  usePreviousCardCheckboxInputLabel: 'Mijn vorige bankrekening gebruiken',
  methodSelectionScreenTitle: 'Storten',
  lastDepositMethodHeader: 'Laatste stortingsmethode',
  quickDepositButton: 'Snel storten',
  editAmountButtonAccessibilityLabel: 'Stortingsbedrag wijzigen',
  depositLimitReachedNoteDescription: 'Je hebt je stortingslimiet bereikt.',
  depositLimitReachedNoteButton: 'Je limieten bekijken',
  depositLimitReachedWithAmountNoteDescription:
    'Je hebt je stortingslimiet bereikt. Vanaf {{dateTime}} kun je {{amount}} storten.',
  depositNotAllowedNoteDescription:
    'Je kunt momenteel niet storten. Neem contact op met de klantenservice als je denkt dat dit niet klopt.',
  depositNotAllowedNoteButton: 'Naar de klantenservice',
  netDepositLimitReachedNoteDescription: 'Je hebt je nettostortingslimiet bereikt.',
  netDepositLimitReachedNoteButton: 'Je limieten bekijken',
  balanceLimitReachedNoteDescription: 'Je hebt je saldolimiet bereikt.',
  balanceLimitReachedNoteButton: 'Saldolimiet wijzigen',
  balanceLimitReachedNoteDescriptionBlocksPlay:
    'Je hebt je saldolimiet bereikt. Om verder te spelen, moet je een opname aanvragen.',
  balanceLimitReachedNoteButtonBlocksPlay: 'Opname aanvragen',
  netDepositLimitInfo: {
    header: 'Nettostortingslimiet',
    errorStateHeader: 'Het laden van de nettostortingslimiet is mislukt',
    errorStateInformationText:
      'Er is iets misgegaan tijdens het laden van de nettostortingslimiet. Probeer het later nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
  },
  paymentMethod,
  depositNotAllowedReason: {
    closedLoopCheckBalance:
      'Je huidige saldo komt van {{lastPaymentMethod}} en kan alleen via die methode worden uitbetaald. Blijf met die methode storten of neem het geld eerst op.',
    closedLoopCheckMethod:
      'Deze methode kan alleen geld uitbetalen dat ermee is gestort, en je huidige saldo komt van {{lastPaymentMethod}}. Neem het geld eerst op of kies een methode zonder deze beperking.',
    mainAccountNotConfigured: 'Je hebt geen hoofdrekening ingesteld. Controleer je instellingen.',
    dailyUsesPaymentMethodLimitExceeded: 'Je hebt deze methode vandaag het maximale aantal keren gebruikt.',
    mainAccountNotVerified:
      'Je hoofdrekening is niet geverifieerd. Doe je eerste storting met iDEAL om die te verifiëren.',
  },
  unknownLastPaymentMethod: 'een onbekende bron',
  amountSelectionScreenTitle: 'Kies een bedrag',
  methodDepositHeader: 'Storten met {{methodName}}',
  paymentMethodHeader: 'Betaalmethode',
  changeMethodButton: 'Methode wijzigen',
  otherDepositMethodsHeader: 'Andere stortingsmethodes',
  oneClickDepositHeader: 'Storten met één klik',
  fastAndEasyStamp: 'Snel en eenvoudig',
  preferDepositingInPersonLabel: 'Stort je liever op locatie?',
  findACasinoLink: 'Zoek een casino',
  amountInput: {
    inputAccessibilityLabel: 'Stortingsbedrag',
    decreaseAmountAccessibilityLabel: 'Bedrag verlagen',
    increaseAmountAccessibilityLabel: 'Bedrag verhogen',
  },
  codeTextInputLabel: 'Code',
  verificationCodeTextInputLabel: 'Verificatiecode',
  walletIdTextInputLabel: 'E-wallet-ID',
  amountHeader: 'Bedrag',
  spainStaticBankTransfer: {
    recipientLabel: 'Ontvanger',
    ibanLabel: 'IBAN (rekeningnummer)',
    copySuccess: '{{text}} is gekopieerd naar je klembord.',
    copyError: 'Kopiëren naar je klembord is mislukt.',
    descriptionLabel: 'Omschrijving',
    bankTransferDetailsHeader: 'Gegevens voor de overschrijving',
    transferInstructions: 'Schrijf het bedrag van je keuze van je bankrekening over naar:',
    copyButtonAccessibilityLabel: '{{label}} kopiëren naar het klembord',
    noteTitle: 'Let op:',
    noteUsername:
      'Zet je <b>gebruikersnaam</b> en je <b>identificatienummer</b> in de omschrijving van de overschrijving. Dan kunnen we die sneller verwerken.',
    noteMinimumAmount: 'Het minimumbedrag voor een overschrijving is <b>€ 10</b>.',
    noteNotInstant:
      'Dit is geen directe storting. Overschrijvingen die we op weekdagen ontvangen, worden de volgende dag bijgeschreven.',
    noteWeekends: 'Overschrijvingen in het weekend of op feestdagen worden op de eerstvolgende werkdag bijgeschreven.',
    noteOwnAccount: 'Je account wordt geblokkeerd als je betaalt met een methode die van iemand anders is.',
    depositLimitLeftRowLabel: 'Over van je stortingslimiet {{period, lowercase}}',
  },
  amountPlaceholder: 'Bedrag',
  depositButton: 'Storten',
  amountValidation: {
    required: 'Kies het bedrag dat je wilt storten',
    minimumDepositAmount: 'De minimale storting is {{amount}}',
    depositLimit:
      'Door je stortingslimiet {{period}} kun je maximaal {{amount}} storten. <a>Wijzig je stortingslimiet</a>',
    netDepositLimit: 'Door je nettostortingslimiet {{period}} kun je maximaal {{amount}} storten',
    balanceLimit: 'Je kunt maximaal {{amount}} storten voordat je je saldolimiet bereikt',
    maximumDepositAmount: 'De maximale storting is {{amount}}',
  },
  depositStartedErrorReason,
  bankAccountVerificationRequiredNoteTitle: 'Verificatie van bankrekening vereist',
  bankAccountVerificationRequiredNoteBody:
    'De bankrekening die je hebt gekozen, is nog niet geverifieerd. Verifieer die om met één klik te betalen.',
  verifyBankAccountButton: 'Nu verifiëren',
  depositNotAllowedTitle: 'Je storting kan niet worden verwerkt',
  bankAccountUnverifiedConfirmButton: 'Bankrekening verifiëren',
  paymentCredentialsUnverifiedConfirmButton: 'Betaalgegevens controleren',
  bankAccountUnverifiedCancelButton: 'Annuleren',
  processOneClickPaymentButton: 'Storten met één klik',
  activateOneClickButton: 'Betalen met één klik activeren',
  makeFirstDepositButton: 'Eerste storting doen',
  oneClickPaymentHeader: 'Betalen met één klik',
  oneClickPaymentInfoButtonAccessibilityLabel: 'Meer over betalen met één klik',
  oneClickPaymentInfoSheetBody: storedDetails,
  oneClickPaymentInfoSheetActiveBody:
    'Je betaalgegevens worden veilig bewaard, zodat je met één klik en zonder extra bevestiging kunt betalen. <b>Let op:</b> stortingen moeten van je eigen bankrekening komen. Voor je veiligheid gaan opnames alleen naar diezelfde rekening.',
  chooseAccountHeader: 'Kies een rekening',
  bankAccountNumberTextInputLabel: 'Rekeningnummer',
  otherBankAccountLabel: 'Andere bankrekening',
  activateOneClickErrorMessage:
    'Je kunt nu geen nieuwe betaalgegevens toevoegen omdat deze methode alleen geld kan uitbetalen dat ermee is gestort. Activeer betalen met één klik opnieuw om je gegevens weer te gebruiken.',
  activateOneClickNoteTitle: 'Let op',
  oneClickOwnAccountNoteBody: ownAccount,
  oneClickNewAccountNoteBody: 'Voor je nieuwe bankrekening moet je betalen met één klik opnieuw activeren.',
  oneClickDetailsKeptLabel: 'Je betaalgegevens worden bewaard om met één klik te storten.',
  oneClickNoteBody: `${storedDetails} <b>Let op:</b> ${ownAccount}`,
  depositBonus,
  bonusSelectionScreenTitle: 'Bonussen',
  header: 'Geld storten op je account',
}
