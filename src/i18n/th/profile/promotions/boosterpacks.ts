export const boosterpacks = {
  activeTab: 'ใช้งานอยู่',
  historyTab: 'ประวัติ',
  historyEmptyStateTitle: 'ยังไม่มี {{boosterPacksFeatureName}} ในประวัติของคุณ',
  emptyStateTitle: 'ไม่มี {{boosterPacksFeatureName}}',
  emptyStateDescription: 'กลับมาดูบูสเตอร์แพ็กได้ภายหลัง',
  notAllowedTitle: 'คุณรับ {{boosterPacksFeatureName}} ไม่ได้',
  notAllowedDescription: 'คุณไม่มีสิทธิ์รับบูสเตอร์แพ็ก',
  errorStateHeader: 'โหลดบูสเตอร์แพ็กของคุณไม่สำเร็จ',
  errorStateInformationText: 'เกิดข้อผิดพลาดขณะโหลดบูสเตอร์แพ็กของคุณ',
  viewPrizeButton: 'ดูรางวัล',
  errorClaimingBoosterPack: 'รับ {{boosterPackName}} ไม่สำเร็จ',
}
