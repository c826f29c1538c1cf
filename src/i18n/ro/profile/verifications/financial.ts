export const financial = {
  verificationStatusLabel: 'Starea verificării:',
  informationHeader: 'Cum descarc decizia de impunere?',
  informationDescription:
    'Încarcă decizia finală de impunere („Definitieve aanslag”) de la autoritatea fiscală olandeză. Este singurul document pe care îl acceptăm. Arată numele tău, venitul și impozitul. Nu trebuie să știm de unde provine venitul tău. Echipa noastră îți analizează documentul aproape imediat sau în cel mult 1-2 zile lucrătoare.',
  updateButton: 'Trimite',
  watchVideoButton: 'Vezi clipul',
  uploadVerificationFileSuccessMessage:
    'Verificarea ta financiară a fost trimisă. Așteaptă puțin cât îți analizăm documentele.',
  uploadTitle: 'Încarcă documentele financiare',
  filePickerTitle: 'Verificare financiară',
  filePickerCaption: 'Alege o imagine',
  errorStateHeader: 'Nu am putut încărca clipul despre verificare',
  errorStateInformationText:
    'A apărut o eroare la încărcarea clipului despre verificare. Încercați din nou mai târziu sau contactați serviciul clienți dacă problema persistă.',
  pageInfo: 'Ai deja decizia de impunere? <a>Încarc-o aici</a>.',
  step1: {
    title: 'Pasul 1: Conectează-te la Mijn Belastingdienst',
    item1: 'Vizitează site-ul: ',
    item2: 'Conectează-te cu DigiD.',
  },
  step2: {
    title: 'Pasul 2: Deschide declarația de impozit pe venit',
    item1:
      'În meniul de sus, alege „Belastingzaken” (chestiuni fiscale), apoi „Inkomstenbelasting” (impozit pe venit). De obicei este prima opțiune.',
    item2: 'Apasă pe anul pentru care există o decizie finală de impunere. Alege întotdeauna cea mai nouă versiune.',
  },
  step3: {
    title: 'Pasul 3: Descarcă decizia finală de impunere',
    item1:
      'Alege documentul „Definitieve aanslag” (decizie finală de impunere) din anul respectiv, cu expeditorul „Belastingdienst”.',
    item2:
      'Se deschide o pagină nouă. Apasă din nou pe numele fișierului și salvează documentul. Pe telefon, distribuie documentul și salvează-l în fișierele tale.',
    item3: 'Încarcă documentul în partea de jos a acestei pagini.',
  },
  noteCannotUploadTitle: 'Încărcarea nu este posibilă',
  cannotUploadUntilErrorMessage:
    'Nu poți încărca documente din acest motiv: {{reason}} Încearcă din nou cu un document nou după {{date}}.',
  cannotUploadErrorMessage: 'Nu poți încărca acest document din următorul motiv: {{reason}}',
  reasonNotAllowedToUpload: {
    none: 'A apărut o eroare. Încearcă din nou mai târziu.',
    noUploadNeeded: 'Momentan nu este nevoie de documente.',
    cooldownNotPassed: 'Perioada de așteptare nu s-a încheiat încă.',
    verificationTypeNotEnabled: 'Acest tip de verificare nu este activat.',
    userVerificationStatusInvalid: 'Starea verificării tale nu permite încărcarea de documente.',
    uploadVerificationFileDataInvalid: 'Fișierul nu este valid.',
    verificationFileTypeNotAllowed: 'Acest tip de fișier nu este permis.',
    mimeTypeNotAllowed: 'Acest format de fișier nu este permis.',
    maxAmountOfDocumentsReached: 'Ai atins numărul maxim de documente.',
  },
  noteTitle: 'Reține:',
  noteDescription: 'Nu putem accepta o declarație de venit înregistrată sau o declarație fiscală depusă.',
}
