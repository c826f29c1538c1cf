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
 * The voice: "siz", short and calm. Buttons and search fields are bare imperatives ("Oyna", "Oyun ara"), requests
 * polite ones ("Tekrar deneyin"). Amounts as "€10", shares as "%50". Quotes are straight: single
 * for search terms, double for the rest.
 *
 * player oyuncu · account hesap · profile profil · balance bakiye · cash balance nakit bakiye · bonus balance bonus
 * bakiyesi · withdrawable çekilebilir · deposit para yatırma, yatırmak · withdrawal para çekme, çekmek · payment method
 * ödeme yöntemi · payment details ödeme bilgileri · real money gerçek para · promotion promosyon · bonus bonus · boosted
 * artırılmış · cashback nakit iadesi · refund geri ödeme · free bet ücretsiz bahis · spin dönüş · wager, playthrough,
 * rollover çevrim · stake, bet bahis · win kazanç · payout ödeme · odds oran · bet slip kupon · voucher hediye çeki,
 * kullanmak · round tur · multiplier çarpan · limit limit, to cancel it: kaldırmak · deposit limit para yatırma limiti ·
 * net deposit limit net para yatırma limiti · time limit süre limiti · balance limit bakiye limiti · loss limit kayıp
 * limiti · waiting or cooling-off period bekleme süresi · playing break oyun molası · self-exclusion kendini hariç tutma ·
 * responsible gaming sorumlu oyun · session oturum · verification doğrulama · identity document kimlik belgesi ·
 * regulator düzenleyici kurum · request talep · mission görev · booster pack güçlendirici paket · reward, prize ödül ·
 * claim, collect almak · opt in etkinleştirmek, izin · tournament turnuva · rebuy tekrar katılım · leaderboard liderlik
 * tablosu · jackpot jackpot, düşer · vault kasa · loyalty sadakat · rank sıralama, in a tournament sıra · notification
 * bildirim · log in giriş yapmak · log out çıkış yapmak · register kaydolmak · support müşteri hizmetleri.
 *
 * Inserted names and dates take no endings: the noun after them does ("{{name}} turnuvasında", "{{date}} tarihinde"), or
 * they stand as the subject ("Bu {{name}} iptal edilsin"); only the booster pack has "'den". Words for periods, limits
 * and payment details arrive in lower case and begin a text only where it is capitalised afterwards. No reason begins
 * with "i" or "ı", which would become the wrong capital.
 */
export const tr = {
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
