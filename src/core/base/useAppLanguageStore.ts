import { create } from 'zustand'
import { config } from '@/platform/config'
import { device } from '@/platform/device'
import { ELanguage } from '@/store/enums'
import { deviceStore, readStored } from './AppStorage'
import { APP_LANGUAGE } from './constants'

const withoutTexts: string[] = [ELanguage.FI, ELanguage.ID, ELanguage.NO, ELanguage.SV]

const tenantLanguages: Partial<Record<string, ELanguage>> = { VelmoraNL: ELanguage.NL, DravenaES: ELanguage.ES }
/** Also the language of texts that the chosen one lacks. */
export const defaultLanguage = tenantLanguages[config.TENANT_NAME] ?? ELanguage.EN

export const isLanguageSupported = (code: unknown): code is ELanguage =>
  Object.values<unknown>(ELanguage).includes(code) && !withoutTexts.includes(code as string)

const getSupportedLanguage = (code: unknown) => (isLanguageSupported(code) ? code : defaultLanguage)

const getAppLanguageCode = () => readStored<string>(APP_LANGUAGE)
const saveAppLanguageCode = (code: ELanguage) => deviceStore.set(APP_LANGUAGE, JSON.stringify(code))

export const useAppLanguageStore = create<{ appLanguage: ELanguage }>()(() => ({
  appLanguage: getSupportedLanguage(getAppLanguageCode() ?? device.language.toUpperCase()),
}))
// From the first start on the choice holds, whatever becomes of the device's language.
saveAppLanguageCode(useAppLanguageStore.getState().appLanguage)

/** Changes the language of the whole app and keeps the choice; one without texts gives the tenant's own. */
export async function updateAppLanguage(code: string) {
  const appLanguage = getSupportedLanguage(code)
  useAppLanguageStore.setState({ appLanguage })
  saveAppLanguageCode(appLanguage)
}
