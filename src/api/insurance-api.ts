import {
  CompaniesResponseContent,
  ProductDetailsRequestContent,
  ProductDetailsResponseContent,
  ProductsResponseContent,
} from '#/models/api/insurance/catalogue-content'
import {
  ApplySubstituteRequestContent,
  ApplySubstituteResponseContent,
  CreateRequestContent,
  CreateResponseContent,
  InsuranceListRequestContent,
  InsuranceListResponseContent,
  OnlinePayRequestContent,
  OnlinePayResponseContent,
} from '#/models/api/insurance/policy-content'
import { endpoint, NoContent } from './client/endpoint'

/** Insurance that the agency buys for its aunties. */
export const insuranceApi = {
  companies: endpoint('insurance/typelist', NoContent, CompaniesResponseContent),
  products: endpoint('insurance/index', NoContent, ProductsResponseContent),
  productDetails: endpoint(
    'insurance/productDetails',
    ProductDetailsRequestContent,
    ProductDetailsResponseContent,
  ),
  create: endpoint('insurance/create', CreateRequestContent, CreateResponseContent, {
    changes: ['insurances'],
  }),
  onlinePay: endpoint('insurance/onlinePayUrl', OnlinePayRequestContent, OnlinePayResponseContent),
  insurances: endpoint(
    'insurance/insurances',
    InsuranceListRequestContent,
    InsuranceListResponseContent,
  ),
  /** Names no change: its answer holds all that the policy's card needs. */
  applySubstitute: endpoint(
    'insurance/applySubstitute',
    ApplySubstituteRequestContent,
    ApplySubstituteResponseContent,
  ),
}
