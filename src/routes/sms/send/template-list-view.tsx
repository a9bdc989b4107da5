import { useState } from 'react'
import { smsApi } from '#/api/sms-api'
import { useLoad } from '#/common/loading/use-load'
import type { Close } from '#/common/navigation/route-types'
import type { TemplateListItem } from '#/models/api/sms/send-content'
import { SearchBar } from '#/widgets/controls/fields/search-bar'
import { AppBar } from '#/widgets/frame/app-bar'
import { Card } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { CardList } from '#/widgets/lists/card-list'
import { ReloadableView } from '#/widgets/lists/reloadable-view'

export function TemplateListView({ close }: { close: Close<TemplateListItem> }) {
  const templates = useLoad({ load: smsApi.templates })
  const [keyword, setKeyword] = useState('')

  return (
    <Screen header={<AppBar centerTitle title="选择短信模板" />}>
      <SearchBar hintText="请关键字搜索" onChanged={setKeyword} onSubmitted={setKeyword} />
      <ReloadableView loaded={templates}>
        {({ list }) => (
          <CardList
            rows={list.filter(({ content = '' }) => content.includes(keyword.trim()))}
            keyOf={({ templateId }) => templateId}
          >
            {template => (
              <Card
                className="whitespace-pre-line leading-relaxed"
                onPressed={() => close(template)}
              >
                {template.content}
              </Card>
            )}
          </CardList>
        )}
      </ReloadableView>
    </Screen>
  )
}
