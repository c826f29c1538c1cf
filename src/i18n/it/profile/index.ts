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
  languagePickerAccessibilityLabel: 'Cambia lingua',
  totalCashText: 'Saldo reale',
  totalBonusText: 'Saldo bonus',
  totalBalanceText: 'Saldo totale',
  depositButton: 'Deposita',
  withdrawButton: 'Preleva',
  missionsListItemTitle: 'Missioni',
  personalInfoListItemTitle: 'Dati personali',
  verificationsListItemTitle: 'Verifiche',
  settingsListItemTitle: 'Impostazioni',
  responsibleGamingListItemTitle: 'Gioco responsabile',
  historyListItemTitle: 'Cronologia',
  depositsListItemTitle: 'Depositi',
  withdrawalsListItemTitle: 'Prelievi',
  vouchersListItemTitle: 'Voucher',
  sportPromotionsListItemTitle: 'Promozioni sportive',
  transactionsListItemTitle: 'Transazioni',
  gameplayListItemTitle: 'Giocate',
  accountSubtitle: 'Conto gioco',
  userMenuButton: 'Apri il menu',
  walletSubtitle: 'Portafoglio',
  promotionsSubtitle: 'Promozioni',
  visitWebsiteButton: 'Visita il sito',
  helpButton: 'Aiuto',
  logOutButton: 'Esci',
  versionText: 'Versione {{version}}',
  deposit,
  withdraw,
  personalInfo,
  verifications,
  settings,
  vouchers,
  history,
  promotions,
  responsibleGaming,
  myBigWinsListItemTitle: 'Le mie grandi vincite',
  myBigWins,
  sessionDetails,
  playthroughBonuseListItemTitle: 'Bonus',
  permissionsListItemTitle: 'Adesioni',
  sportHistoryListItemTitle: 'Sport',
}
