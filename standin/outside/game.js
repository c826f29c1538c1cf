// The slot machine: it shows what the studio's host has drawn, and never decides anything itself.
{
  const { name, mode, symbols, bets, host } = JSON.parse(document.querySelector('main').dataset.settings)
  const ROWS = 3
  const isCalm = matchMedia('(prefers-reduced-motion: reduce)').matches
  const find = id => document.getElementById(id)
  const money = new Intl.NumberFormat('en', { style: 'currency', currency: 'EUR' })

  let balance = 100
  let bet = bets.indexOf(1)
  let demoRound = 0

  const showBalance = () => (find('balance').textContent = money.format(balance))
  const say = (text, amount) => {
    find('message').textContent = text
    if (amount) {
      const strong = document.createElement('strong')
      strong.textContent = money.format(amount)
      find('message').append(strong)
    }
  }
  function changeBet(step) {
    bet = Math.min(bets.length - 1, Math.max(0, bet + step))
    find('bet').textContent = money.format(bets[bet])
    find('less').disabled = bet === 0
    find('more').disabled = bet === bets.length - 1
  }

  const createSymbol = index => Object.assign(new Image(), { src: symbols[index], alt: '', draggable: false })
  const any = () => Math.floor(Math.random() * symbols.length)
  const reels = Array.from({ length: 5 }, (_, index) => {
    const reel = document.createElement('div')
    reel.className = 'reel'
    const strip = document.createElement('div')
    strip.append(...Array.from({ length: ROWS }, (_, row) => createSymbol((index * 2 + row * 3) % symbols.length)))
    reel.append(strip)
    find('reels').append(reel)
    return strip
  })

  /** The new symbols roll in from above, one reel after the other. */
  async function roll(strip, drawn, index) {
    const old = [...strip.children].slice(0, ROWS)
    const between = isCalm ? [] : Array.from({ length: 12 + index * 4 }, () => createSymbol(any()))
    strip.replaceChildren(...drawn.map(createSymbol), ...between, ...old)
    const share = 100 - (100 * ROWS) / strip.children.length
    const isQuick = document.body.classList.contains('isQuick')
    const duration = isCalm ? 0 : (isQuick ? 350 : 900) + index * (isQuick ? 60 : 220)
    if (duration) strip.classList.add('isRolling')
    setTimeout(() => strip.classList.remove('isRolling'), duration * 0.7)
    const frames = [
      { transform: `translateY(-${share}%)`, easing: 'cubic-bezier(.3,.1,.3,1)' },
      { transform: 'translateY(1.2%)', offset: 0.9, easing: 'ease-out' },
      { transform: 'none' },
    ]
    await strip.animate(frames, duration).finished
    strip.replaceChildren(...[...strip.children].slice(0, ROWS))
  }

  function celebrate(amount) {
    const party = document.createElement('div')
    party.id = 'party'
    party.style.setProperty('--coin', `url(${symbols[0].replace(/\w+$/, 'coin')})`)
    const title = Object.assign(new Image(), {
      src: symbols[0].replace(/figure\/\w+$/, 'name/Big%20Win?w=600'),
      alt: 'Big win',
    })
    const coins = Array.from({ length: 26 }, () => {
      const coin = document.createElement('i')
      Object.assign(coin.style, { left: `${Math.random() * 100}%`, animationDelay: `${-Math.random() * 1.8}s` })
      return coin
    })
    const sum = document.createElement('strong')
    sum.textContent = money.format(amount)
    const middle = document.createElement('div')
    middle.append(title, sum)
    party.append(...coins, middle)
    party.onclick = () => party.remove()
    document.body.append(party)
    setTimeout(() => party.remove(), 3500)
  }

  /** A round that was paid for is always played to its end, however long the connection is gone. */
  async function draw(body) {
    for (;;) {
      const response = await fetch(`${host}/spins`, { method: 'POST', body }).catch(() => undefined)
      if (response) return response.ok ? response.json() : undefined
      say('Connection lost. Your round goes on as soon as it is back.')
      await new Promise(resolve => addEventListener('online', resolve, { once: true }))
    }
  }

  find('less').onclick = () => changeBet(-1)
  find('more').onclick = () => changeBet(1)
  find('spin').onclick = async () => {
    const stake = bets[bet]
    if (stake > balance) return say('Your balance is lower than your bet.')
    find('spin').disabled = true
    find('reels').className = ''
    for (const symbol of document.querySelectorAll('.isWon')) symbol.className = ''
    balance -= stake
    demoRound++
    showBalance()
    say('Good luck!')

    const round = await draw(new URLSearchParams({ game: name, mode, bet: stake, demoRound }))
    if (round) {
      await Promise.all(reels.map((strip, index) => roll(strip, round.reels[index], index)))
      for (const { symbol, length } of round.wins) {
        round.reels.slice(0, length).forEach((reel, index) => {
          reel.forEach((each, row) => each === symbol && reels[index].children[row].classList.add('isWon'))
        })
      }
      find('reels').classList.toggle('hasWon', round.won > 0)
      balance = round.balance ?? balance + round.won
      if (round.won) say('You win', round.won)
      if (round.won >= stake * 10) celebrate(round.won)
    } else {
      balance += stake
      say('This game has ended. Open it again to play on.')
    }
    showBalance()
    find('spin').disabled = false
  }

  async function start() {
    changeBet(0)
    if (mode === 'cash')
      balance = (await (await fetch(`${host}/balance?${new URLSearchParams({ game: name })}`)).json()).balance
    showBalance()
    find('spin').disabled = false
  }
  start()
}
