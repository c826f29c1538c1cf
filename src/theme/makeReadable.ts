import { vary } from './palettes/vary'
import { toReadable } from './readableColors'
import type { AppTheme } from './themes'

/** In some palettes the strong colours can't be read as text, or the active one not beneath its own text. */
export function makeReadable({ color, ...theme }: AppTheme): AppTheme {
  const { surface, text } = color
  const onCard = (ink: string) => toReadable(ink, surface['main-primary'])
  const getStateText = (state: 'info' | 'success' | 'warning' | 'error') =>
    toReadable(onCard(text[`${state}-primary`]), surface[`${state}-tertiary`])

  const readable = vary(color, {
    surface: {
      // Tabs and tags have their words on it.
      tertiary: toReadable(surface.tertiary, text.action['tertiary-default']),
      action: { 'active-default': toReadable(surface.action['active-default'], text.action['on-active']) },
      'error-primary': toReadable(surface['error-primary'], color['white-constant']),
    },
    text: {
      'info-primary': getStateText('info'),
      'success-primary': getStateText('success'),
      'warning-primary': getStateText('warning'),
      'error-primary': getStateText('error'),
      // Drawings in this colour also stand on the fill of stamps.
      action: { 'active-default': toReadable(onCard(text.action['active-default']), surface.secondary, 3) },
    },
  })
  return { ...theme, color: readable }
}
