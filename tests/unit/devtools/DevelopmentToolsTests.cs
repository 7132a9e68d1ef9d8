/*
 * Covers the tools for development: recordings kept on disk, uploads to a shared drive, posts to a
 * chat and the page of performance graphs. The outside services are replaced by ones that can
 * refuse, answer wrongly or stay silent. Uploads and posts report through callbacks, so a test has
 * to run the headless loop before it reads an outcome.
 */
using System.Text;
using Pellox.Development;
using Pellox.Outside;

namespace Korvane.Tests;

public sealed class DevelopmentToolsTests : EngineTest
{
    /// <summary>
    /// Both names come down to "outside": the folder part and the .json ending are dropped, with
    /// either kind of slash.
    /// </summary>
    [Theory]
    [InlineData("../outside.json")]
    [InlineData(@"..\outside")]
    public void ARecordingFromTheDriveStaysInItsFolder(string name)
    {
        Assert.True(ReplayRecordFileUtility.Save(name, new ReplayRecord { Memo = "kept" }));
        Assert.Equal(["outside"], ReplayRecordFileUtility.GetRecordFiles());

        // Bytes that are no recording are refused before they replace the file of the same name,
        // so the memo saved above can still be loaded.
        Assert.False(ReplayRecordFileUtility.Save(name, "<html>"u8.ToArray()));
        Assert.Equal("kept", ReplayRecordFileUtility.Load("outside")!.Memo);
    }

    [Fact]
    public void ARecordingKeepsItsFormat()
    {
        var record = new ReplayRecord { StartViewName = "Home" };
        record.AddLog("Home", "Layer", "Card#2", ReplayEventType.ButtonClickDown, 0.5f);
        Assert.Equal(
            """{"Memo":"","StartViewName":"Home","Logs":[{"ViewName":"Home","LayerName":"Layer","ObjectName":"Card#2","Timer":0.5,"""
            + "\"eventTypeName\":\"ButtonClickDown\"}]}", record.ToJson());
    }

    [Fact]
    public void TheDriveReleasesWhoWaitsForAFailedListingAndTriesAgain()
    {
        var drive = (DriveFolder)OutsideServices.Drive;
        drive.IsRefusing = true;
        Assert.False(Upload("Engineer/Client/a.json"));

        drive.IsRefusing = false;
        // The 25 uploads use 24 names, because number 24 wraps to 0. The repeated name must not
        // count twice in the folder.
        Assert.All(Enumerable.Range(0, 25), number => Assert.True(Upload($"Engineer/Client/{number % 24}.json")));
        // With the handler's node destroyed, the count below has to hold for a handler that is
        // looked up afterwards.
        ComponentLocator.Get<CloudDriveHandler>().Node.DestroyNow();
        Assert.True(Upload("Engineer/Other/b.json"));
        Assert.Equal(24, ComponentLocator.Get<CloudDriveHandler>().GetFilesInFolder("Engineer/Client").Count());
    }

    [Theory]
    [InlineData(200, """{"ok":true}""", true)]
    [InlineData(200, """{"ok":false,"error":"invalid_auth"}""", false)]
    [InlineData(200, "<html>", false)]
    [InlineData(500, """{"ok":true}""", false)]
    [InlineData(0, null, false)]
    public void OnlyWhatTheChatAcceptsInTimeCountsAsPosted(int status, string? body, bool isPosted)
    {
        OutsideServices.Chat = new Chat(body is null ? null : new(status, new Dictionary<string, string>(), Encoding.UTF8.GetBytes(body)));
        var outcomes = new List<bool>();
        new SlackApi("token", "#bugs").PostSnippet("Look", "log.txt", "A line", answer => outcomes.Add(answer is not null));
        // A chat without an answer returns a job that is never completed here, so the post has to
        // give up by itself within this run.
        Headless.Run(21);
        // Comparing the whole list also proves that the callback came exactly once.
        Assert.Equal([isPosted], outcomes);
    }

    [Fact]
    public void NoNameBreaksOutOfTheGraphsPage()
    {
        Device.Current.Model = "<b>";
        // The one closing script tag allowed is the page's own; the one in the time stamp must not
        // survive as markup.
        var page = PerformancePage.CreateHtmlText([new() { TimeStamp = "']</script>", Fps = 59.94f }]);
        Assert.Equal(1, page.AsSpan().Count("</script>"));
        Assert.DoesNotContain("<b>", page);
    }

    static bool Upload(string path)
    {
        // Null means that no callback has come yet, which keeps a refused upload (false) apart
        // from an unfinished one.
        bool? outcome = null;
        ComponentLocator.Get<CloudDriveHandler>().UploadFile(path, [1], isSuccess => outcome = isSuccess);
        Headless.RunUntil(() => outcome is not null, 5);
        return outcome!.Value;
    }

    /// <summary>Without an answer it stays silent.</summary>
    sealed class Chat(HttpAnswer? answer) : IChatService
    {
        public Job<HttpAnswer> Post(string path, IReadOnlyDictionary<string, string> form, ChatAttachment? file, CancellationToken abort) =>
            answer is null ? new() : Job.Completed(answer);
    }
}
