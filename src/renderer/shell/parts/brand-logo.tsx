/** The mark: a page on which one line is blacked out. Drawn in the colour of the text around it. */
export function BrandLogo({ size }: { readonly size: number }) {
  return (
    <svg aria-hidden="true" width={size} height={size} viewBox="0 0 256 256">
      <path
        d="M72 28h72l56 56v124a20 20 0 0 1-20 20H76a20 20 0 0 1-20-20V44a16 16 0 0 1 16-16Z"
        fill="none"
        stroke="currentColor"
        strokeWidth="16"
        strokeLinejoin="round"
      />
      <g fill="currentColor">
        <rect x="84" y="92" width="36" height="14" rx="7" />
        <rect x="84" y="124" width="88" height="30" rx="8" />
        <rect x="84" y="172" width="58" height="14" rx="7" />
      </g>
    </svg>
  );
}
