import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Card } from '@/design-system/components/Card'
import { List } from '@/design-system/components/List'
import { ListItem } from '@/design-system/components/ListItem'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { PaymentCredentialItem } from '@/store/operations/payment-credentials'
import { findActions } from './credentialRules'
import { getCredentialTypeName } from './getCredentialTypeName'
import { usePaymentCredentialActions } from './usePaymentCredentialActions'
import { useSetMainPaymentCredentialAction } from './useSetMainPaymentCredentialAction'

/** What the player can do with a credential, as far as the back end allows it. */
export function CredentialOptions({ id, credentialType: type, isMain }: PaymentCredentialItem) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { setAsDefault, isPending } = useSetMainPaymentCredentialAction(id)
  const allowed = findActions(usePaymentCredentialActions().data, type)?.allowedActions ?? []
  const canSetMain = !isMain && allowed.includes('SetMainPaymentCredential')
  const canArchive = allowed.includes('ArchivePaymentCredential')
  const credentialType = getCredentialTypeName(type)
  if (!canSetMain && !canArchive) return null
  const setMainTitle = t('profile.verifications.paymentCredentials.setMainPaymentCredential.setDefaultButton', {
    credentialType,
  })

  return (
    <Card enableGutters contentContainerStyle={styles.card}>
      <Card.Title>{t('profile.verifications.paymentCredentials.optionsTitle')}</Card.Title>
      <List>
        {canSetMain && (
          <ListItem
            role="button"
            accessibilityLabel={setMainTitle}
            aria-busy={isPending}
            disabled={isPending}
            onPress={() => setAsDefault()}
          >
            <ListItem.IconSvg source={IconSource.Star} />
            <ListItem.Content title={setMainTitle} />
            {isPending && (
              <View>
                <ActivityIndicator size="small" />
              </View>
            )}
          </ListItem>
        )}
        {canArchive && (
          <ListItem
            role="button"
            onPress={() => navigation.navigate('ArchivePaymentCredentialFormSheet', { credentialId: id, type })}
          >
            <ListItem.IconSvg source={IconSource.Trash} />
            <ListItem.Content
              title={t('profile.verifications.paymentCredentials.archivePaymentCredentialButton', { credentialType })}
            />
            <ListItem.Chevron />
          </ListItem>
        )}
      </List>
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  // The last row brings room of its own.
  card: { paddingBottom: gridSize(0.5) },
}))
