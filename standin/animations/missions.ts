import type { RiveTwinFile, TwinCondition, TwinPart, TwinPress, TwinText } from '@/platform/rive-twin/RiveTwin.types'
import { type MissionDesign, missionDesigns } from './missionDesigns'
import { bar, button, figure, font, rays, speak } from './parts'

/** The names that a file uses for the parts of a mission. The two kinds of files use different names. */
type Names = {
  say: ReturnType<typeof speak>
  isEnrolled: string
  canClaim: string
  progress: string
  enroll: TwinPress
  claim: TwinPress
}

/** The names that a file uses for one stop of a mission. Only one of the first four conditions is true at a time. */
type StopNames = {
  isComing: TwinCondition
  isRunning: string[]
  isMissed: TwinCondition
  isClaimed: string[]
  isEnrolled: string
  canClaim: string
  canView: string
  enroll: TwinPress
  play: TwinPress
  shop: TwinPress
  claim: TwinPress
  view: TwinPress
}

const small = { minHeight: 40, minWidth: 92, padding: '4px 12px', fontSize: 14 }
const quiet = { ...small, color: '#fff', background: '#fff2', boxShadow: 'inset 0 0 0 1px #fff6' }

function drawStopButtons({ say }: Names, stop: StopNames, isShop: TwinCondition, isGame: TwinCondition): TwinPart[] {
  const canPlay = [...stop.isRunning, stop.isEnrolled, `!${stop.canClaim}`]
  const note = (when: TwinCondition, text: TwinText): TwinPart => ({
    when,
    text,
    style: { fontSize: 14, fontWeight: 600, opacity: 0.8, textAlign: 'right' },
  })
  return [
    note(stop.isComing, say('Soon', 'Bientôt', 'Binnenkort')),
    note(stop.isMissed, say('Missed', 'Manqué', 'Gemist')),
    note([...stop.isClaimed, `!${stop.canView}`], say('Done', 'Terminé', 'Klaar')),
    button(say('Join', 'Participer', 'Doe mee'), stop.enroll, {
      when: [...stop.isRunning, `!${stop.isEnrolled}`],
      style: small,
    }),
    button(say('Play', 'Jouer', 'Spelen'), stop.play, { when: [...canPlay, ...[isGame].flat()], style: small }),
    button(say('Shop', 'Boutique', 'Winkel'), stop.shop, { when: [...canPlay, ...[isShop].flat()], style: small }),
    button(say('Collect', 'Récupérer', 'Ophalen'), stop.claim, {
      when: [...stop.isRunning, stop.isEnrolled, stop.canClaim],
      style: small,
    }),
    button(say('View prize', 'Voir le prix', 'Bekijk prijs'), stop.view, {
      when: [...stop.isClaimed, stop.canView],
      style: quiet,
    }),
  ]
}

type StopParts = { each?: string; pictures: TwinPart[]; name: TwinText; progress: TwinPart[]; buttons: TwinPart[] }

const drawStop = ({ each, pictures, name, progress, buttons }: StopParts, stop: StopNames): TwinPart => ({
  each,
  style: {
    display: 'flex',
    alignItems: 'center',
    gap: 12,
    minHeight: 80,
    padding: '12px 16px 12px 12px',
    borderRadius: 16,
    background: '#0004',
    boxShadow: 'inset 0 0 0 1px #fff2',
    transition: 'opacity 0.4s, background 0.4s',
  },
  states: [
    { when: stop.isComing, style: { opacity: 0.65 } },
    { when: stop.isMissed, style: { opacity: 0.65 } },
    { when: stop.isRunning, style: { background: '#fff2' } },
  ],
  parts: [
    {
      style: { width: 56, height: 56, flexShrink: 0, padding: 6, borderRadius: 28, background: '#fff2' },
      parts: pictures,
    },
    {
      style: { flex: 1, minWidth: 0, display: 'flex', flexDirection: 'column', gap: 8 },
      parts: [{ text: name, style: { fontSize: 16, fontWeight: 700, lineHeight: 1.2 } }, ...progress],
    },
    { style: { flexShrink: 0 }, parts: buttons },
  ],
})

