export const financial = {
  verificationStatusLabel: 'Status weryfikacji:',
  informationHeader: 'Jak pobrać decyzję podatkową?',
  informationDescription:
    'Prześlij ostateczną decyzję podatkową („Definitieve aanslag”) z holenderskiego urzędu skarbowego. To jedyny dokument, który przyjmujemy. Widać na nim Twoje imię i nazwisko, dochód i podatek. Nie musimy wiedzieć, skąd pochodzi Twój dochód. Nasi pracownicy sprawdzą dokument niemal od razu, a najpóźniej w ciągu 1–2 dni roboczych.',
  updateButton: 'Wyślij',
  watchVideoButton: 'Obejrzyj film',
  uploadVerificationFileSuccessMessage:
    'Twoje dokumenty do weryfikacji finansowej zostały wysłane. Poczekaj, aż je sprawdzimy.',
  uploadTitle: 'Prześlij dokumenty finansowe',
  filePickerTitle: 'Weryfikacja finansowa',
  filePickerCaption: 'Wybierz zdjęcie',
  errorStateHeader: 'Nie udało się wczytać filmu o weryfikacji',
  errorStateInformationText:
    'Wystąpił błąd podczas wczytywania filmu o weryfikacji. Spróbuj ponownie później, a jeśli problem się powtarza, skontaktuj się z obsługą klienta.',
  pageInfo: 'Masz już decyzję podatkową? <a>Prześlij ją tutaj</a>.',
  step1: {
    title: 'Krok 1: Zaloguj się do Mijn Belastingdienst',
    item1: 'Odwiedź stronę internetową: ',
    item2: 'Zaloguj się przez DigiD.',
  },
  step2: {
    title: 'Krok 2: Otwórz swoje zeznanie podatkowe',
    item1:
      'W menu u góry wybierz „Belastingzaken” (sprawy podatkowe), a potem „Inkomstenbelasting” (podatek dochodowy). Zwykle jest to pierwsza opcja.',
    item2: 'Naciśnij rok, dla którego jest dostępna ostateczna decyzja. Zawsze wybieraj najnowszą wersję.',
  },
  step3: {
    title: 'Krok 3: Pobierz ostateczną decyzję podatkową',
    item1:
      'Wybierz z tego roku dokument „Definitieve aanslag” (ostateczna decyzja podatkowa), którego nadawcą jest „Belastingdienst”.',
    item2:
      'Otworzy się nowa strona. Naciśnij ponownie nazwę pliku i zapisz dokument. Na telefonie udostępnij dokument i zapisz go w swoich plikach.',
    item3: 'Prześlij dokument na dole tej strony.',
  },
  noteCannotUploadTitle: 'Nie można przesłać dokumentów',
  cannotUploadUntilErrorMessage:
    'Nie możesz przesłać dokumentów z tego powodu: {{reason}} Spróbuj ponownie z nowym dokumentem po {{date}}.',
  cannotUploadErrorMessage: 'Nie możesz przesłać tego dokumentu z tego powodu: {{reason}}',
  reasonNotAllowedToUpload: {
    none: 'Wystąpił błąd. Spróbuj ponownie później.',
    noUploadNeeded: 'Obecnie nie potrzebujemy żadnych dokumentów.',
    cooldownNotPassed: 'Okres oczekiwania jeszcze się nie skończył.',
    verificationTypeNotEnabled: 'Ten rodzaj weryfikacji nie jest włączony.',
    userVerificationStatusInvalid: 'Status Twojej weryfikacji nie pozwala na przesyłanie dokumentów.',
    uploadVerificationFileDataInvalid: 'Plik jest nieprawidłowy.',
    verificationFileTypeNotAllowed: 'Ten typ pliku jest niedozwolony.',
    mimeTypeNotAllowed: 'Ten format pliku jest niedozwolony.',
    maxAmountOfDocumentsReached: 'Osiągnięto maksymalną liczbę dokumentów.',
  },
  noteTitle: 'Uwaga:',
  noteDescription: 'Nie możemy przyjąć zaświadczenia o zarejestrowanym dochodzie ani złożonego zeznania podatkowego.',
}
