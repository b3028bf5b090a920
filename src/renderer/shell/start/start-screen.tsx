import clsx from 'clsx';
import { type CSSProperties, type ReactNode, useState } from 'react';

interface Floating {
  readonly particles: number;
  /** Lowest and highest opacity of a particle. */
  readonly opacity: readonly [number, number];
  readonly tint: string;
}

const looks = {
  splash: { particles: 15, opacity: [0.15, 0.4], tint: 'var(--color-accent)' },
  onboarding: { particles: 30, opacity: [0.2, 0.6], tint: 'var(--color-accent)' },
  recovery: { particles: 12, opacity: [0.1, 0.3], tint: 'var(--color-warn)' },
} as const satisfies Record<string, Floating>;

/** Where a blob floats and how strong it is: its place, width, seconds of one cycle and of delay. */
const blobs: readonly CSSProperties[] = [
  { left: '10%', top: '20%', width: 300, opacity: 0.2, animationDuration: '12s' },
  { right: '5%', bottom: '10%', width: 400, opacity: 0.15, animationDuration: '15s', animationDelay: '2s' },
  { left: '60%', top: '60%', width: 250, opacity: 0.1, animationDuration: '10s', animationDelay: '4s' },
];

const between = (low: number, high: number) => low + Math.random() * (high - low);

/** A particle keeps away from what is read: the nearer to the middle, the fainter. */
function particle([faintest, strongest]: readonly [number, number]): CSSProperties {
  const [x, y] = [between(0, 100), between(0, 100)];
  const fromMiddle = Math.min(1, Math.hypot(x - 50, y - 50) / 50);
  return {
    left: `${x}%`,
    top: `${y}%`,
    width: between(4, 10),
    opacity: between(faintest, strongest) * fromMiddle ** 2,
    animationDuration: `${between(6, 14)}s`,
    animationDelay: `${between(0, 5)}s`,
  };
}

type Look = keyof typeof looks;

/** Floats behind the content and lets the pointer through. */
function ParticlesBackground({ look }: { readonly look: Look }) {
  const { particles, opacity } = looks[look];
  const [styles] = useState(() => Array.from({ length: particles }, () => particle(opacity)));
  return (
    <div aria-hidden className="pointer-events-none absolute inset-0 overflow-hidden">
      {blobs.slice(0, look === 'onboarding' ? 3 : 2).map((style) => (
        <span key={style.width} className="floating floating-blob" style={style} />
      ))}
      {styles.map((style) => (
        <span key={`${style.left} ${style.top}`} className="floating" style={style} />
      ))}
    </div>
  );
}

interface StartScreenProps {
  readonly look: Look;
  /** Fades the screen out. */
  readonly leaving?: boolean;
  readonly className?: string;
  readonly children?: ReactNode;
}

/** What the user sees before there are pages: a quiet sheet over the whole window, with a strip that moves it. */
export function StartScreen({ look, leaving = false, className, children }: StartScreenProps) {
  return (
    <div
      className={clsx('start-screen', leaving && 'start-screen-leaving')}
      style={{ '--tint': looks[look].tint } as CSSProperties}
    >
      <ParticlesBackground look={look} />
      <div className="drag absolute inset-x-0 top-0 z-10 h-8" />
      <main className={clsx('relative min-h-full', className)}>{children}</main>
    </div>
  );
}

/** The mark in its rounded tile. */
export function LogoTile({ children }: { readonly children: ReactNode }) {
  return (
    <div className="relative grid size-20 place-items-center rounded-[22px] border border-line bg-sheet shadow-float">
      {children}
    </div>
  );
}
