export const confirmation = {
  update: {
    noteTitle: 'Let op:',
    noteBody: {
      stayAboveDefaultValue_one: 'Je limiet verandert zodra de Belgische Kansspelcommissie dit goedkeurt.',
      stayAboveDefaultValue_other: 'Je limiet verandert zodra de Belgische Kansspelcommissie dit goedkeurt.',
      exceedDefaultValue_one:
        'Je limiet verandert zodra de Belgische Kansspelcommissie dit goedkeurt. Dat duurt ongeveer {{count}} dag.',
      exceedDefaultValue_other:
        'Je limiet verandert zodra de Belgische Kansspelcommissie dit goedkeurt. Dat duurt ongeveer {{count}} dagen.',
      fallBelowDefaultValue_one:
        'Weet je zeker dat je je stortingslimiet {{period}} wilt verlagen naar {{amount}}? Als je later weer boven {{defaultValue}} wilt gaan, moet je de volledige goedkeuringsprocedure van de Belgische Kansspelcommissie opnieuw doorlopen.',
      fallBelowDefaultValue_other:
        'Weet je zeker dat je je stortingslimiet {{period}} wilt verlagen naar {{amount}}? Als je later weer boven {{defaultValue}} wilt gaan, moet je de volledige goedkeuringsprocedure van de Belgische Kansspelcommissie opnieuw doorlopen.',
      stayBelowDefaultValue_one: '',
      stayBelowDefaultValue_other: '',
    },
  },
  cancel: {
    noteTitle: 'Let op:',
    noteBody: {
      stayAboveDefaultValue_one: 'Je limiet wordt opgeheven zodra de Belgische Kansspelcommissie dit goedkeurt.',
      stayAboveDefaultValue_other: 'Je limiet wordt opgeheven zodra de Belgische Kansspelcommissie dit goedkeurt.',
      exceedDefaultValue_one:
        'Je limiet wordt opgeheven zodra de Belgische Kansspelcommissie dit goedkeurt. Dat duurt ongeveer {{count}} dag.',
      exceedDefaultValue_other:
        'Je limiet wordt opgeheven zodra de Belgische Kansspelcommissie dit goedkeurt. Dat duurt ongeveer {{count}} dagen.',
      stayBelowDefaultValue: '',
      fallBelowDefaultValue_one: '',
      fallBelowDefaultValue_other: '',
    },
  },
  permissionsErrorMessage: {
    invalidModelState:
      'Er is een fout opgetreden tijdens het wijzigen van je stortingslimiet. Neem contact op met de klantenservice.',
    invalidUserId: 'Er is een fout opgetreden: je account is niet gevonden. Neem contact op met de klantenservice.',
    invalidLimitValue: 'Dit bedrag is niet geldig. Kies een ander bedrag of neem contact op met de klantenservice.',
    declarationNeeded:
      'We moeten je gegevens controleren voordat je je limiet kunt wijzigen. Upload je verificatiedocumenten.',
    noLimitToCancel:
      'Er is een fout opgetreden tijdens het wijzigen van je stortingslimiet. Neem contact op met de klantenservice.',
    noChange: 'Deze limiet is dezelfde als je actieve limiet of je laatste aanvraag.',
    periodNotEnabled: 'Deze periode is niet beschikbaar. Kies een andere periode voor je limiet.',
    financialVerificationRequired:
      'Verifieer eerst je financiële situatie. Dat doe je bij Verificaties in je accountinstellingen.',
    limitTypeNotEnabled:
      'Stortingslimieten voor deze periode zijn momenteel niet beschikbaar. Kies een andere periode.',
    specialLimitUpdateRequestAlreadyQueued:
      'Je aanvraag om je limiet te wijzigen wordt al verwerkt. Bedankt voor je geduld.',
    awaitingUpdateCooldownPeriod: 'Wacht tot de wachtperiode voorbij is voordat je een nieuwe limiet aanvraagt.',
    awaitingDeclineCooldownPeriod:
      'Je laatste aanvraag is afgewezen. Wacht tot de wachtperiode voorbij is voordat je een nieuwe limiet aanvraagt.',
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Wacht tot de afkoelingsperiode van je test verantwoord spelen voorbij is voordat je een nieuwe limiet aanvraagt.',
    referenceNotFound:
      'Er is een fout opgetreden: er is geen referentie gevonden. Neem contact op met de klantenservice.',
    balanceLimitUnderBalance: 'Deze saldolimiet is lager dan je huidige saldo.',
    userNotVerified: 'Verifieer eerst je identiteit. Dat doe je bij Verificaties in je profielinstellingen.',
    multiLimitUpdateNotEnabled: 'Je kunt niet meerdere limieten tegelijk wijzigen.',
    jointLimitUpdateRequestRejected:
      'Deze limiet is niet gewijzigd omdat een andere limiet in dezelfde aanvraag is geweigerd.',
  },
  detailedUserLimitUpdateRequestState: {
    approved: 'Je stortingslimiet {{period}} is gewijzigd.',
    declined: 'Je stortingslimiet is niet gewijzigd. Neem contact op met de klantenservice voor meer informatie.',
    expired: 'Je stortingslimiet is niet gewijzigd. Neem contact op met de klantenservice voor meer informatie.',
    queuedUnknownReason:
      'Er is een fout opgetreden tijdens het wijzigen van je stortingslimiet. Neem contact op met de klantenservice voor meer informatie.',
    awaitingCooldownPeriodUpdateRequest:
      'Je nieuwe stortingslimiet {{period}} is aangevraagd. Die wordt naar verwachting actief op {{date}}.',
    awaitingCooldownPeriodCancelRequest: 'Je stortingslimiet {{period}} wordt op {{date}} opgeheven.',
    awaitingSolvencyVerificationDocuments:
      'Je aanvraag voor een stortingslimiet {{period}} wacht op een solvabiliteitscontrole. Upload de gevraagde documenten.',
    awaitingApprovalFromBGC:
      'Je aanvraag voor een stortingslimiet {{period}} wacht op goedkeuring van de Belgische Kansspelcommissie. Dat duurt meestal 3 dagen.',
    declinedByBGC:
      'Je aanvraag voor een stortingslimiet {{period}} is afgewezen door de Belgische Kansspelcommissie. Neem contact op met de klantenservice voor meer informatie.',
    declinedByManualApproval:
      'Je stortingslimiet is niet gewijzigd. Neem contact op met de klantenservice voor meer informatie.',
    pGSIRequiredByPlayingBehavior:
      'Je aanvraag voor een stortingslimiet {{period}} wacht op een PGSI-zelftest. Doe de test op onze website.',
    pGSIRequiredByAge:
      'Je aanvraag voor een stortingslimiet {{period}} wacht op een PGSI-zelftest. Doe de test op onze website.',
    thirtyDaysCooldownByPlayingBehavior:
      'Je aanvraag voor een stortingslimiet {{period}} staat 30 dagen in de wacht vanwege je speelgedrag.',
    awaitingApprovalFromNationalBank:
      'Je aanvraag voor een stortingslimiet {{period}} wacht op goedkeuring van de Nationale Bank van België.',
    queuedCanExceedResponseUnknown:
      'Er is een fout opgetreden tijdens het wijzigen van je stortingslimiet. Neem contact op met de klantenservice voor meer informatie.',
    queuedForManualApproval: 'Je aanvraag voor een stortingslimiet {{period}} wacht op handmatige goedkeuring.',
    declinedResponsibleGamingTest:
      'Je aanvraag voor een stortingslimiet {{period}} is afgewezen vanwege je test verantwoord spelen.',
    awaitingResponsibleGamingTestResponse:
      'Je aanvraag voor een stortingslimiet {{period}} wacht op je test verantwoord spelen. Doe de test om verder te gaan.',
    awaitingManualApprovalResponsibleGamingTest:
      'Je aanvraag voor een stortingslimiet {{period}} wacht op handmatige goedkeuring vanwege je test verantwoord spelen.',
    awaitingResponsibleGamingContactMoment:
      'We moeten je spreken voordat we je limiet kunnen verhogen. Onze klantenservice neemt binnenkort contact met je op.',
    awaitingFinancialVerificationApproval:
      'We beoordelen je document voor de financiële verificatie. Bedankt voor je geduld.',
  },
}
