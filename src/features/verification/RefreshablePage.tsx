import type { ReactNode, Ref } from 'react'
import type { ScrollView } from 'react-native'
import { ContentColumn } from '@/common/ContentColumn'
import { useRefreshByUser } from '@/core/reading/useRefreshByUser'
import { RefreshControl } from '@/design-system/atoms/RefreshControl'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'

type RefreshablePageProps = {
  ref?: Ref<ScrollView>
  /** Reads anew what the page shows. */
  refetch: () => Promise<unknown>
  children: ReactNode
}

/** A page that the player pulls down to read it anew. */
export function RefreshablePage({ ref, refetch, children }: RefreshablePageProps) {
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(refetch)
  return (
    <SafeAreaScrollView
      ref={ref}
      edges={['right', 'bottom', 'left']}
      keyboardShouldPersistTaps="handled"
      refreshControl={<RefreshControl refreshing={isRefetchingByUser} onRefresh={refetchByUser} />}
    >
      <ContentColumn>{children}</ContentColumn>
    </SafeAreaScrollView>
  )
}
