import { useState } from 'react'
import type { AuntieSummary } from '#/models/api/auntie/query-content'
import { AppBar } from '#/widgets/app-bar'
import { BottomBar } from '#/widgets/bottom-bar'
import { modules } from '#/widgets/modules'
import { Screen } from '#/widgets/screen'
import { SearchField } from '#/widgets/search-field'
import { auntieList } from './auntie-list'
import { AuntiesView } from './aunties-view'

/** The company's register of aunties. */
export function AuntiesRoute() {
  const [counts, setCounts] = useState<AuntieSummary>({})
  const [list] = useState(() => auntieList(undefined, setCounts))

  return (
    <Screen
      header={
        <AppBar
          plain
          centerTitle={false}
          title={
            <SearchField
              hintText="请输入姓名或者手机号"
              onChanged={keyword => list.search({ ...list.query, keyword })}
              onSubmitted={keyword => list.refresh({ ...list.query, keyword })}
            />
          }
        />
      }
      footer={<BottomBar tab="/aunties" />}
    >
      <AuntiesView list={list} />
      <button
        type="button"
        className="absolute right-4 bottom-20 size-14 rounded-full bg-accent text-on-accent text-sm leading-tight shadow-lg active:brightness-90"
        onClick={modules['/auntie/new'].open}
      >
        新录
        <br />
        阿姨
      </button>
    </Screen>
  )
}
