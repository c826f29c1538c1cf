import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'
import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { capitalize } from '@/base/format/capitalize'
import { formatDate } from '@/base/format/formatDate'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'
import { useLocale } from '@/i18n/useLocale'
import { getRegionNames } from '@/platform/regionNames'
import type { UserIdentity } from '@/store/operations/account'

/** A day of the calendar is the same everywhere, so a time or zone behind it doesn't count. */
function formatDay(text: string | null | undefined, locale: string) {
  const day = parseISO(text?.slice(0, 10) ?? '')
  return isValid(day) ? formatDate(day, locale) : undefined
}

const getFlag = (countryCode: string) =>
  IconSource[capitalize(countryCode.toLowerCase()) as keyof typeof IconSource] ?? IconSource.Flag

/** Who the player is to the regulator. */
export function UserIdentityCard({ userIdentity }: { userIdentity: UserIdentity }) {
  const { code: locale } = useLocale()
  const iconColor = useUnistyles().theme.color.icon.secondary
  const { fullName, nationality } = userIdentity
  const birthday = formatDay(userIdentity.birthdate, locale)

  return (
    <Card enableGutters contentContainerStyle={styles.card}>
      <IconSvg source={IconSource.UserCircle} size={40} />
      {!!fullName && <Typography.Display6 style={styles.name}>{fullName}</Typography.Display6>}
      <View style={styles.caption}>
        {!!nationality && (
          <>
            <IconSvg source={getFlag(nationality)} size={16} color={iconColor} />
            <Typography.Subtitle2 type="tertiary">
              {getRegionNames(locale)(nationality) ?? nationality}
            </Typography.Subtitle2>
          </>
        )}
        {!!nationality && !!birthday && <Typography.Subtitle2 type="tertiary">-</Typography.Subtitle2>}
        {!!birthday && (
          <>
            <IconSvg source={IconSource.Cake} size={16} color={iconColor} />
            <Typography.Subtitle2 type="tertiary">{birthday}</Typography.Subtitle2>
          </>
        )}
      </View>
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  card: { alignItems: 'center', gap: gridSize() },
  name: { fontWeight: 'bold', textAlign: 'center' },
  caption: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
}))
