import { fontStyles, styled, type ColorName } from '~/component-library';
import { useAppName } from '~/config/useAppName';

const Name = styled.Text.withConfig({ displayName: 'BrandName' })<{ color: ColorName }>`
  font-size: 22px;
  line-height: 32px;
  ${fontStyles.getFontCSS({ family: 'Dadezu Davidir', weight: 'medium' })}
  color: ${({ theme, color }) => theme.color(color)};
`;

export const BrandName = ({ color }: { color: ColorName }) => (
  <Name color={color}>{useAppName()}</Name>
);
