import { read, write } from '@/store/operation'

export const dutchRegistration = {
  RegisterInitialNLV2: write('POST', '/registration/nl/initial/v2').body<object>().answer<unknown>(),
  AddPersonalInfoRegistrationNL: write('POST', '/registration/nl/personalinfo/{registrationId}')
    .body<object>()
    .answer<unknown>(),
  RegistrationAddressDataNL: write('POST', '/registration/nl/address/{registrationId}')
    .body<object>()
    .answer<unknown>(),
  RegistrationSpecialLimitsNL: write('POST', '/registration/nl/limits/{registrationId}')
    .body<object>()
    .answer<unknown>(),
  GetRegistrationSpecialLimitsStatus: read('/registration/nl/limits/{registrationId}').answer<unknown>(),
  RegistrationBankAccountNL: write('POST', '/registration/nl/bankaccount/{registrationId}')
    .body<object>()
    .answer<unknown>(),
  CompleteRegistrationNLV2: write('POST', '/registration/nl/complete/v2/{registrationId}')
    .body<object>()
    .answer<unknown>(),
}
