/** The app's version, which the back end approves or not. */
export { version } from '../../package.json'
