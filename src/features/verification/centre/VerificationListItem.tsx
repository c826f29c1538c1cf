import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native-unistyles'
import { uncapitalize } from '@/base/format/uncapitalize'
import { VerificationBadge } from '@/common/account/VerificationBadge'
import { ListItem } from '@/design-system/components/ListItem'
import { useTranslation } from '@/i18n/useTranslation'
import type { listVerifications } from './verificationTypes'

/** A type of verification with its state; it opens the type's screen. */
export function VerificationListItem({ type, status, icon, route }: ReturnType<typeof listVerifications>[number]) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  return (
    <ListItem role="link" onPress={() => navigation.navigate(route)}>
      <ListItem.IconSvg source={icon} />
      <ListItem.Content title={t(`profile.verifications.verificationType.${uncapitalize(type)}`)}>
        <VerificationBadge status={status} containerStyle={styles.badge} />
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  badge: { alignSelf: 'flex-start', marginTop: gridSize(0.5) },
}))
