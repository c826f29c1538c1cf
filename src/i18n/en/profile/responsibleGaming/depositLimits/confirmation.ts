export const confirmation = {
  update: {
    noteTitle: 'Please note:',
    noteBody: {
      stayAboveDefaultValue_one: 'Your limit will change once the Belgian Gaming Commission approves it.',
      stayAboveDefaultValue_other: 'Your limit will change once the Belgian Gaming Commission approves it.',
      exceedDefaultValue_one:
        'Your limit will change once the Belgian Gaming Commission approves it. This takes about {{count}} day.',
      exceedDefaultValue_other:
        'Your limit will change once the Belgian Gaming Commission approves it. This takes about {{count}} days.',
      fallBelowDefaultValue_one:
        'Are you sure you want to lower your {{period}} deposit limit to {{amount}}? If you later want to go above {{defaultValue}}, you will need the full approval procedure of the Belgian Gaming Commission again.',
      fallBelowDefaultValue_other:
        'Are you sure you want to lower your {{period}} deposit limit to {{amount}}? If you later want to go above {{defaultValue}}, you will need the full approval procedure of the Belgian Gaming Commission again.',
      stayBelowDefaultValue_one: '',
      stayBelowDefaultValue_other: '',
    },
  },
  cancel: {
    noteTitle: 'Please note:',
    noteBody: {
      stayAboveDefaultValue_one: 'Your limit will be removed once the Belgian Gaming Commission approves it.',
      stayAboveDefaultValue_other: 'Your limit will be removed once the Belgian Gaming Commission approves it.',
      exceedDefaultValue_one:
        'Your limit will be removed once the Belgian Gaming Commission approves it. This takes about {{count}} day.',
      exceedDefaultValue_other:
        'Your limit will be removed once the Belgian Gaming Commission approves it. This takes about {{count}} days.',
      stayBelowDefaultValue: '',
      fallBelowDefaultValue_one: '',
      fallBelowDefaultValue_other: '',
    },
  },
  permissionsErrorMessage: {
    invalidModelState: 'An error occurred while changing your deposit limit. Contact support.',
    invalidUserId: 'An error occurred: your user account was not found. Contact support.',
    invalidLimitValue: 'This amount is not valid. Choose another amount or contact support.',
    declarationNeeded:
      'We need to check your details before you can change your limit. Upload your verification documents.',
    noLimitToCancel: 'An error occurred while changing your deposit limit. Contact support.',
    noChange: 'This limit is the same as your active limit or your latest request.',
    periodNotEnabled: 'This period is not available. Choose another period for your limit.',
    financialVerificationRequired:
      'Verify your financial situation first. You can do this under verifications in your account settings.',
    limitTypeNotEnabled: 'Deposit limits for this period are not available at the moment. Choose another period.',
    specialLimitUpdateRequestAlreadyQueued:
      'Your request to change your limit is already being processed. Thank you for your patience.',
    awaitingUpdateCooldownPeriod: 'Wait until the waiting period is over before you request a new limit.',
    awaitingDeclineCooldownPeriod:
      'Your last request was declined. Wait until the waiting period is over before you request a new limit.',
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Wait until the cooling-off period of your responsible gaming test is over before you request a new limit.',
    referenceNotFound: 'An error occurred: no reference was found. Contact support.',
    balanceLimitUnderBalance: 'This balance limit is lower than your current balance.',
    userNotVerified: 'Verify your identity first. You can do this under verifications in your profile settings.',
    multiLimitUpdateNotEnabled: 'You cannot change several limits at once.',
    jointLimitUpdateRequestRejected:
      'This limit was not changed because another limit in the same request was refused.',
  },
  detailedUserLimitUpdateRequestState: {
    approved: 'Your {{period}} deposit limit has been changed.',
    declined: 'Your deposit limit was not changed. Contact support for more information.',
    expired: 'Your deposit limit was not changed. Contact support for more information.',
    queuedUnknownReason: 'An error occurred while changing your deposit limit. Contact support for more information.',
    awaitingCooldownPeriodUpdateRequest:
      'Your new {{period}} deposit limit has been requested. It should become active on {{date}}.',
    awaitingCooldownPeriodCancelRequest: 'Your {{period}} deposit limit will be removed on {{date}}.',
    awaitingSolvencyVerificationDocuments:
      'Your {{period}} deposit limit request is awaiting a solvency check. Upload the requested documents.',
    awaitingApprovalFromBGC:
      'Your {{period}} deposit limit request is awaiting approval from the Belgian Gaming Commission. This usually takes 3 days.',
    declinedByBGC:
      'Your {{period}} deposit limit request was declined by the Belgian Gaming Commission. Contact support for more information.',
    declinedByManualApproval: 'Your deposit limit was not changed. Contact support for more information.',
    pGSIRequiredByPlayingBehavior:
      'Your {{period}} deposit limit request is awaiting a PGSI self-test. Visit our website to complete it.',
    pGSIRequiredByAge:
      'Your {{period}} deposit limit request is awaiting a PGSI self-test. Visit our website to complete it.',
    thirtyDaysCooldownByPlayingBehavior:
      'Your {{period}} deposit limit request is on hold for 30 days because of your playing behaviour.',
    awaitingApprovalFromNationalBank:
      'Your {{period}} deposit limit request is awaiting approval from the National Bank of Belgium.',
    queuedCanExceedResponseUnknown:
      'An error occurred while changing your deposit limit. Contact support for more information.',
    queuedForManualApproval: 'Your {{period}} deposit limit request is awaiting manual approval.',
    declinedResponsibleGamingTest:
      'Your {{period}} deposit limit request was declined because of your responsible gaming test.',
    awaitingResponsibleGamingTestResponse:
      'Your {{period}} deposit limit request is awaiting your responsible gaming test. Complete the test to continue.',
    awaitingManualApprovalResponsibleGamingTest:
      'Your {{period}} deposit limit request is awaiting manual approval because of your responsible gaming test.',
    awaitingResponsibleGamingContactMoment:
      'We need to talk to you before we can raise your limit. Our support team will contact you soon.',
    awaitingFinancialVerificationApproval:
      'We are reviewing your financial verification document. Thank you for your patience.',
  },
} as const
