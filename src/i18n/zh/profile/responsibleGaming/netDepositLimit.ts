export const netDepositLimit = {
  netDepositLimitHeader: '净存款限额',
  setLimitTitle: '设置净存款限额',
  requestLimitNoteTitle: '您想申请更高的限额吗？',
  requestLimitNoteBody: '可以，但您需要先证明您的净收入足够高。点击下方按钮开始。',
  errorStateHeader: '无法加载您的净存款限额',
  errorStateInformationText: '加载您的净存款限额时出错。请稍后重试或联系客服。',
  limitTitle: '{{period}}限额',
  amountLeftText: '剩余 {{amount}}',
  noActiveLimitForPeriodText: '您在此周期没有生效的限额',
  updateFinancialVerificationButton: '更新财务验证',
  informationText:
    '净存款限额决定您每个自然月可以存入的净额。每次存款都会使您更接近限额，但您提取的奖金会从存款总额中扣除。\n\n请在帮助中心阅读<a>净存款限额详细说明</a>。',
}
