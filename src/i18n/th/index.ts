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
 * The voice: the player is "คุณ", requests open with "โปรด", buttons are bare verbs, and what the player says is "ฉัน".
 * No politeness particle and no full stop; one blank parts clauses and sentences. Money stands as "€10".
 *
 * player ผู้เล่น · account บัญชี · profile โปรไฟล์ · balance ยอดเงิน · cash balance ยอดเงินสด ·
 * bonus balance ยอดโบนัส · withdrawable ถอนได้ · deposit ฝากเงิน, การฝาก · withdrawal ถอนเงิน, การถอน ·
 * payment method วิธีชำระเงิน · payment details ข้อมูลการชำระเงิน · real money เงินจริง · promotion โปรโมชัน ·
 * bonus โบนัส · deposit bonus โบนัสเงินฝาก · boost บูสต์ · cashback แคชแบ็ก · free bet เดิมพันฟรี · spin สปิน ·
 * playthrough, rollover เทิร์นโอเวอร์ · bet เดิมพัน · stake เงินเดิมพัน · win, winnings เงินรางวัล ·
 * prize, reward รางวัล · payout การจ่าย · odds อัตราต่อรอง · bet slip สลิปเดิมพัน · multiplier ตัวคูณ · round รอบ ·
 * game provider ค่ายเกม · limit ขีดจำกัด, to set it ตั้ง · deposit limit ขีดจำกัดการฝาก ·
 * net deposit limit ขีดจำกัดการฝากสุทธิ · time limit ขีดจำกัดเวลา · balance limit ขีดจำกัดยอดเงิน ·
 * loss limit ขีดจำกัดการเสีย · waiting or cooling-off period ระยะเวลารอ · playing break การพักเล่น ·
 * self-exclusion การระงับตนเองจากการเล่น · responsible gaming การเล่นอย่างรับผิดชอบ · session เซสชัน ·
 * verification การยืนยัน · identity ตัวตน · review ตรวจสอบ · identity document เอกสารยืนยันตัวตน ·
 * ID card บัตรประจำตัว · regulator หน่วยงานกำกับดูแล · request คำขอ · approved อนุมัติ ·
 * declined ไม่อนุมัติ, of a document or verification ไม่ผ่าน · mission ภารกิจ · booster pack บูสเตอร์แพ็ก ·
 * bundle ชุดโปรโมชัน · claim, collect รับ · opt in เลือกเข้าร่วม · voucher วอเชอร์, to redeem it ใช้ ·
 * tournament ทัวร์นาเมนต์ · leaderboard ตารางอันดับ · score คะแนน · point แต้ม · jackpot แจ็กพอต, it แตก ·
 * vault ตู้เซฟ · loyalty rank ระดับสมาชิก · notification การแจ้งเตือน · log in เข้าสู่ระบบ · log out ออกจากระบบ ·
 * register สมัครสมาชิก, for a tournament ลงทะเบียน · link accounts เชื่อมต่อ · support ฝ่ายบริการลูกค้า.
 *
 * Inserted names and numbers have a blank on each side where a word touches them. Search strings stand in '…', other
 * quoted texts in “…”. Where "ยกเลิก" is the deed in question, the button that backs out of it is "ย้อนกลับ".
 * No active limit is "ไม่มีขีดจำกัดที่มีผล": "ไม่มีขีดจำกัด" alone means "unlimited".
 */
export const th = {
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
