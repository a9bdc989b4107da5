import { customerApi } from '#/api/customer-api'
import { birthdayText } from '#/base/dates/birthday-text'
import { ContractCard } from '#/domains/contracts/contract-card'
import { BirthsScreen } from '#/domains/people/births-screen'
import { TimeText } from '#/widgets/controls/time-text'

/** The customers who have their birthday soon, or whose baby has. */
export function CustomerBirthsRoute() {
  return (
    <BirthsScreen title="客户生日" load={customerApi.births}>
      {({ customerName = '', birthday, babyBirthday, contractUnicode }) => (
        <ContractCard
          unicode={contractUnicode}
          title={`客户：${customerName}`}
          lines={{
            ...(birthday && { 生日: <TimeText time={birthday} format={birthdayText} /> }),
            ...(babyBirthday && {
              宝宝生日: <TimeText time={babyBirthday} format={birthdayText} />,
            }),
          }}
        />
      )}
    </BirthsScreen>
  )
}
