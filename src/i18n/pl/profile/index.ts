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
  languagePickerAccessibilityLabel: 'Zmień język',
  totalCashText: 'Saldo gotówkowe',
  totalBonusText: 'Saldo bonusowe',
  totalBalanceText: 'Saldo łączne',
  depositButton: 'Wpłać',
  withdrawButton: 'Wypłać',
  missionsListItemTitle: 'Misje',
  personalInfoListItemTitle: 'Dane osobowe',
  verificationsListItemTitle: 'Weryfikacje',
  settingsListItemTitle: 'Ustawienia',
  responsibleGamingListItemTitle: 'Odpowiedzialna gra',
  historyListItemTitle: 'Historia',
  depositsListItemTitle: 'Wpłaty',
  withdrawalsListItemTitle: 'Wypłaty',
  vouchersListItemTitle: 'Vouchery',
  sportPromotionsListItemTitle: 'Promocje sportowe',
  transactionsListItemTitle: 'Transakcje',
  gameplayListItemTitle: 'Historia gier',
  accountSubtitle: 'Konto',
  userMenuButton: 'Otwórz menu',
  walletSubtitle: 'Portfel',
  promotionsSubtitle: 'Promocje',
  visitWebsiteButton: 'Odwiedź naszą stronę',
  helpButton: 'Pomoc',
  logOutButton: 'Wyloguj się',
  versionText: 'Wersja {{version}}',
  deposit,
  withdraw,
  personalInfo,
  verifications,
  settings,
  vouchers,
  history,
  promotions,
  responsibleGaming,
  myBigWinsListItemTitle: 'Moje duże wygrane',
  myBigWins,
  sessionDetails,
  playthroughBonuseListItemTitle: 'Bonusy',
  permissionsListItemTitle: 'Zgody',
  sportHistoryListItemTitle: 'Sport',
}
