import * as store from '@/store'
import { operations } from './api/operations'
import { BoosterPackService } from './booster-pack-client'
import { boosterPackService } from './booster-pack-client/operations'
import { createFamily } from './family'

test.each([
  ['back end', operations, store],
  ['booster-pack service', boosterPackService, BoosterPackService],
])('every member of every operation of the %s is exported', (_, table, exported) => {
  const members = Object.keys(createFamily(table))
  expect(members.filter(name => !(name in exported))).toEqual([])
})
