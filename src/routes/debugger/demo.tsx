import { useEffect, useState } from 'react'
import { IconButton } from '#/widgets/controls/icon-button'
import { Card } from '#/widgets/frame/card'
import X from '~icons/ph/x'
import { PickerDemo } from './picker-demo'
import { WeChatDemo } from './wechat-demo'

export function Demo() {
  return (
    <>
      <PickerDemo />
      <WeChatDemo />
      <DemoItems />
    </>
  )
}

/** Shows in the console what a new key does: every deletion makes all other items anew. */
function DemoItems() {
  const [names, setNames] = useState(['1', '2', '3', '4', '5'])
  return (
    <Card isFlush className="divide-y divide-line">
      {names.map(name => (
        <DemoItem
          key={`${name} of ${names.length}`}
          title={name}
          onDelete={() => setNames(names.filter(other => other !== name))}
        />
      ))}
    </Card>
  )
}

function DemoItem({ title, onDelete }: { title: string; onDelete: () => void }) {
  useEffect(() => {
    console.debug(`${title}: initState`)
    return () => console.debug(`${title}: dispose`)
  }, [title])
  useEffect(() => console.debug(`${title}: build`))

  return (
    <div className="flex items-center gap-2 pl-3 text-base">
      {title}
      <span className="flex-1 text-center text-hint">{title}</span>
      <IconButton label={`删除${title}`} onPressed={onDelete}>
        <X className="size-6 text-hint" />
      </IconButton>
    </div>
  )
}
