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
 * The voice: "εσύ", friendly and calm, never gendered ("έχεις συνδεθεί", not "είσαι συνδεδεμένος").
 *
 * player παίκτης · account λογαριασμός · balance υπόλοιπο (μετρητών, μπόνους) · withdrawable διαθέσιμο για ανάληψη
 * deposit κατάθεση · withdrawal ανάληψη · payment method τρόπος πληρωμής · payment details στοιχεία πληρωμής
 * promotion προσφορά · bonus μπόνους · boost ενίσχυση · cashback cashback · free spin δωρεάν περιστροφή
 * wager, rollover, playthrough τζίρος · stake and casino bet ποντάρισμα · sports bet στοίχημα · win κέρδος
 * odds απόδοση · bet slip δελτίο · round γύρος · sport (betting) Στοίχημα · session συνεδρία
 * limit όριο · deposit limit όριο καταθέσεων · net deposit limit όριο καθαρών καταθέσεων · time limit όριο χρόνου
 * playing break διάλειμμα από το παιχνίδι · self-exclusion αυτοαποκλεισμός · responsible gaming υπεύθυνο παιχνίδι
 * regulator αρχή εποπτείας παιγνίων · verification επαλήθευση · identity document έγγραφο ταυτότητας
 * mission αποστολή (so a form is sent with "Υποβολή") · booster pack πακέτο ενίσχυσης · vault θησαυροφυλάκιο
 * reward ανταμοιβή · prize έπαθλο · claim παραλαβή · opt in δηλώνω συμμετοχή · voucher κουπόνι
 * tournament τουρνουά · leaderboard κατάταξη · jackpot τζάκποτ · loyalty επιβράβευση · rank βαθμίδα
 * notification ειδοποίηση · log in, log out, register σύνδεση, αποσύνδεση, εγγραφή · support υποστήριξη
 *
 * Buttons are nouns ("Κατάθεση") or, where they invite, imperatives ("Παίξε τώρα"). "Άκυρο" leaves a dialog,
 * "Ακύρωση" cancels a thing, "Κατάργηση" removes a limit. Quotes are «…», money in fixed texts is "10 €".
 * Inserted names stand behind a noun of ours ("η προσφορά {{name}}"), a colon or a bare verb, as they never bend.
 */
export const el = {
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
