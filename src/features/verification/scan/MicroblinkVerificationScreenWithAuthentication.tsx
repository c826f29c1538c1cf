import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { ERegulator } from '@/base/enums'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { ReadContent } from '@/common/reads/ReadContent'
import { useProfile } from '@/core/account/useProfile'
import { joinReads } from '@/core/reading/joinReads'
import { useConfigurationSettingsRead } from '@/core/settings/useConfigurationSettings'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { IconButton } from '@/design-system/atoms/IconButton'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { MicroblinkCameraView } from '@/platform/documentScanner'
import { SafeAreaView } from '@/platform/SafeAreaView'
import { scannerSettings } from './scannerSettings'
import { useDocumentScanner } from './useDocumentScanner'

export const MicroblinkVerificationScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <MicroblinkVerificationScreen />
  </UserAuthenticationWrapper>
)

/** Which documents count depends on the licence and on where the player lives. */
function MicroblinkVerificationScreen() {
  const read = joinReads({ profile: useProfile(), settings: useConfigurationSettingsRead() })
  return (
    <ReadContent read={read} loader={<ActivityIndicator />}>
      {({ profile, settings }) => (
        <Scanner regulator={settings.regulatorSettings?.regulator} domicile={profile.domicile?.countryCode} />
      )}
    </ReadContent>
  )
}

function Scanner({ regulator, domicile }: { regulator?: ERegulator; domicile?: string }) {
  const { t } = useTranslation()
  const { color } = useUnistyles().theme
  const { camera, classFilter, handlers, hasCamera, isCovered, isWaiting, openHelp } = useDocumentScanner(
    regulator,
    domicile,
  )
  return (
    <View style={styles.screen}>
      {hasCamera && (
        <MicroblinkCameraView
          {...scannerSettings}
          {...handlers}
          ref={camera}
          classFilter={classFilter}
          style={styles.camera}
        />
      )}
      {isCovered && <View style={styles.shade} />}
      {isWaiting && (
        <View style={styles.spinner}>
          <ActivityIndicator color={color['white-constant']} />
        </View>
      )}
      {openHelp && (
        <SafeAreaView edges={['right', 'bottom']} style={styles.corner}>
          <IconButton
            source={IconSource.QuestionMark}
            color={color['dark-constant']}
            accessibilityLabel={t('help.overview.screenTitle')}
            onPress={openHelp}
            style={styles.help}
          />
        </SafeAreaView>
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: '#000' },
  // The scanner leaves room for a header of its own.
  camera: { position: 'absolute', top: -gridSize(3), right: 0, bottom: 0, left: 0 },
  shade: { position: 'absolute', inset: 0, backgroundColor: '#00000080' },
  spinner: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  corner: { position: 'absolute', right: 0, bottom: 0, flex: 0 },
  help: { margin: gridSize(2), padding: gridSize(1.5), backgroundColor: color['white-constant'] },
}))
