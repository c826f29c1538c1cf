export const userNotificationType = {
  voucherAwarded: {
    title: 'คุณได้รับวอเชอร์',
    descriptionWithExpiration: 'วอเชอร์ {{amount}} ของคุณพร้อมแล้ว ใช้รหัส {{code}} ก่อน {{expirationDate}}',
    descriptionWithoutExpiration: 'วอเชอร์ {{amount}} ของคุณพร้อมแล้ว ใช้รหัส {{code}}',
  },
  wonOperatorJackpot: {
    title: 'แจ็กพอตแตก คุณชนะ!',
    description: 'ยินดีด้วย! คุณได้รับ {{amount}} จาก {{jackpotName}} ({{operatorJackpotType}})',
  },
  userLimitUpdateRequestUpdateApproved: {
    title: 'เปลี่ยนขีดจำกัดแล้ว',
    description: '{{type}} ใหม่ของคุณที่มีผลแล้ว: {{value}}',
    descriptionWithPeriod: '{{type}} {{period}} ใหม่ของคุณที่มีผลแล้ว: {{value}}',
  },
  userLimitUpdateRequestCancelApproved: {
    title: 'ยกเลิกขีดจำกัดแล้ว',
    description: 'ยกเลิก {{type}} ของคุณแล้ว',
    descriptionWithPeriod: 'ยกเลิก {{type}} {{period}} ของคุณแล้ว',
  },
  userLimitUpdateRequestUpdateDeclined: {
    title: 'ไม่อนุมัติการเปลี่ยนขีดจำกัด',
    description: 'คำขอเปลี่ยน {{type}} ของคุณไม่ได้รับอนุมัติ ขีดจำกัดปัจจุบันยังเหมือนเดิม',
    descriptionWithPeriod: 'คำขอเปลี่ยน {{type}} {{period}} ของคุณไม่ได้รับอนุมัติ ขีดจำกัดปัจจุบันยังเหมือนเดิม',
  },
  userLimitUpdateRequestCancelDeclined: {
    title: 'ไม่อนุมัติการยกเลิกขีดจำกัด',
    description: 'คำขอยกเลิก {{type}} ของคุณไม่ได้รับอนุมัติ ขีดจำกัดนี้ยังมีผลต่อไป',
    descriptionWithPeriod: 'คำขอยกเลิก {{type}} {{period}} ของคุณไม่ได้รับอนุมัติ ขีดจำกัดนี้ยังมีผลต่อไป',
  },
  userLimitSetToDefault: {
    title: 'ใช้ขีดจำกัดเริ่มต้น',
    description: 'ค่าเริ่มต้นที่มีผลกับบัญชีของคุณแล้ว: {{type}} {{value}}',
    descriptionWithPeriod: 'ค่าเริ่มต้นที่มีผลกับบัญชีของคุณแล้ว: {{type}} {{period}} {{value}}',
  },
  fenrookTournamentPrizeAwarded: {
    title: 'คุณได้รับรางวัลทัวร์นาเมนต์',
    monetaryPrizeDescription: 'คุณจบอันดับที่ {{tournamentRank}} ใน {{tournamentName}} และได้รับ {{winAmountWithdrawable}}',
    nonMonetaryPrizeDescription:
      'คุณจบอันดับที่ {{tournamentRank}} ใน {{tournamentName}} และได้รับรางวัลนี้: {{nonMonetaryPrize}}',
    monetaryAndNonMonetaryPrizeDescription:
      'คุณจบอันดับที่ {{tournamentRank}} ใน {{tournamentName}} และได้รับ {{winAmountWithdrawable}} พร้อมรางวัลนี้: {{nonMonetaryPrize}}',
  },
  multiplierTournamentPrizeAwarded: {
    title: 'คุณได้รับรางวัลทัวร์นาเมนต์',
    monetaryPrizeDescription: 'คุณจบอันดับที่ {{tournamentRank}} ใน {{tournamentName}} และได้รับ {{winAmountWithdrawable}}',
    inKindPrizeDescription: 'คุณจบอันดับที่ {{tournamentRank}} ใน {{tournamentName}} และได้รับรางวัลนี้: {{inKindPrize}}',
    monetaryAndInKindPrizeDescription:
      'คุณจบอันดับที่ {{tournamentRank}} ใน {{tournamentName}} และได้รับ {{winAmountWithdrawable}} พร้อมรางวัลนี้: {{inKindPrize}}',
  },
  loyaltyShopItemPurchaseKeyAwarded: {
    title: 'คุณปลดล็อกสินค้าแล้ว',
    descriptionWithExpiration: 'คุณซื้อ {{itemTitle}} ใน {{loyaltyshopName}} ได้ถึง {{expiryDate}}',
    descriptionWithoutExpiration: 'คุณซื้อ {{itemTitle}} ใน {{loyaltyshopName}} ได้แล้ว',
  },
  vaultTokensAwarded: {
    title: '{{moneyVaultTokensName, capitalize}} สำหรับคุณ',
    description: 'คุณได้รับ {{amount}} {{moneyVaultTokensName}} ใช้ลุ้นเปิดตู้เซฟได้เลย',
  },
  loyaltyPointsAwarded: {
    spendablePointsTitle: 'คุณได้รับ {{loyaltySpendablePointsName}}',
    spendablePointsDescription_one:
      'คุณได้รับ {{spendableAmount}} {{loyaltySpendablePointName}} ใช้ได้ใน {{loyaltyshopName}}',
    spendablePointsDescription_other:
      'คุณได้รับ {{spendableAmount}} {{loyaltySpendablePointsName}} ใช้ได้ใน {{loyaltyshopName}}',
    statusPointsTitle: 'คุณได้รับ {{loyaltyStatusPointsName}}',
    statusPointsDescription_one: 'คุณได้รับ {{statusAmount}} {{loyaltyStatusPointName}}',
    statusPointsDescription_other: 'คุณได้รับ {{statusAmount}} {{loyaltyStatusPointsName}}',
    spendableAndStatusPointsTitle: 'คุณได้รับ {{loyaltySpendablePointsName}} และ {{loyaltyStatusPointsName}}',
    spendableAndStatusPointsDescription_one:
      'คุณได้รับ {{spendableAmount}} {{loyaltySpendablePointName}} สำหรับใช้ใน {{loyaltyshopName}} และ {{statusAmount}} {{loyaltyStatusPointsName}}',
    spendableAndStatusPointsDescription_other:
      'คุณได้รับ {{spendableAmount}} {{loyaltySpendablePointsName}} สำหรับใช้ใน {{loyaltyshopName}} และ {{statusAmount}} {{loyaltyStatusPointsName}}',
  },
  financialVerificationApproved: {
    title: 'ยืนยันสถานะทางการเงินแล้ว',
    description: 'การยืนยันสถานะทางการเงินของคุณผ่านแล้ว',
    descriptionWithNetDepositLimit: 'การยืนยันสถานะทางการเงินของคุณผ่านแล้ว ขีดจำกัดการฝากสุทธิของคุณคือ {{netDepositLimitValue}}',
  },
  financialVerificationDeclined: {
    title: 'การยืนยันสถานะทางการเงินไม่ผ่าน',
    description: 'การยืนยันสถานะทางการเงินของคุณไม่ผ่าน เหตุผล: {{reason}}',
  },
  boosterPackMissionEnrolled: {
    titleWithAutoEnroll: '{{missionFeatureName}} ของคุณเริ่มแล้ว',
    titleWithoutAutoEnroll: '{{missionFeatureName}} ใหม่รอคุณอยู่',
    descriptionWithAutoEnroll: 'คุณกำลังเข้าร่วม {{missionName}} ทำให้สำเร็จก่อน {{expiryDate}}',
    descriptionWithAutoEnrollWithoutExpiryDate: 'คุณกำลังเข้าร่วม {{missionName}}',
    descriptionWithoutAutoEnroll: 'เริ่ม {{missionName}} และทำให้สำเร็จก่อน {{expiryDate}}',
    descriptionWithoutAutoEnrollWithoutExpiryDate: 'คุณเริ่ม {{missionName}} ได้แล้ว',
  },
  boosterPackMissionTierReached: {
    title: 'คุณถึงขั้นใหม่ใน {{missionFeatureName}} แล้ว',
    titleLastTier: 'คุณทำ {{missionFeatureName}} สำเร็จแล้ว',
    description: 'คุณถึงขั้นใหม่ใน {{missionName}} แล้ว รับรางวัลของคุณก่อน {{expiryDate}}',
    descriptionLastTier: 'คุณถึงขั้นสุดท้ายของ {{missionName}} แล้ว รับรางวัลของคุณก่อน {{expiryDate}}',
    descriptionWithoutExpiration: 'รางวัลจาก {{missionName}} พร้อมให้คุณรับแล้ว',
    descriptionWithAutoClaimReward: 'คุณถึงขั้นสุดท้ายของ {{missionName}} แล้ว เราเพิ่มรางวัลเข้าบัญชีของคุณเรียบร้อย',
  },
  boosterPackMissionOrdinalTierReached: {
    title: 'คุณผ่านอีกขั้นของ {{missionFeatureName}} แล้ว',
    description: 'รับรางวัลขั้นนี้ของ {{missionName}} ก่อน {{expiryDate}}',
    descriptionWithoutExpiration: 'รางวัลขั้นนี้ของ {{missionName}} พร้อมให้คุณรับแล้ว',
    descriptionWithAutoClaimReward: 'เราเพิ่มรางวัลขั้นนี้ของ {{missionName}} เข้าบัญชีของคุณแล้ว',
  },
  boosterPackAwarded: {
    title: 'คุณได้รับ {{boosterPackFeatureName}} ใหม่',
    description: 'เปิด {{boosterPackName}} ก่อน {{expiryDate}}',
  },
  depositBonusAwarded: {
    title: 'คุณได้รับโบนัสเงินฝาก',
    description: '{{name}}: รับเพิ่ม {{percentage}} ของยอดฝาก สูงสุด {{limit}} ใช้ได้ถึง {{expiryDate}}',
  },
  playthroughBonusAwarded: {
    title: 'คุณได้รับโบนัส',
    description: '{{name}}: เงินโบนัส {{amount}} ต้องทำเทิร์นโอเวอร์ {{playthrough}}x ใช้ได้ถึง {{expiryDate}}',
  },
  actionBundleAwarded: {
    title: '{{actionBundleName, capitalize}} สำหรับคุณ',
    description: 'คุณได้รับ {{name}} จำนวนรางวัลที่เลือกได้: {{maximumClaimableActions}}',
    descriptionWithExpiration:
      'คุณได้รับ {{name}} จำนวนรางวัลที่เลือกได้: {{maximumClaimableActions}} ใช้ได้ถึง {{expirationDate}}',
  },
  registrationActionBundleAwarded: {
    title: 'ยินดีต้อนรับ! {{actionBundleName}} ของคุณพร้อมแล้ว',
    description: 'เปิด {{actionBundleName}} ของคุณ จำนวนรางวัลที่เลือกได้: {{maximumClaimableActions}}',
    descriptionWithExpiration:
      'เปิด {{actionBundleName}} ของคุณก่อน {{expirationDate}} จำนวนรางวัลที่เลือกได้: {{maximumClaimableActions}}',
  },
  kSANetDepositLimitApproved: {
    title: 'เปลี่ยนขีดจำกัดการฝากสุทธิแล้ว',
    description: 'ขีดจำกัดการฝากสุทธิ {{period}} ใหม่ของคุณคือ {{value}} มีผลแล้ว',
  },
  kSANetDepositLimitDeclined: {
    title: 'ไม่อนุมัติการเปลี่ยนขีดจำกัดการฝากสุทธิ',
    description: 'คำขอเปลี่ยนขีดจำกัดการฝากสุทธิ {{period}} ของคุณไม่ได้รับอนุมัติ ขีดจำกัดปัจจุบันยังเหมือนเดิม',
  },
  sportsBonusAwarded: {
    title: 'คุณได้รับ {{sportBonusType}}',
    description: '{{bonusCampaignName}}: {{sportBonusType}} ของคุณใช้ได้ถึง {{expirationDate}}',
  },
  sportsBonusReadyToBeClaimed: {
    title: '{{bonusCampaignName}} พร้อมให้รับแล้ว',
    description: 'ไปที่โปรโมชันกีฬาเพื่อรับ {{bonusCampaignName}}',
  },
  sportsBoostedAccountAwarded: {
    title: 'คุณได้รับ {{sportsBoostedAccountName}} ใหม่',
    description: '{{sportsBoostedAccountName}} ของคุณใช้ได้ถึง {{expirationDate}}',
  },
  sportsBoostedAccountReadyToBeClaimed: {
    title: '{{sportsBoostedAccountName}} พร้อมให้รับแล้ว',
    description: 'ไปที่โปรโมชันกีฬาเพื่อรับ {{sportsBoostedAccountName}} ของคุณ',
  },
  paymentCredentialDocumentDeclined: {
    title: 'เอกสารไม่ผ่าน',
    description: {
      creditCard: 'เรารับเอกสารสำหรับบัตรเครดิตของคุณไม่ได้ เหตุผล: {{reason}}',
      bankAccount: 'เรารับเอกสารสำหรับบัญชีธนาคารของคุณไม่ได้ เหตุผล: {{reason}}',
      skrill: 'เรารับเอกสารสำหรับบัญชี Skrill ของคุณไม่ได้ เหตุผล: {{reason}}',
      neteller: 'เรารับเอกสารสำหรับบัญชี Neteller ของคุณไม่ได้ เหตุผล: {{reason}}',
      payPal: 'เรารับเอกสารสำหรับบัญชี PayPal ของคุณไม่ได้ เหตุผล: {{reason}}',
      paysafeCard: 'เรารับเอกสารสำหรับบัญชี Paysafecard ของคุณไม่ได้ เหตุผล: {{reason}}',
      rapidTransfer: 'เรารับเอกสารสำหรับบัญชี Rapid Transfer ของคุณไม่ได้ เหตุผล: {{reason}}',
      default: 'เรารับเอกสารสำหรับข้อมูลการชำระเงินของคุณไม่ได้ เหตุผล: {{reason}}',
    },
  },
  balanceLimitReached: {
    title: 'ถึงขีดจำกัดยอดเงินแล้ว',
    description: 'คุณถึงขีดจำกัดยอดเงินแล้ว เงินส่วนที่เกินจะถูกถอนเข้าบัญชีธนาคารของคุณโดยอัตโนมัติ',
    descriptionBlocksPlay: 'ยอดเงินของคุณเกินขีดจำกัดยอดเงิน โปรดขอถอนเงินเพื่อเล่นต่อ',
  },
  boostAwarded: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ของคุณเริ่มแล้ว',
        description: '{{boostName}} เพิ่มเงินรางวัลของคุณ {{multiplierPercentage}} จนถึง {{endDate}}',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} คุณได้รับ {{boostFeatureName}} ใหม่',
        description: 'เปิดใช้ {{boostName}} ก่อน {{expiryDate}} เพื่อเพิ่มเงินรางวัลของคุณ {{multiplierPercentage}}',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} คุณได้รับ {{boostFeatureName}} ใหม่',
        description: '{{boostName}} เพิ่มเงินรางวัลของคุณ {{multiplierPercentage}} ตั้งแต่ {{startDate}} จนถึง {{endDate}}',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} คุณได้รับ {{boostFeatureName}} ใหม่',
        description: '{{boostName}} เพิ่มเงินรางวัลของคุณ {{multiplierPercentage}} ตั้งแต่ {{startDate}} จนถึง {{endDate}}',
      },
    },
  },
  boostPaidOut: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ของคุณจ่ายแล้ว',
        description: '{{boostName}} จ่าย {{amount}} แล้ว',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ของคุณจ่ายแล้ว',
        description: '{{boostName}} จ่าย {{amount}} แล้ว',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ของคุณจ่ายแล้ว',
        description: '{{boostName}} จ่าย {{amount}} แล้ว',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ของคุณจ่ายแล้ว',
        description: '{{boostName}} จ่าย {{amount}} แล้ว',
      },
    },
  },
  boostPaidOutWithReward: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ของคุณจ่ายแล้ว',
        description: '{{boostName}} จ่าย {{amount}} พร้อมรางวัลพิเศษ: {{rewardActionName}}',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ของคุณจ่ายแล้ว',
        description: '{{boostName}} จ่าย {{amount}} พร้อมรางวัลพิเศษ: {{rewardActionName}}',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ของคุณจ่ายแล้ว',
        description: '{{boostName}} จ่าย {{amount}} พร้อมรางวัลพิเศษ: {{rewardActionName}}',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ของคุณจ่ายแล้ว',
        description: '{{boostName}} จ่าย {{amount}} พร้อมรางวัลพิเศษ: {{rewardActionName}}',
      },
    },
  },
  cashbackAwarded: {
    cashbackType: {
      immediate: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} เริ่มแล้ว',
        description: '{{cashbackType}} ของคุณใช้ได้ {{duration}} ติดตามได้ที่ {{cashbacksFeatureName}}',
      },
      selfActivated: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} สำหรับคุณ',
        description: 'เปิดใช้ {{cashbackType}} ของคุณก่อน {{expiryDate}}',
      },
      fixedTime: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} สำหรับคุณ',
        description: '{{cashbackType}} ของคุณเริ่ม {{startDate}} และใช้ได้ {{duration}} ติดตามได้ที่ {{cashbacksFeatureName}}',
      },
      cronBased: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} สำหรับคุณ',
        description: '{{cashbackType}} ของคุณเริ่ม {{startDate}} และใช้ได้ {{duration}} ติดตามได้ที่ {{cashbacksFeatureName}}',
      },
    },
  },
  cashbackPaidOut: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} จ่ายแล้ว',
        description: '{{cashbackType}} ของคุณจ่ายเงินสด {{amount}} แล้ว ดูรายละเอียดได้ที่ {{cashbacksFeatureName}}',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} จ่ายแล้ว',
        description: '{{cashbackType}} ของคุณจ่ายวอเชอร์ {{amount}} แล้ว ดูรายละเอียดได้ที่ {{cashbacksFeatureName}}',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} จ่ายแล้ว',
        description: '{{cashbackType}} ของคุณจ่ายโบนัส {{amount}} แล้ว ดูรายละเอียดได้ที่ {{cashbacksFeatureName}}',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} จ่ายแล้ว',
        description: '{{cashbackType}} ของคุณจ่าย {{amount}} แล้ว ดูรายละเอียดได้ที่ {{cashbacksFeatureName}}',
      },
    },
  },
  cashbackPaidOutWithReward: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} จ่ายแล้ว',
        description:
          '{{cashbackType}} ของคุณจ่ายเงินสด {{amount}} พร้อมรางวัลพิเศษ: {{rewardActionName}} ดูรายละเอียดได้ที่ {{cashbacksFeatureName}}',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} จ่ายแล้ว',
        description:
          '{{cashbackType}} ของคุณจ่ายวอเชอร์ {{amount}} พร้อมรางวัลพิเศษ: {{rewardActionName}} ดูรายละเอียดได้ที่ {{cashbacksFeatureName}}',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} จ่ายแล้ว',
        description:
          '{{cashbackType}} ของคุณจ่ายโบนัส {{amount}} พร้อมรางวัลพิเศษ: {{rewardActionName}} ดูรายละเอียดได้ที่ {{cashbacksFeatureName}}',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} จ่ายแล้ว',
        description:
          '{{cashbackType}} ของคุณจ่าย {{amount}} พร้อมรางวัลพิเศษ: {{rewardActionName}} ดูรายละเอียดได้ที่ {{cashbacksFeatureName}}',
      },
    },
  },
  freeSpinsAwarded: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'คุณได้รับ {{freeSpinsName}}',
        description: 'สปินได้ไม่จำกัด สปินละ {{stakePerSpin}} จนหมดเวลานับถอยหลัง ใช้ได้ถึง {{expirationDate}}',
      },
      flexibleFreeSpins: {
        title: 'คุณได้รับ {{freeSpinsName}}',
        description: 'คุณมีงบ {{totalValue}} สำหรับ {{freeSpinsName}} ใช้ได้ถึง {{expirationDate}}',
      },
      freeChips: {
        title: 'คุณได้รับ {{freeSpinsTypeFreeChips}}',
        description: '{{freeSpinsTypeFreeChips}} ของคุณมีมูลค่าชิ้นละ {{stakePerSpin}} ใช้ได้ถึง {{expirationDate}}',
      },
      freeSpins: {
        title: 'คุณได้รับ {{freeSpinsName}}',
        description: '{{freeSpinsName}} ของคุณมีมูลค่าสปินละ {{stakePerSpin}} ใช้ได้ถึง {{expirationDate}}',
      },
      freeSpinsBonusRounds: {
        title: 'คุณได้รับ {{freeSpinsTypeBonusRounds}}',
        description: 'เล่น {{freeSpinsTypeBonusRounds}} ของคุณด้วยเงินเดิมพัน {{stakePerSpin}} ใช้ได้ถึง {{expirationDate}}',
      },
    },
  },
  freeSpinsReadyToBeClaimed: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: '{{freeSpinsName}} ของคุณพร้อมให้รับแล้ว',
        description:
          'รับ {{freeSpinsName}} ของคุณก่อน {{expirationDate}} แล้วสปินได้สปินละ {{stakePerSpin}} จนหมดเวลานับถอยหลัง',
      },
      flexibleFreeSpins: {
        title: '{{freeSpinsName}} ของคุณพร้อมให้รับแล้ว',
        description: 'รับ {{freeSpinsName}} พร้อมงบ {{totalValue}} ก่อน {{expirationDate}}',
      },
      freeChips: {
        title: '{{freeSpinsTypeFreeChips}} ของคุณพร้อมให้รับแล้ว',
        description: 'รับ {{freeSpinsTypeFreeChips}} มูลค่าชิ้นละ {{stakePerSpin}} ก่อน {{expirationDate}}',
      },
      freeSpins: {
        title: '{{freeSpinsName}} ของคุณพร้อมให้รับแล้ว',
        description: 'รับ {{freeSpinsName}} มูลค่าสปินละ {{stakePerSpin}} ก่อน {{expirationDate}}',
      },
      freeSpinsBonusRounds: {
        title: '{{freeSpinsTypeBonusRounds}} ของคุณพร้อมให้รับแล้ว',
        description: 'รับ {{freeSpinsTypeBonusRounds}} เงินเดิมพัน {{stakePerSpin}} ก่อน {{expirationDate}}',
      },
    },
  },
  userIdentityVerificationNeeded: {
    regulator: {
      kSA: {
        title: 'ยืนยันตัวตนของคุณ',
        description: 'หน่วยงานกำกับดูแลการพนันของเนเธอร์แลนด์กำหนดให้เรายืนยันตัวตนของคุณ โปรดยืนยันเลยเพื่อเล่นต่อ',
      },
      bGC: {
        title: 'ยืนยันตัวตนของคุณ',
        description: 'กฎหมายกำหนดให้เรายืนยันตัวตนของคุณ โปรดยืนยันเลยเพื่อเล่นต่อ',
      },
    },
  },
  financialVerificationAwaitingApproval: {
    title: 'ได้รับเอกสารทางการเงินแล้ว',
    description: 'เรากำลังตรวจสอบเอกสารทางการเงินของคุณ และจะแจ้งให้ทราบเมื่อได้ผล',
  },
  financialVerificationExternallyProcessedAwaitingApproval: {
    title: 'กำลังยืนยันสถานะทางการเงิน',
    description: 'เอกสารทางการเงินของคุณกำลังได้รับการตรวจสอบ เราจะแจ้งให้ทราบเมื่อได้ผล',
  },
  riskFreeBetAwarded: {
    title: 'คุณได้รับเดิมพันที่คืนเงินเดิมพันหากแพ้',
    description: 'วางเดิมพันได้เลย หากแพ้ คุณจะได้เงินเดิมพันคืน',
  },
  userVerificationNeeded: {
    title: 'ต้องยืนยันข้อมูล',
    description: 'เราต้องยืนยันข้อมูลของคุณ โปรดอัปโหลดเอกสารที่เราขอในหน้าการยืนยันข้อมูล',
  },
  identityDocumentDeclined: {
    title: 'เอกสารยืนยันตัวตนไม่ผ่าน',
    description: 'เรารับเอกสารยืนยันตัวตนของคุณไม่ได้ โปรดยืนยันตัวตนอีกครั้ง',
  },
  domicileDocumentDeclined: {
    title: 'หลักฐานที่อยู่ไม่ผ่าน',
    description: 'เรารับหลักฐานที่อยู่ของคุณไม่ได้ โปรดอัปโหลดเอกสารอื่น',
  },
  bankAccountDocumentDeclined: {
    title: 'เอกสารบัญชีธนาคารไม่ผ่าน',
    description: 'เรารับเอกสารสำหรับบัญชีธนาคารของคุณไม่ได้ โปรดอัปโหลดเอกสารอื่น',
  },
  userRegistrationCompleted: {
    title: 'ยินดีต้อนรับ!',
    description: 'คุณสมัครสมาชิกเรียบร้อยแล้ว ขอให้สนุกและเล่นอย่างรับผิดชอบเสมอ',
  },
  regulatoryChanges1June2019: {
    title: 'กฎการพนันใหม่ตั้งแต่ 1 มิถุนายน 2019',
    description: 'กฎการพนันออนไลน์เปลี่ยนไปเมื่อ 1 มิถุนายน 2019 หากมีคำถาม โปรดติดต่อฝ่ายบริการลูกค้า',
  },
  yearlyPasswordChangeReminder: {
    title: 'ถึงเวลาเปลี่ยนรหัสผ่าน',
    description: 'คุณไม่ได้เปลี่ยนรหัสผ่านมา 1 ปีแล้ว โปรดเปลี่ยนเพื่อให้บัญชีของคุณปลอดภัย',
  },
  availablePromotionAwarded: {
    title: 'มีโปรโมชันใหม่',
    description: 'เราเพิ่มโปรโมชันใหม่เข้าบัญชีของคุณแล้ว',
  },
  claimablePromotionAwarded: {
    title: 'มีโปรโมชันใหม่ให้รับ',
    description: 'โปรโมชันใหม่รอคุณอยู่ ฝากเงินเพื่อรับ',
  },
  financialVerificationRequired: {
    title: 'ต้องยืนยันสถานะทางการเงิน',
    description: 'เราต้องยืนยันสถานะทางการเงินของคุณ โปรดอัปโหลดเอกสารในหน้าการยืนยันข้อมูล',
  },
  addictionCategoryChanged: {
    title: 'เราสังเกตว่าวิธีเล่นของคุณเปลี่ยนไป',
    description: 'การพนันควรเป็นเรื่องสนุก ลองดูขีดจำกัดของคุณ หรือพักเล่นหากจำเป็น',
  },
  maxLimitSet: {
    title: 'กำหนดเพดานขีดจำกัดแล้ว',
    description: 'ขีดจำกัดของคุณมีเพดานแล้ว คุณตั้งขีดจำกัดสูงกว่าเพดานนี้ไม่ได้',
  },
  maxLimitExpired: {
    title: 'เพดานขีดจำกัดสิ้นสุดแล้ว',
    description: 'เพดานขีดจำกัดของคุณสิ้นสุดแล้ว โปรดตรวจดูว่าขีดจำกัดยังเหมาะกับคุณหรือไม่',
  },
  actionTriggerTriggered: {
    title: 'คุณได้รับรางวัล',
    description: 'เราเพิ่มรางวัลใหม่เข้าบัญชีของคุณแล้ว',
  },
  voluntaryPgsiTest: {
    title: 'คุณเล่นแบบไหน?',
    description: 'ทำแบบประเมินตนเอง PGSI บนเว็บไซต์ของเราเพื่อดูว่าคุณอยู่ระดับใด การทำแบบประเมินนี้เป็นไปตามความสมัครใจ',
  },
  automaticWithdrawalInitFailed: {
    title: 'ถอนเงินอัตโนมัติไม่สำเร็จ',
    description: 'เราถอนเงินส่วนที่เกินขีดจำกัดยอดเงินของคุณไม่ได้ โปรดขอถอนเงินด้วยตนเอง',
  },
  continuedAddictionRiskDetected: {
    title: 'เราเป็นห่วงวิธีเล่นของคุณ',
    description: 'วิธีเล่นของคุณยังมีสัญญาณของปัญหาการพนัน โปรดพักเล่นหรือติดต่อฝ่ายบริการลูกค้า เราพร้อมช่วยคุณ',
  },
  queuedPlaythroughBonusAutoActivated: {
    title: 'โบนัสถัดไปของคุณเริ่มแล้ว',
    description: 'โบนัสถัดไปในคิวของคุณเปิดใช้แล้ว',
  },
  queuedPlaythroughBonusExpired: {
    title: 'โบนัสหมดอายุแล้ว',
    description: 'โบนัสในคิวของคุณหมดอายุแล้วและใช้ไม่ได้อีก',
  },
  netLossThresholdExceeded: {
    title: 'คุณอยู่ระหว่างการพักเล่น',
    description_one: 'ยอดเสียของคุณเกินขีดจำกัดที่มีไว้เพื่อปกป้องคุณ การพักเล่น {{playingBreakDays}} วันของคุณเริ่มแล้ว',
    description_other: 'ยอดเสียของคุณเกินขีดจำกัดที่มีไว้เพื่อปกป้องคุณ การพักเล่น {{playingBreakDays}} วันของคุณเริ่มแล้ว',
  },
  fenrookTournamentTicketAwarded: {
    title: 'คุณได้รับตั๋วทัวร์นาเมนต์',
    description: 'ใช้ตั๋วของคุณเพื่อเข้าร่วมทัวร์นาเมนต์',
  },
}
