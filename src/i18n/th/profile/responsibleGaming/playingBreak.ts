export const playingBreak = {
  header: 'การพักเล่น',
  informationText: 'ควบคุมเวลาเล่นของคุณ\n\nการเล่นออนไลน์ควรเป็นเรื่องสนุก หากรู้สึกว่าเล่นมากเกินกว่าที่คุณรับไหว โปรดพักเล่น',
  unknownBreakNote: 'เราตรวจสอบไม่ได้ว่าคุณอยู่ระหว่างการพักเล่นแล้วหรือไม่ แต่คุณยังเริ่มการพักเล่นได้',
  durationRadioInputLabel: 'ระยะเวลา',
  durationRequiredErrorMessage: 'โปรดเลือกระยะเวลา',
  customEndDatePickerInputLabel: 'กำหนดวันที่สิ้นสุดเอง',
  customEndDateRequiredErrorMessage: 'โปรดเลือกวันที่สิ้นสุด',
  confirmationTitle: 'คุณกำลังจะพักเล่น',
  untilSubtitle: 'จนถึง {{date}} เวลา {{time}}',
  noCashGamesOrDepositsSubtitle: 'คุณจะเล่นเกมเงินจริงหรือฝากเงินไม่ได้',
  withdrawalAvailableSubtitle: 'คุณยังถอนเงินได้',
  customEndDateOptionLabel: 'กำหนดวันที่สิ้นสุดเอง',
  customEndDatePickerPlaceholder: 'วว/ดด/ปปปป',
  reasonTypePickerInputLabel: 'เหตุผล',
  confirmationReasonTextInputLabel: 'รายละเอียด',
  confirmationReasonTextInputPlaceholder: 'บอกเราว่าทำไมคุณจึงอยากพักเล่น',
  confirmationReasonRequiredErrorMessage: 'โปรดกรอกรายละเอียด',
  confirmButton: 'ยืนยันการพักเล่น',
  cancelButton: 'ยกเลิก',
  confirmFormSheetTitle: 'พักเล่นไหม?',
  confirmFormSheetDescription: 'คุณแน่ใจไหมว่าต้องการพักเล่นจนถึง {{date}}?',
  confirmFormSheetYesButton: 'ใช่',
  confirmFormSheetNoButton: 'ไม่',
  playingBreakSuccessMessage: 'การพักเล่นของคุณเริ่มแล้ว',
  cancellationDescription:
    'คุณอยู่ระหว่างการพักเล่นและจะเล่นไม่ได้จนถึง {{date}} เวลา {{time}}\n\nการพักเล่นของคุณจะสิ้นสุดใน {{duration}}\n\nหากคิดว่าเป็นข้อผิดพลาด โปรดส่งคำขอยกเลิกด้านล่าง เจ้าหน้าที่จะตรวจสอบภายใน 24 ชั่วโมง',
  cancellationReasonTextInputLabel: 'เหตุผล',
  cancellationReasonTextInputPlaceholder: 'บอกเราว่าทำไมคุณจึงอยากยกเลิกการพักเล่น',
  cancellationReasonRequiredErrorMessage: 'โปรดกรอกเหตุผล',
  requestCancellationButton: 'ขอยกเลิก',
  playingBreakCancellationSuccessMessage: 'ส่งคำขอยกเลิกการพักเล่นของคุณแล้ว',
  playingBreakUserOptionReasonType: {
    other: { optionLabel: 'อื่นๆ', informationMessage: '' },
    discontent: {
      optionLabel: 'ฉันไม่พอใจ',
      informationMessage: 'ช่วยเราปรับปรุงให้ดีขึ้น โปรดติดต่อฝ่ายบริการลูกค้าและบอกเราว่าคุณคิดอย่างไร เรารับฟังความเห็นของคุณ',
    },
    unfair: {
      optionLabel: 'ฉันไม่มีโอกาสชนะอย่างเป็นธรรม',
      informationMessage:
        'เราปฏิบัติตามกฎหมายการพนันท้องถิ่นอย่างครบถ้วน ผ่านการตรวจสอบทุกปี และรับประกันการเล่นที่เป็นธรรม หากมีคำถาม โปรดติดต่อฝ่ายบริการลูกค้า',
    },
    feelingUnwell: {
      optionLabel: 'ฉันรู้สึกไม่ค่อยดี',
      informationMessage:
        'การพักบ้างเป็นเรื่องดี การพนันควรเป็นเรื่องสนุก หากอยากพูดคุย โปรดติดต่อฝ่ายบริการลูกค้า และดูหัวข้อการเล่นอย่างรับผิดชอบในศูนย์ช่วยเหลือของเรา',
    },
    prevention: {
      optionLabel: 'ฉันอยากพักไว้ก่อนเพื่อป้องกัน',
      informationMessage: 'โปรดเดิมพันอย่างรับผิดชอบเสมอ และลองพิจารณาลดขีดจำกัดของคุณด้วย หากมีคำถาม โปรดติดต่อฝ่ายบริการลูกค้า',
    },
    inactive: {
      optionLabel: 'ฉันไม่ได้เล่นแล้ว',
      informationMessage: 'คุณกลับมาเปิดใช้โปรไฟล์อีกครั้งได้ทุกเมื่อ',
    },
    competitor: {
      optionLabel: 'ฉันชอบผู้ให้บริการรายอื่นมากกว่า',
      informationMessage: 'ขอบคุณที่บอกให้เราทราบ',
    },
  },
  playingBreakCancellationStatus: {
    none: {
      title: 'คุณอยู่ระหว่างการพักเล่น',
      description: 'คุณจะเล่นไม่ได้จนถึง <0>{{date}} เวลา {{time}}</0>',
    },
    requested: {
      title: 'ขอยกเลิกแล้ว',
      description:
        'คุณได้ขอยกเลิกการพักเล่น โปรดรอคำตอบจากเรา ระหว่างนี้การพักเล่นของคุณยังมีผล และจะสิ้นสุดวันที่ <0>{{date}} เวลา {{time}}</0>',
    },
    approved: {
      title: 'อนุมัติการยกเลิกแล้ว',
      description:
        'คำขอของคุณได้รับอนุมัติแล้ว แต่ต้องพ้นระยะเวลารอก่อนจึงจะยกเลิกการพักเล่นได้ การพักเล่นจะถูกยกเลิกวันที่ <0>{{date}} เวลา {{time}}</0>',
    },
    declined: {
      title: 'ไม่อนุมัติการยกเลิก',
      description: 'คำขอยกเลิกการพักเล่นของคุณไม่ได้รับอนุมัติ คุณจะเล่นไม่ได้จนถึง <0>{{date}} เวลา {{time}}</0>',
    },
  },
  notAllowedToCancelReasonType: {
    none: 'ไม่มี',
    noActivePlayingBreak: 'ไม่มีการพักเล่นที่ยกเลิกได้',
    durationShorterThanRegulatorThreshold: 'คุณยกเลิกการพักเล่นนี้ไม่ได้เพราะสั้นกว่า 6 เดือน',
    nonCancellableReason: 'การพักเล่นประเภทนี้ยกเลิกไม่ได้',
  },
  notAllowedToCancelReason: { noteTitle: 'โปรดทราบ:' },
}
