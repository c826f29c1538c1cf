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
 * The voice: "du" in lower case, short and calm. Buttons and requests are imperatives ("Spil nu", "Prøv igen"). A comma
 * stands before every subordinate clause. Amounts as "10 €", shares as "50 %", quotes as ”…”.
 *
 * player spiller · account konto · profile profil (personal details) · main account primær konto · balance saldo ·
 * cash kontanter, kontantsaldo; "rigtige penge" for play and stakes · bonus balance bonussaldo · withdrawable kan
 * udbetales · deposit indbetaling, indbetale · withdrawal udbetaling, få udbetalt · payment method betalingsmetode ·
 * payment details betalingsoplysninger · promotion tilbud · bonus bonus, bonusser · boost et boost · cashback cashback ·
 * free bet gratis væddemål · spin spin, spins · wager, playthrough gennemspil, gennemspilskrav · stake, casino bet
 * indsats · sports bet væddemål · win gevinst · odds odds · bet slip spilkupon · round runde · game provider udvikler ·
 * operator spiludbyder · limit grænse · deposit limit indbetalingsgrænse · to cancel: a limit or break ophæve, anything
 * else annullere · waiting or cooling-off period ventetid · playing break spilpause, holde spilpause · self-exclusion
 * udelukke sig selv · responsible gaming ansvarligt spil · responsible gaming test test af spillevaner · session
 * session, spilsession · verify verificere, verificering · financial verification økonomisk verificering · identity
 * document id-dokument · regulator spillemyndigheden · mission mission · booster pack boosterpakke · reward belønning ·
 * prize præmie · claim hente · opt in vælge til, tilvalg · voucher voucher, vouchere, indløse · tournament turnering ·
 * register for it tilmelde sig · leaderboard rangliste · jackpot jackpot, udløses · loyalty loyalitet · rank rang ·
 * notification notifikation · log in logge ind · log out logge ud · register oprette konto · support kundeservice.
 *
 * The words for periods ("daglig") take their ending in the text: "din {{period}}e grænse". Names of features and shops
 * stand without article and adjective, since their gender is not known.
 */
export const da = {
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
