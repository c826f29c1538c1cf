import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Stamp } from '@/design-system/atoms/Stamp'
import { ListItem } from '@/design-system/components/ListItem'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import { getLimitUpdateRequestType } from '@/store/helpers/getLimitUpdateRequestType'
import type { UserLimitV2UpdateRequest } from '@/store/operations/deposit-limits'

type LimitRequestItemProps = {
  request: UserLimitV2UpdateRequest
  title: string
  /** At the end of the row. */
  end?: ReactNode
  children?: ReactNode
}

/** What the player asked for, when, and what became of it. */
export function LimitRequestItem({ request, title, end, children }: LimitRequestItemProps) {
  const formatMoment = useFormatMoment()
  return (
    <ListItem disableGutters>
      <ListItem.Content title={title} caption={formatMoment(request.created)}>
        {children}
      </ListItem.Content>
      {end}
    </ListItem>
  )
}

type PeriodLimitRequestItemProps = {
  request: UserLimitV2UpdateRequest
  kind: 'depositLimits' | 'sessionLimits'
  /** The limit asked for, in words. */
  value: string
}

/** A request for one of the limits that a player has for each period. */
export function PeriodLimitRequestItem({ request, kind, value }: PeriodLimitRequestItemProps) {
  const { t } = useTranslation()
  const { requestType, period, detailedRequestState: state } = request
  const periodKey = findTextKey('common.period', period)
  const stateKey = findTextKey('common.detailedUserLimitUpdateRequestState', state)
  // Without its type, a request that names a limit asks for this limit, not for none.
  const isChange = requestType === 'Update' || (!requestType && !!request.value)
  const title = isChange ? 'updateLimitRequestTitle' : 'cancelLimitRequestTitle'

  return (
    <LimitRequestItem
      request={request}
      title={t(`profile.responsibleGaming.${kind}.${title}`, { value, period: periodKey ? t(periodKey) : '' })}
    >
      {stateKey && <Stamp label={t(stateKey)} type={getLimitUpdateRequestType(state)} containerStyle={styles.stamp} />}
    </LimitRequestItem>
  )
}

/** A request that is still to be read. */
export const LimitRequestContentLoader = () => (
  <View style={styles.loader}>
    <View style={[styles.bar, styles.title]} />
    <View style={[styles.bar, styles.caption]} />
  </View>
)

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => ({
  stamp: { alignSelf: 'flex-start', marginTop: gridSize() },
  loader: { gap: gridSize(), paddingVertical: gridSize(1.5) },
  bar: { borderRadius: radius.sm, backgroundColor: placeholder },
  title: { width: '60%', height: gridSize(2.5) },
  caption: { width: '35%', height: gridSize(2) },
}))
