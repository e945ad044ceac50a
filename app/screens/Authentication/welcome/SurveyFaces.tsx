import { Icon, Row } from '~/component-library';

/** Four content faces and a doubtful one. */
export const SurveyFaces = () => (
  <Row width="90%" alignSelf="center" justifyContent="space-between">
    {[1, 2, 3, 4].map((face) => (
      <Icon key={face} name="happy" size={48} color="qz-color-icon-brand" />
    ))}
    <Icon name="neutral" size={48} color="qz-color-icon-placeholder" />
  </Row>
);
