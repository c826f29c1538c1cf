export const locations = {
  overview: {
    screenTitle: 'Salony',
    emptyStateTitle: 'Nie znaleziono salonów',
    errorStateHeader: 'Nie udało się wczytać salonów',
    errorStateInformationText:
      'Wystąpił błąd podczas wczytywania salonów. Spróbuj ponownie później, a jeśli problem się powtarza, skontaktuj się z obsługą klienta.',
  },
  details: {
    addressTitle: 'Adres',
    openingHoursTitle: 'Godziny otwarcia',
    minimumAgeAndAccessConditionsTitle: 'Minimalny wiek i warunki wstępu',
    canWithdrawOrDepositMoneyStampLabel: 'Wpłaty i wypłaty',
    getDirectionsButton: 'Wyznacz trasę',
    errorStateHeader: 'Nie udało się wczytać tego salonu',
    errorStateInformationText:
      'Wystąpił błąd podczas wczytywania tego salonu. Spróbuj ponownie później, a jeśli problem się powtarza, skontaktuj się z obsługą klienta.',
  },
}
