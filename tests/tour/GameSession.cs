using Korvane.Services;
using Korvane.Town.Produce;
using Pellox.AppConfigurations;
using Pellox.Outside;
using R3;

namespace Korvane.Tour;

/// <summary>
/// The real game with its real loop and services, but no window, and a hand that plays it. Whatever cannot be done throws, and says
/// what was on the screen instead.
/// </summary>
public sealed partial class GameSession : IDisposable
{
    readonly List<string> problems = [];
    readonly string? temporaryFolder;
    readonly string serverFolder;

    // What is open, who talks and how the quay is lit depend on the hour.
    readonly FrameClock clock = new(hour: 18);

    /// <summary>Starts the services. The client starts with the first step that needs it, so that they can be arranged before.</summary>
    /// <param name="folder">Where client and services keep their files; a fresh one if none is given.</param>
    /// <param name="content">Where the builder has put what they deliver, if not in its usual place.</param>
    public GameSession(string language = "en", string? folder = null, string? content = null)
    {
        problems.AddRange(BuiltContent.Ensure().Errors);
        Language = language;
        Folder = folder ?? (temporaryFolder = Directory.CreateTempSubdirectory("korvane-tour-").FullName);
        serverFolder = Path.Combine(content ?? BuiltContent.Folder, "server");
        Services = new(new(Path.Combine(Folder, "services"), serverFolder)
        {
            Clock = clock, Seed = 1, NewerGameData = content is null ? BuiltContent.Almanac.PackFor : null,
        });
        Services.Game.PresetKnowsTips = true;
        Services.Pushed += DesktopPush.Receive;
        Log.Written += Record;
        LocalizationText.KeyMissed += RecordMissingText;
    }

    public static IReadOnlyList<string> Languages { get; } = ["en", "ja"];

    public string Language { get; }
    public string Folder { get; }

    /// <summary>Their clock, their fault switches and the saved game.</summary>
    public LocalServices Services { get; }

    /// <summary>Without one, <see cref="Picture"/> only paints.</summary>
    public Album? Album { get; init; }

    /// <summary>Otherwise the stage halts after its first start, so that Coins and rank change only by what a stop does.</summary>
    public bool PlaysShows { get; set; }

    /// <summary>For a walk that only repeats the way to a request: its pictures have been painted before.</summary>
    internal bool SkipsPictures { get; set; }

    public ViewDirector Views => ViewDirector.Current;
    public string? TopViewName => ComponentLocator.GetOrNull<ViewDirector>()?.TopView?.Name;

    /// <summary>The views that have shown their own layers so far.</summary>
    public HashSet<string> ShownViews { get; } = [];

    bool IsStarted { get; set; }

    /// <summary>Starts the client, or starts it again as after a kill: nothing is left but the files.</summary>
    /// <param name="asksRegion">Otherwise the region of <see cref="Language"/> has been chosen already.</param>
    public void Start(bool asksRegion = false)
    {
        if (beginning is not null)
        {
            Reboot();
            return;
        }
        ResetLoop();
        (ServerDateTime.DeviceClock, Headless.DecodesOnDemand) = (clock, true);
        DataFolder.TryOpen(Path.Combine(Folder, "client"));
        if (!asksRegion && !Settings.HasKey(PlayerPrefsKeys.SelectedRegion))
            Settings.SetInt(PlayerPrefsKeys.SelectedRegion, (int)Region);
        if (!Settings.HasKey(PlayerPrefsKeys.SelectedLanguage))
            BuiltContent.Speak(Language);
        (Deployment.ServerUrl, Deployment.IsDevelopment) = (Services.Url, true);
        Deployment.HasPresetPlayer = Services.Game.Preset is not null;
        Broker.Default.Subscribe<StartProduce>(_ => ComponentLocator.Get<ProduceDirector>().IsStopApiRequest |= !PlaysShows);
        Broker.Default.Receive<ViewEnter>().Where(entry => entry.View.Failure is null).Subscribe(entry => ShownViews.Add(entry.View.Name));
        Scenes.Load(Names.Scenes.Bootstrap);
        IsStarted = true;
    }

    /// <summary>Lets that time go by at once for the client and the services, and waits for what the game does about it.</summary>
    public void Pass(TimeSpan time)
    {
        Headless.Skip(time);
        if (IsStarted)
            Settle();
    }

    /// <summary>Moves the services' clock to that hour of their game day. The client learns of it with the next answer.</summary>
    public void SetClock(int hour) =>
        Services.Clock.Now = new DateTimeOffset(GameDay.Of(Services.Clock.Now).AddHours(hour), ServerDateTime.ServerTimeZone);

    /// <summary>Logged errors and missing texts since the last call. A stop that provokes some on purpose takes them away.</summary>
    public List<string> TakeProblems()
    {
        lock (problems)
        {
            List<string> taken = [.. problems.Distinct()];
            problems.Clear();
            return taken;
        }
    }

    /// <summary>Paints the screen as it is, and puts the picture into the <see cref="Album"/>.</summary>
    public void Picture(string? detail = null)
    {
        if (SkipsPictures && detail != Album.Failure)
            return;
        foreach (var movie in Scenes.FindAll<MovieImage>().Where(movie => movie.Node.ActiveInHierarchy))
            movie.CatchUp();
        if (Album?.Keeps(detail) ?? false)
        {
            Album.Save(Renderer.ToPng(), detail, Language);
            TellOfCutTexts();
        }
        else
            Renderer.Snapshot().Dispose();
    }

    public void Dispose()
    {
        Log.Written -= Record;
        LocalizationText.KeyMissed -= RecordMissingText;
        ResetLoop();
        Services.Dispose();
        DeleteTemporaryFolder();
    }

    // No failure: a long name may be cut, but the game's own words should not be.
    static void TellOfCutTexts()
    {
        var cut = Scenes.FindAll<Text>().Where(text => text.Node.ActiveInHierarchy && text.IsCutShort);
        foreach (var text in cut.DistinctBy(text => text.Value))
            Console.WriteLine($"  cut short: \"{text.Value.ReplaceLineEndings(" ")}\" in {text.Node.Path}");
    }

    // A test runner awaits on this thread, and nothing steps the loop for it.
    static void ResetLoop()
    {
        var context = SynchronizationContext.Current;
        MainLoop.Start();
        SynchronizationContext.SetSynchronizationContext(context);
    }

    void DeleteTemporaryFolder()
    {
        try
        {
            if (temporaryFolder is not null)
                Directory.Delete(temporaryFolder, recursive: true);
        }
        catch (Exception exception) when (SafeFile.IsFailure(exception))
        {
            Console.Error.WriteLine($"A download was still writing to {temporaryFolder}.");
        }
    }

    void Record(LogEntry entry)
    {
        if (entry.Level == LogLevel.Error || entry.Message.Contains("have no handler", StringComparison.Ordinal))
            Note(entry.ToString());
    }

    void RecordMissingText(string key) => Note($"There is no text {key}.");

    void Note(string problem)
    {
        lock (problems)
            problems.Add(problem);
    }
}
