import { confirmation } from './confirmation'
import { multiLimit } from './multiLimit'

export const depositLimits = {
  depositLimitsHeader: 'Stortingslimieten',
  depositLimitRequestsHeader: 'Aanvragen voor stortingslimieten',
  depositLimitRequestsErrorStateHeader: 'Het laden van je aanvragen is mislukt',
  depositLimitRequestsErrorStateInformationText:
    'Er is iets misgegaan tijdens het laden van je stortingslimieten. Probeer het later nog eens of neem contact op met de klantenservice.',
  depositLimitRequestsEmptyStateTitle: 'Je hebt geen wijzigingen van je stortingslimieten aangevraagd',
  informationText: 'Houd de controle. Bepaal met stortingslimieten hoeveel je per dag, week of maand kunt storten.',
  limitTitle: '{{period}}',
  amountLeftText: 'Nog {{amount}} over',
  notSetText: 'Niet ingesteld',
  changeLimitButton: 'Wijzigen',
  cancelLimitButton: 'Opheffen',
  newLimitActiveFromLabel: 'Je nieuwe limiet is actief vanaf {{date}}',
  declineCooldownWarning:
    'Je aanvraag om deze stortingslimiet te wijzigen is afgewezen. Je kunt tot {{dateUntil}} geen hogere limiet voor deze periode aanvragen.',
  updateLimitRequestTitle: '{{value}} (wijziging limiet {{period}})',
  cancelLimitRequestTitle: 'Opheffing limiet {{period}}',
  changeDepositLimitLabel: 'Wijzig je limiet {{period}}',
  saveDepositLimitButton: 'Limiet {{period}} opslaan',
  bottomSheetConfirmButton: 'Doorgaan',
  bottomSheetCancelButton: 'Annuleren',
  cancelBalanceLimitBottomSheetTitle: 'Stortingslimiet opheffen',
  cancelBalanceLimitBottomSheetDescription: 'Weet je zeker dat je je stortingslimiet wilt opheffen?',
  changeBalanceLimitBottomSheetDescription: 'Weet je zeker dat je je stortingslimiet wilt wijzigen in {{amount}}?',
  changeBalanceLimitBottomSheetTitle: 'Stortingslimiet wijzigen',
  changeLimitErrorMessage:
    'Er is iets misgegaan tijdens het wijzigen van je stortingslimiet. Probeer het later nog eens of neem contact op met de klantenservice.',
  openChatButton: 'Chat openen',
  statusNoteTitle: 'Let op:',
  startTestButton: 'Test starten',
  detailedUserLimitStatus: {
    active: '',
    cancelled: '',
    expired: '',
    expiringUnknownReason: 'Je stortingslimiet {{period}} loopt af om een onbekende reden.',
    awaitingCooldownPeriodCancelRequest: 'Je stortingslimiet {{period}} wordt op {{date}} opgeheven.',
    awaitingCooldownPeriodUpdateRequest: 'Vanaf {{date}} is je stortingslimiet {{period}} {{amount}}.',
    awaitingSolvencyVerificationDocuments:
      'We hebben je solvabiliteitsdocumenten nodig voordat we je stortingslimiet {{period}} kunnen wijzigen.',
    awaitingApprovalFromBGC: 'Je aanvraag wacht op goedkeuring van de Belgische Kansspelcommissie.',
    awaitingApprovalFromNationalBank:
      'Je stortingslimiet {{period}} wacht op goedkeuring van de Nationale Bank van België.',
    expiringCanExceedResponseUnknown:
      'Er is iets misgegaan tijdens het contact met de Nationale Bank van België. Neem contact op met de klantenservice.',
    expiringManualApproval: 'Je stortingslimiet {{period}} loopt af na een handmatige goedkeuring.',
    awaitingManualApprovalResponsibleGamingTest:
      'Je stortingslimiet {{period}} wacht op handmatige goedkeuring vanwege je test verantwoord spelen.',
    awaitingResponsibleGamingTestResponse:
      'Doe de test verantwoord spelen om je stortingslimiet {{period}} te wijzigen.',
    awaitingResponsibleGamingContactMoment:
      'We moeten je spreken voordat we je limiet kunnen verhogen. Onze klantenservice neemt binnenkort contact met je op.',
    awaitingFinancialVerificationApproval:
      'We beoordelen je document voor de financiële verificatie. Bedankt voor je geduld.',
    none: '',
  },
  specialDepositLimitDGOJ: {
    specialDepositLimitDGOJWarning:
      'Je kunt geen stortingslimieten boven deze bedragen aanvragen:\n{{defaultDailyLimit}} euro per dag\n{{defaultWeeklyLimit}} euro per week\n{{defaultMonthlyLimit}} euro per maand\nTot: {{dateUntil}}\nReden: {{reason}}\nJe kunt je limieten wel verlagen.',
    specialLimitPermissionReasons: {
      none: 'Onbekend',
      awaitingUpdateCooldownPeriod: 'De afkoelingsperiode na je laatste limietwijziging is nog niet voorbij',
      awaitingResponsibleGamingTestCooldownPeriod: 'De wachtperiode na je test verantwoord spelen is nog niet voorbij',
      awaitingDeclineCooldownPeriod: 'De afkoelingsperiode na je afgewezen aanvraag is nog niet voorbij',
    },
  },
  exceedRequest: {
    title: 'Controle door de Nationale Bank van België',
    requestDateCaption: 'Datum van aanvraag: {{requestDate}}',
    description:
      'Om je stortingslimiet te verhogen tot meer dan {{maxWeeklyFinancialVerificationRequired}} per week, heb je goedkeuring van de Nationale Bank van België nodig. Ook dan duurt het vanaf de datum van je aanvraag 72 uur voordat je nieuwe limiet is goedgekeurd.',
    bgcCanExceedResponse: {
      canExceed: 'Goedgekeurd',
      cannotExceed: 'Afgewezen',
      unknown: 'Onbekend',
      pending: 'In behandeling',
    },
  },
  confirmation,
  amountValidation: {
    required: 'Kies een bedrag voor je stortingslimiet {{period}}.',
    positive: 'Je stortingslimiet {{period}} moet hoger zijn dan 0.',
    minAmount: 'De laagste stortingslimiet {{period}} is {{amount}}.',
    maxAmount: 'De hoogste stortingslimiet {{period}} is {{amount}}.',
    valid: 'Vul een geldige stortingslimiet in.',
  },
  multiLimit,
}
