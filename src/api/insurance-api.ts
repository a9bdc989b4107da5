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
import { NoContent, question, save, slowQuestion } from './client/endpoint'

/** Insurance that the agency buys for its aunties. */
export const insuranceApi = {
  companies: question('insurance/typelist', NoContent, CompaniesResponseContent),
  products: question('insurance/index', NoContent, ProductsResponseContent),
  productDetails: question(
    'insurance/productDetails',
    ProductDetailsRequestContent,
    ProductDetailsResponseContent,
  ),
  create: save('insurance/create', CreateRequestContent, CreateResponseContent, ['insurances'], {
    foundIn: '历史保单',
  }),
  /** Gives the page on which a policy is paid. */
  onlinePay: slowQuestion(
    'insurance/onlinePayUrl',
    OnlinePayRequestContent,
    OnlinePayResponseContent,
  ),
  insurances: question(
    'insurance/insurances',
    InsuranceListRequestContent,
    InsuranceListResponseContent,
  ),
  applySubstitute: save(
    'insurance/applySubstitute',
    ApplySubstituteRequestContent,
    ApplySubstituteResponseContent,
    ['insurances'],
  ),
}
