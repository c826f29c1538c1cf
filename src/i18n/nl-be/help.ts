import type { Changes } from '../adapt'

export const help: Changes<'help'> = {
  overview: {
    highlightedInsights: 'Populaire artikels',
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van het helpcentrum. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    informationDescription: 'Onze klantendienst helpt je graag.',
  },
  category: {
    emptyStateTitle: 'Geen artikels in deze categorie',
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van deze categorie. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
  },
  article: {
    relatedArticles: 'Gerelateerde artikels',
    emptyStateTitle: 'Geen gerelateerde artikels',
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van dit artikel. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
  },
}
