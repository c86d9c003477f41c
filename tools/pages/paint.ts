// Lets the screen show how often each pixel is painted, from the import on. It must come before the first drawing.

/** What one painting adds to a pixel's red, of 255. */
const mark = 8;
const { shaderSource, blendFunc, blendFuncSeparate, clearColor } = WebGL2RenderingContext.prototype;

Object.assign(WebGL2RenderingContext.prototype, {
  shaderSource(this: WebGL2RenderingContext, shader: WebGLShader, source: string) {
    // All that paint call their result so.
    const paints = source.includes('finalColor');
    const counting = source.replace(/void main\s*\(\s*(void)?\s*\)/, 'void painted()');
    const main = `\nvoid main() { painted(); finalColor = vec4(${mark}.0 / 255.0, 0.0, 0.0, 0.0); }`;
    shaderSource.call(this, shader, paints ? counting + main : source);
  },
  blendFunc(this: WebGL2RenderingContext) {
    blendFunc.call(this, this.ONE, this.ONE);
  },
  blendFuncSeparate(this: WebGL2RenderingContext) {
    blendFuncSeparate.call(this, this.ONE, this.ONE, this.ONE, this.ONE);
  },
  clearColor(this: WebGL2RenderingContext) {
    clearColor.call(this, 0, 0, 0, 0);
  },
});

/** In the present picture: how often the whole screen was painted. To be asked right after it was drawn. */
export function screensOfPaint(): number {
  const gl = document.querySelector('canvas')!.getContext('webgl2')!;
  const { drawingBufferWidth: width, drawingBufferHeight: height } = gl;
  const pixels = new Uint8Array(4 * width * height);
  gl.readPixels(0, 0, width, height, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
  let sum = 0;
  for (let i = 0; i < pixels.length; i += 4) sum += pixels[i];
  return sum / mark / (width * height);
}
