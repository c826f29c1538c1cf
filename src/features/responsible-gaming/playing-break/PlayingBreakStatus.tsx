import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { capitalize } from '@/base/format/capitalize'
import { formatDate } from '@/base/format/formatDate'
import { formatTime } from '@/base/format/formatTime'
import { Button } from '@/design-system/atoms/Button'
import { Divider } from '@/design-system/atoms/Divider'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { Note } from '@/design-system/components/Note'
import { IconSource } from '@/design-system/icons'
import { TaggedText } from '@/i18n/TaggedText'
import { useLocale } from '@/i18n/useLocale'
import { findTextGroup, findTextKey, useTranslation } from '@/i18n/useTranslation'
import type { UserPlayingBreak } from '@/store/operations/playing-break'
import type { Break } from './playingBreakRules'

const icons: Partial<Record<UserPlayingBreak['cancellationStatus'], IconSource>> = {
  approved: IconSource.CheckCircle,
  declined: IconSource.Error,
  requested: IconSource.Pending,
}

/** Until when the player is on a break, and what has become of a request to end it. */
export function PlayingBreakStatus({ playingBreak }: { playingBreak: Break }) {
  const { t } = useTranslation()
  const { code } = useLocale()
  const navigation = useNavigation()
  const { isExclusion, endDate, cancellationStatus = 'none', allowedToCancel, notAllowedToCancelReason } = playingBreak
  const texts =
    findTextGroup('profile.responsibleGaming.playingBreak.playingBreakCancellationStatus', cancellationStatus) ??
    'profile.responsibleGaming.playingBreak.playingBreakCancellationStatus.none'
  const obstacle = findTextKey(
    'profile.responsibleGaming.playingBreak.notAllowedToCancelReasonType',
    notAllowedToCancelReason,
  )
  const icon = icons[cancellationStatus]

  return (
    <View style={styles.column}>
      <Divider />
      {allowedToCancel === false && obstacle && (
        <Note
          variant="warning"
          title={t('profile.responsibleGaming.playingBreak.notAllowedToCancelReason.noteTitle')}
          description={t(obstacle)}
        />
      )}
      <View style={styles.title}>
        {icon && <IconSvg source={icon} />}
        <Typography.Display5 role="heading" style={styles.bold}>
          {isExclusion ? capitalize(t('common.reasonNotAllowedToPlay.selfExcluded')) : t(`${texts}.title`)}
        </Typography.Display5>
      </View>
      {/* A break without a known end, such as a self-exclusion, has none to tell. */}
      {!!endDate && (
        <Typography.Display6>
          <TaggedText
            textKey={`${texts}.description`}
            values={{
              date: formatDate(endDate * 1000, code),
              time: formatTime(endDate * 1000, code, { second: undefined }),
            }}
            tags={{ 0: text => <Typography.Display6 style={styles.bold}>{text}</Typography.Display6> }}
          />
        </Typography.Display6>
      )}
      {allowedToCancel && (
        <Button
          type="secondary"
          color="error"
          testID="RequestCancellationButton"
          title={t('profile.responsibleGaming.playingBreak.requestCancellationButton')}
          onPress={() => navigation.navigate('PlayingBreakCancellation')}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  column: { gap: gridSize(2) },
  title: { flexDirection: 'row', alignItems: 'center', gap: gridSize(2) },
  bold: { fontWeight: 'bold' },
}))
