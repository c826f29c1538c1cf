import type { BoosterPackMissionEntry, MissionCriterion } from '@/store/booster-pack-client/operations'
import type { EActionSubType } from '../src/base/enums'
import type { packDesigns } from './animations/packDesigns'
import { getAnimationAddress } from './animations/parts'
import { DAY, HOUR, images, inSeconds, texts } from './promotions/parts'

type PackSeed = { design: keyof typeof packDesigns; prize: number; isBound?: boolean }

/** A mission as the app sees it, and what only its back end knows. */
export type PlayerMission = {
  entry: BoosterPackMissionEntry
  /** Paid at once when the mission is claimed. */
  cash?: number
  reward?: EActionSubType
  /** Or a pack with the prize. */
  pack?: PackSeed
  /** What its criteria pay, in their order. */
  stops?: PackSeed[]
}
type Names = [EN: string, NL: string]
type Seed = Omit<PlayerMission, 'entry'> &
  Partial<Omit<BoosterPackMissionEntry, 'missionCriteria'>> & {
    missionCriteria: Partial<MissionCriterion>[]
    /** What its picture shows. */
    drawnAs: string
    rules: Names
  }

const badge = (rewardIcon: NonNullable<BoosterPackMissionEntry['rewardBadge']>['rewardIcon'], ...label: Names) => ({
  rewardIcon,
  rewardLabel: texts(...label),
})

function mission(id: number, name: Names, seed: Seed): PlayerMission {
  const { cash, reward, pack, stops, drawnAs, rules, missionCriteria, ...entry } = seed
  return {
    cash,
    reward,
    pack,
    stops,
    entry: {
      id,
      userStateId: id + 9000,
      status: 'Active',
      renderMode: 'Simple',
      enrolled: true,
      autoEnroll: false,
      allowedToClaim: false,
      autoClaimReward: false,
      startDate: inSeconds(-2 * DAY),
      endDate: inSeconds(5 * DAY),
      nameTranslations: texts(...name),
      extendedDescriptionTranslations: texts(...rules),
      missionOverviewImage: images(drawnAs),
      tierCompletionRatio: [{ tier: 1, ratio: 0 }],
      missionRewards: [{}],
      ...entry,
      missionCriteria: missionCriteria.map((criterion, index) => ({
        ordinal: index + 1,
        status: 'Active',
        criteriaType: 'BetAmountOfTimes',
        criteriaTier: 0,
        targetValues: ['50'],
        currentValue: '0',
        enrolled: true,
        allowedToClaim: false,
        claimed: false,
        isBlocked: false,
        boosterPackIds: [null],
        contentFilterId: 1,
        contentFilter: { contentType: 'Games' },
        ...criterion,
      })),
    },
  }
}

const animated = (design: string, isBound = true): Partial<BoosterPackMissionEntry> => ({
  renderMode: isBound ? 'RiveWithDataBinding' : 'Rive',
  riveAnimation: {
    imageItems: [
      { extension: 'riv', imageSourcePath: getAnimationAddress(`missions/${design}${isBound ? '' : '-classic'}`) },
    ],
  },
})

