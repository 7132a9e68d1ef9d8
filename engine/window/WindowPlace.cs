using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Korvane.Engine;

/// <summary>Where a window first stands: in the middle of the desktop, with its frame, and as large as things are shown there.</summary>
static unsafe class WindowPlace
{
    public static void Settle(SDL_Window* window)
    {
        var display = SDL_GetPrimaryDisplay();
        SDL_Rect desktop;
        if (!SDL_GetDisplayUsableBounds(display, &desktop))
            return;
        int top, left, bottom, right;
        SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right);
        var room = new SKRectI(desktop.x + left, desktop.y + top, desktop.x + desktop.w - right, desktop.y + desktop.h - bottom);
        var place = In(room, SDL_GetDisplayContentScale(display));
        SDL_SetWindowSize(window, place.Width, place.Height);

        // Where the frame comes only with the window on the screen, the window manager finds the place.
        if (top > 0)
            SDL_SetWindowPosition(window, place.Left, place.Top);
    }

    /// <param name="room">The desktop without what the window's frame takes.</param>
    /// <param name="scale">How much larger than usual the player has things shown; 0 if nobody knows.</param>
    internal static SKRectI In(SKRectI room, float scale)
    {
        var fit = Math.Min(scale > 0 ? scale : 1, Math.Min(room.Width / Display.Width, room.Height / Display.Height));
        var size = new SKSizeI((int)(Display.Width * fit), (int)(Display.Height * fit));
        return SKRectI.Create(new SKPointI(room.Left + (room.Width - size.Width) / 2, room.Top + (room.Height - size.Height) / 2), size);
    }
}
