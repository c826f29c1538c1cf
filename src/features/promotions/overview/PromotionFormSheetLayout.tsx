import { type QueryKey, useQueryClient } from '@tanstack/react-query'
import { type ReactNode, useState } from 'react'
import { SafeAreaFrameContext, useSafeAreaFrame } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { FormSheetHeader } from '@/common/sheets/FormSheetHeader'
import { useRefreshByUser } from '@/core/reading/useRefreshByUser'
import { useRefreshInFront } from '@/core/reading/useRefreshInFront'
import { IconButton } from '@/design-system/atoms/IconButton'
import { FormSheetFlatList } from '@/design-system/components/FormSheetFlatList'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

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

  // On a tablet a sheet is narrower than the window that groups go by.
  const frame = useSafeAreaFrame()
  const [width, setWidth] = useState(frame.width)

  return (
    <FormSheetFlatList
      data={[]}
      renderItem={() => null}
      ListHeaderComponent={
        <SafeAreaFrameContext value={{ ...frame, width: Math.min(width, frame.width) }}>
          {children}
        </SafeAreaFrameContext>
      }
      ListHeaderComponentStyle={styles.content}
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
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  content: { padding: gridSize(2), paddingBottom: 0 },
}))
