export const userNotificationType = {
  voucherAwarded: {
    title: 'Yeni bir hediye çekiniz var',
    descriptionWithExpiration:
      '{{amount}} tutarındaki hediye çekiniz hazır. {{code}} kodunu {{expirationDate}} tarihinden önce kullanın.',
    descriptionWithoutExpiration: '{{amount}} tutarındaki hediye çekiniz hazır. {{code}} kodunu kullanın.',
  },
  wonOperatorJackpot: {
    title: 'Jackpot kazandınız!',
    description: 'Tebrikler! {{jackpotName}} ({{operatorJackpotType}}) size {{amount}} kazandırdı.',
  },
  userLimitUpdateRequestUpdateApproved: {
    title: 'Limit değiştirildi',
    description: 'Hesabınızda artık yeni {{value}} {{type}} geçerli.',
    descriptionWithPeriod: 'Hesabınızda artık yeni {{value}} {{period}} {{type}} geçerli.',
  },
  userLimitUpdateRequestCancelApproved: {
    title: 'Limit kaldırıldı',
    description: 'Hesabınızdaki {{type}} kaldırıldı.',
    descriptionWithPeriod: 'Hesabınızdaki {{period}} {{type}} kaldırıldı.',
  },
  userLimitUpdateRequestUpdateDeclined: {
    title: 'Limit değişikliği reddedildi',
    description: 'Hesabınızdaki {{type}} için değişiklik talebiniz reddedildi. Mevcut limitiniz değişmedi.',
    descriptionWithPeriod:
      'Hesabınızdaki {{period}} {{type}} için değişiklik talebiniz reddedildi. Mevcut limitiniz değişmedi.',
  },
  userLimitUpdateRequestCancelDeclined: {
    title: 'Limitin kaldırılması reddedildi',
    description: 'Hesabınızdaki {{type}} için kaldırma talebiniz reddedildi. Limit geçerli kalacak.',
    descriptionWithPeriod:
      'Hesabınızdaki {{period}} {{type}} için kaldırma talebiniz reddedildi. Limit geçerli kalacak.',
  },
  userLimitSetToDefault: {
    title: 'Varsayılan limite dönüldü',
    description: 'Hesabınızda artık varsayılan {{value}} {{type}} geçerli.',
    descriptionWithPeriod: 'Hesabınızda artık varsayılan {{value}} {{period}} {{type}} geçerli.',
  },
  fenrookTournamentPrizeAwarded: {
    title: 'Turnuva ödülü kazandınız',
    monetaryPrizeDescription:
      '{{tournamentName}} turnuvasını {{tournamentRank}}. sırada tamamladınız ve {{winAmountWithdrawable}} kazandınız.',
    nonMonetaryPrizeDescription:
      '{{tournamentName}} turnuvasını {{tournamentRank}}. sırada tamamladınız ve şu ödülü kazandınız: {{nonMonetaryPrize}}.',
    monetaryAndNonMonetaryPrizeDescription:
      '{{tournamentName}} turnuvasını {{tournamentRank}}. sırada tamamladınız, {{winAmountWithdrawable}} ve şu ödülü kazandınız: {{nonMonetaryPrize}}.',
  },
  multiplierTournamentPrizeAwarded: {
    title: 'Turnuva ödülü kazandınız',
    monetaryPrizeDescription:
      '{{tournamentName}} turnuvasını {{tournamentRank}}. sırada tamamladınız ve {{winAmountWithdrawable}} kazandınız.',
    inKindPrizeDescription:
      '{{tournamentName}} turnuvasını {{tournamentRank}}. sırada tamamladınız ve şu ödülü kazandınız: {{inKindPrize}}.',
    monetaryAndInKindPrizeDescription:
      '{{tournamentName}} turnuvasını {{tournamentRank}}. sırada tamamladınız, {{winAmountWithdrawable}} ve şu ödülü kazandınız: {{inKindPrize}}.',
  },
  loyaltyShopItemPurchaseKeyAwarded: {
    title: 'Bir mağaza ürününün kilidi açıldı',
    descriptionWithExpiration:
      '{{itemTitle}} ürününü {{expiryDate}} tarihine kadar {{loyaltyshopName}} mağazasından alabilirsiniz.',
    descriptionWithoutExpiration: '{{itemTitle}} ürününü artık {{loyaltyshopName}} mağazasından alabilirsiniz.',
  },
  vaultTokensAwarded: {
    title: '{{moneyVaultTokensName, capitalize}} sizi bekliyor',
    description: 'Hesabınıza {{amount}} {{moneyVaultTokensName}} eklendi. Bir kasayı açmayı denemek için kullanın.',
  },
  loyaltyPointsAwarded: {
    spendablePointsTitle: 'Yeni {{loyaltySpendablePointsName}} kazandınız',
    spendablePointsDescription_one:
      'Hesabınıza {{spendableAmount}} {{loyaltySpendablePointName}} eklendi. {{loyaltyshopName}} mağazasında harcayabilirsiniz.',
    spendablePointsDescription_other:
      'Hesabınıza {{spendableAmount}} {{loyaltySpendablePointsName}} eklendi. {{loyaltyshopName}} mağazasında harcayabilirsiniz.',
    statusPointsTitle: 'Yeni {{loyaltyStatusPointsName}} kazandınız',
    statusPointsDescription_one: 'Hesabınıza {{statusAmount}} {{loyaltyStatusPointName}} eklendi.',
    statusPointsDescription_other: 'Hesabınıza {{statusAmount}} {{loyaltyStatusPointsName}} eklendi.',
    spendableAndStatusPointsTitle: 'Yeni {{loyaltySpendablePointsName}} ve {{loyaltyStatusPointsName}} kazandınız',
    spendableAndStatusPointsDescription_one:
      'Hesabınıza {{loyaltyshopName}} mağazasında harcayabileceğiniz {{spendableAmount}} {{loyaltySpendablePointName}} ve {{statusAmount}} {{loyaltyStatusPointsName}} eklendi.',
    spendableAndStatusPointsDescription_other:
      'Hesabınıza {{loyaltyshopName}} mağazasında harcayabileceğiniz {{spendableAmount}} {{loyaltySpendablePointsName}} ve {{statusAmount}} {{loyaltyStatusPointsName}} eklendi.',
  },
  financialVerificationApproved: {
    title: 'Mali doğrulama onaylandı',
    description: 'Mali doğrulamanız onaylandı.',
    descriptionWithNetDepositLimit:
      'Mali doğrulamanız onaylandı. Net para yatırma limitiniz artık {{netDepositLimitValue}}.',
  },
  financialVerificationDeclined: {
    title: 'Mali doğrulama reddedildi',
    description: 'Mali doğrulamanız reddedildi. Neden: {{reason}}',
  },
  boosterPackMissionEnrolled: {
    titleWithAutoEnroll: 'Yeni {{missionFeatureName}} başladı',
    titleWithoutAutoEnroll: 'Yeni bir {{missionFeatureName}} sizi bekliyor',
    descriptionWithAutoEnroll: '{{missionName}} başladı. {{expiryDate}} tarihinden önce tamamlayın.',
    descriptionWithAutoEnrollWithoutExpiryDate: '{{missionName}} başladı ve siz de katılıyorsunuz.',
    descriptionWithoutAutoEnroll:
      '{{missionName}} sizi bekliyor. Başlatın ve {{expiryDate}} tarihinden önce tamamlayın.',
    descriptionWithoutAutoEnrollWithoutExpiryDate: '{{missionName}} sizi bekliyor. Hemen başlatabilirsiniz.',
  },
  boosterPackMissionTierReached: {
    title: 'Yeni bir seviyeye ulaştınız: {{missionFeatureName}}',
    titleLastTier: '{{missionFeatureName}} tamamlandı',
    description:
      '{{missionName}} görevinde yeni bir seviyeye ulaştınız. Ödülünüzü {{expiryDate}} tarihinden önce alın.',
    descriptionLastTier:
      '{{missionName}} görevinde son seviyeye ulaştınız. Ödülünüzü {{expiryDate}} tarihinden önce alın.',
    descriptionWithoutExpiration: '{{missionName}} görevinden kazandığınız ödül alınmaya hazır.',
    descriptionWithAutoClaimReward: '{{missionName}} görevinde son seviyeye ulaştınız. Ödülünüz hesabınıza eklendi.',
  },
  boosterPackMissionOrdinalTierReached: {
    title: 'Bir adımı tamamladınız: {{missionFeatureName}}',
    description: '{{missionName}} görevinin bu adımındaki ödülünüzü {{expiryDate}} tarihinden önce alın.',
    descriptionWithoutExpiration: '{{missionName}} görevinin bu adımındaki ödülünüz alınmaya hazır.',
    descriptionWithAutoClaimReward: '{{missionName}} görevinin bu adımındaki ödülünüz hesabınıza eklendi.',
  },
  boosterPackAwarded: {
    title: 'Yeni bir {{boosterPackFeatureName}} kazandınız',
    description: '{{boosterPackName}} sizi bekliyor. {{expiryDate}} tarihinden önce açın.',
  },
  depositBonusAwarded: {
    title: 'Yeni bir para yatırma bonusunuz var',
    description:
      '{{name}}: yatırdığınız tutara {{percentage}} ekstra, en fazla {{limit}}. {{expiryDate}} tarihine kadar geçerli.',
  },
  playthroughBonusAwarded: {
    title: 'Yeni bir bonusunuz var',
    description: '{{name}}: {{playthrough}}x çevrim şartıyla {{amount}} bonus. {{expiryDate}} tarihine kadar geçerli.',
  },
  actionBundleAwarded: {
    title: '{{actionBundleName, capitalize}} sizi bekliyor',
    description: '{{name}} hesabınıza eklendi. Seçebileceğiniz ödül sayısı: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      '{{name}} hesabınıza eklendi. Seçebileceğiniz ödül sayısı: {{maximumClaimableActions}}. {{expirationDate}} tarihine kadar geçerli.',
  },
  registrationActionBundleAwarded: {
    title: 'Hoş geldiniz! Yeni {{actionBundleName}} hazır',
    description: '{{actionBundleName}} sizi bekliyor. Seçebileceğiniz ödül sayısı: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      '{{actionBundleName}} sizi bekliyor. {{expirationDate}} tarihinden önce açın. Seçebileceğiniz ödül sayısı: {{maximumClaimableActions}}.',
  },
  kSANetDepositLimitApproved: {
    title: 'Net para yatırma limiti değiştirildi',
    description: 'Hesabınızda artık yeni {{value}} {{period}} net para yatırma limiti geçerli.',
  },
  kSANetDepositLimitDeclined: {
    title: 'Net para yatırma limiti değişikliği reddedildi',
    description:
      'Hesabınızdaki {{period}} net para yatırma limiti için değişiklik talebiniz reddedildi. Mevcut limitiniz değişmedi.',
  },
  sportsBonusAwarded: {
    title: 'Yeni bir {{sportBonusType}} kazandınız',
    description: '{{bonusCampaignName}}: yeni {{sportBonusType}} {{expirationDate}} tarihine kadar geçerli.',
  },
  sportsBonusReadyToBeClaimed: {
    title: '{{bonusCampaignName}} alınmaya hazır',
    description: '{{bonusCampaignName}} için spor promosyonlarınıza gidin.',
  },
  sportsBoostedAccountAwarded: {
    title: 'Yeni bir {{sportsBoostedAccountName}} kazandınız',
    description: 'Yeni {{sportsBoostedAccountName}} {{expirationDate}} tarihine kadar geçerli.',
  },
  sportsBoostedAccountReadyToBeClaimed: {
    title: '{{sportsBoostedAccountName}} alınmaya hazır',
    description: '{{sportsBoostedAccountName}} için spor promosyonlarınıza gidin.',
  },
  paymentCredentialDocumentDeclined: {
    title: 'Belge reddedildi',
    description: {
      creditCard: 'Kredi kartınızın belgesini kabul edemedik. Neden: {{reason}}',
      bankAccount: 'Banka hesabınızın belgesini kabul edemedik. Neden: {{reason}}',
      skrill: 'Skrill hesabınızın belgesini kabul edemedik. Neden: {{reason}}',
      neteller: 'Neteller hesabınızın belgesini kabul edemedik. Neden: {{reason}}',
      payPal: 'PayPal hesabınızın belgesini kabul edemedik. Neden: {{reason}}',
      paysafeCard: 'Paysafecard hesabınızın belgesini kabul edemedik. Neden: {{reason}}',
      rapidTransfer: 'Rapid Transfer hesabınızın belgesini kabul edemedik. Neden: {{reason}}',
      default: 'Ödeme bilgilerinizin belgesini kabul edemedik. Neden: {{reason}}',
    },
  },
  balanceLimitReached: {
    title: 'Bakiye limitine ulaşıldı',
    description: 'Bakiye limitinize ulaştınız. Bu limiti aşan para otomatik olarak banka hesabınıza çekilir.',
    descriptionBlocksPlay:
      'Bakiyeniz bakiye limitinizin üzerinde. Oynamaya devam etmek için para çekme talebinde bulunun.',
  },
  boostAwarded: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Yeni {{boostFeatureName}} aktif',
        description: '{{boostName}}, {{endDate}} tarihine kadar kazançlarınızı {{multiplierPercentage}} artırır.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Yeni bir {{boostFeatureName}} kazandınız',
        description:
          '{{boostName}}, {{expiryDate}} tarihinden önce etkinleştirilirse kazançlarınızı {{multiplierPercentage}} artırır.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Yeni bir {{boostFeatureName}} kazandınız',
        description:
          '{{boostName}}, {{startDate}} ile {{endDate}} arasında kazançlarınızı {{multiplierPercentage}} artırır.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Yeni bir {{boostFeatureName}} kazandınız',
        description:
          '{{boostName}}, {{startDate}} ile {{endDate}} arasında kazançlarınızı {{multiplierPercentage}} artırır.',
      },
    },
  },
  boostPaidOut: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ödemeniz yapıldı',
        description: '{{boostName}} size {{amount}} kazandırdı.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ödemeniz yapıldı',
        description: '{{boostName}} size {{amount}} kazandırdı.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ödemeniz yapıldı',
        description: '{{boostName}} size {{amount}} kazandırdı.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ödemeniz yapıldı',
        description: '{{boostName}} size {{amount}} kazandırdı.',
      },
    },
  },
  boostPaidOutWithReward: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ödemeniz yapıldı',
        description: '{{boostName}} size {{amount}} ve bir ek ödül kazandırdı: {{rewardActionName}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ödemeniz yapıldı',
        description: '{{boostName}} size {{amount}} ve bir ek ödül kazandırdı: {{rewardActionName}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ödemeniz yapıldı',
        description: '{{boostName}} size {{amount}} ve bir ek ödül kazandırdı: {{rewardActionName}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ödemeniz yapıldı',
        description: '{{boostName}} size {{amount}} ve bir ek ödül kazandırdı: {{rewardActionName}}.',
      },
    },
  },
  cashbackAwarded: {
    cashbackType: {
      immediate: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} aktif',
        description:
          'Yeni {{cashbackType}} {{duration}} boyunca aktif. {{cashbacksFeatureName}} bölümünden takip edebilirsiniz.',
      },
      selfActivated: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} sizi bekliyor',
        description: 'Yeni {{cashbackType}} sizi bekliyor. {{expiryDate}} tarihinden önce etkinleştirin.',
      },
      fixedTime: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} sizi bekliyor',
        description:
          'Yeni {{cashbackType}} {{startDate}} tarihinde başlar ve {{duration}} sürer. {{cashbacksFeatureName}} bölümünden takip edebilirsiniz.',
      },
      cronBased: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} sizi bekliyor',
        description:
          'Yeni {{cashbackType}} {{startDate}} tarihinde başlar ve {{duration}} sürer. {{cashbacksFeatureName}} bölümünden takip edebilirsiniz.',
      },
    },
  },
  cashbackPaidOut: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} ödemeniz yapıldı',
        description:
          'Hesabınıza {{cashbackType}} olarak {{amount}} nakit eklendi. Ayrıntılar {{cashbacksFeatureName}} bölümünde.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} ödemeniz yapıldı',
        description:
          'Hesabınıza {{cashbackType}} olarak {{amount}} tutarında hediye çeki eklendi. Ayrıntılar {{cashbacksFeatureName}} bölümünde.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} ödemeniz yapıldı',
        description:
          'Hesabınıza {{cashbackType}} olarak {{amount}} bonus eklendi. Ayrıntılar {{cashbacksFeatureName}} bölümünde.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} ödemeniz yapıldı',
        description:
          'Hesabınıza {{cashbackType}} olarak {{amount}} eklendi. Ayrıntılar {{cashbacksFeatureName}} bölümünde.',
      },
    },
  },
  cashbackPaidOutWithReward: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} ödemeniz yapıldı',
        description:
          'Hesabınıza {{cashbackType}} olarak {{amount}} nakit ve bir ek ödül eklendi: {{rewardActionName}}. Ayrıntılar {{cashbacksFeatureName}} bölümünde.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} ödemeniz yapıldı',
        description:
          'Hesabınıza {{cashbackType}} olarak {{amount}} tutarında hediye çeki ve bir ek ödül eklendi: {{rewardActionName}}. Ayrıntılar {{cashbacksFeatureName}} bölümünde.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} ödemeniz yapıldı',
        description:
          'Hesabınıza {{cashbackType}} olarak {{amount}} bonus ve bir ek ödül eklendi: {{rewardActionName}}. Ayrıntılar {{cashbacksFeatureName}} bölümünde.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} ödemeniz yapıldı',
        description:
          'Hesabınıza {{cashbackType}} olarak {{amount}} ve bir ek ödül eklendi: {{rewardActionName}}. Ayrıntılar {{cashbacksFeatureName}} bölümünde.',
      },
    },
  },
  freeSpinsAwarded: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Yeni {{freeSpinsName}} kazandınız',
        description:
          'Geri sayım bitene kadar dönüş başına {{stakePerSpin}} ile dilediğiniz kadar çevirin. {{expirationDate}} tarihine kadar geçerli.',
      },
      flexibleFreeSpins: {
        title: 'Yeni {{freeSpinsName}} kazandınız',
        description: '{{freeSpinsName}} için {{totalValue}} bütçeniz var. {{expirationDate}} tarihine kadar geçerli.',
      },
      freeChips: {
        title: 'Yeni {{freeSpinsTypeFreeChips}} kazandınız',
        description:
          '{{freeSpinsTypeFreeChips}} hesabınızda, her biri {{stakePerSpin}} değerinde. {{expirationDate}} tarihine kadar geçerli.',
      },
      freeSpins: {
        title: 'Yeni {{freeSpinsName}} kazandınız',
        description:
          '{{freeSpinsName}} hesabınızda, her biri {{stakePerSpin}} değerinde. {{expirationDate}} tarihine kadar geçerli.',
      },
      freeSpinsBonusRounds: {
        title: 'Yeni {{freeSpinsTypeBonusRounds}} kazandınız',
        description:
          '{{freeSpinsTypeBonusRounds}} {{stakePerSpin}} bahisle oynanır. {{expirationDate}} tarihine kadar geçerli.',
      },
    },
  },
  freeSpinsReadyToBeClaimed: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: '{{freeSpinsName}} alınmaya hazır',
        description:
          '{{freeSpinsName}} sizi bekliyor. {{expirationDate}} tarihinden önce alın ve geri sayım bitene kadar dönüş başına {{stakePerSpin}} ile çevirin.',
      },
      flexibleFreeSpins: {
        title: '{{freeSpinsName}} alınmaya hazır',
        description: '{{totalValue}} bütçeli {{freeSpinsName}} sizi bekliyor. {{expirationDate}} tarihinden önce alın.',
      },
      freeChips: {
        title: '{{freeSpinsTypeFreeChips}} alınmaya hazır',
        description:
          'Her biri {{stakePerSpin}} değerinde {{freeSpinsTypeFreeChips}} sizi bekliyor. {{expirationDate}} tarihinden önce alın.',
      },
      freeSpins: {
        title: '{{freeSpinsName}} alınmaya hazır',
        description:
          'Her biri {{stakePerSpin}} değerinde {{freeSpinsName}} sizi bekliyor. {{expirationDate}} tarihinden önce alın.',
      },
      freeSpinsBonusRounds: {
        title: '{{freeSpinsTypeBonusRounds}} alınmaya hazır',
        description:
          '{{stakePerSpin}} bahisli {{freeSpinsTypeBonusRounds}} sizi bekliyor. {{expirationDate}} tarihinden önce alın.',
      },
    },
  },
  userIdentityVerificationNeeded: {
    regulator: {
      kSA: {
        title: 'Kimliğinizi doğrulayın',
        description:
          'Hollanda şans oyunları düzenleyici kurumu kimliğinizi doğrulamamızı zorunlu kılıyor. Oynamaya devam etmek için şimdi doğrulayın.',
      },
      bGC: {
        title: 'Kimliğinizi doğrulayın',
        description: 'Kimliğinizi doğrulamamız yasal bir zorunluluktur. Oynamaya devam etmek için şimdi doğrulayın.',
      },
    },
  },
  financialVerificationAwaitingApproval: {
    title: 'Mali doğrulama belgeleri alındı',
    description: 'Mali belgelerinizi inceliyoruz. Karar verdiğimizde size haber vereceğiz.',
  },
  financialVerificationExternallyProcessedAwaitingApproval: {
    title: 'Mali doğrulama sürüyor',
    description: 'Mali belgeleriniz kontrol ediliyor. Karar verildiğinde size haber vereceğiz.',
  },
  riskFreeBetAwarded: {
    title: 'Yeni bir kayıpta iadeli bahsiniz var',
    description: 'Bahsinizi yapın: kaybederseniz bahis tutarınızı geri alırsınız.',
  },
  userVerificationNeeded: {
    title: 'Doğrulama gerekli',
    description: 'Bilgilerinizi doğrulamamız gerekiyor. İstediğimiz belgeleri doğrulamalar bölümünden yükleyin.',
  },
  identityDocumentDeclined: {
    title: 'Kimlik belgesi reddedildi',
    description: 'Kimlik belgenizi kabul edemedik. Kimliğinizi tekrar doğrulayın.',
  },
  domicileDocumentDeclined: {
    title: 'İkametgâh belgesi reddedildi',
    description: 'İkametgâh belgenizi kabul edemedik. Başka bir belge yükleyin.',
  },
  bankAccountDocumentDeclined: {
    title: 'Banka hesabı belgesi reddedildi',
    description: 'Banka hesabınızın belgesini kabul edemedik. Başka bir belge yükleyin.',
  },
  userRegistrationCompleted: {
    title: 'Hoş geldiniz!',
    description: 'Kaydınız tamamlandı. İyi eğlenceler, her zaman sorumlu oynayın.',
  },
  regulatoryChanges1June2019: {
    title: "1 Haziran 2019'dan itibaren yeni oyun kuralları",
    description:
      "Çevrim içi şans oyunları kuralları 1 Haziran 2019'da değişti. Sorularınız varsa müşteri hizmetleriyle iletişime geçin.",
  },
  yearlyPasswordChangeReminder: {
    title: 'Yeni bir şifre zamanı',
    description: 'Şifrenizi bir yıldır değiştirmediniz. Hesabınızın güvenliği için değiştirin.',
  },
  availablePromotionAwarded: {
    title: 'Yeni bir promosyon var',
    description: 'Hesabınıza yeni bir promosyon eklendi.',
  },
  claimablePromotionAwarded: {
    title: 'Alabileceğiniz yeni bir promosyon var',
    description: 'Yeni bir promosyon sizi bekliyor. Almak için para yatırın.',
  },
  financialVerificationRequired: {
    title: 'Mali doğrulama gerekli',
    description: 'Mali durumunuzu doğrulamamız gerekiyor. Belgelerinizi doğrulamalar bölümünden yükleyin.',
  },
  addictionCategoryChanged: {
    title: 'Oyun alışkanlığınızda bir değişiklik fark ettik',
    description: 'Oyun eğlenceli kalmalı. Limitlerinize göz atın veya gerekirse oyun molası verin.',
  },
  maxLimitSet: {
    title: 'Üst sınır belirlendi',
    description: 'Limitiniz için artık bir üst sınır geçerli. Bunun üzerinde bir limit belirleyemezsiniz.',
  },
  maxLimitExpired: {
    title: 'Üst sınır sona erdi',
    description: 'Limitiniz için geçerli olan üst sınır sona erdi. Limitinizin size hâlâ uygun olup olmadığına bakın.',
  },
  actionTriggerTriggered: {
    title: 'Yeni bir ödülünüz var',
    description: 'Hesabınıza yeni bir ödül eklendi.',
  },
  voluntaryPgsiTest: {
    title: 'Nasıl oynuyorsunuz?',
    description: 'Durumunuzu görmek için web sitemizdeki PGSI öz değerlendirme testini yapın. Katılım isteğe bağlıdır.',
  },
  automaticWithdrawalInitFailed: {
    title: 'Otomatik para çekme başarısız',
    description: 'Bakiye limitinizi aşan tutarı çekemedik. Kendiniz para çekme talebinde bulunun.',
  },
  continuedAddictionRiskDetected: {
    title: 'Oyun alışkanlığınız bizi endişelendiriyor',
    description:
      'Oynama şekliniz hâlâ kumar sorunu belirtileri gösteriyor. Oyun molası verin veya müşteri hizmetleriyle iletişime geçin: yardım etmek için buradayız.',
  },
  queuedPlaythroughBonusAutoActivated: {
    title: 'Sıradaki bonusunuz aktif',
    description: 'Sıranızdaki bir sonraki bonus etkinleştirildi.',
  },
  queuedPlaythroughBonusExpired: {
    title: 'Bir bonusun süresi doldu',
    description: 'Sıranızdaki bir bonusun süresi doldu, artık kullanılamaz.',
  },
  netLossThresholdExceeded: {
    title: 'Oyun molasındasınız',
    description_one:
      'Kayıplarınız sizi korumak için konulan bir sınırı aştı. {{playingBreakDays}} günlük oyun molanız başladı.',
    description_other:
      'Kayıplarınız sizi korumak için konulan bir sınırı aştı. {{playingBreakDays}} günlük oyun molanız başladı.',
  },
  fenrookTournamentTicketAwarded: {
    title: 'Yeni bir turnuva biletiniz var',
    description: 'Biletinizle bir turnuvaya katılabilirsiniz.',
  },
}
