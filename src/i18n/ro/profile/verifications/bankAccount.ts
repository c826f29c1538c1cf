export const bankAccount = {
  addBankAccountDescription:
    'Ca să adaugi un cont bancar nou, completează datele de mai jos. Ele trebuie să corespundă cu cele de pe cardul bancar sau extrasul de cont, ca să putem procesa corect solicitarea ta.\n\nDupă ce trimiți formularul, echipa noastră începe verificarea. Aceasta are loc într-o etapă ulterioară.',
  addBankAccountNote:
    'Numele titularului trebuie să fie exact cel de pe cardul bancar sau extrasul de cont. Datele incorecte pot duce la întârzierea sau respingerea solicitării tale.',
  ibanTextInputLabel: 'Cod IBAN',
  archiveBankAccountDescription:
    'Ești pe cale să elimini contul bancar {{bankAccountNumber}}. Spune-ne de ce vrei să îl elimini.',
  reasonTextInputLabel: 'Motiv',
  archiveBankAccountButton: 'Elimină contul bancar',
  archiveBankAccountSuccessMessage: 'Contul bancar {{bankAccountNumber}} a fost eliminat.',
  archiveMainBankAccountErrorMessage:
    'Acesta este contul tău bancar principal. Setează mai întâi alt cont ca principal.',
  accountHolderNameTextInputLabel: 'Titularul contului',
  addBankAccountButton: 'Adaugă contul bancar',
  selectionEmptyStateTitle: 'Momentan nu este nevoie de documente',
  filePickerTitle: 'Extras de cont',
  filePickerCaption: 'Alege o imagine',
  updateButton: 'Trimite',
  uploadVerificationFileSuccessMessage:
    'Verificarea contului tău bancar a fost trimisă. Așteaptă puțin cât îți analizăm documentele.',
  cancelButton: 'Anulează',
  informationText:
    'Poți folosi o fotografie a cardului bancar sau un certificat de identitate bancară (RIB). Toate informațiile trebuie să fie clar vizibile.\r\n\r\nDacă folosești cardul bancar, ascunde codul CVC.',
  verifyWithBankTitle: 'Verificare prin banca ta',
  instantlyVerifiedText: 'Verificare instant',
  easyToUseText: 'Ușor de folosit',
  extraSecureText: 'Extra sigur',
  verifyWithBankButton: 'Verifică prin banca ta',
  addNewBankAccountTitle: 'Adaugă un cont bancar nou',
  addNewBankAccountDescription:
    'Adaugă un cont bancar nou confirmându-ți identitatea în siguranță. Urmează pașii ca să îți confirmi datele și să asociezi contul.',
  addNewBankAccountButton: 'Adaugă un cont bancar nou',
}
