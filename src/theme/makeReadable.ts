import { vary } from './palettes/vary'
import { blend, getInk, toReadable } from './readableColors'
import type { AppTheme, BrandTheme } from './themes'

type State = keyof AppTheme['onState']

/**
 * In some palettes the strong colours are hard to read as text, or text is hard to read on the active colour. This
 * function corrects the colours for the whole app, so that elements can use them as they are.
 */
export function makeReadable({ color, ...theme }: BrandTheme): AppTheme {
  const { surface, text } = color
  const onPage = (ink: string) => toReadable(toReadable(ink, surface['main-primary']), surface.root)
  const getStateText = (state: State) => toReadable(onPage(text[`${state}-primary`]), surface[`${state}-tertiary`])
  const getStateFill = (state: State) => toReadable(surface[`${state}-primary`], getInk(surface[`${state}-primary`]))

  const readable = vary(color, {
    surface: {
      // Tabs and tags have their words on it.
      tertiary: toReadable(surface.tertiary, text.action['tertiary-default']),
      action: { 'active-default': toReadable(surface.action['active-default'], text.action['on-active']) },
      'info-primary': getStateFill('info'),
      'success-primary': getStateFill('success'),
      'warning-primary': getStateFill('warning'),
      'error-primary': getStateFill('error'),
    },
    text: {
      'info-primary': getStateText('info'),
      'success-primary': getStateText('success'),
      'warning-primary': getStateText('warning'),
      'error-primary': getStateText('error'),
      // Drawings in this colour also stand on the fill of stamps.
      action: { 'active-default': toReadable(onPage(text.action['active-default']), surface.secondary, 3) },
    },
  })

  const { accent } = surface.gradient
  const brand = accent['brand-stop_1-default']
  const highlight = accent['highlight-stop_1-default']
  const highlightEnd = accent['highlight-stop_2-default']
  return {
    ...theme,
    color: readable,
    brandFill: toReadable(brand, getInk(brand)),
    onBrand: getInk(brand),
    onBrandEnd: getInk(accent['brand-stop_2-default']),
    onHighlight: getInk(highlight),
    onHighlightEnd: getInk(highlightEnd),
    onState: {
      info: getInk(surface['info-primary']),
      success: getInk(surface['success-primary']),
      warning: getInk(surface['warning-primary']),
      error: getInk(surface['error-primary']),
    },
    highlightOnOverlay: toReadable(
      toReadable(highlight, blend(surface.overlay, highlight)),
      blend(surface.overlay, highlightEnd),
    ),
  }
}
