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

/*
 * The voice: "ju" with plural imperatives in sentences and links ("Anuloni limitin"), the singular in buttons and titles
 * ("Anulo", "Regjistrohu"); short and calm. Forms that agree with the player's gender are avoided ("Doni vërtet të…?"
 * for "Are you sure…?"). Amounts as "10 €", quotes as "…", search strings as '…'.
 *
 * player lojtar · account llogari · profile profil · balance bilanc · cash balance bilanci në para · bonus balance
 * bilanci i bonusit · deposit depozitë, depozitoj · withdrawal tërheqje, tërheq · payment method mënyrë pagese · payment
 * details të dhënat e pagesës · real money para të vërteta · promotion promocion · bonus bonus, bonuse · deposit bonus
 * bonus depozite · cashback cashback · free bet bast falas · spin rrotullim · wager, playthrough xhiro · stake, bet bast ·
 * to bet bastoj, vë bast · win fitim · odds koeficient · bet slip skedinë · round raund · limit limit, limite, to cancel
 * it: anuloj · deposit limit limiti i depozitave · net deposit limit limiti i depozitave neto · time limit limiti i kohës
 * · balance limit limiti i bilancit · loss limit limiti i humbjeve · waiting or cooling-off period periudha e pritjes ·
 * playing break pauzë nga loja · self-exclusion vetëpërjashtim · responsible gaming loja e përgjegjshme · session sesion
 * · verification verifikim · identity document dokument identiteti · regulator autoriteti rregullator, autoriteti i
 * lojërave të fatit · request kërkesë · mission mision · booster pack paketë booster · reward shpërblim · prize çmim ·
 * payout pagesë · claim, collect marr · opt in aktivizoj, leje · voucher kupon, përdor · tournament turne · rebuy rihyrje
 * · leaderboard renditje · jackpot jackpot, bie · vault kasafortë · loyalty besnikëri · rank rang · notification njoftim ·
 * log in hyj në llogari · log out dal nga llogaria · register regjistrohem · support shërbimi i klientit · available në
 * dispozicion · access qasje.
 *
 * Inserted names keep the form in which they arrive: a noun in front carries case and gender ("promocioni {{name}}"),
 * or they follow "te", "nga", "një" or "këtë", which fit either gender. The kinds of limit are objects ("limitin e
 * depozitave"), the kinds of payment details are all feminine ("kjo llogari bankare"). "ditor", "javor" and "mujor" fit
 * "limit" in every case of the singular; several of them stand in brackets after "limitet".
 */
export const sq = {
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
