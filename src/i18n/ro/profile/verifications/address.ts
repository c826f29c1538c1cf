export const address = {
  verificationStatusLabel: 'Starea verificării:',
  addressLabel: 'Adresă',
  verificationEmptyStateTitle: 'Momentan nu este nevoie de documente',
  informationText:
    'Poți folosi o factură la utilități (gaz, apă sau electricitate), un extras de card de credit sau un extras de cont. Trebuie să fie vizibile toate acestea:\n• Data emiterii (cu cel mult 3 luni în urmă)\n• Numele și prenumele\n• Adresa de domiciliu\nAsigură-te că toate colțurile documentului apar în imagine, ca să vedem că este autentic.',
  filePickerTitle: 'Dovadă de domiciliu',
  filePickerCaption: 'Alege o imagine',
  updateButton: 'Trimite',
  uploadVerificationFileSuccessMessage:
    'Verificarea adresei tale a fost trimisă. Așteaptă puțin cât îți analizăm documentele.',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Verificare instant',
  easyToUseText: 'Ușor de folosit',
  extraSecureText: 'Extra sigur',
  verifyWithItsmeButton: 'Verifică prin itsme®',
  textDivider: 'sau',
  showOtherOptionsButton: 'Vezi alte opțiuni de verificare',
  idin: {
    title: 'Verificarea adresei',
    description:
      'Îți verificăm adresa automat. Facem mai întâi câteva verificări și, dacă este nevoie, te trimitem la iDIN.',
    currentAddressTitle: 'Adresa actuală',
    verifiedNoteTitle: 'Adresă verificată',
    verifiedNoteBody: 'Adresa ta este deja verificată. Nu mai trebuie să faci nimic.',
    verifyNowButton: 'Verifică acum',
    error: {
      unknown: 'A apărut o eroare necunoscută la conectarea cu iDIN.',
      invalidRegulator: 'iDIN nu este disponibil în țara ta. Contactează serviciul clienți.',
      invalidRequestBody: 'Solicitarea nu a fost validă. Încearcă din nou sau contactează serviciul clienți.',
      tooManyAttempts: 'Ai încercat de prea multe ori. Încearcă din nou mai târziu sau contactează serviciul clienți.',
      noVerificationFoundOnRetry: 'Nu am găsit verificarea ta. Încearcă din nou sau contactează serviciul clienți.',
      invalidStateVerification:
        'Verificarea ta nu este într-o stare validă. Încearcă din nou mai târziu sau contactează serviciul clienți.',
      userIsDeceased: 'Nu avem voie să verificăm datele introduse. Contactează serviciul clienți pentru ajutor.',
      userIsCuratele: 'Conform legii, o persoană cu aceste date nu are voie să deschidă un cont.',
    },
    errorToastMessage:
      'A apărut o eroare la verificarea adresei tale. Încearcă din nou sau contactează serviciul clienți.',
    mismatchNoteTitle: 'Reține:',
    mismatchNoteBody:
      'Nu am putut verifica adresa ta pentru că datele noastre nu corespund cu cele de la iDIN. Verifică dacă numele și adresa ta sunt corecte. Îți poți actualiza adresa <a>aici</a>.',
  },
}
