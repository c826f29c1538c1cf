import { confirmation } from './confirmation'
import { multiLimit } from './multiLimit'

export const depositLimits = {
  depositLimitsHeader: 'Лимити за депозит',
  depositLimitRequestsHeader: 'Заявки за лимит за депозит',
  depositLimitRequestsErrorStateHeader: 'Заявките Ви за лимит за депозит не се заредиха',
  depositLimitRequestsErrorStateInformationText:
    'Възникна проблем при зареждането на лимитите Ви за депозит. Опитайте отново по-късно или се свържете с поддръжката.',
  depositLimitRequestsEmptyStateTitle: 'Не сте заявявали промени на лимита за депозит',
  informationText:
    'Запазете контрол. Задайте лимити за депозит, за да решите колко можете да депозирате на ден, седмица или месец.',
  limitTitle: '{{period}} лимит',
  amountLeftText: 'Остават {{amount}}',
  notSetText: 'Не е зададен',
  changeLimitButton: 'Промени',
  cancelLimitButton: 'Премахни',
  newLimitActiveFromLabel: 'Новият Ви лимит е активен от {{date}}',
  declineCooldownWarning:
    'Заявката Ви за промяна на този лимит за депозит беше отказана. Не можете да заявите по-висок лимит за този период до {{dateUntil}}.',
  updateLimitRequestTitle: '{{value}} (промяна на {{period}} лимит)',
  cancelLimitRequestTitle: 'Премахване на {{period}} лимит',
  changeDepositLimitLabel: 'Променете своя {{period}} лимит',
  saveDepositLimitButton: 'Запази {{period}} лимит',
  bottomSheetConfirmButton: 'Продължи',
  bottomSheetCancelButton: 'Отказ',
  cancelBalanceLimitBottomSheetTitle: 'Премахване на лимита за депозит',
  cancelBalanceLimitBottomSheetDescription: 'Наистина ли искате да премахнете лимита си за депозит?',
  changeBalanceLimitBottomSheetDescription: 'Наистина ли искате да промените лимита си за депозит на {{amount}}?',
  changeBalanceLimitBottomSheetTitle: 'Промяна на лимита за депозит',
  changeLimitErrorMessage:
    'Възникна проблем при промяната на лимита Ви за депозит. Опитайте отново по-късно или се свържете с поддръжката.',
  openChatButton: 'Отвори чата',
  statusNoteTitle: 'Обърнете внимание:',
  startTestButton: 'Започни теста',
  detailedUserLimitStatus: {
    active: '',
    cancelled: '',
    expired: '',
    expiringUnknownReason: 'Вашият {{period}} лимит за депозит изтича по неизвестна причина.',
    awaitingCooldownPeriodCancelRequest: 'Вашият {{period}} лимит за депозит ще бъде премахнат на {{date}}.',
    awaitingCooldownPeriodUpdateRequest: 'От {{date}} Вашият {{period}} лимит за депозит ще бъде {{amount}}.',
    awaitingSolvencyVerificationDocuments:
      'Нужни са ни документи за платежоспособността Ви, преди да променим Вашия {{period}} лимит за депозит.',
    awaitingApprovalFromBGC: 'Заявката Ви очаква одобрение от Белгийската комисия по хазарта (BGC).',
    awaitingApprovalFromNationalBank:
      'Вашият {{period}} лимит за депозит очаква одобрение от Националната банка на Белгия.',
    expiringCanExceedResponseUnknown:
      'Възникна проблем при връзката с Националната банка на Белгия. Свържете се с поддръжката.',
    expiringManualApproval: 'Вашият {{period}} лимит за депозит изтича след ръчно одобрение.',
    awaitingManualApprovalResponsibleGamingTest:
      'Вашият {{period}} лимит за депозит очаква ръчно одобрение заради теста Ви за отговорна игра.',
    awaitingResponsibleGamingTestResponse:
      'Попълнете теста за отговорна игра, за да промените своя {{period}} лимит за депозит.',
    awaitingResponsibleGamingContactMoment:
      'Трябва да поговорим с Вас, преди да увеличим лимита Ви. Екипът ни за поддръжка ще се свърже с Вас скоро.',
    awaitingFinancialVerificationApproval:
      'Проверяваме документа Ви за финансова верификация. Благодарим Ви за търпението.',
    none: '',
  },
  specialDepositLimitDGOJ: {
    specialDepositLimitDGOJWarning:
      'Не можете да заявите лимити за депозит над тези суми:\n{{defaultDailyLimit}} евро на ден\n{{defaultWeeklyLimit}} евро на седмица\n{{defaultMonthlyLimit}} евро на месец\nДо: {{dateUntil}}\nПричина: {{reason}}\nВсе пак можете да намалите лимитите си.',
    specialLimitPermissionReasons: {
      none: 'Неизвестна',
      awaitingUpdateCooldownPeriod: 'Периодът на изчакване след последната Ви промяна на лимита още не е изтекъл',
      awaitingResponsibleGamingTestCooldownPeriod:
        'Периодът на изчакване след теста Ви за отговорна игра още не е изтекъл',
      awaitingDeclineCooldownPeriod: 'Периодът на изчакване след отказаната Ви заявка още не е изтекъл',
    },
  },
  exceedRequest: {
    title: 'Проверка от Националната банка на Белгия',
    requestDateCaption: 'Дата на заявката: {{requestDate}}',
    description:
      'Нужно Ви е одобрение от Националната банка на Белгия, за да увеличите лимита си за депозит над {{maxWeeklyFinancialVerificationRequired}} на седмица. Дори и тогава новият Ви лимит се одобрява 72 часа след датата на заявката.',
    bgcCanExceedResponse: {
      canExceed: 'Одобрено',
      cannotExceed: 'Отказано',
      unknown: 'Неизвестно',
      pending: 'В изчакване',
    },
  },
  confirmation,
  amountValidation: {
    required: 'Изберете сума за своя {{period}} лимит за депозит.',
    positive: 'Вашият {{period}} лимит за депозит трябва да е над 0.',
    minAmount: 'Най-малкият възможен {{period}} лимит за депозит е {{amount}}.',
    maxAmount: 'Най-големият възможен {{period}} лимит за депозит е {{amount}}.',
    valid: 'Въведете валиден лимит за депозит.',
  },
  multiLimit,
}
