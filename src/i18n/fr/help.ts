export const help = {
  overview: {
    screenTitle: 'Aide',
    howCanWeHelp: 'Comment pouvons-nous vous aider ?',
    searchBarPlaceholder: "Rechercher dans le centre d'aide",
    searchResults: 'Résultats de la recherche',
    searchEmptyStateTitle: 'Aucun résultat pour « {{searchTerm}} »',
    categories: 'Catégories',
    highlightedInsights: 'Articles populaires',
    errorStateHeader: "Impossible de charger le centre d'aide",
    errorStateInformationText:
      "Un problème s'est produit lors du chargement du centre d'aide. Réessayez plus tard ou contactez le service client si le problème persiste.",
    informationHeader: 'Vous avez une autre question ?',
    informationDescription: 'Notre service client vous aidera avec plaisir.',
    chatButton: 'Chatter avec nous',
    callUsButton: 'Nous appeler',
    sendEmailButton: 'Envoyer un e-mail',
  },
  category: {
    categoryPickerInputLabel: 'Catégorie',
    searchBarPlaceholder: 'Rechercher dans cette catégorie',
    searchEmptyStateTitle: 'Aucun résultat pour « {{searchTerm}} »',
    emptyStateTitle: 'Aucun article dans cette catégorie',
    errorStateHeader: 'Impossible de charger cette catégorie',
    errorStateInformationText:
      "Un problème s'est produit lors du chargement de cette catégorie. Réessayez plus tard ou contactez le service client si le problème persiste.",
  },
  article: {
    relatedArticles: 'Articles liés',
    emptyStateTitle: 'Aucun article lié',
    errorStateHeader: 'Impossible de charger cet article',
    errorStateInformationText:
      "Un problème s'est produit lors du chargement de cet article. Réessayez plus tard ou contactez le service client si le problème persiste.",
  },
}
