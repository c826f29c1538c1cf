import { StyleSheet } from 'react-native-unistyles'
import { formatTime } from '@/base/format/formatTime'
import { MISSING } from '@/base/format/missing'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Typography } from '@/design-system/atoms/Typography'
import { useLocale } from '@/i18n/useLocale'
import type { SportEvent } from '@/store/operations/sports'
import { parseEventTeams } from './parseEventTeams'
import { SportEventCardContainer } from './SportEventCardContainer'
import { SportEventCardDivider } from './SportEventCardDivider'

type SportEventCardProps = Pick<SportEvent, 'name' | 'eventDateUtc' | 'championshipName'> & { onSelect: () => void }

export function SportEventCard({ name = MISSING, eventDateUtc, championshipName, onSelect }: SportEventCardProps) {
  const { code } = useLocale()
  const time = eventDateUtc ? formatTime(eventDateUtc * 1000, code, { second: undefined }) : undefined
  const teams = parseEventTeams(name)
  return (
    <SportEventCardContainer onPress={onSelect}>
      {!!championshipName && <Stamp type="primary" label={championshipName} containerStyle={styles.championship} />}
      {teams ? (
        <>
          <TeamName name={teams[0]} />
          <SportEventCardDivider time={time} />
          <TeamName name={teams[1]} />
        </>
      ) : (
        <>
          <TeamName name={name} numberOfLines={2} />
          {!!time && <SportEventCardDivider time={time} />}
        </>
      )}
    </SportEventCardContainer>
  )
}

const TeamName = ({ name, numberOfLines = 1 }: { name: string; numberOfLines?: number }) => (
  <Typography.Display6 numberOfLines={numberOfLines} style={styles.name}>
    {name}
  </Typography.Display6>
)

const styles = StyleSheet.create({
  championship: { alignSelf: 'flex-end', maxWidth: '50%' },
  name: { fontWeight: 'bold', textAlign: 'center' },
})
