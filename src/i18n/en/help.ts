export const help = {
  overview: {
    screenTitle: 'Help',
    howCanWeHelp: 'How can we help?',
    searchBarPlaceholder: 'Search in our help centre',
    searchResults: 'Search results',
    searchEmptyStateTitle: 'No results for "{{searchTerm}}"',
    categories: 'Categories',
    highlightedInsights: 'Popular articles',
    errorStateHeader: 'Failed to load the help centre',
    errorStateInformationText:
      'Something went wrong while loading the help centre. Try again later or contact support if the problem persists.',
    informationHeader: 'Do you have another question?',
    informationDescription: 'Our support team is happy to help.',
    chatButton: 'Chat with us',
    callUsButton: 'Call us',
    sendEmailButton: 'Send an e-mail',
  },
  category: {
    categoryPickerInputLabel: 'Category',
    searchBarPlaceholder: 'Search in this category',
    searchEmptyStateTitle: 'No results for "{{searchTerm}}"',
    emptyStateTitle: 'No articles in this category',
    errorStateHeader: 'Failed to load this category',
    errorStateInformationText:
      'Something went wrong while loading this category. Try again later or contact support if the problem persists.',
  },
  article: {
    relatedArticles: 'Related articles',
    emptyStateTitle: 'No related articles',
    errorStateHeader: 'Failed to load this article',
    errorStateInformationText:
      'Something went wrong while loading this article. Try again later or contact support if the problem persists.',
  },
} as const
