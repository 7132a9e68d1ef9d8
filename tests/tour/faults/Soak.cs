using Korvane.Services;

namespace Korvane.Tour;

/// <summary>
/// An impatient player: presses whatever takes input without waiting for anything, while the services fail now and then. After each
/// round the services are well again, and a patient player must find the way home.
/// </summary>
public sealed class Soak
{
    const int MovesInRound = 40;

    static readonly string[] FaultKinds =
    [
        "500", "500", "refused", "broken", "expired", "404", "maintenance", "Korvane.Player.SameNameError",
        "Korvane.Maintenance.GuildRaidMaintenanceError", "Korvane.Guild.NotFulfillJoinConditionError",
    ];

    static readonly string[] Words = ["hello", "こんばんは", "<b>{0}", " ", new('w', 300)];

    readonly GameSession game;
    readonly Random random;
    readonly StrayPlayer player;

    public Soak(GameSession game, int seed)
    {
        (this.game, random) = (game, new(seed));
        player = new(game, random);
        game.PlaysShows = true;
        // The presets take turns, so that a range of seeds tries them equally often. Every fifth player has yet to meet the tips.
        var presets = Enum.GetValues<Preset>();
        game.Services.Game.Preset = presets[seed % presets.Length];
        game.Services.Game.PresetKnowsTips = seed % 5 != 0;
    }

    /// <summary>Throws what went wrong, with the moves that led there.</summary>
    public void Play(int rounds) => player.Witness(() =>
    {
        if (random.Next(4) == 0)
            game.Start(asksRegion: true);
        else
            game.GoToTown();
        for (var round = 0; round < rounds; round++)
        {
            for (var move = 0; move < MovesInRound; move++)
            {
                Move();
                player.CheckForProblems();
            }
            player.GetHome();
            player.CheckForProblems();
        }
    });

    void Move()
    {
        switch (random.Next(100))
        {
            case < 58:
                player.Click(times: 1);
                break;
            case < 68:
                player.Click(times: 2);
                break;
            case < 78:
                player.Press(Key.Escape);
                break;
            case < 81:
                player.Press(Key.Enter);
                break;
            case < 83:
                player.LeanOnEnter();
                break;
            case < 90:
                player.Note("drag");
                PointerScript.Drag(player.AnyPoint(), player.AnyPoint(), random.Next(2, 12));
                break;
            case < 93:
                player.Note("hold");
                PointerScript.Hold(player.AnyPoint(), 0.8f);
                break;
            case < 94 when random.Next(4) == 0:
                player.Note("a day passes");
                Headless.Skip(TimeSpan.FromDays(1));
                break;
            case < 96:
                var fault = Fault.Parse($"/api/*={player.Pick(FaultKinds)}:{random.Next(1, 4)}");
                player.Note($"fault {fault.Code}");
                game.Services.Faults.Add(fault);
                break;
            default:
                player.Note("slow");
                game.Services.Faults.Add(new Fault("/api/*", FaultKind.Slow, 2) { Delay = TimeSpan.FromSeconds(0.4) });
                break;
        }
        if (Input.Focus is not null)
            Input.Type(player.Pick(Words));
        Headless.Step(player.Pick([0, 1, 3, 8, 15, 30, 45, 60]));
        player.StartAgainIfQuit();
    }
}
