/*
 * Shows the picture without a GL context of its own: Skia draws on the processor, straight into
 * the pixels of SDL's window surface. Resize wraps those pixels and must run again when the window
 * changes its size, since SDL's old surface is then no longer valid. Present repaints everything
 * if it is given a bar colour, and otherwise only the damaged areas.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Korvane.Engine;

sealed unsafe class RasterPresenter : IPresenter
{
    SKSurface? surface;

    public RasterPresenter(string title)
    {
        // A window surface that is itself drawn through GL would be the slow road again.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, SDL_GetCurrentVideoDriver() == "x11" ? "0" : "");
        Window = GameWindow.Create(title, 0);
        if (Window is null)
            throw new InvalidOperationException($"No window can be opened: {SDL_GetError()}");
    }

    public SDL_Window* Window { get; }

    public void Resize(SKSizeI pixels)
    {
        surface?.Dispose();
        // Stays null if SDL has no surface to give; Present then draws nothing until a later
        // Resize gets one.
        surface = null;
        var own = SDL_GetWindowSurface(Window);
        if (own is null)
            return;
        // SDL names these formats from the highest bit down, Skia by the order in memory. On a
        // little-endian machine XBGR8888 lies there as R, G, B, X, hence Rgba8888.
        var colors = own->format switch
        {
            SDL_PixelFormat.SDL_PIXELFORMAT_XBGR8888 or SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888 => SKColorType.Rgba8888,
            SDL_PixelFormat.SDL_PIXELFORMAT_RGB565 => SKColorType.Rgb565,
            SDL_PixelFormat.SDL_PIXELFORMAT_XRGB2101010 => SKColorType.Bgr101010x,
            _ => SKColorType.Bgra8888,
        };
        var info = new SKImageInfo(own->w, own->h, colors, SKAlphaType.Premul);
        surface = SKSurface.Create(info, own->pixels, own->pitch);
    }

    public void Present(SKRectI picture, SKColor? bars)
    {
        if (surface?.Canvas is not { } canvas)
            return;
        if (bars is { } color)
        {
            canvas.Clear(color);
            Renderer.Present(canvas, picture);
            SDL_UpdateWindowSurface(Window);
            return;
        }

        // The surface still holds the last frame, so drawing is clipped to each changed region,
        // and SDL is told to copy just those.
        var damage = Renderer.Damage;
        var areas = stackalloc SDL_Rect[damage.Length];
        for (var i = 0; i < damage.Length; i++)
        {
            var region = Renderer.PlaceIn(picture, damage[i]);
            canvas.Save();
            canvas.ClipRect(region);
            Renderer.Present(canvas, picture);
            canvas.Restore();
            areas[i] = new SDL_Rect { x = region.Left, y = region.Top, w = region.Width, h = region.Height };
        }
        SDL_UpdateWindowSurfaceRects(Window, areas, damage.Length);
    }

    public void Dispose()
    {
        surface?.Dispose();
        SDL_DestroyWindow(Window);
    }
}
