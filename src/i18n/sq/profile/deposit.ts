import { depositBonus } from './depositBonus'
import { depositStartedErrorReason } from './depositStartedErrorReason'
import { paymentMethod } from './paymentMethod'

const storedDetails =
  'Kur aktivizoni pagesat me një klikim, të dhënat e pagesës ruhen në mënyrë të sigurt, që për depozitat e ardhshme të mjaftojë një klikim. Këto depozita nuk kërkojnë identifikim tjetër.'
const ownAccount =
  'Ju përgjigjeni që depozitat me një klikim të vijnë nga llogaria juaj bankare. Tërheqjet shkojnë vetëm në të njëjtën llogari.'

export const deposit = {
  usePreviousCardCheckboxInputLabel: 'Përdor llogarinë bankare të mëparshme',
  methodSelectionScreenTitle: 'Depozitë',
  lastDepositMethodHeader: 'Mënyra e fundit e depozitës',
  quickDepositButton: 'Depozitë e shpejtë',
  editAmountButtonAccessibilityLabel: 'Ndrysho shumën e depozitës',
  depositLimitReachedNoteDescription: 'Keni arritur limitin e depozitave.',
  depositLimitReachedNoteButton: 'Shihni limitet tuaja',
  depositLimitReachedWithAmountNoteDescription:
    'Keni arritur limitin e depozitave. Nga {{dateTime}} mund të depozitoni {{amount}}.',
  depositNotAllowedNoteDescription:
    'Për momentin nuk mund të depozitoni. Nëse mendoni se është gabim, kontaktoni shërbimin e klientit.',
  depositNotAllowedNoteButton: 'Kontakto shërbimin',
  netDepositLimitReachedNoteDescription: 'Keni arritur limitin e depozitave neto.',
  netDepositLimitReachedNoteButton: 'Shihni limitet tuaja',
  balanceLimitReachedNoteDescription: 'Keni arritur limitin e bilancit.',
  balanceLimitReachedNoteButton: 'Ndrysho limitin e bilancit',
  balanceLimitReachedNoteDescriptionBlocksPlay:
    'Keni arritur limitin e bilancit. Për të vazhduar lojën, duhet të kërkoni një tërheqje.',
  balanceLimitReachedNoteButtonBlocksPlay: 'Kërko një tërheqje',
  netDepositLimitInfo: {
    header: 'Limiti i depozitave neto',
    errorStateHeader: 'Limiti i depozitave neto nuk u ngarkua',
    errorStateInformationText:
      'Ndodhi një gabim gjatë ngarkimit të limitit të depozitave neto. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit nëse problemi vazhdon.',
  },
  paymentMethod,
  depositNotAllowedReason: {
    closedLoopCheckBalance:
      'Bilanci juaj aktual vjen nga {{lastPaymentMethod}} dhe mund të tërhiqet vetëm me të njëjtën mënyrë. Vazhdoni të depozitoni me të ose tërhiqni më parë paratë.',
    closedLoopCheckMethod:
      'Paratë e depozituara me këtë mënyrë tërhiqen vetëm me të, kurse bilanci juaj aktual vjen nga {{lastPaymentMethod}}. Tërhiqni më parë paratë ose zgjidhni një mënyrë pa këtë kufizim.',
    mainAccountNotConfigured: 'Llogaria juaj bankare kryesore nuk është vendosur. Kontrolloni cilësimet.',
    dailyUsesPaymentMethodLimitExceeded: 'E keni përdorur këtë mënyrë numrin maksimal të herëve për sot.',
    mainAccountNotVerified:
      'Llogaria juaj bankare kryesore nuk është verifikuar. Për ta verifikuar, bëni depozitën e parë me iDEAL.',
  },
  unknownLastPaymentMethod: 'një burim i panjohur',
  amountSelectionScreenTitle: 'Zgjidh shumën',
  methodDepositHeader: 'Depozitë me {{methodName}}',
  paymentMethodHeader: 'Mënyra e pagesës',
  changeMethodButton: 'Ndrysho mënyrën',
  otherDepositMethodsHeader: 'Mënyra të tjera depozitimi',
  oneClickDepositHeader: 'Depozitë me një klikim',
  fastAndEasyStamp: 'Shpejt dhe lehtë',
  preferDepositingInPersonLabel: 'Doni të depozitoni personalisht?',
  findACasinoLink: 'Gjej një kazino',
  amountInput: {
    inputAccessibilityLabel: 'Shuma e depozitës',
    decreaseAmountAccessibilityLabel: 'Ul shumën',
    increaseAmountAccessibilityLabel: 'Rrit shumën',
  },
  codeTextInputLabel: 'Kodi',
  verificationCodeTextInputLabel: 'Kodi i verifikimit',
  walletIdTextInputLabel: 'ID-ja e portofolit',
  amountHeader: 'Shuma',
  spainStaticBankTransfer: {
    recipientLabel: 'Përfituesi',
    ibanLabel: 'IBAN (numri i llogarisë bankare)',
    copySuccess: 'U kopjua: {{text}}.',
    copyError: 'Kopjimi dështoi.',
    descriptionLabel: 'Përshkrimi',
    bankTransferDetailsHeader: 'Të dhënat e transfertës bankare',
    transferInstructions: 'Transferoni shumën që doni nga llogaria juaj bankare te:',
    copyButtonAccessibilityLabel: 'Kopjo: {{label}}',
    noteTitle: 'Shënim:',
    noteUsername:
      'Shkruani <b>emrin e përdoruesit</b> dhe <b>numrin e identifikimit</b> te përshkrimi i transfertës, që ta përpunojmë më shpejt.',
    noteMinimumAmount: 'Shuma minimale e një transferte bankare është <b>10 €</b>.',
    noteNotInstant:
      'Kjo depozitë nuk është e menjëhershme. Transfertat që mbërrijnë gjatë javës kreditohen të nesërmen.',
    noteWeekends: 'Transfertat e bëra në fundjavë ose në ditë feste kreditohen ditën e parë të punës.',
    noteOwnAccount: 'Llogaria juaj do të bllokohet nëse paguani me një mënyrë që i përket dikujt tjetër.',
    depositLimitLeftRowLabel: 'Mbetet nga limiti {{period, lowercase}} i depozitave',
  },
  amountPlaceholder: 'Shuma',
  depositButton: 'Depozito',
  amountValidation: {
    required: 'Zgjidhni shumën që doni të depozitoni',
    minimumDepositAmount: 'Depozita minimale është {{amount}}',
    depositLimit:
      'Mund të depozitoni deri në {{amount}} për shkak të limitit tuaj {{period}} të depozitave. <a>Ndryshoni limitin e depozitave</a>',
    netDepositLimit: 'Mund të depozitoni deri në {{amount}} për shkak të limitit tuaj {{period}} të depozitave neto',
    balanceLimit: 'Mund të depozitoni deri në {{amount}} para se të arrini limitin e bilancit',
    maximumDepositAmount: 'Depozita maksimale është {{amount}}',
  },
  depositStartedErrorReason,
  bankAccountVerificationRequiredNoteTitle: 'Duhet verifikimi i llogarisë bankare',
  bankAccountVerificationRequiredNoteBody:
    'Llogaria bankare që zgjodhët nuk është verifikuar ende. Verifikojeni për të përdorur pagesat me një klikim.',
  verifyBankAccountButton: 'Verifiko tani',
  depositNotAllowedTitle: 'Depozita juaj nuk mund të kryhet',
  bankAccountUnverifiedConfirmButton: 'Verifiko llogarinë bankare',
  paymentCredentialsUnverifiedConfirmButton: 'Kontrollo të dhënat e pagesës',
  bankAccountUnverifiedCancelButton: 'Anulo',
  processOneClickPaymentButton: 'Depozito me një klikim',
  activateOneClickButton: 'Aktivizo pagesat me një klikim',
  makeFirstDepositButton: 'Bëj depozitën e parë',
  oneClickPaymentHeader: 'Pagesat me një klikim',
  oneClickPaymentInfoButtonAccessibilityLabel: 'Më shumë për pagesat me një klikim',
  oneClickPaymentInfoSheetBody: storedDetails,
  oneClickPaymentInfoSheetActiveBody:
    'Të dhënat e pagesës janë ruajtur në mënyrë të sigurt për pagesat me një klikim, pa identifikim tjetër. <b>Vini re:</b> depozitat duhet të vijnë nga llogaria juaj bankare. Për sigurinë tuaj, tërheqjet shkojnë vetëm në të njëjtën llogari.',
  chooseAccountHeader: 'Zgjidh një llogari',
  bankAccountNumberTextInputLabel: 'Numri i llogarisë bankare',
  otherBankAccountLabel: 'Llogari tjetër bankare',
  activateOneClickErrorMessage:
    "Tani nuk mund të shtoni të dhëna të reja pagese, sepse paratë e depozituara me këtë mënyrë tërhiqen vetëm me të. Për t'i përdorur përsëri pagesat me një klikim, riaktivizojini.",
  activateOneClickNoteTitle: 'Vini re',
  oneClickOwnAccountNoteBody: ownAccount,
  oneClickNewAccountNoteBody: "Për llogarinë tuaj të re bankare duhet t'i aktivizoni përsëri pagesat me një klikim.",
  oneClickDetailsKeptLabel: 'Të dhënat tuaja të pagesës ruhen për depozita me një klikim.',
  oneClickNoteBody: `${storedDetails} <b>Vini re:</b> ${ownAccount}`,
  depositBonus,
  bonusSelectionScreenTitle: 'Bonuset',
  header: 'Depozito para në llogari',
}
