import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useUnistyles } from 'react-native-unistyles'
import type { EUserNotificationType } from '@/base/enums'
import { lottieIdentityVerification, lottieJackpotWon } from '@/common/assets'
import { Modal } from '@/common/sheets/Modal'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { getAllowedOffers } from '@/core/prompts/useAllowedOffers'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { Button } from '@/design-system/atoms/Button'
import { Dots } from '@/design-system/components/Dots'
import { IconSource } from '@/design-system/icons'
import { useOnePressEach } from '@/design-system/PressShield'
import { useTranslation } from '@/i18n/useTranslation'
import { backButton } from '@/platform/backButton'
import { useGetDepositMoney } from '@/store/api/deposits'
import type { UserNotification } from '@/store/operations/notifications'
import { useGetNotificationTranslations } from '../texts/useNotificationTranslations'
import { useMarkNotificationsAsRead } from '../useMarkNotificationsAsRead'
import { BoosterPackPopup } from './BoosterPackPopup'
import { JackpotWonPopup } from './JackpotWonPopup'
import { shownIds } from './shownIds'

const animations: Partial<Record<EUserNotificationType, number>> = {
  WonOperatorJackpot: lottieJackpotWon,
  UserIdentityVerificationNeeded: lottieIdentityVerification,
}
const icons = {
  FinancialVerificationApproved: { icon: IconSource.CheckCircle, color: 'success-primary' },
  FinancialVerificationDeclined: { icon: IconSource.ErrorFilled, color: 'error-primary' },
} as const
const steps = {
  UserIdentityVerificationNeeded: { text: 'verifyUserIdentityButton', route: 'IdentityVerification' },
  FinancialVerificationApproved: { text: 'depositButton', route: 'DepositMethodSelection' },
} as const

/** Notifications that interrupt the player, one after the other. Each is marked as read as it comes up. */
export function PopupNotificationsModal() {
  const params = useParams('PopupNotifications')
  const { close } = useOwnScreen()
  // A browser that loads the page anew has lost the list.
  const notifications = Array.isArray(params) ? params : []
  const leave = useEffectEvent(close)
  const isEmpty = !notifications.length
  useEffect(() => {
    if (isEmpty) leave()
  }, [isEmpty])

  return isEmpty ? null : <Popups notifications={notifications} close={close} />
}

function Popups({ notifications, close }: { notifications: readonly UserNotification[]; close: () => unknown }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const colors = useUnistyles().theme.color.icon
  const getTexts = useGetNotificationTranslations()
  const [index, setIndex] = useState(0)
  const notification = notifications[index]!
  const { notificationId, templateName } = notification
  const markAsRead = useEffectEvent(useMarkNotificationsAsRead())
  useEffect(() => {
    shownIds.add(notificationId)
    void markAsRead([notificationId])
  }, [notificationId])
  const { title, description } = getTexts(notification) ?? {}
  const mark = icons[templateName as keyof typeof icons]
  const way = steps[templateName as keyof typeof steps]
  const isDeposit = way?.route === 'DepositMethodSelection'
  const startup = useAuthenticatedStartup()
  const { data: overview } = useGetDepositMoney(undefined, { query: { enabled: isDeposit } })
  const mayOffer = !isDeposit || (!!startup && !!overview && getAllowedOffers(startup, overview).deposits)
  const step = mayOffer ? way : undefined
  useOnePressEach(`${index} ${step?.route}`)
  const isLast = index === notifications.length - 1
  /** Closes all for now. Those that the player hasn't looked at stay unread in the list of notifications. */
  function dismiss() {
    notifications.forEach(({ notificationId: id }) => shownIds.add(id))
    void close()
    return true
  }
  const goBack = useEffectEvent(dismiss)
  const isFocused = useIsFocused()
  useEffect(() => (isFocused ? backButton.onPress(() => goBack()) : undefined), [isFocused])
  const dots = notifications.length > 1 && (
    <Dots numberOfDots={notifications.length} selectedIndex={index} setSelectedIndex={setIndex} />
  )

  if (notification.templateName === 'BoosterPackAwarded')
    return (
      <BoosterPackPopup pack={notification.templateArgumentsV2} dismiss={dismiss}>
        {dots}
      </BoosterPackPopup>
    )
  const message = (
    <Modal
      title={title}
      body={description}
      lottie={animations[templateName]}
      icon={mark?.icon}
      iconColor={mark && colors[mark.color]}
      dismiss={dismiss}
    >
      {dots}
      {step && (
        <Button
          title={t(`modals.popupNotifications.${step.text}`)}
          onPress={() => {
            if (close()) navigation.navigate(step.route)
          }}
        />
      )}
      <Button
        type={step ? 'secondary' : 'primary'}
        title={t(isLast ? 'modals.popupNotifications.closeButton' : 'modals.popupNotifications.nextButton')}
        onPress={() => void (isLast ? close() : setIndex(index + 1))}
      />
    </Modal>
  )
  if (notification.templateName !== 'WonOperatorJackpot') return message
  return (
    <JackpotWonPopup win={notification.templateArgumentsV2} dismiss={dismiss}>
      {message}
    </JackpotWonPopup>
  )
}
