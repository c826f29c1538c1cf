import { depositBonus } from './depositBonus'
import { depositStartedErrorReason } from './depositStartedErrorReason'
import { paymentMethod } from './paymentMethod'

const storedDetails =
  'Gdy aktywujesz płatności jednym kliknięciem, bezpiecznie zapiszemy Twoje dane płatnicze, aby do kolejnych wpłat wystarczyło jedno kliknięcie. Takie wpłaty nie wymagają dodatkowego uwierzytelnienia.'
const ownAccount =
  'Odpowiadasz za to, aby wpłaty jednym kliknięciem pochodziły z Twojego własnego konta bankowego. Wypłaty trafiają tylko na to samo konto.'

export const deposit = {
  usePreviousCardCheckboxInputLabel: 'Użyj poprzedniego konta bankowego',
  methodSelectionScreenTitle: 'Wpłata',
  lastDepositMethodHeader: 'Ostatnia metoda wpłaty',
  quickDepositButton: 'Szybka wpłata',
  editAmountButtonAccessibilityLabel: 'Zmień kwotę wpłaty',
  depositLimitReachedNoteDescription: 'Osiągnięto Twój limit wpłat.',
  depositLimitReachedNoteButton: 'Zobacz swoje limity',
  depositLimitReachedWithAmountNoteDescription:
    'Osiągnięto Twój limit wpłat. Od {{dateTime}} możesz wpłacić {{amount}}.',
  depositNotAllowedNoteDescription:
    'Obecnie nie możesz dokonać wpłaty. Jeśli uważasz, że to pomyłka, skontaktuj się z obsługą klienta.',
  depositNotAllowedNoteButton: 'Obsługa klienta',
  netDepositLimitReachedNoteDescription: 'Osiągnięto Twój limit wpłat netto.',
  netDepositLimitReachedNoteButton: 'Zobacz swoje limity',
  balanceLimitReachedNoteDescription: 'Osiągnięto Twój limit salda.',
  balanceLimitReachedNoteButton: 'Zmień limit salda',
  balanceLimitReachedNoteDescriptionBlocksPlay: 'Osiągnięto Twój limit salda. Aby grać dalej, musisz zlecić wypłatę.',
  balanceLimitReachedNoteButtonBlocksPlay: 'Zleć wypłatę',
  netDepositLimitInfo: {
    header: 'Limit wpłat netto',
    errorStateHeader: 'Nie udało się wczytać limitu wpłat netto',
    errorStateInformationText:
      'Wystąpił błąd podczas wczytywania limitu wpłat netto. Spróbuj ponownie później, a jeśli problem się powtarza, skontaktuj się z obsługą klienta.',
  },
  paymentMethod,
  depositNotAllowedReason: {
    closedLoopCheckBalance:
      'Twoje obecne saldo pochodzi z wpłaty inną metodą ({{lastPaymentMethod}}), której nie można łączyć z pozostałymi. Wpłacaj nadal tą metodą lub najpierw wypłać środki.',
    closedLoopCheckMethod:
      'Tej metody nie można łączyć z innymi, a Twoje obecne saldo pochodzi z wpłaty inną metodą ({{lastPaymentMethod}}). Najpierw wypłać środki lub wybierz metodę bez tego ograniczenia.',
    mainAccountNotConfigured: 'Twoje główne konto bankowe nie jest ustawione. Sprawdź ustawienia.',
    dailyUsesPaymentMethodLimitExceeded: 'Osiągnięto dzisiejszy limit użyć tej metody.',
    mainAccountNotVerified:
      'Twoje główne konto bankowe nie jest zweryfikowane. Aby je zweryfikować, dokonaj pierwszej wpłaty przez iDEAL.',
  },
  unknownLastPaymentMethod: 'nieznana metoda',
  amountSelectionScreenTitle: 'Wybierz kwotę',
  methodDepositHeader: 'Wpłata: {{methodName}}',
  paymentMethodHeader: 'Metoda płatności',
  changeMethodButton: 'Zmień metodę',
  otherDepositMethodsHeader: 'Inne metody wpłaty',
  oneClickDepositHeader: 'Wpłata jednym kliknięciem',
  fastAndEasyStamp: 'Szybko i łatwo',
  preferDepositingInPersonLabel: 'Wolisz wpłacić osobiście?',
  findACasinoLink: 'Znajdź kasyno',
  amountInput: {
    inputAccessibilityLabel: 'Kwota wpłaty',
    decreaseAmountAccessibilityLabel: 'Zmniejsz kwotę',
    increaseAmountAccessibilityLabel: 'Zwiększ kwotę',
  },
  codeTextInputLabel: 'Kod',
  verificationCodeTextInputLabel: 'Kod weryfikacyjny',
  walletIdTextInputLabel: 'Identyfikator portfela',
  amountHeader: 'Kwota',
  spainStaticBankTransfer: {
    recipientLabel: 'Odbiorca',
    ibanLabel: 'IBAN (numer konta bankowego)',
    copySuccess: 'Skopiowano do schowka: {{text}}.',
    copyError: 'Nie udało się skopiować do schowka.',
    descriptionLabel: 'Tytuł przelewu',
    bankTransferDetailsHeader: 'Dane do przelewu',
    transferInstructions: 'Przelej wybraną kwotę ze swojego konta bankowego na:',
    copyButtonAccessibilityLabel: 'Kopiuj do schowka: {{label}}',
    noteTitle: 'Uwaga:',
    noteUsername:
      'W tytule przelewu wpisz swoją <b>nazwę użytkownika</b> i swój <b>numer identyfikacyjny</b>, abyśmy mogli szybciej zaksięgować wpłatę.',
    noteMinimumAmount: 'Minimalna kwota przelewu to <b>10 €</b>.',
    noteNotInstant:
      'To nie jest wpłata natychmiastowa. Przelewy otrzymane w dni powszednie księgujemy następnego dnia.',
    noteWeekends: 'Przelewy wykonane w weekendy lub święta księgujemy w następnym dniu roboczym.',
    noteOwnAccount: 'Jeśli zapłacisz metodą należącą do innej osoby, Twoje konto zostanie zablokowane.',
    depositLimitLeftRowLabel: 'Pozostały {{period, lowercase}} limit wpłat',
  },
  amountPlaceholder: 'Kwota',
  depositButton: 'Wpłać',
  amountValidation: {
    required: 'Wybierz kwotę, którą chcesz wpłacić',
    minimumDepositAmount: 'Minimalna wpłata to {{amount}}',
    depositLimit:
      'Możesz wpłacić najwyżej {{amount}}, ponieważ obowiązuje Twój {{period}} limit wpłat. <a>Zmień limit wpłat</a>',
    netDepositLimit: 'Możesz wpłacić najwyżej {{amount}}, ponieważ obowiązuje Twój {{period}} limit wpłat netto',
    balanceLimit: 'Możesz wpłacić najwyżej {{amount}}, zanim osiągniesz swój limit salda',
    maximumDepositAmount: 'Maksymalna wpłata to {{amount}}',
  },
  depositStartedErrorReason,
  bankAccountVerificationRequiredNoteTitle: 'Wymagana weryfikacja konta bankowego',
  bankAccountVerificationRequiredNoteBody:
    'Wybrane konto bankowe nie jest jeszcze zweryfikowane. Zweryfikuj je, aby korzystać z płatności jednym kliknięciem.',
  verifyBankAccountButton: 'Zweryfikuj teraz',
  depositNotAllowedTitle: 'Nie możemy zrealizować Twojej wpłaty',
  bankAccountUnverifiedConfirmButton: 'Zweryfikuj konto bankowe',
  paymentCredentialsUnverifiedConfirmButton: 'Sprawdź dane płatnicze',
  bankAccountUnverifiedCancelButton: 'Anuluj',
  processOneClickPaymentButton: 'Wpłać jednym kliknięciem',
  activateOneClickButton: 'Aktywuj płatności jednym kliknięciem',
  makeFirstDepositButton: 'Dokonaj pierwszej wpłaty',
  oneClickPaymentHeader: 'Płatności jednym kliknięciem',
  oneClickPaymentInfoButtonAccessibilityLabel: 'Więcej o płatnościach jednym kliknięciem',
  oneClickPaymentInfoSheetBody: storedDetails,
  oneClickPaymentInfoSheetActiveBody:
    'Twoje dane płatnicze są bezpiecznie zapisane do płatności jednym kliknięciem bez dodatkowego uwierzytelnienia. <b>Uwaga:</b> wpłaty muszą pochodzić z Twojego własnego konta bankowego. Dla Twojego bezpieczeństwa wypłaty trafiają tylko na to samo konto.',
  chooseAccountHeader: 'Wybierz konto',
  bankAccountNumberTextInputLabel: 'Numer konta bankowego',
  otherBankAccountLabel: 'Inne konto bankowe',
  activateOneClickErrorMessage:
    'Nie możesz teraz dodać nowych danych płatniczych, ponieważ tej metody nie można łączyć z innymi. Aby znów korzystać z płatności jednym kliknięciem, aktywuj je ponownie.',
  activateOneClickNoteTitle: 'Uwaga',
  oneClickOwnAccountNoteBody: ownAccount,
  oneClickNewAccountNoteBody: 'Dla nowego konta bankowego musisz ponownie aktywować płatności jednym kliknięciem.',
  oneClickDetailsKeptLabel: 'Zapisujemy Twoje dane płatnicze na potrzeby wpłat jednym kliknięciem.',
  oneClickNoteBody: `${storedDetails} <b>Uwaga!</b> ${ownAccount}`,
  depositBonus,
  bonusSelectionScreenTitle: 'Bonusy',
  header: 'Wpłać pieniądze na konto',
}
