export const financial = {
  verificationStatusLabel: 'Trạng thái xác minh:',
  informationHeader: 'Cách tải thông báo thuế',
  informationDescription:
    'Vui lòng tải lên thông báo thuế thu nhập chính thức ("Definitieve aanslag") của cơ quan thuế Hà Lan. Đây là tài liệu duy nhất chúng tôi chấp nhận. Tài liệu này cho thấy tên, thu nhập và tiền thuế của bạn. Chúng tôi không cần biết thu nhập của bạn đến từ đâu. Nhân viên của chúng tôi sẽ xem xét tài liệu gần như ngay lập tức, hoặc trong vòng 1 đến 2 ngày làm việc.',
  updateButton: 'Gửi',
  watchVideoButton: 'Xem video',
  uploadVerificationFileSuccessMessage: 'Đã gửi tài liệu xác minh tài chính của bạn. Vui lòng chờ chúng tôi xem xét.',
  uploadTitle: 'Tải lên tài liệu tài chính',
  filePickerTitle: 'Xác minh tài chính',
  filePickerCaption: 'Chọn ảnh',
  errorStateHeader: 'Không tải được video xác minh',
  errorStateInformationText:
    'Đã xảy ra lỗi khi tải video xác minh. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ nếu lỗi vẫn tiếp diễn.',
  pageInfo: 'Nếu đã có thông báo thuế, hãy <a>tải lên tại đây</a>.',
  step1: {
    title: 'Bước 1: Đăng nhập vào Mijn Belastingdienst',
    item1: 'Hãy vào trang web: ',
    item2: 'Đăng nhập bằng DigiD của bạn.',
  },
  step2: {
    title: 'Bước 2: Mở tờ khai thuế thu nhập',
    item1:
      'Trong menu phía trên, hãy chọn “Belastingzaken” (các vấn đề thuế), rồi chọn “Inkomstenbelasting” (thuế thu nhập). Đây thường là mục đầu tiên.',
    item2: 'Hãy chạm vào năm đã có thông báo thuế chính thức. Luôn chọn phiên bản mới nhất.',
  },
  step3: {
    title: 'Bước 3: Tải thông báo thuế thu nhập chính thức',
    item1:
      'Hãy chọn tài liệu “Definitieve aanslag” (thông báo thuế chính thức) của năm đó, với người gửi là “Belastingdienst”.',
    item2:
      'Một trang mới sẽ mở ra. Hãy chạm lại vào tên tệp và lưu tài liệu. Trên điện thoại, hãy chia sẻ tài liệu và lưu vào mục tệp.',
    item3: 'Hãy tải tài liệu lên ở cuối trang này.',
  },
  noteCannotUploadTitle: 'Không thể tải lên',
  cannotUploadUntilErrorMessage:
    'Bạn không thể tải tài liệu lên vì lý do sau: {{reason}} Vui lòng thử lại với tài liệu mới sau {{date}}.',
  cannotUploadErrorMessage: 'Bạn không thể tải tài liệu này lên vì lý do sau: {{reason}}',
  reasonNotAllowedToUpload: {
    none: 'Đã xảy ra lỗi. Vui lòng thử lại sau.',
    noUploadNeeded: 'Hiện không cần tài liệu nào.',
    cooldownNotPassed: 'Chưa hết thời gian chờ.',
    verificationTypeNotEnabled: 'Loại xác minh này chưa được bật.',
    userVerificationStatusInvalid: 'Trạng thái xác minh của bạn không cho phép tải tài liệu lên.',
    uploadVerificationFileDataInvalid: 'Tệp không hợp lệ.',
    verificationFileTypeNotAllowed: 'Loại tệp này không được phép.',
    mimeTypeNotAllowed: 'Định dạng tệp này không được phép.',
    maxAmountOfDocumentsReached: 'Bạn đã đạt số lượng tài liệu tối đa.',
  },
  noteTitle: 'Lưu ý:',
  noteDescription: 'Chúng tôi không thể chấp nhận bản kê thu nhập đã đăng ký hoặc tờ khai thuế đã nộp.',
}
