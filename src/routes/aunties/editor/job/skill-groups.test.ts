import { expect, test } from 'vitest'
import type { Skill } from '#/models/aunties/skill'
import { skillGroups } from './skill-groups'

const skills: Skill[] = [
  { code: 'S1', name: '普通话', systemCode: true, jobs: [] },
  { code: 'S2', name: '月子餐', systemCode: true, jobs: ['E1', 'E2'] },
  { code: 'S3', name: '川菜', jobs: ['E2'] },
  { code: 'S4', name: '插花', jobs: [] },
]
const jobs = [
  { code: 'E1', name: '月嫂' },
  { code: 'E2', name: '厨师' },
]

test.each<[Skill[], string[]]>([
  [[], ['自定义 插花', '月嫂 普通话 月子餐', '厨师 普通话 月子餐 川菜']],
  [
    [
      { code: 'S2', name: '旧名', jobs: [] },
      { name: '插花', jobs: [] },
    ],
    ['月嫂 普通话', '厨师 普通话 川菜'],
  ],
])('skills stand under their jobs, unless chosen by code or by name (%#)', (chosen, groups) => {
  expect(
    skillGroups(skills, chosen, jobs).map(({ job, skills }) =>
      [job?.name ?? '自定义', ...skills.map(({ name }) => name)].join(' '),
    ),
  ).toEqual(groups)
})
