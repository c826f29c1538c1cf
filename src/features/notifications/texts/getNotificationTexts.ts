import type { TextGroup, TextKey } from '@/i18n/Texts'
import { findTextGroup } from '@/i18n/useTranslation'
import type { UserNotification } from '@/store/operations/notifications'
import { type NotificationRule, notificationRules } from './notificationRules'
import { createNotificationWords, NAMELESS, type NotificationContext } from './notificationWords'

type AnyRule = (...given: unknown[]) => NotificationRule

/** The title and description of a notification; nothing for a template without texts. */
export function getNotificationTexts(notification: UserNotification, context: NotificationContext) {
  const { templateName, timestamp } = notification
  const given = notification.templateArgumentsV2 ?? {}
  const template = findTextGroup('common.notifications.userNotificationType', templateName)
  if (!template) return undefined

  // Each rule takes the arguments of its own template.
  const rule = notificationRules[templateName] as AnyRule | undefined
  const words = createNotificationWords(context)
  const {
    variant,
    title = 'title',
    description = 'description',
    values = given,
  } = rule?.(given, words, { ...context, timestamp }) ?? {}

  const group = variant ? `${template}.${variant[0]}` : template
  const texts = variant ? (findTextGroup(group as TextGroup, variant[1]) ?? `${group}.${variant[2]}`) : group
  const translate = context.t as (key: TextKey, values: object) => string
  // Without the operator's name for it, a mission is a promotion and all else a reward.
  const general = templateName === 'BoosterPackMissionEnrolled' ? 'availablePromotionAwarded' : 'actionTriggerTriggered'
  const write = (name: string, part: 'title' | 'description') => {
    const text = translate(`${texts}.${name}` as TextKey, values)
    if (text.includes(NAMELESS)) return context.t(`common.notifications.userNotificationType.${general}.${part}`)
    // A value may be empty, such as the amount of a time limit: no gap, no brackets and no colon stay in its place.
    return text
      .replace(/ ?[(（][)）]/g, '')
      .replace(/ {2,}/g, ' ')
      .replace(/\s*[:：]\s*$/, '')
      .trim()
  }
  return { title: write(title, 'title'), description: write(description, 'description') }
}
