export const help = {
  overview: {
    screenTitle: 'Aiuto',
    howCanWeHelp: 'Come possiamo aiutarti?',
    searchBarPlaceholder: 'Cerca nel centro assistenza',
    searchResults: 'Risultati della ricerca',
    searchEmptyStateTitle: 'Nessun risultato per "{{searchTerm}}"',
    categories: 'Categorie',
    highlightedInsights: 'Articoli più letti',
    errorStateHeader: 'Impossibile caricare il centro assistenza',
    errorStateInformationText:
      "Qualcosa è andato storto durante il caricamento del centro assistenza. Riprova più tardi o contatta l'assistenza se il problema persiste.",
    informationHeader: "Hai un'altra domanda?",
    informationDescription: 'Il nostro team di assistenza è a tua disposizione.',
    chatButton: 'Apri la chat',
    callUsButton: 'Chiamaci',
    sendEmailButton: "Invia un'e-mail",
  },
  category: {
    categoryPickerInputLabel: 'Categoria',
    searchBarPlaceholder: 'Cerca in questa categoria',
    searchEmptyStateTitle: 'Nessun risultato per "{{searchTerm}}"',
    emptyStateTitle: 'Nessun articolo in questa categoria',
    errorStateHeader: 'Impossibile caricare questa categoria',
    errorStateInformationText:
      "Qualcosa è andato storto durante il caricamento di questa categoria. Riprova più tardi o contatta l'assistenza se il problema persiste.",
  },
  article: {
    relatedArticles: 'Articoli correlati',
    emptyStateTitle: 'Nessun articolo correlato',
    errorStateHeader: 'Impossibile caricare questo articolo',
    errorStateInformationText:
      "Qualcosa è andato storto durante il caricamento di questo articolo. Riprova più tardi o contatta l'assistenza se il problema persiste.",
  },
}
