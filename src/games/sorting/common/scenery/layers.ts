export * from '../../../../kits/scenery/layers';
