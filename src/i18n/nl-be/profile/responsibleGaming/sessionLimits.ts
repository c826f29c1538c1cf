export const sessionLimits = {
  header: 'Tijdslimieten',
  informationText: 'Houd je speeltijd onder controle.',
  bottomSheetCancelButton: 'Annuleren',
  bottomSheetConfirmButton: 'Doorgaan',
  cancelSessionLimitBottomSheetTitle: 'Tijdslimiet opheffen',
  cancelSessionLimitBottomSheetDescription: 'Weet je zeker dat je je tijdslimiet wilt opheffen?',
  limitTitle: '{{period}}',
  cancelSessionLimitButton: 'Opheffen',
  saveSessionLimitButton: 'Limiet {{period}} opslaan',
  changeSessionLimitLabel: 'Wijzig je tijdslimiet {{period}}',
  sessionLimitRequestsHeader: 'Alle aangevraagde limietwijzigingen',
  errorStateHeader: 'Het laden van je tijdslimieten is mislukt',
  errorStateInformationText:
    'Er ging iets mis tijdens het laden van je tijdslimieten. Probeer het later opnieuw of neem contact op met de klantendienst.',
  emptyStateTitle: 'Je hebt geen wijzigingen aangevraagd',
  cancelLimitSuccessMessage: 'Je limiet is opgeheven.',
  changeLimitSuccessMessage: 'Je limiet is ingesteld.',
  notSetText: 'Je hebt geen actieve limiet voor deze periode',
  amountLeftText: 'Nog {{amount}} over',
  upcomingLimitUpdateText: 'Vanaf {{date}} is je limiet {{period}} {{duration}}.',
  upcomingLimitCancelText: 'Je limiet {{period}} eindigt op {{date}}.',
  changeLimitErrorMessage:
    'Er ging iets mis tijdens het wijzigen van je limiet. Probeer het later opnieuw of neem contact op met de klantendienst.',
  updateLimitRequestTitle: '{{value}} (wijziging limiet {{period}})',
  cancelLimitRequestTitle: 'Opheffing limiet {{period}}',
  changeSessionLimitBottomSheetTitle: 'Tijdslimiet {{period}} wijzigen',
  changeSessionLimitBottomSheetDescription:
    'Weet je zeker dat je {{timeframe}} als tijdslimiet {{period}} wilt instellen?',
  amountValidation: {
    required: 'Vul een waarde in voor je limiet.',
    notSameAsCurrent: 'Dit is al je actieve limiet. Vul een andere waarde in.',
    minAmount: 'Vul minstens {{amount}} in.',
    valid: 'Vul een geldige tijdslimiet in.',
    maxAmount: 'Vul {{amount}} of minder in.',
  },
  permissionsErrorMessage: {
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Wacht tot de afkoelingsperiode van je test verantwoord spelen voorbij is voordat je een nieuwe limiet aanvraagt.',
    awaitingUpdateCooldownPeriod: 'Wacht tot de wachtperiode voorbij is voordat je een nieuwe limiet aanvraagt.',
    awaitingDeclineCooldownPeriod:
      'Je laatste aanvraag is afgewezen. Wacht tot de wachtperiode voorbij is voordat je een nieuwe limiet aanvraagt.',
    referenceNotFound:
      'Er is een fout opgetreden: er is geen referentie gevonden. Neem contact op met de klantendienst.',
    specialLimitUpdateRequestAlreadyQueued:
      'Je aanvraag om je limiet te wijzigen wordt al verwerkt. Bedankt voor je geduld.',
    limitTypeNotEnabled: 'Tijdslimieten voor deze periode zijn momenteel niet beschikbaar. Kies een andere periode.',
    financialVerificationRequired:
      'Verifieer eerst je financiële situatie. Dat doe je bij Verificaties in je accountinstellingen.',
    periodNotEnabled: 'Deze periode is niet beschikbaar. Kies een andere periode voor je limiet.',
    noChange: 'Deze tijdslimiet is dezelfde als je actieve limiet of je laatste aanvraag.',
    noLimitToCancel:
      'Er is een fout opgetreden tijdens het wijzigen van je tijdslimiet. Neem contact op met de klantendienst.',
    declarationNeeded:
      'We moeten je gegevens controleren voordat je je limiet kunt wijzigen. Upload je verificatiedocumenten.',
    invalidLimitValue: 'Deze waarde is niet geldig. Kies een andere waarde of neem contact op met de klantendienst.',
    invalidUserId: 'Er is een fout opgetreden: je account is niet gevonden. Neem contact op met de klantendienst.',
    invalidModelState:
      'Er is een fout opgetreden tijdens het wijzigen van je tijdslimiet. Neem contact op met de klantendienst.',
    balanceLimitUnderBalance: 'Deze saldolimiet is lager dan je huidige saldo.',
    userNotVerified: 'Verifieer eerst je identiteit. Dat doe je bij Verificaties in je profielinstellingen.',
    multiLimitUpdateNotEnabled: 'Je kunt niet meerdere limieten tegelijk wijzigen.',
    jointLimitUpdateRequestRejected:
      'Deze limiet is niet gewijzigd omdat een andere limiet in dezelfde aanvraag is geweigerd.',
  },
  textInput: { postfix: { hours: 'uur', days: 'dagen' } },
}
