export const help = {
  overview: {
    screenTitle: 'Hjælp',
    howCanWeHelp: 'Hvad kan vi hjælpe med?',
    searchBarPlaceholder: 'Søg i hjælpecenteret',
    searchResults: 'Søgeresultater',
    searchEmptyStateTitle: 'Ingen resultater for ”{{searchTerm}}”',
    categories: 'Kategorier',
    highlightedInsights: 'Populære artikler',
    errorStateHeader: 'Kunne ikke indlæse hjælpecenteret',
    errorStateInformationText:
      'Noget gik galt, da hjælpecenteret skulle indlæses. Prøv igen senere, eller kontakt kundeservice, hvis problemet fortsætter.',
    informationHeader: 'Har du et andet spørgsmål?',
    informationDescription: 'Vores kundeservice hjælper dig gerne.',
    chatButton: 'Chat med os',
    callUsButton: 'Ring til os',
    sendEmailButton: 'Send en e-mail',
  },
  category: {
    categoryPickerInputLabel: 'Kategori',
    searchBarPlaceholder: 'Søg i denne kategori',
    searchEmptyStateTitle: 'Ingen resultater for ”{{searchTerm}}”',
    emptyStateTitle: 'Ingen artikler i denne kategori',
    errorStateHeader: 'Kunne ikke indlæse kategorien',
    errorStateInformationText:
      'Noget gik galt, da kategorien skulle indlæses. Prøv igen senere, eller kontakt kundeservice, hvis problemet fortsætter.',
  },
  article: {
    relatedArticles: 'Relaterede artikler',
    emptyStateTitle: 'Ingen relaterede artikler',
    errorStateHeader: 'Kunne ikke indlæse artiklen',
    errorStateInformationText:
      'Noget gik galt, da artiklen skulle indlæses. Prøv igen senere, eller kontakt kundeservice, hvis problemet fortsætter.',
  },
}
