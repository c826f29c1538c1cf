export const withdraw = {
  methodSelectionScreenTitle: 'Rút tiền',
  pendingWithdrawalsHeader: 'Lệnh rút tiền đang chờ',
  pendingWithdrawalDestinationTitle: 'Nơi nhận: <0>{{destination}}</0>',
  pendingWithdrawalPinCodeTitle: 'Mã PIN: <0>{{pinCode}}</0>',
  pendingWithdrawalCancelButton: 'Hủy',
  cancelPendingWithdrawalSuccessMessage: 'Lệnh rút tiền của bạn đã được hủy. {{amount}} đã trở lại số dư của bạn.',
  cancelPendingWithdrawalErrorMessage:
    'Không thể hủy lệnh rút tiền của bạn. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ nếu lỗi vẫn tiếp diễn.',
  emailNeedsVerificationNoteTitle: 'Địa chỉ email của bạn chưa được xác minh',
  emailNeedsVerificationNoteBody: 'Vui lòng xác minh địa chỉ email để có thể rút tiền.',
  maxPendingWithdrawalsReachedNoteTitle: 'Đã đạt giới hạn lệnh rút tiền đang chờ',
  maxPendingWithdrawalsReachedNoteBody:
    'Bạn đã đạt giới hạn số lệnh rút tiền đang chờ. Để tạo lệnh mới, vui lòng hủy một lệnh đang chờ hoặc đợi một lệnh được xử lý xong.',
  withdrawableBalance: 'Số dư có thể rút',
  withdrawableBalanceDescription:
    'Đây là số tiền bạn có thể rút ngay, không gồm phần tiền còn phải đạt đủ vòng cược mới rút được.',
  withdrawableBalanceDescriptionKSA:
    'Đây là số tiền bạn có thể rút ngay, không gồm số dư tiền thưởng và số dư rút tự động.',
  autoWithdrawableBalance: 'Số dư rút tự động',
  autoWithdrawableBalanceDescription:
    'Đây là phần tiền vượt giới hạn số dư của bạn. Cứ 24 giờ, số tiền này được rút về một trong các tài khoản ngân hàng đang hoạt động và đã xác minh của bạn.',
  withdrawalMethodsTitle: 'Phương thức rút tiền',
  withdrawalNotAllowedNoteDescription:
    'Hiện bạn không thể rút tiền. Nếu cho rằng đây là nhầm lẫn, vui lòng liên hệ bộ phận hỗ trợ.',
  withdrawalMethod: {
    bankAccount: {
      title: 'Tài khoản ngân hàng',
      description: 'Rút tiền mất trung bình 24 giờ, tùy vào ngân hàng của bạn.',
    },
    casino: {
      title: 'Casino',
      description:
        'Hãy chọn một địa điểm casino. Khi lệnh rút tiền được phê duyệt, bạn có thể nhận tiền mặt ngay tại đó, nhanh hơn rút về tài khoản ngân hàng. Bạn cần xuất trình giấy tờ tùy thân khi nhận tiền mặt và phải từ 21 tuổi trở lên.',
    },
    neteller: { title: 'Neteller', description: '' },
    paypal: { title: 'Paypal', description: '' },
    skrill: { title: 'Skrill', description: '' },
    trustly: { title: 'Trustly', description: '' },
    trueLayer: {
      title: 'Rút tiền tức thì',
      description:
        'Chỉ có thể rút tiền tức thì về tài khoản ngân hàng đã xác minh. Nếu bạn rút tổng cộng hơn {{maximumInstantAmount}} trong một ngày, lệnh rút tiền của bạn cần được phê duyệt thủ công.',
    },
    creditCard: { title: 'Thẻ tín dụng', description: '' },
    mock: {
      title: 'Rút tiền thử',
      description: 'Đây là phương thức rút tiền thử. Sẽ không có khoản tiền nào được chuyển.',
    },
  },
  withdrawalNotAllowedReason: {
    emailNotVerified: 'Vui lòng xác minh địa chỉ email để rút tiền.',
    closedLoopCheckBalance:
      'Số dư hiện tại của bạn đến từ {{lastPaymentMethod}}. Tiền nạp bằng phương thức đó chỉ có thể rút về cùng phương thức.',
    closedLoopCheckMethod:
      'Phương thức này chỉ dùng để rút tiền đã nạp bằng chính nó, mà số dư hiện tại của bạn đến từ {{lastPaymentMethod}}. Vui lòng rút qua phương thức đó hoặc chọn phương thức không có hạn chế này.',
    userNotOldEnoughToEnterCasino: 'Bạn phải từ 21 tuổi trở lên để rút tiền tại casino.',
    bankAccountNotVerified:
      'Tài khoản ngân hàng của bạn chưa được xác minh. Tài khoản sẽ được xác minh khi bạn nạp tiền lần đầu từ đó.',
    identityNotVerified: 'Vui lòng xác minh danh tính để rút tiền.',
    domicileNotVerified: 'Vui lòng xác minh địa chỉ để rút tiền.',
    bankAccountMismatch:
      'Đây không phải là tài khoản ngân hàng chính của bạn. Vui lòng đổi tài khoản ngân hàng chính hoặc liên hệ bộ phận hỗ trợ.',
    userIsTestUser: 'Bạn đang đăng nhập bằng tài khoản thử nghiệm. Vui lòng dùng tài khoản thường để rút tiền.',
    noIbanNumberForUser: 'Bạn chưa thêm IBAN. Vui lòng thêm tài khoản ngân hàng trước.',
    userIsUnderInvestigation: 'Bạn không thể rút tiền khi tài khoản đang được điều tra.',
    userIsSuspended: 'Bạn không thể rút tiền khi tài khoản đang bị tạm ngưng.',
    maxDailyUsesLimitExceeded: 'Bạn đã dùng hết số lần cho phép trong ngày của phương thức này.',
  },
  unknownLastPaymentMethod: 'một nguồn không xác định',
  amountSelectionScreenTitle: 'Rút tiền',
  withdrawalMethodHeader: 'Phương thức rút tiền',
  changeMethodButton: 'Đổi',
  withdrawalFeeCaption: 'Phí rút tiền: {{fee}}%',
  dailyUsesCaption: 'Hôm nay còn {{dailyUsesLeft}}/{{maximumDailyUses}} lần',
  bankAccountOwnerText: 'Chủ tài khoản: {{name}}',
  bankAccountNumberTextInputLabel: 'Số tài khoản ngân hàng',
  bankAccountVerificationRequiredNoteTitle: 'Tài khoản ngân hàng chưa được xác minh',
  bankAccountVerificationRequiredNoteBody:
    'Tài khoản ngân hàng bạn chọn chưa được xác minh. Vui lòng xác minh để tiếp tục rút tiền.',
  verifyBankAccountButton: 'Xác minh tài khoản',
  addBankAccountButton: 'Thêm tài khoản',
  paymentCredentialPickerInputLabel: 'Nơi nhận',
  methodSpecificCredentialRequiredNoteTitle: 'Cần nạp tiền trước',
  methodSpecificCredentialRequiredNoteBody:
    'Trước khi rút tiền về {{paymentCredentialType}} này, bạn cần nạp tiền từ đó qua phương thức thanh toán này.',
  provideMethodSpecificCredentialButton: 'Nạp tiền',
  credentialVerificationRequiredNoteTitle: 'Cần xác minh',
  credentialVerificationRequiredNoteBody:
    'Bạn chưa xác minh {{paymentCredentialType}} đã chọn. Vui lòng xác minh để tiếp tục rút tiền.',
  verifyCredentialButton: 'Xác minh {{paymentCredentialType}}',
  noPaymentCredentialsNoteTitle: 'Không có thông tin thanh toán',
  noPaymentCredentialsNoteBody: 'Vui lòng thêm thông tin thanh toán để rút tiền qua phương thức này.',
  addPaymentCredentialButton: 'Thêm thông tin thanh toán',
  casinoPickerInputLabel: 'Casino',
  requestWithdrawalHeader: 'Yêu cầu rút tiền',
  amountTextInputLabel: 'Số tiền',
  amountInputAccessibilityLabel: 'Số tiền rút',
  amountValidation: {
    required: 'Vui lòng nhập số tiền bạn muốn rút.',
    balance: 'Bạn không thể rút nhiều hơn số dư có thể rút hiện tại ({{withdrawableCash}}).',
    minAmount: 'Số tiền rút tối thiểu là {{amount}}.',
    maxAmount: 'Số tiền rút tối đa là {{amount}}.',
  },
  processPaymentButton: 'Rút tiền',
  withdrawalSuccessMessage: 'Đã rút {{amount}} từ số dư của bạn.',
  withdrawalStartedErrorReason: {
    balanceInsufficient: 'Rút tiền không thành công vì số dư của bạn quá thấp.',
    bankAccountNumberInvalid: 'Rút tiền không thành công vì số tài khoản ngân hàng không hợp lệ.',
    casinoIdInvalid: 'Rút tiền không thành công vì casino này không hợp lệ. Vui lòng chọn casino khác.',
    dailyWithdrawToWalletLimitExceeded: 'Rút tiền không thành công vì số tiền vượt quá giới hạn rút tiền hằng ngày.',
    lessThanMinimumAmount: 'Rút tiền không thành công vì số tiền thấp hơn mức tối thiểu.',
    moreThanMaximumAmount: 'Rút tiền không thành công vì số tiền cao hơn mức tối đa.',
    unknown: 'Rút tiền không thành công. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ.',
    withdrawableLimitExceeded: 'Rút tiền không thành công vì số tiền cao hơn số dư có thể rút của bạn.',
    withdrawalMethodNotAllowed: 'Rút tiền không thành công vì bạn không thể dùng phương thức rút tiền này.',
    notAllowedByAuthority: 'Rút tiền không thành công vì cơ quan quản lý cờ bạc không cho phép.',
    emailNotVerified: 'Rút tiền không thành công. Vui lòng xác minh địa chỉ email để rút tiền.',
    userNotOldEnoughToEnterCasino: 'Rút tiền không thành công. Bạn phải từ 21 tuổi trở lên để rút tiền tại casino.',
    closedLoopCheckBalance:
      'Rút tiền không thành công. Số dư hiện tại của bạn đến từ {{lastPaymentMethod}}. Tiền nạp bằng phương thức đó chỉ có thể rút về cùng phương thức.',
    closedLoopCheckMethod:
      'Rút tiền không thành công. Phương thức này chỉ dùng để rút tiền đã nạp bằng chính nó, mà số dư hiện tại của bạn đến từ {{lastPaymentMethod}}. Vui lòng rút qua phương thức đó hoặc chọn phương thức không có hạn chế này.',
    bankAccountNotVerified:
      'Rút tiền không thành công vì tài khoản ngân hàng của bạn chưa được xác minh. Tài khoản sẽ được xác minh khi bạn nạp tiền lần đầu từ đó.',
    identityNotVerified: 'Rút tiền không thành công. Vui lòng xác minh danh tính để rút tiền.',
    domicileNotVerified: 'Rút tiền không thành công. Vui lòng xác minh địa chỉ để rút tiền.',
    bankAccountMismatch:
      'Rút tiền không thành công vì đây không phải là tài khoản ngân hàng chính của bạn. Vui lòng đổi tài khoản ngân hàng chính hoặc liên hệ bộ phận hỗ trợ.',
    userIsTestUser:
      'Rút tiền không thành công vì bạn đang đăng nhập bằng tài khoản thử nghiệm. Vui lòng dùng tài khoản thường để rút tiền.',
    noIbanNumberForUser: 'Rút tiền không thành công vì bạn chưa thêm IBAN. Vui lòng thêm tài khoản ngân hàng trước.',
    paymentMethodIdMissingEnum: 'Rút tiền không thành công vì phương thức rút tiền này hiện không được hỗ trợ.',
    withdrawalMethodNotFound: 'Rút tiền không thành công vì phương thức rút tiền này hiện không dùng được.',
    fraudAttemptDetected: 'Lệnh rút tiền của bạn đã bị dừng vì nghi ngờ gian lận. Vui lòng liên hệ bộ phận hỗ trợ.',
    userIsUnderInvestigation: 'Rút tiền không thành công. Bạn không thể rút tiền khi tài khoản đang được điều tra.',
    userIsSuspended: 'Rút tiền không thành công. Bạn không thể rút tiền khi tài khoản đang bị tạm ngưng.',
    dailyWithdrawalLimitExceeded: 'Rút tiền không thành công vì số tiền vượt quá giới hạn rút tiền hằng ngày của bạn.',
    weeklyWithdrawalLimitExceeded: 'Rút tiền không thành công vì số tiền vượt quá giới hạn rút tiền hằng tuần của bạn.',
    monthlyWithdrawalLimitExceeded:
      'Rút tiền không thành công vì số tiền vượt quá giới hạn rút tiền hằng tháng của bạn.',
    dailyUsesPaymentMethodLimitExceeded:
      'Rút tiền không thành công vì bạn đã dùng hết số lần cho phép trong ngày của phương thức này.',
    initFailed:
      'Không khởi tạo được lệnh rút tiền của bạn. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ nếu lỗi vẫn tiếp diễn.',
    paymentCredentialNotVerified:
      'Rút tiền không thành công. Vui lòng xác minh thông tin thanh toán để dùng khi rút tiền.',
    invalidPaymentCredential: 'Rút tiền không thành công vì thông tin thanh toán bạn chọn không hợp lệ.',
    maxPendingWithdrawalsReached:
      'Bạn đã đạt giới hạn số lệnh rút tiền đang chờ. Để tạo lệnh mới, vui lòng hủy một lệnh đang chờ hoặc đợi một lệnh được xử lý xong.',
    maxPendingWithdrawalsReachedNoCancellation:
      'Bạn đã đạt giới hạn số lệnh rút tiền đang chờ. Bạn có thể tạo lệnh mới khi một lệnh đã được xử lý xong.',
  },
  completeWithdrawScreenTitle: 'Hoàn tất rút tiền',
  completeWithdrawTitle: 'Bạn muốn hoàn tất rút tiền không?',
  completeWithdrawNoteTitle: 'Lưu ý',
  completeWithdrawGenericCancellationTitle: 'Chú ý',
  completeWithdrawGenericCancellationDescription:
    'Nếu bạn yêu cầu rút tiền, toàn bộ tiền thưởng và khuyến mãi đang áp dụng của bạn sẽ bị hủy.',
  playthroughBonusesLabel: 'Tiền thưởng',
  depositBonusesLabel: 'Thưởng nạp tiền',
  totalPotentialCreditsLostLabel: 'Tổng tiền thưởng có thể mất: <0>{{amount}}</0>',
  confirmWithdrawalButton: 'Tiếp tục rút tiền',
  completeWithdrawErrorStateHeader: 'Lưu ý',
  completeWithdrawUnlimited: '',
  completeWithdrawUpToLabel: 'tối đa <0>{{amount}}</0>',
  keepBenefitsButton: 'Giữ ưu đãi {{loyaltyProgramName}}',
  completeWithdrawErrorStateInformationText:
    'Chúng tôi không tải được các khuyến mãi đang áp dụng của bạn. Nếu bạn rút tiền, TẤT CẢ khuyến mãi đang áp dụng và hiện có của bạn vẫn sẽ bị hủy.',
  completeWithdrawNoteBody:
    'Nếu bạn tiếp tục rút tiền, toàn bộ ưu đãi {{loyaltyProgramName}} đang áp dụng và hiện có của bạn sẽ bị hủy. Bạn sẽ mất <0>{{amount}}</0> tiền thưởng có thể nhận.',
  completeWithdrawMonetaryAndNonMonetaryPromotionNoteBody:
    'Nếu bạn tiếp tục rút tiền, toàn bộ ưu đãi {{loyaltyProgramName}} đang áp dụng và hiện có của bạn sẽ bị hủy. Bạn sẽ mất <0>{{amount}}</0> tiền thưởng có thể nhận và các khuyến mãi của bạn trong cửa hàng {{loyaltyProgramName}}.',
  completeWithdrawNonMonetaryPromotionNoteBody:
    'Nếu bạn tiếp tục rút tiền, toàn bộ ưu đãi {{loyaltyProgramName}} đang áp dụng và hiện có của bạn sẽ bị hủy. Bạn sẽ không thể dùng các khuyến mãi của mình trong cửa hàng {{loyaltyProgramName}} nữa.',
  purchaseKeysLabel: 'Sản phẩm đã mở khóa',
  bankAccountVerificationNotFoundNoteTitle: 'Không tìm thấy tài khoản ngân hàng',
  bankAccountVerificationNotFoundNoteBody:
    'Chúng tôi không tìm thấy tài khoản ngân hàng nào có IBAN {{iban}}. Vui lòng liên hệ bộ phận hỗ trợ.',
  missionsLabel: 'Nhiệm vụ',
  vouchersLabel: 'Voucher',
  voucherLabel: '{{count}} x voucher ({{amount}})',
  sportsBonusesLabel: 'Khuyến mãi thể thao',
}
