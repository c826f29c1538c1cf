export const help = {
  overview: {
    screenTitle: 'Ayuda',
    howCanWeHelp: '¿En qué podemos ayudarte?',
    searchBarPlaceholder: 'Buscar en el centro de ayuda',
    searchResults: 'Resultados de la búsqueda',
    searchEmptyStateTitle: 'Sin resultados para «{{searchTerm}}»',
    categories: 'Categorías',
    highlightedInsights: 'Artículos populares',
    errorStateHeader: 'No se ha podido cargar el centro de ayuda',
    errorStateInformationText:
      'Algo ha ido mal al cargar el centro de ayuda. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
    informationHeader: '¿Tienes otra pregunta?',
    informationDescription: 'Nuestro equipo de atención al cliente estará encantado de ayudarte.',
    chatButton: 'Abrir el chat',
    callUsButton: 'Llamar',
    sendEmailButton: 'Enviar un correo',
  },
  category: {
    categoryPickerInputLabel: 'Categoría',
    searchBarPlaceholder: 'Buscar en esta categoría',
    searchEmptyStateTitle: 'Sin resultados para «{{searchTerm}}»',
    emptyStateTitle: 'No hay artículos en esta categoría',
    errorStateHeader: 'No se ha podido cargar esta categoría',
    errorStateInformationText:
      'Algo ha ido mal al cargar esta categoría. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
  },
  article: {
    relatedArticles: 'Artículos relacionados',
    emptyStateTitle: 'No hay artículos relacionados',
    errorStateHeader: 'No se ha podido cargar este artículo',
    errorStateInformationText:
      'Algo ha ido mal al cargar este artículo. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
  },
}
