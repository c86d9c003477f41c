/** The stream that falls into a cup. */
export { WaterFlow as FlowNodeLogic } from '../water/WaterFlow';
