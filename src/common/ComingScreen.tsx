import { useNavigation, useRoute } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { capitalize } from '@/core/base/capitalize'
import { goBackOrHome } from '@/core/screens/goBackOrHome'
import { Button } from '@/design-system/atoms/Button'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

/** "DepositMethodSelection" as "Deposit method selection". */
const toWords = (name: string) =>
  capitalize(name.replace(/(Screen|FormSheet)$/, '').replace(/(?<=[a-z])[A-Z]/g, letter => ` ${letter.toLowerCase()}`))

/** Holds the place of a feature that is still to come, says which, and leads back. */
export function ComingScreen() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const route = useRoute()
  // The first screen of a tab leads nowhere else.
  const canGoBack = !!navigation.getState()?.index

  return (
    <View style={styles.screen}>
      <View style={styles.emblem}>
        <IconSvg source={IconSource.FlyingSaucer} size={48} />
      </View>
      <Typography.Display4 style={styles.name}>{toWords(route.name)}</Typography.Display4>
      <Typography.Subtitle1 type="secondary">{t('games.operatorJackpot.comingSoon')}</Typography.Subtitle1>
      {canGoBack && (
        <Button type="secondary" title={t('common.goBackButton')} onPress={() => goBackOrHome(navigation)} />
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  screen: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: gridSize(2),
    padding: gridSize(4),
    backgroundColor: color.surface.root,
  },
  emblem: { padding: gridSize(3), borderRadius: radius.full, backgroundColor: color.surface.secondary },
  name: { fontWeight: 'bold', textAlign: 'center' },
}))
