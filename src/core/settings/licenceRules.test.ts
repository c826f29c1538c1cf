import { getLicenceRules } from './licenceRules'

test.each([
  { regulator: 'BGC', session: false, limitsFirst: false, recap: undefined, idle: [false, false], canShare: true },
  { regulator: 'KSA', session: false, limitsFirst: true, recap: 'limits', idle: [true, false], canShare: false },
  { regulator: 'DGOJ', session: true, limitsFirst: false, recap: 'session', idle: [true, true], canShare: true },
  { regulator: undefined, session: false, limitsFirst: false, recap: undefined, idle: [false, false], canShare: false },
] as const)('what $regulator asks', ({ regulator, session, limitsFirst, recap, idle, canShare }) => {
  const rules = getLicenceRules(regulator)
  expect(rules.needsGamingSession).toBe(session)
  expect(rules.showsLimitsBeforePlay).toBe(limitsFirst)
  expect(rules.recapBeforeLogout).toBe(recap)
  expect([rules.hasIdleWarning, rules.hasIdleLogout]).toEqual(idle)
  expect(rules.canShareGames).toBe(canShare)
})

test.each([
  { regulator: 'BGC', asksBank: true, isBanForAll: false },
  { regulator: 'KSA', asksBank: false, isBanForAll: false },
  { regulator: 'DGOJ', asksBank: false, isBanForAll: true },
] as const)('who has a say in high deposit limits under $regulator', ({ regulator, asksBank, isBanForAll }) => {
  const { needsBankConsentForLimits, hasGeneralLimitBan } = getLicenceRules(regulator)
  expect([needsBankConsentForLimits, hasGeneralLimitBan]).toEqual([asksBank, isBanForAll])
})
