export const permissions = {
  title: 'Funktioner hos {{tenantName}}',
  description: 'Vælg de funktioner, du vil bruge. Du kan altid vælge dem til eller fra.',
  enableAllButton: 'Slå alle funktioner til',
  termsAndConditions: 'Vilkår og betingelser',
  manageOptInPermissionsButton: 'Administrer tilvalg',
  goBackButton: 'Gå tilbage',
  loyaltyOptIn: {
    title: '{{loyaltyProgramName, capitalize}}',
    description:
      'Bliv medlem af {{loyaltyProgramName}}, loyalitetsprogrammet hos {{tenantName}}. Hver indsats med rigtige penge giver dig {{loyaltySpendablePointsName}} og flere {{statusPointsName}}. Nå en højere rang, vind bedre belønninger, og få rabat i {{loyaltyshopName}}.',
    featureLockedTitle: 'Funktionen er låst af dine tilvalg',
    featureLockedDescriptionLabel:
      'Du har ikke valgt denne funktion til. Slå den til for at få flere måder at have det sjovt på hos {{tenantName}}.',
  },
  splashOptIn: {
    title: '{{splashQuizName, capitalize}}',
    description: 'Gennemfør {{splashQuizName}}, og vind præmier undervejs. Prøv det nu.',
    featureLockedTitle: '{{splashQuizName, capitalize}}: låst',
    featureLockedDescriptionLabel:
      'Dine tilvalg låser for {{splashQuizName}}. Du kan slå funktionen til under dine tilvalg.',
  },
  moneyVaultOptIn: {
    title: 'Pengeboks',
    featureLockedDescriptionLabel: 'Pengeboksen er låst af dine tilvalg. Du kan slå den til under dine tilvalg.',
    featureLockedTitle: 'Funktionen er låst af dine tilvalg',
    description:
      'Brug dine {{moneyVaultTokensName}} til at knække koden til en af boksene. Jo større boks, jo større præmie.',
  },
  operatorJackpotOptIn: {
    title: 'Jackpots',
    description:
      'Spil dit yndlingsspil med en hvilken som helst indsats, og få chancen for at vinde en af vores jackpots. Læs mere på siden om jackpots.',
    featureLockedTitle: 'Jackpots er låst',
    featureLockedDescriptionLabel: 'Funktionen er låst af dine tilvalg. Du kan slå den til under dine tilvalg.',
  },
  notAllowed: {
    title: 'Tilbud er ikke tilgængelige for din konto',
    description:
      'Du har ikke adgang til denne side, fordi du ikke kan modtage tilbud. Kontakt gerne kundeservice, hvis du har spørgsmål.',
  },
}
