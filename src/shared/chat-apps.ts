interface ChatAppRecord {
  readonly name: string;
  /** What its button says, which is narrow. */
  readonly button: string;
  /** What the button tells of itself: a key of the window's catalogues. */
  readonly hint: string;
  /** Where a new chat begins. */
  readonly base: string;
  /** How many characters a prompt in its link may have. */
  readonly longestPrompt: number;
}

/** The apps that a question can be opened in, by the id that saved texts know them by. */
export const chatApps = {
  'claude-desktop': {
    name: 'Claude',
    button: 'Claude',
    hint: 'review.packs.openClaudeDesktop',
    base: 'claude://claude.ai/new',
    longestPrompt: 13_000,
  },
  chatgpt: {
    name: 'ChatGPT',
    button: 'GPT',
    hint: 'review.packs.openChatGPT',
    base: 'https://chatgpt.com/',
    longestPrompt: 8000,
  },
} as const satisfies Record<string, ChatAppRecord>;

export type ChatApp = keyof typeof chatApps;
export const chatAppIds = Object.keys(chatApps) as readonly ChatApp[];

export const isChatApp = (id: unknown): id is ChatApp => typeof id === 'string' && Object.hasOwn(chatApps, id);
