export const bankAccount = {
  addBankAccountDescription:
    'Um ein neues Bankkonto hinzuzufügen, fülle die Felder unten aus. Deine Angaben müssen mit deiner Bankkarte oder deinem Kontoauszug übereinstimmen, damit wir deinen Antrag richtig bearbeiten können.\n\nSobald du das Formular gesendet hast, beginnt unser Team mit der Verifizierung. Das geschieht in einem späteren Schritt.',
  addBankAccountNote:
    'Der Name des Kontoinhabers muss genau so lauten wie auf der Bankkarte oder dem Kontoauszug. Bei falschen Angaben kann sich dein Antrag verzögern oder abgelehnt werden.',
  ibanTextInputLabel: 'IBAN',
  archiveBankAccountDescription:
    'Du bist dabei, das Bankkonto {{bankAccountNumber}} zu entfernen. Sag uns, warum du es entfernen möchtest.',
  reasonTextInputLabel: 'Grund',
  archiveBankAccountButton: 'Bankkonto entfernen',
  archiveBankAccountSuccessMessage: 'Das Bankkonto {{bankAccountNumber}} wurde entfernt.',
  archiveMainBankAccountErrorMessage: 'Das ist dein Hauptkonto. Mach zuerst ein anderes Konto zum Hauptkonto.',
  accountHolderNameTextInputLabel: 'Kontoinhaber',
  addBankAccountButton: 'Bankkonto hinzufügen',
  selectionEmptyStateTitle: 'Zurzeit brauchen wir keine Dokumente',
  filePickerTitle: 'Kontoauszug',
  filePickerCaption: 'Bild wählen',
  updateButton: 'Senden',
  uploadVerificationFileSuccessMessage:
    'Die Verifizierung deines Bankkontos wurde gesendet. Bitte warte, während wir deine Dokumente prüfen.',
  cancelButton: 'Abbrechen',
  informationText:
    'Du kannst ein Foto deiner Bankkarte oder einen Bankidentitätsnachweis (RIB) verwenden. Alle Angaben müssen gut lesbar sein.\r\n\r\nWenn du deine Bankkarte verwendest, verdecke die Prüfnummer (CVC).',
  verifyWithBankTitle: 'Über deine Bank verifizieren',
  instantlyVerifiedText: 'Sofort verifiziert',
  easyToUseText: 'Einfach zu nutzen',
  extraSecureText: 'Besonders sicher',
  verifyWithBankButton: 'Über deine Bank verifizieren',
  addNewBankAccountTitle: 'Neues Bankkonto hinzufügen',
  addNewBankAccountDescription:
    'Füge ein neues Bankkonto hinzu, indem du deine Identität sicher bestätigst. Folge den Schritten, um deine Angaben zu bestätigen und das Bankkonto zu verknüpfen.',
  addNewBankAccountButton: 'Neues Bankkonto hinzufügen',
} as const
