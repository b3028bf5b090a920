/*
 * Holds the fixed wording that `build-ai-prompt.ts` sets around a redacted document. A single
 * prompt is found by redaction mode and prompt id, a chain step by chain id and step id, and
 * either takes the disclaimer of its group where there is one. `buildPromptText` then adds the
 * request to answer in the document's language, the rules for placeholders, the earlier answers
 * and the document, so the texts here name no language. A name in square brackets has to equal the
 * lens that the catalogue gives to an earlier step, or it points at nothing. Rewording a text also
 * changes the `promptVersion` hashed from it.
 */
import type { RedactionMode } from '../../shared/pii';

/*
 * What an AI is asked about a redacted document. It sees nothing but the prompt, so each text holds one task with all its
 * limits, leaves no reason to guess what is hidden, and allows "nothing found". At most 550 characters: a prompt and its
 * document have to fit into a link. `shared/prompt-catalogue.ts` has the order of the prompts.
 */

interface PromptTexts {
  /** Stands at the head of each prompt. */
  readonly disclaimer?: string;
  /** By the id of the prompt, or of the chain's step. */
  readonly prompts: Readonly<Record<string, string>>;
}

/**
 * Used twice: as `issue-spotting` of the legal pack and as the first step of the `trial-prep`
 * chain, so an edit changes both. In the chain, the answer comes back under [issue-spotting], and
 * the next step takes its issues one by one in their order. That is why it has to stay a short,
 * ranked list of issues and not become an essay. Asking for roles instead of names matters there
 * too: an earlier answer that repeats a masked value stops the next step with
 * `MASKED_VALUE_IN_PRIOR_OUTPUT`, unless the request acknowledges such values.
 */
const legalIssues =
  'As a drafting aid for a lawyer, list the legal issues that this document raises: at most seven, the most serious first. For each, quote the passage that it rests on, and name the possible claims and the defences available against them. Call the parties by their role, such as "the tenant". Do not predict who will win. Where something depends on facts or a law that the document does not show, say so. If it raises no issues, say so.';

/**
 * Used twice: as `plain-language` of the medical pack and as the first step of the `second-read`
 * chain, whose later steps read the answer under [plain-language]. The last sentence limits the
 * ban before it: without it, a model told not to diagnose could leave out a diagnosis that the
 * document itself states. Values are compared only with the document's own range, because a range
 * that the model remembers may not fit the laboratory or the patient. The two uses have different
 * disclaimers, so their `promptVersion` differs although the task is the same.
 */
const medicalExplanation =
  'Explain this medical document in plain language to a patient without medical background: what it is about, what it says, and what its terms mean. Compare a value only with the range that the document gives. Call people by their role, such as "the patient". Do not diagnose, and do not recommend any treatment. A diagnosis or treatment that the document itself names is explained as what the document says.';

/**
 * The type demands an entry for each redaction mode, but the prompt ids are plain strings, so the
 * compiler does not notice a missing or misspelt one. `findPackItem` checks an id against
 * `promptPacks` only and then reads its text with `!`: an id listed there without a text here
 * would give a prompt that begins its task with "undefined". A text whose id is not listed there
 * cannot be asked for, as it ends in `UNKNOWN_ITEM`. The same id may stand under two modes with
 * different texts, as `plain-language` does; `promptRef` keeps them apart as
 * `secure/plain-language` and `medical/plain-language`.
 */
