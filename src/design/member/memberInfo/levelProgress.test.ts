import { describeUpgrade, getBubblePlace, getUpgradeProgressWidth } from './levelProgress'

const to = (experienceValueThreshold: number, more = {}) => ({
  nextLevelInfo: {
    levelName: '翡翠会员',
    experienceValueThreshold,
    upgradeNeedExperienceValue: 500,
    ...more,
  },
})

test.each([
  ['0 of 1000', { currentExperienceValue: 0, ...to(1000) }, 0, 1, '再获取500成长值升级'],
  ['500 of 1000', { currentExperienceValue: 500, ...to(1000) }, '50%', 50, '再获取500成长值升级'],
  ['1200 of 1000', { currentExperienceValue: 1200, ...to(1000) }, '120%', 100, '再获取500成长值升级'],
  ['500 of nothing', { currentExperienceValue: 500 }, '100%', 1, '再获取0成长值升级'],
  [
    'any purchase',
    { currentExperienceValue: 500, ...to(1000, { gainAnyExperienceUpgrade: true }) },
    '50%',
    100,
    '消费任意金额升级',
  ],
  [
    'the highest level',
    { currentExperienceValue: 9000, currentLevelIsMaxLevel: true },
    '100%',
    100,
    '您已升至最高卡级',
  ],
])('%s', (_, given, width, place, text) => {
  const upgrade = { currentLevelIsMaxLevel: false, ...given }
  expect([getUpgradeProgressWidth(upgrade), getBubblePlace(upgrade), describeUpgrade(upgrade)]).toEqual([
    width,
    place,
    text,
  ])
})
