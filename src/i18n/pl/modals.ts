export const modals = {
  accountClosed: {
    title: 'Twoje konto jest zamknięte',
    informationText: 'Na to konto nie można się już zalogować. W razie pytań skontaktuj się z obsługą klienta.',
  },
  accountInactive: {
    title: 'Twoje konto jest nieaktywne',
    informationText:
      'Twoje konto nie było używane od dłuższego czasu. Skontaktuj się z obsługą klienta, aby je ponownie aktywować.',
  },
  bankAcountVerificationWithBankStatus: {
    successTitle: 'Konto bankowe zweryfikowane',
    successBody: 'Twoje konto bankowe zostało zweryfikowane. Możesz teraz zlecać na nie wypłaty.',
    errorTitle: 'Konto bankowe niezweryfikowane',
    truelayerErrorBody:
      'Wystąpił błąd podczas weryfikacji Twojego konta bankowego. Spróbuj ponownie później, a jeśli problem się powtarza, skontaktuj się z obsługą klienta.',
    verificationFailedErrorBody:
      'Twój bank nie potwierdził weryfikacji. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
    notBegunErrorBody: 'Nie trwa żadna weryfikacja w Twoim banku. Możesz ją rozpocząć na swoim koncie.',
  },
  depositStatus: {
    success: {
      title: 'Wpłata przyjęta',
      informationText: 'Pieniądze zostały dodane do Twojego salda.',
      earlierInformationText:
        'To Twoja wcześniejsza wpłata. Nowa nie została zrealizowana i nie wykorzystano do niej bonusu.',
      continuePlaying: 'Graj dalej',
    },
    error: {
      title: 'Wpłata nie powiodła się',
      informationText:
        'Twoja wpłata nie została zrealizowana. Spróbuj ponownie, a jeśli problem się powtarza, skontaktuj się z obsługą klienta.',
      tryAgainButton: 'Spróbuj ponownie',
    },
    pending: {
      title: 'Wpłata w toku',
      informationText: 'Przetwarzamy Twoją wpłatę. Gdy tylko się zakończy, dodamy pieniądze do Twojego salda.',
    },
  },
  geoBlocked: {
    title: 'Niedostępne w Twoim kraju',
    informationText:
      'Nie możesz korzystać z tej aplikacji w miejscu, w którym teraz jesteś.\n\nKraj: {{currentCountry}}\nAdres IP: {{ip}}',
  },
  ipBlocked: {
    title: 'Dostęp zablokowany',
    informationText:
      'Nie możesz korzystać z tej aplikacji z obecnego adresu IP. Jeśli uważasz, że to pomyłka, skontaktuj się z obsługą klienta.',
  },
  linkClashingUser: {
    header: 'Masz już konto',
    description:
      'Znaleźliśmy istniejące konto z tymi samymi danymi:\n\nE-mail: {{email}}\nNumer telefonu: {{phoneNumber}}\nKrajowy numer identyfikacyjny: {{nationalNumber}}\n\nCzy chcesz połączyć swój sposób logowania z tym kontem?',
    confirmButton: 'Połącz konta',
    cancelButton: 'Anuluj',
  },
  maintenance: {
    title: 'Zaraz wracamy',
    informationText: 'Pracujemy nad aplikacją. Zajrzyj tu za chwilę.',
  },
  needsConsent: {
    title: 'Potrzebujemy Twojej zgody',
    informationText: 'Aby dalej korzystać z {{tenantName}}, odpowiedz na poniższe punkty.',
    preferencesTitle: 'Twoje preferencje',
    preferencesDescription: 'Wybierz, jak możemy się z Tobą kontaktować.',
    serviceContractsTitle: 'Regulaminy i umowy',
    serviceContractsDescription: 'Aby kontynuować, przeczytaj te dokumenty i zaakceptuj je.',
    acceptText: 'Znam i akceptuję dokument <a>{{contractName}}</a>',
    submitButton: 'Potwierdź',
    cancelButton: 'Anuluj',
    needsApprovalErrorMessage: 'Aby kontynuować, zaakceptuj wszystkie wymagane punkty.',
    addPhoneNumberAlertTitle: 'Dodaj numer telefonu',
    addPhoneNumberAlertMessage: 'Chcesz otrzymywać SMS-y, ale nie mamy jeszcze Twojego numeru telefonu.',
    addPhoneNumberAlertConfirmButton: 'Dodaj numer',
    addPhoneNumberAlertCancelButton: 'Nie teraz',
    preferenceName: {
      allSms: 'Chcę otrzymywać SMS-y z promocjami',
      bonusMail: 'Chcę otrzymywać e-mailem najnowsze promocje i oferty',
      newsLetterMail: 'Chcę otrzymywać e-mailem aktualności',
      unknown: 'Chcę otrzymywać inne wiadomości',
    },
    serviceContract: {
      errorStateHeader: 'Nie udało się wczytać umowy',
      errorStateInformationText:
        'Wystąpił błąd podczas wczytywania umowy. Spróbuj ponownie później lub skontaktuj się z obsługą klienta.',
    },
  },
  notAllowedToPlay: {
    title: 'Nie możesz grać',
    informationText: 'Nie możesz grać, ponieważ {{reason}}.',
    closeButton: 'Zamknij',
  },
  popupNotifications: {
    nextButton: 'Dalej',
    closeButton: 'Zamknij',
    depositButton: 'Wpłać',
    verifyUserIdentityButton: 'Zweryfikuj tożsamość',
  },
  tooManyRequests: {
    title: 'Zbyt wiele żądań',
    informationText:
      'Twoje urządzenie wysłało zbyt wiele żądań w krótkim czasie. Odczekaj chwilę, zanim przejdziesz dalej.',
    resumeButton: 'Dalej',
    cooldownTitle: 'Dalej za {{count}} s',
  },
  unsubscribeEmail: {
    title: 'Zrezygnuj z naszych e\u2011maili',
    emailTextInputLabel: 'Adres e-mail',
    emailTextInputPlaceholder: 'Podaj adres e-mail',
    unsubscribeButton: 'Zrezygnuj',
    cancelButton: 'Anuluj',
    unsubscribeEmailSuccessMessage: 'Nie będziemy już wysyłać Ci e-maili.',
    unsubscribeFromNotificationResult: {
      unknownError:
        'Nie udało się zapisać Twojej rezygnacji. Spróbuj ponownie później lub skontaktuj się z obsługą klienta.',
      wrongCodeError: 'Ten link do rezygnacji jest nieprawidłowy. Użyj linku z najnowszego e-maila od nas.',
      wrongEmailError: 'Wiadomość została wysłana na inny adres e-mail.',
    },
  },
}
