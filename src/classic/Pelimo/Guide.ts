import { glove } from '../../art/figures/drawn/pointer';
import { assign, Component, component, Figure, node } from '../../engine';
import { Pelimo_Data } from './Pelimo_Data';
import { Pelimo_Mgr } from './Pelimo_Mgr';
import { markHeight } from './Pos_One_Pelimo';

/** In the first round, a hand taps on the spot that nobody else runs to, until the player has chosen one. */
class Guide extends Component {
  override update(): void {
    const { _Cur_My_Pos_Id: chosen, _Cur_My_Default_Pos_Id: free } = Pelimo_Data.Instance;
    const spot = Pelimo_Mgr._Game_Handler._Map_Handler._Map_Pos_One.get(free)?.node;
    if (chosen || !spot?.activeInTree) this.node.active = false;
    else assign(this.node, this.node.parent!.toLocal(spot.toWorld({ x: 0, y: markHeight - 14 })));
  }
}

export const guide = () =>
  node('Hand', { active: false, scale: 1.1 }, [
    component(Figure, { data: glove, auto: 'animation' }),
    component(Guide),
  ]);
