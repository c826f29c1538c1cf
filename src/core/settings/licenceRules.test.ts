import { getLicenceRules } from './licenceRules'

const regulators = ['BGC', 'KSA', 'DGOJ', undefined] as const

// The other rules are tested where players meet them.
test.each([
  { rule: 'canShareGames', under: ['BGC', 'DGOJ'] },
  { rule: 'hasGeneralLimitBan', under: ['DGOJ'] },
] as const)('$rule holds only under $under', ({ rule, under }) => {
  expect(regulators.filter(regulator => getLicenceRules(regulator)[rule])).toEqual(under)
})
