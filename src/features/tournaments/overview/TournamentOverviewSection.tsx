import { Fragment } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { Divider } from '@/design-system/atoms/Divider'
import { Card } from '@/design-system/components/Card'
import { getTournamentType, type Tournament } from '../tournamentKind'
import { TournamentOverviewItem } from './TournamentOverviewItem'

type TournamentOverviewSectionProps = { title: string; tournaments: readonly Tournament[] }

/** A titled part of the overview; nothing without tournaments. */
export function TournamentOverviewSection({ title, tournaments }: TournamentOverviewSectionProps) {
  if (!tournaments.length) return null
  return (
    <Card enableGutters contentContainerStyle={styles.content}>
      <Card.Title role="heading" style={styles.title}>
        {title}
      </Card.Title>
      {tournaments.map((tournament, index) => (
        // Each kind counts its ids by itself.
        <Fragment key={`${getTournamentType(tournament)}-${tournament.id}`}>
          {index > 0 && <Divider />}
          <TournamentOverviewItem tournament={tournament} />
        </Fragment>
      ))}
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  content: { gap: gridSize(2) },
  title: { marginBottom: 0 },
}))
