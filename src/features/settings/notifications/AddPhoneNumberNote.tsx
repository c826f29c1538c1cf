import { useNavigation } from '@react-navigation/native'
import { Button } from '@/design-system/atoms/Button'
import { Note } from '@/design-system/components/Note'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

/** Text messages need a number to go to. */
export function AddPhoneNumberNote() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  return (
    <Note
      variant="warning"
      title={t('profile.settings.notifications.addPhoneNumberNoteTitle')}
      description={t('profile.settings.notifications.addPhoneNumberNoteDescription')}
    >
      <Button
        mini
        color="warning"
        title={t('profile.settings.notifications.addPhoneNumberButton')}
        iconRight={IconSource.ArrowRight}
        style={{ alignSelf: 'flex-start' }}
        onPress={() => navigation.navigate('ChangePhoneNumber')}
      />
    </Note>
  )
}
