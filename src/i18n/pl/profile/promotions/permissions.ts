export const permissions = {
  title: 'Funkcje {{tenantName}}',
  description: 'Wybierz funkcje, z których chcesz korzystać. Możesz je włączyć lub wyłączyć w każdej chwili.',
  enableAllButton: 'Włącz wszystkie funkcje',
  termsAndConditions: 'Regulamin',
  manageOptInPermissionsButton: 'Zarządzaj zgodami',
  goBackButton: 'Wróć',
  loyaltyOptIn: {
    title: '{{loyaltyProgramName, capitalize}}',
    description:
      'Dołącz do {{loyaltyProgramName}}, programu lojalnościowego {{tenantName}}. Za każdy zakład na prawdziwe pieniądze otrzymujesz {{loyaltySpendablePointsName}}, a Twoje {{statusPointsName}} rosną. Zdobywaj wyższe rangi, lepsze nagrody i zniżki w sklepie {{loyaltyshopName}}.',
    featureLockedTitle: 'Ta funkcja wymaga Twojej zgody',
    featureLockedDescriptionLabel:
      'Nie masz włączonej zgody na tę funkcję. Włącz ją, aby odkryć nowe sposoby na dobrą zabawę w {{tenantName}}.',
  },
  splashOptIn: {
    title: '{{splashQuizName, capitalize}}',
    description: 'Rozwiąż quiz {{splashQuizName}} i wygrywaj po drodze nagrody. Sprawdź go teraz.',
    featureLockedTitle: '{{splashQuizName, capitalize}} – wymagana zgoda',
    featureLockedDescriptionLabel:
      'Nie masz włączonej zgody na quiz {{splashQuizName}}. Możesz ją włączyć w swoich zgodach.',
  },
  moneyVaultOptIn: {
    title: 'Skarbiec',
    featureLockedDescriptionLabel: 'Nie masz włączonej zgody na skarbiec. Możesz ją włączyć w swoich zgodach.',
    featureLockedTitle: 'Ta funkcja wymaga Twojej zgody',
    description:
      'Użyj swoich tokenów ({{moneyVaultTokensName}}), aby złamać kod jednego z sejfów. Im większy sejf, tym większa nagroda.',
  },
  operatorJackpotOptIn: {
    title: 'Jackpoty',
    description:
      'Zagraj w ulubioną grę z dowolną stawką, aby mieć szansę na jeden z jackpotów. Więcej informacji znajdziesz na stronie o jackpotach.',
    featureLockedTitle: 'Jackpoty – wymagana zgoda',
    featureLockedDescriptionLabel: 'Nie masz włączonej zgody na tę funkcję. Możesz ją włączyć w swoich zgodach.',
  },
  notAllowed: {
    title: 'Promocje są niedostępne dla Twojego konta',
    description:
      'Ta strona nie jest dostępna dla Ciebie, ponieważ nie możesz otrzymywać promocji. W razie pytań skontaktuj się z obsługą klienta.',
  },
}
