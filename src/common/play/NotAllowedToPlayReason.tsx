import { StyleSheet } from 'react-native-unistyles'
import type { EReasonNotAllowedToPlay } from '@/base/enums'
import { Typography } from '@/design-system/atoms/Typography'
import { Link } from '@/design-system/components/Link'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'
import { useReasonNotAllowedToPlayAction } from './useReasonNotAllowedToPlayAction'

type NotAllowedToPlayReasonProps = { reason?: EReasonNotAllowedToPlay; reasonLabel: string }

/** The only reason not to play, as a sentence. */
export function NotAllowedToPlayReason({ reason, reasonLabel }: NotAllowedToPlayReasonProps) {
  const { t } = useTranslation()
  const wayOut = useReasonNotAllowedToPlayAction(reason)

  return (
    <Typography.Display6 style={styles.text}>
      {wayOut ? (
        <TaggedText
          textKey="games.notAllowedToPlayErrorMessageWithCta"
          values={{ reason: reasonLabel, cta: wayOut.label }}
          tags={{
            a: text => (
              <Link typeStyle="display6" onPress={wayOut.action}>
                {text}
              </Link>
            ),
          }}
        />
      ) : (
        t('games.notAllowedToPlayErrorMessage', { reason: reasonLabel })
      )}
    </Typography.Display6>
  )
}

const styles = StyleSheet.create(({ color }) => ({ text: { color: color.text['error-secondary'] } }))