const draw = ({ title, figure: emblem, colors }: MissionDesign, names: Names, stops: TwinPart[]): TwinPart => ({
  style: {
    height: '100%',
    overflow: 'auto',
    display: 'flex',
    flexDirection: 'column',
    alignItems: 'center',
    gap: 24,
    padding: 16,
    color: '#fff',
    fontFamily: font,
    background: `linear-gradient(${colors[0]}, ${colors[1]} 70%)`,
  },
  parts: [
    rays(),
    {
      style: { display: 'flex', flexDirection: 'column', alignItems: 'center', gap: 12, marginTop: 'auto' },
      parts: [
        {
          picture: figure(emblem),
          style: { width: 'min(40cqw, 22cqh)', filter: 'drop-shadow(0 8px 12px #0006)' },
          motion: {
            frames: [{ translate: '0 -4px' }, { translate: '0 4px' }, { translate: '0 -4px' }],
            durationMs: 5000,
          },
        },
        {
          text: names.say(...title),
          style: { fontSize: 28, fontWeight: 800, lineHeight: 1.1, textAlign: 'center', textShadow: '0 2px 6px #0006' },
        },
      ],
    },
    { style: { width: 'min(100%, 480px)' }, parts: [bar(names.progress)] },
    { style: { width: 'min(100%, 480px)', display: 'flex', flexDirection: 'column', gap: 8 }, parts: stops },
    {
      style: { minHeight: 44, marginBottom: 'auto' },
      parts: [
        button(names.say('Set off', 'En route', 'Vertrek'), names.enroll, { when: `!${names.isEnrolled}` }),
        button(names.say('Open the treasure', 'Ouvrir le trésor', 'Open de schat'), names.claim, {
          when: [names.isEnrolled, names.canClaim],
        }),
      ],
    },
  ],
})

/** A mission whose file has view models: it draws as many stops as the app puts into its list. */
function createBoundMission(design: MissionDesign): RiveTwinFile {
  const { stops } = design
  const say = speak('language')
  const names: Names = {
    say,
    isEnrolled: 'isEnrolled',
    canClaim: 'canClaim',
    progress: 'progress',
    enroll: { fire: 'enroll' },
    claim: { fire: 'claim' },
  }
  const stop: StopNames = {
    isComing: ['status=Scheduled', '!isClaimed'],
    isRunning: ['status=Active', '!isClaimed'],
    isMissed: ['status=Expired', '!isClaimed'],
    isClaimed: ['isClaimed'],
    isEnrolled: 'isEnrolled',
    canClaim: 'canClaim',
    // The app knows where a prize leads only when it was collected just now.
    canView: 'isCollected',
    enroll: { fire: 'enroll' },
    play: { fire: 'play' },
    shop: { fire: 'openLoyaltyShop' },
    claim: { set: { isCollected: true }, fire: 'claim' },
    view: { fire: 'redirect' },
  }
  const shop = stops.findIndex(({ isShop }) => isShop)
  const parts = {
    each: 'criteria',
    pictures: stops.map((each, index) => ({ when: `index=${index}`, picture: figure(each.figure) })),
    name: { by: 'index', of: stops.map(({ name }) => say(...name)) },
    progress: [
      { style: { display: 'flex', gap: 4 }, parts: [{ each: 'tiers', style: { flex: 1 }, parts: [bar('progress')] }] },
    ],
    buttons: drawStopButtons(names, stop, `index=${shop}`, `!index=${shop}`),
  }
  return {
    artboard: 'parentArtboard',
    stateMachine: 'StateMachine',
    viewModel: {
      enums: { language: ['EN', 'FR', 'NL'] },
      numbers: { rankIndex: 0, progress: 0, focusIndex: 0 },
      booleans: { isLandscape: false, isEnrolled: false, canClaim: false, serverResponded: false },
      triggers: ['enroll', 'claim', 'redirect'],
      lists: ['criteria'],
    },
    viewModels: {
      Criteria: {
        enums: { status: ['Scheduled', 'Active', 'Expired'] },
        numbers: { rankIndex: 0 },
        booleans: { isEnrolled: false, canClaim: false, isClaimed: false, isBlocked: false, isCollected: false },
        triggers: ['enroll', 'play', 'claim', 'redirect', 'openLoyaltyShop'],
        lists: ['tiers'],
      },
      Tier: { numbers: { currentValue: 0, targetValue: 0, progress: 0 } },
    },
    look: draw(design, names, [drawStop(parts, stop)]),
  }
}

