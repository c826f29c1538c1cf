import { microblinkVerification } from './microblinkVerification'

export const identity = {
  verificationStatusLabel: 'Starea verificării:',
  verificationEmptyStateTitle: 'Momentan nu avem nevoie de documente de la tine.',
  requiredNoteTitle: 'Verifică-ți identitatea',
  requiredNoteDescription: 'Verifică-ți identitatea acum ca să ai acces la depuneri, retrageri și toate jocurile.',
  verifiedNoteTitle: 'Identitate verificată',
  verifiedNoteDescription: 'Totul este în regulă. Contul tău este complet activ.',
  expiredNoteDescription: 'Identitatea ta este verificată, dar documentul tău a expirat între timp.',
  verifiedNoteExpirationDate: 'Data expirării:',
  declinedNoteTitle: 'A apărut o problemă',
  declinedNoteDescription:
    'A apărut o problemă cu fotografia cărții tale de identitate. Vezi detaliile în e-mailul primit și încearcă din nou.',
  declinedNoteSubmittedDate: 'Trimis:',
  underProgressNoteTitle: 'În curs de analiză',
  underProgressNoteDescription:
    'Îți analizăm documentele, ceea ce durează de obicei câteva minute. Nu mai trebuie să faci nimic.',
  idFrontMissingNoteDescription: 'Îți analizăm documentele. Mai poți trimite o fotografie cu fața.',
  idBackMissingNoteDescription: 'Îți analizăm documentele. Mai poți trimite o fotografie cu spatele.',
  bothMissingNoteDescription: 'Identitatea ta este verificată, dar mai avem nevoie de fotografii cu noul tău document.',
  underProgressNoteSubmittedDate: 'Trimis:',
  verificationStatusCardTitle: 'Starea verificării',
  documentsSubmittedStepTitle: 'Documente trimise',
  verificationDeclinedStepTitle: 'Verificare respinsă',
  underReviewStepTitle: 'În curs de analiză',
  underReviewStepSubtitle: 'De obicei câteva minute',
  resubmitDocumentsStepTitle: 'Trimite din nou documentele',
  fixIssueStepSubtitle: 'Rezolvă problema',
  submittedDateToday: 'Astăzi - {{time}}',
  showVerificationMethods: 'Arată metodele de verificare',
  hideVerificationMethods: 'Ascunde metodele de verificare',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Verificare instant',
  easyToUseText: 'Ușor de folosit',
  extraSecureText: 'Extra sigur',
  verifyWithItsmeButton: 'Verifică prin itsme®',
  identificationNumberTextInputLabel: 'Numărul cărții de identitate',
  expirationDateTextInputLabel: 'Data expirării',
  expirationDateTextInputPlaceholder: 'zz.ll.aaaa',
  informationText:
    'Documentul tău poate fi un pașaport, o carte de identitate sau un card de cetățean. Trebuie să fie vizibile toate acestea:\n- Fotografia\n- Numele complet\n- Data emiterii\n- Data expirării\n- Data nașterii\n- Numărul de identificare\n- Rândurile MRZ sau codul de bare\nInclude toate colțurile cardului, ca să putem confirma că este autentic. Trimite o fotografie a fiecărei părți dacă ambele conțin informații.',
  idFrontFilePickerTitle: 'Carte de identitate (față)',
  idFrontFilePickerCaption: 'Alege o imagine',
  idBackFilePickerTitle: 'Carte de identitate (verso)',
  idBackFilePickerCaption: 'Alege o imagine',
  updateButton: 'Actualizează',
  verificationSuccessMessage: 'Verificarea identității tale a fost actualizată.',
  dateSavedMessage: 'Data expirării a fost salvată.',
  uploadIdentityVerificationDocumentsCardTitle: 'Încarcă documentele',
  uploadIdentityVerificationDocumentsCardBody:
    'Verifică-ți identitatea încărcând în siguranță o fotografie a cărții de identitate. Asigură-te că documentul este clar și lizibil.',
  uploadIdentityVerificationDocumentsCardButton: 'Verifică prin încărcare',
  checkinCardTitle: 'Scanează actele de identitate',
  checkinCardBody:
    'Verifică-ți identitatea în siguranță scanând pașaportul, cartea de identitate sau permisul de conducere cel mai recent. Pregătește documentul și urmează pașii de pe ecran.',
  checkinCardBodyBGC:
    'Scanează cartea de identitate belgiană sau cardul de cetățean. Dacă nu ai niciunul, folosește pașaportul.',
  checkinOpenIdScanButton: 'Verifică acum',
  checkinOpenIdScanAgainButton: 'Verifică din nou',
  checkinVerifiedNoteDescription: 'Documentele tale au fost verificate. Nu mai trebuie să faci nimic.',
  checkinDeclinedNoteDescription:
    'Documentele tale au fost respinse. Verifică dacă documentul este valabil și încearcă din nou.',
  checkinWaitingForApprovalNoteDescription:
    'Îți analizăm documentele, ceea ce durează de obicei câteva minute. Dacă durează mai mult, contactează serviciul clienți.',
  canNotStartCheckinVerificationReason: {
    none: 'A apărut o eroare necunoscută. Încearcă din nou sau contactează serviciul clienți.',
    tooManyAttempts:
      'Momentan nu mai poți folosi această metodă. Încearcă din nou mai târziu sau contactează serviciul clienți.',
  },
  checkinVerification: {
    errorStateHeader: 'Verificarea nu a putut fi pornită',
    saveCheckinVerificationSuccessMessage: 'Scanarea actului tău a fost trimisă și este în curs de analiză.',
    saveCheckinVerificationErrorMessage:
      'A apărut o eroare la procesarea scanării documentului. Încearcă din nou sau contactează serviciul clienți.',
  },
  veridasCardTitle: 'Scanează actele de identitate',
  veridasCardBody: 'Verifică-ți identitatea scanând actul de identitate.',
  veridasOpenScanButton: 'Verifică acum',
  veridasOpenScanAgainButton: 'Verifică din nou',
  veridasVerifiedNoteDescription: 'Documentele tale au fost verificate. Nu mai trebuie să faci nimic.',
  veridasDeclinedNoteDescription:
    'Documentele tale au fost respinse. Verifică dacă documentul este valabil și încearcă din nou.',
  veridasWaitingForApprovalNoteDescription:
    'Îți analizăm documentele, ceea ce durează de obicei câteva minute. Dacă durează mai mult, contactează serviciul clienți.',
  veridasVerification: {
    tokenErrorTitle: 'Verificarea nu a putut fi pornită',
    tokenErrorDescription:
      'A apărut o eroare la pornirea verificării. Încearcă din nou sau contactează serviciul clienți.',
    processingErrorTitle: 'Verificarea nu a putut fi procesată',
    processingErrorDescription:
      'A apărut o eroare la procesarea verificării. Încearcă din nou sau contactează serviciul clienți.',
    iframeError: 'A apărut o eroare în timpul scanării. Încearcă din nou.',
    processVerificationSuccessMessage: 'Verificarea ta a fost trimisă.',
    maxAttemptsReachedTitle: 'Ai atins numărul maxim de încercări',
    maxAttemptsReachedDescription:
      'Ai atins numărul maxim de încercări de verificare. Încearcă din nou mai târziu sau contactează serviciul clienți.',
  },
  microblinkVerification,
  microblinkCardTitle: 'Verificarea identității',
  microblinkCardBody: 'Scanează actul de identitate ca să îți verifici profilul.',
  microblinkOpenScanButton: 'Scanează documentul',
  microblinkOpenScanAgainButton: 'Scanează din nou',
  microblinkVerifiedNoteDescription: 'Identitatea ta este verificată.',
  microblinkDeclinedNoteDescription: 'Verificarea identității tale a fost respinsă.',
  microblinkWaitingForApprovalNoteDescription: 'Îți verificăm identitatea.',
}
