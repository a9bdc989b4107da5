import { useState } from 'react'
import { baseinfoApi } from '#/api/baseinfo-api'
import { ValueController } from '#/base/state/value-controller'
import { useLoad } from '#/common/loading/use-load'
import type { Close } from '#/common/navigation/route-types'
import { showToast } from '#/common/navigation/toast'
import { jobUtils } from '#/common/reference/job-utils'
import type { Skill } from '#/models/aunties/skill'
import type { Job } from '#/models/orders/job'
import { choiceNamed } from '#/models/values/choice'
import { codesOf, filterByCodes } from '#/models/values/codes'
import { DoneButton } from '#/widgets/controls/bar-buttons'
import { AppBar } from '#/widgets/frame/app-bar'
import { Card, CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { confirm } from '#/widgets/overlays/dialogs'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import CaretDown from '~icons/ph/caret-down-bold'
import { SkillInput, SkillItem } from './skill-controls'
import { belongsTo, skillGroups } from './skill-groups'

/** What colleagues added a moment ago is to be here, so nothing comes from a cache. */
async function loadCatalogue() {
  jobUtils.clearCache()
  return { jobs: await jobUtils.periodJobs(), skills: await jobUtils.skills() }
}

interface SkillsPickerProps {
  selectedSkills: Skill[]
  selectedJobs: Job[]
  close: Close<Skill[]>
}

/** Chooses an auntie's skills, and keeps the company's list of them on the way. */
export function SkillsPicker({ selectedSkills, selectedJobs, close }: SkillsPickerProps) {
  const catalogue = useLoad({ load: loadCatalogue, on: ['skills'] })
  const [chosen, setChosen] = useState(selectedSkills)
  const [typed] = useState(() => new ValueController<string>())
  const [showAllJobs, setShowAllJobs] = useState(false)
  const skills = catalogue.data?.skills ?? []

  function chosenWith(name = '') {
    if (!name || choiceNamed(chosen, name)) return chosen
    return [...chosen, choiceNamed(skills, name) ?? { name, jobs: [] }]
  }

  function chooseByName(name: string) {
    const next = chosenWith(name)
    if (next === chosen) showToast('技能已经添加，请输入其他技能名称')
    setChosen(next)
  }

  async function addToJob(name: string, job: Job) {
    if (skills.some(skill => skill.name === name && belongsTo(skill, job))) return true
    const jobs = codesOf([job])
    const call = baseinfoApi.newSkill({ name, jobs })
    const added = await runWithOverlay('保存中', call)
    if (!added) return false
    const skill = { code: added.code, name, jobs }
    catalogue.change(data => ({ ...data, skills: [...data.skills, skill] }))
    return true
  }

  async function remove({ code, name }: Skill) {
    const message = `技能[${name}]删除后，不可恢复。\n确认是否删除？`
    if (!(await confirm('警告', { message }))) return
    await runWithOverlay('正在删除...', baseinfoApi.deleteSkill({ code }), {
      onDone: () =>
        catalogue.change(data => ({
          ...data,
          skills: data.skills.filter(old => old.code !== code),
        })),
    })
  }

  const confirmButton = (
    <DoneButton disabled={!catalogue.data} onPressed={() => close(chosenWith(typed.value?.trim()))}>
      确定
    </DoneButton>
  )

  return (
    <Screen header={<AppBar centerTitle title="选择阿姨技能" actions={confirmButton} />}>
      {catalogue.data && (
        <>
          <section
            aria-label="已选技能"
            className="flex max-h-[45%] shrink-0 flex-wrap gap-2.5 overflow-y-auto bg-card p-3"
          >
            {chosen.map(skill => (
              <SkillItem
                key={skill.code ?? skill.name}
                skill={skill}
                isChosen
                onPressed={() => setChosen(chosen.filter(other => other !== skill))}
              />
            ))}
            <SkillInput hintText="自定义技能名称" controller={typed} onSubmitted={chooseByName} />
          </section>
          <p className="px-3 pt-2 pb-1 text-danger text-xs">温馨提醒：长按技能可永久删除</p>
        </>
      )}
      <ReloadableView loaded={catalogue}>
        {({ jobs }) => (
          <CardStack>
            {skillGroups(
              skills,
              chosen,
              showAllJobs ? jobs : filterByCodes(jobs, codesOf(selectedJobs)),
            ).map(({ job, skills }) => (
              <Card key={job?.code ?? ''} title={`${job?.name ?? '自定义'}技能：`}>
                <div className="flex flex-wrap gap-2.5">
                  {skills.map(skill => (
                    <SkillItem
                      key={skill.code}
                      skill={skill}
                      onPressed={() => setChosen([...chosen, skill])}
                      onLongPress={() => remove(skill)}
                    />
                  ))}
                  {job && (
                    <SkillInput
                      hintText={`${job.name}技能`}
                      onSubmitted={name => addToJob(name, job)}
                    />
                  )}
                </div>
              </Card>
            ))}
            <button
              type="button"
              className="flex min-h-11 items-center justify-center gap-1 text-accent active:opacity-60"
              onClick={() => setShowAllJobs(!showAllJobs)}
            >
              {showAllJobs ? '隐藏其他岗位技能' : '显示其他岗位技能'}
              <CaretDown className={`size-3.5 ${showAllJobs ? 'rotate-180' : ''}`} />
            </button>
          </CardStack>
        )}
      </ReloadableView>
    </Screen>
  )
}
