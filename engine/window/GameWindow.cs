using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Korvane.Engine;

public sealed record WindowOptions(string Title)
{
    /// <summary>Unset, it draws through GL if a graphics card stands behind that, and else on the processor.</summary>
    public bool? UsesGpu { get; init; }

    /// <summary>Fills the bars where the window has another shape than the picture.</summary>
    public SKColor BarColor { get; init; } = SKColors.Black;

    /// <summary>Shown in the title bar and the task bar.</summary>
    public SKImage? Icon { get; init; }
}

/// <summary>The native window: it feeds the input, steps the loop at the target frame rate and shows the picture letter-boxed.</summary>
public sealed unsafe class GameWindow : IDisposable
{
    readonly WindowOptions options;
    readonly IPresenter presenter;
    readonly WindowInput input;
    readonly SoundDevice? sound;
    readonly PosixSignalRegistration[] endings =
    [
        PosixSignalRegistration.Create(PosixSignal.SIGTERM, End),
        PosixSignalRegistration.Create(PosixSignal.SIGINT, End),
        PosixSignalRegistration.Create(PosixSignal.SIGHUP, End),
    ];
    SKRectI picture;
    bool needsWholePicture = true;
    bool keepsAwake;
    long lastFrame;

    /// <exception cref="InvalidOperationException">There is no display.</exception>
    public GameWindow(WindowOptions options)
    {
        this.options = options;
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new InvalidOperationException($"No window can be opened: {SDL_GetError()}");

        presenter = (options.UsesGpu == false ? null : GlPresenter.TryOpen(options.Title, evenInSoftware: options.UsesGpu == true))
            ?? (IPresenter)new RasterPresenter(options.Title);
        input = new WindowInput(presenter.Window);
        sound = SoundDevice.TryOpen();
        Device.SystemClipboard = (() => SDL_GetClipboardText() ?? "", text => SDL_SetClipboardText(text));
        Browser.Launcher = address => SDL_OpenURL(address.AbsoluteUri);
        SDL_SetWindowMinimumSize(presenter.Window, (int)Display.Width / 3, (int)Display.Height / 3);
        if (options.Icon is { } icon)
            SetIcon(icon);
        WindowPlace.Settle(presenter.Window);
        SDL_ShowWindow(presenter.Window);
        Fit();
    }

    /// <summary>The languages that the user has told the system, in two letters each; the first is the dearest.</summary>
    public static List<string> ReadLanguages()
    {
        using var locales = SDL_GetPreferredLocales();
        return [.. Enumerable.Range(0, locales?.Count ?? 0).Select(index => Marshal.PtrToStringUTF8((nint)locales![index].language)!)];
    }

    /// <summary>Runs until the player closes the window or the game quits, or the system asks the program to end.</summary>
    public void Run()
    {
        RunUntil(static () => false);
        Application.Shutdown();
    }

    /// <summary>As <see cref="Run"/>, for what comes before the game. False if that is not to follow.</summary>
    public bool RunUntil(Func<bool> isOver)
    {
        Time.FollowWallClock();
        lastFrame = Stopwatch.GetTimestamp();
        using var self = new GCHandle<GameWindow>(this);
        SDL_AddEventWatch(&RunWhileDragged, GCHandle<GameWindow>.ToIntPtr(self));
        while (!Application.IsQuitRequested && !isOver())
        {
            ReadEvents();
            RunFrame();

            // Vertical sync is no brake on a virtual display or in a minimised window.
            var rest = 1.0 / Time.TargetFrameRate - Stopwatch.GetElapsedTime(lastFrame).TotalSeconds;
            if (rest > 0)
                SDL_DelayNS((ulong)(rest * 1e9));
        }
        SDL_RemoveEventWatch(&RunWhileDragged, GCHandle<GameWindow>.ToIntPtr(self));
        return !Application.IsQuitRequested;
    }

