import { type ComponentType, lazy } from 'react';
import { ErrorBoundary } from './error-boundary';

/**
 * A part of the window whose code is fetched when it is first drawn. Where that fails, "Try Again" fetches it anew: a
 * lazy component would remember the failure.
 */
export function fetched<Props extends object>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> {
  const fetch = () => lazy(async () => ({ default: (await load()) as ComponentType<object> }));
  let Part = fetch();
  // biome-ignore lint/correctness/noComponentHookFactories: each part calls this once, when its module loads
  const Current = (props: Props) => <Part {...props} />;
  const renew = () => {
    Part = fetch();
  };
  return (props) => (
    <ErrorBoundary onError={renew}>
      <Current {...props} />
    </ErrorBoundary>
  );
}
