import type { Create, Entry, Localized } from '../entry'
import { scene } from '../pictures'

const access: Localized = [
  'From 21 years, with a valid identity card. Smart casual.',
  'Vanaf 21 jaar, met een geldig identiteitsbewijs. Nette kleding.',
  'Desde 21 años, con documento de identidad válido. Ropa cuidada.',
]

type Hall = Entry<'GamblingHall'> & { picture: string }

export const createHalls = (create: Create, title: string) => {
  const halls: Hall[] = [
    {
      gamblingHallId: 'harbour',
      name: `${title} Grand Casino`,
      type: 'grand casino',
      picture: 'City lights',
      description: [
        'Three floors by the water: sixty tables, a restaurant and the best view of the harbour.',
        'Drie verdiepingen aan het water: zestig tafels, een restaurant en het mooiste uitzicht op de haven.',
        'Tres plantas junto al agua: sesenta mesas, un restaurante y la mejor vista del puerto.',
      ],
      openingHours: ['Every day 12:00 to 04:00', 'Elke dag 12.00 tot 04.00 uur', 'Todos los días de 12:00 a 04:00'],
      address: 'Kaailaan 42',
      postCode: '1000',
      canWithdrawOrDepositMoney: true,
    },
    {
      gamblingHallId: 'station',
      name: `${title} Casino Station`,
      type: 'casino',
      picture: 'Speed wheel',
      description: [
        'Small and friendly, two minutes from the trains.',
        'Klein en gezellig, twee minuten van de trein.',
        'Pequeño y acogedor, a dos minutos del tren.',
      ],
      openingHours: ['Every day 10:00 to 02:00', 'Elke dag 10.00 tot 02.00 uur', 'Todos los días de 10:00 a 02:00'],
      address: 'Stationsplein 7',
      postCode: '2018',
      canWithdrawOrDepositMoney: true,
    },
    {
      gamblingHallId: 'corner',
      name: `${title} Sport Corner`,
      type: 'betshop',
      picture: 'Penalty stage',
      description: [
        'Nine screens, every match.',
        'Negen schermen, elke wedstrijd.',
        'Nueve pantallas, todos los partidos.',
      ],
      openingHours: [
        'Monday to Saturday 11:00 to 22:00',
        'Maandag tot zaterdag 11.00 tot 22.00 uur',
        'De lunes a sábado de 11:00 a 22:00',
      ],
      address: 'Veldstraat 19',
      // Without it the app shows no address.
      postCode: null,
      canWithdrawOrDepositMoney: false,
    },
  ]
  return halls.map(({ picture, ...hall }) =>
    create('GamblingHall', `hall-${hall.gamblingHallId}`, {
      ...hall,
      image: scene(picture),
      minimunAgeAndAccessConditions: access,
      googleMapLink: `https://maps.example/?q=${encodeURIComponent(String(hall.address))}`,
    }),
  )
}
