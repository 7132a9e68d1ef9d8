/*
 * Plays the game at random from a seed to find errors, views opened twice and dead ends. Play
 * alternates rounds of hasty moves under injected faults with GetHome, which clears the faults and
 * has to reach the home screen within a limited number of moves. Each move is noted, so that a
 * failure is reported with the latest steps. The first problem ends the run.
 */
using System.Numerics;
using Korvane.Services;
using Pellox.AppConfigurations;

namespace Korvane.Tour;

/// <summary>
/// An impatient player: presses whatever takes input without waiting for anything, while the services fail now and then. After each
/// round the services are well again, and a patient player must find the way home.
/// </summary>
public sealed class Soak(GameSession game, int seed)
{
    const int MovesInRound = 40;
    const int MovesToGetHome = 60;

    /// <summary>
    /// Listed twice, "500" comes up in two of ten picks.
    /// </summary>
    static readonly string[] FaultKinds =
    [
        "500", "500", "refused", "broken", "expired", "404", "maintenance", "Korvane.Player.SameNameError",
        "Korvane.Guild.GuildAlreadyJoinedError", "Korvane.Guild.NotFulfillJoinConditionError",
    ];

    // What the client rightly logs of the faults.
    static readonly string[] Provoked = ["could not be read", "Payload Broken", "failed to parse", "Session Failed", "ErrorLogicType"];

    static readonly string[] Words = ["hello", "こんばんは", "<b>{0}", " ", new('w', 300)];

    /// <summary>
    /// All choices draw from this one sequence, so an added, dropped or reordered draw changes
    /// every later move of a seed.
    /// </summary>
    readonly Random random = new(seed);
    /// <summary>
    /// Counted by path rather than by node, so the count outlives a view that is closed and opened
    /// again.
    /// </summary>
    readonly Dictionary<string, int> presses = [];
    readonly List<string> moves = [];
    string place = "";
    int movesHere;

    bool IsHome => Scenes.Active.Name == Names.Scenes.Town && game.Views is { Views.Count: 1, IsCurrentHome: true }
        && CanPress("present");

    /// <summary>Answers what went wrong, with the moves that led there.</summary>
    public List<string> Play(int rounds)
    {
        List<string> problems = [];
        try
        {
            // Chosen before the client starts, because Start reads it to tell whether there is a
            // preset player.
            game.Services.Game.Preset = Pick(Enum.GetValues<Preset>());
            if (random.Next(4) == 0)
                game.Start(asksRegion: true);
            else
                game.GoToTown();
            for (var round = 0; round < rounds && problems is []; round++)
            {
                for (var move = 0; move < MovesInRound && problems is []; move++)
                {
                    Move();
                    problems.AddRange(Problems());
                }
                if (problems is [])
                    GetHome();
                problems.AddRange(Problems());
            }
        }
        catch (Exception exception)
        {
            // A throw from GetHome or from the game ends up here, and is reported with the moves
            // like any other problem.
            problems.Add(exception.ToString());
        }
        if (problems is [])
            return problems;
        game.Picture("failed");
        return [.. problems, $"The last moves:\n  {string.Join("\n  ", moves.TakeLast(16))}"];
    }

    /// <summary>
    /// TakeProblems empties the session's list, so each call sees only what is new since the last.
    /// Several CommonDialogs may be open at once; any other view may be open only once.
    /// </summary>
    IEnumerable<string> Problems() => game.TakeProblems()
        .Where(problem => !Array.Exists(Provoked, words => problem.Contains(words, StringComparison.Ordinal)))
        .Concat(game.Views.Views.CountBy(view => view.Name).Where(open => open is { Value: > 1, Key: not "CommonDialog" })
            .Select(open => $"{open.Key} is open twice."));

