import { isFinished, type Stack, type StackRules, type Stacks } from '../../../../kits/stackSort/model';
import { isStuck } from '../../../../kits/stackSort/solve';
import { TimedStacks } from '../../../../kits/timedStacks/TimedStacks';

/** The open holders, as the rules see them. */
export interface Holders extends Pick<StackRules, 'capacity' | 'sizes' | 'hasPlaces' | 'isWholeRun'> {
  readonly stacks: Stacks;
}

/** A stage of holders of which a key opens more. It tells when no move leads on any more. */
export abstract class HolderStage<Step> extends TimedStacks<Step> {
  protected abstract get open(): Holders;
  /** What that key is called, as long as there is a closed holder. */
  protected abstract get spareKey(): string | undefined;

  protected override rest(): void {
    super.rest();
    this.tellIfStuck();
  }
  protected override deadEnd(): string | undefined {
    if (!this.isAtRest) return undefined;
    const { stacks, ...rules } = this.open;
    const isClosed = (stack: Stack) => isFinished(stack, rules.capacity);
    if (!isStuck({ ...rules, isClosed, isWon: () => false }, stacks)) return undefined;
    return `再挪也没用了，${this.spareKey ?? (this.stepQueue.length ? '撤回几步' : '重来')}吧`;
  }
}
