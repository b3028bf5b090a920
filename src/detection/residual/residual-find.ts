import type { PiiLabel } from '../../shared/pii';
import type { ResidualKind } from '../../shared/review';
import type { Range } from '../ranges';

/** What a finder thinks is personal data. The scan drops it when a part of it is taken already. */
export interface ResidualFind extends Range {
  readonly kind: ResidualKind;
  readonly label: PiiLabel;
  /** How sure it is. The scan rounds and clamps it to 0 to 1. */
  readonly score: number;
}
