// An app that does nothing, made with the libraries of the real one: what the real start is measured against.
import '../src/theme'
import { registerRootComponent } from 'expo'
import { EmptyApp } from './EmptyApp'

registerRootComponent(EmptyApp)
