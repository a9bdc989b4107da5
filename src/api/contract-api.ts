import { AuntieContent } from '#/models/api/auntie/auntie-content'
import {
  AbortRequestContent,
  ChangeAuntieRequestContent,
  ContractRequestContent,
  UpdateAuntieRequestContent,
} from '#/models/api/contract/actions-content'
import {
  AuntieScheduleListResponseContent,
  ExtraScheduleContent,
  SaveExtraScheduleRequestContent,
} from '#/models/api/contract/auntie-schedule-content'
import {
  CustomerContractListRequestContent,
  CustomerContractListResponseContent,
} from '#/models/api/contract/contract-list-content'
import {
  DetailsRequestContent,
  DetailsResponseContent,
} from '#/models/api/contract/details-content'
import {
  SaveContractRequestContent,
  SaveContractResponseContent,
} from '#/models/api/contract/save-contract-content'
import { NoContent, question, save, setting } from './client/endpoint'

/** Who is engaged, and for whom, may have another status from then on: only the service knows. */
const engaging = ['contracts', 'aunties', 'customers'] as const

/** What binds a customer to an auntie, or to one after another. */
export const contractApi = {
  /** Those of one customer, or all. */
  customerContracts: question(
    'contract/contractlist',
    CustomerContractListRequestContent,
    CustomerContractListResponseContent,
  ),
  details: question('contract/detail', DetailsRequestContent, DetailsResponseContent),
  saveContract: save(
    'contract/contractsave',
    SaveContractRequestContent,
    SaveContractResponseContent,
    engaging,
  ),
  /** Also starts the service for the first time. */
  resume: setting('contract/continueservice', ContractRequestContent, engaging),
  suspend: setting('contract/pauseservice', ContractRequestContent, engaging),
  /** Cancels it, and books the refund. */
  abort: save('contract/cancelservice', AbortRequestContent, NoContent, [...engaging, 'finances']),
  changeAuntie: save('contract/changeauntie', ChangeAuntieRequestContent, NoContent, engaging),
  /** Corrects the period and the salaries of one of its aunties. */
  updateAuntie: save('contract/auntieupdate', UpdateAuntieRequestContent, NoContent, ['contracts']),

  /** When an auntie is taken: on contracts, and outside the agency. */
  auntieSchedules: question(
    'contract/auntieschedule',
    AuntieContent,
    AuntieScheduleListResponseContent,
  ),
  saveExtraSchedule: save(
    'contract/outsave',
    SaveExtraScheduleRequestContent,
    ExtraScheduleContent,
    ['extraSchedules'],
  ),
  deleteExtraSchedule: save('contract/outdel', ExtraScheduleContent, NoContent, ['extraSchedules']),
}
