import { handleLimited, type LimitName } from '../desktop/handle-limited';
import type { Shell } from '../desktop/shell';
import type { Answer, HandlerArguments, RequestChannel } from '../shared/channels';
import type { ProjectRepository } from './project-repository';

/** Registers handlers that count their requests first and then need the open library. */
export const handleWithRepository =
  (shell: Shell, getProjectRepo: () => ProjectRepository) =>
  <C extends RequestChannel>(
    channel: C,
    limit: LimitName,
    handler: (repository: ProjectRepository, ...args: HandlerArguments<C>) => Answer<C> | Promise<Answer<C>>,
  ): void =>
    handleLimited(shell, channel, { limit }, (_sender, ...args) => handler(getProjectRepo(), ...args));
