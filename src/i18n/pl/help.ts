export const help = {
  overview: {
    screenTitle: 'Pomoc',
    howCanWeHelp: 'Jak możemy pomóc?',
    searchBarPlaceholder: 'Szukaj w centrum pomocy',
    searchResults: 'Wyniki wyszukiwania',
    searchEmptyStateTitle: 'Brak wyników dla „{{searchTerm}}”',
    categories: 'Kategorie',
    highlightedInsights: 'Popularne artykuły',
    errorStateHeader: 'Nie udało się wczytać centrum pomocy',
    errorStateInformationText:
      'Wystąpił błąd podczas wczytywania centrum pomocy. Spróbuj ponownie później, a jeśli problem się powtarza, skontaktuj się z obsługą klienta.',
    informationHeader: 'Masz inne pytanie?',
    informationDescription: 'Nasza obsługa klienta chętnie Ci pomoże.',
    chatButton: 'Napisz na czacie',
    callUsButton: 'Zadzwoń do nas',
    sendEmailButton: 'Wyślij e-mail',
  },
  category: {
    categoryPickerInputLabel: 'Kategoria',
    searchBarPlaceholder: 'Szukaj w tej kategorii',
    searchEmptyStateTitle: 'Brak wyników dla „{{searchTerm}}”',
    emptyStateTitle: 'Brak artykułów w tej kategorii',
    errorStateHeader: 'Nie udało się wczytać tej kategorii',
    errorStateInformationText:
      'Wystąpił błąd podczas wczytywania tej kategorii. Spróbuj ponownie później, a jeśli problem się powtarza, skontaktuj się z obsługą klienta.',
  },
  article: {
    relatedArticles: 'Powiązane artykuły',
    emptyStateTitle: 'Brak powiązanych artykułów',
    errorStateHeader: 'Nie udało się wczytać tego artykułu',
    errorStateInformationText:
      'Wystąpił błąd podczas wczytywania tego artykułu. Spróbuj ponownie później, a jeśli problem się powtarza, skontaktuj się z obsługą klienta.',
  },
}
