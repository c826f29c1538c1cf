import { StyleSheet } from 'react-native-unistyles'
import { Stamp } from '@/design-system/atoms/Stamp'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

/** Takes the place of the buttons once the prize is the player's. */
export function MissionCompletedStamp() {
  const { t } = useTranslation()
  return (
    <Stamp
      type="success"
      icon={IconSource.CheckCircle}
      label={t('profile.promotions.missions.completedLabel')}
      containerStyle={styles.stamp}
    />
  )
}

const styles = StyleSheet.create({ stamp: { alignSelf: 'center' } })
