import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { Stamp } from '@/design-system/atoms/Stamp'
import { useTranslation } from '@/i18n/useTranslation'
import type { UnixSeconds } from '@/store/records/common'
import { useIsOver } from './useIsOver'

type UntilEndProps = {
  /** Without one it has no end. */
  endsAt?: UnixSeconds | null
  children?: ReactNode
}

/** What can be done with a promotion while it lasts. The back end may still list it for a while afterwards. */
export function UntilEnd({ endsAt, children }: UntilEndProps) {
  const { t } = useTranslation()
  if (!useIsOver(endsAt)) return children
  return <Stamp type="error" label={t('promo.loyalty.overview.expiredStampLabel')} containerStyle={styles.over} />
}

const styles = StyleSheet.create({ over: { alignSelf: 'center' } })
