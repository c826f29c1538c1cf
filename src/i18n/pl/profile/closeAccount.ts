export const closeAccount = {
  depositLimitCardTitle: 'Limit wpłat',
  depositLimitCardDescription: 'Ustaw limit wpłat, aby zachować kontrolę nad wydatkami.',
  depositLimitCardButton: 'Ustaw limit wpłat',
  playingBreakCardTitle: 'Przerwa w grze',
  playingBreakCardDescription: 'Wybierz, na jak długo chcesz zablokować dostęp do swojego profilu.',
  playingBreakCardButton: 'Zrób przerwę',
  bulletList: {
    loyalty: 'Stracisz swój status lojalnościowy.',
    login: 'Nie będziesz mógł już zalogować się na to konto.',
    balance: 'Stracisz wszystkie pieniądze pozostałe na koncie.',
    transactionHistory: 'Stracisz historię swoich transakcji.',
    registration: 'Aby znów u nas grać, będziesz potrzebować nowego konta.',
  },
  withdrawBalanceInformationText:
    'Po zamknięciu konta stracisz dostęp do pozostałych na nim pieniędzy. Zdecydowanie radzimy <a>wypłacić wszystkie środki</a>, zanim je zamkniesz. <strong>Konta nie będzie można przywrócić ani ponownie aktywować</strong>, dlatego dobrze to przemyśl.',
  subtitle: 'Zamierzasz zamknąć swoje konto!',
  description: 'Wolisz to jeszcze przemyśleć? Zamiast zamykać profil, możesz skorzystać z tych dwóch narzędzi:',
  confirmationSentence: 'Chcę zamknąć konto',
  confirmationInformationText:
    'Wpisz poniżej „{{confirmationSentence}}”, aby potwierdzić, że chcesz zamknąć konto. Nastąpi to natychmiast i nie będziesz mógł się już zalogować.',
  confirmationSentenceInputLabel: 'Potwierdzenie',
  closeAccountButton: 'Zamknij moje konto',
  keepMyAccountOpenButton: 'Zachowaj moje konto',
  contactSupportButton: 'Poproś obsługę o zamknięcie konta',
  closeAccountSuccessMessage: 'Twoje konto zostało zamknięte.',
  confirmationSentenceRequiredErrorMessage: 'Wpisz zdanie, aby potwierdzić',
  confirmationSentenceNotMatchedErrorMessage: 'Potwierdzenie musi brzmieć „{{confirmationSentence}}”',
}
