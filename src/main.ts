import { demo } from './demo';
import { device, stage } from './engine';
import { attachView } from './view/view';
import { browserStorage } from './view/storage';

device.storage = browserStorage();
await attachView(document.body);
stage.root.add(demo());
