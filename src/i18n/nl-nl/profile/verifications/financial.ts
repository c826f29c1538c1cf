export const financial = {
  verificationStatusLabel: 'Status van de verificatie:',
  informationHeader: 'Hoe download ik mijn definitieve aanslag?',
  informationDescription:
    'Upload je definitieve aanslag inkomstenbelasting van de Belastingdienst. Dat is het enige document dat we accepteren. Daarop staan je naam, je inkomen en je belasting. We hoeven niet te weten waar je inkomen vandaan komt. Onze medewerkers beoordelen je document bijna meteen, of anders binnen 1 tot 2 werkdagen.',
  updateButton: 'Versturen',
  watchVideoButton: 'Video bekijken',
  uploadVerificationFileSuccessMessage:
    'Je financiële verificatie is verstuurd. Wacht even terwijl we je documenten beoordelen.',
  uploadTitle: 'Financiële documenten uploaden',
  filePickerTitle: 'Financiële verificatie',
  filePickerCaption: 'Kies een afbeelding',
  errorStateHeader: 'Het laden van de verificatievideo is mislukt',
  errorStateInformationText:
    'Er is iets misgegaan tijdens het laden van de verificatievideo. Probeer het later nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
  pageInfo: 'Heb je je definitieve aanslag al? <a>Upload hem hier</a>.',
  step1: {
    title: 'Stap 1: Log in bij Mijn Belastingdienst',
    item1: 'Ga naar de website: ',
    item2: 'Log in met je DigiD.',
  },
  step2: {
    title: 'Stap 2: Ga naar Inkomstenbelasting',
    item1: 'Kies in het menu bovenaan "Belastingzaken" en daarna "Inkomstenbelasting". Dat is meestal de eerste optie.',
    item2: 'Tik op het jaar waarvoor een definitieve aanslag beschikbaar is. Kies altijd de nieuwste versie.',
  },
  step3: {
    title: 'Stap 3: Download je definitieve aanslag inkomstenbelasting',
    item1: 'Kies het document "Definitieve aanslag" van dat jaar met "Belastingdienst" als afzender.',
    item2:
      'Er opent een nieuwe pagina. Tik nog eens op de bestandsnaam en bewaar het document. Op een telefoon deel je het document en bewaar je het in je bestanden.',
    item3: 'Upload het document onderaan deze pagina.',
  },
  noteCannotUploadTitle: 'Uploaden is niet mogelijk',
  cannotUploadUntilErrorMessage:
    'Je kunt om deze reden geen documenten uploaden: {{reason}} Probeer het na {{date}} opnieuw met een nieuw document.',
  cannotUploadErrorMessage: 'Je kunt dit document om deze reden niet uploaden: {{reason}}',
  reasonNotAllowedToUpload: {
    none: 'Er is een fout opgetreden. Probeer het later nog eens.',
    noUploadNeeded: 'Er zijn momenteel geen documenten nodig.',
    cooldownNotPassed: 'De wachtperiode is nog niet voorbij.',
    verificationTypeNotEnabled: 'Dit type verificatie is niet ingeschakeld.',
    userVerificationStatusInvalid: 'De status van je verificatie laat geen uploads toe.',
    uploadVerificationFileDataInvalid: 'Het bestand is niet geldig.',
    verificationFileTypeNotAllowed: 'Dit bestandstype is niet toegestaan.',
    mimeTypeNotAllowed: 'Dit bestandsformaat is niet toegestaan.',
    maxAmountOfDocumentsReached: 'Je hebt het maximumaantal documenten bereikt.',
  },
  noteTitle: 'Let op:',
  noteDescription:
    'Een verklaring geregistreerd inkomen of een ingediende belastingaangifte kunnen we niet accepteren.',
}
