export const modals = {
  accountClosed: {
    title: 'บัญชีของคุณปิดแล้ว',
    informationText: 'คุณใช้บัญชีนี้เข้าสู่ระบบไม่ได้อีก หากมีคำถาม โปรดติดต่อฝ่ายบริการลูกค้า',
  },
  accountInactive: {
    title: 'บัญชีของคุณไม่มีการใช้งาน',
    informationText: 'คุณไม่ได้ใช้บัญชีเป็นเวลานาน โปรดติดต่อฝ่ายบริการลูกค้าเพื่อเปิดใช้อีกครั้ง',
  },
  bankAcountVerificationWithBankStatus: {
    successTitle: 'ยืนยันบัญชีธนาคารแล้ว',
    successBody: 'บัญชีธนาคารของคุณได้รับการยืนยันแล้ว คุณใช้ถอนเงินได้เลย',
    errorTitle: 'ยืนยันบัญชีธนาคารไม่สำเร็จ',
    truelayerErrorBody: 'เกิดข้อผิดพลาดขณะยืนยันบัญชีธนาคารของคุณ โปรดลองอีกครั้งภายหลัง หรือติดต่อฝ่ายบริการลูกค้าหากยังพบปัญหา',
    verificationFailedErrorBody: 'ธนาคารของคุณไม่ได้ตอบรับการยืนยัน โปรดลองอีกครั้งหรือติดต่อฝ่ายบริการลูกค้า',
    notBegunErrorBody: 'ไม่มีการยืนยันกับธนาคารของคุณที่กำลังดำเนินการอยู่ คุณเริ่มได้จากบัญชีของคุณ',
  },
  depositStatus: {
    success: {
      title: 'ฝากเงินสำเร็จ',
      informationText: 'เราเพิ่มเงินเข้ายอดเงินของคุณแล้ว',
      earlierInformationText: 'นี่คือการฝากครั้งก่อนของคุณ การฝากครั้งใหม่ยังไม่เกิดขึ้น และยังไม่ได้ใช้โบนัส',
      continuePlaying: 'เล่นต่อ',
    },
    error: {
      title: 'ฝากเงินไม่สำเร็จ',
      informationText: 'การฝากของคุณไม่เสร็จสมบูรณ์ โปรดลองอีกครั้ง หรือติดต่อฝ่ายบริการลูกค้าหากยังพบปัญหา',
      tryAgainButton: 'ลองอีกครั้ง',
    },
    pending: {
      title: 'กำลังฝากเงิน',
      informationText: 'การฝากของคุณกำลังดำเนินการ เงินจะเข้ายอดเงินของคุณเมื่อเสร็จสมบูรณ์',
    },
  },
  geoBlocked: {
    title: 'ใช้ในประเทศของคุณไม่ได้',
    informationText: 'คุณใช้แอปนี้จากตำแหน่งปัจจุบันไม่ได้\n\nประเทศ: {{currentCountry}}\nที่อยู่ IP: {{ip}}',
  },
  ipBlocked: {
    title: 'การเข้าใช้ถูกบล็อก',
    informationText: 'คุณใช้แอปนี้จากที่อยู่ IP ปัจจุบันไม่ได้ หากคิดว่าเป็นข้อผิดพลาด โปรดติดต่อฝ่ายบริการลูกค้า',
  },
  linkClashingUser: {
    header: 'คุณมีบัญชีอยู่แล้ว',
    description:
      'เราพบบัญชีที่มีข้อมูลเดียวกัน:\n\nอีเมล: {{email}}\nหมายเลขโทรศัพท์: {{phoneNumber}}\nเลขประจำตัวประชาชน: {{nationalNumber}}\n\nคุณต้องการเชื่อมต่อการเข้าสู่ระบบกับบัญชีนี้ไหม?',
    confirmButton: 'เชื่อมต่อบัญชี',
    cancelButton: 'ยกเลิก',
  },
  maintenance: {
    title: 'เราจะกลับมาเร็วๆ นี้',
    informationText: 'เรากำลังปรับปรุงแอป โปรดกลับมาใหม่ในอีกสักครู่',
  },
  needsConsent: {
    title: 'เราต้องขอความยินยอมจากคุณ',
    informationText: 'ก่อนใช้ {{tenantName}} ต่อ โปรดตอบหัวข้อด้านล่าง',
    preferencesTitle: 'ตัวเลือกของคุณ',
    preferencesDescription: 'เลือกวิธีที่เราติดต่อคุณได้',
    serviceContractsTitle: 'ข้อกำหนดและสัญญา',
    serviceContractsDescription: 'โปรดอ่านและยอมรับเอกสารเหล่านี้เพื่อดำเนินการต่อ',
    acceptText: 'ฉันได้อ่านและยอมรับ <a>{{contractName}}</a>',
    submitButton: 'ยืนยัน',
    cancelButton: 'ยกเลิก',
    needsApprovalErrorMessage: 'โปรดยอมรับหัวข้อที่จำเป็นทั้งหมดเพื่อดำเนินการต่อ',
    addPhoneNumberAlertTitle: 'เพิ่มหมายเลขโทรศัพท์',
    addPhoneNumberAlertMessage: 'คุณต้องการรับ SMS แต่เรายังไม่มีหมายเลขโทรศัพท์ของคุณ',
    addPhoneNumberAlertConfirmButton: 'เพิ่มหมายเลขโทรศัพท์',
    addPhoneNumberAlertCancelButton: 'ไว้ทีหลัง',
    preferenceName: {
      allSms: 'ฉันต้องการรับโปรโมชันทาง SMS',
      bonusMail: 'ฉันต้องการรับโปรโมชันและข้อเสนอล่าสุดทางอีเมล',
      newsLetterMail: 'ฉันต้องการรับข่าวสารทางอีเมล',
      unknown: 'ฉันต้องการรับข้อความอื่น',
    },
    serviceContract: {
      errorStateHeader: 'โหลดสัญญาไม่สำเร็จ',
      errorStateInformationText: 'เกิดข้อผิดพลาดขณะโหลดสัญญา โปรดลองอีกครั้งภายหลังหรือติดต่อฝ่ายบริการลูกค้า',
    },
  },
  notAllowedToPlay: {
    title: 'คุณไม่มีสิทธิ์เล่น',
    informationText: 'คุณเล่นไม่ได้ เนื่องจาก {{reason}}',
    closeButton: 'ปิด',
  },
  popupNotifications: {
    nextButton: 'ถัดไป',
    closeButton: 'ปิด',
    depositButton: 'ฝากเงิน',
    verifyUserIdentityButton: 'ยืนยันตัวตนของคุณ',
  },
  tooManyRequests: {
    title: 'คำขอมากเกินไป',
    informationText: 'อุปกรณ์ของคุณส่งคำขอมากเกินไปในเวลาสั้นๆ โปรดรอสักครู่ก่อนดำเนินการต่อ',
    resumeButton: 'ดำเนินการต่อ',
    cooldownTitle: 'ดำเนินการต่อได้ใน {{count}} วินาที',
  },
  unsubscribeEmail: {
    title: 'เลิกรับอีเมลของเรา',
    emailTextInputLabel: 'อีเมล',
    emailTextInputPlaceholder: 'กรอกอีเมล',
    unsubscribeButton: 'เลิกรับอีเมล',
    cancelButton: 'ยกเลิก',
    unsubscribeEmailSuccessMessage: 'คุณเลิกรับอีเมลแล้ว',
    unsubscribeFromNotificationResult: {
      unknownError: 'เลิกรับอีเมลไม่สำเร็จ โปรดลองอีกครั้งภายหลังหรือติดต่อฝ่ายบริการลูกค้า',
      wrongCodeError: 'ลิงก์เลิกรับอีเมลนี้ไม่ถูกต้อง โปรดใช้ลิงก์ในอีเมลล่าสุดของคุณ',
      wrongEmailError: 'นี่ไม่ใช่อีเมลที่ได้รับข้อความนั้น',
    },
  },
}
