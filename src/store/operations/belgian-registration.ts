import { write } from '@/store/operation'

export const belgianRegistration = {
  RegisterInitialBEV2: write('POST', '/registration/be/initial/v2').body<object>().answer<unknown>(),
  AddPersonalInfoRegistrationBE: write('POST', '/registration/be/personalinfo/{registrationId}')
    .body<object>()
    .answer<unknown>(),
  CompleteRegistrationBE: write('POST', '/registration/be/complete/{registrationId}').body<object>().answer<unknown>(),
  CompleteRegistrationBEV2: write('POST', '/registration/be/complete/v2/{registrationId}')
    .body<object>()
    .answer<unknown>(),
}
