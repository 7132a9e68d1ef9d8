using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;
using Korvane.Services;
using Korvane.Tutorial.Produce;

namespace Korvane.Content;

/// <summary>What the first day replays: answers and fights that the services have recorded, and the models of the fights.</summary>
sealed class FirstDayStep : IContentStep
{
    const string ModelFolder = "content/tutorial";

    static readonly string[] Languages = ["en", "ja"];

    static readonly string[] Recorded =
    [
        .. from route in new[] { "PlayerSignin", "PlayerInitialize" }
           from state in new[] { "Start", "MemberOpened", "DeckEdited", "Armed", "Polished" }
           select $"{route}/{state}",
        "OpenUnit/MemberOpen1", "OpenUnit/MemberOpen2",
        "ProduceBattle/DemoProduce", "ProduceBattle/Produce", "ProduceBattle/ProduceBossChallenge",
    ];

    // Models are written with the names of their events, and delivered with the numbers.
    static readonly JsonSerializerOptions ByName = new()
    {
        IncludeFields = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new JsonStringEnumConverter() },
    };

    public void Declare(ContentSet content)
    {
        var today = content.Today;
        // The services play it by the client's rules, so all code of both counts.
        string[] inputs =
        [
            TableSource.Key, $"{today:O}",
            CodeVersion.Of(typeof(FirstDayRecording).Assembly), CodeVersion.Of(typeof(MasterDataManager).Assembly),
        ];
        var recording = new Lazy<Dictionary<string, string>>(() =>
            FirstDayRecording.Make(MasterDataManager.Load(TableSource.BuildPack(today)), today));

        foreach (var path in Recorded.SelectMany(name => Languages.Select(language => $"Tutorial/{name}_{language}")))
            content.AddAsset($"{path}.txt", Product.From(() => Encoding.UTF8.GetBytes(recording.Value[path]), [path, .. inputs]));

        foreach (var file in Sources.In(ModelFolder, "*.json"))
        {
            var model = JsonSerializer.Deserialize<TutorialModel>(Sources.ReadText(file), ByName)!;
            content.AddAsset($"Tutorial/ProduceModel/{Path.GetFileName(file)}", Product.Of(Engine.RecordJson.Wire.Write(model)));
        }
    }
}
