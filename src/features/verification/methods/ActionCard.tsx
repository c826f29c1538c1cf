import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { Button } from '@/design-system/atoms/Button'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'

type ActionCardProps = { title: string; description: string; button: string; onPress: () => void }

/** One of several ways to go on with an account. */
export function ActionCard({ title, description, button, onPress }: ActionCardProps) {
  const { icon } = useUnistyles().theme.color
  return (
    <Card enableGutters contentContainerStyle={styles.card}>
      <Card.Title role="heading">{title}</Card.Title>
      <IconSvg source={IconSource.Bank} size={120} color={icon.action.disabled} style={styles.picture} />
      <Typography.Display6>{description}</Typography.Display6>
      <Button title={button} onPress={onPress} />
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  card: { gap: gridSize(2) },
  picture: { alignSelf: 'center' },
}))
