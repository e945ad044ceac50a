export type PipelineProperties = Record<string, unknown>;

export interface PipelineEvent {
  type: 'track' | 'screen' | 'identify';
  event?: string;
  name?: string;
  userId?: string;
  anonymousId: string;
  messageId: string;
  timestamp: string;
  properties?: PipelineProperties;
  traits?: PipelineProperties;
  context: PipelineContext;
  /** Additional data for individual services to which the event is forwarded. */
  integrations?: Record<string, unknown>;
}

export interface PipelineContext {
  app?: { name: string; version: string; build: string };
  device?: {
    id?: string;
    manufacturer?: string;
    model?: string;
    type?: string;
    advertisingId?: string;
    adTrackingEnabled?: boolean;
  };
  network?: { carrier?: string };
  os?: { name: string; version: string };
  [key: string]: unknown;
}

export interface PipelinePlugin {
  key: string;
  /** Called once, when the plugin is added. */
  configure?: (client: PipelineClient) => void;
  /** Changes an event before it is sent, or returns null to drop it. */
  execute?: (event: PipelineEvent) => PipelineEvent | null;
}

export interface PipelineConfiguration {
  /** The base address for events. The client appends "/b" to it. */
  eventProxy: string;
  settingsProxy: string;
  writeKey: string;
  debug: boolean;
  trackAppLifecycleEvents: boolean;
  collectDeviceId: boolean;
  defaultIntegrations: Record<string, boolean>;
  errorHandler: (error: unknown) => void;
}

export interface PipelineClient {
  readonly isReady: { value: boolean; onChange(listener: (isReady: boolean) => void): () => void };
  add: (plugin: PipelinePlugin) => void;
  track: (name: string, properties?: PipelineProperties) => void;
  screen: (name: string, properties?: PipelineProperties) => void;
  identify: (userId: string, traits?: PipelineProperties) => void;
  setUserTraits: (userId: string, traits: PipelineProperties) => void;
  getUserInfo: () => { anonymousId: string | null; userId: string | null };
  /** Merges these values into the context of all later events. */
  updateContext: (context: PipelineContext) => void;
  /** Assigns all later events to a new anonymous user. */
  forgetUser: () => void;
  flush: () => Promise<void>;
}

export interface EventPipeline {
  createClient: (configuration: PipelineConfiguration) => PipelineClient;
}
