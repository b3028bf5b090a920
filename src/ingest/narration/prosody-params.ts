/*
 * Turns the analysis of a paragraph into numbers for a voice. Presets are laid over the defaults,
 * first the one for the layout and then the one for the scene, and a later preset replaces only
 * the fields it names. Mood, sentence type, pacing and intensity then adjust the result one after
 * another, so their order matters. The pause comes from the layout alone, as no scene preset sets
 * it.
 */
import type { NarrationTagWord } from '../../shared/narration-tags';
import type { ProsodyAnalysis } from './prosody-analyzer';

/** How a voice reads a paragraph. */
interface ProsodyParams {
  readonly pitchShift: number;
  readonly pitchVariation: number;
  /**
   * Stays between 0.85 and 1.15 in what deriveProsodyParams returns.
   */
  readonly speedMultiplier: number;
  readonly pauseMultiplier: number;
  readonly emotionIntensity: number;
}

const DEFAULT_PROSODY: ProsodyParams = {
  pitchShift: 0,
  pitchVariation: 0.5,
  speedMultiplier: 1,
  pauseMultiplier: 1,
  emotionIntensity: 0.5,
};

/**
 * satisfies checks the keys against the tag words but keeps the exact type of each preset, so a
 * lookup by scene type is known to exist.
 */
const CONTEXT_PROSODY_PRESETS = {
  action: { speedMultiplier: 1.1, pitchVariation: 0.8, emotionIntensity: 0.9 },
  whisper: { speedMultiplier: 0.9, pitchShift: -0.3, pitchVariation: 0.3, emotionIntensity: 0.5 },
  'chapter-start': { speedMultiplier: 0.95, pitchVariation: 0.4, pauseMultiplier: 1.5 },
  'scene-break': { speedMultiplier: 0.95, pauseMultiplier: 1.3 },
  climax: { speedMultiplier: 1.05, pitchVariation: 1, emotionIntensity: 1 },
  introspection: { speedMultiplier: 0.9, pitchVariation: 0.3, emotionIntensity: 0.6 },
  dialogue: { pitchVariation: 0.6, emotionIntensity: 0.7 },
  'dialogue-tense': { speedMultiplier: 1.05, pitchVariation: 0.7, emotionIntensity: 0.8 },
  description: { speedMultiplier: 0.95, pitchVariation: 0.4, emotionIntensity: 0.5 },
  tense: { speedMultiplier: 1, pitchVariation: 0.6, emotionIntensity: 0.8 },
  peaceful: { speedMultiplier: 0.9, pitchVariation: 0.3, emotionIntensity: 0.4 },
  mysterious: { speedMultiplier: 0.95, pitchShift: -0.1, pitchVariation: 0.5, emotionIntensity: 0.6 },
} satisfies Partial<Record<NarrationTagWord, Partial<ProsodyParams>>>;

/** The way to read a paragraph, from its layout, scene, mood and sentences, in this order. */
export function deriveProsodyParams({ layout, textual, narrative }: ProsodyAnalysis): ProsodyParams {
  // Without a type annotation, since the fields of ProsodyParams are readonly and the steps below
  // assign to them. A chapter start with dialogue keeps speed 0.95 and pause 1.5 but takes its
  // pitch variation, 0.6, from the dialogue.
  const params = {
    ...DEFAULT_PROSODY,
    ...(layout.isChapterStart
      ? CONTEXT_PROSODY_PRESETS['chapter-start']
      : layout.isSceneBreak && CONTEXT_PROSODY_PRESETS['scene-break']),
    ...CONTEXT_PROSODY_PRESETS[narrative.sceneType],
  };
  if (narrative.mood === 'tense') {
    // Lower limits: a description rises from 0.5 to 0.7, while an action scene keeps its 0.9.
    params.emotionIntensity = Math.max(0.7, params.emotionIntensity);
    params.speedMultiplier = Math.max(1, params.speedMultiplier);
  } else if (narrative.mood === 'peaceful') {
    // Upper limits: dialogue falls from 0.7 to 0.5, and its speed from 1 to 0.95.
    params.emotionIntensity = Math.min(0.5, params.emotionIntensity);
    params.speedMultiplier = Math.min(0.95, params.speedMultiplier);
  } else if (narrative.mood === 'mysterious') {
    // Set outright, whatever the scene gave: the 0.8 of an action scene becomes 0.5.
    params.pitchVariation = 0.5;
    params.pitchShift = -0.1;
  }
  if (textual.sentenceType === 'exclamation') params.emotionIntensity = Math.min(1, params.emotionIntensity + 0.2);
  // Adds to what the mood has set, so a mysterious question ends at 0.
  if (textual.sentenceType === 'question') params.pitchShift = Math.min(0.2, params.pitchShift + 0.1);
  // An action scene at 1.1 just reaches the limit of 1.15; likewise slow introspection goes from
  // 0.9 to 0.85 below.
  if (textual.pacing === 'fast') params.speedMultiplier = Math.min(1.15, params.speedMultiplier + 0.05);
  if (textual.pacing === 'slow') params.speedMultiplier = Math.max(0.85, params.speedMultiplier - 0.05);
  // Adds at most 0.3. Dialogue that ends in its only exclamation mark, with nothing else to raise
  // the intensity, goes from 0.7 to 0.9 and then by 0.3 × 0.2 to 0.96.
  params.emotionIntensity = Math.min(1, params.emotionIntensity + 0.3 * textual.intensity);
  return params;
}
