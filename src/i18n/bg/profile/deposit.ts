import { depositBonus } from './depositBonus'
import { depositStartedErrorReason } from './depositStartedErrorReason'
import { paymentMethod } from './paymentMethod'

const storedDetails =
  'Когато активирате плащанията с един клик, данните Ви за плащане се съхраняват сигурно, за да правите следващите си депозити само с един клик. За тях не е нужно ново удостоверяване.'
const ownAccount =
  'Вие носите отговорност депозитите с един клик да са от собствената Ви банкова сметка. Тегленията се превеждат само по същата сметка.'

export const deposit = {
  usePreviousCardCheckboxInputLabel: 'Използвай предишната ми сметка',
  methodSelectionScreenTitle: 'Депозит',
  lastDepositMethodHeader: 'Последен метод за депозит',
  quickDepositButton: 'Бърз депозит',
  editAmountButtonAccessibilityLabel: 'Промени сумата на депозита',
  depositLimitReachedNoteDescription: 'Достигнахте лимита си за депозит.',
  depositLimitReachedNoteButton: 'Вижте лимитите си',
  depositLimitReachedWithAmountNoteDescription:
    'Достигнахте лимита си за депозит. От {{dateTime}} ще можете да депозирате {{amount}}.',
  depositNotAllowedNoteDescription:
    'В момента не можете да направите депозит. Ако смятате, че това е грешка, свържете се с поддръжката.',
  depositNotAllowedNoteButton: 'Към поддръжката',
  netDepositLimitReachedNoteDescription: 'Достигнахте лимита си за нетен депозит.',
  netDepositLimitReachedNoteButton: 'Вижте лимитите си',
  balanceLimitReachedNoteDescription: 'Достигнахте лимита си за баланс.',
  balanceLimitReachedNoteButton: 'Промени лимита за баланс',
  balanceLimitReachedNoteDescriptionBlocksPlay:
    'Достигнахте лимита си за баланс. За да продължите да играете, трябва да заявите теглене.',
  balanceLimitReachedNoteButtonBlocksPlay: 'Заяви теглене',
  netDepositLimitInfo: {
    header: 'Лимит за нетен депозит',
    errorStateHeader: 'Лимитът за нетен депозит не се зареди',
    errorStateInformationText:
      'Възникна проблем при зареждането на лимита за нетен депозит. Опитайте отново по-късно или се свържете с поддръжката, ако проблемът продължава.',
  },
  paymentMethod,
  depositNotAllowedReason: {
    closedLoopCheckBalance:
      'Текущият Ви баланс идва от {{lastPaymentMethod}} и може да бъде изтеглен само по същия метод. Продължете да депозирате с него или първо изтеглете парите.',
    closedLoopCheckMethod:
      'С този метод се теглят само пари, депозирани чрез него, а текущият Ви баланс идва от {{lastPaymentMethod}}. Първо изтеглете парите или изберете метод без това ограничение.',
    mainAccountNotConfigured: 'Не сте задали основна банкова сметка. Проверете настройките си.',
    dailyUsesPaymentMethodLimitExceeded: 'Използвахте този метод максималния брой пъти за днес.',
    mainAccountNotVerified:
      'Основната Ви банкова сметка не е потвърдена. Направете първия си депозит с iDEAL, за да я потвърдите.',
  },
  unknownLastPaymentMethod: 'неизвестен източник',
  amountSelectionScreenTitle: 'Изберете сума',
  methodDepositHeader: 'Депозит с {{methodName}}',
  paymentMethodHeader: 'Метод на плащане',
  changeMethodButton: 'Смени метода',
  otherDepositMethodsHeader: 'Други методи за депозит',
  oneClickDepositHeader: 'Депозит с един клик',
  fastAndEasyStamp: 'Бързо и лесно',
  preferDepositingInPersonLabel: 'Предпочитате да депозирате на място?',
  findACasinoLink: 'Намерете казино',
  amountInput: {
    inputAccessibilityLabel: 'Сума на депозита',
    decreaseAmountAccessibilityLabel: 'Намали сумата',
    increaseAmountAccessibilityLabel: 'Увеличи сумата',
  },
  codeTextInputLabel: 'Код',
  verificationCodeTextInputLabel: 'Код за потвърждение',
  walletIdTextInputLabel: 'ID на портфейла',
  amountHeader: 'Сума',
  spainStaticBankTransfer: {
    recipientLabel: 'Получател',
    ibanLabel: 'IBAN (номер на банковата сметка)',
    copySuccess: 'Копирано: {{text}}.',
    copyError: 'Копирането не беше успешно.',
    descriptionLabel: 'Основание',
    bankTransferDetailsHeader: 'Данни за банковия превод',
    transferInstructions: 'Преведете избраната от Вас сума от банковата си сметка на:',
    copyButtonAccessibilityLabel: 'Копирай: {{label}}',
    noteTitle: 'Забележка:',
    noteUsername:
      'В основанието на превода напишете <b>потребителското си име</b> и <b>идентификационния си номер</b>, за да го обработим по-бързо.',
    noteMinimumAmount: 'Минималната сума за банков превод е <b>10 €</b>.',
    noteNotInstant:
      'Това не е незабавен депозит. Преводите, получени през седмицата, се добавят към баланса Ви на следващия ден.',
    noteWeekends: 'Преводите, направени през уикенда или на празник, се добавят на следващия работен ден.',
    noteOwnAccount: 'Профилът Ви ще бъде блокиран, ако платите с метод, който принадлежи на друго лице.',
    depositLimitLeftRowLabel: 'Оставащо от Вашия {{period, lowercase}} лимит за депозит',
  },
  amountPlaceholder: 'Сума',
  depositButton: 'Депозит',
  amountValidation: {
    required: 'Изберете сумата, която искате да депозирате',
    minimumDepositAmount: 'Минималният депозит е {{amount}}',
    depositLimit:
      'Можете да депозирате най-много {{amount}} заради Вашия {{period}} лимит за депозит. <a>Променете лимита си за депозит</a>',
    netDepositLimit: 'Можете да депозирате най-много {{amount}} заради Вашия {{period}} лимит за нетен депозит',
    balanceLimit: 'Можете да депозирате най-много {{amount}}, преди да достигнете лимита си за баланс',
    maximumDepositAmount: 'Максималният депозит е {{amount}}',
  },
  depositStartedErrorReason,
  bankAccountVerificationRequiredNoteTitle: 'Банковата сметка трябва да бъде потвърдена',
  bankAccountVerificationRequiredNoteBody:
    'Избраната банкова сметка все още не е потвърдена. Потвърдете я, за да използвате плащанията с един клик.',
  verifyBankAccountButton: 'Потвърди сега',
  depositNotAllowedTitle: 'Депозитът Ви не може да бъде обработен',
  bankAccountUnverifiedConfirmButton: 'Потвърди банковата сметка',
  paymentCredentialsUnverifiedConfirmButton: 'Провери данните',
  bankAccountUnverifiedCancelButton: 'Отказ',
  processOneClickPaymentButton: 'Депозит с един клик',
  activateOneClickButton: 'Включи плащане с 1 клик',
  makeFirstDepositButton: 'Направи първи депозит',
  oneClickPaymentHeader: 'Плащания с един клик',
  oneClickPaymentInfoButtonAccessibilityLabel: 'Повече за плащанията с един клик',
  oneClickPaymentInfoSheetBody: storedDetails,
  oneClickPaymentInfoSheetActiveBody:
    'Данните Ви за плащане се съхраняват сигурно за плащания с един клик без ново удостоверяване. <b>Обърнете внимание:</b> депозитите трябва да са от собствената Ви банкова сметка. За Вашата сигурност тегленията се превеждат само по същата сметка.',
  chooseAccountHeader: 'Изберете сметка',
  bankAccountNumberTextInputLabel: 'Номер на банковата сметка',
  otherBankAccountLabel: 'Друга банкова сметка',
  activateOneClickErrorMessage:
    'В момента не можете да добавите нови данни за плащане, защото с този метод се теглят само пари, депозирани чрез него. За да използвате отново плащанията с един клик, активирайте ги пак.',
  activateOneClickNoteTitle: 'Обърнете внимание',
  oneClickOwnAccountNoteBody: ownAccount,
  oneClickNewAccountNoteBody: 'За новата си банкова сметка трябва да активирате отново плащанията с един клик.',
  oneClickDetailsKeptLabel: 'Данните Ви за плащане се съхраняват за депозити с един клик.',
  oneClickNoteBody: `${storedDetails} <b>Обърнете внимание:</b> ${ownAccount}`,
  depositBonus,
  bonusSelectionScreenTitle: 'Бонуси',
  header: 'Депозирайте пари в профила си',
}
