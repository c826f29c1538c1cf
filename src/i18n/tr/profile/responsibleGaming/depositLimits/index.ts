import { confirmation } from './confirmation'
import { multiLimit } from './multiLimit'

export const depositLimits = {
  depositLimitsHeader: 'Para yatırma limitleri',
  depositLimitRequestsHeader: 'Para yatırma limiti talepleri',
  depositLimitRequestsErrorStateHeader: 'Para yatırma limiti talepleriniz yüklenemedi',
  depositLimitRequestsErrorStateInformationText:
    'Para yatırma limitleriniz yüklenirken bir sorun oluştu. Daha sonra tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
  depositLimitRequestsEmptyStateTitle: 'Henüz para yatırma limiti değişikliği talebiniz yok',
  informationText:
    'Kontrol sizde olsun. Günde, haftada veya ayda ne kadar para yatırabileceğinizi limitlerle siz belirleyin.',
  limitTitle: '{{period}} limit',
  amountLeftText: '{{amount}} kaldı',
  notSetText: 'Belirlenmedi',
  changeLimitButton: 'Değiştir',
  cancelLimitButton: 'Kaldır',
  newLimitActiveFromLabel: 'Yeni limitiniz {{date}} tarihinden itibaren geçerli',
  declineCooldownWarning:
    'Bu para yatırma limitini değiştirme talebiniz reddedildi. {{dateUntil}} tarihine kadar bu dönem için daha yüksek bir limit talep edemezsiniz.',
  updateLimitRequestTitle: '{{value}} ({{period}} limit değişikliği)',
  cancelLimitRequestTitle: 'Limit kaldırma ({{period}})',
  changeDepositLimitLabel: 'Mevcut {{period}} limitinizi değiştirin',
  saveDepositLimitButton: 'Yeni {{period}} limiti kaydet',
  bottomSheetConfirmButton: 'Devam et',
  bottomSheetCancelButton: 'İptal et',
  cancelBalanceLimitBottomSheetTitle: 'Para yatırma limitini kaldır',
  cancelBalanceLimitBottomSheetDescription: 'Para yatırma limitinizi kaldırmak istediğinizden emin misiniz?',
  changeBalanceLimitBottomSheetDescription:
    'Para yatırma limitinizi {{amount}} olarak değiştirmek istediğinizden emin misiniz?',
  changeBalanceLimitBottomSheetTitle: 'Para yatırma limitini değiştir',
  changeLimitErrorMessage:
    'Para yatırma limitiniz değiştirilirken bir sorun oluştu. Daha sonra tekrar deneyin veya müşteri hizmetleriyle iletişime geçin.',
  openChatButton: 'Sohbeti aç',
  statusNoteTitle: 'Dikkat:',
  startTestButton: 'Testi başlat',
  detailedUserLimitStatus: {
    active: '',
    cancelled: '',
    expired: '',
    expiringUnknownReason: 'Mevcut {{period}} para yatırma limitiniz bilinmeyen bir nedenle sona eriyor.',
    awaitingCooldownPeriodCancelRequest: 'Mevcut {{period}} para yatırma limitiniz {{date}} tarihinde kaldırılacak.',
    awaitingCooldownPeriodUpdateRequest:
      'Mevcut {{period}} para yatırma limitiniz {{date}} tarihinde {{amount}} olarak değişecek.',
    awaitingSolvencyVerificationDocuments:
      'Mevcut {{period}} para yatırma limitinizi değiştirmeden önce ödeme gücü belgelerinize ihtiyacımız var.',
    awaitingApprovalFromBGC: 'Talebiniz Belçika Şans Oyunları Komisyonu (BGC) onayını bekliyor.',
    awaitingApprovalFromNationalBank: 'Yeni {{period}} para yatırma limitiniz Belçika Ulusal Bankası onayını bekliyor.',
    expiringCanExceedResponseUnknown:
      'Belçika Ulusal Bankası ile bağlantı kurulurken bir sorun oluştu. Müşteri hizmetleriyle iletişime geçin.',
    expiringManualApproval: 'Mevcut {{period}} para yatırma limitiniz manuel bir onayın ardından sona eriyor.',
    awaitingManualApprovalResponsibleGamingTest:
      'Yeni {{period}} para yatırma limitiniz, sorumlu oyun testiniz nedeniyle manuel onay bekliyor.',
    awaitingResponsibleGamingTestResponse:
      'Mevcut {{period}} para yatırma limitinizi değiştirmek için sorumlu oyun testini tamamlayın.',
    awaitingResponsibleGamingContactMoment:
      'Limitinizi artırmadan önce sizinle görüşmemiz gerekiyor. Müşteri hizmetlerimiz yakında size ulaşacak.',
    awaitingFinancialVerificationApproval: 'Mali doğrulama belgenizi inceliyoruz. Sabrınız için teşekkür ederiz.',
    none: '',
  },
  specialDepositLimitDGOJ: {
    specialDepositLimitDGOJWarning:
      'Şu tutarların üzerinde para yatırma limiti talep edemezsiniz:\nGünde {{defaultDailyLimit}} euro\nHaftada {{defaultWeeklyLimit}} euro\nAyda {{defaultMonthlyLimit}} euro\nBitiş: {{dateUntil}}\nNeden: {{reason}}\nLimitlerinizi yine de düşürebilirsiniz.',
    specialLimitPermissionReasons: {
      none: 'Bilinmiyor',
      awaitingUpdateCooldownPeriod: 'Son limit değişikliğinizden sonraki bekleme süresi henüz bitmedi',
      awaitingResponsibleGamingTestCooldownPeriod: 'Sorumlu oyun testinizden sonraki bekleme süresi henüz bitmedi',
      awaitingDeclineCooldownPeriod: 'Reddedilen talebinizden sonraki bekleme süresi henüz bitmedi',
    },
  },
  exceedRequest: {
    title: 'Belçika Ulusal Bankası kontrolü',
    requestDateCaption: 'Talep tarihi: {{requestDate}}',
    description:
      'Para yatırma limitinizi haftada {{maxWeeklyFinancialVerificationRequired}} tutarının üzerine çıkarmak için Belçika Ulusal Bankası onayı gerekir. Onay verilse bile yeni limitinizin onaylanması talep tarihinden itibaren 72 saat sürer.',
    bgcCanExceedResponse: {
      canExceed: 'Onaylandı',
      cannotExceed: 'Reddedildi',
      unknown: 'Bilinmiyor',
      pending: 'Beklemede',
    },
  },
  confirmation,
  amountValidation: {
    required: 'Yeni {{period}} para yatırma limitiniz için bir tutar seçin.',
    positive: "Yeni {{period}} para yatırma limitiniz 0'dan yüksek olmalı.",
    minAmount: 'Yeni {{period}} para yatırma limitiniz en az {{amount}} olabilir.',
    maxAmount: 'Yeni {{period}} para yatırma limitiniz en fazla {{amount}} olabilir.',
    valid: 'Geçerli bir para yatırma limiti girin.',
  },
  multiLimit,
}
