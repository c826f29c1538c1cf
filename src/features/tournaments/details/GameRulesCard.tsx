import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native-unistyles'
import { useParams } from '@/core/screens/useParams'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { useTranslation } from '@/i18n/useTranslation'

/** The way from the details of a tournament to its rules. */
export function GameRulesCard() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { id, type } = useParams('TournamentDetailsFormSheet')
  return (
    <Card enableGutters contentContainerStyle={styles.content}>
      <Typography.Subtitle1 style={styles.text}>
        {t('promo.tournaments.details.gameRulesCardBody')}
      </Typography.Subtitle1>
      <Button
        mini
        type="secondary"
        title={t('promo.tournaments.details.seeGameRulesButton')}
        onPress={() => navigation.navigate('TournamentGameRulesFormSheet', { id, type })}
      />
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  // A long title of the button takes a line of its own.
  content: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: gridSize(2), rowGap: gridSize() },
  text: { flex: 1, minWidth: gridSize(14) },
}))
