import { getUploadState } from './financialRules'

const refused = (canNotUploadReason: 'CooldownNotPassed' | 'NoUploadNeeded') => ({
  canUpload: false,
  canNotUploadReason,
})

test.each([
  { status: 'Verified', permission: { canUpload: true }, isLocked: false, isCoolingDown: false },
  { status: 'Verified', permission: undefined, isLocked: true, isCoolingDown: false },
  { status: 'Verified', permission: refused('NoUploadNeeded'), isLocked: true, isCoolingDown: false },
  { status: 'WaitingForApproval', permission: { canUpload: true }, isLocked: true, isCoolingDown: false },
  { status: 'Declined', permission: refused('CooldownNotPassed'), isLocked: false, isCoolingDown: true },
  { status: undefined, permission: undefined, isLocked: false, isCoolingDown: false },
] as const)('$status with $permission', ({ status, permission, ...state }) => {
  expect(getUploadState(status, permission)).toEqual(state)
})
