/*
 * Plays the tutorial's first day once per language and returns the outcome as texts by asset path.
 * Make sets up services in a temporary folder, and a fresh instance per language runs Record.
 * Record first stages the opening night with a player of its own, then leads a second player
 * through the day and keeps answers and fights along the way. KeepAnswer and KeepFight write into
 * the shared files dictionary. An answer shows the player as of that moment, so moving a step
 * changes the texts recorded after it.
 */
using System.Text;
using Korvane.Services.Battles;
using Korvane.Town.Battle;
using Korvane.Town.Produce;
using Korvane.Tutorial;

namespace Korvane.Services;

/// <summary>Plays the first day against the real handlers, and writes down the answers and fights that the client replays.</summary>
public sealed class FirstDayRecording
{
    /// <summary>The six of the opening story.</summary>
    static readonly int[] OpeningCast = [101, 102, 103, 104, 105, 106];

    const int OpeningTakes = 12;
    const int OpeningMilliseconds = 16_000;

    readonly Dictionary<string, string> files = [];
    /// <summary>
    /// Gives a new Game and newly seeded dice at every invocation, so the opening night leaves no
    /// trace in the day's player.
    /// </summary>
    readonly Func<Call> newCall;
    readonly LanguageType language;

    FirstDayRecording(Func<Call> newCall, LanguageType language) => (this.newCall, this.language) = (newCall, language);

    string Suffix => language == LanguageType.japanese ? "ja" : "en";

    /// <summary>The texts by their asset paths, in every language.</summary>
    public static Dictionary<string, string> Make(MasterDataManager tables, DateOnly day)
    {
        var folder = Directory.CreateTempSubdirectory("korvane-first-day-").FullName;
        try
        {
            // Both usings are disposed on leaving the try block, before the finally block deletes
            // the folder under them.
            using var services = new LocalServices(new(folder, folder));
            using var current = tables.UseOnThisThread();
            var noon = new DateTimeOffset(day, new(12, 0), ServerDateTime.ServerTimeZone);
            // ToDictionary plays the lazy sequence to its end while the services and tables are
            // still in use. It throws when two languages yield the same path, so Suffix has to
            // keep their paths apart.
            return Enum.GetValues<LanguageType>().SelectMany(language => new FirstDayRecording(NewCall, language).Record()).ToDictionary();

            Call NewCall() => new()
            {
                Game = new(), Devices = new(), Now = noon, Dice = new(0), DeviceId = "", WorldId = tables.World[0].Id, Services = services,
            };
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    Dictionary<string, string> Record()
    {
        RecordOpeningNight();

        // Without an id, so that the client does not take this player for its own.
        var day = new FirstDay(newCall(), language, playerId: "");
        KeepPlayer(day, "Start");
        day.LayOutProps();
        // Zip pairs by position: the first joiner is kept as MemberOpen1, the second as
        // MemberOpen2.
        foreach (var (unitId, step) in FirstDay.JoinerIds.Zip([TutorialStepType.MemberOpen1, TutorialStepType.MemberOpen2]))
            KeepAnswer(day, new UnitOpenUnitRequest { unit_id = unitId }, $"{step}");
        KeepPlayer(day, "MemberOpened");
        day.FillCast();
        KeepPlayer(day, "DeckEdited");
        var (log, reward) = day.PlayShow();
        KeepFight(TutorialStepType.Produce, day.Player, GameMode.stage, log, reward);
        var finale = day.PlayFinale();
        KeepFight(TutorialStepType.ProduceBossChallenge, day.Player, GameMode.boss, finale.realtime_battle_result, finale.reward);

        day.HandOverFirstWeapon();
        KeepPlayer(day, "Armed");
        day.PolishFirstWeapon();
        KeepPlayer(day, "Polished");
        return files;
    }

    /// <summary>Of several takes, the win that comes nearest to a good length.</summary>
    void RecordOpeningNight()
    {
        var call = newCall();
        var day = new FirstDay(call, language, playerId: "");
        var player = day.Player;
        // ToList settles who is still missing before the first Welcome runs.
        foreach (var unitId in OpeningCast.Except(player.MetUnitIds).ToList())
            player.Welcome(unitId, call.Now);
        day.FillCast();
        day.HandOutProps(player.Troupe);
        day.PolishFirstWeapon();

        var (cast, stage) = (player.CastFor(GameMode.stage), player.CurrentScene);
        var logs = Enumerable.Range(0, OpeningTakes).Select(seed => Fight.Play(cast, Opponents.OfShow(stage), stage.MaxTurn, seed));
        // Distance counts both ways: wins of 15,000 and 17,500 milliseconds are 1,000 and 1,500
        // away, so the shorter one is kept.
        var log = logs.Where(Scene.IsWin).MinBy(won => Math.Abs(won.total_battle_milliseconds - OpeningMilliseconds))!;
        KeepFight(TutorialStepType.DemoProduce, player, GameMode.stage, log, reward: new());
    }

    void KeepPlayer(FirstDay day, string name)
    {
        KeepAnswer(day, new PlayerSigninRequest { language = (int)language }, name);
        KeepAnswer(day, new PlayerInitializeRequest(), name);
    }

    void KeepAnswer(FirstDay day, IRequest request, string name) =>
        files[TutorialRequestTask.PathOf(request, name, Suffix)] = $"{request.GetPath}\n{Encoding.UTF8.GetString(day.Ask(request))}";

    void KeepFight(TutorialStepType name, Player player, GameMode mode, BattleBattleResult log, ProduceReward reward)
    {
        // A lost fight ends the whole recording with an exception instead of being kept.
        if (!Scene.IsWin(log))
            throw new InvalidOperationException($"The newcomers lose {name}.");

        // The cast cuts off fractions: 15.9876 seconds become 15987.
        var end = (int)(Scene.FightSeconds(log) * 1000);
        // The stage variant also carries the stage and the end time; the other has its end time in
        // battleResult alone.
        var data = mode == GameMode.stage
            ? new PlaybackStageBattleData { stageId = player.CurrentScene.Id, endMilliseconds = end }
            : new PlaybackBattleData();
        data.reward = reward;
        data.battleResult = new()
        {
            realtimeBattleResult = log, realtimeBattleResource = Scene.Resource(player, mode), battleEndMilliseconds = end, gameMode = mode,
        };
        files[ResourcePaths.Format(PathType.TutorialProduceBattle, name, Suffix)] = RecordJson.Inert.Write(data);
    }
}
