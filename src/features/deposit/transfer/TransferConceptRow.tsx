import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useProfile } from '@/core/account/useProfile'
import { useRefreshByUser } from '@/core/reading/useRefreshByUser'
import { Button } from '@/design-system/atoms/Button'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { FontStylesV2 } from '@/theme'
import { TransferRow } from './TransferRow'

/** The words by which a transfer is matched with its player: money without them may be lost for days. */
export function TransferConceptRow() {
  const { t } = useTranslation()
  const { data: profile, isError, refetch } = useProfile()
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(refetch)
  const words = [profile?.username, profile?.identity?.dgojUserIdentity?.nationalNumber]
  if (profile && !words.every(Boolean)) return null

  return (
    <TransferRow
      icon={IconSource.Article}
      label={t('profile.deposit.spainStaticBankTransfer.descriptionLabel')}
      value={profile && words.join(' ')}
    >
      {isError || isRefetchingByUser ? (
        <Button
          mini
          type="secondary"
          title={t('common.reloadButton')}
          loading={isRefetchingByUser}
          onPress={refetchByUser}
          style={styles.button}
        />
      ) : (
        <View style={styles.placeholder} />
      )}
    </TransferRow>
  )
}

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => ({
  button: { alignSelf: 'flex-start', marginTop: gridSize(0.5) },
  placeholder: { height: FontStylesV2.Display6.lineHeight, borderRadius: radius.sm, backgroundColor: placeholder },
}))
