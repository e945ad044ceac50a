import { Box, ContentRow } from '~/component-library';
import type { DismissOption } from '~/components/accounts/DismissOption';
import { type DismissedMasterAccount, getDismissReasons } from './getDismissReasons';

interface Props extends DismissedMasterAccount {
  dismissOptions?: DismissOption[];
  onRequestClose: () => void;
}

/**
 * Lists the possible answers after the user dismisses a connection’s warning. The question is in
 * the sheet’s header, for example “Reason for dismissing?”.
 */
export function DismissAccountReconnectActionsSheet(props: Props) {
  const { dismissOptions = getDismissReasons(props), onRequestClose } = props;
  return (
    <Box pb={2}>
      {dismissOptions.map(({ key, label, onPress }, index) => (
        <ContentRow
          key={key}
          label={{ text: label, numberOfLines: 2 }}
          indicator="chevronRight"
          border={index < dismissOptions.length - 1}
          onPress={() => onPress({ onRequestClose })}
        />
      ))}
    </Box>
  );
}
