import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { EmptyState } from '@/common/reads/EmptyState'
import { ReadContent } from '@/common/reads/ReadContent'
import { useAuthenticatedStartupRead } from '@/core/account/useAuthenticatedStartup'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { IconSource } from '@/design-system/icons'
import { useAuthStore } from '@/login/useAuthStore'
import { PromotionBundleNotAllowedNote } from './PromotionBundleNotAllowedNote'
import { usePromotionNotAllowedReason } from './usePromotionNotAllowedReason'

type Props = {
  /** Heads the notice. */
  title: string
  /** What it says where the reason is not known. */
  description: string
  children: ReactNode
}

/** Shows a notice in place of promotions to players who may not receive any, and neither until that is known. */
export function PromotionsGate({ title, description, children }: Props) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const startup = useAuthenticatedStartupRead({ enabled: isLoggedIn })
  const hasReasons = usePromotionNotAllowedReason().length > 0
  if (!isLoggedIn) return children

  return (
    <ReadContent read={startup} loader={<ActivityIndicator />}>
      {({ allowedToReceivePromotions }) =>
        allowedToReceivePromotions?.isAllowed === false ? (
          <SafeAreaScrollView>
            <EmptyState
              icon={IconSource.FlyingSaucer}
              title={title}
              description={hasReasons ? undefined : description}
              containerStyle={hasReasons && styles.wide}
            >
              {hasReasons && <PromotionBundleNotAllowedNote />}
            </EmptyState>
          </SafeAreaScrollView>
        ) : (
          children
        )
      }
    </ReadContent>
  )
}

const styles = StyleSheet.create({ wide: { paddingHorizontal: 0 } })
