import type { NoParams, StackProps } from '@/core/screens/AppStack'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { translate } from '@/i18n/useTranslation'

export type PersonalInfoRoutes = {
  PersonalInfoOverview: NoParams
  ChangeEmail: undefined
  ChangeUsername: undefined
  ChangePhoneNumber: undefined
  UpdateAddress: undefined
}

export function PersonalInfoNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="PersonalInfoOverview"
        options={{ ...LARGE_TITLE_OPTIONS, title: translate('profile.personalInfoListItemTitle') }}
        getComponent={() => require('./PersonalInfoScreenWithAuthentication').PersonalInfoScreenWithAuthentication}
      />
      <Stack.Screen
        name="ChangeEmail"
        options={{ title: translate('profile.personalInfo.emailListItemTitle') }}
        getComponent={() => require('./ChangeEmailScreenWithAuthentication').ChangeEmailScreenWithAuthentication}
      />
      <Stack.Screen
        name="ChangeUsername"
        options={{ title: translate('profile.personalInfo.changeUsernameListItemTitle') }}
        getComponent={() => require('./ChangeUsernameScreenWithAuthentication').ChangeUsernameScreenWithAuthentication}
      />
      <Stack.Screen
        name="ChangePhoneNumber"
        options={{ title: translate('profile.personalInfo.changePhoneNumberListItemTitle') }}
        getComponent={() =>
          require('./ChangePhoneNumberScreenWithAuthentication').ChangePhoneNumberScreenWithAuthentication
        }
      />
      <Stack.Screen
        name="UpdateAddress"
        options={{ title: translate('profile.personalInfo.updateAddressListItemTitle') }}
        getComponent={() => require('./UpdateAddressScreenWithAuthentication').UpdateAddressScreenWithAuthentication}
      />
    </Stack.Group>
  )
}
