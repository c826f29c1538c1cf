import type { Changes } from '../adapt'

export const actionSheets: Changes<'actionSheets'> = {
  autoLogout: {
    title: 'Je bent afgemeld',
    description: 'Je was een tijdje inactief. Daarom hebben we je afgemeld om je account te beschermen.',
    logInButton: 'Opnieuw aanmelden',
  },
  inactivity: {
    description: 'Je bent al een tijdje inactief. Druk op "{{confirmText}}" om aangemeld te blijven.',
    logOutButton: 'Afmelden',
  },
  depositOnboarding: {
    depositMoney: {
      errorStateInformationText:
        'Er ging iets mis tijdens het laden van de betaalmethodes. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    },
  },
  exceedingLimits: {
    header: 'Houd je limieten in het oog',
  },
  gameInfo: {
    playNowButton: 'Speel nu',
    playDemoButton: 'Speel demo',
  },
  gamingSessionOverview: {
    activeGamingSessionFoundTitle: 'Je hebt een actieve sessie op een ander toestel',
    gamingSessionErrorType: {
      genericError:
        'Er ging iets mis met je speelsessie. Probeer het later opnieuw of neem contact op met de klantendienst.',
    },
  },
  gamingSessionSummariesForLoginSession: {
    loginSessionRecapTitle: 'Gespeeld sinds je aanmelding',
    loginSessionRecapDescription: 'Dit heb je per spel ingezet en gewonnen sinds je aanmelding.',
    sessionDurationLabel: 'Tijd aangemeld',
  },
  gamingSessionLogout: {
    title: 'Gespeeld sinds je aanmelding',
    youWillBeLoggedOutLabel: 'Je wordt over {{countDown}} s afgemeld',
    logoutButton: 'Nu afmelden',
  },
  limitOverview: {
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van je limieten. Probeer het later opnieuw of neem contact op met de klantendienst.',
  },
  lowBalanceDeposit: {
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van je laatste storting. Probeer het later opnieuw of neem contact op met de klantendienst.',
  },
}
