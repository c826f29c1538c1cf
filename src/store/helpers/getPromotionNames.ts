import type { ELanguage, EPromotionConfigurationType } from '@/base/enums'
import type {
  BoostTypeName,
  CashbackTypeName,
  PromotionConfigurations,
  PromotionName,
} from '@/store/operations/configuration'
import { getTranslation } from './getTranslation'

type Place = {
  [Family in keyof PromotionConfigurations]-?: readonly [Family, keyof NonNullable<PromotionConfigurations[Family]>]
}[keyof PromotionConfigurations]

/** Where the configurations keep each name. */
const places = {
  BoostName: ['boostConfigurations', 'boostName'],
  BoostsName: ['boostConfigurations', 'boostsName'],
  LoyaltyProgram: ['loyaltyConfigurations', 'loyaltyProgram'],
  LoyaltyShop: ['loyaltyConfigurations', 'loyaltyShop'],
  LoyaltySpendablePoint: ['loyaltyConfigurations', 'loyaltySpendablePoint'],
  LoyaltySpendablePoints: ['loyaltyConfigurations', 'loyaltySpendablePoints'],
  LoyaltyStatusPoint: ['loyaltyConfigurations', 'loyaltyStatusPoint'],
  LoyaltyStatusPoints: ['loyaltyConfigurations', 'loyaltyStatusPoints'],
  FreeSpin: ['freeSpinsConfigurations', 'freeSpinName'],
  FreeSpins: ['freeSpinsConfigurations', 'freeSpinsName'],
  FreeSpinsTypeFreeChips: ['freeSpinsConfigurations', 'freeSpinsTypeFreeChipsConfiguration'],
  FreeSpinsTypeBonusRounds: ['freeSpinsConfigurations', 'freeSpinsTypeBonusRoundsConfiguration'],
  ActionBundle: ['actionBundlesConfigurations', 'actionBundleName'],
  ActionBundles: ['actionBundlesConfigurations', 'actionBundlesName'],
  MoneyVaultToken: ['moneyVaultConfigurations', 'moneyVaultToken'],
  MoneyVaultTokens: ['moneyVaultConfigurations', 'moneyVaultTokens'],
  BoosterPacksName: ['boosterPackConfigurations', 'boosterPacks'],
  BoosterPackName: ['boosterPackConfigurations', 'boosterPack'],
  MissionsName: ['missionConfigurations', 'missions'],
  MissionName: ['missionConfigurations', 'mission'],
  SportsBoostedAccountName: ['sportsBoostedAccountsConfigurations', 'sportsBoostedAccountName'],
  SportsBoostedAccountsName: ['sportsBoostedAccountsConfigurations', 'sportsBoostedAccountsName'],
  SplashQuizName: ['splashQuizConfigurations', 'splashQuiz'],
  FreeBetsName: ['freeBetsConfigurations', 'freeBets'],
  FreeBetName: ['freeBetsConfigurations', 'freeBet'],
  RiskFreeBetsName: ['riskFreeBetsConfigurations', 'riskFreeBets'],
  RiskFreeBetName: ['riskFreeBetsConfigurations', 'riskFreeBet'],
  CashbacksName: ['cashbackConfigurations', 'cashbacks'],
  CashbackName: ['cashbackConfigurations', 'cashback'],
} as const satisfies Partial<Record<EPromotionConfigurationType, Place>>

export type PromotionNameKey = keyof typeof places

/** What the operator calls its promotions, in the order of the keys; an unknown name is empty. */
export function getPromotionNames(
  keys: readonly PromotionNameKey[],
  configurations: PromotionConfigurations | null | undefined,
  language: ELanguage,
) {
  return keys.map(key => {
    const [family, name] = places[key]
    const names = configurations?.[family] as Partial<Record<string, PromotionName[]>> | undefined
    return getTranslation(names?.[name]?.[0]?.translations, language)
  })
}

export const getBoostTranslations = (given: { configurations?: BoostTypeName[]; boostType?: string }) =>
  given.configurations?.find(({ boostType }) => boostType === given.boostType)?.translations

export const getCashbackTranslations = (given: { configurations?: CashbackTypeName[]; cashbackType?: string }) =>
  given.configurations?.find(({ cashbackType }) => cashbackType === given.cashbackType)?.translations
