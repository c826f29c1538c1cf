export const playingBreak = {
  header: '暂停博彩',
  informationText: '掌控您的游戏时间。\n\n在线游戏应该是一种乐趣。如果您觉得自己玩得超出了承受能力，请暂停一下。',
  unknownBreakNote: '我们无法确认您是否已处于博彩暂停期。您仍可以开始暂停。',
  durationRadioInputLabel: '时长',
  durationRequiredErrorMessage: '请选择时长。',
  customEndDatePickerInputLabel: '自选结束日期',
  customEndDateRequiredErrorMessage: '请选择结束日期。',
  confirmationTitle: '您即将暂停博彩',
  untilSubtitle: '至 {{date}} {{time}}',
  noCashGamesOrDepositsSubtitle: '您将无法玩真钱游戏或存款',
  withdrawalAvailableSubtitle: '您仍然可以提款',
  customEndDateOptionLabel: '自选结束日期',
  customEndDatePickerPlaceholder: '年/月/日',
  reasonTypePickerInputLabel: '原因',
  confirmationReasonTextInputLabel: '说明',
  confirmationReasonTextInputPlaceholder: '请告诉我们您想暂停的原因',
  confirmationReasonRequiredErrorMessage: '请输入说明。',
  confirmButton: '确认暂停博彩',
  cancelButton: '取消',
  confirmFormSheetTitle: '暂停博彩？',
  confirmFormSheetDescription: '您确定要暂停博彩至 {{date}} 吗？',
  confirmFormSheetYesButton: '是',
  confirmFormSheetNoButton: '否',
  playingBreakSuccessMessage: '您的博彩暂停期已开始。',
  cancellationDescription:
    '您正处于博彩暂停期，在 {{date}} {{time}} 前不能游戏。\n\n距暂停期结束还有 {{duration}}。\n\n如您认为有误，请在下方提交取消申请。客服人员会在 24 小时内审核。',
  cancellationReasonTextInputLabel: '原因',
  cancellationReasonTextInputPlaceholder: '请告诉我们您想取消博彩暂停期的原因',
  cancellationReasonRequiredErrorMessage: '请输入原因。',
  requestCancellationButton: '申请取消',
  playingBreakCancellationSuccessMessage: '您取消博彩暂停期的申请已提交。',
  playingBreakUserOptionReasonType: {
    other: { optionLabel: '其他', informationMessage: '' },
    discontent: {
      optionLabel: '我不满意',
      informationMessage: '请帮助我们改进。欢迎联系客服，说说您的想法：我们会重视您的意见。',
    },
    unfair: {
      optionLabel: '我没有公平的获胜机会',
      informationMessage: '我们完全遵守当地博彩法律，每年接受审计，并保证游戏公平。如有疑问，请联系客服。',
    },
    feelingUnwell: {
      optionLabel: '我感觉不太好',
      informationMessage:
        '偶尔休息一下是好事。博彩应该是一种乐趣。如果您想聊聊，请联系客服，也请查看帮助中心的负责任博彩部分。',
    },
    prevention: {
      optionLabel: '我想暂停一下，作为预防',
      informationMessage: '请始终负责任地投注，也可以考虑降低您的限额。如有疑问，请联系客服。',
    },
    inactive: {
      optionLabel: '我不常玩',
      informationMessage: '您随时可以回来重新激活您的账户。',
    },
    competitor: {
      optionLabel: '我更喜欢其他游戏平台',
      informationMessage: '感谢您告诉我们。',
    },
  },
  playingBreakCancellationStatus: {
    none: {
      title: '您正处于博彩暂停期',
      description: '您在 <0>{{date}} {{time}}</0> 前不能游戏。',
    },
    requested: {
      title: '已申请取消',
      description:
        '您已申请取消博彩暂停期，请等待我们的答复。在此之前，暂停期继续有效，将于 <0>{{date}} {{time}}</0> 结束。',
    },
    approved: {
      title: '取消申请已批准',
      description: '您的申请已获批准，但解除博彩暂停期前有一段等待期。暂停期将于 <0>{{date}} {{time}}</0> 解除。',
    },
    declined: {
      title: '取消申请被拒绝',
      description: '您取消博彩暂停期的申请被拒绝。您在 <0>{{date}} {{time}}</0> 前不能游戏。',
    },
  },
  notAllowedToCancelReasonType: {
    none: '无',
    noActivePlayingBreak: '没有可取消的博彩暂停期。',
    durationShorterThanRegulatorThreshold: '您不能取消此博彩暂停期，因为它短于 6 个月。',
    nonCancellableReason: '此类博彩暂停期不能取消。',
  },
  notAllowedToCancelReason: { noteTitle: '请注意：' },
}
