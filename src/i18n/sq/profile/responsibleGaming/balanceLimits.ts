export const balanceLimits = {
  setBalanceLimitButton: 'Vendos limitin e bilancit',
  header: 'Limiti i bilancit',
  changeBalanceLimitLabel: 'Ndrysho limitin e bilancit',
  errorStateHeader: 'Limitet e bilancit nuk u ngarkuan',
  errorStateInformationText:
    'Ndodhi një gabim gjatë ngarkimit të limiteve të bilancit. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit.',
  emptyStateTitle: 'Nuk keni kërkuar asnjë ndryshim',
  requestedLimitUpdates: 'Të gjitha ndryshimet e kërkuara',
  informationText:
    'Mbani kontrollin.\nVendosni një bilanc maksimal.\nParatë mbi limitin e bilancit tërhiqen automatikisht në llogarinë tuaj bankare.',
  informationTextBlocksPlay:
    'Mbani kontrollin.\nVendosni një bilanc maksimal.\nKur bilanci ta kalojë këtë limit, duhet të kërkoni një tërheqje për të vazhduar lojën.',
  balanceLimitBlocksPlayUpcomingNoteDescription:
    'Duke filluar nga {{date}}, nuk do të mund të luani për sa kohë që bilanci juaj të jetë mbi limitin e bilancit. Shumat mbi limit do të mbeten në bilanc dhe nuk do të tërhiqen më automatikisht.',
  balanceLimit: 'Limiti i bilancit',
  amountLeftText: 'Mbeten {{amount}}',
  cancelLimitButton: 'Anulo',
  notSetText: 'Pa vendosur',
  bottomSheetCancelButton: 'Kthehu',
  bottomSheetConfirmButton: 'Vazhdo',
  changeLimitSuccessMessage: 'Limiti juaj u vendos.',
  expiring: 'Skadon më: {{date}}',
  upcomingLimitUpdateText: 'Limiti juaj i bilancit do të ndryshojë në {{amount}} më {{date}}.',
  changeBalanceLimitBottomSheetTitle: 'Ndrysho limitin e bilancit',
  cancelBalanceLimitBottomSheetTitle: 'Anulo limitin e bilancit',
  changeBalanceLimitBottomSheetDescription: 'Doni vërtet ta ndryshoni limitin e bilancit në {{amount}}?',
  cancelBalanceLimitBottomSheetDescription: 'Doni vërtet ta anuloni limitin e bilancit?',
  cancelLimitSuccessMessage: 'Limiti juaj u anulua.',
  changeLimitErrorMessage:
    'Ndodhi një gabim gjatë ndryshimit të limitit të bilancit. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit.',
  amountValidation: {
    minAmount: 'Limiti minimal i bilancit është {{amount}}.',
    maxAmount: 'Limiti maksimal i bilancit është {{amount}}.',
    notSameAsCurrent: 'Ky është tashmë limiti juaj aktiv. Shkruani një shumë tjetër.',
    required: 'Zgjidhni një shumë për limitin.',
    valid: 'Shkruani një limit të vlefshëm bilanci.',
  },
  permissionsErrorMessage: {
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Para se të kërkoni një limit të ri, prisni të mbarojë periudha e pritjes për testin e lojës së përgjegjshme.',
    awaitingUpdateCooldownPeriod: 'Para se të kërkoni një limit të ri, prisni të mbarojë periudha e pritjes.',
    awaitingDeclineCooldownPeriod:
      'Kërkesa juaj e fundit u refuzua. Para se të kërkoni një limit të ri, prisni të mbarojë periudha e pritjes.',
    referenceNotFound: 'Ndodhi një gabim: nuk u gjet asnjë referencë. Kontaktoni shërbimin e klientit.',
    specialLimitUpdateRequestAlreadyQueued:
      'Kërkesa juaj për ndryshimin e limitit është në përpunim. Faleminderit për durimin.',
    limitTypeNotEnabled:
      'Limitet e bilancit për këtë periudhë nuk janë në dispozicion për momentin. Zgjidhni një periudhë tjetër.',
    financialVerificationRequired:
      'Verifikoni më parë gjendjen financiare. Këtë mund ta bëni te verifikimet në cilësimet e llogarisë.',
    periodNotEnabled: 'Kjo periudhë nuk është në dispozicion. Zgjidhni një periudhë tjetër për limitin.',
    noChange: 'Ky limit bilanci është i njëjtë me limitin tuaj aktiv ose me kërkesën tuaj të fundit.',
    noLimitToCancel: 'Ndodhi një gabim gjatë ndryshimit të limitit të bilancit. Kontaktoni shërbimin e klientit.',
    declarationNeeded:
      'Para se ta ndryshoni limitin, duhet të kontrollojmë të dhënat tuaja. Ngarkoni dokumentet e verifikimit.',
    invalidLimitValue: 'Kjo shumë nuk është e vlefshme. Zgjidhni një shumë tjetër ose kontaktoni shërbimin e klientit.',
    invalidUserId: 'Ndodhi një gabim: llogaria juaj nuk u gjet. Kontaktoni shërbimin e klientit.',
    invalidModelState: 'Ndodhi një gabim gjatë ndryshimit të limitit të bilancit. Kontaktoni shërbimin e klientit.',
    balanceLimitUnderBalance: 'Ky limit bilanci është më i ulët se bilanci juaj aktual.',
    userNotVerified: 'Verifikoni më parë identitetin. Këtë mund ta bëni te verifikimet në cilësimet e profilit.',
    multiLimitUpdateNotEnabled: 'Nuk mund të ndryshoni disa limite njëherësh.',
    jointLimitUpdateRequestRejected: 'Ky limit nuk u ndryshua, sepse një limit tjetër në të njëjtën kërkesë u refuzua.',
  },
}