export const packTexts: Readonly<Record<RedactionMode, PromptTexts>> = {
  developer: {
    prompts: {
      'explain-config':
        'Explain in plain language what this configuration or code does. Then list at most seven points that are surprising, insecure or probably misconfigured, the most serious first. Quote the line of each and say what could go wrong. Where a placeholder stands, the original has a real value. If nothing stands out, say so.',
      'secret-scope':
        'List the passwords, keys and other credentials that this document contains or refers to: at most ten, the one whose leak would do most harm first. Quote the line of each, and say what access it probably grants and what harm its leak could do. Their values are hidden: judge them by the names and settings around them, and invent none. Where that is not enough to judge, say so. If there are no credentials, say so.',
      'rotation-checklist':
        'Write an ordered checklist for replacing the passwords, keys and other credentials that this document contains or refers to, without downtime. Take at most ten, the one whose leak would do most harm first. Quote the line of each, say where such a credential is usually stored and used, and give the concrete steps, up to switching off the old one. Their values are hidden: invent none. If there are no credentials, say so.',
    },
  },
  secure: {
    prompts: {
      'safe-summary':
        'Summarise this document in at most ten sentences that identify nobody. Refer to people and organisations only by their role, such as "the tenant" or "the bank", and to those without a role as "a person" or "a company". Leave out all names, contact details and identifying numbers, and do not guess them. Use no placeholders either.',
      'still-sensitive':
        'Personal data in this document was replaced by placeholders. Point out what is left that could still identify a person or an organisation, or is sensitive for another reason. List at most ten passages, the most revealing first. Quote each and say in one sentence what it gives away, without guessing who is meant. The placeholders themselves give nothing away. If nothing is left, say so.',
      'plain-language':
        'Explain this document in clear, plain language to somebody who is no expert: what it is, what it says, and what has to be done, if anything, by whom and by when. Explain technical terms in a few words. Call people and organisations by their role, such as "the tenant" or "the bank". Add nothing that the document does not say.',
    },
  },
  legal: {
    disclaimer:
      'This is an AI drafting aid for a legal professional, not legal advice and not a prediction of outcome. Verify everything against the source documents.',
    prompts: {
      'issue-spotting': legalIssues,
      'deposition-prep':
        'Draft questions for a deposition or cross-examination that probe the key factual assertions of this document and its inconsistencies. Write at most twelve, the most important first. With each, quote the passage that it tests, and say by role who should be asked, such as "the tenant". Ask about one fact at a time, and assume none that the document does not state. If you find no inconsistencies, say so.',
      'exposure-summary':
        'Summarise the obligations, liabilities and risks that follow from this document: at most seven, the most serious first. For each, quote the passage, say by role whom it burdens, such as "the tenant", and give the strongest counterargument. Write an analysis, not a verdict. Where something depends on facts or a law that the document does not show, say so. If nothing follows from it, say so.',
      'missing-docs':
        'List the supporting documents and other evidence that this document refers to or relies on, that appear to be missing and would usually be needed: at most ten, the most important first. For each, quote the passage that points to it and say what it would show. You see this text only, so they may exist elsewhere. If nothing appears to be missing, say so.',
    },
  },
  medical: {
    disclaimer:
      'This is patient-education support, not medical advice or a diagnosis. Always consult a qualified clinician.',
    prompts: {
      'plain-language': medicalExplanation,
      'questions-for-doctor':
        'Write questions that the patient could ask the doctor about this document: at most ten, the most important first. With each, quote the passage that it is about. Use the words of a patient. Write questions only, no conclusions and no diagnoses, and hide none in a question. If the document leaves nothing to ask, say so.',
      'second-read-checklist':
        'For patient education only, list the kinds of follow-up tests or examinations that are commonly considered for the topics of this document: at most eight, the most important first. For each, quote the passage that it belongs to, and say in plain words what it shows in general. Do not diagnose, and do not say that the patient needs any of them. If there are none, say so. End by saying that only the clinician can decide.',
    },
  },
};

/** By the id of the chain. The answers of earlier steps stand below the text, each under its lens in square brackets. */
export const chainTexts: Readonly<Record<string, PromptTexts>> = {
  'trial-prep': {
    disclaimer:
      'AI drafting aid for a legal professional, not legal advice and not a prediction of outcome. Verify against source documents.',
    prompts: {
      issues: legalIssues,
      counter:
        'Take the issues under [issue-spotting] one by one, in their order. For each, give the strongest counterargument, and name the evidence that would be needed for it. Quote the passage of the document that it rests on, or say that there is none. Call the parties by their role, such as "the tenant". Do not predict who will win. Where an issue has no serious counterargument, say so.',
      questions:
        'Turn the issues under [issue-spotting] and the counterarguments under [adversarial] into questions for a deposition. Write at most twelve, those that probe the weakest points first. With each, quote the passage of the document that it tests, and say by role who should be asked, such as "the tenant". Ask about one fact at a time, and assume none that the document does not state. If there is no weak point, say so.',
    },
  },
  'second-read': {
    disclaimer:
      'Patient-education support only — not medical advice or a diagnosis. Only your clinician can decide. Always consult them.',
    prompts: {
      plain: medicalExplanation,
      gaps: 'For patient education only, list the kinds of follow-up tests or examinations that are commonly considered for the topics under [plain-language]: at most eight, the most important first. For each, quote the passage of the document that it belongs to, and say in plain words what it shows in general. Do not diagnose, and do not say that the patient needs any of them. If there are none, say so.',
      questions:
        'Turn what stands under [plain-language] and [missing-workup] into clear questions for the doctor: at most ten, the most important first. With each, quote the passage of the document that it is about. Use the words of a patient. Write questions only, no conclusions and no diagnoses, and hide none in a question. If nothing is left to ask, say so.',
    },
  },
};
