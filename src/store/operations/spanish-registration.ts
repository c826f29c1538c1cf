import { write } from '@/store/operation'

export const spanishRegistration = {
  RegisterInitialES: write('POST', '/registration/es/initial').body<object>().answer<unknown>(),
  RegisterPersonalInformationES: write('POST', '/registration/es/personalinfo/{registrationId}')
    .body<object>()
    .answer<unknown>(),
  RegisterCompleteES: write('POST', '/registration/es/complete/{registrationId}').body<object>().answer<unknown>(),
}
