import { getMultiplierButton } from './multiplierButton'

const player = { isLoggedIn: true, isActive: true, isEligible: true }

test.each([
  { ...player, registrationStatus: 'ActiveRegistration', button: 'play' },
  { ...player, registrationStatus: 'NoRegistrationNeeded', isEligible: false, button: 'play' },
  { ...player, registrationStatus: 'CanRegister', button: 'register' },
  // The press tells why not.
  { ...player, registrationStatus: 'PlayerDoesNotMeetRequirements', isEligible: false, button: 'register' },
  { ...player, registrationStatus: 'CanNotRegister', button: 'details' },
  { ...player, registrationStatus: 'ActiveRegistration', isActive: false, button: 'details' },
  { ...player, isLoggedIn: false, button: 'logIn' },
  { ...player, isLoggedIn: false, isActive: false, button: 'logIn' },
] as const)('$registrationStatus, running: $isActive, eligible: $isEligible', ({ button, ...situation }) => {
  expect(getMultiplierButton(situation)).toBe(button)
})
