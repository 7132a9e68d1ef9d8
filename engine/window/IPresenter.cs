using SDL;
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>Owns a window and brings the renderer's picture into it.</summary>
unsafe interface IPresenter : IDisposable
{
    SDL_Window* Window { get; }

    void Resize(SKSizeI pixels);

    /// <param name="bars">Given when nothing of what the window shows can be kept.</param>
    void Present(SKRectI picture, SKColor? bars);
}
