import { useState } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { getNow } from '@/base/time/clock'
import { lottieError } from '@/common/assets'
import { Modal } from '@/common/sheets/Modal'
import { resetTo } from '@/core/links/navigationRef'
import { useKeepOpen } from '@/core/screens/useKeepOpen'
import { Button, BUTTON_HEIGHT_GRIDSIZE } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { useTimer } from '@/design-system/hooks/useTimer'
import { useTranslation } from '@/i18n/useTranslation'
import { runningDigits } from '@/theme/typography'
import { useEndCondition } from './useEndCondition'
import { useHoldRequests } from './useHoldRequests'

const COOLDOWN = 59_000

const resume = () => resetTo({ name: 'Root' })

/** Keeps the app quiet until the back end takes its requests again. */
export function TooManyRequestsModal() {
  const { t } = useTranslation()
  const [endsAt] = useState(() => getNow() + COOLDOWN)
  const { seconds: count = 0 } = useTimer(endsAt)
  const isOver = count <= 0
  useKeepOpen(!isOver, COOLDOWN)
  useEndCondition('TooManyRequests')
  useHoldRequests()

  return (
    <Modal
      title={t('modals.tooManyRequests.title')}
      body={t('modals.tooManyRequests.informationText')}
      lottie={lottieError}
      dismiss={isOver ? resume : undefined}
    >
      {isOver ? (
        <Button title={t('modals.tooManyRequests.resumeButton')} onPress={resume} />
      ) : (
        <Typography.Display6 role="timer" style={styles.countdown}>
          {t('modals.tooManyRequests.cooldownTitle', { count })}
        </Typography.Display6>
      )}
    </Modal>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  countdown: {
    height: gridSize(BUTTON_HEIGHT_GRIDSIZE),
    lineHeight: gridSize(BUTTON_HEIGHT_GRIDSIZE),
    ...runningDigits,
    fontWeight: 'bold',
    textAlign: 'center',
  },
}))
