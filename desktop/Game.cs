/*
 * Starts the game step by step and answers with the exit code: 0 after the help, a closed window
 * or a finished game, 1 if the start fails. Run reads the switches, brings the content up to date,
 * opens the data folder, and then starts the local services and the window. Fail tells a mistake
 * on the terminal, Refuse in a message box as well, and exceptions not caught here go up to
 * Program. With --console, a second thread reads commands while the window runs.
 */
using System.Runtime.InteropServices;
using System.Text;
using Korvane.Content;
using Korvane.Engine;
using Korvane.Services;
using MasterData;
using Pellox.AppConfigurations;
using Pellox.Common;
using Pellox.Outside;
using SkiaSharp;
using Thandry.Services.Assets;

namespace Korvane.Desktop;

/// <summary>Puts the content, the local services, the client and the window together.</summary>
static class Game
{
    /// <summary>Not among the texts, which may be what is damaged.</summary>
    const string DamagedFile = """
        ファイルが足りないか、壊れています。ゲームを、もう一度まるごとコピーしてください。
        A file is missing or damaged. Please copy the whole game again.
        """;

    /// <returns>The program's exit code.</returns>
    public static int Run(string[] arguments)
    {
        UseTerminal();
        if (arguments.Any(argument => argument is "--help" or "-h"))
        {
            Console.WriteLine(Options.Usage);
            return 0;
        }

        Options options;
        try
        {
            options = Options.Parse([.. arguments]);
        }
        catch (FormatException mistake)
        {
            return Fail($"{mistake.Message}\n{Options.Usage}");
        }

        // The first of the two languages in the list wins: fr, ja, en gives Japanese. With
        // neither, it is English. Say needs this for the refusals below.
        Locale.DefaultLanguage = GameWindow.ReadLanguages().Find(language => language is "ja" or "en") == "ja"
            ? LanguageType.japanese
            : LanguageType.english;
        if (Publication.IsRunning && Publication.FindDamagedFile() is { } missing)
            return Refuse($"{DamagedFile}\n{missing}");
        Renderer.WarmUp();
        _ = CodeWarmUp.Start(typeof(Deployment).Assembly);
        // Includes the clock's shift, so that a run moved by --festival builds its content for the
        // day it is moved to.
        var today = DateOnly.FromDateTime(GameDay.Of(DateTimeOffset.UtcNow + options.Services.ClockShift));
        // Null in the published program, which brings its content along. Otherwise it is disposed
        // after the window and the services, as they are declared later.
        using var ownContent = Publication.IsRunning ? null : new ContentFolder(today);
        var content = ownContent?.Path ?? Publication.ContentFolder;
        var builtIn = BuiltIn.Folder = Path.Combine(content, "built-in");
        MainLoop.Start();
        var work = ownContent is null ? null : new ContentWork(content, today);
        // Errors waits for the end of the build, so a long one is asked for its mistakes only
        // after the window has shown it.
        if (work is { TakesLong: false, Errors: [_, ..] })
            return Fail(string.Join('\n', work.Errors));

        Device.Current.IsDesktop = options.IsDesktop;
        Log.Written += entry => Print(Console.Error, entry);
        try
        {
            if (!DataFolder.TryOpen(options.DataFolder))
                return Refuse(Say("start.taken", options.DataFolder));
            if (DlcUtility.IsDiskFull)
                return Refuse(Say("StorageNotAvairableMessage", FileEntryHelper.WithUnitString(DlcUtility.LeastBytes)));
        }
        catch (Exception exception) when (SafeFile.IsFailure(exception))
        {
            return Refuse(Say("start.unwritable", options.DataFolder, exception.Message));
        }

        // Goes over into window below, which disposes it. If the start ends before that, it is
        // disposed by hand.
        GameWindow? workWindow = null;
        if (work is { TakesLong: true })
        {
            workWindow = OpenWindow(options);
            if (workWindow is null)
                return 1;
            var goesOn = work.ShowIn(workWindow);
            // The closed window is tested first: asking for Errors would keep the player waiting
            // for a build that is still running.
            if (!goesOn || work.Errors is [_, ..])
            {
                workWindow.Dispose();
                return goesOn ? Fail(string.Join('\n', work.Errors)) : 0;
            }
            // Most of it was made since the folder was read.
            BuiltIn.Folder = builtIn;
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        }

        // Null with --server, and then there is no console and no push either. The content folder
        // from the options gives way to the one chosen above.
        using var services = options.Server is not null ? null
            : new LocalServices(options.Services with
            {
                ContentFolder = Path.Combine(content, "server"),
                NewerGameData = new Almanac(ownContent is null ? null : today).PackFor,
            });
        if (services is not null)
            Log.Info($"The local services listen at {services.Url}");
        using var window = workWindow ?? OpenWindow(options);
        if (window is null)
            return 1;
        (Deployment.ServerUrl, Deployment.IsDevelopment) = (options.Server?.OriginalString ?? services!.Url, options.IsDevelopment);
        (Deployment.StartsOver, Deployment.HasPresetPlayer) = (options.Services.StartsOver, options.Services.Preset is not null);
        OutsideServices.Links = new DesktopLinks(options.Link);
        // A background thread, as one that waits in ReadLine would otherwise keep the program
        // alive after the window has closed.
        if (options.HasConsole && services is not null)
            new Thread(() => Guard.Run(() => ReadCommands(services), "the terminal")) { IsBackground = true }.Start();
        services?.Pushed += DesktopPush.Receive;
        Scenes.Load("Bootstrap");
        window.Run();
        return 0;
    }

