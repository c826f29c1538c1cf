import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { openExternal } from '@/core/links/openExternal'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Text } from '@/design-system/atoms/Text'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'
import type { TextKey } from '@/i18n/Texts'
import { useTranslation } from '@/i18n/useTranslation'
import { FontStyles } from '@/theme'
import { portalUrl } from './portalUrl'

type Key = Extract<TextKey, `profile.verifications.financial.step${string}`>
type Step = { icon: IconSource; title: Key; items: { text: Key; link?: string }[] }

const steps: Step[] = [
  {
    icon: IconSource.Globe,
    title: 'profile.verifications.financial.step1.title',
    items: [
      ...(portalUrl ? [{ text: 'profile.verifications.financial.step1.item1', link: portalUrl } as const] : []),
      { text: 'profile.verifications.financial.step1.item2' },
    ],
  },
  {
    icon: IconSource.FileCloud,
    title: 'profile.verifications.financial.step2.title',
    items: [
      { text: 'profile.verifications.financial.step2.item1' },
      { text: 'profile.verifications.financial.step2.item2' },
    ],
  },
  {
    icon: IconSource.FileArrowDown,
    title: 'profile.verifications.financial.step3.title',
    items: [
      { text: 'profile.verifications.financial.step3.item1' },
      { text: 'profile.verifications.financial.step3.item2' },
      { text: 'profile.verifications.financial.step3.item3' },
    ],
  },
]

/** How a player gets the document from the tax authority. */
export function FinancialVerificationStepCards() {
  const { t } = useTranslation()
  return steps.map(({ icon, title, items }) => (
    <Card key={title} contentContainerStyle={styles.card}>
      <View style={styles.icon}>
        <IconSvg source={icon} />
      </View>
      <Text.H6>{t(title)}</Text.H6>
      {items.map(({ text, link }) => (
        <View key={text} style={styles.item}>
          <View style={styles.dot} />
          <View style={styles.text}>
            <Text.Body1>{t(text).trim()}</Text.Body1>
            {!!link && (
              <Text.Body1 role="link" style={styles.link} onPress={() => openExternal(link)}>
                {link.replace(/^.*\/\//, '')}
              </Text.Body1>
            )}
          </View>
        </View>
      ))}
    </Card>
  ))
}

const DOT_SIZE = 6

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  card: {
    gap: gridSize(2),
    padding: gridSize(2),
    borderWidth: 1,
    borderColor: color.border['divider-light'],
  },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: gridSize(5),
    height: gridSize(5),
    borderRadius: radius.full,
    backgroundColor: color.surface.root,
  },
  item: { flexDirection: 'row', gap: gridSize(1.5), marginLeft: gridSize() },
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    // In the middle of the first line.
    marginTop: (FontStyles.Body1.lineHeight! - DOT_SIZE) / 2,
    borderRadius: radius.full,
    backgroundColor: color.border['brand-primary'],
  },
  text: { flex: 1 },
  link: { fontWeight: 'bold', textDecorationLine: 'underline' },
}))
