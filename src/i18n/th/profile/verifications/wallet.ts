export const wallet = {
  selectionEmptyStateTitle: 'ขณะนี้ไม่ต้องใช้เอกสาร',
  informationText:
    'โปรดอัปโหลดภาพหน้าจอวอลเล็ต PayPal ของคุณ โดยต้องเห็นข้อมูลต่อไปนี้ทั้งหมด:\n• ข้อมูลส่วนตัว\n• ชื่อและนามสกุล\n• อีเมล\n• ที่อยู่',
  filePickerTitle: 'วอลเล็ต',
  filePickerCaption: 'เลือกรูปภาพ',
  updateButton: 'ส่ง',
}
