import { narrationTagWords, pairedNarrationTags } from '../../shared/narration-tags';
import { detectContextType } from './prosody-analyzer';
import { type Emotion, emotionProviderTags, type SpeechProvider, speechProviderTags } from './speech-tags';

const contextWords = [
  ...['action', 'whisper', 'chapter-start', 'scene-break', 'climax', 'introspection', 'dialogue', 'dialogue-tense'],
  ...['description', 'tense', 'peaceful', 'mysterious', ...pairedNarrationTags],
];
const contextTag = new RegExp(`\\[(?:${contextWords.join('|')})\\]`, 'i');
const pauseTag = /^\[(?:long |short )?pause\]$/;
const anyTag = `\\[(?:${narrationTagWords.join('|')})\\]`;
const unmarkedParagraph = new RegExp(`\\n\\n(?!${anyTag})`, 'g');
const neighbours = new RegExp(`(${anyTag})\\s*(?=${anyTag})`, 'g');

/** Marks a chapter's text for reading aloud: its start, pauses between paragraphs, emotions and moods. Takes no word away. */
export function markNarration(text: string, provider: SpeechProvider): string {
  const paused = `[chapter-start] ${text.replace(/^(?:\s*\[(?:chapter-start|long pause|pause|scene-break)\])*\s*/, '')}`
    .replace(unmarkedParagraph, '\n\n[pause]\n\n')
    .replace(/(?:\[pause\]\s*){2,}/g, '[pause]\n\n')
    .replace(/\[long pause\]\s*\[pause\]/g, '[long pause]');
  return addContextTags(enrichDialogue(paused, provider))
    .replace(neighbours, '$1\n')
    .split('\n')
    .map((line) => line.trimEnd())
    .filter(Boolean)
    .join('\n');
}

/** Puts in front of each paragraph what it is to the narrator, unless it says so already or nothing stands out. */
function addContextTags(text: string): string {
  return text
    .split(/\n{2,}/)
    .map((paragraph) => {
      const trimmed = paragraph.trim();
      if (!trimmed || contextTag.test(trimmed) || pauseTag.test(trimmed)) return paragraph;
      const label = detectContextType(trimmed);
      return label === 'description' ? paragraph : `[${label}] ${trimmed}`;
    })
    .join('\n\n');
}

const speech: readonly (readonly [verb: string, emotion: Emotion])[] = [
  ['whispered', 'whisper'],
  ['shouted', 'angry'],
  ['exclaimed', 'excited'],
  ['asked\\s+(?:curiously|puzzled)', 'curious'],
  ['(?:said|spoke)\\s+softly', 'gentle'],
  ['(?:said|spoke)\\s+sadly', 'sad'],
  ['laughed', 'laughing'],
  ['(?:sobbed|cried)', 'crying'],
  ['(?:screamed|yelled)', 'scared'],
];

/** The word that tells a provider an emotion; undefined for one that could not be taken out of the text again. */
const emotionTagFor = (emotion: Emotion, provider: SpeechProvider) =>
  narrationTagWords.find((word) => word === emotionProviderTags[emotion][provider]);

/** Puts the speaker's emotion in front of quotations such as "Run!" she shouted. A text that has such tags stays as it is. */
export function enrichDialogue(text: string, provider: SpeechProvider): string {
  if (speechProviderTags[provider].some((word) => text.includes(`[${word}]`))) return text;
  return speech.reduce((marked, [verb, emotion]) => {
    const word = emotionTagFor(emotion, provider);
    const quotation = new RegExp(`"[^"]+"\\s*(?:,\\s*)?(?:she|he)\\s+${verb}`, 'gi');
    return word ? marked.replace(quotation, `[${word}]$&`) : marked;
  }, text);
}
