import { type QueryKey, useQueryClient } from '@tanstack/react-query'
import { type ReactNode, useMemo, useState } from 'react'
import { View } from 'react-native'
import { SafeAreaFrameContext, useSafeAreaFrame } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { FormSheetHeader } from '@/common/sheets/FormSheetHeader'
import { useRefreshByUser } from '@/core/reading/useRefreshByUser'
import { useRefreshInFront } from '@/core/reading/useRefreshInFront'
import { IconButton } from '@/design-system/atoms/IconButton'
import { FormSheetFlatList } from '@/design-system/components/FormSheetFlatList'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { PromotionRowsPlace, type Rows } from './PromotionRows'

type PromotionFormSheetLayoutProps = {
  title: string
  /** What its button reads anew. */
  reads: QueryKey
  children: ReactNode
}

/** The promotions of one kind over a running game. */
export function PromotionFormSheetLayout({ title, reads, children }: PromotionFormSheetLayoutProps) {
  const { t } = useTranslation()
  const client = useQueryClient()
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(() => client.refetchQueries({ queryKey: reads }))
  // Only cards in sight notice that their time is over.
  useRefreshInFront((_, options) => client.invalidateQueries({ queryKey: reads }, options))

  const [rows, placeRows] = useState<Rows>([])
  // On a tablet a sheet is narrower than the window that groups go by.
  const frame = useSafeAreaFrame()
  const [width, setWidth] = useState(frame.width)
  // Another frame draws the cards anew, which places their rows anew.
  const sheetFrame = useMemo(() => ({ ...frame, width: Math.min(width, frame.width) }), [frame, width])

  return (
    <>
      <SafeAreaFrameContext value={sheetFrame}>
        <PromotionRowsPlace value={placeRows}>{children}</PromotionRowsPlace>
      </SafeAreaFrameContext>
      <FormSheetFlatList
        data={rows}
        initialNumToRender={3}
        windowSize={5}
        keyExtractor={({ key }) => String(key)}
        renderItem={({ item, index }) => <View style={[styles.row, !index && styles.first]}>{item}</View>}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        stickyHeader={
          <FormSheetHeader
            title={title}
            headerRight={() => (
              <IconButton
                variant="neutral"
                source={IconSource.ArrowClockwise}
                accessibilityLabel={t('common.reloadButton')}
                loading={isRefetchingByUser}
                onPress={() => void refetchByUser()}
              />
            )}
          />
        }
      />
    </>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { paddingHorizontal: gridSize(2) },
  first: { paddingTop: gridSize(2) },
}))
