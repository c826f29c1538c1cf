import { depositBonus } from './depositBonus'
import { depositStartedErrorReason } from './depositStartedErrorReason'
import { paymentMethod } from './paymentMethod'

const storedDetails =
  'Коли ви активуєте платежі одним дотиком, ваші платіжні дані надійно зберігаються, тож наступні депозити ви вноситимете одним дотиком. Для таких депозитів додаткова автентифікація не потрібна.'
const ownAccount =
  'Ви відповідаєте за те, щоб депозити одним дотиком надходили з вашого власного банківського рахунку. Кошти виводяться лише на той самий рахунок.'

export const deposit = {
  usePreviousCardCheckboxInputLabel: 'Використати мій попередній банківський рахунок',
  methodSelectionScreenTitle: 'Депозит',
  lastDepositMethodHeader: 'Останній спосіб оплати',
  quickDepositButton: 'Швидкий депозит',
  editAmountButtonAccessibilityLabel: 'Змінити суму депозиту',
  depositLimitReachedNoteDescription: 'Ви досягли ліміту депозитів.',
  depositLimitReachedNoteButton: 'Переглянути ліміти',
  depositLimitReachedWithAmountNoteDescription:
    'Ви досягли ліміту депозитів. З {{dateTime}} ви зможете внести {{amount}}.',
  depositNotAllowedNoteDescription:
    'Зараз ви не можете поповнити баланс. Якщо ви вважаєте, що це помилка, зв’яжіться з підтримкою.',
  depositNotAllowedNoteButton: 'Зв’язатися з підтримкою',
  netDepositLimitReachedNoteDescription: 'Ви досягли ліміту чистих депозитів.',
  netDepositLimitReachedNoteButton: 'Переглянути ліміти',
  balanceLimitReachedNoteDescription: 'Ви досягли ліміту балансу.',
  balanceLimitReachedNoteButton: 'Змінити ліміт балансу',
  balanceLimitReachedNoteDescriptionBlocksPlay:
    'Ви досягли ліміту балансу. Щоб грати далі, подайте запит на виведення коштів.',
  balanceLimitReachedNoteButtonBlocksPlay: 'Вивести кошти',
  netDepositLimitInfo: {
    header: 'Ліміт чистих депозитів',
    errorStateHeader: 'Не вдалося завантажити ліміт чистих депозитів',
    errorStateInformationText:
      'Під час завантаження ліміту чистих депозитів сталася помилка. Спробуйте пізніше або зв’яжіться з підтримкою, якщо проблема не зникне.',
  },
  paymentMethod,
  depositNotAllowedReason: {
    closedLoopCheckBalance:
      'Ваш поточний баланс поповнено так: {{lastPaymentMethod}}. Ці гроші можна вивести лише тим самим способом. Далі поповнюйте баланс так само або спершу виведіть кошти.',
    closedLoopCheckMethod:
      'Гроші, внесені цим способом, можна вивести лише так само, а ваш поточний баланс поповнено інакше: {{lastPaymentMethod}}. Спершу виведіть кошти або виберіть спосіб без цього обмеження.',
    mainAccountNotConfigured: 'Не вибрано основний банківський рахунок. Перевірте налаштування.',
    dailyUsesPaymentMethodLimitExceeded:
      'Сьогодні ви вже скористалися цим способом оплати максимальну кількість разів.',
    mainAccountNotVerified:
      'Ваш основний банківський рахунок не підтверджено. Щоб підтвердити його, внесіть перший депозит через iDEAL.',
  },
  unknownLastPaymentMethod: 'невідомий спосіб',
  amountSelectionScreenTitle: 'Виберіть суму',
  methodDepositHeader: 'Депозит: {{methodName}}',
  paymentMethodHeader: 'Спосіб оплати',
  changeMethodButton: 'Змінити спосіб',
  otherDepositMethodsHeader: 'Інші способи оплати',
  oneClickDepositHeader: 'Депозит одним дотиком',
  fastAndEasyStamp: 'Швидко й легко',
  preferDepositingInPersonLabel: 'Хочете поповнити баланс у казино?',
  findACasinoLink: 'Знайти казино',
  amountInput: {
    inputAccessibilityLabel: 'Сума депозиту',
    decreaseAmountAccessibilityLabel: 'Зменшити суму',
    increaseAmountAccessibilityLabel: 'Збільшити суму',
  },
  codeTextInputLabel: 'Код',
  verificationCodeTextInputLabel: 'Код підтвердження',
  walletIdTextInputLabel: 'ID гаманця',
  amountHeader: 'Сума',
  spainStaticBankTransfer: {
    recipientLabel: 'Отримувач',
    ibanLabel: 'IBAN (номер банківського рахунку)',
    copySuccess: 'Скопійовано: {{text}}.',
    copyError: 'Не вдалося скопіювати.',
    descriptionLabel: 'Призначення платежу',
    bankTransferDetailsHeader: 'Реквізити для банківського переказу',
    transferInstructions: 'Перекажіть бажану суму зі свого банківського рахунку за такими реквізитами:',
    copyButtonAccessibilityLabel: 'Скопіювати: {{label}}',
    noteTitle: 'Зверніть увагу:',
    noteUsername:
      'Укажіть у призначенні платежу своє <b>ім’я користувача</b> та <b>ідентифікаційний номер</b>, щоб ми швидше його обробили.',
    noteMinimumAmount: 'Мінімальна сума банківського переказу — <b>10 €</b>.',
    noteNotInstant: 'Це не миттєвий депозит. Перекази, отримані протягом робочого тижня, зараховуються наступного дня.',
    noteWeekends: 'Перекази, зроблені у вихідні чи святкові дні, зараховуються наступного робочого дня.',
    noteOwnAccount: 'Якщо ви оплатите способом, що належить іншій особі, ваш акаунт буде заблоковано.',
    depositLimitLeftRowLabel: 'Залишок: {{period, lowercase}} ліміт депозитів',
  },
  amountPlaceholder: 'Сума',
  depositButton: 'Поповнити',
  amountValidation: {
    required: 'Виберіть суму, яку хочете внести',
    minimumDepositAmount: 'Мінімальний депозит — {{amount}}',
    depositLimit:
      'Ви можете внести щонайбільше {{amount}}, бо у вас діє {{period}} ліміт депозитів. <a>Змінити ліміт депозитів</a>',
    netDepositLimit: 'Ви можете внести щонайбільше {{amount}}, бо у вас діє {{period}} ліміт чистих депозитів',
    balanceLimit: 'Ви можете внести щонайбільше {{amount}}, щоб не перевищити свій ліміт балансу',
    maximumDepositAmount: 'Максимальний депозит — {{amount}}',
  },
  depositStartedErrorReason,
  bankAccountVerificationRequiredNoteTitle: 'Потрібно підтвердити банківський рахунок',
  bankAccountVerificationRequiredNoteBody:
    'Вибраний банківський рахунок ще не підтверджено. Підтвердьте його, щоб користуватися платежами одним дотиком.',
  verifyBankAccountButton: 'Підтвердити зараз',
  depositNotAllowedTitle: 'Депозит неможливий',
  bankAccountUnverifiedConfirmButton: 'Підтвердити рахунок',
  paymentCredentialsUnverifiedConfirmButton: 'Перевірити платіжні дані',
  bankAccountUnverifiedCancelButton: 'Скасувати',
  processOneClickPaymentButton: 'Депозит одним дотиком',
  activateOneClickButton: 'Активувати платежі одним дотиком',
  makeFirstDepositButton: 'Внести перший депозит',
  oneClickPaymentHeader: 'Платежі одним дотиком',
  oneClickPaymentInfoButtonAccessibilityLabel: 'Докладніше про платежі одним дотиком',
  oneClickPaymentInfoSheetBody: storedDetails,
  oneClickPaymentInfoSheetActiveBody:
    'Ваші платіжні дані надійно збережено для платежів одним дотиком без додаткової автентифікації. <b>Зверніть увагу:</b> депозити мають надходити з вашого власного банківського рахунку. Заради вашої безпеки кошти виводяться лише на той самий рахунок.',
  chooseAccountHeader: 'Виберіть рахунок',
  bankAccountNumberTextInputLabel: 'Номер банківського рахунку',
  otherBankAccountLabel: 'Інший банківський рахунок',
  activateOneClickErrorMessage:
    'Зараз ви не можете додати нові платіжні дані, бо гроші, внесені цим способом, можна вивести лише так само. Щоб знову користуватися платежами одним дотиком, активуйте їх ще раз.',
  activateOneClickNoteTitle: 'Зверніть увагу',
  oneClickOwnAccountNoteBody: ownAccount,
  oneClickNewAccountNoteBody: 'Для нового банківського рахунку потрібно ще раз активувати платежі одним дотиком.',
  oneClickDetailsKeptLabel: 'Ваші платіжні дані зберігаються для депозитів одним дотиком.',
  oneClickNoteBody: `${storedDetails} <b>Зверніть увагу.</b> ${ownAccount}`,
  depositBonus,
  bonusSelectionScreenTitle: 'Бонуси',
  header: 'Поповніть баланс',
}
