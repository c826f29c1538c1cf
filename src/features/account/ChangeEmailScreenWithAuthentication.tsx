import { ChangeEmailForm } from './ChangeEmailForm'
import { ProfileFormPage } from './ProfileFormPage'

export const ChangeEmailScreenWithAuthentication = () => (
  <ProfileFormPage>{({ email }) => <ChangeEmailForm key={email} email={email} />}</ProfileFormPage>
)
