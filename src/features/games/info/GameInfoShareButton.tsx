import { StyleSheet } from 'react-native-unistyles'
import { FormSheetSafeAreaView } from '@/design-system/atoms/FormSheetSafeAreaView'
import { IconButton } from '@/design-system/atoms/IconButton'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { GameV2 } from '@/store'
import { RIGHT_EDGE } from './gameInfoLayout'
import { useShareGame } from './useShareGame'

/** Sends the game to friends. Without both names in its address the link would lead nowhere. */
export function GameInfoShareButton({ game: { name = '', urlName, gameStudio } }: { game: GameV2 }) {
  const { t } = useTranslation()
  const { shareGame, isSharing } = useShareGame()
  const studioUrlName = gameStudio?.urlName

  if (!urlName || !studioUrlName) return null
  return (
    <FormSheetSafeAreaView edges={RIGHT_EDGE} style={styles.corner}>
      <IconButton
        source={IconSource.ShareFat}
        variant="neutral"
        loading={isSharing}
        accessibilityLabel={t('common.shareTitle', { gameTitle: name })}
        onPress={() => void shareGame({ studioUrlName, gameUrlName: urlName })}
      />
    </FormSheetSafeAreaView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  corner: { position: 'absolute', top: gridSize(2), right: gridSize(2) },
}))
