/*
 * French, mostly read by Belgian players. Players are addressed as "vous", calmly and briefly; nobody is congratulated
 * for playing. The words are those of the Belgian gaming commission ("Commission des jeux de hasard") and operators.
 *
 * player: joueur · account: compte · balance: solde · cash balance: solde réel · bonus balance: solde bonus ·
 * withdrawable: retirable · real money: argent réel · deposit: dépôt, déposer · withdrawal: retrait, retirer ·
 * payment method: moyen de paiement · payment details: coordonnées de paiement · bonus: bonus · boost: boost ·
 * cashback: cashback · free spins: tours gratuits · playthrough: conditions de mise · rollover, the share of a bet that
 * counts for it: contribution au bonus · maximum payout: gain maximum · stake: mise ·
 * sports bet: pari · win: gain · odds: cote · bet slip: coupon de paris · round: manche · limit: limite ·
 * deposit limit: limite de dépôt · cancel a limit: supprimer · playing break: pause de jeu ·
 * time limit: limite de temps · gaming session: session de jeu · responsible gaming: jeu responsable ·
 * verification: vérification · identity document: document d'identité · mission: mission · booster pack: pack booster ·
 * reward: récompense · claim, collect: récupérer · opt in: activer, participer · voucher: bon de jeu ·
 * tournament: tournoi · leaderboard: classement · jackpot: jackpot · loyalty: fidélité · rank: rang ·
 * vault: coffre-fort · notification: notification · log in, log out, register: se connecter, se déconnecter,
 * s'inscrire · support: service client
 *
 * Money: 10 €. Quotes: « … ». Buttons: an infinitive ("Déposer"). Periods are feminine adjectives, since they always
 * go with "limite". A name that is filled in may be of either gender: say "votre" or "vos" before it and let no
 * adjective or participle agree with it. Reasons follow "parce que" and "car": begin them with a consonant.
 *
 * The blank before : ; ! ? » % € and after « is a no-break one, except in games, promo and promoCalendar, where only
 * the texts with \u00a0 have it.
 */
import { actionSheets } from './actionSheets'
import { common } from './common'
import { games } from './games'
import { help } from './help'
import { locations } from './locations'
import { modals } from './modals'
import { noInternetConnection } from './noInternetConnection'
import { profile } from './profile'
import { promo } from './promo'
import { promoCalendar } from './promoCalendar'
import { testLobby } from './testLobby'

export const fr = {
  games,
  promoCalendar,
  promo,
  profile,
  common,
  actionSheets,
  modals,
  help,
  locations,
  noInternetConnection,
  testLobby,
}
