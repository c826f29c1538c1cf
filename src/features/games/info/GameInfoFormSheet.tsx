import { useState } from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { PlayMode } from '@/common/play/playGate'
import { usePlayGame } from '@/common/play/usePlayGame'
import { useParams } from '@/core/screens/useParams'
import { SheetFrame } from '@/design-system/components/SheetFooter'
import { FormSheetToastHost } from '@/design-system/toasts/FormSheetToastHost'
import { GameInfoContentContainer } from './GameInfoContentContainer'
import {
  COLUMN_LAYOUT_MIN_SCREEN_HEIGHT_GRIDSIZE,
  MAX_SHEET_SHARE,
  ROW_LAYOUT_MIN_SCREEN_WIDTH_GRIDSIZE,
} from './gameInfoLayout'
import { GameInfoSheetHeader } from './GameInfoSheetHeader'
import { openGame } from './openGame'

/** Shows what a game is like, and starts it. */
export function GameInfoFormSheet() {
  const { game, hideDemo } = useParams('GameInfoFormSheet') ?? {}
  const { gridSize } = useUnistyles().theme.spacing
  const { width, height } = useWindowDimensions()
  const { top } = useSafeAreaInsets()
  const { playGame, playDemo } = usePlayGame(game)
  const [isShowingAdditionalInfo, setIsShowingAdditionalInfo] = useState(false)
  const rowLayout =
    height < gridSize(COLUMN_LAYOUT_MIN_SCREEN_HEIGHT_GRIDSIZE) &&
    width > gridSize(ROW_LAYOUT_MIN_SCREEN_WIDTH_GRIDSIZE)
  const hasDemo = !!game?.activeConfiguration?.hasDemo && !hideDemo

  function launch({ mode }: { mode: PlayMode }) {
    if (game) openGame({ studioUrlName: game.gameStudio?.urlName ?? '', gameUrlName: game.urlName ?? '', mode })
  }

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    setIsShowingAdditionalInfo(nativeEvent.contentOffset.y > 0)
  }

  return (
    <SheetFrame background="main-primary">
      <ScrollView
        bounces={false}
        overScrollMode="never"
        // A sheet listens to its first list of this kind. On a low screen that is the one beside the picture.
        nestedScrollEnabled={!rowLayout}
        scrollEnabled={!rowLayout}
        onScrollEndDrag={followScroll}
        style={styles.sheet}
        contentContainerStyle={rowLayout && [styles.row, { maxHeight: height * MAX_SHEET_SHARE - top }]}
      >
        <GameInfoSheetHeader key={String(rowLayout)} game={game} rowLayout={rowLayout} />
        <GameInfoContentContainer
          game={game}
          rowLayout={rowLayout}
          onPlayGame={() => playGame(launch)}
          onPlayDemo={hasDemo ? () => playDemo(launch) : undefined}
          isShowingAdditionalInfo={isShowingAdditionalInfo}
          setIsShowingAdditionalInfo={setIsShowingAdditionalInfo}
        />
      </ScrollView>
      <FormSheetToastHost />
    </SheetFrame>
  )
}

const styles = StyleSheet.create(({ color }) => ({
  sheet: { backgroundColor: color.surface['main-primary'] },
  row: { flexDirection: 'row', alignItems: 'center' },
}))
