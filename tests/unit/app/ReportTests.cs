/*
 * Checks what leaves the game for outside services: crash reports, attribution events and the
 * store review question. Each test plays through a session, then reads the files written or the
 * screen shown. Problems that a test provokes must be taken away, or the base class fails it on
 * disposal.
 */
using Korvane.Common;
using Korvane.Services;
using Pellox.AppConfigurations;
using Pellox.Common;
using Pellox.Outside;
using static Pellox.Common.StoreReviewManager;

namespace Korvane.Tests;

public sealed class ReportTests : SessionTest
{
    [Fact]
    public void ExceptionIsReportedOnceWithWhoWasWhere()
    {
        Game.GoToTown(Preset.Mid);
        // The same exception is logged twice, yet a single report may be written.
        for (var time = 0; time < 2; time++)
            Log.Error("The kettle", new InvalidOperationException("boiled over at ?access_token=hush"));
        Game.Settle();
        Game.TakeProblems();

        var path = Assert.Single(Directory.GetFiles(((CrashReportFiles)OutsideServices.CrashReports).Folder, "*.txt"));
        var report = File.ReadAllText(path);
        string[] facts = ["boiled over", $"PlayerId: {PlayerEntity.PlayerId}", "WorldName: Harbour", "IndexVersion", " TownHome"];
        foreach (var fact in facts)
            Assert.Contains(fact, report);
        // The token in the exception's message must not reach the report, though the words before
        // it do.
        Assert.DoesNotContain("hush", report);
        Assert.True(File.Exists(Path.ChangeExtension(path, ".png")));
    }

    [Fact]
    public void SignUpPurchaseAndRankBandsAreAttributed()
    {
        Game.GoToTitle();
        Game.Services.Game.Edit(game => game.AccountOf(AppService.GetDeviceId()!).AgreeToLatest());
        new PlayerInitializeTask().AddToTaskQueue();
        Game.Settle();
        AttributionEventTracker.SendPurchaseEvent("pearls", "17", 4.99m, "EUR");
        // Four ranks are reported but only one line may follow, since the collection below allows
        // three lines in all.
        Array.ForEach([14, 35, 36, 20], RankUp.SendAttributionEvent);
        Assert.Collection(
            File.ReadAllLines(AttributionFile.FilePath),
            line => Assert.Contains("PrimaryLogin", line),
            line => Assert.Matches($"\"revenue\":4.99.*{PlayerEntity.PlayerId}", line),
            line => Assert.Contains("PlayerRankMiddle", line));
    }

    [Fact]
    public void ReviewIsAskedOnceForEachAchievementAndOnceADay()
    {
        // The second request comes 23 hours 59 minutes after the first and is refused, without
        // using up its achievement: a minute later it is granted. The third is refused because
        // stage 30 has already been asked about.
        Game.GoToTitle();
        (string At, ShowType Type, bool IsAsked)[] requests =
        [
            ("2024-06-01 12:00", ShowType.ClearedStage30, true), ("2024-06-02 11:59", ShowType.CharacterRankB2, false),
            ("2024-06-02 12:00", ShowType.ClearedStage30, false), ("2024-06-02 12:00", ShowType.CharacterRankB2, true),
        ];
        foreach (var (at, type, isAsked) in requests)
        {
            StoppedClock.At(at);
            ComponentLocator.Get<StoreReviewManager>().RequestReview(type);
            Game.Settle();
            Assert.Equal(isAsked, Game.Shows("@rating.question"));
            // Only an open question may be closed, as the back key would otherwise act on the
            // title itself.
            if (isAsked)
                Game.Back();
            Assert.Equal(("TitleTop", false), (Game.TopViewName, Game.Shows("@rating.question")));
        }
    }
}
