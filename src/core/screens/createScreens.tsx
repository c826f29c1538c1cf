import type { NativeStackNavigationOptions, NativeStackScreenProps } from '@react-navigation/native-stack'
import { type ComponentType, Fragment, type ReactElement } from 'react'
import type { DeepLink } from '@/core/links/deepLinks'
import type { TextKey } from '@/i18n/Texts'
import { translate } from '@/i18n/useTranslation'
import type { AppParamList, AppStack } from './AppStack'
import { FORM_SHEET_SCREEN_OPTIONS } from './sheetOptions'

type RouteName = keyof AppParamList
type Options<Name extends RouteName> =
  | NativeStackNavigationOptions
  | ((screen: NativeStackScreenProps<AppParamList, Name>) => NativeStackNavigationOptions)

type ScreenRow<Name extends RouteName> = {
  /** Its code runs when it is first opened. */
  screen: () => ComponentType<NativeStackScreenProps<AppParamList, Name>>
  title?: TextKey
  options?: Options<Name>
  /** The address on the brand's host that opens it, for screens of the root stack. */
  path?: string
  parse?: DeepLink['parse']
}

/** What a navigator decides for single screens. Its options take the place of the screen's own, title included. */
export type OwnSettings = {
  [Name in RouteName]?: { options?: Options<Name>; initialParams?: Partial<AppParamList[Name]> }
}

type Holder = { Stack: AppStack }

/** A group of screens, which any stack can hold. */
export type ScreenGroup = {
  (holder: Holder, own?: OwnSettings): ReactElement
  links: DeepLink[]
}

/** What the compiler says of a route that isn't listed. */
type Listed<Name> = Name extends RouteName ? unknown : 'Its routes are missing in src/navigation/routes.ts'

/** The screens of a feature, one row for each of its routes, and the options that they share. */
export function createScreens<Routes extends { [Name in keyof Routes]: Listed<Name> }>(
  rows: { [Name in keyof Routes & RouteName]: ScreenRow<Name> },
  screenOptions?: NativeStackNavigationOptions,
): ScreenGroup {
  const screens = Object.entries<ScreenRow<any>>(rows).map(([name, { title, options, ...row }]) => ({
    ...row,
    name: name as RouteName,
    // A function, so that the title is in the language that the app has when the screen is drawn.
    options: (screen: any) => ({
      ...(name.endsWith('FormSheet') && FORM_SHEET_SCREEN_OPTIONS),
      ...screenOptions,
      ...(title && { title: translate(title) }),
      ...(typeof options === 'function' ? options(screen) : options),
    }),
  }))
  const draw = ({ Stack }: Holder, own: OwnSettings = {}) => (
    <>
      {screens.map(({ name, screen, options }) => (
        <Stack.Screen key={name} name={name} getComponent={screen} options={options} {...(own[name] as object)} />
      ))}
    </>
  )
  return Object.assign(draw, {
    links: screens.flatMap(({ name, path, parse }) => (path ? { route: name, path, parse } : [])),
  })
}

/** Several features' screens as one group. */
export const joinScreens = (...groups: ScreenGroup[]): ScreenGroup =>
  Object.assign(
    ({ Stack }: Holder, own?: OwnSettings) => (
      <>
        {groups.map((group, index) => (
          <Fragment key={index}>{group({ Stack }, own)}</Fragment>
        ))}
      </>
    ),
    { links: groups.flatMap(({ links }) => links) },
  )
