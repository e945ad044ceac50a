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
  /** What single destinations need beside the event. */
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
  /** Changes an event on its way out, or drops it by answering null. */
  execute?: (event: PipelineEvent) => PipelineEvent | null;
}

export interface PipelineConfiguration {
  /** The endpoint paths follow: "/b" for events, "/projects/<key>/settings" for the settings. */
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
  /** Laid over the context that every later event carries. */
  updateContext: (context: PipelineContext) => void;
  /** Later events belong to somebody new. */
  forgetUser: () => void;
  flush: () => Promise<void>;
}

export interface EventPipeline {
  createClient: (configuration: PipelineConfiguration) => PipelineClient;
}