    public void Dispose()
    {
        (Device.SystemClipboard, Browser.Launcher) = (null, null);
        Array.ForEach(endings, static ending => ending.Dispose());
        sound?.Dispose();
        presenter.Dispose();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>A hidden window of the canvas's size.</summary>
    internal static SDL_Window* Create(string title, SDL_WindowFlags flags)
    {
        flags |= SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        return SDL_CreateWindow(title, (int)Display.Width, (int)Display.Height, flags);
    }

    // A second Ctrl+C ends a game that hangs. A terminal that closes sends its signal twice by itself.
    static void End(PosixSignalContext signal)
    {
        signal.Cancel = signal.Signal != PosixSignal.SIGINT || !Application.IsQuitRequested;
        Application.Quit();
    }

    // Windows, and macOS for resizing, keep this thread inside SDL_PollEvent while the player drags the window. From there SDL asks for
    // frames.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool RunWhileDragged(nint window, SDL_Event* happening)
    {
        if (happening->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && happening->window.data1 == 1)
        {
            Guard.Run(
                static window =>
                {
                    window.Fit();
                    window.RunFrame();
                },
                GCHandle<GameWindow>.FromIntPtr(window).Target, nameof(GameWindow));
        }
        return true;
    }

    void RunFrame()
    {
        var now = Stopwatch.GetTimestamp();
        MainLoop.Step((float)Stopwatch.GetElapsedTime(lastFrame, now).TotalSeconds);
        lastFrame = now;

        input.FollowFocus();
        FollowKeepAwake();
        if (!Application.IsPaused && (Renderer.Render() | needsWholePicture))
            presenter.Present(picture, needsWholePicture ? options.BarColor : null);
        needsWholePicture = false;
        PixelMemory.SweepIfDue();
    }

    void SetIcon(SKImage icon)
    {
        using var pixels = new SKBitmap(icon.Width, icon.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        if (!icon.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes))
            return;
        var surface = SDL_CreateSurfaceFrom(
            icon.Width, icon.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(presenter.Window, surface);
        SDL_DestroySurface(surface);
    }

    void ReadEvents()
    {
        SDL_Event happening;
        while (SDL_PollEvent(&happening))
        {
            switch (happening.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT:
                    Application.Quit();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED or SDL_EventType.SDL_EVENT_WINDOW_SAFE_AREA_CHANGED:
                    Fit();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                    needsWholePicture = true;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED or SDL_EventType.SDL_EVENT_WINDOW_HIDDEN:
                    Application.SetPaused(true);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED
                    or SDL_EventType.SDL_EVENT_WINDOW_SHOWN:
                    Application.SetPaused(false);
                    needsWholePicture = true;
                    break;
                default:
                    input.Handle(happening);
                    break;
            }
        }
    }

    void Fit()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(presenter.Window, &width, &height);
        var fitted = Display.FitInto(Math.Max(1, width), Math.Max(1, height));
        var size = new SKSizeI(fitted.Width, fitted.Height);
        picture = SKRectI.Create(new SKPointI((width - size.Width) / 2, (height - size.Height) / 2), size);
        input.Picture = picture;
        ReportSafeArea();
        presenter.Resize(new SKSizeI(width, height));
        needsWholePicture = true;
    }

    void ReportSafeArea()
    {
        SDL_Rect safe;
        if (!SDL_GetWindowSafeArea(presenter.Window, &safe))
            return;
        var density = SDL_GetWindowPixelDensity(presenter.Window);
        Vector2 ShareOf(int x, int y) => Vector2.Clamp(
            new((x * density - picture.Left) / picture.Width, (picture.Bottom - y * density) / picture.Height), default, Vector2.One);
        Display.SafeShare = new(ShareOf(safe.x, safe.y + safe.h), ShareOf(safe.x + safe.w, safe.y));
    }

    void FollowKeepAwake()
    {
        if (keepsAwake == Device.Current.KeepAwake)
            return;
        keepsAwake = !keepsAwake;
        _ = keepsAwake ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
    }
}
