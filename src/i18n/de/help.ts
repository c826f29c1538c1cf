export const help = {
  overview: {
    screenTitle: 'Hilfe',
    howCanWeHelp: 'Wie können wir dir helfen?',
    searchBarPlaceholder: 'Im Hilfebereich suchen',
    searchResults: 'Suchergebnisse',
    searchEmptyStateTitle: 'Keine Ergebnisse für „{{searchTerm}}“',
    categories: 'Kategorien',
    highlightedInsights: 'Beliebte Artikel',
    errorStateHeader: 'Hilfebereich konnte nicht geladen werden',
    errorStateInformationText:
      'Beim Laden des Hilfebereichs ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
    informationHeader: 'Hast du noch eine Frage?',
    informationDescription: 'Unser Support hilft dir gern weiter.',
    chatButton: 'Mit uns chatten',
    callUsButton: 'Anrufen',
    sendEmailButton: 'E-Mail senden',
  },
  category: {
    categoryPickerInputLabel: 'Kategorie',
    searchBarPlaceholder: 'In dieser Kategorie suchen',
    searchEmptyStateTitle: 'Keine Ergebnisse für „{{searchTerm}}“',
    emptyStateTitle: 'Keine Artikel in dieser Kategorie',
    errorStateHeader: 'Kategorie konnte nicht geladen werden',
    errorStateInformationText:
      'Beim Laden dieser Kategorie ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
  },
  article: {
    relatedArticles: 'Ähnliche Artikel',
    emptyStateTitle: 'Keine ähnlichen Artikel',
    errorStateHeader: 'Artikel konnte nicht geladen werden',
    errorStateInformationText:
      'Beim Laden dieses Artikels ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
  },
} as const
