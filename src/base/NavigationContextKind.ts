export type NavigationContextKind = 'casino' | 'sport'
