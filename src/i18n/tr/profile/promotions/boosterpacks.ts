export const boosterpacks = {
  activeTab: 'Aktif',
  historyTab: 'Geçmiş',
  historyEmptyStateTitle: 'Geçmişinizde henüz {{boosterPacksFeatureName}} yok',
  emptyStateTitle: 'Şu anda {{boosterPacksFeatureName}} yok',
  emptyStateDescription: 'Güçlendirici paketler için daha sonra tekrar bakın.',
  notAllowedTitle: '{{boosterPacksFeatureName}} hesabınıza kapalı',
  notAllowedDescription: 'Güçlendirici paketlerden yararlanamazsınız.',
  errorStateHeader: 'Güçlendirici paketleriniz yüklenemedi',
  errorStateInformationText: 'Güçlendirici paketleriniz yüklenirken bir sorun oluştu.',
  viewPrizeButton: 'Ödülü gör',
  errorClaimingBoosterPack: '{{boosterPackName}} alınamadı',
}
