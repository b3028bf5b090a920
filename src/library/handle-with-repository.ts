import type { Shell } from '../desktop/shell';
import type { Answer, HandlerArguments, RequestChannel } from '../shared/channels';
import { assertRateLimit, rateLimits } from '../shared/rate-limits';
import type { ProjectRepository } from './project-repository';

/** Registers handlers that count their requests first and then need the open library. */
export const handleWithRepository =
  (shell: Shell, getProjectRepo: () => ProjectRepository) =>
  <C extends RequestChannel>(
    channel: C,
    limit: keyof typeof rateLimits,
    handler: (repository: ProjectRepository, ...args: HandlerArguments<C>) => Answer<C> | Promise<Answer<C>>,
  ): void =>
    shell.handle(channel, (_sender, ...args) => {
      assertRateLimit(channel, rateLimits[limit]);
      return handler(getProjectRepo(), ...args);
    });
