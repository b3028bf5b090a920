import type { RedactionMode } from './pii';

/*
 * What an AI can be asked about a redacted document, in the order shown. The titles stand in the window's catalogues,
 * the prompts in the main process.
 */

/** The single prompts of each mode. An id names a prompt only together with its mode. */
export const promptPacks: Readonly<Record<RedactionMode, readonly string[]>> = {
  developer: ['explain-config', 'secret-scope', 'rotation-checklist'],
  secure: ['safe-summary', 'still-sensitive', 'plain-language'],
  legal: ['issue-spotting', 'deposition-prep', 'exposure-summary', 'missing-docs'],
  medical: ['plain-language', 'questions-for-doctor', 'second-read-checklist'],
};

interface PromptChainStep {
  readonly id: string;
  /** The angle from which the step reads the document. It names the step's output. */
  readonly lens: string;
}

export interface PromptChain {
  readonly id: string;
  readonly steps: readonly PromptChainStep[];
}

/** Prompts that build on each other's answers. */
export const promptChains: Readonly<Record<RedactionMode, readonly PromptChain[]>> = {
  developer: [],
  secure: [],
  legal: [
    {
      id: 'trial-prep',
      steps: [
        { id: 'issues', lens: 'issue-spotting' },
        { id: 'counter', lens: 'adversarial' },
        { id: 'questions', lens: 'deposition' },
      ],
    },
  ],
  medical: [
    {
      id: 'second-read',
      steps: [
        { id: 'plain', lens: 'plain-language' },
        { id: 'gaps', lens: 'missing-workup' },
        { id: 'questions', lens: 'questions-for-doctor' },
      ],
    },
  ],
};
