/*
 * Tests the local services that stand behind the client: the answers to requests, the saved game,
 * the command line switches and the log uploads. Some tests go through HTTP or restart the
 * services, while others call Game.Answer, SaveFile or ServicesOptions directly. Files are written
 * below Folder or the data folder, and a saved value is checked by opening its path with a new
 * SaveFile.
 */
using System.Text;
using Korvane.Services;
using Microsoft.AspNetCore.Http;
using Thandry.Services.Logs;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class LocalServicesTests : ServicesTest
{
    [Fact]
    public void RoutesWithoutAHandlerSaySo()
    {
        var answer = Finish(new HttpCall("POST", Services.Url + "/api/nothing").Send()).Result!;
        Assert.Equal((501, ErrorCodes.NoHandler), (answer.Status, RecordJson.Wire.Read<ErrorResponse>(answer.Body).ErrorCode));
    }

    [Theory]
    [InlineData("""{"secret_key":5}""")]
    [InlineData("""{"secret_key":"cut""")]
    [InlineData("")]
    public void ABodyThatDoesNotParseIsRefused(string body)
    {
        // The headers are filled in so that the body is what gets refused: a value of the wrong
        // type, a text that is cut off, and nothing at all.
        var headers = new HeaderDictionary
        {
            [HeaderNames.RequestId] = "1", [HeaderNames.DeviceOs] = "a", [HeaderNames.StorePlatform] = "b", [HeaderNames.AppVersion] = "c",
        };
        Assert.Equal(400, Services.Game.Answer("/das/register", headers, Encoding.UTF8.GetBytes(body)).Status);
    }

    [Fact]
    public void TheClientKnowsTheCodesOfTheHost()
    {
        var codes = typeof(ErrorCodes).GetFields().Select(code => (string)code.GetRawConstantValue()!);
        // Except leaves the host's codes that the client's Error table lacks, in the order of
        // their declaration. A new code has to be in that table or be added to this list.
        Assert.Equal(
            [ErrorCodes.UnknownDevice, ErrorCodes.Malformed, ErrorCodes.NotFound, ErrorCodes.NoHandler, ErrorCodes.Internal],
            codes.Except(GameData.UseReal().Error.Select(row => row.Name)));
    }

    [Fact]
    public void TheSavedGameOutlivesARestartUntilThePlayerStartsOver()
    {
        int NextId()
        {
            var id = 0;
            Services.Game.Edit(game => id = game.NextId());
            return id;
        }

        var first = NextId();
        RestartServices();
        Assert.Equal(first + 1, NextId());
        RestartServices("--start-over");
        // Starting over sets the counter back, so the three calls give, for example, 1, 2 and 1
        // again.
        Assert.Equal(first, NextId());
    }

    [Fact]
    public void ARollBackForgetsChangesAndWhatIsPutAsideIsKept()
    {
        var path = Path.Combine(Folder, "game.json");
        var file = new SaveFile<SavedGame>(path);
        file.Value.LastId = 5;
        file.Commit();
        file.Value.LastId = 6;
        file.RollBack();
        Assert.Equal(5, file.Value.LastId);

        // JSON that breaks off. Opening it must not throw, and together with PutAside it leaves
        // two old files and an empty game.
        File.WriteAllText(path, "{\"LastId\":");
        file = new(path);
        file.PutAside();
        Assert.Equal(0, file.Value.LastId);
        Assert.Equal(2, Directory.GetFiles(Folder, "game.json.*.old").Length);
    }

    [Fact]
    public void TheTimeOfAChangeIsSavedWithItAndIsNoneByItself()
    {
        var path = Path.Combine(Folder, "game.json");
        var file = new SaveFile<SavedGame>(path);
        // The callback stamps the day on the game that is about to be saved, and Commit tells
        // whether there was a change to save.
        bool CommitOn(int day) => file.Commit(saved => saved.LastTimes = new(default, DateTimeOffset.UnixEpoch.AddDays(day)));

        file.Value.LastId = 5;
        Assert.True(CommitOn(day: 1));
        Assert.False(CommitOn(day: 2));
        file = new(path);
        Assert.False(CommitOn(day: 3));
        // Day 1 is still on disk: days 2 and 3 brought nothing but a new time, which is no reason
        // to save.
        Assert.Equal((5, 1), (file.Value.LastId, (file.Value.LastTimes!.Harbour - DateTimeOffset.UnixEpoch).Days));
    }

    /// <summary>
    /// The rows include an hour of 24 or 25, a count beyond the range of int, unknown names,
    /// another switch where a value belongs, and no value at all. The message has to begin with the
    /// switch at fault.
    /// </summary>
    [Theory]
    [InlineData("--shift-clock", "1.24:00")]
    [InlineData("--shift-clock", "999999.00:00")]
    [InlineData("--clock", "25:00")]
    [InlineData("--preset", "old")]
    [InlineData("--fault", "/x=500:99999999999")]
    [InlineData("--fault", "/x=sleepy")]
    [InlineData("--fault", "--start-over")]
    [InlineData("--preset")]
    public void AMistypedSwitchIsNamed(params string[] arguments)
    {
        var mistake = Assert.Throws<FormatException>(() => new ServicesOptions("", "").Take([.. arguments]));
        Assert.StartsWith(arguments[0], mistake.Message);
    }

    [Fact]
    public void EveryRecordOfTheClientCanBeServedAndSaved()
    {
        var records = typeof(IRequest).Assembly.GetTypes()
            .Where(type => !type.IsAbstract && (type.IsAssignableTo(typeof(IRequest)) || type.IsAssignableTo(typeof(IResponse))));
        // An empty object must give a record whose members have values, or the written text would
        // contain null. The search is textual, so a member with null in its name would fail as
        // well.
        Assert.All(records, type => Assert.DoesNotContain("null", RecordJson.Inert.Write(RecordJson.Inert.Read(type, "{}"u8))));

        var path = Path.Combine(Folder, "records.json");
        var file = new SaveFile<List<PlayerInitializeResponse>>(path);
        file.Value.Add(RecordJson.Inert.Read<PlayerInitializeResponse>("{}"));
        file.Commit();
        // Compares the JSON of both lists, so that the content counts and not the identity of the
        // objects.
        Assert.Equal(RecordJson.Inert.Write(file.Value), RecordJson.Inert.Write(new SaveFile<List<PlayerInitializeResponse>>(path).Value));
    }

    [Fact]
    public void LogFilesStayUntilTheServiceHasTakenThem()
    {
        var failures = 0;
        LogModuleScheduler.Initialize(new("korvane", "local", "googleplay", () => "d", () => "p") { LogModuleErrorLog = _ => failures++ });
        var logger = new ClientLogsPurchaseLogger(Services.Url + LogSink.Route);
        for (var i = 0; i < 12; i++)
            logger.Info("step", $"\"灯\" {i}");
        // Set before the loop starts, so that the first upload is the one that fails.
        Services.Faults.Add("/logs/*=500:1");
        int Files() => Directory.GetFiles(DataFolder.PathOf(logger.Key)).Length;

        LogModuleScheduler.StartLoop();
        RunUntil(() => failures == 1);
        // Twelve entries at five to a file make three files, and the failed upload has removed
        // none of them.
        Assert.Equal(3, Files());
        RunUntil(() => Files() == 0);

        var uploads = File.ReadAllLines(Services.Logs.FilePath).Select(line => (List<object?>)UntypedJson.Read(line)!).ToList();
        Assert.Equal([5, 5, 2], uploads.Select(upload => upload.Count));
        // The body is JSON inside a JSON string and is read a second time; the quotes and the
        // non-ASCII character have to survive both layers.
        var body = (string)((OrderedDictionary<string, object?>)uploads[0][0]!)["body"]!;
        Assert.Equal("\"灯\" 0", ((OrderedDictionary<string, object?>)UntypedJson.Read(body)!)["message"]);
    }
}
