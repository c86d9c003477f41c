/*
 * Dresses a machine in the skin of its liquid, plays its sounds and passes arriving liquid on to
 * the animal inside. `init` hands over the port, without which `machineParticle` does nothing.
 * `createLiquid` starts the fill sound, runs the filling motion where there is one, and ends in
 * `PLCAnimalMgr`. The handles of both sounds are kept so that `onDisable` can stop them.
 */
import { PlaySoundMgr } from '../../../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../../../core/services/SoundMgr';
import { Component, Figure } from '../../../../../engine';
import type { FlowMachine, FlowPort } from '../flow/FlowPort';
import { PLCUtil } from '../flow/PLCUtil';
import { LiquidType, MachineType } from '../PLCDef';
import { PLCAnimal } from './PLCAnimal';
import { PLCAnimalMgr } from './PLCAnimalMgr';

const nameOf = (liquid: LiquidType) => PLCUtil.convertLiquidTypeToSpineName(liquid) ?? '';

/** A source, a converter, or the container in which an animal waits. */
export class PLCMachine extends Component implements FlowMachine {
  liquidType = LiquidType.None;
  type = MachineType.Out;
  isAvailable = true;
  private port?: FlowPort;
  private sourceSound?: number;
  private fillSound?: number;

  override onLoad(): void {
    this.setMachineSkin(this.liquidType);
  }
  override onDisable(): void {
    this.stopSound();
    if (this.fillSound !== undefined) SoundMgr.stopSound(this.fillSound);
  }

  init(port: FlowPort): void {
    this.port = port;
    this.isAvailable = true;
  }

  playSound(): void {
    // Without this a second call would overwrite the handle, and the first sound could no longer
    // be stopped.
    this.stopSound();
    this.sourceSound = PlaySoundMgr.playSound(nameOf(this.liquidType), true);
  }
  stopSound(): void {
    if (this.sourceSound !== undefined) SoundMgr.stopSound(this.sourceSound);
    this.sourceSound = undefined;
  }

  machineParticle(liquid: LiquidType): void {
    this.port?.startMachineParticle(liquid);
  }

  setMachineSkin(kind: LiquidType): void {
    const main = this.node.first(Figure);
    if (main) main.skin = nameOf(kind);
  }

  /** Fills the container; then its animal is judged. */
  createLiquid(liquid: LiquidType): void {
    // The animal is looked up only when the filling is over; a machine without one is filled and
    // nothing is judged.
    const judge = () => {
      const animal = this.node.first(PLCAnimal);
      if (animal) PLCAnimalMgr.setFishState(animal, liquid);
    };
    this.fillSound = PlaySoundMgr.playSound(`${nameOf(liquid)}_1`);
    // Only a container with a `bing` child that has a figure shows the filling; for the others the
    // verdict falls at once.
    const ice = this.type === MachineType.Container ? this.node.child('bing')?.get(Figure) : undefined;
    if (!ice) {
      judge();
      return;
    }
    const main = this.node.first(Figure)!;
    const isIce = liquid === LiquidType.bin;
    // Ice has a figure of its own, so one of the two is shown and the other hidden, and only the
    // main one changes its skin.
    ice.node.active = isIce;
    main.node.active = !isIce;
    if (!isIce) this.setMachineSkin(liquid);
    const filling = isIce ? ice : main;
    filling.play('zhushui').onEnd = () => {
      filling.play('daiji', true);
      judge();
    };
  }
}