/** A mission whose file has inputs and events: it knows its stops, and has inputs for each. */
function createClassicMission(design: MissionDesign): RiveTwinFile {
  const say = speak('langIndex')
  const names: Names = {
    say,
    isEnrolled: 'isEnrolled',
    canClaim: 'allowedToClaim',
    progress: 'TierCompletionRatio',
    enroll: { event: { name: 'EnrollClickedParent' } },
    claim: { event: { name: 'EventClaim' } },
  }
  const stops = design.stops.map(({ name, figure: emblem, isShop = false }, index) => {
    const status = `C${index}_StatusIndex`
    const press = (event: string): TwinPress => ({ event: { name: event, properties: { day: index + 1 } } })
    const stop: StopNames = {
      isComing: `${status}=4`,
      isRunning: [`${status}=2`],
      isMissed: `${status}=0`,
      isClaimed: [`${status}=3`],
      isEnrolled: `EnrollCriteriaIndex ${index}`,
      canClaim: `AllowedToClaimCriteria ${index + 1}`,
      canView: `ShowViewPrize ${index + 1}`,
      enroll: press('EventEnrollCriteria'),
      play: { event: { name: `PlayT1C${index}` } },
      shop: press('RedirectToLoyaltyShop'),
      claim: press('EventClaimCriteria'),
      view: press('EventRedirectCriteria'),
    }
    const never = `${status}=never`
    return drawStop(
      {
        pictures: [{ picture: figure(emblem) }],
        name: say(...name),
        progress: [bar(`C${index}_Progress`)],
        buttons: drawStopButtons(names, stop, isShop ? [] : never, isShop ? never : []),
      },
      stop,
    )
  })
  const perStop = <Value>(value: Value, ...getNames: ((index: number) => string)[]) =>
    Object.fromEntries(design.stops.flatMap((_, index) => getNames.map(getName => [getName(index), value])))

  return {
    stateMachine: 'StateMachine',
    nestedArtboard: 'childArtboard',
    inputs: {
      numbers: {
        langIndex: 0,
        RankIndex: 0,
        ActiveDate: 0,
        TierCompletionRatio: 0,
        ...perStop(4, index => `C${index}_StatusIndex`),
        ...perStop(0, index => `C${index}_Progress`),
      },
      booleans: {
        isEnrolled: false,
        allowedToClaim: false,
        AllowedToClaimCriteria: false,
        ShowViewPrize: false,
        isClaimed: false,
        ReceivedServerResponse: false,
        ...perStop(
          false,
          index => `EnrollCriteriaIndex ${index}`,
          index => `AllowedToClaimCriteria ${index + 1}`,
          index => `ShowViewPrize ${index + 1}`,
        ),
      },
    },
    look: draw(design, names, stops),
  }
}

export const missionAnimations: Record<string, RiveTwinFile> = Object.fromEntries(
  Object.entries<MissionDesign>(missionDesigns).flatMap(([name, design]) => [
    [`missions/${name}`, createBoundMission(design)],
    [`missions/${name}-classic`, createClassicMission(design)],
  ]),
)
