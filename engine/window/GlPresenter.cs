/*
 * Opens a window with an OpenGL 3.3 core context and lets Skia draw the renderer's picture into
 * its back buffer. TryOpen hands out an instance only once window, context and Skia's GPU context
 * all exist; otherwise it undoes what it made and returns null, and GameWindow falls back on the
 * raster presenter. Resize has to run before Present can show anything, because it makes the
 * surface that Present draws on. Each Present repaints the whole window, whatever has changed.
 */
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Korvane.Engine;

sealed unsafe class GlPresenter : IPresenter
{
    const int StencilBits = 8;
    const uint RendererName = 0x1F01;

    // These draw on the processor as well, and always the whole picture; our own raster road repaints only what changed.
    static readonly string[] SoftwareRenderers = ["llvmpipe", "softpipe", "SwiftShader", "Basic Render", "GDI Generic"];

    readonly SDL_GLContextState* glContext;
    readonly GRContext gpu;
    GRBackendRenderTarget? target;
    SKSurface? surface;
    /// <summary>
    /// The last colour given. Present clears the buffer on every frame, so it needs one even when
    /// it is called without bars.
    /// </summary>
    SKColor barColor;

    GlPresenter(SDL_Window* window, SDL_GLContextState* glContext, GRContext gpu)
    {
        Window = window;
        this.glContext = glContext;
        Renderer.Gpu = this.gpu = gpu;
        // The swap does not wait for the screen; the delay in GameWindow.RunUntil sets the pace.
        SDL_GL_SetSwapInterval(0);
    }

    public SDL_Window* Window { get; }

    /// <summary>Nothing if the machine has no graphics card that we can use.</summary>
    public static GlPresenter? TryOpen(string title, bool evenInSoftware)
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, StencilBits);
        var window = GameWindow.Create(title, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        if (window is null)
            return null;

        var glContext = SDL_GL_CreateContext(window);
        // SDL_GL_CreateContext has made the context current, which HasGraphicsCard needs to ask GL
        // for its name.
        if (glContext is not null && (evenInSoftware || HasGraphicsCard())
            && GRGlInterface.CreateOpenGl(Address) is { } gl && GRContext.CreateGl(gl) is { } gpu)
            return new GlPresenter(window, glContext, gpu);
        if (glContext is not null)
            SDL_GL_DestroyContext(glContext);
        SDL_DestroyWindow(window);
        return null;
    }

    public void Resize(SKSizeI pixels)
    {
        surface?.Dispose();
        target?.Dispose();
        // Framebuffer 0 is the window's own. GL counts its rows from the bottom, hence the
        // BottomLeft origin below; with the other one the picture would stand on its head.
        var framebuffer = new GRGlFramebufferInfo(0, SKColorType.Rgba8888.ToGlSizedFormat());
        target = new GRBackendRenderTarget(pixels.Width, pixels.Height, 0, StencilBits, framebuffer);
        surface = SKSurface.Create(gpu, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }

    public void Present(SKRectI picture, SKColor? bars)
    {
        if (surface is null)
            return;
        surface.Canvas.Clear(barColor = bars ?? barColor);
        Renderer.Present(surface.Canvas, picture);
        gpu.Flush();
        SDL_GL_SwapWindow(Window);
    }

    public void Dispose()
    {
        Renderer.Gpu = null;
        surface?.Dispose();
        target?.Dispose();
        // Skia frees its GL objects here, which works only while the context still exists.
        gpu.AbandonContext(releaseResources: true);
        SDL_GL_DestroyContext(glContext);
        SDL_DestroyWindow(Window);
    }

    // Under X11 every name gets an address, also a false one for the other window system's calls.
    static nint Address(string name) => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name);

    static bool HasGraphicsCard()
    {
        var getString = (delegate* unmanaged<uint, nint>)Address("glGetString");
        var name = getString is null ? null : Marshal.PtrToStringUTF8(getString(RendererName));
        // Part of the name is enough: "llvmpipe (LLVM)" contains "llvmpipe" and counts as
        // software. No name at all counts as no card.
        return name is not null && !SoftwareRenderers.Any(name.Contains);
    }
}
