/*
 * Starts the game repeatedly against content built for the day in question, with the server clock
 * moved between starts. A first start fills the cache, a second falls just before a season's
 * fourteenth day, and a third comes after the 42-day round. The last start's downloads and the
 * cached files are then compared, to show that only the game data pack was replaced.
 */
using System.Collections.Concurrent;
using Korvane.Content;
using Korvane.Services;
using Korvane.Tour;
using Thandry.Services.Assets;

namespace Korvane.Tests;

/// <summary>The real builder, services and client, over several starts that lie days or weeks apart.</summary>
public sealed class ReturnTests : IDisposable
{
    readonly string content = Directory.CreateTempSubdirectory("korvane-content").FullName;
    readonly ConcurrentQueue<string> downloads = new();
    readonly GameSession game;

    public ReturnTests()
    {
        game = new(content: content);
        game.Services.Requested += path =>
        {
            // Only content requests are kept; calls to the API would blur the comparison.
            if (path.StartsWith($"/{ContentNames.BaseDirectory}", StringComparison.Ordinal))
                downloads.Enqueue(path);
        };
    }

    /// <summary>
    /// Read anew on each call, because every start may load other game data.
    /// </summary>
    static DateTimeOffset SeasonStart => MasterDataManager.Current.LimitedMissionSchedule[0].StartAt;

    public void Dispose()
    {
        // The game goes first, as it works with the folder that is deleted next.
        game.Dispose();
        Directory.Delete(content, recursive: true);
    }

    [Fact]
    public void EventsCountDownAndReturnAndOnlyTheGameDataIsFetchedAgain()
    {
        PlayOn(game.Services.Clock.Now);
        var (season, collected) = (SeasonStart, CollectedThisSeason());
        Assert.NotEqual(0, collected);

        PlayOn(season.AddDays(14).AddMinutes(-10));
        Assert.Equal((season, collected), (SeasonStart, CollectedThisSeason()));

        // Taken before the third start, so that it still names the old pack.
        var cached = CachedFiles();
        PlayOn(season.AddDays(42).AddMinutes(10));
        Assert.Equal((season.AddDays(42), 0), (SeasonStart, CollectedThisSeason()));
        Assert.Contains(MasterDataManager.Current.RaidEvent, row => row.OpenStartAt == SeasonStart);

        Assert.DoesNotContain(downloads, path => cached.Contains(Path.GetFileName(path)));
        Assert.Single(downloads, IsPack);
        // The old pack leaves the disk only when the cleaner is through, so an earlier look could
        // still find it.
        game.WaitFor(() => !Indexer.IsCleaning, "the cleaner");
        Assert.Equal(cached.Where(IsPack), cached.Except(CachedFiles()));
    }

    static bool IsPack(string file) => file.Contains("masterdata_", StringComparison.Ordinal);

    static List<string> CachedFiles() =>
        [.. Directory.GetFiles(Indexer.DataPrefixPath, "*", SearchOption.AllDirectories).Select(file => Path.GetFileName(file))];

    void PlayOn(DateTimeOffset day)
    {
        // Cleared so that the queue holds the downloads of this start alone. The clock must be set
        // before the build and the start, which both depend on the day.
        downloads.Clear();
        game.Services.Clock.Now = day;
        Assert.Empty(ContentBuilder.Build(content, today: DateOnly.FromDateTime(GameDay.Of(day))).Errors);
        game.Start();
        game.GoToTown(Preset.Mid);
        Assert.Empty(game.TakeProblems());
    }

    int CollectedThisSeason()
    {
        var count = 0;
        game.Services.Game.EditPlayer(ledger => count = ledger.Player.Season.Deeds.ReceivedErrands.Count);
        return count;
    }
}
