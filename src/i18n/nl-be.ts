export { en as nlBE } from './en'
