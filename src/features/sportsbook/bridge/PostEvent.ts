/** What the sportsbook page, the app and the banner pages tell each other. */
export const PostEvent = {
  SignIn: 'qv-signIn',
  BetPlacement: 'qv-betPlacement',
  BetPlacementError: 'qv-betPlacementError',
  WidgetMissing: 'qv-altenarWidget-missing',
  RouterLoaded: 'qv-altenarRouter-loaded',
  OpenLink: 'qv-openLink',
  Link: 'qv-contentfulLink',
  Share: 'qv-share',
  SplashQuiz: 'qv-altenarSportbook-splashQuiz',
  SelectionBridgeDelivered: 'qv-altenarSelectionBridge-delivered',
  PendingEventBridgeDelivered: 'qv-altenarEventBridge-delivered',
  Banner: 'qv-altenarSportbook',
  ToggleSelection: 'qv-altenarSportbook-toggleSelection',
  Jackpot: 'qv-altenarSportbook-jackpot',
} as const

/** The page's function that brings it into line with a changed layout. */
export const APPLY_LAYOUT_FUNCTION = 'qvApplyLayout'
