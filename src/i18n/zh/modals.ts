export const modals = {
  accountClosed: {
    title: '您的账户已关闭',
    informationText: '您不能再用此账户登录。如有疑问，请联系客服。',
  },
  accountInactive: {
    title: '您的账户已休眠',
    informationText: '您已很久没有使用账户。如需重新激活，请联系客服。',
  },
  bankAcountVerificationWithBankStatus: {
    successTitle: '银行账户已验证',
    successBody: '您的银行账户已验证，现在可以用于提款。',
    errorTitle: '银行账户未通过验证',
    truelayerErrorBody: '验证您的银行账户时出错。请稍后重试；如问题仍然存在，请联系客服。',
    verificationFailedErrorBody: '您的银行未确认此次验证。请重试或联系客服。',
    notBegunErrorBody: '目前没有正在进行的银行验证。您可以在账户中发起验证。',
  },
  depositStatus: {
    success: {
      title: '存款成功',
      informationText: '资金已存入您的余额。',
      earlierInformationText: '这是您之前的存款。新的存款未进行，也未使用红利。',
      continuePlaying: '继续游戏',
    },
    error: {
      title: '存款失败',
      informationText: '您的存款未完成。请重试；如问题仍然存在，请联系客服。',
      tryAgainButton: '重试',
    },
    pending: {
      title: '存款处理中',
      informationText: '您的存款正在处理。完成后，资金会存入您的余额。',
    },
  },
  geoBlocked: {
    title: '在您所在的国家不可用',
    informationText: '您不能在当前所在地使用此应用。\n\n国家： {{currentCountry}}\nIP 地址： {{ip}}',
  },
  ipBlocked: {
    title: '访问受阻',
    informationText: '您不能用当前的 IP 地址使用此应用。如您认为有误，请联系客服。',
  },
  linkClashingUser: {
    header: '您已有账户',
    description:
      '我们找到一个信息相同的现有账户：\n\n电子邮箱： {{email}}\n电话号码： {{phoneNumber}}\n国民登记号： {{nationalNumber}}\n\n您要将登录方式关联到此账户吗？',
    confirmButton: '关联账户',
    cancelButton: '取消',
  },
  maintenance: {
    title: '我们很快回来',
    informationText: '应用正在维护。请稍后再来。',
  },
  needsConsent: {
    title: '我们需要您的同意',
    informationText: '在 {{tenantName}} 继续之前，请您答复以下各项。',
    preferencesTitle: '您的偏好',
    preferencesDescription: '选择我们可以如何联系您。',
    serviceContractsTitle: '条款与合同',
    serviceContractsDescription: '请阅读并接受这些文件以继续。',
    acceptText: '我已阅读并接受 <a>{{contractName}}</a>',
    submitButton: '确认',
    cancelButton: '取消',
    needsApprovalErrorMessage: '请接受所有必需项以继续。',
    addPhoneNumberAlertTitle: '添加您的电话号码',
    addPhoneNumberAlertMessage: '您想接收短信，但我们还没有您的电话号码。',
    addPhoneNumberAlertConfirmButton: '添加电话号码',
    addPhoneNumberAlertCancelButton: '暂不添加',
    preferenceName: {
      allSms: '我想接收优惠短信',
      bonusMail: '我想通过电子邮件接收最新的优惠和活动',
      newsLetterMail: '我想通过电子邮件接收最新资讯',
      unknown: '我想接收其他消息',
    },
    serviceContract: {
      errorStateHeader: '无法加载合同',
      errorStateInformationText: '加载合同时出错。请稍后重试或联系客服。',
    },
  },
  notAllowedToPlay: {
    title: '您无法玩游戏',
    informationText: '您无法玩游戏，原因：{{reason}}。',
    closeButton: '关闭',
  },
  popupNotifications: {
    nextButton: '下一个',
    closeButton: '关闭',
    depositButton: '存款',
    verifyUserIdentityButton: '验证您的身份',
  },
  tooManyRequests: {
    title: '请求过多',
    informationText: '您的设备在短时间内发送了过多请求。请稍等片刻再继续。',
    resumeButton: '继续',
    cooldownTitle: '{{count}} 秒后继续',
  },
  unsubscribeEmail: {
    title: '退订我们的邮件',
    emailTextInputLabel: '电子邮箱',
    emailTextInputPlaceholder: '输入您的电子邮箱',
    unsubscribeButton: '退订',
    cancelButton: '取消',
    unsubscribeEmailSuccessMessage: '您已退订。',
    unsubscribeFromNotificationResult: {
      unknownError: '无法为您退订。请稍后重试或联系客服。',
      wrongCodeError: '此退订链接无效。请使用您最近一封邮件中的链接。',
      wrongEmailError: '这不是接收该邮件的电子邮箱。',
    },
  },
}
