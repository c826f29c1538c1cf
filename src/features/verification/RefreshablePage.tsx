import type { ReactNode, Ref } from 'react'
import type { ScrollView } from 'react-native'
import { ContentColumn } from '@/common/layout/ContentColumn'
import { useRefreshByUser } from '@/core/reading/useRefreshByUser'
import { useRefreshOnFocus } from '@/core/reading/useRefreshOnFocus'
import { RefreshControl } from '@/design-system/atoms/RefreshControl'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'

type RefreshablePageProps = {
  ref?: Ref<ScrollView>
  /** Reads anew what the page shows. */
  refetch: () => Promise<unknown>
  children: ReactNode
}

/** A page that the player pulls down to read it anew. Coming back to it does so too: the staff may have decided by then. */
export function RefreshablePage({ ref, refetch, children }: RefreshablePageProps) {
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(refetch)
  useRefreshOnFocus(refetch)
  return (
    <SafeAreaScrollView
      ref={ref}
      edges={['right', 'bottom', 'left']}
      refreshControl={<RefreshControl refreshing={isRefetchingByUser} onRefresh={refetchByUser} />}
    >
      <ContentColumn>{children}</ContentColumn>
    </SafeAreaScrollView>
  )
}
