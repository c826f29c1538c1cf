import type { CSSProperties } from 'react'

/**
 * An animation in words. Animation files are drawn in a tool of their own, so the stand-in serves these descriptions at
 * their addresses. The app talks to what they describe as to any animation: by a view model, or by inputs and events.
 */
export type RiveTwinFile = {
  /** Names that the app asks for, as in a real file: another name is an error. Without one, any name will do. */
  artboard?: string
  stateMachine?: string
  /** The values of a data-bound animation. */
  viewModel?: TwinViewModel
  /** Further view models: instances for lists. */
  viewModels?: Record<string, TwinViewModel>
  /** The inputs and text runs (`strings`) of an animation without data binding. */
  inputs?: TwinViewModel
  /** The path of the nested artboard that owns the inputs. */
  nestedArtboard?: string
  /** What changes by itself when the app fires a trigger. */
  reactions?: Record<string, TwinChanges>
  /** Width divided by height, for what keeps its shape. Without it, the drawing fills its place. */
  ratio?: number
  look: TwinPart
}

/** The names that the app and the animation share, with the first values. */
export type TwinViewModel = {
  numbers?: Record<string, number>
  booleans?: Record<string, boolean>
  strings?: Record<string, string>
  /** The possible values; the first one holds at the start. */
  enums?: Record<string, string[]>
  triggers?: string[]
  lists?: string[]
}

export type TwinChanges = Record<string, string | number | boolean>

/**
 * A condition such as `canPlay`, `!canPlay`, `status=Active` or `progress>99`. In a list, all conditions must hold. An
 * instance in a list also sees the values around it, and `index`, its place from 0.
 */
export type TwinCondition = string | string[]

/**
 * Values stand in braces: `{amount} won`. Or one text per value of a name, and one for all others:
 * `{ by: 'language', of: { EN: 'Open', FR: 'Ouvrir' } }`, `{ by: 'result', of: ['Gold', 'Silver'], else: 'Nothing' }`.
 */
export type TwinText = string | { by: string; of: TwinText[] | Record<string, TwinText>; else?: TwinText }

/**
 * One part of the drawing: a box laid out by CSS, whose values may name values in braces (`width: '{progress}%'`).
 * The units cqw and cqh are hundredths of the drawing's width and height.
 */
export type TwinPart = {
  when?: TwinCondition
  /** Draws the part once for each instance in this list, with the instance's values. */
  each?: string
  text?: TwinText
  /** The address of a picture. */
  picture?: string
  style?: CSSProperties
  /** Further styles for as long as their condition holds; add a `transition` to `style` and they move. */
  states?: { when: TwinCondition; style: CSSProperties }[]
  /** A movement by the browser's own key frames, for ever unless `isOnce`. */
  motion?: { frames: Keyframe[]; durationMs: number; delayMs?: number; isOnce?: boolean }
  /** Makes the part a button. */
  press?: TwinPress
  /** What a button without words is called. */
  label?: TwinText
  parts?: TwinPart[]
}

/** A name belongs to the nearest instance that has it: in a list first the item, then what surrounds it. */
export type TwinPress = {
  set?: TwinChanges
  /** Fires a trigger of a view model. */
  fire?: string
  /** Reports an event. */
  event?: { name: string; properties?: TwinChanges }
}
