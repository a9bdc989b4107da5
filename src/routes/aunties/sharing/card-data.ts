import { auntieApi } from '#/api/auntie-api'
import { basicsUtils } from '#/common/reference/basics-utils'
import { jobUtils } from '#/common/reference/job-utils'
import { Media } from '#/common/uploads/media'
import { birthplaceOf } from '#/domains/people/id-card'
import type { DetailsResponseContent } from '#/models/api/auntie/details-content'
import { experienceText, toExperience } from '#/models/aunties/experience'
import { formatDistricts } from '#/models/places/district'
import { withCode, withCodes } from '#/models/values/codes'
import { Gender } from '#/models/values/personal-values'

export type CardData = Awaited<ReturnType<typeof loadCardData>>

/** All that the cards say of an auntie, as they say it. What is not known of her is left empty. */
export async function loadCardData(unicode: string) {
  const details = await auntieApi.details({ unicode })
  const { birthday } = details
  const level = withCode(await basicsUtils.experiences(), details.experienceCode)
  const height = withCode(await basicsUtils.heights(), details.heightCode)
  const weight = withCode(await basicsUtils.weights(), details.weightCode)
  const jobs = await jobUtils.allJobs()
  const { list: work = [] } = await auntieApi.workExperiences({ unicode })
  const { list: training = [] } = await auntieApi.trainExperiences({ unicode })
  return {
    title: cardTitle(details),
    photo: details.avatarShow || details.avatar,
    nativePlace: formatDistricts((await birthplaceOf(details)) ?? {}),
    age: birthday && `${new Date().getFullYear() - birthday.getFullYear()}岁`,
    experience: level && level.code > 0 ? `${level.code}年经验` : undefined,
    education: withCode(await basicsUtils.educations(), details.educationCode)?.name,
    marital: withCode(await basicsUtils.maritalStatuses(), details.maritalStatusCode)?.name,
    constellation: details.constellation?.name,
    animal: details.animal?.name,
    height: height && `${height.name}cm`,
    weight: weight && `${weight.name}kg`,
    jobs: names(jobs, details.jobCodes),
    liveIns: names(await basicsUtils.liveins(), details.liveInCodes),
    skills: names(await jobUtils.skills(), details.skillCodes),
    certificates: names(await basicsUtils.professionalCertificates(), details.certificateCodes),
    history: [...work, ...training]
      .map(item => experienceText(toExperience(item, jobs)).replaceAll('\n', ', '))
      .join('\n')
      .trim(),
    introduce: details.introduce?.trim(),
    pictures: publicPictures(details),
  }
}

/** Customers learn no more than her family name. */
export function cardTitle({ name = '', gender }: Partial<DetailsResponseContent>) {
  const [familyName = ''] = name.trim()
  return familyName + (gender === Gender.male ? '先生' : '阿姨')
}

export function publicPictures({ images = [] }: Partial<DetailsResponseContent>) {
  return images
    .filter(({ type }) => type !== 'privacy')
    .map(({ url, thumbUrl }) => Media.remote({ remotePath: url, remoteThumbPath: thumbUrl }))
    .filter(media => !media.isVideo)
    .slice(0, 4)
}

function names<T extends { code?: number | string; name?: string }>(
  values: readonly T[],
  codes: readonly T['code'][] = [],
) {
  return withCodes(values, codes)
    .flatMap(({ name }) => name ?? [])
    .join(',')
}