    /// <summary>The terminal may have been closed, or the log's disk be full: no game ends for that.</summary>
    internal static void Print(TextWriter terminal, object line)
    {
        try
        {
            terminal.WriteLine(line);
        }
        catch (Exception exception) when (SafeFile.IsFailure(exception))
        {
        }
    }

    // On Windows the published program has no console of its own, and speaks on the one that it was started from.
    static void UseTerminal()
    {
        // Tells Windows to take the console of the parent process. The call fails if there is
        // none, as after a double click, and the game starts all the same.
        const int Parent = -1;
        if (OperatingSystem.IsWindows())
            _ = AttachConsole(Parent);
        // Otherwise Windows shows Japanese as question marks.
        Console.OutputEncoding = Encoding.UTF8;
    }

    [DllImport("kernel32")]
    static extern bool AttachConsole(int processId);

    // A plain X server may have no Japanese letters, so English follows.
    static string Say(string key, params object[] details) => string.Join("\n\n",
        new[] { Locale.DefaultLanguage, LanguageType.english }.Distinct()
            .Select(language => LocalizationText.In(language, () => LocalizationText.Format(key, details))));

    /// <summary>
    /// Null if no window can be opened. The reason is on the terminal by then, so Run only has to
    /// return 1.
    /// </summary>
    static GameWindow? OpenWindow(Options options)
    {
        try
        {
            return new(new("Korvane")
            {
                UsesGpu = options.UsesGpu,
                BarColor = new SKColor(0x24, 0x15, 0x30),
                Icon = BuiltIn.Load<Sprite>("Built-in/Art/appIcon")?.Image,
            });
        }
        catch (InvalidOperationException noDisplay)
        {
            Fail(noDisplay.Message);
            return null;
        }
    }

    static void ReadCommands(LocalServices services)
    {
        var console = new FestivalConsole(services);
        // Ends with the terminal's input; the game goes on without it.
        while (Console.ReadLine() is { } command)
        {
            Console.WriteLine(console.Run(command));

            // The client would otherwise learn of a jump in time only with its next answer over HTTP.
            Korvane.ServerDateTime.SetResponseDateTime(services.Clock.Now);
        }
    }

    /// <summary>
    /// Writes to the terminal first, so that the message is there even if no box can be shown.
    /// </summary>
    static int Refuse(string message)
    {
        Fail(message);
        MessageBox.ShowError(message);
        return 1;
    }

    static int Fail(string message)
    {
        Print(Console.Error, message);
        return 1;
    }
}
