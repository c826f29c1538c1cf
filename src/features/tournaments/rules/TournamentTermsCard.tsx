import { StyleSheet } from 'react-native-unistyles'
import { Card } from '@/design-system/components/Card'
import { Link } from '@/design-system/components/Link'
import { IconSource } from '@/design-system/icons'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'
import { RuleRow } from './RuleRow'
import { useOpenTerms } from './useOpenTerms'

const GROUP = 'promo.tournaments.gameRulesFormSheet'

export function TournamentTermsCard({ link }: { link: string }) {
  const { t } = useTranslation()
  const openTerms = useOpenTerms(link)
  return (
    <Card enableGutters>
      <Card.Title role="heading">{t(`${GROUP}.goFurtherTitle`)}</Card.Title>
      <RuleRow
        icon={IconSource.Scroll}
        title={t(`${GROUP}.goFurtherTermsTitle`)}
        body={
          <TaggedText
            textKey={`${GROUP}.goFurtherBody`}
            tags={{
              b: text => (
                <Link typeStyle="subtitle1" onPress={openTerms} style={styles.link}>
                  {text}
                </Link>
              ),
            }}
          />
        }
      />
    </Card>
  )
}

const styles = StyleSheet.create({ link: { fontWeight: 'bold' } })
