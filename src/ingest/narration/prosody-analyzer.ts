/*
 * Judges a paragraph by patterns and keyword counts alone. analyzeText gathers three independent
 * views of it: its layout, its sentences, and its scene and mood. detectContextType reduces
 * layout, scene and mood to the single label that stands out most, while the full analysis is the
 * input from which deriveProsodyParams works. No state is kept between calls.
 */
import type { NarrationTagWord } from '../../shared/narration-tags';
import {
  ACTION_KEYWORDS,
  INTROSPECTION_KEYWORDS,
  MYSTERIOUS_KEYWORDS,
  PEACEFUL_KEYWORDS,
  TENSE_KEYWORDS,
} from './prosody-keywords';

export interface ProsodyAnalysis {
  readonly layout: {
    readonly isChapterStart: boolean;
    readonly isSceneBreak: boolean;
    readonly fontSize: 'normal' | 'large' | 'small';
    readonly isItalic: boolean;
    readonly isBlockQuote: boolean;
  };
  readonly textual: {
    readonly sentenceType: 'statement' | 'question' | 'exclamation';
    readonly pacing: 'normal' | 'fast' | 'slow';
    /** 0 to 1. */
    readonly intensity: number;
  };
  readonly narrative: {
    readonly sceneType: 'description' | 'dialogue' | 'action' | 'introspection';
    readonly mood: 'neutral' | 'tense' | 'peaceful' | 'mysterious';
  };
}

/** A context tag of the narration markup. */
type ContextLabel = Extract<
  NarrationTagWord,
  | 'action'
  | 'whisper'
  | 'chapter-start'
  | 'scene-break'
  | 'introspection'
  | 'dialogue'
  | 'dialogue-tense'
  | 'description'
  | 'tense'
  | 'peaceful'
  | 'mysterious'
>;

/** What a paragraph is to a narrator: "description" when nothing stands out. */
export function detectContextType(paragraph: string): ContextLabel {
  // The order of the checks below is the precedence: layout, whispering, scene, then mood. A
  // whispered line in quotation marks is therefore "whisper" and not "dialogue".
  const { layout, narrative } = analyzeText(paragraph);
  const { sceneType, mood } = narrative;
  if (layout.isChapterStart) return 'chapter-start';
  if (layout.isSceneBreak) return 'scene-break';
  if (/whisper|murmur|quietly|softly/i.test(paragraph)) return 'whisper';
  if (sceneType === 'dialogue') return mood === 'tense' ? 'dialogue-tense' : 'dialogue';
  // The names of scenes and moods double as labels, so they can be returned as they are. A new
  // scene or mood must also be a ContextLabel.
  if (sceneType !== 'description') return sceneType;
  return mood === 'neutral' ? 'description' : mood;
}

export const analyzeText = (text: string): ProsodyAnalysis => ({
  layout: analyzeLayout(text),
  textual: analyzeTextual(text),
  narrative: analyzeNarrative(text),
});

/**
 * Takes the text untrimmed, since four white-space characters at its start mark a block quote. The
 * other checks use the trimmed text.
 */
function analyzeLayout(text: string): ProsodyAnalysis['layout'] {
  const trimmed = text.trim();
  return {
    isChapterStart: /^(?:chapter|part|book|prologue|epilogue)\s|^#{1,2}\s/i.test(trimmed),
    isSceneBreak: /^(?:\*{3,}|-{3,}|_{3,}|\*\s*\*\s*\*)$/.test(trimmed),
    fontSize: /^#\s/.test(trimmed) ? 'large' : /^#{3,}\s/.test(trimmed) ? 'small' : 'normal',
    isItalic: /^(?:\*[^*]+\*|_[^_]+_)$/.test(trimmed),
    isBlockQuote: trimmed.startsWith('>') || /^\s{4}/.test(text),
  };
}

function analyzeTextual(text: string): ProsodyAnalysis['textual'] {
  const trimmed = text.trim();
  // A last stretch without an end mark is left out, so it doesn't distort the mean length. If no
  // sentence is complete, the length of the whole text is used instead.
  const sentences = text.match(/[^.!?]+(?:[.!?]+|$)/g)?.filter((sentence) => /[.!?]$/.test(sentence)) ?? [];
  const meanLength = sentences.length ? sentences.join('').length / sentences.length : text.length;
  // Capitals count from two letters on, so "I" and "A" add nothing. The sum can exceed 1, as with
  // six exclamation marks (1.2), and is capped below.
  const intensity =
    0.2 * count(text, /!/g) + 0.15 * count(text, /\b[A-Z]{2,}\b/g) + 0.1 * countKeywords(text, ACTION_KEYWORDS);
  // Only the last character decides the sentence type. Mean lengths of exactly 40 and 100 are
  // still normal.
  return {
    sentenceType: trimmed.endsWith('?') ? 'question' : trimmed.endsWith('!') ? 'exclamation' : 'statement',
    pacing: meanLength < 40 ? 'fast' : meanLength > 100 ? 'slow' : 'normal',
    intensity: Math.min(1, intensity),
  };
}

function analyzeNarrative(text: string): ProsodyAnalysis['narrative'] {
  const tense = countKeywords(text, TENSE_KEYWORDS);
  const peaceful = countKeywords(text, PEACEFUL_KEYWORDS);
  const mysterious = countKeywords(text, MYSTERIOUS_KEYWORDS);
  // A mood needs at least two keywords. On a tie tense wins over peaceful, and peaceful over
  // mysterious: two tense and two peaceful words give "tense".
  const most = Math.max(tense, peaceful, mysterious);
  return {
    sceneType: sceneTypeOf(text),
    mood: most < 2 ? 'neutral' : most === tense ? 'tense' : most === peaceful ? 'peaceful' : 'mysterious',
  };
}

function sceneTypeOf(text: string): ProsodyAnalysis['narrative']['sceneType'] {
  // Dialogue is tested first, so a quotation full of action words stays dialogue: in '"They ran,
  // jumped and fled," he said.' 28 of 37 characters are quoted, about 0.76.
  if (dialogueRatio(text) > 0.4) return 'dialogue';
  if (countKeywords(text, ACTION_KEYWORDS) > 2) return 'action';
  if (countKeywords(text, INTROSPECTION_KEYWORDS) > 2) return 'introspection';
  return 'description';
}

/**
 * The pattern needs the g flag; without it match returns the first hit with its groups, and the
 * length would not be a count.
 */
const count = (text: string, pattern: RegExp): number => text.match(pattern)?.length ?? 0;

/** How often words of the list stand in the text, in any letter case. */
const countKeywords = (text: string, words: readonly string[]): number =>
  count(text, new RegExp(`\\b(?:${words.join('|')})\\b`, 'gi'));

/** The share of a text that stands in quotation marks. */
function dialogueRatio(text: string): number {
  const quoted = text.match(/"[^"]*"|['"][^'"]*['"]/g)?.join('').length ?? 0;
  // An empty text would otherwise give 0 / 0, which is NaN.
  return text ? quoted / text.length : 0;
}
