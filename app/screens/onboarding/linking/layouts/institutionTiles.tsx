import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  InstitutionLogo,
  Pressable,
  Row,
  SkeletonBox,
  Spinner,
  Text,
} from '~/component-library';
import { useSelectBankQuery } from '~/components/linking/useSelectBankQuery';
import { PURPOSE } from '../useLowFrictionFLAExperiment';
import type { BodyProps } from './parts';

type Props = Pick<BodyProps, 'onConnectAccount'>;

const RADIUS = 'qz-dimension-border-radius-large';

/** Returns tiles for the most popular banks, or skeletons while the banks load. */
function useTiles({ onConnectAccount }: Props, count: number, height: number) {
  const { institutions } = useSelectBankQuery({ institutionConnectPurpose: PURPOSE });
  const [pendingId, setPendingId] = useState<string | null>(null);
  // Unlike the state, this ref changes at once, so a quick second press does nothing.
  const isPending = useRef(false);
  const mark = useCallback((id: string | null) => {
    isPending.current = id !== null;
    setPendingId(id);
  }, []);
  // Some tiles open the bank picker, which does not report when it closes. So the tile stops
  // loading when this screen is in front again.
  useFocusEffect(useCallback(() => mark(null), [mark]));
  const press = (institution: (typeof institutions)[number]) => {
    if (isPending.current) return;
    mark(institution.id);
    trackEvent('Account Shortcut Pressed', { institution_name: institution.name });
    // Only banks with the source `plaid` can be linked directly. All others need the bank picker.
    const isLinkedHere = institution.source === 'plaid';
    onConnectAccount({ ...(isLinkedHere && { institution }), onEnd: () => mark(null) });
  };

  if (institutions.length === 0) {
    return Array.from({ length: count }, (_, index) => (
      <SkeletonBox key={index} height={height} borderRadius={RADIUS} />
    ));
  }
  return institutions.slice(0, count).map((institution) => (
    <Pressable
      key={institution.id}
      // With this padding, the longest words just fit on the narrowest phones.
      ph={0.5}
      pv={1}
      gap={1}
      minHeight={height}
      alignItems="center"
      justifyContent="center"
      borderWidth={1}
      borderColor="qz-color-border-default"
      borderRadius={RADIUS}
      accessibilityRole="button"
      accessibilityLabel={`Connect to ${institution.name}`}
      onPress={() => press(institution)}
    >
      {pendingId === institution.id ? (
        <Spinner size="small" />
      ) : (
        <>
          <InstitutionLogo institution={institution} size={32} />
          <Text.CaptionRegular weight="medium" align="center" numberOfLines={2}>
            {institution.name}
          </Text.CaptionRegular>
        </>
      )}
    </Pressable>
  ));
}

const Heading = () => (
  <Text.Tracked mh={3} accessibilityRole="header">
    Frequently Linked
  </Text.Tracked>
);

export function InstitutionCarousel(props: Props) {
  const tiles = useTiles(props, 20, 96);
  return (
    <Box gap={1.5}>
      <Heading />
      <ScrollView
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        keyboardShouldPersistTaps="handled"
      >
        <Row ph={3} gap={1.5}>
          {tiles.map((tile) => (
            <Box key={tile.key} width={96}>
              {tile}
            </Box>
          ))}
        </Row>
      </ScrollView>
    </Box>
  );
}

export function InstitutionGrid(props: Props) {
  const tiles = useTiles(props, 9, 104);
  const rowStarts = [0, 3, 6].filter((start) => start < tiles.length);
  return (
    <Box gap={1.5}>
      <Heading />
      {rowStarts.map((start) => (
        <Row key={start} mh={3} gap={1.5}>
          {[0, 1, 2].map((column) => (
            <Box key={column} flex={1}>
              {tiles[start + column]}
            </Box>
          ))}
        </Row>
      ))}
    </Box>
  );
}
