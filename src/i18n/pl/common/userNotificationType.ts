export const userNotificationType = {
  voucherAwarded: {
    title: 'Masz nowy voucher',
    descriptionWithExpiration:
      'Voucher o wartości {{amount}} czeka na Ciebie. Użyj kodu {{code}} przed {{expirationDate}}.',
    descriptionWithoutExpiration: 'Voucher o wartości {{amount}} czeka na Ciebie. Użyj kodu {{code}}.',
  },
  wonOperatorJackpot: {
    title: 'Wygrywasz jackpot!',
    description: 'Gratulacje! {{jackpotName}} ({{operatorJackpotType}}) przynosi Ci {{amount}}.',
  },
  userLimitUpdateRequestUpdateApproved: {
    title: 'Zmieniono limit',
    description: 'Obowiązuje już Twój nowy {{type}}: {{value}}',
    descriptionWithPeriod: 'Obowiązuje już Twój nowy {{period}} {{type}}: {{value}}',
  },
  userLimitUpdateRequestCancelApproved: {
    title: 'Usunięto limit',
    description: 'Twój {{type}} został usunięty.',
    descriptionWithPeriod: 'Twój {{period}} {{type}} został usunięty.',
  },
  userLimitUpdateRequestUpdateDeclined: {
    title: 'Odrzucono zmianę limitu',
    description: 'Twój wniosek o zmianę limitu został odrzucony. Twój obecny {{type}} pozostaje bez zmian.',
    descriptionWithPeriod:
      'Twój wniosek o zmianę limitu został odrzucony. Twój obecny {{period}} {{type}} pozostaje bez zmian.',
  },
  userLimitUpdateRequestCancelDeclined: {
    title: 'Odrzucono usunięcie limitu',
    description: 'Twój wniosek o usunięcie limitu został odrzucony. Twój {{type}} pozostaje aktywny.',
    descriptionWithPeriod:
      'Twój wniosek o usunięcie limitu został odrzucony. Twój {{period}} {{type}} pozostaje aktywny.',
  },
  userLimitSetToDefault: {
    title: 'Ustawiono domyślny limit',
    description: 'Obowiązuje teraz domyślny {{type}}: {{value}}',
    descriptionWithPeriod: 'Obowiązuje teraz domyślny {{period}} {{type}}: {{value}}',
  },
  fenrookTournamentPrizeAwarded: {
    title: 'Wygrywasz nagrodę w turnieju',
    monetaryPrizeDescription:
      'Zajmujesz {{tournamentRank}}. miejsce w turnieju {{tournamentName}} i wygrywasz {{winAmountWithdrawable}}.',
    nonMonetaryPrizeDescription:
      'Zajmujesz {{tournamentRank}}. miejsce w turnieju {{tournamentName}} i wygrywasz nagrodę: {{nonMonetaryPrize}}.',
    monetaryAndNonMonetaryPrizeDescription:
      'Zajmujesz {{tournamentRank}}. miejsce w turnieju {{tournamentName}} i wygrywasz {{winAmountWithdrawable}} oraz nagrodę: {{nonMonetaryPrize}}.',
  },
  multiplierTournamentPrizeAwarded: {
    title: 'Wygrywasz nagrodę w turnieju',
    monetaryPrizeDescription:
      'Zajmujesz {{tournamentRank}}. miejsce w turnieju {{tournamentName}} i wygrywasz {{winAmountWithdrawable}}.',
    inKindPrizeDescription:
      'Zajmujesz {{tournamentRank}}. miejsce w turnieju {{tournamentName}} i wygrywasz nagrodę: {{inKindPrize}}.',
    monetaryAndInKindPrizeDescription:
      'Zajmujesz {{tournamentRank}}. miejsce w turnieju {{tournamentName}} i wygrywasz {{winAmountWithdrawable}} oraz nagrodę: {{inKindPrize}}.',
  },
  loyaltyShopItemPurchaseKeyAwarded: {
    title: 'Odblokowano produkt w sklepie',
    descriptionWithExpiration: 'Produkt {{itemTitle}} możesz kupić w sklepie {{loyaltyshopName}} do {{expiryDate}}.',
    descriptionWithoutExpiration: 'Produkt {{itemTitle}} możesz już kupić w sklepie {{loyaltyshopName}}.',
  },
  vaultTokensAwarded: {
    title: '{{moneyVaultTokensName, capitalize}} dla Ciebie',
    description: 'Masz nowe {{moneyVaultTokensName}}: {{amount}}. Użyj ich i spróbuj otworzyć skarbiec.',
  },
  loyaltyPointsAwarded: {
    spendablePointsTitle: 'Zdobywasz {{loyaltySpendablePointsName}}',
    spendablePointsDescription_one:
      'Otrzymujesz {{spendableAmount}} {{loyaltySpendablePointName}} do wydania w sklepie {{loyaltyshopName}}.',
    spendablePointsDescription_other:
      'Otrzymujesz {{loyaltySpendablePointsName}} do wydania w sklepie {{loyaltyshopName}}: {{spendableAmount}}.',
    statusPointsTitle: 'Zdobywasz {{loyaltyStatusPointsName}}',
    statusPointsDescription_one: 'Otrzymujesz {{statusAmount}} {{loyaltyStatusPointName}}.',
    statusPointsDescription_other: 'Otrzymujesz {{loyaltyStatusPointsName}}: {{statusAmount}}.',
    spendableAndStatusPointsTitle: 'Zdobywasz {{loyaltySpendablePointsName}} i {{loyaltyStatusPointsName}}',
    spendableAndStatusPointsDescription_one:
      'Otrzymujesz {{spendableAmount}} {{loyaltySpendablePointName}} do wydania w sklepie {{loyaltyshopName}} oraz {{loyaltyStatusPointsName}}: {{statusAmount}}.',
    spendableAndStatusPointsDescription_other:
      'Otrzymujesz {{loyaltySpendablePointsName}} do wydania w sklepie {{loyaltyshopName}}: {{spendableAmount}}, oraz {{loyaltyStatusPointsName}}: {{statusAmount}}.',
  },
  financialVerificationApproved: {
    title: 'Zatwierdzono weryfikację finansową',
    description: 'Twoja weryfikacja finansowa została zatwierdzona.',
    descriptionWithNetDepositLimit:
      'Twoja weryfikacja finansowa została zatwierdzona. Twój limit wpłat netto wynosi teraz {{netDepositLimitValue}}.',
  },
  financialVerificationDeclined: {
    title: 'Odrzucono weryfikację finansową',
    description: 'Twoja weryfikacja finansowa została odrzucona. Powód: {{reason}}',
  },
  boosterPackMissionEnrolled: {
    titleWithAutoEnroll: 'Rozpoczęto: {{missionFeatureName}}',
    titleWithoutAutoEnroll: 'Czeka na Ciebie {{missionFeatureName}}',
    descriptionWithAutoEnroll: 'Bierzesz udział w misji {{missionName}}. Ukończ ją przed {{expiryDate}}.',
    descriptionWithAutoEnrollWithoutExpiryDate: 'Bierzesz udział w misji {{missionName}}.',
    descriptionWithoutAutoEnroll: 'Rozpocznij misję {{missionName}} i ukończ ją przed {{expiryDate}}.',
    descriptionWithoutAutoEnrollWithoutExpiryDate: 'Możesz już rozpocząć misję {{missionName}}.',
  },
  boosterPackMissionTierReached: {
    title: 'Nowy poziom: {{missionFeatureName}}',
    titleLastTier: 'Ukończono: {{missionFeatureName}}',
    description: 'Osiągasz nowy poziom misji {{missionName}}. Odbierz nagrodę przed {{expiryDate}}.',
    descriptionLastTier: 'Osiągasz ostatni poziom misji {{missionName}}. Odbierz nagrodę przed {{expiryDate}}.',
    descriptionWithoutExpiration: 'Twoja nagroda za misję {{missionName}} jest gotowa do odebrania.',
    descriptionWithAutoClaimReward:
      'Osiągasz ostatni poziom misji {{missionName}}. Twoja nagroda została dodana do konta.',
  },
  boosterPackMissionOrdinalTierReached: {
    title: 'Ukończono etap: {{missionFeatureName}}',
    description: 'Odbierz nagrodę za ten etap misji {{missionName}} przed {{expiryDate}}.',
    descriptionWithoutExpiration: 'Twoja nagroda za ten etap misji {{missionName}} jest gotowa do odebrania.',
    descriptionWithAutoClaimReward: 'Twoja nagroda za ten etap misji {{missionName}} została dodana do konta.',
  },
  boosterPackAwarded: {
    title: 'Masz nową nagrodę: {{boosterPackFeatureName}}',
    description: 'Otwórz {{boosterPackName}} przed {{expiryDate}}.',
  },
  depositBonusAwarded: {
    title: 'Masz nowy bonus od wpłaty',
    description:
      '{{name}}: otrzymasz dodatkowo {{percentage}} swojej wpłaty, maksymalnie {{limit}}. Ważne do {{expiryDate}}.',
  },
  playthroughBonusAwarded: {
    title: 'Masz nowy bonus',
    description: '{{name}}: {{amount}} środków bonusowych, wymagany obrót {{playthrough}}x. Ważne do {{expiryDate}}.',
  },
  actionBundleAwarded: {
    title: '{{actionBundleName, capitalize}} dla Ciebie',
    description: 'Otrzymujesz {{name}}. Liczba nagród, które możesz wybrać: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Otrzymujesz {{name}}. Liczba nagród, które możesz wybrać: {{maximumClaimableActions}}. Ważne do {{expirationDate}}.',
  },
  registrationActionBundleAwarded: {
    title: 'Witaj! Czeka na Ciebie {{actionBundleName}}',
    description: 'Otwórz {{actionBundleName}}. Liczba nagród, które możesz wybrać: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Otwórz {{actionBundleName}} przed {{expirationDate}}. Liczba nagród, które możesz wybrać: {{maximumClaimableActions}}.',
  },
  kSANetDepositLimitApproved: {
    title: 'Zmieniono limit wpłat netto',
    description: 'Twój nowy {{period}} limit wpłat netto jest aktywny: {{value}}.',
  },
  kSANetDepositLimitDeclined: {
    title: 'Odrzucono zmianę limitu wpłat netto',
    description:
      'Twój wniosek o zmianę limitu został odrzucony. Twój obecny {{period}} limit wpłat netto pozostaje bez zmian.',
  },
  sportsBonusAwarded: {
    title: 'Masz nowy {{sportBonusType}}',
    description: '{{bonusCampaignName}}: Twój {{sportBonusType}} jest ważny do {{expirationDate}}.',
  },
  sportsBonusReadyToBeClaimed: {
    title: 'Do odebrania: {{bonusCampaignName}}',
    description: 'Przejdź do promocji sportowych, aby odebrać {{bonusCampaignName}}.',
  },
  sportsBoostedAccountAwarded: {
    title: 'Masz nową nagrodę: {{sportsBoostedAccountName}}',
    description: 'Nagroda {{sportsBoostedAccountName}} jest ważna do {{expirationDate}}.',
  },
  sportsBoostedAccountReadyToBeClaimed: {
    title: 'Do odebrania: {{sportsBoostedAccountName}}',
    description: 'Przejdź do promocji sportowych, aby odebrać {{sportsBoostedAccountName}}.',
  },
  paymentCredentialDocumentDeclined: {
    title: 'Odrzucono dokument',
    description: {
      creditCard: 'Nie mogliśmy przyjąć dokumentu dotyczącego Twojej karty kredytowej. Powód: {{reason}}',
      bankAccount: 'Nie mogliśmy przyjąć dokumentu dotyczącego Twojego konta bankowego. Powód: {{reason}}',
      skrill: 'Nie mogliśmy przyjąć dokumentu dotyczącego Twojego konta Skrill. Powód: {{reason}}',
      neteller: 'Nie mogliśmy przyjąć dokumentu dotyczącego Twojego konta Neteller. Powód: {{reason}}',
      payPal: 'Nie mogliśmy przyjąć dokumentu dotyczącego Twojego konta PayPal. Powód: {{reason}}',
      paysafeCard: 'Nie mogliśmy przyjąć dokumentu dotyczącego Twojego konta Paysafecard. Powód: {{reason}}',
      rapidTransfer: 'Nie mogliśmy przyjąć dokumentu dotyczącego Twojego konta Rapid Transfer. Powód: {{reason}}',
      default: 'Nie mogliśmy przyjąć dokumentu dotyczącego Twoich danych płatniczych. Powód: {{reason}}',
    },
  },
  balanceLimitReached: {
    title: 'Osiągnięto limit salda',
    description:
      'Osiągnięto Twój limit salda. Pieniądze powyżej tego limitu są automatycznie wypłacane na Twoje konto bankowe.',
    descriptionBlocksPlay: 'Twoje saldo przekracza limit salda. Aby grać dalej, zleć wypłatę.',
  },
  boostAwarded: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Już działa: {{boostFeatureName}}',
        description: 'Do {{endDate}} {{boostName}} zwiększa Twoje wygrane o {{multiplierPercentage}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Masz nową nagrodę: {{boostFeatureName}}',
        description:
          'Aktywuj {{boostName}} przed {{expiryDate}}, aby zwiększyć swoje wygrane o {{multiplierPercentage}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Masz nową nagrodę: {{boostFeatureName}}',
        description: 'Od {{startDate}} do {{endDate}} {{boostName}} zwiększa Twoje wygrane o {{multiplierPercentage}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Masz nową nagrodę: {{boostFeatureName}}',
        description: 'Od {{startDate}} do {{endDate}} {{boostName}} zwiększa Twoje wygrane o {{multiplierPercentage}}.',
      },
    },
  },
  boostPaidOut: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Wypłacono nagrodę: {{boostFeatureName}}',
        description: '{{boostName}} przynosi Ci {{amount}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Wypłacono nagrodę: {{boostFeatureName}}',
        description: '{{boostName}} przynosi Ci {{amount}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Wypłacono nagrodę: {{boostFeatureName}}',
        description: '{{boostName}} przynosi Ci {{amount}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Wypłacono nagrodę: {{boostFeatureName}}',
        description: '{{boostName}} przynosi Ci {{amount}}.',
      },
    },
  },
  boostPaidOutWithReward: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Wypłacono nagrodę: {{boostFeatureName}}',
        description: '{{boostName}} przynosi Ci {{amount}} i dodatkową nagrodę: {{rewardActionName}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Wypłacono nagrodę: {{boostFeatureName}}',
        description: '{{boostName}} przynosi Ci {{amount}} i dodatkową nagrodę: {{rewardActionName}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Wypłacono nagrodę: {{boostFeatureName}}',
        description: '{{boostName}} przynosi Ci {{amount}} i dodatkową nagrodę: {{rewardActionName}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Wypłacono nagrodę: {{boostFeatureName}}',
        description: '{{boostName}} przynosi Ci {{amount}} i dodatkową nagrodę: {{rewardActionName}}.',
      },
    },
  },
  cashbackAwarded: {
    cashbackType: {
      immediate: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} już działa',
        description:
          'Czas trwania promocji {{cashbackType}}: {{duration}}. Możesz ją śledzić w sekcji {{cashbacksFeatureName}}.',
      },
      selfActivated: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} dla Ciebie',
        description: 'Aktywuj promocję {{cashbackType}} przed {{expiryDate}}.',
      },
      fixedTime: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} dla Ciebie',
        description:
          'Promocja {{cashbackType}} zaczyna się {{startDate}}. Czas trwania: {{duration}}. Możesz ją śledzić w sekcji {{cashbacksFeatureName}}.',
      },
      cronBased: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} dla Ciebie',
        description:
          'Promocja {{cashbackType}} zaczyna się {{startDate}}. Czas trwania: {{duration}}. Możesz ją śledzić w sekcji {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOut: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: wypłacono nagrodę',
        description:
          'Promocja {{cashbackType}} przynosi Ci {{amount}} w gotówce. Szczegóły znajdziesz w sekcji {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: wypłacono nagrodę',
        description:
          'Promocja {{cashbackType}} przynosi Ci voucher o wartości {{amount}}. Szczegóły znajdziesz w sekcji {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: wypłacono nagrodę',
        description:
          'Promocja {{cashbackType}} przynosi Ci bonus o wartości {{amount}}. Szczegóły znajdziesz w sekcji {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: wypłacono nagrodę',
        description:
          'Promocja {{cashbackType}} przynosi Ci {{amount}}. Szczegóły znajdziesz w sekcji {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOutWithReward: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: wypłacono nagrodę',
        description:
          'Promocja {{cashbackType}} przynosi Ci {{amount}} w gotówce i dodatkową nagrodę: {{rewardActionName}}. Szczegóły znajdziesz w sekcji {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: wypłacono nagrodę',
        description:
          'Promocja {{cashbackType}} przynosi Ci voucher o wartości {{amount}} i dodatkową nagrodę: {{rewardActionName}}. Szczegóły znajdziesz w sekcji {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: wypłacono nagrodę',
        description:
          'Promocja {{cashbackType}} przynosi Ci bonus o wartości {{amount}} i dodatkową nagrodę: {{rewardActionName}}. Szczegóły znajdziesz w sekcji {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: wypłacono nagrodę',
        description:
          'Promocja {{cashbackType}} przynosi Ci {{amount}} i dodatkową nagrodę: {{rewardActionName}}. Szczegóły znajdziesz w sekcji {{cashbacksFeatureName}}.',
      },
    },
  },
  freeSpinsAwarded: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Masz nową nagrodę: {{freeSpinsName}}',
        description:
          'Kręć, ile chcesz, aż skończy się odliczanie. Stawka za spin: {{stakePerSpin}}. Ważne do {{expirationDate}}.',
      },
      flexibleFreeSpins: {
        title: 'Masz nową nagrodę: {{freeSpinsName}}',
        description: 'Twój budżet na {{freeSpinsName}}: {{totalValue}}. Ważne do {{expirationDate}}.',
      },
      freeChips: {
        title: 'Masz nową nagrodę: {{freeSpinsTypeFreeChips}}',
        description:
          'Twoje {{freeSpinsTypeFreeChips}} mają wartość {{stakePerSpin}} za sztukę. Ważne do {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Masz nową nagrodę: {{freeSpinsName}}',
        description: 'Twoje {{freeSpinsName}} mają wartość {{stakePerSpin}} za sztukę. Ważne do {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Masz nową nagrodę: {{freeSpinsTypeBonusRounds}}',
        description: 'Zagraj {{freeSpinsTypeBonusRounds}} ze stawką {{stakePerSpin}}. Ważne do {{expirationDate}}.',
      },
    },
  },
  freeSpinsReadyToBeClaimed: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Do odebrania: {{freeSpinsName}}',
        description:
          'Odbierz {{freeSpinsName}} przed {{expirationDate}} i kręć, aż skończy się odliczanie. Stawka za spin: {{stakePerSpin}}.',
      },
      flexibleFreeSpins: {
        title: 'Do odebrania: {{freeSpinsName}}',
        description: 'Odbierz {{freeSpinsName}} z budżetem {{totalValue}} przed {{expirationDate}}.',
      },
      freeChips: {
        title: 'Do odebrania: {{freeSpinsTypeFreeChips}}',
        description:
          'Odbierz {{freeSpinsTypeFreeChips}} o wartości {{stakePerSpin}} za sztukę przed {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Do odebrania: {{freeSpinsName}}',
        description: 'Odbierz {{freeSpinsName}} o wartości {{stakePerSpin}} za sztukę przed {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Do odebrania: {{freeSpinsTypeBonusRounds}}',
        description: 'Odbierz {{freeSpinsTypeBonusRounds}} ze stawką {{stakePerSpin}} przed {{expirationDate}}.',
      },
    },
  },
  userIdentityVerificationNeeded: {
    regulator: {
      kSA: {
        title: 'Zweryfikuj swoją tożsamość',
        description:
          'Holenderski organ nadzoru nad grami hazardowymi wymaga od nas weryfikacji Twojej tożsamości. Zweryfikuj ją teraz, aby grać dalej.',
      },
      bGC: {
        title: 'Zweryfikuj swoją tożsamość',
        description: 'Prawo wymaga od nas weryfikacji Twojej tożsamości. Zweryfikuj ją teraz, aby grać dalej.',
      },
    },
  },
  financialVerificationAwaitingApproval: {
    title: 'Otrzymaliśmy dokumenty finansowe',
    description: 'Sprawdzamy Twoje dokumenty finansowe. Damy Ci znać, gdy podejmiemy decyzję.',
  },
  financialVerificationExternallyProcessedAwaitingApproval: {
    title: 'Weryfikacja finansowa w toku',
    description: 'Twoje dokumenty finansowe są sprawdzane. Damy Ci znać, gdy zapadnie decyzja.',
  },
  riskFreeBetAwarded: {
    title: 'Masz nowy zakład ze zwrotem stawki w razie przegranej',
    description: 'Postaw zakład: jeśli przegrasz, otrzymasz zwrot stawki.',
  },
  userVerificationNeeded: {
    title: 'Potrzebna weryfikacja',
    description: 'Musimy zweryfikować Twoje dane. Prześlij potrzebne dokumenty w sekcji „Weryfikacje”.',
  },
  identityDocumentDeclined: {
    title: 'Odrzucono dokument tożsamości',
    description: 'Nie mogliśmy przyjąć Twojego dokumentu tożsamości. Zweryfikuj tożsamość ponownie.',
  },
  domicileDocumentDeclined: {
    title: 'Odrzucono potwierdzenie adresu',
    description: 'Nie mogliśmy przyjąć Twojego potwierdzenia adresu. Prześlij inny dokument.',
  },
  bankAccountDocumentDeclined: {
    title: 'Odrzucono dokument konta bankowego',
    description: 'Nie mogliśmy przyjąć dokumentu dotyczącego Twojego konta bankowego. Prześlij inny dokument.',
  },
  userRegistrationCompleted: {
    title: 'Witaj!',
    description: 'Twoja rejestracja jest zakończona. Baw się dobrze i zawsze graj odpowiedzialnie.',
  },
  regulatoryChanges1June2019: {
    title: 'Nowe zasady gier od 1 czerwca 2019 r.',
    description:
      '1 czerwca 2019 r. zmieniły się zasady gier hazardowych online. W razie pytań skontaktuj się z obsługą klienta.',
  },
  yearlyPasswordChangeReminder: {
    title: 'Czas na nowe hasło',
    description: 'Twoje hasło nie zmieniło się od roku. Zmień je, aby Twoje konto było bezpieczne.',
  },
  availablePromotionAwarded: {
    title: 'Nowa promocja',
    description: 'Do Twojego konta dodano nową promocję.',
  },
  claimablePromotionAwarded: {
    title: 'Nowa promocja do odebrania',
    description: 'Czeka na Ciebie nowa promocja. Dokonaj wpłaty, aby ją odebrać.',
  },
  financialVerificationRequired: {
    title: 'Potrzebna weryfikacja finansowa',
    description: 'Musimy zweryfikować Twoją sytuację finansową. Prześlij dokumenty w sekcji „Weryfikacje”.',
  },
  addictionCategoryChanged: {
    title: 'Widzimy zmianę w Twoim sposobie gry',
    description: 'Gra powinna być rozrywką. Sprawdź swoje limity lub zrób przerwę w grze, jeśli jej potrzebujesz.',
  },
  maxLimitSet: {
    title: 'Ustawiono maksymalny limit',
    description: 'Twój limit ma teraz górną granicę. Nie możesz ustawić wyższego limitu.',
  },
  maxLimitExpired: {
    title: 'Maksymalny limit już nie obowiązuje',
    description: 'Górna granica Twojego limitu przestała obowiązywać. Sprawdź, czy Twój limit nadal Ci odpowiada.',
  },
  actionTriggerTriggered: {
    title: 'Masz nową nagrodę',
    description: 'Do Twojego konta dodano nową nagrodę.',
  },
  voluntaryPgsiTest: {
    title: 'Jak grasz?',
    description:
      'Rozwiąż na naszej stronie internetowej test samooceny PGSI, aby sprawdzić swój sposób gry. Test jest dobrowolny.',
  },
  automaticWithdrawalInitFailed: {
    title: 'Automatyczna wypłata nie powiodła się',
    description: 'Nie udało się wypłacić kwoty powyżej Twojego limitu salda. Zleć wypłatę samodzielnie.',
  },
  continuedAddictionRiskDetected: {
    title: 'Niepokoi nas Twój sposób gry',
    description:
      'Twój sposób gry nadal wskazuje na problem z hazardem. Zrób przerwę w grze lub skontaktuj się z obsługą klienta: jesteśmy po to, aby Ci pomóc.',
  },
  queuedPlaythroughBonusAutoActivated: {
    title: 'Twój następny bonus jest aktywny',
    description: 'Aktywowano następny bonus z Twojej kolejki.',
  },
  queuedPlaythroughBonusExpired: {
    title: 'Bonus wygasł',
    description: 'Bonus z Twojej kolejki wygasł i nie można go już wykorzystać.',
  },
  netLossThresholdExceeded: {
    title: 'Trwa Twoja przerwa w grze',
    description_one:
      'Twoje straty przekroczyły granicę, która ma Cię chronić. Rozpoczęła się przerwa w grze. Liczba dni: {{playingBreakDays}}.',
    description_other:
      'Twoje straty przekroczyły granicę, która ma Cię chronić. Rozpoczęła się przerwa w grze. Liczba dni: {{playingBreakDays}}.',
  },
  fenrookTournamentTicketAwarded: {
    title: 'Masz nowy bilet na turniej',
    description: 'Użyj biletu, aby wziąć udział w turnieju.',
  },
}
