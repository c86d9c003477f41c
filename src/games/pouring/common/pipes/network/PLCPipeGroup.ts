import { App } from '../../../../../core/app/App';
import { EventDef } from '../../../../../core/app/EventDef';
import { Component, type Node } from '../../../../../engine';
import { FlowGroup } from '../flow/FlowGroup';
import type { PLCPipeLine } from '../flow/PLCPipeLine';
import { PLCPortConnectionMgr } from '../flow/PLCPortConnectionMgr';
import { PipeGroupType } from '../PLCDef';
import { PLCPipelinePort } from './PLCPipelinePort';

/** One network of pipes in a level; it enters the flow once the level's resources are in. */
export class PLCPipeGroup extends Component {
  static readonly allGroup = new Map<number, PLCPipeGroup>();
  groupId = PipeGroupType.Group1;
  /** A port's id is its place in this list. */
  portNodes: readonly Node[] = [];
  allLine: readonly PLCPipeLine[] = [];
  allPort: (PLCPipelinePort | undefined)[] = [];

  static getGroup(id: number): PLCPipeGroup | undefined {
    return PLCPipeGroup.allGroup.get(id);
  }

  override onLoad(): void {
    this.listenTo(App.inst, EventDef.GameLevelDepResLoadFinish, this.onGameLevelDepResLoadFinish);
  }
  override onDisable(): void {
    if (PLCPipeGroup.getGroup(this.groupId) !== this) return;
    PLCPipeGroup.allGroup.delete(this.groupId);
    PLCPortConnectionMgr.inst.groups.delete(this.groupId);
  }

  private onGameLevelDepResLoadFinish(): void {
    const { groupId } = this;
    console.log('PLCPipeGroup onGameLevelDepResLoadFinish');
    if (PLCPipeGroup.getGroup(groupId)) throw new Error(`重复的组${groupId}${this.node.name}`);
    PLCPipeGroup.allGroup.set(groupId, this);
    this.allPort = this.portNodes.map((portNode) => {
      const port = portNode.get(PLCPipelinePort);
      if (!port) console.error(`节点端口出错:${portNode.name}`, `groupID:${groupId}`);
      return port;
    });
    const flow = new FlowGroup(PLCPortConnectionMgr.inst, groupId, this.allLine);
    this.scheduleOnce(() => {
      // All ports first: a source sends its liquid to those behind it in the list too.
      for (const [id, port] of this.allPort.entries()) port?.init(id, flow);
      for (const port of this.allPort) port?.loadFinish();
    });
  }
}
