import { config } from '@/brands/config'
import type { AppTheme } from '@/theme/themes'

/** A page around a contract's text, in the app's own looks. */
export function getServiceContractHtml(content: string, { color, spacing: { gridSize }, typography }: AppTheme) {
  const { surface, text } = color
  const { action } = text
  return `<!doctype html>
<html>
  <head>
    <meta charset="UTF-8">
    <meta name="viewport" content="width=device-width, initial-scale=1.0">
    <title>${config.HOSTNAME}</title>
    <style>
      body {
        margin: 0;
        padding: 0 ${gridSize(2)}px ${gridSize(2)}px;
        background-color: ${surface['main-primary']};
        color: ${text.primary};
        font-family: '${typography.fontFamily}', sans-serif;
      }
      p, h1, h2, h3, h4, h5, h6 { margin-bottom: ${gridSize(2)}px; }
      p:empty { margin: 0; }
      ul { margin-top: ${gridSize(2)}px; margin-left: ${gridSize(2)}px; list-style-type: disc; }
      ul li::marker { color: ${text.primary}; overflow-wrap: break-word; }
      a { color: ${action['active-default']}; text-decoration: underline; overflow-wrap: break-word; }
      a:hover { color: ${action['active-hover']}; }
      a:focus-visible { outline: 1px solid ${color.focus}; color: ${action['active-selected']}; }
      a:active { color: ${action['active-pressed']}; }
      a[disabled], a[aria-disabled='true'] { color: ${action.disabled}; pointer-events: none; }
    </style>
  </head>
  <body>${content}</body>
</html>`
}
