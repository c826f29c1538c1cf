export const userNotificationType = {
  voucherAwarded: {
    title: 'Bạn nhận được voucher',
    descriptionWithExpiration: 'Voucher {{amount}} của bạn đã sẵn sàng. Hãy dùng mã {{code}} trước {{expirationDate}}.',
    descriptionWithoutExpiration: 'Voucher {{amount}} của bạn đã sẵn sàng. Hãy dùng mã {{code}}.',
  },
  wonOperatorJackpot: {
    title: 'Bạn đã trúng giải độc đắc!',
    description: 'Chúc mừng! Bạn đã trúng {{amount}} từ giải {{jackpotName}} ({{operatorJackpotType}}).',
  },
  userLimitUpdateRequestUpdateApproved: {
    title: 'Đã thay đổi giới hạn',
    description: 'Đã áp dụng {{type}} mới {{value}} cho tài khoản của bạn.',
    descriptionWithPeriod: 'Đã áp dụng {{type}} {{period}} mới {{value}} cho tài khoản của bạn.',
  },
  userLimitUpdateRequestCancelApproved: {
    title: 'Đã gỡ bỏ giới hạn',
    description: 'Đã gỡ bỏ {{type}} của bạn.',
    descriptionWithPeriod: 'Đã gỡ bỏ {{type}} {{period}} của bạn.',
  },
  userLimitUpdateRequestUpdateDeclined: {
    title: 'Yêu cầu đổi giới hạn bị từ chối',
    description: 'Yêu cầu thay đổi {{type}} của bạn đã bị từ chối. Giới hạn hiện tại của bạn không thay đổi.',
    descriptionWithPeriod:
      'Yêu cầu thay đổi {{type}} {{period}} của bạn đã bị từ chối. Giới hạn hiện tại của bạn không thay đổi.',
  },
  userLimitUpdateRequestCancelDeclined: {
    title: 'Yêu cầu gỡ bỏ giới hạn bị từ chối',
    description: 'Yêu cầu gỡ bỏ {{type}} của bạn đã bị từ chối. Giới hạn này vẫn có hiệu lực.',
    descriptionWithPeriod: 'Yêu cầu gỡ bỏ {{type}} {{period}} của bạn đã bị từ chối. Giới hạn này vẫn có hiệu lực.',
  },
  userLimitSetToDefault: {
    title: 'Đã đặt giới hạn mặc định',
    description: 'Từ nay, {{type}} mặc định {{value}} được áp dụng cho tài khoản của bạn.',
    descriptionWithPeriod: 'Từ nay, {{type}} {{period}} mặc định {{value}} được áp dụng cho tài khoản của bạn.',
  },
  fenrookTournamentPrizeAwarded: {
    title: 'Bạn có giải thưởng từ giải đấu',
    monetaryPrizeDescription:
      'Bạn xếp thứ {{tournamentRank}} trong giải đấu {{tournamentName}} và thắng {{winAmountWithdrawable}}.',
    nonMonetaryPrizeDescription:
      'Bạn xếp thứ {{tournamentRank}} trong giải đấu {{tournamentName}} và thắng giải thưởng: {{nonMonetaryPrize}}.',
    monetaryAndNonMonetaryPrizeDescription:
      'Bạn xếp thứ {{tournamentRank}} trong giải đấu {{tournamentName}} và thắng {{winAmountWithdrawable}} cùng giải thưởng: {{nonMonetaryPrize}}.',
  },
  multiplierTournamentPrizeAwarded: {
    title: 'Bạn có giải thưởng từ giải đấu',
    monetaryPrizeDescription:
      'Bạn xếp thứ {{tournamentRank}} trong giải đấu {{tournamentName}} và thắng {{winAmountWithdrawable}}.',
    inKindPrizeDescription:
      'Bạn xếp thứ {{tournamentRank}} trong giải đấu {{tournamentName}} và thắng giải thưởng: {{inKindPrize}}.',
    monetaryAndInKindPrizeDescription:
      'Bạn xếp thứ {{tournamentRank}} trong giải đấu {{tournamentName}} và thắng {{winAmountWithdrawable}} cùng giải thưởng: {{inKindPrize}}.',
  },
  loyaltyShopItemPurchaseKeyAwarded: {
    title: 'Bạn đã mở khóa một sản phẩm',
    descriptionWithExpiration: 'Bạn có thể mua {{itemTitle}} trong {{loyaltyshopName}} đến {{expiryDate}}.',
    descriptionWithoutExpiration: 'Giờ bạn có thể mua {{itemTitle}} trong {{loyaltyshopName}}.',
  },
  vaultTokensAwarded: {
    title: '{{moneyVaultTokensName, capitalize}} cho bạn',
    description: 'Bạn nhận được {{amount}} {{moneyVaultTokensName}}. Hãy dùng để thử mở một két tiền.',
  },
  loyaltyPointsAwarded: {
    spendablePointsTitle: 'Bạn đã kiếm được {{loyaltySpendablePointsName}}',
    spendablePointsDescription_one:
      'Bạn nhận được {{spendableAmount}} {{loyaltySpendablePointName}}. Hãy dùng trong {{loyaltyshopName}}.',
    spendablePointsDescription_other:
      'Bạn nhận được {{spendableAmount}} {{loyaltySpendablePointsName}}. Hãy dùng trong {{loyaltyshopName}}.',
    statusPointsTitle: 'Bạn đã kiếm được {{loyaltyStatusPointsName}}',
    statusPointsDescription_one: 'Bạn nhận được {{statusAmount}} {{loyaltyStatusPointName}}.',
    statusPointsDescription_other: 'Bạn nhận được {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsTitle: 'Bạn đã kiếm được {{loyaltySpendablePointsName}} và {{loyaltyStatusPointsName}}',
    spendableAndStatusPointsDescription_one:
      'Bạn nhận được {{spendableAmount}} {{loyaltySpendablePointName}} để dùng trong {{loyaltyshopName}} và {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsDescription_other:
      'Bạn nhận được {{spendableAmount}} {{loyaltySpendablePointsName}} để dùng trong {{loyaltyshopName}} và {{statusAmount}} {{loyaltyStatusPointsName}}.',
  },
  financialVerificationApproved: {
    title: 'Đã phê duyệt xác minh tài chính',
    description: 'Xác minh tài chính của bạn đã được phê duyệt.',
    descriptionWithNetDepositLimit:
      'Xác minh tài chính của bạn đã được phê duyệt. Giới hạn nạp ròng của bạn hiện là {{netDepositLimitValue}}.',
  },
  financialVerificationDeclined: {
    title: 'Xác minh tài chính bị từ chối',
    description: 'Xác minh tài chính của bạn đã bị từ chối. Lý do: {{reason}}',
  },
  boosterPackMissionEnrolled: {
    titleWithAutoEnroll: 'Đã bắt đầu {{missionFeatureName}} của bạn',
    titleWithoutAutoEnroll: 'Bạn có {{missionFeatureName}} mới',
    descriptionWithAutoEnroll: 'Bạn đang tham gia {{missionName}}. Hãy hoàn thành trước {{expiryDate}}.',
    descriptionWithAutoEnrollWithoutExpiryDate: 'Bạn đang tham gia {{missionName}}.',
    descriptionWithoutAutoEnroll: 'Hãy bắt đầu {{missionName}} và hoàn thành trước {{expiryDate}}.',
    descriptionWithoutAutoEnrollWithoutExpiryDate: 'Giờ bạn có thể bắt đầu {{missionName}}.',
  },
  boosterPackMissionTierReached: {
    title: 'Bạn đã lên cấp mới trong {{missionFeatureName}}',
    titleLastTier: 'Bạn đã hoàn thành {{missionFeatureName}}',
    description: 'Bạn đã lên cấp mới trong {{missionName}}. Hãy nhận phần thưởng trước {{expiryDate}}.',
    descriptionLastTier: 'Bạn đã lên cấp cuối cùng của {{missionName}}. Hãy nhận phần thưởng trước {{expiryDate}}.',
    descriptionWithoutExpiration: 'Phần thưởng của {{missionName}} đang chờ bạn nhận.',
    descriptionWithAutoClaimReward:
      'Bạn đã lên cấp cuối cùng của {{missionName}}. Phần thưởng đã được thêm vào tài khoản của bạn.',
  },
  boosterPackMissionOrdinalTierReached: {
    title: 'Bạn đã hoàn thành một bước của {{missionFeatureName}}',
    description: 'Hãy nhận phần thưởng cho bước này của {{missionName}} trước {{expiryDate}}.',
    descriptionWithoutExpiration: 'Phần thưởng cho bước này của {{missionName}} đang chờ bạn nhận.',
    descriptionWithAutoClaimReward: 'Phần thưởng cho bước này của {{missionName}} đã được thêm vào tài khoản của bạn.',
  },
  boosterPackAwarded: {
    title: 'Bạn nhận được {{boosterPackFeatureName}} mới',
    description: 'Hãy mở {{boosterPackName}} trước {{expiryDate}}.',
  },
  depositBonusAwarded: {
    title: 'Bạn nhận được thưởng nạp tiền',
    description:
      '{{name}}: nhận thêm {{percentage}} số tiền bạn nạp, tối đa {{limit}}. Có hiệu lực đến {{expiryDate}}.',
  },
  playthroughBonusAwarded: {
    title: 'Bạn nhận được tiền thưởng',
    description:
      '{{name}}: {{amount}} tiền thưởng với yêu cầu vòng cược {{playthrough}}x. Có hiệu lực đến {{expiryDate}}.',
  },
  actionBundleAwarded: {
    title: '{{actionBundleName, capitalize}} cho bạn',
    description: 'Bạn nhận được {{name}}. Số phần thưởng bạn được chọn: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Bạn nhận được {{name}}. Số phần thưởng bạn được chọn: {{maximumClaimableActions}}. Có hiệu lực đến {{expirationDate}}.',
  },
  registrationActionBundleAwarded: {
    title: 'Chào mừng bạn! Bạn có {{actionBundleName}}',
    description: 'Hãy mở {{actionBundleName}} của bạn. Số phần thưởng bạn được chọn: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Hãy mở {{actionBundleName}} của bạn trước {{expirationDate}}. Số phần thưởng bạn được chọn: {{maximumClaimableActions}}.',
  },
  kSANetDepositLimitApproved: {
    title: 'Đã thay đổi giới hạn nạp ròng',
    description: 'Đã áp dụng giới hạn nạp ròng {{period}} mới {{value}} cho tài khoản của bạn.',
  },
  kSANetDepositLimitDeclined: {
    title: 'Yêu cầu đổi giới hạn nạp ròng bị từ chối',
    description:
      'Yêu cầu thay đổi giới hạn nạp ròng {{period}} của bạn đã bị từ chối. Giới hạn hiện tại của bạn không thay đổi.',
  },
  sportsBonusAwarded: {
    title: 'Bạn nhận được {{sportBonusType}}',
    description: '{{bonusCampaignName}}: {{sportBonusType}} của bạn có hiệu lực đến {{expirationDate}}.',
  },
  sportsBonusReadyToBeClaimed: {
    title: '{{bonusCampaignName}} đang chờ bạn nhận',
    description: 'Hãy vào mục khuyến mãi thể thao để nhận {{bonusCampaignName}}.',
  },
  sportsBoostedAccountAwarded: {
    title: 'Bạn nhận được {{sportsBoostedAccountName}} mới',
    description: 'Bạn có thể dùng {{sportsBoostedAccountName}} đến {{expirationDate}}.',
  },
  sportsBoostedAccountReadyToBeClaimed: {
    title: 'Bạn có {{sportsBoostedAccountName}} đang chờ nhận',
    description: 'Hãy vào mục khuyến mãi thể thao để nhận {{sportsBoostedAccountName}} của bạn.',
  },
  paymentCredentialDocumentDeclined: {
    title: 'Tài liệu bị từ chối',
    description: {
      creditCard: 'Chúng tôi không thể chấp nhận tài liệu cho thẻ tín dụng của bạn. Lý do: {{reason}}',
      bankAccount: 'Chúng tôi không thể chấp nhận tài liệu cho tài khoản ngân hàng của bạn. Lý do: {{reason}}',
      skrill: 'Chúng tôi không thể chấp nhận tài liệu cho tài khoản Skrill của bạn. Lý do: {{reason}}',
      neteller: 'Chúng tôi không thể chấp nhận tài liệu cho tài khoản Neteller của bạn. Lý do: {{reason}}',
      payPal: 'Chúng tôi không thể chấp nhận tài liệu cho tài khoản PayPal của bạn. Lý do: {{reason}}',
      paysafeCard: 'Chúng tôi không thể chấp nhận tài liệu cho tài khoản Paysafecard của bạn. Lý do: {{reason}}',
      rapidTransfer: 'Chúng tôi không thể chấp nhận tài liệu cho tài khoản Rapid Transfer của bạn. Lý do: {{reason}}',
      default: 'Chúng tôi không thể chấp nhận tài liệu cho thông tin thanh toán của bạn. Lý do: {{reason}}',
    },
  },
  balanceLimitReached: {
    title: 'Đã đạt giới hạn số dư',
    description:
      'Bạn đã đạt giới hạn số dư. Phần tiền vượt giới hạn sẽ được tự động rút về tài khoản ngân hàng của bạn.',
    descriptionBlocksPlay: 'Số dư của bạn vượt quá giới hạn số dư. Vui lòng yêu cầu rút tiền để chơi tiếp.',
  },
  boostAwarded: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Đã kích hoạt {{boostFeatureName}} của bạn',
        description: '{{boostName}} tăng thêm {{multiplierPercentage}} tiền thắng của bạn đến {{endDate}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Bạn nhận được {{boostFeatureName}} mới',
        description:
          'Hãy kích hoạt {{boostName}} trước {{expiryDate}} để tăng thêm {{multiplierPercentage}} tiền thắng của bạn.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Bạn nhận được {{boostFeatureName}} mới',
        description:
          '{{boostName}} tăng thêm {{multiplierPercentage}} tiền thắng của bạn từ {{startDate}} đến {{endDate}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Bạn nhận được {{boostFeatureName}} mới',
        description:
          '{{boostName}} tăng thêm {{multiplierPercentage}} tiền thắng của bạn từ {{startDate}} đến {{endDate}}.',
      },
    },
  },
  boostPaidOut: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Đã trả thưởng {{boostFeatureName}} của bạn',
        description: '{{boostName}} đã trả thưởng {{amount}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Đã trả thưởng {{boostFeatureName}} của bạn',
        description: '{{boostName}} đã trả thưởng {{amount}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Đã trả thưởng {{boostFeatureName}} của bạn',
        description: '{{boostName}} đã trả thưởng {{amount}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Đã trả thưởng {{boostFeatureName}} của bạn',
        description: '{{boostName}} đã trả thưởng {{amount}}.',
      },
    },
  },
  boostPaidOutWithReward: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Đã trả thưởng {{boostFeatureName}} của bạn',
        description: '{{boostName}} đã trả thưởng {{amount}} và một phần thưởng thêm: {{rewardActionName}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Đã trả thưởng {{boostFeatureName}} của bạn',
        description: '{{boostName}} đã trả thưởng {{amount}} và một phần thưởng thêm: {{rewardActionName}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Đã trả thưởng {{boostFeatureName}} của bạn',
        description: '{{boostName}} đã trả thưởng {{amount}} và một phần thưởng thêm: {{rewardActionName}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Đã trả thưởng {{boostFeatureName}} của bạn',
        description: '{{boostName}} đã trả thưởng {{amount}} và một phần thưởng thêm: {{rewardActionName}}.',
      },
    },
  },
  cashbackAwarded: {
    cashbackType: {
      immediate: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} đã có hiệu lực',
        description: 'Bạn có {{cashbackType}} trong {{duration}}. Hãy theo dõi tại mục {{cashbacksFeatureName}}.',
      },
      selfActivated: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} cho bạn',
        description: 'Hãy kích hoạt {{cashbackType}} của bạn trước {{expiryDate}}.',
      },
      fixedTime: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} cho bạn',
        description:
          'Bạn có {{cashbackType}} từ {{startDate}}, kéo dài {{duration}}. Hãy theo dõi tại mục {{cashbacksFeatureName}}.',
      },
      cronBased: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} cho bạn',
        description:
          'Bạn có {{cashbackType}} từ {{startDate}}, kéo dài {{duration}}. Hãy theo dõi tại mục {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOut: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} đã được trả',
        description:
          'Bạn nhận được {{amount}} tiền thật từ {{cashbackType}}. Hãy xem chi tiết tại mục {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} đã được trả',
        description:
          'Bạn nhận được voucher {{amount}} từ {{cashbackType}}. Hãy xem chi tiết tại mục {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} đã được trả',
        description:
          'Bạn nhận được {{amount}} tiền thưởng từ {{cashbackType}}. Hãy xem chi tiết tại mục {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} đã được trả',
        description: 'Bạn nhận được {{amount}} từ {{cashbackType}}. Hãy xem chi tiết tại mục {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOutWithReward: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} đã được trả',
        description:
          'Bạn nhận được {{amount}} tiền thật từ {{cashbackType}} và một phần thưởng thêm: {{rewardActionName}}. Hãy xem chi tiết tại mục {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} đã được trả',
        description:
          'Bạn nhận được voucher {{amount}} từ {{cashbackType}} và một phần thưởng thêm: {{rewardActionName}}. Hãy xem chi tiết tại mục {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} đã được trả',
        description:
          'Bạn nhận được {{amount}} tiền thưởng từ {{cashbackType}} và một phần thưởng thêm: {{rewardActionName}}. Hãy xem chi tiết tại mục {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} đã được trả',
        description:
          'Bạn nhận được {{amount}} từ {{cashbackType}} và một phần thưởng thêm: {{rewardActionName}}. Hãy xem chi tiết tại mục {{cashbacksFeatureName}}.',
      },
    },
  },
  freeSpinsAwarded: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Bạn nhận được {{freeSpinsName}}',
        description:
          'Bạn được quay không giới hạn với {{stakePerSpin}} mỗi lượt cho đến khi hết giờ. Có hiệu lực đến {{expirationDate}}.',
      },
      flexibleFreeSpins: {
        title: 'Bạn nhận được {{freeSpinsName}}',
        description: 'Bạn có ngân sách {{totalValue}} cho {{freeSpinsName}}. Có hiệu lực đến {{expirationDate}}.',
      },
      freeChips: {
        title: 'Bạn nhận được {{freeSpinsTypeFreeChips}}',
        description:
          'Giá trị của {{freeSpinsTypeFreeChips}}: {{stakePerSpin}} mỗi chip. Có hiệu lực đến {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Bạn nhận được {{freeSpinsName}}',
        description: 'Giá trị của {{freeSpinsName}}: {{stakePerSpin}} mỗi lượt. Có hiệu lực đến {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Bạn nhận được {{freeSpinsTypeBonusRounds}}',
        description:
          'Hãy chơi {{freeSpinsTypeBonusRounds}} với tiền cược {{stakePerSpin}}. Có hiệu lực đến {{expirationDate}}.',
      },
    },
  },
  freeSpinsReadyToBeClaimed: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Bạn có {{freeSpinsName}} đang chờ nhận',
        description:
          'Hãy nhận {{freeSpinsName}} trước {{expirationDate}} và quay với {{stakePerSpin}} mỗi lượt cho đến khi hết giờ.',
      },
      flexibleFreeSpins: {
        title: 'Bạn có {{freeSpinsName}} đang chờ nhận',
        description: 'Hãy nhận {{freeSpinsName}} với ngân sách {{totalValue}} trước {{expirationDate}}.',
      },
      freeChips: {
        title: 'Bạn có {{freeSpinsTypeFreeChips}} đang chờ nhận',
        description: 'Hãy nhận {{freeSpinsTypeFreeChips}} trị giá {{stakePerSpin}} mỗi chip trước {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Bạn có {{freeSpinsName}} đang chờ nhận',
        description: 'Hãy nhận {{freeSpinsName}} trị giá {{stakePerSpin}} mỗi lượt trước {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Bạn có {{freeSpinsTypeBonusRounds}} đang chờ nhận',
        description: 'Hãy nhận {{freeSpinsTypeBonusRounds}} với tiền cược {{stakePerSpin}} trước {{expirationDate}}.',
      },
    },
  },
  userIdentityVerificationNeeded: {
    regulator: {
      kSA: {
        title: 'Xác minh danh tính của bạn',
        description:
          'Cơ quan quản lý cờ bạc Hà Lan yêu cầu chúng tôi xác minh danh tính của bạn. Vui lòng xác minh ngay để chơi tiếp.',
      },
      bGC: {
        title: 'Xác minh danh tính của bạn',
        description: 'Theo luật, chúng tôi phải xác minh danh tính của bạn. Vui lòng xác minh ngay để chơi tiếp.',
      },
    },
  },
  financialVerificationAwaitingApproval: {
    title: 'Đã nhận tài liệu xác minh tài chính',
    description: 'Chúng tôi đang xem xét tài liệu tài chính của bạn và sẽ thông báo khi có quyết định.',
  },
  financialVerificationExternallyProcessedAwaitingApproval: {
    title: 'Đang xác minh tài chính',
    description: 'Tài liệu tài chính của bạn đang được kiểm tra. Chúng tôi sẽ thông báo khi có quyết định.',
  },
  riskFreeBetAwarded: {
    title: 'Bạn nhận được cược hoàn tiền khi thua',
    description: 'Hãy đặt cược: nếu thua, bạn được trả lại tiền cược.',
  },
  userVerificationNeeded: {
    title: 'Cần xác minh',
    description:
      'Chúng tôi cần xác minh thông tin của bạn. Vui lòng tải lên các tài liệu được yêu cầu ở mục “Xác minh”.',
  },
  identityDocumentDeclined: {
    title: 'Giấy tờ tùy thân bị từ chối',
    description: 'Chúng tôi không thể chấp nhận giấy tờ tùy thân của bạn. Vui lòng xác minh lại danh tính.',
  },
  domicileDocumentDeclined: {
    title: 'Giấy tờ cư trú bị từ chối',
    description: 'Chúng tôi không thể chấp nhận giấy tờ chứng minh nơi cư trú của bạn. Vui lòng tải lên tài liệu khác.',
  },
  bankAccountDocumentDeclined: {
    title: 'Tài liệu tài khoản ngân hàng bị từ chối',
    description:
      'Chúng tôi không thể chấp nhận tài liệu cho tài khoản ngân hàng của bạn. Vui lòng tải lên tài liệu khác.',
  },
  userRegistrationCompleted: {
    title: 'Chào mừng bạn!',
    description: 'Bạn đã đăng ký xong. Chúc bạn chơi vui và hãy luôn chơi có trách nhiệm.',
  },
  regulatoryChanges1June2019: {
    title: 'Quy định cờ bạc mới từ ngày 1/6/2019',
    description:
      'Quy định về cờ bạc trực tuyến đã thay đổi từ ngày 1 tháng 6 năm 2019. Nếu có thắc mắc, vui lòng liên hệ bộ phận hỗ trợ.',
  },
  yearlyPasswordChangeReminder: {
    title: 'Đã đến lúc đổi mật khẩu',
    description: 'Bạn chưa đổi mật khẩu trong một năm qua. Hãy đổi mật khẩu để giữ an toàn cho tài khoản.',
  },
  availablePromotionAwarded: {
    title: 'Có khuyến mãi mới',
    description: 'Một khuyến mãi mới đã được thêm vào tài khoản của bạn.',
  },
  claimablePromotionAwarded: {
    title: 'Có khuyến mãi mới chờ nhận',
    description: 'Một khuyến mãi mới đang chờ bạn. Hãy nạp tiền để nhận.',
  },
  financialVerificationRequired: {
    title: 'Cần xác minh tài chính',
    description: 'Chúng tôi cần xác minh tình hình tài chính của bạn. Vui lòng tải tài liệu lên ở mục “Xác minh”.',
  },
  addictionCategoryChanged: {
    title: 'Cách chơi của bạn đã thay đổi',
    description:
      'Cá cược chỉ nên là hình thức giải trí. Hãy xem lại các giới hạn của bạn hoặc tạm nghỉ chơi nếu bạn thấy cần.',
  },
  maxLimitSet: {
    title: 'Đã đặt mức giới hạn tối đa',
    description: 'Giới hạn của bạn hiện có mức tối đa. Bạn không thể đặt giới hạn cao hơn mức này.',
  },
  maxLimitExpired: {
    title: 'Mức giới hạn tối đa đã hết hiệu lực',
    description:
      'Mức tối đa áp dụng cho giới hạn của bạn đã hết hiệu lực. Hãy kiểm tra xem giới hạn của bạn còn phù hợp hay không.',
  },
  actionTriggerTriggered: {
    title: 'Bạn nhận được phần thưởng',
    description: 'Một phần thưởng mới đã được thêm vào tài khoản của bạn.',
  },
  voluntaryPgsiTest: {
    title: 'Tự đánh giá cách chơi của bạn',
    description:
      'Hãy làm bài tự đánh giá PGSI trên trang web của chúng tôi để biết tình trạng của mình. Bài này không bắt buộc.',
  },
  automaticWithdrawalInitFailed: {
    title: 'Rút tiền tự động không thành công',
    description: 'Chúng tôi không thể rút phần tiền vượt giới hạn số dư của bạn. Vui lòng tự yêu cầu rút tiền.',
  },
  continuedAddictionRiskDetected: {
    title: 'Chúng tôi lo ngại về cách chơi của bạn',
    description:
      'Cách chơi của bạn vẫn cho thấy dấu hiệu bạn gặp vấn đề với cờ bạc. Hãy tạm nghỉ chơi hoặc liên hệ bộ phận hỗ trợ: chúng tôi luôn sẵn sàng giúp bạn.',
  },
  queuedPlaythroughBonusAutoActivated: {
    title: 'Đã kích hoạt tiền thưởng tiếp theo',
    description: 'Khoản tiền thưởng tiếp theo trong hàng chờ của bạn đã được kích hoạt.',
  },
  queuedPlaythroughBonusExpired: {
    title: 'Một khoản tiền thưởng đã hết hạn',
    description: 'Một khoản tiền thưởng trong hàng chờ của bạn đã hết hạn và không còn dùng được.',
  },
  netLossThresholdExceeded: {
    title: 'Bạn đang trong kỳ tạm nghỉ chơi',
    description_one:
      'Số tiền thua của bạn đã vượt mức được đặt ra để bảo vệ bạn. Kỳ tạm nghỉ chơi {{playingBreakDays}} ngày của bạn đã bắt đầu.',
    description_other:
      'Số tiền thua của bạn đã vượt mức được đặt ra để bảo vệ bạn. Kỳ tạm nghỉ chơi {{playingBreakDays}} ngày của bạn đã bắt đầu.',
  },
  fenrookTournamentTicketAwarded: {
    title: 'Bạn nhận được vé giải đấu',
    description: 'Hãy dùng vé để tham gia một giải đấu.',
  },
}
