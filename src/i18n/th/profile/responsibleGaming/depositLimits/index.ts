import { confirmation } from './confirmation'
import { multiLimit } from './multiLimit'

export const depositLimits = {
  depositLimitsHeader: 'ขีดจำกัดการฝาก',
  depositLimitRequestsHeader: 'คำขอขีดจำกัดการฝาก',
  depositLimitRequestsErrorStateHeader: 'โหลดคำขอขีดจำกัดการฝากของคุณไม่สำเร็จ',
  depositLimitRequestsErrorStateInformationText:
    'เกิดข้อผิดพลาดขณะโหลดขีดจำกัดการฝากของคุณ โปรดลองอีกครั้งภายหลังหรือติดต่อฝ่ายบริการลูกค้า',
  depositLimitRequestsEmptyStateTitle: 'คุณยังไม่ได้ขอเปลี่ยนขีดจำกัดการฝาก',
  informationText: 'ควบคุมการเล่นของคุณ ตั้งขีดจำกัดการฝากเพื่อกำหนดว่าคุณฝากได้เท่าไรต่อวัน ต่อสัปดาห์ หรือต่อเดือน',
  limitTitle: 'ขีดจำกัด {{period}}',
  amountLeftText: 'เหลือ {{amount}}',
  notSetText: 'ยังไม่ได้ตั้ง',
  changeLimitButton: 'เปลี่ยน',
  cancelLimitButton: 'ยกเลิก',
  newLimitActiveFromLabel: 'ขีดจำกัดใหม่ของคุณมีผลตั้งแต่ {{date}}',
  declineCooldownWarning: 'คำขอเปลี่ยนขีดจำกัดการฝากนี้ไม่ได้รับอนุมัติ คุณขอขีดจำกัดที่สูงขึ้นสำหรับช่วงเวลานี้ไม่ได้จนถึง {{dateUntil}}',
  updateLimitRequestTitle: '{{value}} (เปลี่ยนขีดจำกัด {{period}})',
  cancelLimitRequestTitle: 'ยกเลิกขีดจำกัด {{period}}',
  changeDepositLimitLabel: 'เปลี่ยนขีดจำกัด {{period}} ของคุณ',
  saveDepositLimitButton: 'บันทึกขีดจำกัด {{period}}',
  bottomSheetConfirmButton: 'ดำเนินการต่อ',
  bottomSheetCancelButton: 'ย้อนกลับ',
  cancelBalanceLimitBottomSheetTitle: 'ยกเลิกขีดจำกัดการฝาก',
  cancelBalanceLimitBottomSheetDescription: 'คุณแน่ใจไหมว่าต้องการยกเลิกขีดจำกัดการฝาก?',
  changeBalanceLimitBottomSheetDescription: 'คุณแน่ใจไหมว่าต้องการเปลี่ยนขีดจำกัดการฝากเป็น {{amount}}?',
  changeBalanceLimitBottomSheetTitle: 'เปลี่ยนขีดจำกัดการฝาก',
  changeLimitErrorMessage: 'เกิดข้อผิดพลาดขณะเปลี่ยนขีดจำกัดการฝากของคุณ โปรดลองอีกครั้งภายหลังหรือติดต่อฝ่ายบริการลูกค้า',
  openChatButton: 'เปิดแชต',
  statusNoteTitle: 'โปรดทราบ:',
  startTestButton: 'เริ่มทำแบบทดสอบ',
  detailedUserLimitStatus: {
    active: '',
    cancelled: '',
    expired: '',
    expiringUnknownReason: 'ขีดจำกัดการฝาก {{period}} ของคุณกำลังจะหมดอายุโดยไม่ทราบสาเหตุ',
    awaitingCooldownPeriodCancelRequest: 'ขีดจำกัดการฝาก {{period}} ของคุณจะถูกยกเลิกวันที่ {{date}}',
    awaitingCooldownPeriodUpdateRequest: 'ขีดจำกัดการฝาก {{period}} ของคุณจะเปลี่ยนเป็น {{amount}} วันที่ {{date}}',
    awaitingSolvencyVerificationDocuments:
      'เราต้องได้รับเอกสารแสดงความสามารถทางการเงินก่อนเปลี่ยนขีดจำกัดการฝาก {{period}} ของคุณ',
    awaitingApprovalFromBGC: 'คำขอของคุณรอการอนุมัติจากคณะกรรมการการพนันเบลเยียม (BGC)',
    awaitingApprovalFromNationalBank: 'ขีดจำกัดการฝาก {{period}} ของคุณรอการอนุมัติจากธนาคารแห่งชาติเบลเยียม',
    expiringCanExceedResponseUnknown: 'เกิดข้อผิดพลาดขณะติดต่อธนาคารแห่งชาติเบลเยียม โปรดติดต่อฝ่ายบริการลูกค้า',
    expiringManualApproval: 'ขีดจำกัดการฝาก {{period}} ของคุณกำลังจะหมดอายุหลังการอนุมัติจากเจ้าหน้าที่',
    awaitingManualApprovalResponsibleGamingTest:
      'ขีดจำกัดการฝาก {{period}} ของคุณรอการอนุมัติจากเจ้าหน้าที่เนื่องจากผลแบบทดสอบการเล่นอย่างรับผิดชอบ',
    awaitingResponsibleGamingTestResponse: 'โปรดทำแบบทดสอบการเล่นอย่างรับผิดชอบให้เสร็จเพื่อเปลี่ยนขีดจำกัดการฝาก {{period}} ของคุณ',
    awaitingResponsibleGamingContactMoment: 'เราต้องคุยกับคุณก่อนเพิ่มขีดจำกัด ฝ่ายบริการลูกค้าจะติดต่อคุณเร็วๆ นี้',
    awaitingFinancialVerificationApproval: 'เรากำลังตรวจสอบเอกสารทางการเงินของคุณ ขอบคุณที่รอ',
    none: '',
  },
  specialDepositLimitDGOJ: {
    specialDepositLimitDGOJWarning:
      'คุณขอขีดจำกัดการฝากเกินจำนวนต่อไปนี้ไม่ได้:\n{{defaultDailyLimit}} ยูโรต่อวัน\n{{defaultWeeklyLimit}} ยูโรต่อสัปดาห์\n{{defaultMonthlyLimit}} ยูโรต่อเดือน\nจนถึง: {{dateUntil}}\nเหตุผล: {{reason}}\nคุณยังลดขีดจำกัดได้',
    specialLimitPermissionReasons: {
      none: 'ไม่ทราบ',
      awaitingUpdateCooldownPeriod: 'ยังไม่พ้นระยะเวลารอหลังการเปลี่ยนขีดจำกัดครั้งล่าสุด',
      awaitingResponsibleGamingTestCooldownPeriod: 'ยังไม่พ้นระยะเวลารอหลังทำแบบทดสอบการเล่นอย่างรับผิดชอบ',
      awaitingDeclineCooldownPeriod: 'ยังไม่พ้นระยะเวลารอหลังคำขอที่ไม่ได้รับอนุมัติ',
    },
  },
  exceedRequest: {
    title: 'การตรวจสอบโดยธนาคารแห่งชาติเบลเยียม',
    requestDateCaption: 'วันที่ขอ: {{requestDate}}',
    description:
      'คุณต้องได้รับอนุมัติจากธนาคารแห่งชาติเบลเยียมเพื่อเพิ่มขีดจำกัดการฝากเกิน {{maxWeeklyFinancialVerificationRequired}} ต่อสัปดาห์ และถึงอย่างนั้นก็ต้องใช้เวลา 72 ชั่วโมงนับจากวันที่ขอก่อนที่ขีดจำกัดใหม่จะได้รับอนุมัติ',
    bgcCanExceedResponse: {
      canExceed: 'อนุมัติแล้ว',
      cannotExceed: 'ไม่อนุมัติ',
      unknown: 'ไม่ทราบ',
      pending: 'รอดำเนินการ',
    },
  },
  confirmation,
  amountValidation: {
    required: 'โปรดเลือกจำนวนเงินสำหรับขีดจำกัดการฝาก {{period}} ของคุณ',
    positive: 'ขีดจำกัดการฝาก {{period}} ของคุณต้องมากกว่า 0',
    minAmount: 'ขีดจำกัดการฝาก {{period}} ขั้นต่ำคือ {{amount}}',
    maxAmount: 'ขีดจำกัดการฝาก {{period}} สูงสุดคือ {{amount}}',
    valid: 'โปรดกรอกขีดจำกัดการฝากให้ถูกต้อง',
  },
  multiLimit,
}
