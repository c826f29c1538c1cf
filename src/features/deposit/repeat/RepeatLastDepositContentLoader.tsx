import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Button } from '@/design-system/atoms/Button'
import { Card } from '@/design-system/components/Card'
import { useTranslation } from '@/i18n/useTranslation'
import { WithoutBonusLine } from './WithoutBonusLine'

/** Keeps the room of the card, so that nothing below it moves under a finger. */
export function RepeatLastDepositContentLoader({ title }: { title: string }) {
  const { t } = useTranslation()
  return (
    <Card enableGutters contentContainerStyle={styles.card}>
      <Card.Title style={styles.title}>{title}</Card.Title>
      <WithoutBonusLine />
      <View style={styles.method} />
      <Button loading title={t('profile.deposit.quickDepositButton')} />
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  card: { gap: gridSize(2) },
  title: { marginBottom: 0 },
  method: { height: gridSize(10) },
}))
