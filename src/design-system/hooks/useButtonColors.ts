import type { ColorValue, ViewStyle } from 'react-native'
import { useUnistyles } from 'react-native-unistyles'
import { brand } from '@/brands/brand'
import type { GradientType } from '@/design-system/atoms/LinearGradient'
import type { StatusVariant } from '@/design-system/StatusVariant'

export type ButtonType = 'primary' | 'secondary' | 'tertiary' | 'disabled'

export type ButtonColors = {
  gradient?: GradientType
  textColor?: ColorValue
  iconColor?: ColorValue
  containerStyle?: ViewStyle
}

/** What a button of this type draws with; a state colour takes the place of the tenant's action colours. */
export function useButtonColors(type: ButtonType, status?: StatusVariant): ButtonColors {
  const { color, shadows } = useUnistyles().theme
  const { text, icon, border, surface } = color

  if (status && type !== 'disabled') {
    if (type === 'primary') {
      const onGradient = text[`${status}-tertiary`]
      return { gradient: status, textColor: onGradient, iconColor: onGradient }
    }
    const stateColor = text[`${status}-primary`]
    const outline = type === 'secondary' ? { borderWidth: 1, borderColor: border[status] } : undefined
    return { textColor: stateColor, iconColor: stateColor, containerStyle: outline }
  }

  switch (type) {
    case 'primary':
      return {
        gradient: 'primary',
        textColor: text.action['on-primary'],
        iconColor: icon.action['on-primary'],
        containerStyle: brand.hasButtonGlow ? { boxShadow: shadows.pellizo } : undefined,
      }
    case 'secondary':
      return {
        textColor: text.action['secondary-default'],
        iconColor: icon.action['secondary-default'],
        containerStyle: { borderWidth: 1, borderColor: border.action['primary-default'] },
      }
    case 'tertiary':
      return { textColor: text.action['tertiary-default'], iconColor: icon.action['tertiary-default'] }
    case 'disabled':
      return {
        textColor: text.action.disabled,
        iconColor: icon.action.disabled,
        containerStyle: { backgroundColor: surface.action.disabled },
      }
  }
}
