export const balanceLimits = {
  setBalanceLimitButton: 'Saldolimiet instellen',
  header: 'Saldolimiet',
  changeBalanceLimitLabel: 'Wijzig je saldolimiet',
  errorStateHeader: 'Het laden van je saldolimieten is mislukt',
  errorStateInformationText:
    'Er ging iets mis tijdens het laden van je saldolimieten. Probeer het later opnieuw of neem contact op met de klantendienst.',
  emptyStateTitle: 'Je hebt geen wijzigingen aangevraagd',
  requestedLimitUpdates: 'Alle aangevraagde limietwijzigingen',
  informationText:
    'Houd de controle.\nStel een maximumsaldo in.\nGeld boven je saldolimiet wordt automatisch op je bankrekening uitbetaald.',
  informationTextBlocksPlay:
    'Houd de controle.\nStel een maximumsaldo in.\nZodra je saldo hoger is, moet je een opname aanvragen om verder te spelen.',
  balanceLimitBlocksPlayUpcomingNoteDescription:
    'Vanaf {{date}} kun je niet meer spelen zolang je saldo hoger is dan je saldolimiet. Bedragen die boven je limiet liggen, blijven op je saldo staan in plaats van automatisch te worden opgenomen.',
  balanceLimit: 'Saldolimiet',
  amountLeftText: 'Nog {{amount}} over',
  cancelLimitButton: 'Opheffen',
  notSetText: 'Niet ingesteld',
  bottomSheetCancelButton: 'Annuleren',
  bottomSheetConfirmButton: 'Doorgaan',
  changeLimitSuccessMessage: 'Je limiet is ingesteld.',
  expiring: 'Verloopt op: {{date}}',
  upcomingLimitUpdateText: 'Vanaf {{date}} is je saldolimiet {{amount}}.',
  changeBalanceLimitBottomSheetTitle: 'Saldolimiet wijzigen',
  cancelBalanceLimitBottomSheetTitle: 'Saldolimiet opheffen',
  changeBalanceLimitBottomSheetDescription: 'Weet je zeker dat je je saldolimiet wilt wijzigen in {{amount}}?',
  cancelBalanceLimitBottomSheetDescription: 'Weet je zeker dat je je saldolimiet wilt opheffen?',
  cancelLimitSuccessMessage: 'Je limiet is opgeheven.',
  changeLimitErrorMessage:
    'Er ging iets mis tijdens het wijzigen van je saldolimiet. Probeer het later opnieuw of neem contact op met de klantendienst.',
  amountValidation: {
    minAmount: 'De laagste saldolimiet is {{amount}}.',
    maxAmount: 'De hoogste saldolimiet is {{amount}}.',
    notSameAsCurrent: 'Dit is al je actieve limiet. Vul een ander bedrag in.',
    required: 'Kies een bedrag voor je limiet.',
    valid: 'Vul een geldige saldolimiet in.',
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
    limitTypeNotEnabled: 'Saldolimieten voor deze periode zijn momenteel niet beschikbaar. Kies een andere periode.',
    financialVerificationRequired:
      'Verifieer eerst je financiële situatie. Dat doe je bij Verificaties in je accountinstellingen.',
    periodNotEnabled: 'Deze periode is niet beschikbaar. Kies een andere periode voor je limiet.',
    noChange: 'Deze saldolimiet is dezelfde als je actieve limiet of je laatste aanvraag.',
    noLimitToCancel:
      'Er is een fout opgetreden tijdens het wijzigen van je saldolimiet. Neem contact op met de klantendienst.',
    declarationNeeded:
      'We moeten je gegevens controleren voordat je je limiet kunt wijzigen. Upload je verificatiedocumenten.',
    invalidLimitValue: 'Dit bedrag is niet geldig. Kies een ander bedrag of neem contact op met de klantendienst.',
    invalidUserId: 'Er is een fout opgetreden: je account is niet gevonden. Neem contact op met de klantendienst.',
    invalidModelState:
      'Er is een fout opgetreden tijdens het wijzigen van je saldolimiet. Neem contact op met de klantendienst.',
    balanceLimitUnderBalance: 'Deze saldolimiet is lager dan je huidige saldo.',
    userNotVerified: 'Verifieer eerst je identiteit. Dat doe je bij Verificaties in je profielinstellingen.',
    multiLimitUpdateNotEnabled: 'Je kunt niet meerdere limieten tegelijk wijzigen.',
    jointLimitUpdateRequestRejected:
      'Deze limiet is niet gewijzigd omdat een andere limiet in dezelfde aanvraag is geweigerd.',
  },
}
