export const help = {
  overview: {
    screenTitle: 'Hulp',
    howCanWeHelp: 'Hoe kunnen we je helpen?',
    searchBarPlaceholder: 'Zoeken in ons helpcentrum',
    searchResults: 'Zoekresultaten',
    searchEmptyStateTitle: 'Geen resultaten voor "{{searchTerm}}"',
    categories: 'Categorieën',
    highlightedInsights: 'Populaire artikels',
    errorStateHeader: 'Het laden van het helpcentrum is mislukt',
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van het helpcentrum. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    informationHeader: 'Heb je nog een andere vraag?',
    informationDescription: 'Onze klantendienst helpt je graag.',
    chatButton: 'Chat met ons',
    callUsButton: 'Bel ons',
    sendEmailButton: 'Stuur een e-mail',
  },
  category: {
    categoryPickerInputLabel: 'Categorie',
    searchBarPlaceholder: 'Zoeken in deze categorie',
    searchEmptyStateTitle: 'Geen resultaten voor "{{searchTerm}}"',
    emptyStateTitle: 'Geen artikels in deze categorie',
    errorStateHeader: 'Het laden van deze categorie is mislukt',
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van deze categorie. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
  },
  article: {
    relatedArticles: 'Gerelateerde artikels',
    emptyStateTitle: 'Geen gerelateerde artikels',
    errorStateHeader: 'Het laden van dit artikel is mislukt',
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van dit artikel. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
  },
}
