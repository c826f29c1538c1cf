import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import {
  microblinkHelpBlur,
  microblinkHelpCameraLens,
  microblinkHelpLighting,
  microblinkHelpOcclusion,
} from '@/common/assets'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { Button } from '@/design-system/atoms/Button'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Image } from '@/design-system/atoms/Image'
import { Typography } from '@/design-system/atoms/Typography'
import { Dots } from '@/design-system/components/Dots'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

const MAX_WIDTH = 480

const tips = [
  { name: 'tip1', kind: 'success', picture: microblinkHelpCameraLens, fit: 'cover', scale: 1 },
  { name: 'tip2', kind: 'error', picture: microblinkHelpOcclusion, fit: 'cover', scale: 1 },
  { name: 'tip3', kind: 'error', picture: microblinkHelpLighting, fit: 'contain', scale: 1.4 },
  { name: 'tip4', kind: 'error', picture: microblinkHelpBlur, fit: 'contain', scale: 1.4 },
] as const

/** How to take pictures that can be read. */
export function MicroblinkHelpFormSheet() {
  const { t } = useTranslation()
  const { color } = useUnistyles().theme
  const navigation = useNavigation()
  const { onDismiss } = useParams('MicroblinkHelpFormSheet') ?? {}
  const { close } = useOwnScreen()
  const [index, setIndex] = useState(0)
  const { name, kind, picture, fit, scale } = tips[index]!
  const width = Math.min(useWindowDimensions().width - 32, MAX_WIDTH)
  const height = (width * 9) / 16
  const isLast = index === tips.length - 1

  const dismiss = useEffectEvent(() => onDismiss?.())
  useEffect(() => navigation.addListener('beforeRemove', () => dismiss()), [navigation])

  return (
    <FormSheetScrollView background="main-primary" androidMinHeight="none" contentContainerStyle={styles.sheet}>
      <View style={[styles.frame, { width, height, borderColor: color.border[kind] }]}>
        <Image source={picture} resizeMode={fit} width={width * scale} height={height * scale} />
        <IconSvg
          source={kind === 'success' ? IconSource.CheckCircle : IconSource.XCircleFilled}
          size={40}
          color={color.icon[`${kind}-primary`]}
          style={styles.mark}
        />
      </View>
      <Typography.Display4 role="heading" style={[styles.centred, styles.title]}>
        {t(`profile.verifications.identity.microblinkVerification.help.${name}Title`)}
      </Typography.Display4>
      <Typography.Display6 style={styles.centred}>
        {t(`profile.verifications.identity.microblinkVerification.help.${name}Description`)}
      </Typography.Display6>
      <Dots numberOfDots={tips.length} selectedIndex={index} setSelectedIndex={setIndex} />
      <View style={styles.buttons}>
        <Button
          type="secondary"
          disabled={!index}
          title={t('profile.verifications.identity.microblinkVerification.help.backButton')}
          onPress={() => setIndex(index - 1)}
          style={styles.button}
        />
        <Button
          title={
            isLast
              ? t('profile.verifications.identity.microblinkVerification.help.doneButton')
              : t('profile.verifications.identity.microblinkVerification.help.nextButton')
          }
          onPress={() => (isLast ? close() : setIndex(index + 1))}
          style={styles.button}
        />
      </View>
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  sheet: { gap: gridSize(2) },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    alignSelf: 'center',
    borderWidth: gridSize(0.5),
    borderRadius: radius.brand,
  },
  // The sign is cut out of its circle, so what lies behind must not be the picture.
  mark: {
    position: 'absolute',
    top: gridSize(0.5),
    left: gridSize(0.5),
    borderRadius: radius.full,
    backgroundColor: color.surface['main-primary'],
  },
  centred: { textAlign: 'center' },
  title: { fontWeight: 'bold' },
  buttons: { flexDirection: 'row', gap: gridSize() },
  button: { flex: 1 },
}))
