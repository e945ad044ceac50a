import { z } from 'zod';

/**
 * The types of actions that a cancellation script can report. Must include all types in
 * `service/domains/deviceAssisted/page/handlers.ts`, because the app ignores reports with other
 * types.
 */
const ACTION_TYPES = ['click', 'classify:selector', 'classify:url', 'goTo:url', 'wait'] as const;
export const LOGIN_STEP_STATUSES = ['failure', 'success', 'redirected', 'resetPassword'] as const;
export const CANCEL_STEP_STATUSES = [
  'failure',
  'success',
  'alreadyCancelled',
  'thirdPartyBilling',
  'freeAccount',
] as const;

const anyFields = z.record(z.string(), z.unknown());

const logMessageSchema = z.object({
  type: z.literal('logMessage'),
  message: z.string(),
  level: z.enum(['debug', 'info', 'warn', 'error']),
  meta: anyFields.optional(),
});

const logActionsPerformedMessageSchema = z.object({
  type: z.literal('logActionsPerformed'),
  actionsPerformed: z.array(
    z.object({ id: z.string(), type: z.enum(ACTION_TYPES), completedAt: z.string() }),
  ),
});

const stepResult = z.object({
  type: z.literal('stepResult'),
  data: anyFields.optional(),
  error: z
    .object({
      name: z.string(),
      message: z.string(),
      cause: z.string().optional(),
      stack: z.string(),
    })
    .optional(),
});

const deviceAssistedCancellationErrorMessageSchema = z.object({
  type: z.literal('deviceAssistedCancellationError'),
  error: z.string(),
});

export const deviceAssistedMessageSchema = z.union([
  logMessageSchema,
  logActionsPerformedMessageSchema,
  stepResult.extend({ step: z.literal('login'), status: z.enum(LOGIN_STEP_STATUSES) }),
  stepResult.extend({ step: z.literal('cancel'), status: z.enum(CANCEL_STEP_STATUSES) }),
  deviceAssistedCancellationErrorMessageSchema,
]);

const KNOWN_TYPES: string[] = deviceAssistedMessageSchema.options.map(
  ({ shape }) => shape.type.value,
);

/**
 * Matches messages of types that this version of the app does not know. Newer scripts may send
 * them, so the app does not log a warning.
 */
export const unknownMessageSchema = z.object({
  type: z.string().refine((type) => !KNOWN_TYPES.includes(type)),
});

type Message = z.infer<typeof deviceAssistedMessageSchema>;
export type MessageOf<Type extends Message['type']> = Extract<Message, { type: Type }>;
export type Action = MessageOf<'logActionsPerformed'>['actionsPerformed'][number];
