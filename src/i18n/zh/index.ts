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
 * The voice: "您", polite, calm and short; no "请" on buttons. Punctuation is full-width, quotes are “…”, and what a
 * player searched for stands in '…'.
 *
 * player 玩家 · account 账户 · profile 个人资料 · balance 余额 · cash balance 现金余额 · bonus balance 红利余额 ·
 * withdrawable 可提款 · deposit 存款, 存入 · withdrawal 提款, 提取 · closed-loop restriction 原路提款 · payment method 支付方式 ·
 * payment details 支付信息 · real money 真钱 · demo 试玩 · promotion 优惠, to receive promotions 享受优惠 · bonus 红利 ·
 * deposit bonus 存款红利 · boost 加成 · cashback 返现 · free bet 免费投注 · spin 旋转 · playthrough, rollover 流水 ·
 * bet 投注 · stake 投注额 · win 中奖, its money 奖金 · payout of a game 派彩, of a promotion 派发 · RTP 返还率 · odds 赔率 ·
 * bet slip 投注单 · round 局 · multiplier 倍数 · jackpot 大奖, 开出 · limit 限额, but balance limit 余额上限 ·
 * deposit limit 存款限额 · net deposit limit 净存款限额 · time limit 时间限额 · loss limit 亏损限额 · waiting period 等待期 ·
 * cooling-off period 冷静期 · playing break 博彩暂停期, to take one 暂停博彩 · self-exclusion 自我排除 ·
 * responsible gaming 负责任博彩 · gambling 博彩, as a problem 赌博 · gaming session 游戏时段 · regulator 监管机构 ·
 * verification 验证 · identity document 身份证件 · to review 审核 · request 申请 · mission 任务 · booster pack 补充包 ·
 * bundle 礼包 · reward 奖励 · prize 奖品 · claim, collect 领取 · opt in 开启 · voucher 代金券, 兑换 · tournament 锦标赛 ·
 * leaderboard 排行榜 · rebuy 重购 · vault 金库 · loyalty 忠诚 · rank 等级, in a tournament 名次 · notification 通知 ·
 * log in 登录 · log out 退出登录 · register 注册, for a tournament 报名 · support 客服 · e-mail address 电子邮箱.
 *
 * No blanks between Chinese words, so inserted ones (periods, kinds of limits, reasons, countries) touch what stands
 * around them: "{{period}}存款限额". A blank parts inserted amounts, dates, numbers and names of the brand from Chinese
 * words, and from the colon before them ("最低投注： {{minBet}}"). Punctuation that follows, brackets and tags touch them.
 */
export const zh = {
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
