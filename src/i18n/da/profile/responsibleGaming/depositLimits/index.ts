import { confirmation } from './confirmation'
import { multiLimit } from './multiLimit'

export const depositLimits = {
  depositLimitsHeader: 'Indbetalingsgrænser',
  depositLimitRequestsHeader: 'Anmodninger om grænser',
  depositLimitRequestsErrorStateHeader: 'Kunne ikke indlæse dine anmodninger om indbetalingsgrænser',
  depositLimitRequestsErrorStateInformationText:
    'Noget gik galt, da dine indbetalingsgrænser skulle indlæses. Prøv igen senere, eller kontakt kundeservice.',
  depositLimitRequestsEmptyStateTitle: 'Du har ikke anmodet om ændringer af dine indbetalingsgrænser',
  informationText:
    'Hav styr på dit spil. Sæt indbetalingsgrænser, og bestem, hvor meget du kan indbetale om dagen, ugen eller måneden.',
  limitTitle: '{{period}} grænse',
  amountLeftText: '{{amount}} tilbage',
  notSetText: 'Ikke sat',
  changeLimitButton: 'Ændr',
  cancelLimitButton: 'Ophæv',
  newLimitActiveFromLabel: 'Din nye grænse gælder fra {{date}}',
  declineCooldownWarning:
    'Din anmodning om at ændre denne indbetalingsgrænse er afvist. Du kan ikke anmode om en højere grænse for denne periode før {{dateUntil}}.',
  updateLimitRequestTitle: '{{value}} (ændring af {{period}} grænse)',
  cancelLimitRequestTitle: 'Ophævelse af {{period}} grænse',
  changeDepositLimitLabel: 'Ændr din {{period}}e grænse',
  saveDepositLimitButton: 'Gem {{period}} grænse',
  bottomSheetConfirmButton: 'Fortsæt',
  bottomSheetCancelButton: 'Annuller',
  cancelBalanceLimitBottomSheetTitle: 'Ophæv indbetalingsgrænse',
  cancelBalanceLimitBottomSheetDescription: 'Er du sikker på, at du vil ophæve din indbetalingsgrænse?',
  changeBalanceLimitBottomSheetDescription: 'Er du sikker på, at du vil ændre din indbetalingsgrænse til {{amount}}?',
  changeBalanceLimitBottomSheetTitle: 'Ændr indbetalingsgrænse',
  changeLimitErrorMessage:
    'Noget gik galt, da din indbetalingsgrænse skulle ændres. Prøv igen senere, eller kontakt kundeservice.',
  openChatButton: 'Åbn chat',
  statusNoteTitle: 'Bemærk:',
  startTestButton: 'Start testen',
  detailedUserLimitStatus: {
    active: '',
    cancelled: '',
    expired: '',
    expiringUnknownReason: 'Din {{period}}e indbetalingsgrænse udløber af en ukendt årsag.',
    awaitingCooldownPeriodCancelRequest: 'Din {{period}}e indbetalingsgrænse ophæves den {{date}}.',
    awaitingCooldownPeriodUpdateRequest: 'Din {{period}}e indbetalingsgrænse ændres til {{amount}} den {{date}}.',
    awaitingSolvencyVerificationDocuments:
      'Vi mangler dine solvensdokumenter, før vi kan ændre din {{period}}e indbetalingsgrænse.',
    awaitingApprovalFromBGC: 'Din anmodning afventer godkendelse fra den belgiske spillekommission (BGC).',
    awaitingApprovalFromNationalBank:
      'Din {{period}}e indbetalingsgrænse afventer godkendelse fra den belgiske nationalbank.',
    expiringCanExceedResponseUnknown:
      'Noget gik galt, da vi kontaktede den belgiske nationalbank. Kontakt kundeservice.',
    expiringManualApproval: 'Din {{period}}e indbetalingsgrænse udløber efter en manuel godkendelse.',
    awaitingManualApprovalResponsibleGamingTest:
      'Din {{period}}e indbetalingsgrænse afventer manuel godkendelse på grund af din test af spillevaner.',
    awaitingResponsibleGamingTestResponse:
      'Gennemfør testen af spillevaner for at ændre din {{period}}e indbetalingsgrænse.',
    awaitingResponsibleGamingContactMoment:
      'Vi skal tale med dig, før vi kan hæve din grænse. Vores kundeservice kontakter dig snart.',
    awaitingFinancialVerificationApproval:
      'Vi gennemgår dit dokument til økonomisk verificering. Tak for din tålmodighed.',
    none: '',
  },
  specialDepositLimitDGOJ: {
    specialDepositLimitDGOJWarning:
      'Du kan ikke anmode om indbetalingsgrænser over disse beløb:\n{{defaultDailyLimit}} euro om dagen\n{{defaultWeeklyLimit}} euro om ugen\n{{defaultMonthlyLimit}} euro om måneden\nIndtil: {{dateUntil}}\nÅrsag: {{reason}}\nDu kan stadig sænke dine grænser.',
    specialLimitPermissionReasons: {
      none: 'Ukendt',
      awaitingUpdateCooldownPeriod: 'Ventetiden efter din sidste ændring af grænsen er ikke slut endnu',
      awaitingResponsibleGamingTestCooldownPeriod: 'Ventetiden efter din test af spillevaner er ikke slut endnu',
      awaitingDeclineCooldownPeriod: 'Ventetiden efter din afviste anmodning er ikke slut endnu',
    },
  },
  exceedRequest: {
    title: 'Kontrol hos den belgiske nationalbank',
    requestDateCaption: 'Dato for anmodning: {{requestDate}}',
    description:
      'Du skal have godkendelse fra den belgiske nationalbank for at hæve din indbetalingsgrænse til over {{maxWeeklyFinancialVerificationRequired}} om ugen. Selv da går der 72 timer fra datoen for din anmodning, før din nye grænse er godkendt.',
    bgcCanExceedResponse: {
      canExceed: 'Godkendt',
      cannotExceed: 'Afvist',
      unknown: 'Ukendt',
      pending: 'Afventer',
    },
  },
  confirmation,
  amountValidation: {
    required: 'Vælg et beløb for din {{period}}e indbetalingsgrænse.',
    positive: 'Din {{period}}e indbetalingsgrænse skal være højere end 0.',
    minAmount: 'Din {{period}}e indbetalingsgrænse skal være mindst {{amount}}.',
    maxAmount: 'Din {{period}}e indbetalingsgrænse kan højst være {{amount}}.',
    valid: 'Indtast en gyldig indbetalingsgrænse.',
  },
  multiLimit,
}
