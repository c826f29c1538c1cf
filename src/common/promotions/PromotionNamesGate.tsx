import type { ReactNode } from 'react'
import { ReadContent } from '@/common/reads/ReadContent'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { usePromotionConfigurationsRead } from './usePromotionConfigurations'

/** Holds back what speaks of promotions until it is known what the operator calls them. */
export const PromotionNamesGate = ({ children }: { children: ReactNode }) => (
  <ReadContent read={usePromotionConfigurationsRead()} loader={<ActivityIndicator />}>
    {() => children}
  </ReadContent>
)
