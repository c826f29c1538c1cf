import { create } from 'zustand'
import { APP_LANGUAGE } from '@/base/constants'
import { ELanguage } from '@/base/enums'
import { deviceStore, readStored } from '@/base/storage/AppStorage'
import { brand } from '@/brands/brand'
import { device } from '@/platform/device'

const withoutTexts: string[] = [ELanguage.FI, ELanguage.ID, ELanguage.NO, ELanguage.SV]

/** Also the language of texts that the chosen one lacks. */
export const defaultLanguage = brand.language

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
