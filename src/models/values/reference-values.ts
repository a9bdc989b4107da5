import type { Basic } from './value-class'

/** From one of the company's reference lists. Only the type knows which: no height is a weight. */
type Reference<List> = Basic & { readonly list?: List }

export type BloodType = Reference<'blood type'>
export type ComplaintType = Reference<'complaint type'>
export type Education = Reference<'education'>
/** A level of experience, no job that somebody had. */
export type Experience = Reference<'experience'>
export type Height = Reference<'height'>
export type InterviewType = Reference<'interview type'>
export type Language = Reference<'language'>
export type LiveIn = Reference<'live-in'>
export type MaritalStatus = Reference<'marital status'>
export type ProfessionalCertificate = Reference<'professional certificate'>
export type Relationship = Reference<'relationship'>
export type Weight = Reference<'weight'>

export type JobUnit = Reference<'job unit'>
const hour: JobUnit = { code: 1001, name: '小时' }
export const JobUnit = { hour }

export type Nationality = Reference<'nationality'>
const han: Nationality = { code: 0, name: '汉族' }
export const Nationality = {
  han,
  /** The service sends "汉" as well as "汉族". */
  of: (code: number, name: string): Nationality => ({
    code,
    name: `${name.replace(/族+$/, '')}族`,
  }),
}
