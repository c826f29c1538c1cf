export const bankAccount = {
  addBankAccountDescription:
    'Për të shtuar një llogari bankare të re, plotësoni të dhënat më poshtë. Ato duhet të përputhen me kartën ose ekstraktin bankar, që ta përpunojmë saktë kërkesën.\n\nPasi ta dërgoni formularin, ekipi ynë do të fillojë verifikimin. Kjo bëhet në një hap të mëvonshëm.',
  addBankAccountNote:
    'Emri i titullarit të llogarisë duhet të jetë saktësisht si në kartën ose ekstraktin bankar. Të dhënat e pasakta mund ta vonojnë kërkesën ose të çojnë në refuzimin e saj.',
  ibanTextInputLabel: 'Numri IBAN',
  archiveBankAccountDescription: 'Po hiqni llogarinë bankare {{bankAccountNumber}}. Na tregoni pse doni ta hiqni.',
  reasonTextInputLabel: 'Arsyeja',
  archiveBankAccountButton: 'Hiq llogarinë bankare',
  archiveBankAccountSuccessMessage: 'Llogaria bankare {{bankAccountNumber}} u hoq.',
  archiveMainBankAccountErrorMessage:
    'Kjo është llogaria juaj kryesore bankare. Caktoni më parë një tjetër si kryesore.',
  accountHolderNameTextInputLabel: 'Titullari i llogarisë',
  addBankAccountButton: 'Shto llogari bankare',
  selectionEmptyStateTitle: 'Për momentin nuk duhen dokumente',
  filePickerTitle: 'Ekstrakt bankar',
  filePickerCaption: 'Zgjidh një imazh',
  updateButton: 'Dërgo',
  uploadVerificationFileSuccessMessage:
    'Verifikimi i llogarisë bankare u dërgua. Prisni derisa të shqyrtojmë dokumentet.',
  cancelButton: 'Anulo',
  informationText:
    'Mund të përdorni një foto të kartës bankare ose një vërtetim të të dhënave bankare (RIB). Të gjitha të dhënat duhet të duken qartë.\r\n\r\nNëse përdorni kartën bankare, mbuloni numrin CVC.',
  verifyWithBankTitle: 'Verifikohu me bankën',
  instantlyVerifiedText: 'Verifikim i menjëhershëm',
  easyToUseText: 'I lehtë në përdorim',
  extraSecureText: 'Edhe më i sigurt',
  verifyWithBankButton: 'Verifikohu me bankën',
  addNewBankAccountTitle: 'Shto një llogari bankare të re',
  addNewBankAccountDescription:
    'Shtoni një llogari bankare të re duke konfirmuar identitetin në mënyrë të sigurt. Ndiqni hapat për të konfirmuar të dhënat dhe për të lidhur llogarinë.',
  addNewBankAccountButton: 'Shto llogari bankare të re',
}
