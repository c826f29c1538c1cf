import { useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { TagGroup } from '@/design-system/components/TagGroup'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { UserNotificationsPage } from '@/store/operations/notifications'
import { FormSheetPagedList } from './FormSheetPagedList'
import { isSupportedNotification } from './isSupportedNotification'
import { NotificationListItem } from './NotificationListItem'
import { useGetNotifications } from './useGetNotifications'
import { useMarkAllNotificationsAsRead } from './useMarkAllNotificationsAsRead'
import { useNotificationAction } from './useNotificationAction'

const getItems = ({ notifications }: UserNotificationsPage) => notifications?.filter(isSupportedNotification)

/** The player's notifications, newest first. */
export function NotificationsFormSheet() {
  const { t } = useTranslation()
  const [tab, setTab] = useState('all')
  const notifications = useGetNotifications(tab === 'unread' ? false : undefined)
  const markAllAsRead = useMarkAllNotificationsAsRead()
  const act = useNotificationAction()
  // The newest notification may be one that the list can't show. The badge counts it, so it must be marked as read too.
  const newest = notifications.data?.pages[0]?.notifications?.[0]

  return (
    <FormSheetPagedList
      read={notifications}
      getItems={getItems}
      getId={({ notificationId }) => notificationId}
      renderItem={notification => (
        <View style={styles.item}>
          <NotificationListItem notification={notification} onPress={act} />
        </View>
      )}
      empty={t('common.notifications.emptyStateTitle')}
      header={
        <View style={styles.header}>
          <Typography.Display3 role="heading" numberOfLines={1} style={styles.title}>
            {t('common.notifications.notificationsTitle')}
          </Typography.Display3>
          <View style={styles.controls}>
            <TagGroup
              disallowEmptySelection
              selectionMode="single"
              items={[
                { id: 'all', label: t('common.notifications.allLabel') },
                { id: 'unread', label: t('common.notifications.unreadLabel') },
              ]}
              selectedIds={[tab]}
              onSelectionChange={([id]) => id && setTab(id)}
            />
            {newest && (
              <Button
                mini
                type="tertiary"
                iconLeft={IconSource.Checks}
                title={t('common.notifications.markAllAsReadButton')}
                style={styles.button}
                onPress={() => markAllAsRead(newest.notificationId)}
              />
            )}
          </View>
        </View>
      }
    />
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  header: { gap: gridSize(1.5), paddingTop: gridSize(4), paddingHorizontal: gridSize(2), paddingBottom: gridSize() },
  title: { fontWeight: 'bold' },
  // In some languages the button needs a line of its own.
  controls: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: gridSize() },
  // Its text ends where the cards do.
  button: { marginLeft: 'auto', marginRight: -gridSize(2) },
  item: { paddingHorizontal: gridSize(2), paddingVertical: gridSize(0.5) },
}))
