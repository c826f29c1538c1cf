import { Image } from 'expo-image'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { AccountPage } from '@/common/account/AccountPage'
import { themeDark, themeLight, themeSystem } from '@/common/assets'
import { useTheme } from '@/core/device/useTheme'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Radio } from '@/design-system/atoms/Radio'
import { Typography } from '@/design-system/atoms/Typography'
import { useTranslation } from '@/i18n/useTranslation'

const choices = [
  { choice: 'system', preview: themeSystem, label: 'autoThemeLabel' },
  { choice: 'light', preview: themeLight, label: 'lightThemeLabel' },
  { choice: 'dark', preview: themeDark, label: 'darkThemeLabel' },
] as const

/** Light, dark, or as the device has it, each with a look at the app. */
export function ChangeThemeScreenWithAuthentication() {
  const { t } = useTranslation()
  const [current, setTheme] = useTheme()

  return (
    <AccountPage>
      <View role="radiogroup" style={styles.choices}>
        {choices.map(({ choice, preview, label }) => (
          <Pressable
            key={choice}
            role="radio"
            aria-checked={choice === current}
            style={styles.choice}
            onPress={() => setTheme(choice)}
          >
            <View aria-hidden style={styles.preview}>
              <Image source={preview} style={{ flex: 1 }} />
            </View>
            <Typography.Subtitle2>{t(`profile.settings.theme.${label}`)}</Typography.Subtitle2>
            <Radio selected={choice === current} />
          </Pressable>
        ))}
      </View>
    </AccountPage>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  choices: { flexDirection: 'row', gap: gridSize(2) },
  choice: { flex: 1, alignItems: 'center', gap: gridSize() },
  preview: { width: '100%', aspectRatio: 101 / 178 },
}))
