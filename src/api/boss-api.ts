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
import { NoContent, question } from './client/endpoint'

/** The figures that the owner of a company watches. */
export const bossApi = {
  homeStatistics: question('statistics/homedata', NoContent, HomeStatisticsResponseContent),
  saleStatistics: question(
    'statistics/ordercount',
    SaleStatisticsRequestContent,
    SaleStatisticsResponseContent,
  ),
  workFeeStatistics: question(
    'statistics/workercommission',
    WorkFeeStatisticsRequestContent,
    WorkFeeStatisticsResponseContent,
  ),
  customerStatistics: question(
    'statistics/customercount',
    StaffStatisticsRequestContent,
    StaffStatisticsResponseContent,
  ),
  auntieStatistics: question(
    'statistics/auntiecount',
    StaffStatisticsRequestContent,
    StaffStatisticsResponseContent,
  ),
}
