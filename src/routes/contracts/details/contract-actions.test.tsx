// @vitest-environment happy-dom
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { pages } from '#/common/navigation/navigator'
import { PageHost } from '#/widgets/frame/stack/page-host'
import { ContractActions } from './contract-actions'

test('an auntie who came back to a contract is told apart by her dates', async () => {
  const auntie = (id: number, name: string, month: number) => ({
    ...{ id, unicode: name, name, financeRecords: [] },
    ...{ beginTime: new Date(2026, month, 1), endTime: new Date(2026, month, 28) },
  })
  const aunties = [auntie(3, '王芳', 4), auntie(2, '李梅', 3), auntie(1, '王芳', 2)]
  const contract = { unicode: 'H1', name: '月嫂合同', financeRecords: [], econtracts: [], aunties }
  pages.push('page', <ContractActions contract={contract} onChanged={() => {}} />)
  render(<PageHost />)

  fireEvent.click(screen.getByRole('button', { name: '向阿姨支出' }))
  const choices = await screen.findAllByRole('menuitem')
  expect(choices.map(({ textContent }) => textContent)).toEqual([
    '王芳(2026年05月01日 至 2026年05月28日)',
    '李梅',
    '王芳(2026年03月01日 至 2026年03月28日)',
    '取消',
  ])
})
