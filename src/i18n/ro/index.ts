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
 * The voice: "tu", short and calm. "dvs." and the polite plural only in what asks for a login or refuses one, what
 * could not be loaded, and what comes of a purchase in the shop or of entering a tournament; buttons stay singular
 * there too. No text tells whether a man or a woman reads it. Quotes as „…”, what was searched for as '…'. "Because" is
 * "pentru că", but "deoarece" before an inserted reason or a word in "co…": "că co…" reads badly.
 *
 * player jucător · account cont · balance sold · cash balance sold real · bonus balance sold bonus · real money, cash
 * bani reali (notes: numerar) · deposit depunere, a depune · withdrawal retragere, a retrage · payment method metodă de
 * plată · payment details date de plată · wallet portofel · promotion promoție · bonus bonus · boost boost · cashback
 * cashback · free bet pariu gratuit · spin rotire · wager, playthrough, rollover rulaj · stake miză · bet pariu (a sum:
 * miză) · win câștig · payout plată · odds cotă · bet slip bilet · round rundă · limit limită, to set it: a stabili, to
 * cancel it: a elimina · deposit limit limită de depunere · net deposit limit limită de depunere netă · time limit
 * limită de timp · balance limit limită de sold · loss limit limită de pierderi · waiting or cooling-off period
 * perioadă de așteptare · playing break pauză de joc · self-exclusion autoexcludere · responsible gaming joc responsabil
 * · session sesiune · verification verificare · identity document act de identitate · proof of residence dovadă de
 * domiciliu · regulator autoritate de reglementare · request solicitare · mission misiune · booster pack pachet booster
 * · bundle pachet · reward recompensă · prize premiu · claim, collect a revendica · opt in a activa · voucher voucher, a
 * folosi · tournament turneu · enter înscriere · ticket tichet · leaderboard clasament · jackpot jackpot, pică · vault
 * seif · loyalty loialitate · rank rang (in a tournament: loc) · notification notificare · log in conectare · log out
 * deconectare · register înregistrare · link an account a asocia · support serviciul clienți · "Please note" Reține.
 *
 * Inserted names keep the form in which they arrive: a noun in front carries the gender ("promoția {{name}}"), the
 * sentence takes them as its object ("Activează {{name}}", "Te așteaptă {{name}}"), or a colon parts them. Periods are
 * feminine, for "limită"; kinds of limits have the article ("limita de sold").
 */
export const ro = {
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
