export const userNotificationType = {
  voucherAwarded: {
    title: '您获得了一张代金券',
    descriptionWithExpiration: '您的 {{amount}} 代金券已备好。请在 {{expirationDate}} 前使用代码 {{code}}。',
    descriptionWithoutExpiration: '您的 {{amount}} 代金券已备好。请使用代码 {{code}}。',
  },
  wonOperatorJackpot: {
    title: '您赢得了大奖！',
    description: '恭喜！您在 {{jackpotName}}（{{operatorJackpotType}}）中赢得了 {{amount}}。',
  },
  userLimitUpdateRequestUpdateApproved: {
    title: '限额已更改',
    description: '您新的{{type}}现已生效：{{value}}',
    descriptionWithPeriod: '您新的{{period}}{{type}}现已生效：{{value}}',
  },
  userLimitUpdateRequestCancelApproved: {
    title: '限额已解除',
    description: '您的{{type}}已解除。',
    descriptionWithPeriod: '您的{{period}}{{type}}已解除。',
  },
  userLimitUpdateRequestUpdateDeclined: {
    title: '限额更改被拒绝',
    description: '您更改{{type}}的申请被拒绝。当前限额不变。',
    descriptionWithPeriod: '您更改{{period}}{{type}}的申请被拒绝。当前限额不变。',
  },
  userLimitUpdateRequestCancelDeclined: {
    title: '限额解除被拒绝',
    description: '您解除{{type}}的申请被拒绝。该限额继续有效。',
    descriptionWithPeriod: '您解除{{period}}{{type}}的申请被拒绝。该限额继续有效。',
  },
  userLimitSetToDefault: {
    title: '限额已设为默认值',
    description: '现适用默认的{{type}}：{{value}}',
    descriptionWithPeriod: '现适用默认的{{period}}{{type}}：{{value}}',
  },
  fenrookTournamentPrizeAwarded: {
    title: '您赢得了锦标赛奖品',
    monetaryPrizeDescription:
      '您在 {{tournamentName}} 中获得第 {{tournamentRank}} 名，赢得 {{winAmountWithdrawable}}。',
    nonMonetaryPrizeDescription:
      '您在 {{tournamentName}} 中获得第 {{tournamentRank}} 名，赢得以下奖品： {{nonMonetaryPrize}}。',
    monetaryAndNonMonetaryPrizeDescription:
      '您在 {{tournamentName}} 中获得第 {{tournamentRank}} 名，赢得 {{winAmountWithdrawable}} 和以下奖品： {{nonMonetaryPrize}}。',
  },
  multiplierTournamentPrizeAwarded: {
    title: '您赢得了锦标赛奖品',
    monetaryPrizeDescription:
      '您在 {{tournamentName}} 中获得第 {{tournamentRank}} 名，赢得 {{winAmountWithdrawable}}。',
    inKindPrizeDescription: '您在 {{tournamentName}} 中获得第 {{tournamentRank}} 名，赢得以下奖品： {{inKindPrize}}。',
    monetaryAndInKindPrizeDescription:
      '您在 {{tournamentName}} 中获得第 {{tournamentRank}} 名，赢得 {{winAmountWithdrawable}} 和以下奖品： {{inKindPrize}}。',
  },
  loyaltyShopItemPurchaseKeyAwarded: {
    title: '您解锁了一件商品',
    descriptionWithExpiration: '在 {{expiryDate}} 前，您可以在 {{loyaltyshopName}} 购买 {{itemTitle}}。',
    descriptionWithoutExpiration: '您现在可以在 {{loyaltyshopName}} 购买 {{itemTitle}}。',
  },
  vaultTokensAwarded: {
    title: '送您 {{moneyVaultTokensName, capitalize}}',
    description: '您获得了 {{amount}} {{moneyVaultTokensName}}。快用来试着打开金库。',
  },
  loyaltyPointsAwarded: {
    spendablePointsTitle: '您获得了 {{loyaltySpendablePointsName}}',
    spendablePointsDescription_one:
      '您获得了 {{spendableAmount}} {{loyaltySpendablePointName}}，可在 {{loyaltyshopName}} 使用。',
    spendablePointsDescription_other:
      '您获得了 {{spendableAmount}} {{loyaltySpendablePointsName}}，可在 {{loyaltyshopName}} 使用。',
    statusPointsTitle: '您获得了 {{loyaltyStatusPointsName}}',
    statusPointsDescription_one: '您获得了 {{statusAmount}} {{loyaltyStatusPointName}}。',
    statusPointsDescription_other: '您获得了 {{statusAmount}} {{loyaltyStatusPointsName}}。',
    spendableAndStatusPointsTitle: '您获得了 {{loyaltySpendablePointsName}} 和 {{loyaltyStatusPointsName}}',
    spendableAndStatusPointsDescription_one:
      '您获得了 {{spendableAmount}} {{loyaltySpendablePointName}}（可在 {{loyaltyshopName}} 使用）和 {{statusAmount}} {{loyaltyStatusPointsName}}。',
    spendableAndStatusPointsDescription_other:
      '您获得了 {{spendableAmount}} {{loyaltySpendablePointsName}}（可在 {{loyaltyshopName}} 使用）和 {{statusAmount}} {{loyaltyStatusPointsName}}。',
  },
  financialVerificationApproved: {
    title: '财务验证已通过',
    description: '您的财务验证已通过。',
    descriptionWithNetDepositLimit: '您的财务验证已通过。您的净存款限额现为 {{netDepositLimitValue}}。',
  },
  financialVerificationDeclined: {
    title: '财务验证被拒绝',
    description: '您的财务验证被拒绝。原因：{{reason}}',
  },
  boosterPackMissionEnrolled: {
    titleWithAutoEnroll: '您的 {{missionFeatureName}} 已开始',
    titleWithoutAutoEnroll: '新的 {{missionFeatureName}} 等您参加',
    descriptionWithAutoEnroll: '您正在参加 {{missionName}}。请在 {{expiryDate}} 前完成。',
    descriptionWithAutoEnrollWithoutExpiryDate: '您正在参加 {{missionName}}。',
    descriptionWithoutAutoEnroll: '开始 {{missionName}}，并在 {{expiryDate}} 前完成。',
    descriptionWithoutAutoEnrollWithoutExpiryDate: '您现在可以开始 {{missionName}}。',
  },
  boosterPackMissionTierReached: {
    title: '您的 {{missionFeatureName}} 已升至新级别',
    titleLastTier: '您已完成 {{missionFeatureName}}',
    description: '您在 {{missionName}} 中升至新级别。请在 {{expiryDate}} 前领取奖励。',
    descriptionLastTier: '您已达到 {{missionName}} 的最后一级。请在 {{expiryDate}} 前领取奖励。',
    descriptionWithoutExpiration: '您在 {{missionName}} 中的奖励可以领取了。',
    descriptionWithAutoClaimReward: '您已达到 {{missionName}} 的最后一级。奖励已存入您的账户。',
  },
  boosterPackMissionOrdinalTierReached: {
    title: '您完成了 {{missionFeatureName}} 的一个步骤',
    description: '请在 {{expiryDate}} 前领取 {{missionName}} 这一步骤的奖励。',
    descriptionWithoutExpiration: '{{missionName}} 这一步骤的奖励可以领取了。',
    descriptionWithAutoClaimReward: '{{missionName}} 这一步骤的奖励已存入您的账户。',
  },
  boosterPackAwarded: {
    title: '您获得了新的 {{boosterPackFeatureName}}',
    description: '请在 {{expiryDate}} 前打开 {{boosterPackName}}。',
  },
  depositBonusAwarded: {
    title: '您获得了存款红利',
    description: '{{name}}：存款额外获得 {{percentage}}，最高 {{limit}}。有效期至 {{expiryDate}}。',
  },
  playthroughBonusAwarded: {
    title: '您获得了红利',
    description: '{{name}}： {{amount}} 红利，流水要求 {{playthrough}}x。有效期至 {{expiryDate}}。',
  },
  actionBundleAwarded: {
    title: '送您 {{actionBundleName, capitalize}}',
    description: '您获得了 {{name}}。可选奖励数量： {{maximumClaimableActions}}。',
    descriptionWithExpiration:
      '您获得了 {{name}}。可选奖励数量： {{maximumClaimableActions}}。有效期至 {{expirationDate}}。',
  },
  registrationActionBundleAwarded: {
    title: '欢迎！您的 {{actionBundleName}} 已备好',
    description: '打开您的 {{actionBundleName}}。可选奖励数量： {{maximumClaimableActions}}。',
    descriptionWithExpiration:
      '请在 {{expirationDate}} 前打开您的 {{actionBundleName}}。可选奖励数量： {{maximumClaimableActions}}。',
  },
  kSANetDepositLimitApproved: {
    title: '净存款限额已更改',
    description: '您新的{{period}}净存款限额已生效： {{value}}。',
  },
  kSANetDepositLimitDeclined: {
    title: '净存款限额更改被拒绝',
    description: '您更改{{period}}净存款限额的申请被拒绝。当前限额不变。',
  },
  sportsBonusAwarded: {
    title: '您获得了 {{sportBonusType}}',
    description: '{{bonusCampaignName}}：您的 {{sportBonusType}} 有效期至 {{expirationDate}}。',
  },
  sportsBonusReadyToBeClaimed: {
    title: '{{bonusCampaignName}} 可以领取了',
    description: '前往体育优惠领取 {{bonusCampaignName}}。',
  },
  sportsBoostedAccountAwarded: {
    title: '您获得了新的 {{sportsBoostedAccountName}}',
    description: '您的 {{sportsBoostedAccountName}} 有效期至 {{expirationDate}}。',
  },
  sportsBoostedAccountReadyToBeClaimed: {
    title: '您的 {{sportsBoostedAccountName}} 可以领取了',
    description: '前往体育优惠领取您的 {{sportsBoostedAccountName}}。',
  },
  paymentCredentialDocumentDeclined: {
    title: '文件被拒绝',
    description: {
      creditCard: '我们无法接受您的信用卡文件。原因：{{reason}}',
      bankAccount: '我们无法接受您的银行账户文件。原因：{{reason}}',
      skrill: '我们无法接受您的 Skrill 账户文件。原因：{{reason}}',
      neteller: '我们无法接受您的 Neteller 账户文件。原因：{{reason}}',
      payPal: '我们无法接受您的 PayPal 账户文件。原因：{{reason}}',
      paysafeCard: '我们无法接受您的 Paysafecard 账户文件。原因：{{reason}}',
      rapidTransfer: '我们无法接受您的 Rapid Transfer 账户文件。原因：{{reason}}',
      default: '我们无法接受您的支付信息文件。原因：{{reason}}',
    },
  },
  balanceLimitReached: {
    title: '已达到余额上限',
    description: '您已达到余额上限。超出上限的金额会自动提款到您的银行账户。',
    descriptionBlocksPlay: '您的余额超过了余额上限。请申请提款，然后继续游戏。',
  },
  boostAwarded: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} 您的 {{boostFeatureName}} 已生效',
        description: '在 {{endDate}} 前，{{boostName}} 会将您的奖金提升 {{multiplierPercentage}}。',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} 您获得了新的 {{boostFeatureName}}',
        description: '在 {{expiryDate}} 前激活 {{boostName}}，可将您的奖金提升 {{multiplierPercentage}}。',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} 您获得了新的 {{boostFeatureName}}',
        description: '从 {{startDate}} 至 {{endDate}}，{{boostName}} 会将您的奖金提升 {{multiplierPercentage}}。',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} 您获得了新的 {{boostFeatureName}}',
        description: '从 {{startDate}} 至 {{endDate}}，{{boostName}} 会将您的奖金提升 {{multiplierPercentage}}。',
      },
    },
  },
  boostPaidOut: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} 您的 {{boostFeatureName}} 已派发',
        description: '{{boostName}} 已派发 {{amount}}。',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} 您的 {{boostFeatureName}} 已派发',
        description: '{{boostName}} 已派发 {{amount}}。',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} 您的 {{boostFeatureName}} 已派发',
        description: '{{boostName}} 已派发 {{amount}}。',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} 您的 {{boostFeatureName}} 已派发',
        description: '{{boostName}} 已派发 {{amount}}。',
      },
    },
  },
  boostPaidOutWithReward: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} 您的 {{boostFeatureName}} 已派发',
        description: '{{boostName}} 已派发 {{amount}}，并送出额外奖励： {{rewardActionName}}。',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} 您的 {{boostFeatureName}} 已派发',
        description: '{{boostName}} 已派发 {{amount}}，并送出额外奖励： {{rewardActionName}}。',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} 您的 {{boostFeatureName}} 已派发',
        description: '{{boostName}} 已派发 {{amount}}，并送出额外奖励： {{rewardActionName}}。',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} 您的 {{boostFeatureName}} 已派发',
        description: '{{boostName}} 已派发 {{amount}}，并送出额外奖励： {{rewardActionName}}。',
      },
    },
  },
  cashbackAwarded: {
    cashbackType: {
      immediate: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} 已生效',
        description: '您的 {{cashbackType}} 已生效，持续 {{duration}}。您可以在 {{cashbacksFeatureName}} 中查看进展。',
      },
      selfActivated: {
        title: '{{cashbackEmoji}} 送您 {{cashbackType, capitalize}}',
        description: '请在 {{expiryDate}} 前激活您的 {{cashbackType}}。',
      },
      fixedTime: {
        title: '{{cashbackEmoji}} 送您 {{cashbackType, capitalize}}',
        description:
          '您的 {{cashbackType}} 从 {{startDate}} 开始，持续 {{duration}}。您可以在 {{cashbacksFeatureName}} 中查看进展。',
      },
      cronBased: {
        title: '{{cashbackEmoji}} 送您 {{cashbackType, capitalize}}',
        description:
          '您的 {{cashbackType}} 从 {{startDate}} 开始，持续 {{duration}}。您可以在 {{cashbacksFeatureName}} 中查看进展。',
      },
    },
  },
  cashbackPaidOut: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} 已派发',
        description: '您的 {{cashbackType}} 已派发 {{amount}} 现金。详情请见 {{cashbacksFeatureName}}。',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} 已派发',
        description: '您的 {{cashbackType}} 已派发 {{amount}} 代金券。详情请见 {{cashbacksFeatureName}}。',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} 已派发',
        description: '您的 {{cashbackType}} 已派发 {{amount}} 红利。详情请见 {{cashbacksFeatureName}}。',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} 已派发',
        description: '您的 {{cashbackType}} 已派发 {{amount}}。详情请见 {{cashbacksFeatureName}}。',
      },
    },
  },
  cashbackPaidOutWithReward: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} 已派发',
        description:
          '您的 {{cashbackType}} 已派发 {{amount}} 现金，并送出额外奖励： {{rewardActionName}}。详情请见 {{cashbacksFeatureName}}。',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} 已派发',
        description:
          '您的 {{cashbackType}} 已派发 {{amount}} 代金券，并送出额外奖励： {{rewardActionName}}。详情请见 {{cashbacksFeatureName}}。',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} 已派发',
        description:
          '您的 {{cashbackType}} 已派发 {{amount}} 红利，并送出额外奖励： {{rewardActionName}}。详情请见 {{cashbacksFeatureName}}。',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} 已派发',
        description:
          '您的 {{cashbackType}} 已派发 {{amount}}，并送出额外奖励： {{rewardActionName}}。详情请见 {{cashbacksFeatureName}}。',
      },
    },
  },
  freeSpinsAwarded: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: '您获得了 {{freeSpinsName}}',
        description: '倒计时结束前可不限次数旋转，每次旋转 {{stakePerSpin}}。有效期至 {{expirationDate}}。',
      },
      flexibleFreeSpins: {
        title: '您获得了 {{freeSpinsName}}',
        description: '您的 {{freeSpinsName}} 预算为 {{totalValue}}。有效期至 {{expirationDate}}。',
      },
      freeChips: {
        title: '您获得了 {{freeSpinsTypeFreeChips}}',
        description: '您的 {{freeSpinsTypeFreeChips}} 每个价值 {{stakePerSpin}}。有效期至 {{expirationDate}}。',
      },
      freeSpins: {
        title: '您获得了 {{freeSpinsName}}',
        description: '您的 {{freeSpinsName}} 每次价值 {{stakePerSpin}}。有效期至 {{expirationDate}}。',
      },
      freeSpinsBonusRounds: {
        title: '您获得了 {{freeSpinsTypeBonusRounds}}',
        description: '您的 {{freeSpinsTypeBonusRounds}} 投注额为 {{stakePerSpin}}。有效期至 {{expirationDate}}。',
      },
    },
  },
  freeSpinsReadyToBeClaimed: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: '您的 {{freeSpinsName}} 可以领取了',
        description:
          '请在 {{expirationDate}} 前领取您的 {{freeSpinsName}}，倒计时结束前可不限次数旋转，每次旋转 {{stakePerSpin}}。',
      },
      flexibleFreeSpins: {
        title: '您的 {{freeSpinsName}} 可以领取了',
        description: '请在 {{expirationDate}} 前领取您的 {{freeSpinsName}}，预算为 {{totalValue}}。',
      },
      freeChips: {
        title: '您的 {{freeSpinsTypeFreeChips}} 可以领取了',
        description: '请在 {{expirationDate}} 前领取您的 {{freeSpinsTypeFreeChips}}，每个价值 {{stakePerSpin}}。',
      },
      freeSpins: {
        title: '您的 {{freeSpinsName}} 可以领取了',
        description: '请在 {{expirationDate}} 前领取您的 {{freeSpinsName}}，每次价值 {{stakePerSpin}}。',
      },
      freeSpinsBonusRounds: {
        title: '您的 {{freeSpinsTypeBonusRounds}} 可以领取了',
        description: '请在 {{expirationDate}} 前领取您的 {{freeSpinsTypeBonusRounds}}，投注额为 {{stakePerSpin}}。',
      },
    },
  },
  userIdentityVerificationNeeded: {
    regulator: {
      kSA: {
        title: '验证您的身份',
        description: '荷兰博彩监管机构要求我们验证您的身份。请立即验证，然后继续游戏。',
      },
      bGC: {
        title: '验证您的身份',
        description: '法律要求我们验证您的身份。请立即验证，然后继续游戏。',
      },
    },
  },
  financialVerificationAwaitingApproval: {
    title: '已收到财务验证文件',
    description: '我们正在审核您的财务文件。有结果后会通知您。',
  },
  financialVerificationExternallyProcessedAwaitingApproval: {
    title: '财务验证进行中',
    description: '您的财务文件正在核查中。有结果后会通知您。',
  },
  riskFreeBetAwarded: {
    title: '您获得了一次未中退还投注额的投注',
    description: '请投注：如果没有赢，我们会退还您的投注额。',
  },
  userVerificationNeeded: {
    title: '需要验证',
    description: '我们需要验证您的信息。请在“验证”中上传所需文件。',
  },
  identityDocumentDeclined: {
    title: '身份证件被拒绝',
    description: '我们无法接受您的身份证件。请重新验证身份。',
  },
  domicileDocumentDeclined: {
    title: '地址证明被拒绝',
    description: '我们无法接受您的地址证明。请上传其他文件。',
  },
  bankAccountDocumentDeclined: {
    title: '银行账户文件被拒绝',
    description: '我们无法接受您的银行账户文件。请上传其他文件。',
  },
  userRegistrationCompleted: {
    title: '欢迎！',
    description: '您已完成注册。祝您玩得开心，并始终负责任地博彩。',
  },
  regulatoryChanges1June2019: {
    title: '2019 年 6 月 1 日起的博彩新规',
    description: '在线博彩规定已于 2019 年 6 月 1 日更改。如有疑问，请联系客服。',
  },
  yearlyPasswordChangeReminder: {
    title: '该换新密码了',
    description: '您已有一年没有更改密码。为保障账户安全，请更改密码。',
  },
  availablePromotionAwarded: {
    title: '有新优惠',
    description: '一项新优惠已添加到您的账户。',
  },
  claimablePromotionAwarded: {
    title: '有新优惠可领取',
    description: '一项新优惠正等着您。存款即可领取。',
  },
  financialVerificationRequired: {
    title: '需要财务验证',
    description: '我们需要验证您的财务状况。请在“验证”中上传您的文件。',
  },
  addictionCategoryChanged: {
    title: '我们注意到您的博彩行为有变化',
    description: '博彩应该是一种乐趣。请查看您的限额；如有需要，请暂停博彩。',
  },
  maxLimitSet: {
    title: '已设置最高限额',
    description: '您的限额现有最高值。您不能设置超过该值的限额。',
  },
  maxLimitExpired: {
    title: '最高限额已结束',
    description: '您限额的最高值已不再适用。请查看您的限额是否仍然合适。',
  },
  actionTriggerTriggered: {
    title: '您获得了奖励',
    description: '一项新奖励已添加到您的账户。',
  },
  voluntaryPgsiTest: {
    title: '您的博彩习惯如何？',
    description: '请在我们的网站上完成 PGSI 自测，了解您的情况。自测为自愿参加。',
  },
  automaticWithdrawalInitFailed: {
    title: '自动提款失败',
    description: '我们无法提取超出您余额上限的金额。请您自行申请提款。',
  },
  continuedAddictionRiskDetected: {
    title: '我们担心您的博彩行为',
    description: '您的博彩行为仍有赌博问题的迹象。请暂停博彩，或联系客服：我们随时愿意帮助您。',
  },
  queuedPlaythroughBonusAutoActivated: {
    title: '您的下一个红利已激活',
    description: '您队列中的下一个红利已激活。',
  },
  queuedPlaythroughBonusExpired: {
    title: '一个红利已过期',
    description: '您队列中的一个红利已过期，不能再使用。',
  },
  netLossThresholdExceeded: {
    title: '您正处于博彩暂停期',
    description_one: '您的亏损已超过为保护您而设的限额。为期 {{playingBreakDays}} 天的博彩暂停期已开始。',
    description_other: '您的亏损已超过为保护您而设的限额。为期 {{playingBreakDays}} 天的博彩暂停期已开始。',
  },
  fenrookTournamentTicketAwarded: {
    title: '您获得了一张锦标赛门票',
    description: '使用门票即可参加锦标赛。',
  },
}
