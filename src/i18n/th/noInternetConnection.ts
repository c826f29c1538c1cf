export const noInternetConnection = {
  title: 'ไม่มีการเชื่อมต่ออินเทอร์เน็ต',
  informationText: 'โปรดตรวจดูการเชื่อมต่อของคุณ เราจะดำเนินการต่อทันทีที่คุณกลับมาออนไลน์',
  reconnectingMessage: 'กำลังเชื่อมต่ออีกครั้ง…',
  toastMessage: 'คุณออฟไลน์อยู่',
  restoredToastMessage: 'คุณกลับมาออนไลน์แล้ว',
  notSentMessage: 'ไม่มีการเชื่อมต่อ จึงยังไม่ได้ส่งอะไรไป โปรดลองอีกครั้ง',
}
