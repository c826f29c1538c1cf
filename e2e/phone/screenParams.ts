import type { AppParamList } from '@/core/screens/AppStack'
import { publish } from '../../standin/games'
import { getWallets } from '../../standin/verifications'
import { getCredentials } from '../../standin/withdrawals'
import type { World } from '../../standin/world'

type Needy = { [Name in keyof AppParamList]: undefined extends AppParamList[Name] ? never : Name }[keyof AppParamList]
/** Screens of tabs, which give them their parameters. */
type InTabs =
  | 'GamesHome'
  | 'LoyaltyOverview'
  | 'PromoOverview'
  | 'PromoCalendar'
  | 'Altenar'
  | 'RichContent'
  | 'RichText'
type ScreenParams = Pick<AppParamList, Exclude<Needy, InTabs>> & Partial<AppParamList>

const ignore = () => {}

/** What the phone's screens are opened with. One that can't do without parameters needs its line here; others may have one. */
export function getScreenParams({ player, games, tournaments, buildSettings }: World): ScreenParams {
  const { promotions, missions } = player
  const tag = buildSettings.CONTENTFUL_TAG
  const step = { step: 1, totalSteps: 3 }
  const endDate = Date.now() + 7 * 86_400_000
  const [boost] = promotions.boosts as [(typeof promotions.boosts)[0]]
  const cashback = promotions.cashbacks[0]!
  const { id: promotionBundleId, actionBundle } = promotions.bundles[0]!
  const mission = missions.missions.find(({ entry }) => entry.riveAnimation)!.entry
  const { id: credentialId, credentialType: type, identifier } = getCredentials(player)[0]!
  const bankAccountNumber = identifier!
  const game = publish(games[0]!)
  const tournament = { id: tournaments.fenrook[0]!.id, type: 'Fenrook' } as const
  const documents = { allowedDocumentTypes: ['id' as const], countryCode: 'BE' }
  const filter = { contentFilterId: 1 }

  return {
    AlertFormSheet: { title: 'Sure?', description: 'This ends the game.', onPressConfirm: ignore },
    PickerFormSheet: { title: 'Country', options: [{ label: 'Belgium', value: 'BE' }] },
    FilePickerFormSheet: { onPickedFile: ignore },
    PromotionInfoFormSheet: { title: 'Free spins', description: 'On every Friday.' },

    PlayGame: { studioUrlName: game.gameStudio!.urlName!, gameUrlName: game.urlName! },
    PlayLobby: { gameStudioUrlName: 'northlight', gameLobbyUrlName: 'royal-tables' },
    PlayTournament: { tournamentId: String(tournament.id) },
    ServiceContract: { serviceContractType: 'TermsAndConditions' },
    GameInfoFormSheet: { game },
    EligibleGamesFormSheet: filter,
    SportEventsByContentFilterFormSheet: filter,
    RecentGamesGrid: { title: 'Recent games' },
    SearchGamesFilterThemesWithTagsFormSheet: { selectedTag: 'Theme' },
    TournamentDetailsFormSheet: tournament,
    TournamentGameRulesFormSheet: tournament,
    TournamentRankingFormSheet: tournament,
    FenrookEntryFormSheet: { tournament: tournaments.fenrook[1]! },

    BlogDetails: { id: `${tag}_post_phoenix` },
    HelpCategory: { path: 'help/payments' },
    HelpArticle: { articleId: `${tag}_help-opening` },
    LocationDetails: { id: 'harbour' },
    PopupNotifications: player.notifications,

    DepositAmountSelection: { id: 'card' },
    GameMenuDepositAmountFormSheet: { id: 'card' },
    PromotionsFormSheet: step,
    DepositLimitOnboardingFormSheet: step,
    DepositMoneyOnboardingFormSheet: step,
    DepositMethodOnboardingFormSheet: { ...step, onPressDepositMethod: ignore },
    OneClickPaymentInfoFormSheet: { isOneClickActive: true },
    DepositFormRedirect: { forwardUrl: 'https://pay.casinos.example/form', formParameters: { amount: '10' } },
    WithdrawalAmountSelection: { paymentMethodId: 'bank' },
    WithdrawalCompletion: { amount: 10, paymentMethodId: 'bank', bankAccountNumber },

    BoostWinDetailsScreen: { boostId: boost.boostUserState.id, boostName: 'Thunder Hours' },
    BoostDetailsFormSheet: { boost, status: boost.status },
    CashbackDetailsFormSheet: { cashback, status: cashback.status },
    FreeSpinsFormSheet: { freeSpinId: promotions.freeSpins[0]!.id },
    PlaythroughBonusDetailsFormSheet: { bonus: promotions.playthroughBonuses[0]! },
    BoostedAccountDetailsFormSheet: { boostedAccount: promotions.boostedAccounts[0]! },
    RedeemVoucherFormSheet: promotions.vouchers[0]!,
    PromotionBundleDetails: { promotionBundleId, name: 'Treasure chest' },
    PromoBundleConfirmationFormSheet: {
      promotionBundleId,
      items: actionBundle!.actions!,
      maximumClaimableActions: 1,
      remainingCount: 2,
    },
    PromoBundleDeleteFormSheet: { promotionBundleId },
    PromoBundleSuccessFormSheet: { items: actionBundle!.actions! },
    ShopItem: { shopItem: promotions.loyalty.shop[0]! },
    PurchaseLoyaltyItemFormSheet: { shopItemId: promotions.loyalty.shop[0]!.shopItemId },
    MissionRiveScreen: { missionId: mission.id },
    MissionRiveFormSheet: { missionId: mission.id },
    MissionDetailsFormSheet: { mission, isBottomSheetMission: false },
    MissionReward: {
      source: 'https://animations.casinos.example/packs/lucky.riv',
      boosterPackId: 1,
      stateMachineName: 'StateMachine',
      autoClaim: false,
    },

    PlayingBreakConfirmation: { endDate },
    PlayingBreakConfirmFormSheet: { endDate, reasonType: 'other', reason: null },
    MultiDepositLimitConfirmationFormSheet: { batch: [{ period: 'Weekly', updateRequestType: 'Update', value: 50 }] },
    MultiDepositLimitResultFormSheet: {
      results: [{ period: 'Weekly', depositLimitUpdateRequest: { detailedRequestState: 'Approved' } }],
    },
    DepositLimitConfirmationFormSheet: { period: 'Weekly', updateRequestType: 'Update', newLimit: 50 },
    AutoLogoutFormSheet: { onResetTimer: ignore },
    InactivityFormSheet: { onResetTimer: ignore },
    LimitOverviewFormSheet: { source: 'logIn' },
    LimitExceededFormSheet: { limit: 'half' },

    BankAccountVerification: { bankAccountNumber },
    ArchiveBankAccount: { bankAccountNumber },
    CurrentBankAccountConfirmationAlertFormSheet: {
      id: credentialId,
      iban: bankAccountNumber,
      status: 'Verified',
      defaultAccount: true,
    },
    WalletVerification: getWallets(player)[0]!.wallet!,
    PaymentCredentialActions: { type, credentialId },
    AddPaymentCredential: { type },
    UploadPaymentCredentialDocuments: { credentialId },
    PaymentCredentialDetails: { credentialId },
    ArchivePaymentCredentialFormSheet: { credentialId, type },
    MicroblinkPhaseFormSheet: { phase: 'retry', onDismiss: ignore },
    MicroblinkDisallowedClassFormSheet: { ...documents, onTryAgain: ignore },
    MicroblinkDocumentSelectorFormSheet: { ...documents, onStart: ignore },
    ServiceContractsHistory: { serviceContractId: 1, serviceContractName: 'Terms and conditions' },
    LinkClashingUser: { jwt: 'token' },
  }
}