    void Move()
    {
        switch (random.Next(100))
        {
            case < 58:
                Click(times: 1);
                break;
            case < 68:
                Click(times: 2);
                break;
            case < 78:
                Press(Key.Escape);
                break;
            case < 83:
                Press(Key.Enter);
                break;
            case < 90:
                Note("drag");
                PointerScript.Drag(AnyPoint(), AnyPoint(), random.Next(2, 12));
                break;
            case < 93:
                Note("hold");
                PointerScript.Hold(AnyPoint(), 0.8f);
                break;
            // A roll of 93 passes a day only one time in four; otherwise it falls through to the
            // fault below.
            case < 94 when random.Next(4) == 0:
                Note("a day passes");
                game.Services.Clock.Shift += TimeSpan.FromDays(1);
                break;
            case < 96:
                // The upper bound is left out, so the number at the end is 1, 2 or 3.
                var fault = Fault.Parse($"/api/*={Pick(FaultKinds)}:{random.Next(1, 4)}");
                Note($"fault {fault.Code}");
                game.Services.Faults.Add(fault);
                break;
            default:
                Note("slow");
                game.Services.Faults.Add(new Fault("/api/*", FaultKind.Slow, 2) { Delay = TimeSpan.FromSeconds(0.4) });
                break;
        }
        // Whatever the move was, a field that has the focus now gets some text.
        if (Input.Focus is not null)
            Input.Type(Pick(Words));
        Headless.Step(Pick([0, 1, 3, 8, 15, 30, 45, 60]));
        StartAgainIfQuit();
    }

    void GetHome()
    {
        game.Services.Faults.Clear();
        Note("patience");
        for (var move = 0; move < MovesToGetHome; move++)
        {
            StartAgainIfQuit();
            // Goes on while the game is still busy if at least two controls take input, so that a
            // lasting wait with a way out is no dead end.
            Headless.RunUntil(() => !GameSession.IsBusy || game.Pressables() is [_, _, ..], 30);
            Headless.Run(0.7f);
            if (IsHome)
                return;
            // The title counts only once it can be tapped; until then the moves below go on.
            if (game.IsAtTitle && !GameSession.IsBusy && CanPress("tapScreen"))
                game.SignIn();
            else if (game.TopViewName == "StoryScenePop")
                game.Views.Close(game.Views.TopView!);
            else if (move % 2 == 0)
                Press(Pick([Key.Escape, Key.Escape, Key.Enter]));
            else
                Click(times: 1);
        }
        throw game.Stuck("There is no way home");
    }

    // Of a few, the one pressed least, so that the far corners are reached too.
    void Click(int times)
    {
        if (game.Pressables() is not [_, ..] all)
            return;
        // Draws three times, perhaps the same node twice, and takes the least pressed: of counts
        // 4, 0 and 2, the one with 0.
        var node = Enumerable.Range(0, 3).Select(_ => Pick(all)).MinBy(node => presses.GetValueOrDefault(node.Path))!;
        presses[node.Path] = presses.GetValueOrDefault(node.Path) + 1;
        Note($"click {times}x {node.Path}");
        // Found once, so that the second click of a pair hits the same spot even if the first has
        // moved or closed the control.
        var point = PointerScript.CenterOf(node);
        for (var i = 0; i < times; i++)
            PointerScript.Click(point);
    }

    void Press(Key key)
    {
        Note(key.ToString());
        PointerScript.Press(key);
    }

    void StartAgainIfQuit()
    {
        if (!Application.IsQuitRequested)
            return;
        Note("start again");
        game.Start();
        Headless.Step();
    }

    bool CanPress(string name) => game.Pressables().Exists(node => node.Name == name);

    /// <summary>
    /// Falls back to the zero point when nothing can be pressed.
    /// </summary>
    Vector2 AnyPoint() => game.Pressables() is [_, ..] all ? PointerScript.CenterOf(Pick(all)) : default;

    /// <summary>
    /// Throws on an empty list, so callers check theirs first.
    /// </summary>
    T Pick<T>(IReadOnlyList<T> choices) => choices[random.Next(choices.Count)];

    // A long stay in one place would push the way there out of the report.
    void Note(string move)
    {
        var views = string.Join(" > ", game.Views.Views.Select(view => view.Name));
        (movesHere, place) = (views == place ? movesHere + 1 : 1, views);
        // From the seventh move in the same views on, drops the third from the end before adding.
        // After moves 1 to 6, the seventh leaves 1, 2, 3, 5, 6, 7 and the eighth 1, 2, 3, 6, 7, 8:
        // the first three and the last three of a stay.
        if (movesHere > 6)
            moves.RemoveAt(moves.Count - 3);
        moves.Add($"{Time.Unscaled:0.00} [{views}] {move}");
    }
}
