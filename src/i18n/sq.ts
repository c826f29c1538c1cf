export { en as sq } from './en'
