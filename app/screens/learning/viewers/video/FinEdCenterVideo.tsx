/*
 * Lays out the video viewer: a title bar, the player, and controls or panels that depend on the
 * playback status. The state and the actions come from `useVideoPlayback`, which also supplies the
 * player's props, so this component keeps nothing but whether the settings are open.
 */
import { useState } from 'react';
import { Box, Row, SafeAreaBox, Spinner, Text } from '~/component-library';
import type { VideoItem } from '~/components/learning/FinEdItem';
import { getStaticUrl } from '~/config/getStaticUrl';
import { Video } from '~/platform/videoPlayer/videoPlayer';
import type { ViewerProps } from '../useViewing';
import { SeekBar } from './SeekBar';
import { useVideoPlayback } from './useVideoPlayback';
import { VideoIconButton } from './VideoIconButton';
import { FinEdCenterVideoComplete, FinEdCenterVideoSettings, VideoFailed } from './videoPanels';

/**
 * Has no entry for the status `failed`. The controls are replaced by the retry panel in that case,
 * so the lookup below is never made with it.
 */
const PLAY_BUTTONS = {
  playing: { iconName: 'pause', accessibilityLabel: 'Pause' },
  paused: { iconName: 'play', accessibilityLabel: 'Play' },
  ended: { iconName: 'replay', accessibilityLabel: 'Play again' },
} as const;

export function FinEdCenterVideo(props: ViewerProps<VideoItem>) {
  const { item, entryPoint, close } = props;
  // `video` holds the props for the player, and `act` collects what remains, such as `togglePlay`,
  // `seek` and `retry`.
  const { status, seconds, duration, attempt, isLoading, video, ...act } = useVideoPlayback(props);
  const [showsSettings, setShowsSettings] = useState(false);

  // The player is keyed by `attempt`, so a new attempt mounts a fresh player instead of reusing
  // the one that failed. When the video has ended, the closing panel appears but the controls
  // stay, which lets the user rewind or play again.
  return (
    <SafeAreaBox flex={1} backgroundColor="qz-color-surface-alwaysDark">
      <Row p={1} gap={1} alignItems="center">
        <VideoIconButton
          iconName="close"
          size={24}
          accessibilityLabel="Close Video"
          onPress={close}
        />
        <Text.LabelRegular
          flex={1}
          align="center"
          numberOfLines={1}
          color="qz-color-text-alwaysLight"
          accessibilityRole="header"
        >
          {item.title}
        </Text.LabelRegular>
        <VideoIconButton
          iconName="settingsGear"
          size={24}
          accessibilityLabel="Video Settings"
          onPress={() => setShowsSettings(!showsSettings)}
        />
      </Row>
      {showsSettings && <FinEdCenterVideoSettings content={item} entryPoint={entryPoint} />}
      <Box flex={1} mb={1} alignItems="center" justifyContent="center">
        <Video
          key={attempt}
          uri={getStaticUrl(item.content.src)}
          title={`Video: ${item.title}`}
          {...video}
        />
        {isLoading && <Spinner variant="primaryOnDark" size="large" />}
      </Box>
      {status === 'ended' && (
        <FinEdCenterVideoComplete content={item} entryPoint={entryPoint} onRequestClose={close} />
      )}
      {status === 'failed' ? (
        <VideoFailed onRetry={act.retry} />
      ) : (
        <Row ph={1} pb={2} gap={1} alignItems="center">
          <VideoIconButton {...PLAY_BUTTONS[status]} size={28} onPress={act.togglePlay} />
          <Box flex={1}>
            <SeekBar seconds={seconds} duration={duration} onSeek={act.seek} />
          </Box>
          <VideoIconButton
            iconName={video.isMuted ? 'volumeOff' : 'volumeUp'}
            size={24}
            accessibilityLabel={video.isMuted ? 'Unmute' : 'Mute'}
            onPress={act.toggleMute}
          />
        </Row>
      )}
    </SafeAreaBox>
  );
}
