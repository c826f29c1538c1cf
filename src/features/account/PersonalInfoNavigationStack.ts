import type { NoParams } from '@/core/screens/AppStack'
import { createScreens } from '@/core/screens/createScreens'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { ChangeEmailScreenWithAuthentication } from './ChangeEmailScreenWithAuthentication'
import { ChangePhoneNumberScreenWithAuthentication } from './ChangePhoneNumberScreenWithAuthentication'
import { ChangeUsernameScreenWithAuthentication } from './ChangeUsernameScreenWithAuthentication'
import { PersonalInfoScreenWithAuthentication } from './PersonalInfoScreenWithAuthentication'
import { UpdateAddressScreenWithAuthentication } from './UpdateAddressScreenWithAuthentication'

export type PersonalInfoRoutes = {
  PersonalInfoOverview: NoParams
  ChangeEmail: undefined
  ChangeUsername: undefined
  ChangePhoneNumber: undefined
  UpdateAddress: undefined
}

export const PersonalInfoNavigationStack = createScreens<PersonalInfoRoutes>({
  PersonalInfoOverview: {
    screen: () => PersonalInfoScreenWithAuthentication,
    title: 'profile.personalInfoListItemTitle',
    options: LARGE_TITLE_OPTIONS,
    path: 'account/:section?',
  },
  ChangeEmail: { screen: () => ChangeEmailScreenWithAuthentication, title: 'profile.personalInfo.emailListItemTitle' },
  ChangeUsername: {
    screen: () => ChangeUsernameScreenWithAuthentication,
    title: 'profile.personalInfo.changeUsernameListItemTitle',
  },
  ChangePhoneNumber: {
    screen: () => ChangePhoneNumberScreenWithAuthentication,
    title: 'profile.personalInfo.changePhoneNumberListItemTitle',
  },
  UpdateAddress: {
    screen: () => UpdateAddressScreenWithAuthentication,
    title: 'profile.personalInfo.updateAddressListItemTitle',
  },
})
