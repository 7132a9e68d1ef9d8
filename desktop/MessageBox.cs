using System.Runtime.InteropServices;

namespace Korvane.Desktop;

/// <summary>
/// Tells why the game ends, as most players have no terminal in which to read it. An assembly may be what is missing, so it needs none.
/// </summary>
static class MessageBox
{
    const uint Error = 0x10;

    /// <summary>Without a display it does nothing.</summary>
    public static void ShowError(string message) => _ = Show(Error, "Korvane", message, window: 0);

    [DllImport("SDL3", EntryPoint = "SDL_ShowSimpleMessageBox")]
    [return: MarshalAs(UnmanagedType.I1)]
    static extern bool Show(
        uint kind,
        [MarshalAs(UnmanagedType.LPUTF8Str)] string title,
        [MarshalAs(UnmanagedType.LPUTF8Str)] string message,
        nint window);
}
