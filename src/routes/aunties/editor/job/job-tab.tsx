import { auntieApi } from '#/api/auntie-api'
import { pushPage } from '#/common/navigation/navigator'
import { basicsUtils } from '#/common/reference/basics-utils'
import { ChoiceSalaryRangeTile } from '#/domains/people/range-tiles'
import type { Skill } from '#/models/aunties/skill'
import { confirmed } from '#/models/route-result'
import { choiceNamed, withChosen } from '#/models/values/choice'
import { AuntieStatus } from '#/models/values/statuses'
import { type SectionProps, useSection } from '#/routes/aunties/editor/use-section'
import { AddText } from '#/widgets/controls/add-text'
import { AutoSizeText } from '#/widgets/controls/auto-size-text'
import { CheckedLabel } from '#/widgets/controls/checked-label'
import { ChoiceMultiLabelTile } from '#/widgets/form/choices/choice-multi-label-tile'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import { ChoiceTile } from '#/widgets/form/choices/choice-tile'
import { ExtraDataButtons, ExtraDataRows, useExtraData } from '#/widgets/form/extra-data'
import { FormGroup } from '#/widgets/form/form-group'
import { IntInputTile } from '#/widgets/form/inputs/input-tile'
import { FlagTile } from '#/widgets/form/switch-tile'
import { useForm } from '#/widgets/form/use-form'
import { showNameDialog } from '#/widgets/overlays/text-dialog'
import { ExperienceList } from './experience-list'
import { type JobData, type JobValues, loadJobValues, saveJob } from './job-values'
import { SkillsPicker } from './skills-picker'

/** Nobody is put on the blacklist, or made incomplete, from here. */
const statuses = AuntieStatus.values.filter(
  status => status !== AuntieStatus.banned && status !== AuntieStatus.incomplete,
)

/** What she is looking for, and what she has to offer. */
export function JobTab({ unicode, data, ref }: SectionProps<JobData>) {
  const { values: first, choices, work, training } = data
  const form = useForm<JobValues>(first, () => auntieApi.details({ unicode }).then(loadJobValues))
  // `form` is a new one with every key, and so would be each row that hangs on it.
  const { rows, set } = form
  const extras = useExtraData(
    ['月子个数', '专业证书', '培训经历'],
    [
      first.confinements !== undefined && '月子个数',
      !!first.certificates?.length && '专业证书',
      training.length > 0 && '培训经历',
    ],
  )

  useSection(ref, form, {
    checks: {
      jobs: '请选择阿姨岗位',
      liveins: '请选择阿姨住家类型',
      experience: '请选择阿姨工作经验',
      // A status that was picked before a colleague blacklisted her must not undo that.
      isBanned: isBanned =>
        isBanned &&
        !first.isBanned &&
        form.readChanges().status &&
        '阿姨已被列入黑名单，请取消所选状态后再保存',
    },
    save: () => saveJob(unicode, form),
    // What was typed got its code on the way: else it would count as changed for good.
    onSaved: () => form.settle(),
  })

  async function addJob() {
    const name = await showNameDialog({ title: '请输入自定义岗位名称' })
    if (!name) return
    const chosen = rows.jobs.value ?? []
    const job = choiceNamed([...choices.jobs, ...chosen], name) ?? { name }
    set({ jobs: [...withChosen(chosen, [job])] })
  }

  async function pickSkills(chosen: Skill[] = []) {
    const skills = await pushPage<Skill[]>(close => (
      <SkillsPicker selectedSkills={chosen} selectedJobs={rows.jobs.value ?? []} close={close} />
    ))
    return confirmed(skills)
  }

  return (
    <>
      <FormGroup>
        <ChoiceSalaryRangeTile label="期望薪资" hintText="期望薪资" controller={rows.salary} />
        <FlagTile
          valueFormatter={isOn => (isOn ? '在简历显示期望薪资' : '简历不显示期望薪资')}
          controller={rows.showsSalary}
        />
      </FormGroup>
      <FormGroup>
        <ChoiceMultiLabelTile label="住家" choices={choices.liveins} controller={rows.liveins} />
        <ChoiceMultiLabelTile
          label="岗位"
          choices={choices.jobs}
          extraActions={
            <CheckedLabel onPressed={addJob}>
              <AddText />
            </CheckedLabel>
          }
          controller={rows.jobs}
        />
        <ChoiceTile
          label="技能"
          hintText="技能"
          valueFormatter={skills => skills.length > 0 && <SkillLabels skills={skills} />}
          onShowPicker={pickSkills}
          controller={rows.skills}
        />
        <ChoiceSingleLabelTile label="状态" choices={statuses} controller={rows.status} />
        <ChoiceSingleTile
          label="经验"
          hintText="请选择经验年限"
          pickerType="cupertino"
          choices={basicsUtils.experiences}
          controller={rows.experience}
        />
      </FormGroup>
      <FormGroup>
        <ExperienceList unicode={unicode} name="工作" first={work} />
      </FormGroup>
      <ExtraDataButtons extras={extras}>
        <ExtraDataRows
          extras={extras}
          rows={{
            月子个数: (
              <IntInputTile
                label="月子个数"
                hintText="请输入月子个数"
                controller={rows.confinements}
              />
            ),
            专业证书: (
              <ChoiceMultiLabelTile
                label="专业证书"
                canCollapsable={false}
                choices={choices.certificates}
                controller={rows.certificates}
              />
            ),
            培训经历: <ExperienceList unicode={unicode} name="培训" first={training} />,
          }}
        />
      </ExtraDataButtons>
    </>
  )
}

/** They look chosen, but a tap belongs to their row. */
function SkillLabels({ skills }: { skills: Skill[] }) {
  return (
    <span className="grid w-full grid-cols-3 gap-2">
      {skills.map(({ code, name }) => (
        <span
          key={code ?? name}
          className="flex min-h-9 items-center rounded-md border border-accent bg-accent/8 px-0.5 text-center text-accent"
        >
          <AutoSizeText wrapsLast>{name ?? ''}</AutoSizeText>
        </span>
      ))}
    </span>
  )
}
