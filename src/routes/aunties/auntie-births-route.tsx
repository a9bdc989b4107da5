import { auntieApi } from '#/api/auntie-api'
import { birthdayText } from '#/base/birthday-text'
import { BirthsScreen } from '#/widgets/births-screen'
import { ContractCard } from '#/widgets/contract-card'

/** The aunties who have their birthday soon. */
export function AuntieBirthsRoute() {
  return (
    <BirthsScreen title="阿姨生日" load={auntieApi.births}>
      {({ username = '', birthday, contractunicode }) => (
        <ContractCard
          unicode={contractunicode}
          title={`阿姨：${username}`}
          lines={{ 生日: birthdayText(birthday) }}
        />
      )}
    </BirthsScreen>
  )
}
