export { en as nlNL } from './en'
