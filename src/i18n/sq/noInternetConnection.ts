export const noInternetConnection = {
  title: 'Nuk ka lidhje interneti',
  informationText: 'Kontrolloni lidhjen. Do të vazhdojmë sapo të jeni përsëri në linjë.',
  reconnectingMessage: 'Po rilidhemi…',
  toastMessage: 'Nuk jeni në linjë.',
  restoredToastMessage: 'Jeni përsëri në linjë.',
  notSentMessage: 'Nuk kishte lidhje, prandaj nuk u dërgua asgjë. Provoni përsëri.',
}
