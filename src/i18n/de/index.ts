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
 * The voice: "du" in lower case, short and calm. Buttons are infinitives ("Jetzt spielen"), requests imperatives
 * ("Versuch es noch einmal"). Amounts as "10 €", shares as "50 %", quotes as „…“.
 *
 * player Spieler · account Konto · profile Profil (personal details) · bank account Bankkonto · main account
 * Standardkonto · balance Guthaben · cash Echtgeld, Echtgeldguthaben · bonus balance Bonusguthaben · withdrawable
 * auszahlbar · deposit Einzahlung, einzahlen · withdrawal Auszahlung, auszahlen · payment method Zahlungsmethode ·
 * payment details Zahlungsdaten · promotion Aktion · bonus Bonus, Boni · boost Boost · cashback Cashback · free bet
 * Gratiswette · spin Spin · wager, playthrough Umsatz, Umsatzbedingung · stake, casino bet Einsatz · sports bet Wette ·
 * win Gewinn · odds Quote · bet slip Wettschein · round Spielrunde · limit Limit · deposit limit Einzahlungslimit ·
 * to cancel: a limit or break aufheben, a bonus or withdrawal stornieren, a dialog or mission abbrechen · waiting or
 * cooling-off period Wartezeit · playing break Spielpause · self-exclusion sich selbst sperren · responsible gaming
 * Spielerschutz, verantwortungsvoll spielen · responsible gaming test Test zum Spielverhalten · session Sitzung ·
 * verification Verifizierung · financial verification Finanzprüfung · identity document Ausweisdokument · regulator
 * Glücksspielaufsicht · mission Mission · booster pack Boosterpack · reward Belohnung · prize Preis · claim abholen ·
 * opt in freigeben, Freigabe · voucher Gutschein, einlösen · tournament Turnier · register for it teilnehmen ·
 * leaderboard Rangliste · jackpot Jackpot, fällt · loyalty Treue · rank Rang · notification Benachrichtigung · log in
 * einloggen · log out ausloggen · register registrieren · support Support.
 *
 * The words for periods ("täglich") take their endings in the text: "dein {{period}}es Limit". Names of features and
 * shops stand without an article, since their gender is not known.
 */
export const de = {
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
