import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { FormSheetSafeAreaView } from '@/design-system/atoms/FormSheetSafeAreaView'
import { SheetFooterPlace } from '@/design-system/components/SheetFooter'
import type { GameV2 } from '@/store'
import { GameInfoContent, type GameInfoContentProps } from './GameInfoContent'
import { RIGHT_EDGE } from './gameInfoLayout'
import { GameInfoSheetContentContentLoader } from './GameInfoSheetContentContentLoader'

type Props = Omit<GameInfoContentProps, 'game'> & { game?: GameV2; rowLayout: boolean }

/** Places the body under the header, or beside it on a low screen, where it scrolls by itself. */
export function GameInfoContentContainer({ game, rowLayout, ...rest }: Props) {
  const { bottom } = useSafeAreaInsets()

  if (!game) return <GameInfoSheetContentContentLoader rowLayout={rowLayout} />
  const content = (
    <View style={styles.content(rowLayout ? bottom : 0)}>
      <GameInfoContent {...rest} game={game} />
    </View>
  )
  if (!rowLayout) return <FormSheetSafeAreaView>{content}</FormSheetSafeAreaView>
  return (
    <ScrollView nestedScrollEnabled style={styles.side} contentContainerStyle={styles.centered}>
      {/* A footer would take from the low picture too, so the buttons stay with the body. */}
      <SheetFooterPlace value={undefined}>
        <FormSheetSafeAreaView edges={RIGHT_EDGE}>{content}</FormSheetSafeAreaView>
      </SheetFooterPlace>
    </ScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  content: (bottom: number) => ({
    paddingTop: gridSize(2),
    paddingHorizontal: gridSize(2),
    paddingBottom: gridSize(2) + bottom,
  }),
  side: { flex: 1, maxHeight: '100%' },
  centered: { flexGrow: 1, justifyContent: 'center' },
}))