/** Missions of every kind and status. */
export const createMissions = () => [
  mission(501, ['Thunder spins', 'Donderspins'], {
    drawnAs: 'Thunder',
    rules: [
      'Play 50 rounds on any of the games of this mission, with at least €0.20 a round. Free rounds do not count.',
      'Speel 50 rondes op een van de spellen van deze missie, met minstens € 0,20 per ronde. Gratis rondes tellen niet.',
    ],
    enrolled: false,
    missionCriteria: [{ enrolled: false, minimalBetAmount: 0.2 }],
    rewardBadge: badge('FreeSpins', '20 free spins', '20 gratis spins'),
    rewardType: 'FreeSpins',
    reward: 'AwardFreeSpins',
  }),
  mission(502, ['Seven seas voyage', 'Reis over zeven zeeën'], {
    ...animated('voyage'),
    drawnAs: 'Ocean',
    rules: [
      'Five stops, each with a booster pack. Finish them all and the treasure is yours.',
      'Vijf haltes, elk met een booster pack. Rond ze allemaal af en de schat is van jou.',
    ],
    rank: 'Silver',
    tierCompletionRatio: [{ tier: 1, ratio: 0.4 }],
    missionCriteria: [
      { status: 'Expired', claimed: true, criteriaTier: 1, currentValue: '1', targetValues: ['1'] },
      { allowedToClaim: true, criteriaTier: 2, currentValue: '50', targetValues: ['25', '50'] },
      { currentValue: '18', targetValues: ['25', '50'] },
      { criteriaType: 'BuyFromLoyaltyShop', loyaltyShopItemId: 202, targetValues: ['1'] },
      { status: 'Scheduled', enrolled: false, targetValues: ['100'], startDate: inSeconds(DAY) },
    ],
    rewardBadge: badge('MultiReward', 'Treasure', 'Schat'),
    rewardType: 'BoosterPack',
    pack: { design: 'treasure', prize: 3 },
    stops: [
      { design: 'lucky', prize: 0 },
      { design: 'lucky', prize: 1 },
      { design: 'treasure', prize: 1 },
      { design: 'lucky', prize: 2 },
      { design: 'champions', prize: 0 },
    ],
  }),
  mission(503, ['Ruby ladder', 'Robijnladder'], {
    drawnAs: 'Ruby',
    rules: [
      'Each step of the ladder brings you closer: 100, 250 and 500 rounds.',
      'Elke sport van de ladder brengt je dichterbij: 100, 250 en 500 rondes.',
    ],
    missionCriteria: [{ targetValues: ['100', '250', '500'], currentValue: '300', criteriaTier: 2 }],
    missionRewards: [{}, {}, {}],
    rewardBadge: badge('LoyaltyPoints', '150 Zents', '150 Zents'),
    rewardType: 'LoyaltyPoints',
  }),
  mission(504, ['Golden hour', 'Gouden uur'], {
    drawnAs: 'Golden',
    rules: ['Win 5 times your bet in one round.', 'Win 5 keer je inzet in één ronde.'],
    allowedToClaim: true,
    missionCriteria: [
      { targetValues: ['1'], currentValue: '1', criteriaTier: 1, minimumMultiplier: 5, minimalBetAmount: 0.5 },
    ],
    rewardBadge: badge('Cash', '€5', '€ 5'),
    rewardType: 'FreeCash',
    cash: 5,
  }),
  mission(505, ["Pharaoh's three keys", 'Drie sleutels van de farao'], {
    ...animated('expedition', false),
    drawnAs: 'Pharaoh',
    rules: ['Three days, three keys, one golden chamber.', 'Drie dagen, drie sleutels, één gouden kamer.'],
    tierCompletionRatio: [{ tier: 1, ratio: 0.33 }],
    missionCriteria: [
      { allowedToClaim: true, criteriaTier: 1, currentValue: '50', boosterPackIds: [81] },
      { enrolled: false, boosterPackIds: [82] },
      { status: 'Scheduled', enrolled: false, boosterPackIds: [83], startDate: inSeconds(DAY) },
    ],
    rewardBadge: badge('Generic', 'Mystery gift', 'Verrassing'),
    rewardType: 'BoosterPack',
    pack: { design: 'lucky', prize: 3, isBound: false },
    stops: [
      { design: 'treasure', prize: 1 },
      { design: 'lucky', prize: 1 },
      { design: 'champions', prize: 2 },
    ],
  }),
  mission(506, ['Penalty weekend', 'Penaltyweekend'], {
    drawnAs: 'Penalty',
    rules: ['Place three bets on football at odds of 1.50 or more.', 'Plaats drie weddenschappen op voetbal.'],
    enrolled: false,
    missionCriteria: [
      { enrolled: false, contentFilterId: 12, contentFilter: { contentType: 'Sports' }, targetValues: ['3'] },
    ],
    rewardBadge: badge('Generic', 'Free bet', 'Gratis weddenschap'),
    rewardType: 'ClaimableSportBonus',
    reward: 'AwardClaimableSportBonus',
  }),
  mission(507, ['Jungle triathlon', 'Jungletriatlon'], {
    drawnAs: 'Jungle',
    rules: [
      'Three tasks in any order: 50 rounds, 10 wins and one deposit. Your prize is paid by itself.',
      'Drie taken in willekeurige volgorde: 50 rondes, 10 keer winst en één storting. Je prijs komt vanzelf.',
    ],
    autoClaimReward: true,
    missionCriteria: [
      { currentValue: '50', criteriaTier: 1 },
      { currentValue: '4', targetValues: ['10'], criteriaType: 'WinAmountOfTimes' },
      { targetValues: ['1'], criteriaType: 'PerformDeposit' },
    ],
    rewardBadge: badge('Boost', 'Win boost', 'Winstboost'),
    rewardType: 'Boost',
    reward: 'AwardBoost',
  }),
  mission(508, ['Fireworks countdown', 'Vuurwerk aftellen'], {
    drawnAs: 'Cosmic',
    rules: ['See the year out with us.', 'Sluit het jaar met ons af.'],
    status: 'Scheduled',
    enrolled: false,
    startDate: inSeconds(DAY + 5 * HOUR),
    endDate: inSeconds(4 * DAY),
    missionCriteria: [{ status: 'Scheduled', enrolled: false, contentFilterId: undefined }],
    rewardBadge: badge('VaultTokens', '5 vault keys', '5 kluissleutels'),
    rewardType: 'VaultTokens',
  }),
  mission(509, ['Moonlight marathon', 'Maanlichtmarathon'], {
    drawnAs: 'Moon',
    rules: ['Play on seven evenings.', 'Speel op zeven avonden.'],
    status: 'Claimed',
    endDate: inSeconds(-DAY),
    missionCriteria: [{ targetValues: ['7'], currentValue: '7', criteriaTier: 1 }],
    rewardBadge: badge('Voucher', '€10 voucher', 'Voucher van € 10'),
    rewardType: 'Voucher',
  }),
  mission(510, ['Dragon summit', 'Drakentop'], {
    ...animated('summit'),
    drawnAs: 'Dragon lantern',
    rules: ['One long climb, one great prize.', 'Eén lange klim, één grote prijs.'],
    allowedToClaim: true,
    tierCompletionRatio: [{ tier: 1, ratio: 1 }],
    missionCriteria: [{ targetValues: ['100', '200'], currentValue: '200', criteriaTier: 2, claimed: true }],
    rewardBadge: badge('Generic', 'Booster pack', 'Booster pack'),
    rewardType: 'BoosterPack',
    pack: { design: 'champions', prize: 1 },
  }),
  mission(511, ['Fruit harvest', 'Fruitoogst'], {
    drawnAs: 'Fruit',
    rules: ['Play 20 rounds on a fruit machine.', 'Speel 20 rondes op een fruitautomaat.'],
    status: 'Claimed',
    endDate: inSeconds(-3 * DAY),
    missionCriteria: [{ targetValues: ['20'], currentValue: '20', criteriaTier: 1 }],
    rewardBadge: badge('DepositBonus', '50% bonus', '50% bonus'),
    rewardType: 'DepositBonus',
  }),
]
