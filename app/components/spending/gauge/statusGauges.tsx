/*
 * Places the needle and knob of the shared gauge for each status. From Best to Bad the knob moves
 * from left to right, at x = 10, 15, 40 and 49.
 */
import { Box, type ColorName } from '~/component-library';
import { Gauge, type GaugeSize } from './Gauge';

const SUCCESS = 'qz-color-fill-semantic-success';
const INACTIVE = 'qz-color-fill-disabled';

export const BestStatusGauge = (size: GaugeSize) => (
  <Box mt={1}>
    <Gauge {...size} centre={[31.68, 27.68]} knob={[10, 19]} knobColor={SUCCESS} />
  </Box>
);

export const GoodStatusGauge = (props: GaugeSize & { backgroundColor?: ColorName }) => (
  <Gauge {...props} centre={[27.68, 30.68]} knob={[15, 10]} knobColor={SUCCESS} />
);

/**
 * A knob's centre must stay about 24 from `centre` to sit on the ring. Here it is 12.32 across and
 * 21.68 up, which is about 24.9.
 */
export const OkayStatusGauge = (size: GaugeSize) => (
  <Gauge {...size} centre={[27.68, 31.68]} knob={[40, 10]} knobColor="qz-color-fill-premium" />
);

export const BadStatusGauge = (size: GaugeSize) => (
  <Box mt={1}>
    <Gauge
      {...size}
      centre={[27.5, 27.68]}
      knob={[49, 19]}
      knobColor="qz-color-fill-semantic-metricWarning"
      cut="end"
    />
  </Box>
);

export const InactiveStatusGauge = (size: GaugeSize) => (
  <Gauge
    {...size}
    centre={[27.5, 27.68]}
    knob={[15, 7]}
    knobColor={INACTIVE}
    plainColor={INACTIVE}
    cut="gap"
  />
);
