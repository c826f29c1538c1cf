const middle = { x: 0.5, y: 0.5 }

/** From the middle of the header towards the body: down, or to the right where that stands beside it. */
export const getHeaderFade = (rowLayout: boolean) => ({
  start: middle,
  end: rowLayout ? { x: 1, y: 0.5 } : { x: 0.5, y: 1 },
})
