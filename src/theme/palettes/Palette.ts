type Status = 'info' | 'success' | 'warning' | 'error'
type Strength = 'primary' | 'secondary' | 'tertiary'
type StatusTokens = `${Status}-${Strength}`

type Interaction = 'default' | 'hover' | 'pressed' | 'selected'
type QuietActionTokens = `${'secondary' | 'tertiary' | 'active'}-${Interaction}` | 'inactive' | 'disabled'
type ActionTokens = `primary-${Interaction}` | QuietActionTokens
type ActionForegroundTokens = 'primary-default' | 'on-primary' | 'on-active' | QuietActionTokens

type Stops<Name extends string, State extends string> = `${Name}-stop_${1 | 2}-${State}`

type Colors<Token extends string> = Record<Token, string>

/** The colours of one tenant in one appearance: '#rrggbb', or 'rgba(r, g, b, a)' where the ground shines through. */
export type Palette = {
  surface: {
    action: Colors<ActionTokens>
    gradient: {
      accent: Colors<
        Stops<'primary' | 'brand', 'default' | 'hovered'> | Stops<'highlight', 'default'> | `stop_${1 | 2}-disabled`
      >
      neutral: Colors<Stops<'primary' | 'secondary', 'default' | 'hovered' | 'disabled'>>
      states: Colors<Stops<Status, 'default' | 'hovered'>>
    }
  } & Colors<
    | 'dark-constant'
    | 'white-constant'
    | 'main-primary'
    | 'primary-invert'
    | 'secondary'
    | 'tertiary'
    | 'elevation-01'
    | 'elevation-02'
    | 'elevation-03'
    | 'overlay'
    | 'elevation-05'
    | StatusTokens
    | 'root'
    | 'overlay-clear'
    | 'brand-primary'
    | 'brand-secondary'
  >
  text: { action: Colors<ActionForegroundTokens> } & Colors<
    Strength | 'primary-invert' | 'secondary-invert' | StatusTokens
  >
  border: {
    action: Colors<ActionTokens>
    gradient: {
      accent: Colors<Stops<'primary' | 'secondary', 'default' | 'hovered'> | Stops<'secondary', 'disabled'>>
      neutral: Colors<Stops<'primary' | 'secondary', 'default' | 'disabled'> | Stops<'primary', 'hovered'>>
    }
  } & Colors<Strength | 'brand-primary' | 'brand-secondary' | 'white' | 'divider-brand' | 'divider-light' | Status>
  icon: { action: Colors<ActionForegroundTokens> } & Colors<Strength | 'primary-invert' | StatusTokens>
} & Colors<'theme' | 'dark-constant' | 'focus' | 'white-constant' | 'box-shadow'>
