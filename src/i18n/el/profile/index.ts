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
  languagePickerAccessibilityLabel: 'Αλλαγή γλώσσας',
  totalCashText: 'Υπόλοιπο μετρητών',
  totalBonusText: 'Υπόλοιπο μπόνους',
  totalBalanceText: 'Συνολικό υπόλοιπο',
  depositButton: 'Κατάθεση',
  withdrawButton: 'Ανάληψη',
  missionsListItemTitle: 'Αποστολές',
  personalInfoListItemTitle: 'Προσωπικά στοιχεία',
  verificationsListItemTitle: 'Επαληθεύσεις',
  settingsListItemTitle: 'Ρυθμίσεις',
  responsibleGamingListItemTitle: 'Υπεύθυνο παιχνίδι',
  historyListItemTitle: 'Ιστορικό',
  depositsListItemTitle: 'Καταθέσεις',
  withdrawalsListItemTitle: 'Αναλήψεις',
  vouchersListItemTitle: 'Κουπόνια',
  sportPromotionsListItemTitle: 'Προσφορές στοιχήματος',
  transactionsListItemTitle: 'Συναλλαγές',
  gameplayListItemTitle: 'Παιχνίδι',
  accountSubtitle: 'Λογαριασμός',
  userMenuButton: 'Άνοιγμα μενού',
  walletSubtitle: 'Πορτοφόλι',
  promotionsSubtitle: 'Προσφορές',
  visitWebsiteButton: 'Μετάβαση στον ιστότοπο',
  helpButton: 'Βοήθεια',
  logOutButton: 'Αποσύνδεση',
  versionText: 'Έκδοση {{version}}',
  deposit,
  withdraw,
  personalInfo,
  verifications,
  settings,
  vouchers,
  history,
  promotions,
  responsibleGaming,
  myBigWinsListItemTitle: 'Τα μεγάλα κέρδη μου',
  myBigWins,
  sessionDetails,
  playthroughBonuseListItemTitle: 'Μπόνους',
  permissionsListItemTitle: 'Επιλογές συμμετοχής',
  sportHistoryListItemTitle: 'Στοίχημα',
}
