import { depositBonus } from './depositBonus'
import { depositStartedErrorReason } from './depositStartedErrorReason'
import { paymentMethod } from './paymentMethod'

const storedDetails =
  'Если включить платежи в один клик, ваши платёжные данные будут надёжно сохранены, и следующие депозиты потребуют всего одного нажатия. Подтверждать такие депозиты больше не нужно.'
const ownAccount =
  'Вы отвечаете за то, чтобы депозиты в один клик поступали с вашего собственного банковского счёта. Вывод средств возможен только на этот же счёт.'

export const deposit = {
  usePreviousCardCheckboxInputLabel: 'Использовать прежний банковский счёт',
  methodSelectionScreenTitle: 'Депозит',
  lastDepositMethodHeader: 'Последний способ оплаты',
  quickDepositButton: 'Быстрый депозит',
  editAmountButtonAccessibilityLabel: 'Изменить сумму депозита',
  depositLimitReachedNoteDescription: 'Вы достигли лимита депозита.',
  depositLimitReachedNoteButton: 'Посмотреть лимиты',
  depositLimitReachedWithAmountNoteDescription:
    'Вы достигли лимита депозита. С {{dateTime}} вы сможете внести {{amount}}.',
  depositNotAllowedNoteDescription:
    'Сейчас вы не можете внести депозит. Если вы считаете, что это ошибка, обратитесь в поддержку.',
  depositNotAllowedNoteButton: 'Обратиться в поддержку',
  netDepositLimitReachedNoteDescription: 'Вы достигли лимита чистого депозита.',
  netDepositLimitReachedNoteButton: 'Посмотреть лимиты',
  balanceLimitReachedNoteDescription: 'Вы достигли лимита баланса.',
  balanceLimitReachedNoteButton: 'Изменить лимит баланса',
  balanceLimitReachedNoteDescriptionBlocksPlay:
    'Вы достигли лимита баланса. Чтобы продолжить игру, запросите вывод средств.',
  balanceLimitReachedNoteButtonBlocksPlay: 'Запросить вывод средств',
  netDepositLimitInfo: {
    header: 'Лимит чистого депозита',
    errorStateHeader: 'Не удалось загрузить лимит чистого депозита',
    errorStateInformationText:
      'При загрузке лимита чистого депозита произошла ошибка. Попробуйте позже или обратитесь в поддержку, если проблема повторится.',
  },
  paymentMethod,
  depositNotAllowedReason: {
    closedLoopCheckBalance:
      'Источник текущего баланса: {{lastPaymentMethod}}. Деньги, внесённые этим способом, выводятся только им же. Вносите депозиты тем же способом или сначала выведите деньги.',
    closedLoopCheckMethod:
      'Деньги, внесённые этим способом, выводятся только им же, а источник текущего баланса другой: {{lastPaymentMethod}}. Сначала выведите деньги или выберите способ без этого ограничения.',
    mainAccountNotConfigured: 'Не выбран основной банковский счёт. Проверьте настройки.',
    dailyUsesPaymentMethodLimitExceeded:
      'Вы уже использовали этот способ оплаты максимальное количество раз за сегодня.',
    mainAccountNotVerified:
      'Ваш основной банковский счёт не подтверждён. Чтобы подтвердить его, внесите первый депозит через iDEAL.',
  },
  unknownLastPaymentMethod: 'неизвестен',
  amountSelectionScreenTitle: 'Выберите сумму',
  methodDepositHeader: 'Депозит: {{methodName}}',
  paymentMethodHeader: 'Способ оплаты',
  changeMethodButton: 'Сменить способ',
  otherDepositMethodsHeader: 'Другие способы оплаты',
  oneClickDepositHeader: 'Депозит в один клик',
  fastAndEasyStamp: 'Быстро и просто',
  preferDepositingInPersonLabel: 'Хотите внести депозит лично?',
  findACasinoLink: 'Найти казино',
  amountInput: {
    inputAccessibilityLabel: 'Сумма депозита',
    decreaseAmountAccessibilityLabel: 'Уменьшить сумму',
    increaseAmountAccessibilityLabel: 'Увеличить сумму',
  },
  codeTextInputLabel: 'Код',
  verificationCodeTextInputLabel: 'Код подтверждения',
  walletIdTextInputLabel: 'ID кошелька',
  amountHeader: 'Сумма',
  spainStaticBankTransfer: {
    recipientLabel: 'Получатель',
    ibanLabel: 'IBAN (номер банковского счёта)',
    copySuccess: '{{text}}: скопировано в буфер обмена.',
    copyError: 'Скопировать в буфер обмена не удалось.',
    descriptionLabel: 'Назначение платежа',
    bankTransferDetailsHeader: 'Данные для банковского перевода',
    transferInstructions: 'Переведите нужную сумму со своего банковского счёта на этот счёт:',
    copyButtonAccessibilityLabel: 'Скопировать в буфер обмена: {{label}}',
    noteTitle: 'Обратите внимание:',
    noteUsername:
      'Укажите в назначении платежа своё <b>имя пользователя</b> и <b>идентификационный номер</b>, чтобы мы быстрее обработали перевод.',
    noteMinimumAmount: 'Минимальная сумма банковского перевода — <b>10 €</b>.',
    noteNotInstant: 'Такой депозит зачисляется не сразу. Переводы, полученные в будни, зачисляются на следующий день.',
    noteWeekends: 'Переводы, сделанные в выходные и праздники, зачисляются на следующий рабочий день.',
    noteOwnAccount: 'Если платёж придёт с чужого счёта или карты, ваш аккаунт будет заблокирован.',
    depositLimitLeftRowLabel: 'Остаток: {{period, lowercase}} лимит депозита',
  },
  amountPlaceholder: 'Сумма',
  depositButton: 'Внести депозит',
  amountValidation: {
    required: 'Выберите сумму депозита',
    minimumDepositAmount: 'Минимальный депозит — {{amount}}',
    depositLimit:
      'Вы можете внести не больше {{amount}}: действует {{period}} лимит депозита. <a>Изменить лимит депозита</a>',
    netDepositLimit: 'Вы можете внести не больше {{amount}}: действует {{period}} лимит чистого депозита',
    balanceLimit: 'До лимита баланса вы можете внести не больше {{amount}}',
    maximumDepositAmount: 'Максимальный депозит — {{amount}}',
  },
  depositStartedErrorReason,
  bankAccountVerificationRequiredNoteTitle: 'Нужно подтвердить банковский счёт',
  bankAccountVerificationRequiredNoteBody:
    'Выбранный банковский счёт ещё не подтверждён. Подтвердите его, чтобы платить в один клик.',
  verifyBankAccountButton: 'Подтвердить сейчас',
  depositNotAllowedTitle: 'Депозит не принят',
  bankAccountUnverifiedConfirmButton: 'Подтвердить банковский счёт',
  paymentCredentialsUnverifiedConfirmButton: 'Проверить платёжные данные',
  bankAccountUnverifiedCancelButton: 'Отменить',
  processOneClickPaymentButton: 'Депозит в один клик',
  activateOneClickButton: 'Включить платежи в один клик',
  makeFirstDepositButton: 'Внести первый депозит',
  oneClickPaymentHeader: 'Платежи в один клик',
  oneClickPaymentInfoButtonAccessibilityLabel: 'Подробнее о платежах в один клик',
  oneClickPaymentInfoSheetBody: storedDetails,
  oneClickPaymentInfoSheetActiveBody:
    'Ваши платёжные данные надёжно сохранены для платежей в один клик без дополнительного подтверждения. <b>Обратите внимание:</b> депозиты должны поступать с вашего собственного банковского счёта. Для вашей безопасности вывод средств возможен только на этот же счёт.',
  chooseAccountHeader: 'Выберите счёт',
  bankAccountNumberTextInputLabel: 'Номер банковского счёта',
  otherBankAccountLabel: 'Другой банковский счёт',
  activateOneClickErrorMessage:
    'Сейчас добавить новые платёжные данные нельзя: деньги, внесённые этим способом, выводятся только им же. Чтобы снова платить в один клик, включите эти платежи ещё раз.',
  activateOneClickNoteTitle: 'Обратите внимание',
  oneClickOwnAccountNoteBody: ownAccount,
  oneClickNewAccountNoteBody: 'Для нового банковского счёта платежи в один клик нужно включить заново.',
  oneClickDetailsKeptLabel: 'Ваши платёжные данные сохраняются для депозитов в один клик.',
  oneClickNoteBody: `${storedDetails} <b>Обратите внимание!</b> ${ownAccount}`,
  depositBonus,
  bonusSelectionScreenTitle: 'Бонусы',
  header: 'Внесите депозит на свой аккаунт',
} as const
