/*
 * Shows the contract card with a short title, with texts of 33 characters, and with neither a
 * `unicode` nor a value in its line.
 */
import { ContractCard } from '#/domains/contracts/contract-card'

const long = '欧阳慧敏女士和她的先生'.repeat(3)

export const sections = {
  合同卡片: () => (
    <div className="flex flex-col gap-2 p-2">
      <ContractCard unicode="H1" title="阿姨：王秀英" lines={{ 生日: '1975年12月28日(明天)' }} />
      <ContractCard unicode="H2" title={`客户：${long}`} lines={{ 阿姨: long, 操作员工: '吕' }} />
      <ContractCard title="阿姨：没有合同" lines={{ 生日: undefined }} />
    </div>
  ),
}
