import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { EVerificationStatus } from '@/base/enums'
import { VerificationBadge } from '@/common/account/VerificationBadge'
import { IconButton } from '@/design-system/atoms/IconButton'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Pressable, type PressableProps } from '@/design-system/atoms/Pressable'
import { Text } from '@/design-system/atoms/Text'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { PickedFile } from './PickedFile'

type FilePickerProps = Omit<PressableProps, 'children' | 'onPress'> & {
  title: string
  caption?: string
  value?: PickedFile
  status?: EVerificationStatus
  /** Receives the new file, or nothing when it is removed. */
  onPickedFile: (file?: PickedFile) => unknown
  disabled?: boolean
}

/** The field of a form that holds one file. */
export function FilePicker({
  title,
  caption,
  value,
  status,
  onPickedFile,
  disabled = false,
  style,
  ...rest
}: FilePickerProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()

  return (
    <View style={[styles.box, disabled && styles.disabled, style]}>
      <View style={styles.row}>
        <Pressable
          role="button"
          accessibilityLabel={title}
          // Android goes on naming a removed file if nothing takes its place.
          accessibilityValue={{ text: value?.name ?? '' }}
          {...rest}
          disabled={disabled}
          onPress={() => navigation.navigate('FilePickerFormSheet', { onPickedFile })}
          style={styles.field}
        >
          <IconSvg source={value ? IconSource.File : IconSource.Upload} size={16} />
          <View style={styles.texts}>
            <Text.Button numberOfLines={value ? 1 : 2} ellipsizeMode={value ? 'middle' : 'tail'} style={styles.name}>
              {value?.name || title}
            </Text.Button>
            {!value && !disabled && !!caption && <Text.Caption>{caption}</Text.Caption>}
          </View>
        </Pressable>
        {value && !disabled && (
          <IconButton
            source={IconSource.Close}
            size={16}
            accessibilityLabel={t('common.controls.clear')}
            onPress={() => onPickedFile()}
          />
        )}
      </View>
      {status && <VerificationBadge status={status} containerStyle={styles.badge} />}
    </View>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  box: {
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: color.border.secondary,
    borderRadius: radius.brand,
    backgroundColor: color.surface.secondary,
  },
  disabled: { borderStyle: 'solid' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: gridSize(6), paddingRight: gridSize() },
  field: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: gridSize(), padding: gridSize(1.5) },
  // On a small phone the caption takes a line of its own.
  texts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: gridSize(),
  },
  name: { flexShrink: 1, textTransform: 'none' },
  badge: { alignSelf: 'flex-start', marginLeft: gridSize(1.5), marginBottom: gridSize(1.5) },
}))
