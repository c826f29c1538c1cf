export const currentBankAccount = {
  header: 'Выберите текущий банковский счёт',
  informationText: 'Выберите банковский счёт, который будет основным для депозитов и вывода средств.',
  addNewBankAccountButton: 'Добавить новый банковский счёт',
  confirmationOkayButton: 'ОК',
  confirmationCancelButton: 'Отменить',
  errorStateTitle: 'Не удалось загрузить банковские счета',
  errorStateInformationText:
    'При загрузке банковских счетов произошла ошибка. Попробуйте позже или обратитесь в поддержку, если проблема повторится.',
  errors: {
    invalidIban: 'Этот IBAN недействителен, или его страна не поддерживается.',
    missingBankAccountId: 'Не указан ID банковского счёта.',
    invalidAccountHolderName: 'Имя владельца счёта указано неверно.',
    noUserVerification: 'Не хватает документов для вашей верификации.',
    missingArchiveReason: 'Не указана причина удаления банковского счёта.',
    currentBankAccount: 'Это уже ваш текущий банковский счёт.',
  },
  updateMainBankAccountErrorMessage:
    'При обновлении основного счёта произошла ошибка. Попробуйте ещё раз или обратитесь в поддержку.',
  updateMainBankAccountSuccessMessage: 'Ваш основной банковский счёт обновлён.',
  addNewBankAccountErrorMessage:
    'При добавлении банковского счёта произошла ошибка. Попробуйте ещё раз или обратитесь в поддержку.',
  noteTitle: 'Обратите внимание: ',
  displayedAsMainNoteBody: 'Этот счёт станет основным для депозитов и вывода средств.',
  depositToConfirmNoteBody:
    'Счёт подтвердится после первого депозита с него. Выводить деньги на неподтверждённые счета нельзя.',
  makeDepositButton: 'Внести депозит',
  bankAccountNotVerifiedNoteBody:
    'Ваш текущий банковский счёт не подтверждён. Чтобы подтвердить его, внесите депозит с {{iban}}: мы принимаем депозиты только с этого IBAN. Нужно обновить банковские данные?',
  visitBankAccountSettingsButton: 'Проверить банковский счёт',
  visitPaymentCredentialsButton: 'Проверить платёжные данные',
  confirmationAlertTitle: 'Сменить текущий банковский счёт на {{iban}}',
  confirmationAlertDescription:
    'Вы меняете основной банковский счёт на <b>{{iban}}</b>. Он станет основным для депозитов и вывода средств.',
} as const
