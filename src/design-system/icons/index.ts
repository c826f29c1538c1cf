export { IconDrawing } from './IconDrawing'
export { IconSource } from './IconSource'
