export const wallet = {
  selectionEmptyStateTitle: '目前不需要任何文件',
  informationText: '请上传您 PayPal 钱包的屏幕截图。以下内容必须全部清晰可见：\n• 个人信息\n• 姓名\n• 电子邮箱\n• 地址',
  filePickerTitle: '钱包',
  filePickerCaption: '选择图片',
  updateButton: '提交',
}
