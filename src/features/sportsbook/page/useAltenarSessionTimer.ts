import { brand } from '@/brands/brand'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { IconSource } from '@/design-system/icons'
import { readDrawing } from '@/design-system/icons/readDrawing'
import { LayoutCssVariable } from './LayoutCssVariable'
import { CURRENT_TIME_ID, gridSize, LAST_LOGIN_TIME_ID, SESSION_START_TIME_ID } from './pageElements'

function buildItem(id: string, icon: IconSource) {
  const { viewBox, shapes } = readDrawing(icon)
  const paths = shapes.map(({ path }) => `<path d="${path}"/>`).join('')
  return `
  <div style="display: flex; align-items: center; gap: ${gridSize()}">
    <svg width="16" height="16" viewBox="${viewBox}" fill="var(${LayoutCssVariable.SessionTimerText})">${paths}</svg>
    <p id="${id}" style="margin: 0; font-size: 12px; font-weight: bold">00:00:00</p>
  </div>`
}

/** The bar with the time of day, the time since the login and the end of the last visit. */
export function useAltenarSessionTimer() {
  const isEnabled = useConfigurationSettings()?.features?.sessionTimerEnabled
  return `
<div style="
  display: ${brand.hasSportsbookTimer && isEnabled ? 'flex' : 'none'};
  flex-direction: row;
  justify-content: space-around;
  align-items: center;
  font-family: Open Sans, sans-serif;
  padding: ${gridSize(2)} ${gridSize(0.5)};
  color: var(${LayoutCssVariable.SessionTimerText});
  background: var(${LayoutCssVariable.SessionTimerBackground});
">
  ${buildItem(CURRENT_TIME_ID, IconSource.FilledClock)}
  ${buildItem(SESSION_START_TIME_ID, IconSource.DoorArrowRight)}
  ${buildItem(LAST_LOGIN_TIME_ID, IconSource.ClockHouse)}
</div>`
}
