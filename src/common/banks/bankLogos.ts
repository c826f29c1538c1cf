import { IconSource } from '@/design-system/icons'

type BankLogoSet = { light: IconSource; dark?: IconSource }

/** The logo of each bank that the app knows; without a dark one, the light one serves for both. */
export const BANK_LOGOS = {
  abanca: { light: IconSource.Abanca, dark: IconSource.AbancaDark },
  'abn-amro': { light: IconSource.AbnAmro },
  argenta: { light: IconSource.Argenta },
  'asn-bank': { light: IconSource.AsnBank },
  bankinter: { light: IconSource.Bankinter },
  'banque-cph': { light: IconSource.BanqueCph },
  bbva: { light: IconSource.Bbva, dark: IconSource.BbvaDark },
  belfius: { light: IconSource.Belfius },
  beobank: { light: IconSource.Beobank, dark: IconSource.BeobankDark },
  'bnp-paribas-fortis': { light: IconSource.BnpParibasFortis },
  bunq: { light: IconSource.Bunq, dark: IconSource.BunqDark },
  caixabank: { light: IconSource.Caixabank },
  'caja-rural': { light: IconSource.CajaRural, dark: IconSource.CajaRuralDark },
  cajamar: { light: IconSource.Cajamar, dark: IconSource.CajamarDark },
  crelan: { light: IconSource.Crelan },
  'eurocaja-rural': { light: IconSource.EurocajaRural },
  europabank: { light: IconSource.Europabank },
  ibercaja: { light: IconSource.Ibercaja },
  ing: { light: IconSource.Ing },
  kbc: { light: IconSource.Kbc, dark: IconSource.KbcDark },
  'keytrade-bank': { light: IconSource.KeytradeBank },
  knab: { light: IconSource.Knab, dark: IconSource.KnabDark },
  kutxabank: { light: IconSource.Kutxabank, dark: IconSource.KutxabankDark },
  'laboral-kutxa': { light: IconSource.LaboralKutxa },
  n26: { light: IconSource.N26, dark: IconSource.N26Dark },
  nagelmackers: { light: IconSource.Nagelmackers, dark: IconSource.NagelmackersDark },
  'nationale-nederlanden': { light: IconSource.NationaleNederlanden },
  nickel: { light: IconSource.Nickel },
  openbank: { light: IconSource.Openbank },
  rabobank: { light: IconSource.Rabobank, dark: IconSource.RabobankDark },
  revolut: { light: IconSource.Revolut, dark: IconSource.RevolutDark },
  sabadell: { light: IconSource.Sabadell },
  santander: { light: IconSource.Santander },
  sparkasse: { light: IconSource.Sparkasse },
  'trade-republic': { light: IconSource.TradeRepublic, dark: IconSource.TradeRepublicDark },
  triodos: { light: IconSource.Triodos },
  unicaja: { light: IconSource.Unicaja },
  'vdk-bank': { light: IconSource.VdkBank, dark: IconSource.VdkBankDark },
  wise: { light: IconSource.Wise, dark: IconSource.WiseDark },
} satisfies Record<string, BankLogoSet>

export type BankId = keyof typeof BANK_LOGOS

export function getBankLogo(bankId: string | null | undefined, appearance: string): IconSource | undefined {
  if (!bankId || !Object.hasOwn(BANK_LOGOS, bankId)) return undefined
  const { light, dark }: BankLogoSet = BANK_LOGOS[bankId as BankId]
  return (appearance === 'dark' && dark) || light
}
