import { type CSSProperties, type RefObject, useEffect, useRef } from 'react'
import { viaOrigin } from '../outside'
import type { Frame, Stage } from './createTwinHandle'
import type { TwinPart, TwinPress } from './RiveTwin.types'
import { isTrue, toStyle, toWords } from './twinWords'

/** One part, or one for each instance of its list. */
export function Part({ part, seen, around, ...stage }: Stage & { part: TwinPart }) {
  if (!part.each) return isTrue(part.when, seen) && <Box part={part} seen={seen} around={around} {...stage} />
  const frames = (seen[part.each] ?? []) as Frame[]
  return frames.map(({ instance, values }, index) => {
    const own = { ...seen, ...values, index }
    return (
      isTrue(part.when, own) && <Box key={index} part={part} seen={own} around={[...around, instance]} {...stage} />
    )
  })
}

function Box({ part, ...stage }: Stage & { part: TwinPart }) {
  const { seen, around, isPlaying, report } = stage
  const box = useRef<HTMLElement>(null)
  useMotion(box, part.motion, isPlaying)

  const states = part.states?.filter(({ when }) => isTrue(when, seen)).map(state => state.style)
  const style = { ...base, ...toStyle(Object.assign({}, part.style, ...(states ?? [])), seen) }
  const content = (
    <>
      {part.picture && <img src={viaOrigin(toWords(part.picture, seen))} alt="" draggable={false} style={picture} />}
      {part.text !== undefined && toWords(part.text, seen)}
      {part.parts?.map((each, index) => (
        <Part key={index} part={each} {...stage} />
      ))}
    </>
  )
  const { press, label } = part
  if (!press)
    return (
      <div ref={box as RefObject<HTMLDivElement>} style={style}>
        {content}
      </div>
    )
  return (
    <button
      ref={box as RefObject<HTMLButtonElement>}
      type="button"
      disabled={!isPlaying}
      aria-label={label && toWords(label, seen)}
      onClick={() => answer(press, around, report)}
      style={{ ...plainButton, ...style }}
    >
      {content}
    </button>
  )
}

const base: CSSProperties = { boxSizing: 'border-box', position: 'relative' }
const picture: CSSProperties = { width: '100%', height: '100%', objectFit: 'contain', display: 'block' }
const plainButton: CSSProperties = {
  border: 0,
  padding: 0,
  background: 'none',
  font: 'inherit',
  color: 'inherit',
  cursor: 'pointer',
}

function answer({ set = {}, fire, event }: TwinPress, around: Stage['around'], report: Stage['report']) {
  const findOwner = (name: string) => around.findLast(instance => instance.has(name))
  for (const [name, value] of Object.entries(set)) findOwner(name)?.set({ [name]: value })
  if (fire) findOwner(fire)?.fire(fire)
  if (event) report(event)
}

/**
 * Moves a part for as long as the animation plays. If the device is set to reduced motion, the part stands still; a
 * movement that runs only once is then shown at its end.
 */
function useMotion(box: RefObject<HTMLElement | null>, motion: TwinPart['motion'], isPlaying: boolean) {
  const movement = useRef<Animation>(null)
  useEffect(() => {
    if (!motion || !box.current) return
    const { frames, durationMs, delayMs, isOnce } = motion
    const started = box.current.animate(frames, {
      duration: durationMs,
      delay: delayMs,
      iterations: isOnce ? 1 : Infinity,
      easing: 'ease-in-out',
      fill: 'both',
    })
    movement.current = started
    if (matchMedia('(prefers-reduced-motion: reduce)').matches) {
      if (isOnce) started.finish()
      else started.cancel()
    }
    return () => started.cancel()
  }, [box, motion])
  useEffect(() => {
    const { current } = movement
    if (isPlaying && current?.playState === 'paused') current.play()
    else if (!isPlaying && current?.playState === 'running') current.pause()
  }, [isPlaying])
}
