import { useNavigation, useRoute } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { capitalize } from '@/base/format/capitalize'
import { Text } from '@/design-system/atoms/Text'
import { Link } from '@/design-system/components/Link'
import { useTranslation } from '@/i18n/useTranslation'
import type { OperatorJackpotInstance } from '@/store/operations/operator-jackpots'
import { useJackpotsInfoPage } from '../useJackpotsInfoPage'
import { useJackpotTexts } from '../useJackpotTexts'
import { useJackpotFont } from './useJackpotFont'
import { useJackpotTypeName } from './useJackpotTypeName'

/** How a jackpot works, with the way to the page about all of them. */
export function JackpotInstanceInfo({ jackpot }: { jackpot: OperatorJackpotInstance }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { params } = useRoute()
  const { getName, getInformation } = useJackpotTexts()
  const typeName = useJackpotTypeName(jackpot.type)
  const page = useJackpotsInfoPage()
  const isOnPage = !!params && 'urlIdentifier' in params && params.urlIdentifier === page?.urlIdentifier

  return (
    <View style={styles.column}>
      <Text.H6 role="heading" numberOfLines={1} style={[styles.text, useJackpotFont()]}>
        {capitalize(getName(jackpot))}
      </Text.H6>
      <Text.Body2 numberOfLines={7} style={styles.text}>
        {getInformation(jackpot, typeName)}
      </Text.Body2>
      {page && !isOnPage && (
        <Link
          typeStyle="subtitle2"
          onPress={() => navigation.navigate('Root', page)}
          style={[styles.text, styles.link]}
        >
          {t('games.operatorJackpot.moreInfoLink')}
        </Link>
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: gridSize() },
  text: { color: color['white-constant'], textAlign: 'center' },
  link: { fontWeight: 'bold' },
}))
