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
  languagePickerAccessibilityLabel: 'Skift sprog',
  totalCashText: 'Kontantsaldo',
  totalBonusText: 'Bonussaldo',
  totalBalanceText: 'Samlet saldo',
  depositButton: 'Indbetal',
  withdrawButton: 'Udbetal',
  missionsListItemTitle: 'Missioner',
  personalInfoListItemTitle: 'Personlige oplysninger',
  verificationsListItemTitle: 'Verificeringer',
  settingsListItemTitle: 'Indstillinger',
  responsibleGamingListItemTitle: 'Ansvarligt spil',
  historyListItemTitle: 'Historik',
  depositsListItemTitle: 'Indbetalinger',
  withdrawalsListItemTitle: 'Udbetalinger',
  vouchersListItemTitle: 'Vouchere',
  sportPromotionsListItemTitle: 'Sportstilbud',
  transactionsListItemTitle: 'Transaktioner',
  gameplayListItemTitle: 'Spilhistorik',
  accountSubtitle: 'Konto',
  userMenuButton: 'Åbn menuen',
  walletSubtitle: 'Penge',
  promotionsSubtitle: 'Tilbud',
  visitWebsiteButton: 'Besøg hjemmesiden',
  helpButton: 'Hjælp',
  logOutButton: 'Log ud',
  versionText: 'Version {{version}}',
  deposit,
  withdraw,
  personalInfo,
  verifications,
  settings,
  vouchers,
  history,
  promotions,
  responsibleGaming,
  myBigWinsListItemTitle: 'Mine storgevinster',
  myBigWins,
  sessionDetails,
  playthroughBonuseListItemTitle: 'Bonusser',
  permissionsListItemTitle: 'Tilvalg',
  sportHistoryListItemTitle: 'Sport',
}
