import { type QueryKey, useQueryClient } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { FormSheetHeader } from '@/common/sheets/FormSheetHeader'
import { useRefreshByUser } from '@/core/reading/useRefreshByUser'
import { IconButton } from '@/design-system/atoms/IconButton'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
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

  return (
    <FormSheetScrollView
      contentContainerStyle={styles.content}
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
    >
      {children}
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create(({ spacing }) => ({ content: { paddingTop: spacing.gridSize(2) } }))
