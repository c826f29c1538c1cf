import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { Image } from '@/design-system/atoms/Image'
import { Typography } from '@/design-system/atoms/Typography'
import type { GameStudio } from '@/store'
import { LOGO_HEIGHT_GRIDSIZE } from './gameInfoLayout'

/** The provider's logo, else its name. */
export function GameInfoStudio({ studio }: { studio?: GameStudio }) {
  const { appearance, spacing } = useUnistyles().theme
  const logo = appearance === 'dark' ? studio?.logoColorLight : studio?.logoColorDark

  if (!logo)
    return (
      <Typography.Subtitle1 numberOfLines={1} style={styles.name}>
        {studio?.name}
      </Typography.Subtitle1>
    )
  return (
    <Image
      source={{ uri: logo.imageSourcePath }}
      thumbHash={logo.thumbHash}
      accessibilityLabel={studio?.name ?? ''}
      resizeMode="contain"
      width={spacing.gridSize(20)}
      height={spacing.gridSize(LOGO_HEIGHT_GRIDSIZE)}
    />
  )
}

const styles = StyleSheet.create(({ spacing }) => ({
  name: { lineHeight: spacing.gridSize(LOGO_HEIGHT_GRIDSIZE), textAlign: 'center' },
}))
