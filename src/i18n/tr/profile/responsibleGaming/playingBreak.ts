export const playingBreak = {
  header: 'Oyun molası',
  informationText:
    'Oyun sürenizin kontrolü sizde olsun.\n\nÇevrim içi oyun eğlenceli olmalı. Bütçenizin kaldırabileceğinden fazla oynadığınızı hissederseniz mola verin.',
  unknownBreakNote: 'Zaten oyun molasında olup olmadığınızı kontrol edemedik. Yine de bir mola başlatabilirsiniz.',
  durationRadioInputLabel: 'Süre',
  durationRequiredErrorMessage: 'Bir süre seçin.',
  customEndDatePickerInputLabel: 'Özel bitiş tarihi',
  customEndDateRequiredErrorMessage: 'Bir bitiş tarihi seçin.',
  confirmationTitle: 'Oyun molası vermek üzeresiniz',
  untilSubtitle: 'Bitiş: {{date}}, saat {{time}}',
  noCashGamesOrDepositsSubtitle: 'Gerçek parayla oynayamayacak ve para yatıramayacaksınız',
  withdrawalAvailableSubtitle: 'Para çekmeye devam edebileceksiniz',
  customEndDateOptionLabel: 'Özel bitiş tarihi',
  customEndDatePickerPlaceholder: 'GG.AA.YYYY',
  reasonTypePickerInputLabel: 'Neden',
  confirmationReasonTextInputLabel: 'Açıklama',
  confirmationReasonTextInputPlaceholder: 'Neden mola vermek istediğinizi yazın',
  confirmationReasonRequiredErrorMessage: 'Bir açıklama girin.',
  confirmButton: 'Oyun molasını onayla',
  cancelButton: 'İptal et',
  confirmFormSheetTitle: 'Oyun molası verilsin mi?',
  confirmFormSheetDescription: '{{date}} tarihine kadar oyun molası vermek istediğinizden emin misiniz?',
  confirmFormSheetYesButton: 'Evet',
  confirmFormSheetNoButton: 'Hayır',
  playingBreakSuccessMessage: 'Oyun molanız başladı.',
  cancellationDescription:
    'Oyun molasındasınız ve şu zamana kadar oynayamazsınız: {{date}}, saat {{time}}.\n\nMolanızın bitmesine {{duration}} kaldı.\n\nBunun bir hata olduğunu düşünüyorsanız aşağıdaki iptal talebini gönderin. Bir temsilcimiz talebinizi 24 saat içinde inceleyecek.',
  cancellationReasonTextInputLabel: 'Neden',
  cancellationReasonTextInputPlaceholder: 'Oyun molanızı neden iptal etmek istediğinizi yazın',
  cancellationReasonRequiredErrorMessage: 'Bir neden girin.',
  requestCancellationButton: 'İptal talebi gönder',
  playingBreakCancellationSuccessMessage: 'Oyun molasını iptal talebiniz gönderildi.',
  playingBreakUserOptionReasonType: {
    other: { optionLabel: 'Diğer', informationMessage: '' },
    discontent: {
      optionLabel: 'Memnun değilim',
      informationMessage:
        'Gelişmemize yardımcı olun. Müşteri hizmetleriyle iletişime geçip ne düşündüğünüzü söyleyin: görüşünüzü dikkate alıyoruz.',
    },
    unfair: {
      optionLabel: 'Adil bir kazanma şansım yok',
      informationMessage:
        'Yerel şans oyunları yasasına tam olarak uyuyoruz, her yıl denetleniyoruz ve adil oyunu garanti ediyoruz. Sorularınız varsa müşteri hizmetleriyle iletişime geçin.',
    },
    feelingUnwell: {
      optionLabel: 'Kendimi iyi hissetmiyorum',
      informationMessage:
        'Ara sıra mola vermek iyidir. Oyun eğlenceli kalmalı. Konuşmak isterseniz müşteri hizmetleriyle iletişime geçin ve yardım merkezimizdeki sorumlu oyun bölümüne bakın.',
    },
    prevention: {
      optionLabel: 'Önlem olarak mola vermek istiyorum',
      informationMessage:
        'Her zaman sorumlu bir şekilde bahis yapın. Limitlerinizi düşürmeyi de düşünün. Sorularınız varsa müşteri hizmetleriyle iletişime geçin.',
    },
    inactive: {
      optionLabel: 'Artık oynamıyorum',
      informationMessage: 'İstediğiniz zaman geri dönüp profilinizi yeniden etkinleştirebilirsiniz.',
    },
    competitor: {
      optionLabel: 'Başka bir siteyi tercih ediyorum',
      informationMessage: 'Bunu bize söylediğiniz için teşekkür ederiz.',
    },
  },
  playingBreakCancellationStatus: {
    none: {
      title: 'Oyun molasındasınız',
      description: 'Şu zamana kadar oynayamazsınız: <0>{{date}}, saat {{time}}</0>.',
    },
    requested: {
      title: 'İptal talep edildi',
      description:
        'Oyun molanızın iptalini talep ettiniz. Yanıtımızı bekleyin. O zamana kadar molanız sürer. Molanızın bitişi: <0>{{date}}, saat {{time}}</0>.',
    },
    approved: {
      title: 'İptal onaylandı',
      description:
        'Talebiniz onaylandı ama oyun molanızın kaldırılmasından önce bir bekleme süresi var. Molanızın kaldırılacağı zaman: <0>{{date}}, saat {{time}}</0>.',
    },
    declined: {
      title: 'İptal reddedildi',
      description:
        'Oyun molasını iptal talebiniz reddedildi. Şu zamana kadar oynayamazsınız: <0>{{date}}, saat {{time}}</0>.',
    },
  },
  notAllowedToCancelReasonType: {
    none: 'Yok',
    noActivePlayingBreak: 'İptal edilecek aktif bir oyun molası yok.',
    durationShorterThanRegulatorThreshold: 'Bu oyun molası 6 aydan kısa olduğu için iptal edilemez.',
    nonCancellableReason: 'Bu tür bir oyun molası iptal edilemez.',
  },
  notAllowedToCancelReason: { noteTitle: 'Dikkat:' },
}
