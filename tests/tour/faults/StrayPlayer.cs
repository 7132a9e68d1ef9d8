using System.Numerics;
using Korvane.Tutorial.Sequences;
using Pellox.Development;

namespace Korvane.Tour;

/// <summary>A player who does not know the game, and presses what is there. They remember their last moves, for the report.</summary>
sealed class StrayPlayer(GameSession game, Random random)
{
    const int MovesToGetHome = 120;

    // Esc several times, then Enter and a click. Those two may open two things, and Esc must get further than that. Where it goes to and
    // fro between a choice and its question, an odd number leaves the question open for the click.
    const int MovesARound = 5;

    // What the client rightly logs of the faults.
    static readonly string[] Provoked = ["could not be read", "Payload Broken", "failed to parse", "Session Failed", "ErrorLogicType"];

    static readonly string[] ToldOfEachFailure = ["CommonDialog", "CommonMaintenanceDialog"];

    static readonly ItemType[] Precious =
        [ItemType.free_hime, ItemType.common_hime, ItemType.paid_hime, ItemType.free_oshi, ItemType.common_oshi, ItemType.paid_oshi];

    readonly RandomPlayer player = new(random);
    readonly Dictionary<string, long> purses = [];
    readonly List<string> moves = [];
    string place = "";
    int movesHere;
    bool hasAgreedToPay;

    bool IsHome => Scenes.Active.Name == Names.Scenes.Town && game.Views is { Views.Count: 1, IsCurrentHome: true }
        && CanPress("present");

    /// <summary>Adds the last moves to whatever goes wrong in <paramref name="play"/>.</summary>
    public void Witness(Action play)
    {
        CommonPushButton.Raising += WatchClick;
        try
        {
            play();
        }
        catch (Exception exception)
        {
            throw new InvalidOperationException($"The last moves:\n  {string.Join("\n  ", moves.TakeLast(16))}\n", exception);
        }
        finally
        {
            CommonPushButton.Raising -= WatchClick;
        }
    }

    /// <summary>Throws on errors in the log that no failing service explains, and on a view that has opened twice.</summary>
    public void CheckForProblems()
    {
        var problems = game.TakeProblems()
            .Where(problem => !Array.Exists(Provoked, words => problem.Contains(words, StringComparison.Ordinal)))
            .Concat(OpenedTwice().Select(view => $"{view} lies on itself."));
        if (string.Join('\n', problems) is [_, ..] report)
            throw game.Stuck(report);
        WatchPurses();
    }

    /// <summary>With the services well again, and with patience.</summary>
    public void GetHome()
    {
        game.Services.Faults.Clear();
        Note("patience");
        for (var move = 0; move < MovesToGetHome; move++)
        {
            StartAgainIfQuit();
            Headless.RunUntil(() => !GameSession.IsBusy || game.Pressables() is [_, _, ..], 30);
            Headless.Run(0.7f);
            if (IsHome)
                return;
            if (game.IsAtTitle && !GameSession.IsBusy && CanPress("tapScreen"))
                game.SignIn();
            else if (Scenes.Active.Name == Names.Scenes.Tutorial && game.TopViewName != "CommonDialog")
                game.PlayFirstDay();
            // A new day may begin over what a tip points at.
            else if (Scenes.Find<TutorialSequenceManager>() is { IsPlaying: true }
                && game.NextTip is { } tip && GameSession.IsReachable(tip))
                PointerScript.Click(tip);
            else if (game.TopViewName == "StoryScenePop")
                game.Views.Close(game.Views.TopView!);
            else if (move % MovesARound >= MovesARound - 2 && !game.Views.IsCurrentHome && WayHome() is { } door)
                PointerScript.Click(door);
            else if (move % MovesARound < MovesARound - 2)
                Press(Key.Escape);
            else if (move % MovesARound == MovesARound - 2)
                Press(Key.Enter);
            else
                Click(times: 1);
        }
        throw game.Stuck("There is no way home");
    }

    public void Click(int times)
    {
        if (player.Choose(game.Pressables()) is not { } node)
            return;
        Note($"click {times}x {node.Path}");
        var point = PointerScript.CenterOf(node);
        for (var i = 0; i < times; i++)
            PointerScript.Click(point);
    }

    public void Press(Key key)
    {
        Note(key.ToString());
        PointerScript.Press(key);
    }

    public void LeanOnEnter()
    {
        Note("Enter, again and again");
        for (var i = 0; i < 8; i++)
        {
            PointerScript.Press(Key.Enter);
            Headless.Run(Pick([0.1f, 0.6f]));
        }
    }

    public void StartAgainIfQuit()
    {
        if (!Application.IsQuitRequested)
            return;
        Note("start again");
        game.Start();
        Headless.Step();
    }

    public Vector2 AnyPoint() => game.Pressables() is [_, ..] all ? PointerScript.CenterOf(Pick(all)) : default;

    public T Pick<T>(IReadOnlyList<T> choices) => choices[random.Next(choices.Count)];

    // A long stay in one place would push the way there out of the report.
    public void Note(string move)
    {
        var views = string.Join(" > ", game.Views.Views.Select(view => view.Name));
        (movesHere, place) = (views == place ? movesHere + 1 : 1, views);
        if (movesHere > 6)
            moves.RemoveAt(moves.Count - 3);
        moves.Add($"{Time.Unscaled:0.00} [{views}] {move}");
    }

    void WatchClick(CommonPushButton button, LayoutEvent raised) =>
        hasAgreedToPay |= button.once && raised == button.OnClickUp && !Input.WasPressed(Key.Enter);

    // Sea Glass and Amber go only by a click, and only where a double click counts once.
    void WatchPurses()
    {
        var isLighter = false;
        game.Services.Game.Edit(saved =>
        {
            foreach (var owner in saved.Players)
            {
                var held = Precious.Sum(type => owner.Quantity(type, 0));
                isLighter |= held < purses.GetValueOrDefault(owner.Id);
                purses[owner.Id] = held;
            }
        });
        if (isLighter && !hasAgreedToPay)
            throw game.Stuck("Sea Glass or Amber is gone, and nobody has clicked on what counts once");
        // What was agreed to may need another try.
        hasAgreedToPay &= GameSession.IsBusy || game.Views.TopView is BaseView { IsInterruption: true };
    }

    // A view may come again further up, since shops, cards and guilds lead to each other in rings.
    IEnumerable<string> OpenedTwice() => game.Views.Views.Zip(game.Views.Views.Skip(1))
        .Where(pair => pair.First.Name == pair.Second.Name).Select(pair => pair.First.Name).Except(ToldOfEachFailure);

    // Some screens answer Esc with their cards, and the cards answer it with the screen.
    Node? WayHome() => game.Pressables().Where(node => node.Name is "home" or "menu").MinBy(node => node.Name == "menu");

    bool CanPress(string name) => game.Pressables().Exists(node => node.Name == name);
}
