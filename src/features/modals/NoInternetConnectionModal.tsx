import { useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Modal } from '@/common/sheets/Modal'
import { useWebsiteAssets } from '@/core/contentful/useWebsiteAssets'
import { useBlockAndroidHardwareBackPress } from '@/core/screens/useBlockAndroidHardwareBackPress'
import { useIsWatched } from '@/core/screens/useIsWatched'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useIsInternetReachable } from '@/core/session/useIsInternetReachable'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Typography } from '@/design-system/atoms/Typography'
import { useTranslation } from '@/i18n/useTranslation'
import { useHoldRequests } from './useHoldRequests'

/** Covers the app until the connection is back. */
export function NoInternetConnectionModal() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const { noInternet } = useWebsiteAssets()
  const isInternetReachable = useIsInternetReachable()
  useBlockAndroidHardwareBackPress()
  useHoldRequests()

  const leave = useEffectEvent(close)
  useEffect(() => {
    if (isInternetReachable) leave()
  }, [isInternetReachable])

  return (
    <Modal
      title={t('noInternetConnection.title')}
      body={t('noInternetConnection.informationText')}
      image={{ uri: noInternet?.url }}
    >
      <View style={styles.reconnecting}>
        <ActivityIndicator size="small" animating={useIsWatched()} style={styles.indicator} />
        <Typography.Display6>{t('noInternetConnection.reconnectingMessage')}</Typography.Display6>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  reconnecting: { flexDirection: 'row', justifyContent: 'center', gap: gridSize() },
  indicator: { flex: 0, flexBasis: 'auto' },
}))
