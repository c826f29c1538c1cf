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
  languagePickerAccessibilityLabel: 'Sprache ändern',
  totalCashText: 'Echtgeldguthaben',
  totalBonusText: 'Bonusguthaben',
  totalBalanceText: 'Gesamtguthaben',
  depositButton: 'Einzahlen',
  withdrawButton: 'Auszahlen',
  missionsListItemTitle: 'Missionen',
  personalInfoListItemTitle: 'Persönliche Daten',
  verificationsListItemTitle: 'Verifizierungen',
  settingsListItemTitle: 'Einstellungen',
  responsibleGamingListItemTitle: 'Spielerschutz',
  historyListItemTitle: 'Verlauf',
  depositsListItemTitle: 'Einzahlungen',
  withdrawalsListItemTitle: 'Auszahlungen',
  vouchersListItemTitle: 'Gutscheine',
  sportPromotionsListItemTitle: 'Sportaktionen',
  transactionsListItemTitle: 'Transaktionen',
  gameplayListItemTitle: 'Spielverlauf',
  accountSubtitle: 'Konto',
  userMenuButton: 'Menü öffnen',
  walletSubtitle: 'Zahlungen',
  promotionsSubtitle: 'Aktionen',
  visitWebsiteButton: 'Zur Website',
  helpButton: 'Hilfe',
  logOutButton: 'Ausloggen',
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
  myBigWinsListItemTitle: 'Meine großen Gewinne',
  myBigWins,
  sessionDetails,
  playthroughBonuseListItemTitle: 'Boni',
  permissionsListItemTitle: 'Freigaben',
  sportHistoryListItemTitle: 'Sport',
} as const
