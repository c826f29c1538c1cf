import { deposit } from './deposit'
import { history } from './history'
import { myBigWins } from './myBigWins'
import { personalInfo } from './personalInfo'
import { promotions } from './promotions'
import { responsibleGaming } from './responsibleGaming'
import { sessionDetails } from './sessionDetails'
import { settings } from './settings'
import { verifications } from './verifications'
import { vouchers } from './vouchers'
import { withdraw } from './withdraw'

export const profile = {
  languagePickerAccessibilityLabel: 'Taal wijzigen',
  totalCashText: 'Cashsaldo',
  totalBonusText: 'Bonussaldo',
  totalBalanceText: 'Totaal saldo',
  depositButton: 'Storten',
  withdrawButton: 'Opnemen',
  missionsListItemTitle: 'Missies',
  personalInfoListItemTitle: 'Persoonlijke gegevens',
  verificationsListItemTitle: 'Verificaties',
  settingsListItemTitle: 'Instellingen',
  responsibleGamingListItemTitle: 'Verantwoord spelen',
  historyListItemTitle: 'Geschiedenis',
  depositsListItemTitle: 'Stortingen',
  withdrawalsListItemTitle: 'Opnames',
  vouchersListItemTitle: 'Vouchers',
  sportPromotionsListItemTitle: 'Sportpromoties',
  transactionsListItemTitle: 'Transacties',
  gameplayListItemTitle: 'Gespeelde spellen',
  accountSubtitle: 'Account',
  userMenuButton: 'Menu openen',
  walletSubtitle: 'Geldzaken',
  promotionsSubtitle: 'Promoties',
  visitWebsiteButton: 'Naar de website',
  helpButton: 'Hulp',
  logOutButton: 'Uitloggen',
  versionText: 'Versie {{version}}',
  deposit,
  withdraw,
  personalInfo,
  verifications,
  settings,
  vouchers,
  history,
  promotions,
  responsibleGaming,
  myBigWinsListItemTitle: 'Mijn grote winsten',
  myBigWins,
  sessionDetails,
  playthroughBonuseListItemTitle: 'Bonussen',
  permissionsListItemTitle: 'Deelnamekeuzes',
  sportHistoryListItemTitle: 'Sport',
}
