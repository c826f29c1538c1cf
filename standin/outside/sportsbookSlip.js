/** A text inside markup. */
const safe = text => String(text).replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('"', '&quot;')

// The widget's bet slip. It keeps its bets when the page loads again, and the partner's back end decides on them.
// oxlint-disable-next-line no-unused-vars -- sportsbook.js, which follows in the same script, uses it
function createSlip({ host, settings, props, find, draw }) {
  const STORE = 'sportsbook-slip'
  const STAKES = [5, 10, 25, 50]
  let bets = JSON.parse(localStorage.getItem(STORE) ?? '[]')
  let history = []
  let stake = '5'
  let isOpen = false
  let isPlacing = false
  let placed

  const toMoney = amount =>
    new Intl.NumberFormat(settings.numFormat, { style: 'currency', currency: 'EUR' }).format(amount)
  const toPrice = price =>
    new Intl.NumberFormat(settings.numFormat, { minimumFractionDigits: 2, maximumFractionDigits: 2 }).format(price)
  const getAmount = () => Number(stake.replace(',', '.')) || 0
  const getTotal = () => bets.reduce((total, { price }) => total * price, 1)

  function keep(next) {
    bets = next
    placed = undefined
    localStorage.setItem(STORE, JSON.stringify(bets))
    draw()
  }

  /** One outcome of a match at a time: another one takes its place. */
  function toggle(bet) {
    const isThere = bets.some(({ id }) => id === bet.id)
    const others = bets.filter(({ id, eventId }) => id !== bet.id && eventId !== bet.eventId)
    keep(isThere ? bets.filter(({ id }) => id !== bet.id) : [...others, bet])
  }

  async function place() {
    if (isPlacing) return
    isPlacing = true
    draw()
    const body = new URLSearchParams({ token: settings.token, stake: getAmount(), bets: JSON.stringify(bets) })
    const answer = await fetch(`${host}/bets`, { method: 'POST', body }).then(
      response => response.json(),
      () => ({ reason: 'Your bet could not be placed. Check your connection.' }),
    )
    isPlacing = false
    if (answer.reason) {
      draw()
      return props.onBetPlacementError(answer.reason)
    }
    keep([])
    placed = answer
    isOpen = true
    draw()
    props.onBetPlacement()
  }

  async function readHistory() {
    if (!settings.token) return
    const answer = await fetch(`${host}/bets?${new URLSearchParams({ token: settings.token })}`)
    history = await answer.json()
    draw()
  }

  const drawBet = ({ name, market, event }) =>
    `<span><b>${safe(name)}</b><small>${safe(market)}<br>${safe(event)}</small></span>`

  function drawButton() {
    if (!settings.token) return '<button class="sb-main" data-sign-in>Sign in to bet</button>'
    const amount = getAmount()
    return `<button class="sb-main" data-place ${!amount || isPlacing ? 'disabled' : ''}>
      ${isPlacing ? 'Placing your bet…' : `Place bet ${amount ? toMoney(amount) : ''}`}</button>`
  }

  function drawSlip() {
    if (placed)
      return `<div class="sb-placed" role="status">
        <button class="sb-close" data-close aria-label="Close">${icons.x}</button>${icons['check-circle']}<h3>Bet placed</h3>
        <p>${toMoney(placed.stake)} at ${toPrice(placed.price)}. Possible win: ${toMoney(placed.stake * placed.price)}</p>
        <button class="sb-main" data-page="bethistory">My bets</button></div>`
    if (!bets.length)
      return `<h3>Bet slip</h3><p class="sb-none">${icons.ticket}Press an odd to put it on your bet slip.</p>`
    const rows = bets.map(
      bet => `<li>${drawBet(bet)}${bet.oldPrice ? `<s>${toPrice(bet.oldPrice)}</s>` : ''}<b>${toPrice(bet.price)}</b>
        <button data-remove="${bet.id}" aria-label="Remove ${safe(bet.name)}">${icons.x}</button></li>`,
    )
    const stakes = STAKES.map(amount => `<button data-stake="${amount}">${amount}</button>`)
    return `<button class="sb-bar" data-toggle aria-expanded="${isOpen}">
        <i>${bets.length}</i><span>Bet slip</span><b>${toPrice(getTotal())}</b>${icons['caret-down']}</button>
      <div class="sb-body"><ul>${rows.join('')}</ul>
        <div class="sb-stake"><label>Stake <input inputmode="decimal" value="${safe(stake)}" /></label>${stakes.join('')}</div>
        <p class="sb-total"><span>Possible win</span><b>${toMoney(getAmount() * getTotal())}</b></p>
        ${drawButton()}
      </div>`
  }

  function drawHistory() {
    if (!settings.token)
      return '<section class="sb-card sb-placed"><p>Sign in to see your bets.</p><button class="sb-main" data-sign-in>Sign in</button></section>'
    const cards = history.map(
      bet => `<section class="sb-card sb-bet">
        <p><small>${new Date(bet.placedAt * 1000).toLocaleString(settings.culture, { dateStyle: 'medium', timeStyle: 'short' })}</small>
          <em data-state="${bet.state}">${bet.state}</em></p>
        <ul>${bet.bets.map(each => `<li>${drawBet(each)}<b>${toPrice(each.price)}</b></li>`).join('')}</ul>
        <p class="sb-total"><span>Stake ${toMoney(bet.stake)}</span>
          <b>${bet.state === 'Lost' ? toMoney(0) : toMoney(bet.stake * bet.price)}</b></p></section>`,
    )
    return `<h2>My bets</h2>${cards.join('') || '<p class="sb-none">You have no bets yet.</p>'}`
  }

  return {
    toPrice,
    readHistory,
    drawHistory,
    draw: drawSlip,
    has: id => bets.some(bet => bet.id === id),
    getState: () => (placed || (isOpen && bets.length) ? 'open' : bets.length ? 'closed' : 'empty'),
    /** The app says how far from its edges the slip must stay. */
    keepClear(root) {
      const offset = props.overlayOffset?.mobile[0]
      const [, right, bottom, left] = offset?.value[isOpen ? 'expanded' : 'collapsed'] ?? [0, 0, 0, 0]
      root.style.setProperty('--sb-clear', `0 ${right}px ${bottom}px ${left}px`)
    },
    /** Updates only the total and the button, because the player is typing in the field. */
    setStake(text) {
      stake = text
      document.querySelector('.sb-slip .sb-total b').textContent = toMoney(getAmount() * getTotal())
      document.querySelector('.sb-slip .sb-main').outerHTML = drawButton()
    },
    toggleOdd(id, boostId) {
      const odd = find('odds', id)
      // A market's id begins with that of its match, an odd's with that of its market.
      const market = find('markets', Math.floor(id / 10))
      const event = find('events', Math.floor(market.id / 10))
      const boost = boostId && find('betCards', boostId)
      const price = boost ? boost.boostInfo.price : odd.price
      toggle({
        id,
        eventId: event.id,
        name: odd.name,
        market: market.name,
        event: event.name,
        price,
        oldPrice: boost?.price,
      })
    },
    /** A bet from outside the widget, with all its records. */
    toggleSelection: ({ odd, event, market }) =>
      toggle({
        id: odd.id,
        eventId: event.id,
        name: odd.name,
        market: market?.name ?? '',
        event: event.name,
        price: odd.price,
        oldPrice: odd.preBoostedPrice,
      }),
    /** The message about the last bet disappears when the player opens another page. */
    turnPage() {
      placed = undefined
    },
    /** Whether the button was one of the slip's own. */
    press(data) {
      if ('signIn' in data) props.onSignInButtonClick()
      else if ('place' in data) void place()
      else if ('toggle' in data) isOpen = !isOpen
      else if ('close' in data) placed = undefined
      else if (data.remove) keep(bets.filter(({ id }) => id !== Number(data.remove)))
      else if (data.stake) stake = data.stake
      else return false
      draw()
      return true
    },
  }
}
