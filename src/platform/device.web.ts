import type { Device } from './device.types'
import { harmlessly } from './harmlessly'

const isTablet = matchMedia('(pointer: coarse)').matches && Math.min(screen.width, screen.height) >= 768
const isPhone = matchMedia('(max-width: 767px)').matches

/** A browser has no id of its own, so it gets a random one that it keeps. */
function getId() {
  const id = localStorage.getItem('device-id') ?? crypto.randomUUID()
  harmlessly(() => localStorage.setItem('device-id', id))
  return id
}

export const device: Device = {
  id: getId(),
  userAgent: navigator.userAgent,
  kind: isTablet ? 'Tablet' : isPhone ? 'Handset' : 'Desktop',
  isEmulator: false,
  installSource: 'browser',
  language: navigator.language.split('-')[0]!,
  get appearance() {
    return matchMedia('(prefers-color-scheme: dark)').matches ? 'dark' : 'light'
  },
}
