import { useNotifier } from '#/base/state/use-notifier'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { CheckIndicator } from './check-indicator'
import type { IdentityEntry } from './identity-entry'
import { useUnionCheck } from './use-union-check'

/** The two rows that say who she is. Whatever is asked about that person has its sign at their ends. */
export function NameAndNumberRows({
  entry,
  hasIdCard,
}: {
  entry: IdentityEntry
  hasIdCard: boolean
}) {
  const { rows, nameCheck } = entry
  const nameState = useNotifier(nameCheck, ({ value = 'unknown' }) => value)
  const unionCheck = useUnionCheck(entry)
  return (
    <>
      <StringInputTile
        label="姓名"
        hintText="请输入阿姨姓名"
        controller={rows.name}
        onValueChanged={hasIdCard ? unionCheck?.onTyped : undefined}
        suffixIcon={
          <CheckIndicator
            label="实名核验"
            warning="实名核验未通过"
            state={nameState}
            onQuery={() => nameCheck.query()}
            onWarningPressed={() => nameCheck.showMismatch()}
          />
        }
      />
      {hasIdCard && (
        <StringInputTile
          label="身份证"
          isNumber
          hintText="请输入阿姨的身份证号码"
          controller={rows.idcardNo}
          onValueChanged={number => {
            entry.onIDCardNoChanged(number)
            unionCheck?.onTyped()
          }}
          suffixIcon={
            unionCheck && (
              <CheckIndicator
                label="联盟圈核验"
                warning="有圈子提醒"
                state={unionCheck.state}
                onQuery={unionCheck.query}
                onWarningPressed={unionCheck.showWarning}
              />
            )
          }
        />
      )}
    </>
  )
}
