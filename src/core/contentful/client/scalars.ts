import type { RichTextNode } from '../RichTextNode'

/** What the CMS keeps as JSON, by the name that its schema has for it. */
export type Scalars = {
  RichText: RichTextNode
  ChosenGame: { id: number }
  ChosenGames: { id: number }[]
  ChosenGroups: { name: string }[]
  ChosenStudios: { urlName: string }[]
  ChosenRanks: { code: string }[]
  JackpotTypes: Record<string, string>
  WidgetSettings: Record<string, unknown>
  Video: { playbackId?: string | null }
}
