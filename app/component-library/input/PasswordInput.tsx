import { Link } from '../link/Link';
import { Box } from '../primitives/Box';
import { openResetPasswordUrl } from './openResetPasswordUrl';
import { TextInput, type TextInputProps } from './TextInput';
import { textInputConfig } from './textInputConfig';

interface Props extends TextInputProps {
  /** The page on which users reset a forgotten password. If set, the field shows a link to it. */
  resetPasswordUrl?: string | null | undefined;
}

const PasswordField = ({ resetPasswordUrl, ...props }: Props) => (
  <>
    <TextInput type="password" {...props} />
    {resetPasswordUrl ? (
      <Box mv={1} alignItems="center">
        <Link
          variant="primary"
          justifyContent="center"
          label="Forgot password?"
          onPress={() => openResetPasswordUrl(resetPasswordUrl)}
        />
      </Box>
    ) : null}
  </>
);

export const PasswordInput = /* @__PURE__ */ Object.assign(PasswordField, {
  config: textInputConfig,
});
