import { confirmation } from './confirmation'
import { multiLimit } from './multiLimit'

export const depositLimits = {
  depositLimitsHeader: 'Limitet e depozitave',
  depositLimitRequestsHeader: 'Kërkesat për limite depozitash',
  depositLimitRequestsErrorStateHeader: 'Kërkesat tuaja për limite nuk u ngarkuan',
  depositLimitRequestsErrorStateInformationText:
    'Ndodhi një gabim gjatë ngarkimit të limiteve të depozitave. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit.',
  depositLimitRequestsEmptyStateTitle: 'Nuk keni kërkuar asnjë ndryshim të limiteve të depozitave',
  informationText:
    'Mbani kontrollin. Vendosni limite depozitash për të caktuar sa mund të depozitoni në ditë, javë ose muaj.',
  limitTitle: '{{period}}',
  amountLeftText: 'Mbeten {{amount}}',
  notSetText: 'Pa vendosur',
  changeLimitButton: 'Ndrysho',
  cancelLimitButton: 'Anulo',
  newLimitActiveFromLabel: 'Limiti juaj i ri është aktiv nga {{date}}',
  declineCooldownWarning:
    'Kërkesa juaj për të ndryshuar këtë limit depozitash u refuzua. Për këtë periudhë nuk mund të kërkoni një limit më të lartë deri më {{dateUntil}}.',
  updateLimitRequestTitle: '{{value}} (ndryshim i limitit {{period}})',
  cancelLimitRequestTitle: 'Anulim i limitit {{period}}',
  changeDepositLimitLabel: 'Ndrysho limitin {{period}}',
  saveDepositLimitButton: 'Ruaj limitin {{period}}',
  bottomSheetConfirmButton: 'Vazhdo',
  bottomSheetCancelButton: 'Kthehu',
  cancelBalanceLimitBottomSheetTitle: 'Anulo limitin e depozitave',
  cancelBalanceLimitBottomSheetDescription: 'Doni vërtet ta anuloni limitin e depozitave?',
  changeBalanceLimitBottomSheetDescription: 'Doni vërtet ta ndryshoni limitin e depozitave në {{amount}}?',
  changeBalanceLimitBottomSheetTitle: 'Ndrysho limitin e depozitave',
  changeLimitErrorMessage:
    'Ndodhi një gabim gjatë ndryshimit të limitit të depozitave. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit.',
  openChatButton: 'Hap bisedën',
  statusNoteTitle: 'Vini re:',
  startTestButton: 'Fillo testin',
  detailedUserLimitStatus: {
    active: '',
    cancelled: '',
    expired: '',
    expiringUnknownReason: 'Limiti juaj {{period}} i depozitave po skadon për një arsye të panjohur.',
    awaitingCooldownPeriodCancelRequest: 'Limiti juaj {{period}} i depozitave do të anulohet më {{date}}.',
    awaitingCooldownPeriodUpdateRequest:
      'Limiti juaj {{period}} i depozitave do të ndryshojë në {{amount}} më {{date}}.',
    awaitingSolvencyVerificationDocuments:
      'Para se të ndryshojmë limitin tuaj {{period}} të depozitave, na duhen dokumentet për aftësinë tuaj paguese.',
    awaitingApprovalFromBGC: 'Kërkesa juaj pret miratimin e Komisionit Belg të Lojërave të Fatit (BGC).',
    awaitingApprovalFromNationalBank:
      'Limiti juaj {{period}} i depozitave pret miratimin e Bankës Kombëtare të Belgjikës.',
    expiringCanExceedResponseUnknown:
      'Ndodhi një gabim gjatë lidhjes me Bankën Kombëtare të Belgjikës. Kontaktoni shërbimin e klientit.',
    expiringManualApproval: 'Limiti juaj {{period}} i depozitave po skadon pas një miratimi manual.',
    awaitingManualApprovalResponsibleGamingTest:
      'Limiti juaj {{period}} i depozitave pret miratim manual për shkak të testit tuaj të lojës së përgjegjshme.',
    awaitingResponsibleGamingTestResponse:
      'Për të ndryshuar limitin tuaj {{period}} të depozitave, plotësoni testin e lojës së përgjegjshme.',
    awaitingResponsibleGamingContactMoment:
      "Para se ta rrisim limitin, duhet të flasim me ju. Shërbimi ynë i klientit do t'ju kontaktojë së shpejti.",
    awaitingFinancialVerificationApproval:
      'Po shqyrtojmë dokumentin tuaj të verifikimit financiar. Faleminderit për durimin.',
    none: '',
  },
  specialDepositLimitDGOJ: {
    specialDepositLimitDGOJWarning:
      "Nuk mund të kërkoni limite depozitash mbi këto shuma:\n{{defaultDailyLimit}} euro në ditë\n{{defaultWeeklyLimit}} euro në javë\n{{defaultMonthlyLimit}} euro në muaj\nDeri më: {{dateUntil}}\nArsyeja: {{reason}}\nLimitet mund t'i ulni edhe tani.",
    specialLimitPermissionReasons: {
      none: 'E panjohur',
      awaitingUpdateCooldownPeriod: 'Periudha e pritjes pas ndryshimit të fundit të limitit nuk ka mbaruar ende',
      awaitingResponsibleGamingTestCooldownPeriod:
        'Periudha e pritjes pas testit të lojës së përgjegjshme nuk ka mbaruar ende',
      awaitingDeclineCooldownPeriod: 'Periudha e pritjes pas kërkesës së refuzuar nuk ka mbaruar ende',
    },
  },
  exceedRequest: {
    title: 'Kontroll nga Banka Kombëtare e Belgjikës',
    requestDateCaption: 'Data e kërkesës: {{requestDate}}',
    description:
      'Për ta rritur limitin e depozitave mbi {{maxWeeklyFinancialVerificationRequired}} në javë, ju duhet miratimi i Bankës Kombëtare të Belgjikës. Edhe atëherë duhen 72 orë nga data e kërkesës që të miratohet limiti i ri.',
    bgcCanExceedResponse: {
      canExceed: 'Miratuar',
      cannotExceed: 'Refuzuar',
      unknown: 'E panjohur',
      pending: 'Në pritje',
    },
  },
  confirmation,
  amountValidation: {
    required: 'Zgjidhni një shumë për limitin {{period}} të depozitave.',
    positive: 'Limiti {{period}} i depozitave duhet të jetë mbi 0.',
    minAmount: 'Limiti minimal {{period}} i depozitave është {{amount}}.',
    maxAmount: 'Limiti maksimal {{period}} i depozitave është {{amount}}.',
    valid: 'Shkruani një limit të vlefshëm depozitash.',
  },
  multiLimit,
}
