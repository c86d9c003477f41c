import { fontUrl } from './art/font';
import { renderMusic } from './art/musicAside';
import { demo } from './demo';
import { device, stage } from './engine';
import { browserStorage } from './view/storage';
import { attachView } from './view/view';

device.storage = browserStorage();
await attachView(document.body, { font: fontUrl, renderMusic });
stage.root.add(demo());
