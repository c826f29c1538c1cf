import type { ReactNode } from 'react'
import { EmptyState } from '@/common/reads/EmptyState'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { IconSource } from '@/design-system/icons'
import type { TextKey } from '@/i18n/Texts'
import { useTranslation } from '@/i18n/useTranslation'

type PrefixOf<Key> = Key extends `${infer Prefix}.notAllowed.title` ? Prefix : never

type Props = {
  /** The group of texts that holds the notice. */
  keyPrefix: PrefixOf<TextKey>
  children?: ReactNode
}

/** Shows a notice in place of promotions to players who may not receive any. */
export function NotAllowedToReceivePromotionsWrapper({ keyPrefix, children }: Props) {
  const { t } = useTranslation()
  const isAllowed = useAuthenticatedStartup()?.allowedToReceivePromotions?.isAllowed
  if (isAllowed !== false) return children

  return (
    <SafeAreaScrollView>
      <EmptyState
        icon={IconSource.FlyingSaucer}
        title={t(`${keyPrefix}.notAllowed.title`)}
        description={t(`${keyPrefix}.notAllowed.description`)}
      />
    </SafeAreaScrollView>
  )
}
