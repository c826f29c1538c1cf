import { confirmation } from './confirmation'
import { multiLimit } from './multiLimit'

export const depositLimits = {
  depositLimitsHeader: 'Limite de depunere',
  depositLimitRequestsHeader: 'Limite solicitate',
  depositLimitRequestsErrorStateHeader: 'Nu am putut încărca solicitările',
  depositLimitRequestsErrorStateInformationText:
    'A apărut o eroare la încărcarea limitelor de depunere. Încercați din nou mai târziu sau contactați serviciul clienți.',
  depositLimitRequestsEmptyStateTitle: 'Nu ai solicitat nicio modificare a limitelor de depunere',
  informationText:
    'Păstrează controlul. Stabilește limite de depunere ca să decizi cât poți depune pe zi, pe săptămână sau pe lună.',
  limitTitle: '{{period}}',
  amountLeftText: 'Mai ai {{amount}}',
  notSetText: 'Nestabilită',
  changeLimitButton: 'Modifică',
  cancelLimitButton: 'Elimină',
  newLimitActiveFromLabel: 'Noua ta limită este activă de la {{date}}',
  declineCooldownWarning:
    'Solicitarea ta de a modifica această limită de depunere a fost respinsă. Nu poți solicita o limită mai mare pentru această perioadă până la {{dateUntil}}.',
  updateLimitRequestTitle: '{{value}} (limită {{period}} nouă)',
  cancelLimitRequestTitle: 'Eliminare limită {{period}}',
  changeDepositLimitLabel: 'Modifică limita {{period}}',
  saveDepositLimitButton: 'Salvează limita {{period}}',
  bottomSheetConfirmButton: 'Continuă',
  bottomSheetCancelButton: 'Anulează',
  cancelBalanceLimitBottomSheetTitle: 'Elimină limita de depunere',
  cancelBalanceLimitBottomSheetDescription: 'Sigur vrei să elimini limita de depunere?',
  changeBalanceLimitBottomSheetDescription: 'Sigur vrei să schimbi limita de depunere la {{amount}}?',
  changeBalanceLimitBottomSheetTitle: 'Modifică limita de depunere',
  changeLimitErrorMessage:
    'A apărut o eroare la modificarea limitei de depunere. Încearcă din nou mai târziu sau contactează serviciul clienți.',
  openChatButton: 'Deschide chatul',
  statusNoteTitle: 'Reține:',
  startTestButton: 'Începe testul',
  detailedUserLimitStatus: {
    active: '',
    cancelled: '',
    expired: '',
    expiringUnknownReason: 'Limita ta de depunere {{period}} expiră dintr-un motiv necunoscut.',
    awaitingCooldownPeriodCancelRequest: 'Limita ta de depunere {{period}} va fi eliminată la {{date}}.',
    awaitingCooldownPeriodUpdateRequest: 'De la {{date}}, limita ta de depunere {{period}} va fi de {{amount}}.',
    awaitingSolvencyVerificationDocuments:
      'Avem nevoie de documentele tale de solvabilitate înainte să putem modifica limita de depunere {{period}}.',
    awaitingApprovalFromBGC: 'Solicitarea ta așteaptă aprobarea Comisiei belgiene pentru jocuri de noroc (BGC).',
    awaitingApprovalFromNationalBank: 'Limita ta de depunere {{period}} așteaptă aprobarea Băncii Naționale a Belgiei.',
    expiringCanExceedResponseUnknown:
      'A apărut o eroare la contactarea Băncii Naționale a Belgiei. Contactează serviciul clienți.',
    expiringManualApproval: 'Limita ta de depunere {{period}} expiră în urma unei aprobări manuale.',
    awaitingManualApprovalResponsibleGamingTest:
      'Limita ta de depunere {{period}} așteaptă aprobarea manuală din cauza testului tău de joc responsabil.',
    awaitingResponsibleGamingTestResponse:
      'Completează testul de joc responsabil ca să modifici limita de depunere {{period}}.',
    awaitingResponsibleGamingContactMoment:
      'Trebuie să vorbim cu tine înainte să îți putem mări limita. Echipa noastră te va contacta în curând.',
    awaitingFinancialVerificationApproval:
      'Îți analizăm documentul de verificare financiară. Îți mulțumim pentru răbdare.',
    none: '',
  },
  specialDepositLimitDGOJ: {
    specialDepositLimitDGOJWarning:
      'Nu poți solicita limite de depunere peste aceste sume:\n{{defaultDailyLimit}} euro pe zi\n{{defaultWeeklyLimit}} euro pe săptămână\n{{defaultMonthlyLimit}} euro pe lună\nPână la: {{dateUntil}}\nMotiv: {{reason}}\nÎți poți micșora limitele în continuare.',
    specialLimitPermissionReasons: {
      none: 'Necunoscut',
      awaitingUpdateCooldownPeriod: 'Perioada de așteptare de după ultima modificare a limitei nu s-a încheiat încă',
      awaitingResponsibleGamingTestCooldownPeriod:
        'Perioada de așteptare de după testul tău de joc responsabil nu s-a încheiat încă',
      awaitingDeclineCooldownPeriod: 'Perioada de așteptare de după solicitarea ta respinsă nu s-a încheiat încă',
    },
  },
  exceedRequest: {
    title: 'Verificare la Banca Națională a Belgiei',
    requestDateCaption: 'Data solicitării: {{requestDate}}',
    description:
      'Ai nevoie de aprobarea Băncii Naționale a Belgiei ca să îți mărești limita de depunere peste {{maxWeeklyFinancialVerificationRequired}} pe săptămână. Chiar și atunci, noua ta limită este aprobată abia la 72 de ore de la data solicitării.',
    bgcCanExceedResponse: {
      canExceed: 'Aprobată',
      cannotExceed: 'Respinsă',
      unknown: 'Necunoscută',
      pending: 'În așteptare',
    },
  },
  confirmation,
  amountValidation: {
    required: 'Alege o sumă pentru limita ta de depunere {{period}}.',
    positive: 'Limita ta de depunere {{period}} trebuie să fie mai mare de 0.',
    minAmount: 'Limita de depunere {{period}} minimă este de {{amount}}.',
    maxAmount: 'Limita de depunere {{period}} maximă este de {{amount}}.',
    valid: 'Introdu o limită de depunere validă.',
  },
  multiLimit,
}
