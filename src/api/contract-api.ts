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
import { endpoint, NoContent } from './client/endpoint'

/** What binds a customer to an auntie, or to one after another. */
export const contractApi = {
  /** Those of one customer, or all. */
  customerContracts: endpoint(
    'contract/contractlist',
    CustomerContractListRequestContent,
    CustomerContractListResponseContent,
  ),
  details: endpoint('contract/detail', DetailsRequestContent, DetailsResponseContent),
  saveContract: endpoint(
    'contract/contractsave',
    SaveContractRequestContent,
    SaveContractResponseContent,
    { changes: ['contracts'] },
  ),
  /** Also starts the service for the first time. */
  resume: endpoint('contract/continueservice', ContractRequestContent, NoContent, {
    changes: ['contractStatus'],
  }),
  suspend: endpoint('contract/pauseservice', ContractRequestContent, NoContent, {
    changes: ['contractStatus'],
  }),
  /** Cancels it, and books the refund. */
  abort: endpoint('contract/cancelservice', AbortRequestContent, NoContent, {
    changes: ['contracts', 'finances'],
  }),
  changeAuntie: endpoint('contract/changeauntie', ChangeAuntieRequestContent, NoContent, {
    changes: ['contracts'],
  }),
  /** Corrects the period and the salaries of one of its aunties. */
  updateAuntie: endpoint('contract/auntieupdate', UpdateAuntieRequestContent, NoContent, {
    changes: ['contracts'],
  }),

  /** When an auntie is taken: on contracts, and outside the agency. */
  auntieSchedules: endpoint(
    'contract/auntieschedule',
    AuntieContent,
    AuntieScheduleListResponseContent,
  ),
  saveExtraSchedule: endpoint(
    'contract/outsave',
    SaveExtraScheduleRequestContent,
    ExtraScheduleContent,
    { changes: ['extraSchedules'] },
  ),
  deleteExtraSchedule: endpoint('contract/outdel', ExtraScheduleContent, NoContent, {
    changes: ['extraSchedules'],
  }),
}
