import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { EReasonNotAllowedToPlay } from '@/base/enums'
import { Typography } from '@/design-system/atoms/Typography'
import { Link } from '@/design-system/components/Link'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetReasonsNotAllowedToPlayLabel } from './useGetReasonsNotAllowedToPlayLabel'
import { useReasonNotAllowedToPlayAction } from './useReasonNotAllowedToPlayAction'

/** Several reasons not to play, each with its own way out. */
export function NotAllowedToPlayReasonList({ reasons }: { reasons: EReasonNotAllowedToPlay[] }) {
  const { t } = useTranslation()
  return (
    <View style={styles.list}>
      <Typography.Display6 style={styles.text}>{t('games.notAllowedToPlayReasonsTitle')}</Typography.Display6>
      {reasons.map((reason, index) => (
        <NotAllowedToPlayReasonListItem key={reason} number={index + 1} reason={reason} />
      ))}
    </View>
  )
}

function NotAllowedToPlayReasonListItem({ number, reason }: { number: number; reason: EReasonNotAllowedToPlay }) {
  const { t } = useTranslation()
  const label = useGetReasonsNotAllowedToPlayLabel()([reason])
  const wayOut = useReasonNotAllowedToPlayAction(reason)
  const sentence =
    reason === EReasonNotAllowedToPlay.UnknownReason
      ? t('games.notAllowedToPlayUnknownReason')
      : t('games.notAllowedToPlayReasonListItem', { reason: label })

  return (
    <View style={styles.item}>
      <Typography.Display6 style={[styles.text, styles.number]}>{number}.</Typography.Display6>
      <Typography.Display6 style={[styles.text, styles.sentence]}>
        {wayOut ? (
          <TaggedText
            textKey="games.notAllowedToPlayReasonListItemWithCta"
            values={{ reason: label, cta: wayOut.label }}
            tags={{
              a: text => (
                <Link typeStyle="display6" onPress={wayOut.action}>
                  {text}
                </Link>
              ),
            }}
          />
        ) : (
          sentence
        )}
      </Typography.Display6>
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  list: { gap: gridSize(0.5) },
  text: { color: color.text['error-secondary'] },
  item: { flexDirection: 'row', gap: gridSize() },
  number: { minWidth: gridSize(3), textAlign: 'right' },
  sentence: { flex: 1 },
}))
