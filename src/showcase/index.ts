import './settings'
import '@/theme'
import { registerRootComponent } from 'expo'
import { Showcase } from './Showcase'

registerRootComponent(Showcase)
