export const paymentCredentials = {
  optionsTitle: 'Tùy chọn',
  currentBadge: 'Hiện tại',
  expiresOnCaption: 'Hết hạn vào {{date}}',
  addPaymentCredentialCardTitle: 'Thêm {{credentialType}} mới',
  addPaymentCredentialCardDescription:
    'Hãy làm theo các bước để xác nhận thông tin và liên kết {{credentialType}} của bạn.',
  addPaymentCredentialButton: 'Thêm {{credentialType}}',
  uploadPaymentCredentialDocumentsCardTitle: 'Tải tài liệu lên',
  uploadPaymentCredentialDocumentsCardDescription:
    'Để xác minh {{credentialType}} của bạn, vui lòng tải lên các tài liệu cần thiết. Tài liệu giúp xác nhận thông tin thanh toán là thật và bảo vệ hồ sơ của bạn.',
  uploadPaymentCredentialDocumentsButton: 'Tải tài liệu lên',
  verifyButton: 'Xác minh',
  addPaymentCredential: {
    cardTitle: 'Thêm {{credentialType}} mới',
    paymentCredentialTypeTextInputLabel: '{{identifierType}}',
    paymentCredentialTypeTextInputPlaceholder: 'Nhập {{identifierType}}',
    accountHolderTextInputLabel: 'Chủ tài khoản',
    accountHolderTextInputPlaceholder: 'Nhập họ và tên',
    instructionsStep1: 'Để thêm {{credentialType}} mới, vui lòng điền thông tin bên dưới.',
    instructionsStep2: 'Thông tin phải khớp với {{credentialType}} của bạn để chúng tôi xử lý đúng yêu cầu.',
    instructionsStep3: 'Sau khi bạn gửi biểu mẫu, nhân viên của chúng tôi sẽ bắt đầu xác minh ở bước tiếp theo.',
    submitButton: 'Gửi',
    createPaymentCredentialBadRequestType: {
      validationFailed: 'Không thể thêm thông tin thanh toán của bạn. Vui lòng liên hệ bộ phận hỗ trợ.',
      unsupportedCredentialType: 'Loại thông tin thanh toán này không được hỗ trợ.',
      invalidIdentifier: 'Thông tin bạn nhập không hợp lệ. Vui lòng kiểm tra và thử lại.',
      actionNotAllowed: 'Bạn không được phép thêm thông tin thanh toán này. Vui lòng liên hệ bộ phận hỗ trợ.',
    },
  },
  archivePaymentCredential: {
    formSheetTitle: 'Ngừng dùng {{credentialType}} của bạn',
    formSheetDescription:
      'Vui lòng cho chúng tôi biết vì sao bạn muốn ngừng dùng {{credentialType}}. Ý kiến của bạn giúp chúng tôi cải thiện dịch vụ.',
    reasonTextInputPlaceholder: 'Nhập lý do',
    archivePaymentCredentialSuccessMessage: 'Đã ngừng dùng {{credentialType}} của bạn.',
    paymentCredentialErrorType: {
      invalidModelState: 'Không thể ngừng dùng thông tin thanh toán của bạn. Vui lòng liên hệ bộ phận hỗ trợ.',
      credentialNotFound: 'Không tìm thấy thông tin thanh toán.',
      mainPaymentCredential:
        'Bạn không thể ngừng dùng thông tin thanh toán này vì đây là thông tin chính của bạn. Trước tiên, hãy đặt thông tin khác làm thông tin chính.',
      paymentCredentialTypeDisabled: 'Loại thông tin thanh toán này hiện đang tắt.',
      paymentCredentialArchived: 'Thông tin thanh toán này đã ngừng dùng.',
    },
  },
  uploadDocuments: {
    cardTitle: 'Tải tài liệu lên',
    submissionGuidelinesNoteTitle: 'Hướng dẫn gửi tài liệu',
    submissionGuidelinesNoteDescription: {
      bGC: {
        creditCard: '',
        bankAccount:
          'Vui lòng cung cấp giấy xác nhận RIB, giấy tờ chứng minh bạn sở hữu tài khoản ngân hàng hoặc sao kê ngân hàng.\n\nTài liệu phải cho thấy rõ tên và thông tin tài khoản ngân hàng của bạn.',
        skrill:
          'Vui lòng cung cấp ảnh chụp màn hình tài khoản Skrill của bạn.\n\nẢnh phải cho thấy rõ tên, ID tài khoản và địa chỉ email của bạn.',
        neteller:
          'Vui lòng cung cấp ảnh chụp màn hình tài khoản Neteller của bạn.\n\nẢnh phải cho thấy rõ tên, ID tài khoản và địa chỉ email của bạn.',
        payPal:
          'Vui lòng cung cấp ảnh chụp màn hình thông tin liên hệ PayPal của bạn.\n\nẢnh phải cho thấy rõ địa chỉ email và địa chỉ của bạn.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      kSA: {
        creditCard:
          'Vui lòng cung cấp ảnh thẻ tín dụng của bạn.\n\nẢnh phải cho thấy rõ tên của bạn, số thẻ và ngày hết hạn.',
        bankAccount: '',
        skrill:
          'Vui lòng cung cấp ảnh chụp màn hình tài khoản Skrill của bạn.\n\nẢnh phải cho thấy rõ tên, ID tài khoản và địa chỉ email của bạn.',
        neteller:
          'Vui lòng cung cấp ảnh chụp màn hình tài khoản Neteller của bạn.\n\nẢnh phải cho thấy rõ tên, ID tài khoản và địa chỉ email của bạn.',
        payPal:
          'Vui lòng cung cấp ảnh chụp màn hình hồ sơ PayPal của bạn.\n\nẢnh phải cho thấy rõ địa chỉ email và địa chỉ của bạn.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      dGOJ: {
        creditCard:
          'Vui lòng cung cấp ảnh thẻ tín dụng của bạn.\n\nẢnh phải cho thấy rõ tên của bạn, số thẻ và ngày hết hạn.',
        bankAccount:
          'Vui lòng cung cấp giấy tờ chứng minh bạn sở hữu tài khoản ngân hàng.\n\nTài liệu phải cho thấy rõ tên và số tài khoản của bạn.',
        skrill:
          'Vui lòng cung cấp ảnh chụp màn hình tài khoản Skrill của bạn.\n\nẢnh phải cho thấy rõ tên, ID tài khoản và địa chỉ email của bạn.',
        neteller:
          'Vui lòng cung cấp ảnh chụp màn hình tài khoản Neteller của bạn.\n\nẢnh phải cho thấy rõ tên, ID tài khoản và địa chỉ email của bạn.',
        payPal:
          'Vui lòng cung cấp ảnh chụp màn hình hồ sơ PayPal của bạn.\n\nẢnh phải cho thấy rõ địa chỉ email và địa chỉ của bạn.',
        paysafeCard: '',
        rapidTransfer: '',
      },
    },
    uploadVerificationDocument: 'Tải lên tài liệu xác minh',
    confirmButton: 'Tải tài liệu lên',
    reachtedNumberOfAllowedDocumentsNoteTitle: 'Đã đủ số tài liệu tối đa',
    reachtedNumberOfAllowedDocumentsNoteDescription:
      'Bạn đã đạt số lượng tài liệu tối đa. Vui lòng liên hệ bộ phận hỗ trợ để được giải quyết.',
    uploadVerificationFileSuccessMessage: 'Đã gửi tài liệu thanh toán của bạn. Vui lòng chờ chúng tôi xem xét.',
    uploadPaymentCredentialVerificationFileBadRequestType: {
      validationFailed: 'Đã xảy ra lỗi. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ nếu lỗi vẫn tiếp diễn.',
      credentialNotFound: 'Không tìm thấy thông tin thanh toán này. Vui lòng thử lại hoặc liên hệ bộ phận hỗ trợ.',
      credentialWrongUser:
        'Thông tin thanh toán này không thuộc về tài khoản của bạn. Vui lòng thử lại hoặc liên hệ bộ phận hỗ trợ.',
      mimeTypeNotAllowed: 'Định dạng tệp này không được phép.',
      unsupportedDocumentType: 'Loại tài liệu này không được hỗ trợ.',
      credentialArchived: 'Bạn không thể tải tài liệu lên vì thông tin thanh toán này đã ngừng dùng.',
      uploadNotAllowedForStatus:
        'Hiện bạn không thể tải tài liệu lên cho thông tin thanh toán này. Vui lòng làm mới màn hình này hoặc liên hệ bộ phận hỗ trợ.',
      maxDocumentsReached: 'Bạn đã đạt số lượng tài liệu tối đa.',
      credentialTypeNotEnabled: 'Loại thông tin thanh toán này chưa được bật. Vui lòng liên hệ bộ phận hỗ trợ.',
    },
  },
  archivePaymentCredentialButton: 'Ngừng dùng {{credentialType}}',
  setMainPaymentCredential: {
    setDefaultButton: 'Đặt làm {{credentialType}} mặc định',
    successMessage: 'Đã cập nhật thông tin thanh toán chính của bạn.',
    error: {
      validationFailed: 'Đã xảy ra lỗi. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ nếu lỗi vẫn tiếp diễn.',
      userNotFound: 'Không thể đặt thông tin thanh toán chính. Vui lòng thử lại hoặc liên hệ bộ phận hỗ trợ.',
      credentialNotFound: 'Không thể đặt thông tin thanh toán chính. Vui lòng thử lại hoặc liên hệ bộ phận hỗ trợ.',
      credentialWrongUser: 'Không thể đặt thông tin thanh toán chính. Vui lòng thử lại hoặc liên hệ bộ phận hỗ trợ.',
      credentialArchived: 'Bạn không thể đặt thông tin thanh toán đã ngừng dùng làm thông tin chính.',
      actionNotAllowed: 'Thao tác này không được phép. Vui lòng liên hệ bộ phận hỗ trợ.',
      default: 'Không thể đặt thông tin thanh toán chính. Vui lòng thử lại hoặc liên hệ bộ phận hỗ trợ.',
    },
  },
}
