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
  languagePickerAccessibilityLabel: 'Changer de langue',
  totalCashText: 'Solde réel',
  totalBonusText: 'Solde bonus',
  totalBalanceText: 'Solde total',
  depositButton: 'Déposer',
  withdrawButton: 'Retirer',
  missionsListItemTitle: 'Missions',
  personalInfoListItemTitle: 'Informations personnelles',
  verificationsListItemTitle: 'Vérifications',
  settingsListItemTitle: 'Paramètres',
  responsibleGamingListItemTitle: 'Jeu responsable',
  historyListItemTitle: 'Historique',
  depositsListItemTitle: 'Dépôts',
  withdrawalsListItemTitle: 'Retraits',
  vouchersListItemTitle: 'Bons de jeu',
  sportPromotionsListItemTitle: 'Promotions sportives',
  transactionsListItemTitle: 'Transactions',
  gameplayListItemTitle: 'Parties',
  accountSubtitle: 'Compte',
  userMenuButton: 'Ouvrir le menu',
  walletSubtitle: 'Portefeuille',
  promotionsSubtitle: 'Promotions',
  visitWebsiteButton: 'Visiter le site',
  helpButton: 'Aide',
  logOutButton: 'Se déconnecter',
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
  myBigWinsListItemTitle: 'Mes gros gains',
  myBigWins,
  sessionDetails,
  playthroughBonuseListItemTitle: 'Bonus',
  permissionsListItemTitle: 'Autorisations',
  sportHistoryListItemTitle: 'Sport',
}
