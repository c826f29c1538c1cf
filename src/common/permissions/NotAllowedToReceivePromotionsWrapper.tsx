import type { ReactNode } from 'react'
import type { TextKey } from '@/i18n/Texts'
import { useTranslation } from '@/i18n/useTranslation'
import { PromotionsGate } from './PromotionsGate'

type PrefixOf<Key> = Key extends `${infer Prefix}.notAllowed.title` ? Prefix : never

type Props = {
  /** The group of texts that holds the notice. */
  keyPrefix: PrefixOf<TextKey>
  children?: ReactNode
}

/** The gate of a kind of promotion whose texts stand together. */
export function NotAllowedToReceivePromotionsWrapper({ keyPrefix, children }: Props) {
  const { t } = useTranslation()
  return (
    <PromotionsGate title={t(`${keyPrefix}.notAllowed.title`)} description={t(`${keyPrefix}.notAllowed.description`)}>
      {children}
    </PromotionsGate>
  )
}
