import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

/** Shows or hides the ways to verify, once none of them is needed. */
export function VerificationsMethodsToggle({ isExpanded, onPress }: { isExpanded: boolean; onPress: () => void }) {
  const { t } = useTranslation()
  const color = useUnistyles().theme.color.text.action['tertiary-default']
  return (
    <Pressable
      role="button"
      testID="VerificationsMethodsToggle"
      aria-expanded={isExpanded}
      hitSlop={8}
      onPress={onPress}
      style={styles.row}
    >
      <IconSvg source={isExpanded ? IconSource.CaretUp : IconSource.CaretDown} size={16} color={color} />
      <Typography.Subtitle2 style={[styles.label, { color }]}>
        {isExpanded
          ? t('profile.verifications.identity.hideVerificationMethods')
          : t('profile.verifications.identity.showVerificationMethods')}
      </Typography.Subtitle2>
    </Pressable>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: gridSize(0.5),
    marginBottom: gridSize(2),
  },
  label: { fontWeight: 'bold' },
}))
