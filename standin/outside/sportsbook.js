// The partner's widget: its offer, its pages and the banners between them. `looks`, `icons` and `createSlip` and `safe` stand above.
{
  const host = new URL(document.currentScript.src).origin
  const settings = {}
  const props = {}
  const banners = new Map()
  let root
  let offer
  let place = { page: 'home' }

  const find = (list, id) => offer[list].find(item => item.id === id)
  const slip = createSlip({ host, settings, props, find, draw })

  const toTime = seconds =>
    new Date(seconds * 1000).toLocaleTimeString(settings.culture, { hour: '2-digit', minute: '2-digit' })

  function toDay(seconds) {
    const days = Math.round((new Date(seconds * 1000).setHours(0, 0, 0, 0) - new Date().setHours(0, 0, 0, 0)) / 864e5)
    if (days < 2) return days < 1 ? 'Today' : 'Tomorrow'
    return new Date(seconds * 1000).toLocaleDateString(settings.culture, {
      weekday: 'short',
      day: 'numeric',
      month: 'short',
    })
  }

  const drawWhen = event =>
    event.live
      ? `<span class="sb-live">Live ${Math.floor((Date.now() / 1000 - event.startDate) / 60)}'</span>`
      : `${toDay(event.startDate)} ${toTime(event.startDate)}`

  function drawOdd(odd, label) {
    const isChosen = slip.has(odd.id)
    return `<button class="sb-odd" data-odd="${odd.id}" aria-pressed="${isChosen}">
      <span>${safe(label)}</span><b>${slip.toPrice(odd.price)}</b></button>`
  }

  function drawMatch(event) {
    const [home, away] = event.name.split(' vs ')
    const { oddIds } = find('markets', event.marketIds[0])
    const labels = oddIds.length === 3 ? ['1', 'X', '2'] : ['1', '2']
    const side = (name, index) => `<span>${safe(name)}</span>${event.live ? `<b>${event.live.score[index]}</b>` : ''}`
    return `<article class="sb-match">
      <button class="sb-teams" data-event="${event.id}">
        <small>${drawWhen(event)} · ${safe(find('champs', event.champId).name)}</small>
        <span class="sb-side">${side(home, 0)}</span><span class="sb-side">${side(away, 1)}</span>
      </button>
      <div class="sb-odds">${oddIds.map((id, index) => drawOdd(find('odds', id), labels[index])).join('')}</div>
    </article>`
  }

  const drawList = (title, events) =>
    events.length ? `<h2>${title}</h2><section class="sb-card">${events.map(drawMatch).join('')}</section>` : ''

  function drawBoosts() {
    const cards = offer.betCards.slice(0, 6).map(card => {
      const odd = find('odds', card.odds[0].selectionId)
      return `<button class="sb-boost" data-odd="${odd.id}" data-boost="${card.id}" aria-pressed="${slip.has(odd.id)}">
        <small>${safe(find('events', card.eventIds[0]).name)}</small>
        <span>${safe(odd.name)} to win</span>
        <span class="sb-prices"><s>${slip.toPrice(card.price)}</s><b>${slip.toPrice(card.boostInfo.price)}</b></span>
      </button>`
    })
    return `<h2>${icons.lightning} Boosted odds</h2><div class="sb-row">${cards.join('')}</div>`
  }

  function drawEvent(event) {
    const [home, away] = event.name.split(' vs ')
    const middle = event.live ? event.live.score.join(' – ') : toTime(event.startDate)
    const markets = event.marketIds.map(id => find('markets', id))
    return `<button class="sb-back" data-page="home">${icons['caret-left']} All sports</button>
      <section class="sb-card sb-hero">
        <small>${safe(find('champs', event.champId).name)} · ${drawWhen(event)}</small>
        <h1><span>${safe(home)}</span><b>${middle}</b><span>${safe(away)}</span></h1>
      </section>
      ${markets
        .map(
          ({ name, oddIds }) => `<h2>${name}</h2><section class="sb-card sb-market">
            ${oddIds.map(id => drawOdd(find('odds', id), find('odds', id).name)).join('')}</section>`,
        )
        .join('')}`
  }

  /** The pages by name; those of the home page stand between its banners. */
  function drawPage() {
    const live = offer.events.filter(event => event.live)
    const coming = offer.events.filter(event => !event.live)
    const event = place.page === 'event' && find('events', Number(place.eventId))
    if (event) return { top: drawEvent(event) }
    if (place.page === 'bethistory') return { top: slip.drawHistory() }
    if (place.page === 'live') return { top: drawList('Live now', live) }
    const isWanted = ({ sportId, champId }) =>
      (!place.sportId || sportId === place.sportId) &&
      (!place.championshipIds?.length || place.championshipIds.includes(champId))
    const wanted = coming.filter(isWanted)
    const days = Map.groupBy(wanted, ({ startDate }) => toDay(startDate))
    const byDay = [...days].map(([day, events]) => drawList(day, events)).join('')
    if (place.sportId || place.championshipIds?.length)
      return { top: drawList('Live now', live.filter(isWanted)) + byDay || '<p class="sb-none">No matches</p>' }
    return { boosts: drawBoosts(), live: drawList('Live now', live), coming: byDay }
  }

  function drawMenu() {
    const item = (label, icon, data, isOpen) =>
      `<button ${data} aria-current="${isOpen}">${icons[icon]}<span>${label}</span></button>`
    const { page, sportId } = place
    return [
      item('Home', 'house', 'data-page="home"', page === 'home' && !sportId),
      item('Live', 'broadcast', 'data-page="live"', page === 'live'),
      ...offer.sports.map(({ id, name, icon }) =>
        item(name, icon, `data-sport="${id}"`, page === 'home' && sportId === id),
      ),
      item('My bets', 'receipt', 'data-page="bethistory"', page === 'bethistory'),
    ].join('')
  }

  function draw() {
    if (!offer) return
    const parts = { menu: drawMenu(), slip: slip.draw(), ...drawPage() }
    for (const part of root.querySelectorAll('[data-part]')) part.innerHTML = parts[part.dataset.part] ?? ''
    root.dataset.page = 'boosts' in parts ? 'home' : 'other'
    root.dataset.slip = slip.getState()
    slip.keepClear(root)
  }

  function go(next) {
    place = { page: 'home', ...next }
    slip.turnPage()
    if (place.page === 'bethistory') slip.readHistory()
    draw()
    scrollTo(0, 0)
  }

  /** One frame for each place of a banner. The page around the widget gives it its size. */
  function showBanners() {
    for (const { id, url } of props.banners ?? []) {
      const element = root.querySelector(`[data-banner="${id}"]`)
      const frame = banners.get(id) ?? element.appendChild(document.createElement('iframe'))
      if (!banners.has(id)) props.onBannerLoad?.({ id, ref: element })
      banners.set(id, frame)
      if (frame.dataset.url !== url) frame.src = frame.dataset.url = url
    }
  }

  const banner = id => `<div class="sb-banner" data-banner="${id}"></div>`
  const part = name => `<div data-part="${name}"><i class="sb-wait"></i></div>`
  const frame = `<nav data-part="menu"></nav>
    <div class="sb-columns">
      <main>
        ${['topLeft', 'topCenter', 'topRight'].map(banner).join('')}${part('top')}
        ${banner('aboveQuenlift')}${part('boosts')}${banner('aboveHighlights')}${part('live')}
        ${banner('belowHighlights')}${part('coming')}${['bottomLeft', 'bottomRight'].map(banner).join('')}
      </main>
      <aside><div class="sb-slip" data-part="slip"></div>${['abovejackpot', 'abovePopular'].map(banner).join('')}</aside>
    </div>`

  function press({ target }) {
    const button = target.closest('button')
    if (!button || slip.press(button.dataset)) return
    const { odd, boost, event, page, sport } = button.dataset
    if (odd) slip.toggleOdd(Number(odd), Number(boost))
    else if (event) go({ page: 'event', eventId: event })
    else if (sport) go({ sportId: Number(sport) })
    else if (page) go({ page })
  }

  /** Sets the widget's properties. If they name a page, a match, a sport or a championship, the widget opens it. */
  function setProps({ themeName, ...more }) {
    if (themeName) root.dataset.theme = settings.themeName = themeName
    Object.assign(props, more)
    showBanners()
    if (more.page || more.eventId || more.championshipIds || more.sportId)
      go({ ...more, page: more.page ?? (more.eventId ? 'event' : 'home') })
    else draw()
  }

  window.altenarWSDK = {
    init: options => Object.assign(settings, options),
    async addSportsBook({ props: given, container }) {
      document.head.insertAdjacentHTML('beforeend', looks)
      root = container.appendChild(document.createElement('div'))
      root.className = 'sb'
      root.innerHTML = frame
      root.addEventListener('click', press)
      root.addEventListener('input', ({ target }) => slip.setStake(target.value))
      root.dataset.theme = settings.themeName
      const answer = await fetch(`${host}/offer`)
      offer = await answer.json()
      setProps(given)
      props.onRouterLoad()
    },
    set: setProps,
    toggleSelections: ({ selections }) => selections.forEach(slip.toggleSelection),
  }
}
