export const testLobby = {
  screenTitle: 'Тестовое лобби',
  searchBarPlaceholder: 'Поиск игр',
  emptyStateTitle: 'Игры не найдены',
  errorStateHeader: 'Не удалось загрузить игры',
} as const
