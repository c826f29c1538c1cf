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
 * Dutch of the Netherlands. The player is "je", "jou", "jouw"; five older texts of the promotions say "u", and they stay so.
 * Buttons are infinitives ("Storten", "Limiet wijzigen"); links and requests in sentences are imperatives ("Bekijk je…").
 * Errors: "Het laden van … is mislukt" and "Er is iets misgegaan tijdens het …". Money: "€ 10". Quotes: "…".
 * Inserted names may be "de" or "het" words: "je", "een" or nothing before them, no "deze", no adjective.
 * The name of the boosts is a plural in boostNotActivatableReasonType and boostExpiresInLabel, so no verb may agree with it.
 *
 * account: account · player: speler · balance: saldo · cash balance: cashsaldo · bonus balance: bonussaldo
 * withdrawable: beschikbaar voor opname · deposit: storting, storten · withdrawal: opname, opnemen
 * payment method: betaalmethode · payment details: betaalgegevens · wallet: e-wallet · voucher: voucher (inwisselen)
 * bonus: bonus · boost: boost · cashback: cashback · free spin: free spin · free bet: gratis inzet, extra inzet
 * wager, rollover, playthrough: rondspelen, rondspeelvoorwaarde · bet, stake: inzet · sports bet: weddenschap
 * win: winst · payout: uitbetaling · odds: quotering · bet slip: wedbrief · round: ronde · gambling: kansspelen, gokken
 * limit: limiet (stortings-, nettostortings-, saldo-, tijds-, verlies-) · waiting period: wachtperiode
 * playing break: speelpauze · responsible gaming: verantwoord spelen · session: sessie, speelsessie
 * verification: verificatie, verifiëren · identity document: identiteitsbewijs · regulator: Kansspelautoriteit
 * mission: missie · booster pack: booster pack · reward: beloning · claim, collect: claimen · unlock: vrijspelen
 * opt in: meedoen, deelnemen · tournament: toernooi · leaderboard: ranglijst · jackpot: jackpot · vault: kluis
 * loyalty: loyaliteit · rank: rang · notification: melding · support: klantenservice
 * log in, log out, register: inloggen, uitloggen, registreren
 */
export const nlNL = {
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
