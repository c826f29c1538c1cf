/** Makes a change of what is on screen, and draws it before the browser turns to anything else. */
export { flushSync as drawNow } from 'react-dom'
