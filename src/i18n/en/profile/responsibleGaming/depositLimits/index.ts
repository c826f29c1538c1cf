/*
 * Builds the English wording for the deposit limit screens: the limit overview, pending change
 * requests, bottom sheets, the National Bank check and amount validation. The texts are plain
 * constants, and nothing is computed here. Values that vary appear as double-brace tokens such as
 * {{period}}, which stay literal text until a translation call replaces them. The confirmation and
 * multiLimit groups come from sibling modules and are nested under their own names, next to the
 * groups written inline. Some groups are keyed by a status or reason code, so a lookup picks the
 * sentence by that code.
 */
import { confirmation } from './confirmation'
import { multiLimit } from './multiLimit'

/**
 * Token names are part of the contract with callers: declineCooldownWarning expects dateUntil
 * while newLimitActiveFromLabel expects date, so renaming one leaves it unfilled. With period
 * "weekly", changeDepositLimitLabel reads "Change your weekly limit", but limitTitle starts with
 * the token, so its capital letter must come from the value. The DGOJ warning writes "euro" after
 * its three default amounts, so they should be bare numbers, whereas {{amount}} has no currency
 * beside it. Reason texts there carry no full stop because they fill a line of their own. Under
 * amountValidation, valid holds the message for an entry that is not valid, and positive rules out
 * 0.
 */
export const depositLimits = {
  depositLimitsHeader: 'Deposit limits',
  depositLimitRequestsHeader: 'Deposit limit requests',
  depositLimitRequestsErrorStateHeader: 'Failed to load your deposit limit requests',
  depositLimitRequestsErrorStateInformationText:
    'Something went wrong while loading your deposit limits. Try again later or contact support.',
  depositLimitRequestsEmptyStateTitle: 'You have not requested any deposit limit changes',
  informationText: 'Stay in control. Set deposit limits to decide how much you can deposit per day, week or month.',
  limitTitle: '{{period}} limit',
  amountLeftText: '{{amount}} left',
  notSetText: 'Not set',
  changeLimitButton: 'Change',
  cancelLimitButton: 'Remove',
  newLimitActiveFromLabel: 'Your new limit is active from {{date}}',
  declineCooldownWarning:
    'Your request to change this deposit limit was declined. You cannot request a higher limit for this period until {{dateUntil}}.',
  updateLimitRequestTitle: '{{value}} ({{period}} limit change)',
  cancelLimitRequestTitle: 'Removal of {{period}} limit',
  changeDepositLimitLabel: 'Change your {{period}} limit',
  saveDepositLimitButton: 'Save {{period}} limit',
  bottomSheetConfirmButton: 'Continue',
  bottomSheetCancelButton: 'Cancel',
  cancelBalanceLimitBottomSheetTitle: 'Remove deposit limit',
  cancelBalanceLimitBottomSheetDescription: 'Are you sure you want to remove your deposit limit?',
  changeBalanceLimitBottomSheetDescription: 'Are you sure you want to change your deposit limit to {{amount}}?',
  changeBalanceLimitBottomSheetTitle: 'Change deposit limit',
  changeLimitErrorMessage:
    'Something went wrong while changing your deposit limit. Try again later or contact support.',
  openChatButton: 'Open chat',
  statusNoteTitle: 'Please note:',
  startTestButton: 'Start the test',
  detailedUserLimitStatus: {
    active: '',
    cancelled: '',
    expired: '',
    expiringUnknownReason: 'Your {{period}} deposit limit is expiring for an unknown reason.',
    awaitingCooldownPeriodCancelRequest: 'Your {{period}} deposit limit will be removed on {{date}}.',
    awaitingCooldownPeriodUpdateRequest: 'Your {{period}} deposit limit will change to {{amount}} on {{date}}.',
    awaitingSolvencyVerificationDocuments:
      'We need your solvency documents before we can change your {{period}} deposit limit.',
    awaitingApprovalFromBGC: 'Your request is awaiting approval from the Belgian Gaming Commission (BGC).',
    awaitingApprovalFromNationalBank:
      'Your {{period}} deposit limit is awaiting approval from the National Bank of Belgium.',
    expiringCanExceedResponseUnknown:
      'Something went wrong while contacting the National Bank of Belgium. Contact support.',
    expiringManualApproval: 'Your {{period}} deposit limit is expiring after a manual approval.',
    awaitingManualApprovalResponsibleGamingTest:
      'Your {{period}} deposit limit is awaiting manual approval because of your responsible gaming test.',
    awaitingResponsibleGamingTestResponse:
      'Complete the responsible gaming test to change your {{period}} deposit limit.',
    awaitingResponsibleGamingContactMoment:
      'We need to talk to you before we can raise your limit. Our support team will contact you soon.',
    awaitingFinancialVerificationApproval:
      'We are reviewing your financial verification document. Thank you for your patience.',
    none: '',
  },
  specialDepositLimitDGOJ: {
    specialDepositLimitDGOJWarning:
      'You cannot request deposit limits above these amounts:\n{{defaultDailyLimit}} euro per day\n{{defaultWeeklyLimit}} euro per week\n{{defaultMonthlyLimit}} euro per month\nUntil: {{dateUntil}}\nReason: {{reason}}\nYou can still lower your limits.',
    specialLimitPermissionReasons: {
      none: 'Unknown',
      awaitingUpdateCooldownPeriod: 'The cooling-off period after your last limit change is not over yet',
      awaitingResponsibleGamingTestCooldownPeriod:
        'The waiting period after your responsible gaming test is not over yet',
      awaitingDeclineCooldownPeriod: 'The cooling-off period after your declined request is not over yet',
    },
  },
  exceedRequest: {
    title: 'Check by the National Bank of Belgium',
    requestDateCaption: 'Request date: {{requestDate}}',
    description:
      'You need approval from the National Bank of Belgium to raise your deposit limit above {{maxWeeklyFinancialVerificationRequired}} per week. Even then, it takes 72 hours from the request date before your new limit is approved.',
    bgcCanExceedResponse: {
      canExceed: 'Approved',
      cannotExceed: 'Declined',
      unknown: 'Unknown',
      pending: 'Pending',
    },
  },
  confirmation,
  amountValidation: {
    required: 'Choose an amount for your {{period}} deposit limit.',
    positive: 'Your {{period}} deposit limit must be higher than 0.',
    minAmount: 'The minimum {{period}} deposit limit is {{amount}}.',
    maxAmount: 'The maximum {{period}} deposit limit is {{amount}}.',
    valid: 'Enter a valid deposit limit.',
  },
  multiLimit,
} as const
