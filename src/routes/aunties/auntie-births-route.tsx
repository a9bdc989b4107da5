import { auntieApi } from '#/api/auntie-api'
import { birthdayText } from '#/base/dates/birthday-text'
import { ContractCard } from '#/domains/contracts/contract-card'
import { BirthsScreen } from '#/domains/people/births-screen'
import { TimeText } from '#/widgets/controls/time-text'

/** The aunties who have their birthday soon. */
export function AuntieBirthsRoute() {
  return (
    <BirthsScreen title="阿姨生日" load={auntieApi.births}>
      {({ auntieName = '', birthday, contractUnicode }) => (
        <ContractCard
          unicode={contractUnicode}
          title={`阿姨：${auntieName}`}
          lines={{ 生日: birthday && <TimeText time={birthday} format={birthdayText} /> }}
        />
      )}
    </BirthsScreen>
  )
}
