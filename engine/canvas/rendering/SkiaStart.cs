using System.Runtime.CompilerServices;

namespace Korvane.Engine;

static class SkiaStart
{
    /// <summary>
    /// Until it is told to look at the processor, Skia draws with the instructions of the oldest, and somewhat slower. It must be told
    /// before anybody draws: a picture that is half done with one kind cannot go on with the other.
    /// </summary>
    [ModuleInitializer]
    public static void Run() => SkiaSharp.SKGraphics.Init();
}
