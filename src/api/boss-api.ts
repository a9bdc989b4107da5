import { HomeStatisticsResponseContent } from '#/models/api/boss/home-statistics-content'
import {
  SaleStatisticsRequestContent,
  SaleStatisticsResponseContent,
} from '#/models/api/boss/sale-statistics-content'
import {
  StaffStatisticsRequestContent,
  StaffStatisticsResponseContent,
} from '#/models/api/boss/staff-statistics-content'
import {
  WorkFeeStatisticsRequestContent,
  WorkFeeStatisticsResponseContent,
} from '#/models/api/boss/work-fee-statistics-content'
import { endpoint, NoContent } from './client/endpoint'

/** The figures that the owner of a company watches. */
export const bossApi = {
  homeStatistics: endpoint('statistics/homedata', NoContent, HomeStatisticsResponseContent),
  saleStatistics: endpoint(
    'statistics/ordercount',
    SaleStatisticsRequestContent,
    SaleStatisticsResponseContent,
  ),
  workFeeStatistics: endpoint(
    'statistics/workercommission',
    WorkFeeStatisticsRequestContent,
    WorkFeeStatisticsResponseContent,
  ),
  customerStatistics: endpoint(
    'statistics/customercount',
    StaffStatisticsRequestContent,
    StaffStatisticsResponseContent,
  ),
  auntieStatistics: endpoint(
    'statistics/auntiecount',
    StaffStatisticsRequestContent,
    StaffStatisticsResponseContent,
  ),
}
