import type { AppTheme } from '@/theme'
import type { ToastType } from './useToasts'

type ToastColors = Record<'icon' | 'title' | 'description' | 'track' | 'bar', string> & {
  background?: string
  border?: string
}

export function getToastColors({ color }: AppTheme, type: ToastType): ToastColors {
  const { border, icon, surface, text } = color
  switch (type) {
    case 'blurred': {
      const white = surface['white-constant']
      return {
        background: surface.overlay,
        icon: white,
        title: white,
        description: white,
        track: surface['elevation-05'],
        bar: surface['brand-secondary'],
      }
    }
    case 'image':
      return {
        icon: icon.primary,
        title: text.primary,
        description: text.primary,
        track: surface.tertiary,
        bar: surface.action['primary-default'],
      }
    default:
      return {
        background: surface[`${type}-tertiary`],
        border: border[type],
        icon: icon[`${type}-primary`],
        title: text[`${type}-secondary`],
        description: text[`${type}-secondary`],
        track: surface[`${type}-secondary`],
        bar: surface[`${type}-primary`],
      }
  }
}
