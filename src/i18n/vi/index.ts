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
 * The voice: the player is "bạn", we are "chúng tôi"; only texts about a shipping address say "quý khách". Requests
 * open with "Vui lòng", advice and invitations with "Hãy"; questions end in "không?"; buttons are bare verbs ("Hủy",
 * "Chơi ngay"). Amounts as "10 €", quoted names as “…”, search strings as '…'.
 *
 * player người chơi · game trò chơi · account tài khoản · profile hồ sơ · balance số dư · real money, cash tiền thật
 * (notes: tiền mặt) · bonus tiền thưởng · deposit bonus thưởng nạp tiền · withdrawable có thể rút · deposit nạp tiền ·
 * withdrawal rút tiền, lệnh rút tiền · payment method phương thức thanh toán · payment details thông tin thanh toán, to
 * archive them: ngừng dùng · promotion khuyến mãi · boost tăng thưởng · cashback hoàn tiền · refund hoàn trả · free bet
 * cược miễn phí · spin lượt quay · wager, rollover, playthrough vòng cược · stake tiền cược · bet lượt cược, to bet đặt
 * cược · win tiền thắng, lượt thắng · odds tỷ lệ cược · multiplier hệ số nhân · bet slip phiếu cược · round ván ·
 * session phiên chơi · lobby sảnh chơi · limit giới hạn, to cancel it: gỡ bỏ · deposit limit giới hạn nạp tiền · net
 * deposit limit giới hạn nạp ròng · time limit giới hạn thời gian · balance limit giới hạn số dư · loss limit giới hạn
 * thua lỗ · waiting or cooling-off period thời gian chờ · playing break tạm nghỉ chơi, kỳ tạm nghỉ · self-exclusion tự
 * loại trừ · responsible gaming chơi có trách nhiệm · gambling cá cược (in law and as an addiction: cờ bạc) · regulator
 * cơ quan quản lý · verification xác minh · identity document giấy tờ tùy thân · document tài liệu (to scan: giấy tờ) ·
 * request yêu cầu · approve phê duyệt · decline từ chối · mission nhiệm vụ · booster pack gói tăng cường · bundle gói
 * khuyến mãi · reward phần thưởng · prize giải thưởng · claim, collect nhận · opt in or out bật, tắt · voucher voucher,
 * to redeem it: dùng · tournament giải đấu · rebuy mua lại · score thành tích · tournament credits xu giải đấu ·
 * leaderboard bảng xếp hạng · jackpot giải độc đắc, nổ · vault két tiền · loyalty khách hàng thân thiết · rank hạng,
 * hạng thành viên · shop item sản phẩm · notification thông báo · log in đăng nhập · log out đăng xuất · register đăng
 * ký · terms and conditions điều khoản và điều kiện · support bộ phận hỗ trợ, liên hệ.
 *
 * Inserted names stand as they come, with "của bạn" or "mới" behind them and, where they would open a sentence in
 * lower case, a verb or a noun in front. "hằng ngày", "hằng tuần" and "hằng tháng" follow the limit that they describe.
 */
export const vi = {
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
