import { depositBonus } from './depositBonus'
import { depositStartedErrorReason } from './depositStartedErrorReason'
import { paymentMethod } from './paymentMethod'

const storedDetails =
  'Khi bạn kích hoạt thanh toán một chạm, thông tin thanh toán của bạn được lưu an toàn để những lần nạp sau chỉ cần một chạm, không phải xác thực thêm.'
const ownAccount =
  'Bạn có trách nhiệm nạp tiền một chạm từ tài khoản ngân hàng của chính mình. Tiền rút chỉ được chuyển về chính tài khoản đó.'

export const deposit = {
  usePreviousCardCheckboxInputLabel: 'Dùng tài khoản ngân hàng trước đó',
  methodSelectionScreenTitle: 'Nạp tiền',
  lastDepositMethodHeader: 'Phương thức nạp gần nhất',
  quickDepositButton: 'Nạp nhanh',
  editAmountButtonAccessibilityLabel: 'Sửa số tiền nạp',
  depositLimitReachedNoteDescription: 'Bạn đã đạt giới hạn nạp tiền.',
  depositLimitReachedNoteButton: 'Xem giới hạn của bạn',
  depositLimitReachedWithAmountNoteDescription:
    'Bạn đã đạt giới hạn nạp tiền. Bạn có thể nạp {{amount}} từ {{dateTime}}.',
  depositNotAllowedNoteDescription:
    'Hiện bạn không thể nạp tiền. Nếu cho rằng đây là nhầm lẫn, vui lòng liên hệ bộ phận hỗ trợ.',
  depositNotAllowedNoteButton: 'Liên hệ hỗ trợ',
  netDepositLimitReachedNoteDescription: 'Bạn đã đạt giới hạn nạp ròng.',
  netDepositLimitReachedNoteButton: 'Xem giới hạn của bạn',
  balanceLimitReachedNoteDescription: 'Bạn đã đạt giới hạn số dư.',
  balanceLimitReachedNoteButton: 'Đổi giới hạn số dư',
  balanceLimitReachedNoteDescriptionBlocksPlay: 'Bạn đã đạt giới hạn số dư. Để chơi tiếp, bạn cần yêu cầu rút tiền.',
  balanceLimitReachedNoteButtonBlocksPlay: 'Yêu cầu rút tiền',
  netDepositLimitInfo: {
    header: 'Giới hạn nạp ròng',
    errorStateHeader: 'Không tải được giới hạn nạp ròng',
    errorStateInformationText:
      'Đã xảy ra lỗi khi tải giới hạn nạp ròng. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ nếu lỗi vẫn tiếp diễn.',
  },
  paymentMethod,
  depositNotAllowedReason: {
    closedLoopCheckBalance:
      'Số dư hiện tại của bạn đến từ {{lastPaymentMethod}} và chỉ có thể rút về nơi đã nạp. Vui lòng tiếp tục nạp bằng phương thức đó hoặc rút tiền trước.',
    closedLoopCheckMethod:
      'Tiền nạp bằng phương thức này chỉ có thể rút về nơi đã nạp, mà số dư hiện tại của bạn đến từ {{lastPaymentMethod}}. Vui lòng rút tiền trước hoặc chọn phương thức không có hạn chế này.',
    mainAccountNotConfigured: 'Bạn chưa đặt tài khoản ngân hàng chính. Vui lòng kiểm tra phần cài đặt.',
    dailyUsesPaymentMethodLimitExceeded: 'Hôm nay bạn đã dùng hết số lần cho phép của phương thức này.',
    mainAccountNotVerified:
      'Tài khoản ngân hàng chính của bạn chưa được xác minh. Để xác minh, vui lòng nạp tiền lần đầu bằng iDEAL.',
  },
  unknownLastPaymentMethod: 'một nguồn không xác định',
  amountSelectionScreenTitle: 'Chọn số tiền',
  methodDepositHeader: 'Nạp tiền qua {{methodName}}',
  paymentMethodHeader: 'Phương thức thanh toán',
  changeMethodButton: 'Đổi phương thức',
  otherDepositMethodsHeader: 'Phương thức nạp khác',
  oneClickDepositHeader: 'Nạp tiền một chạm',
  fastAndEasyStamp: 'Nhanh và dễ',
  preferDepositingInPersonLabel: 'Bạn có muốn nạp tiền trực tiếp tại casino không?',
  findACasinoLink: 'Tìm casino',
  amountInput: {
    inputAccessibilityLabel: 'Số tiền nạp',
    decreaseAmountAccessibilityLabel: 'Giảm số tiền',
    increaseAmountAccessibilityLabel: 'Tăng số tiền',
  },
  codeTextInputLabel: 'Mã',
  verificationCodeTextInputLabel: 'Mã xác minh',
  walletIdTextInputLabel: 'ID ví',
  amountHeader: 'Số tiền',
  spainStaticBankTransfer: {
    recipientLabel: 'Người nhận',
    ibanLabel: 'IBAN (số tài khoản ngân hàng)',
    copySuccess: 'Đã sao chép {{text}} vào bộ nhớ tạm.',
    copyError: 'Không sao chép được vào bộ nhớ tạm.',
    descriptionLabel: 'Nội dung',
    bankTransferDetailsHeader: 'Thông tin chuyển khoản',
    transferInstructions: 'Vui lòng chuyển số tiền bạn muốn từ tài khoản ngân hàng của bạn đến:',
    copyButtonAccessibilityLabel: 'Sao chép {{label}} vào bộ nhớ tạm',
    noteTitle: 'Lưu ý:',
    noteUsername:
      'Vui lòng ghi <b>tên người dùng</b> và <b>số định danh</b> của bạn vào nội dung chuyển khoản để chúng tôi xử lý nhanh hơn.',
    noteMinimumAmount: 'Số tiền chuyển khoản tối thiểu là <b>10 €</b>.',
    noteNotInstant: 'Tiền không được cộng ngay. Khoản chuyển nhận được vào ngày thường sẽ được cộng vào ngày hôm sau.',
    noteWeekends: 'Khoản chuyển vào cuối tuần hoặc ngày lễ sẽ được cộng vào ngày làm việc tiếp theo.',
    noteOwnAccount: 'Tài khoản của bạn sẽ bị khóa nếu bạn thanh toán bằng phương thức của người khác.',
    depositLimitLeftRowLabel: 'Giới hạn nạp tiền {{period, lowercase}} còn lại',
  },
  amountPlaceholder: 'Số tiền',
  depositButton: 'Nạp tiền',
  amountValidation: {
    required: 'Vui lòng chọn số tiền bạn muốn nạp',
    minimumDepositAmount: 'Số tiền nạp tối thiểu là {{amount}}',
    depositLimit:
      'Bạn chỉ có thể nạp tối đa {{amount}} do giới hạn nạp tiền {{period}} của bạn. <a>Đổi giới hạn nạp tiền</a>',
    netDepositLimit: 'Bạn chỉ có thể nạp tối đa {{amount}} do giới hạn nạp ròng {{period}} của bạn',
    balanceLimit: 'Bạn chỉ có thể nạp tối đa {{amount}} trước khi đạt giới hạn số dư',
    maximumDepositAmount: 'Số tiền nạp tối đa là {{amount}}',
  },
  depositStartedErrorReason,
  bankAccountVerificationRequiredNoteTitle: 'Cần xác minh tài khoản ngân hàng',
  bankAccountVerificationRequiredNoteBody:
    'Tài khoản ngân hàng bạn chọn chưa được xác minh. Vui lòng xác minh để dùng thanh toán một chạm.',
  verifyBankAccountButton: 'Xác minh ngay',
  depositNotAllowedTitle: 'Không thể xử lý lệnh nạp tiền',
  bankAccountUnverifiedConfirmButton: 'Xác minh tài khoản ngân hàng',
  paymentCredentialsUnverifiedConfirmButton: 'Xem thông tin thanh toán',
  bankAccountUnverifiedCancelButton: 'Hủy',
  processOneClickPaymentButton: 'Nạp tiền một chạm',
  activateOneClickButton: 'Kích hoạt một chạm',
  makeFirstDepositButton: 'Nạp tiền lần đầu',
  oneClickPaymentHeader: 'Thanh toán một chạm',
  oneClickPaymentInfoButtonAccessibilityLabel: 'Tìm hiểu về thanh toán một chạm',
  oneClickPaymentInfoSheetBody: storedDetails,
  oneClickPaymentInfoSheetActiveBody:
    'Thông tin thanh toán của bạn được lưu an toàn để thanh toán một chạm mà không phải xác thực thêm. <b>Lưu ý:</b> tiền nạp phải đến từ tài khoản ngân hàng của chính bạn. Để bảo vệ bạn, tiền rút chỉ được chuyển về chính tài khoản đó.',
  chooseAccountHeader: 'Chọn tài khoản',
  bankAccountNumberTextInputLabel: 'Số tài khoản ngân hàng',
  otherBankAccountLabel: 'Tài khoản ngân hàng khác',
  activateOneClickErrorMessage:
    'Hiện bạn không thể thêm thông tin thanh toán mới vì tiền nạp bằng phương thức này chỉ có thể rút về nơi đã nạp. Để dùng lại thông tin đã lưu, vui lòng kích hoạt lại thanh toán một chạm.',
  activateOneClickNoteTitle: 'Lưu ý',
  oneClickOwnAccountNoteBody: ownAccount,
  oneClickNewAccountNoteBody: 'Bạn cần kích hoạt lại thanh toán một chạm cho tài khoản ngân hàng mới.',
  oneClickDetailsKeptLabel: 'Thông tin thanh toán của bạn được lưu để nạp tiền một chạm.',
  oneClickNoteBody: `${storedDetails} <b>Lưu ý:</b> ${ownAccount}`,
  depositBonus,
  bonusSelectionScreenTitle: 'Tiền thưởng',
  header: 'Nạp tiền vào tài khoản',
}
