using System.Collections.Concurrent;
using Pellox.Development;
using Pellox.Outside;

namespace Korvane.Tour;

/// <summary>
/// Walks a stop up to one of its requests and has that route fail from then on. The game must come to rest without asking again and
/// again, and once the route is well the player must get home with nothing left switched on.
/// </summary>
sealed class FaultTrial(GameSession game, Request target, string fault)
{
    const float WatchedSeconds = 10;

    // A poll may go on at its pace, and a player may try again when asked.
    const int MostCalls = 15;

    // Each screen meets these in its own way.
    static readonly string[] OfScreens = ["500", "toast", "unknown"];

    // These are answered alike for every screen, so the requests take turns with them.
    static readonly string[] OfTheSupervisor = ["expired", "broken", "maintenance", "refused", "404", "slow"];

    readonly StrayPlayer player = new(game, new(1));
    int calls;

    bool IsAskedToRetry =>
        game.Views.TopView is BaseView { Properties: CommonDialogProperties { ViewName: AppTasksSupervisor.RetryDialogViewName } };

    /// <param name="turn">Counts the requests that are tried.</param>
    public static IEnumerable<string> FaultsFor(int turn) => [.. OfScreens, OfTheSupervisor[turn % OfTheSupervisor.Length]];

    /// <summary>What the stop itself asks of the game server; the usual road from the title to the Town does not count.</summary>
    public static List<Request> Survey(GameSession game, Stop stop)
    {
        ConcurrentQueue<Request> requests = [];
        Listen(game, requests.Enqueue);
        stop.Walk(game);
        return [.. requests.Distinct()];
    }

    public void Walk(Stop stop) => player.Witness(() =>
    {
        if (!WalkUntilItFails(stop))
            return;
        Watch();
        player.GetHome();
        game.WaitForTown();
        player.CheckForProblems();
        if (!Headless.RunUntil(() => !LeftHolds().Any(), WatchedSeconds))
            throw game.Stuck($"At home, these are still held: {string.Join(", ", LeftHolds())}");
    });

    static string KindOf(string fault) => fault switch
    {
        "toast" => "Korvane.Player.SameNameError",
        "unknown" => "Korvane.Unheard.OfError",
        _ => fault,
    };

    static void Listen(GameSession game, Action<Request> hear)
    {
        var view = "";
        game.SkipsPictures = true;
        game.Waiting += () => view = game.TopViewName ?? "";
        game.Services.Requested += route =>
        {
            if (!game.IsOnTheRoad && route.StartsWith("/api/", StringComparison.Ordinal))
                hear(new(route, view));
        };
    }

    // False if the request did not come this time, as may happen to a poll.
    bool WalkUntilItFails(Stop stop)
    {
        var hasFailed = false;
        Listen(game, request =>
        {
            if (request == target && !Interlocked.Exchange(ref hasFailed, true))
            {
                // Where the stop has provoked faults of its own, nobody would come to end them.
                game.Services.Faults.Clear();
                game.Services.Faults.Add($"{target.Route}={KindOf(fault)}");
            }
            if (hasFailed && request.Route == target.Route)
                Interlocked.Increment(ref calls);
        });
        game.Waiting += Interrupt;
        try
        {
            stop.Walk(game);
        }
        catch (Exception) when (hasFailed)
        {
            // The rest of the stop counts on an answer.
        }
        game.Waiting -= Interrupt;
        return hasFailed;

        void Interrupt()
        {
            if (hasFailed)
                throw new OperationCanceledException();
            // Until then they are the stop's own, and perhaps provoked.
            game.TakeProblems();
        }
    }

    void Watch()
    {
        player.Note($"{target.Route} fails");
        // The developers' menu lies above all dialogs, and no player has it.
        Scenes.Find<DebugPanel>()?.Close();
        Headless.Run(WatchedSeconds);
        for (var tries = 0; tries <= AppTasksSupervisor.RetryMaxCount && IsAskedToRetry; tries++)
        {
            player.Note("try again");
            game.Press(game.Find("@dialog_button_retry"));
            Headless.Run(2);
        }
        if (calls > MostCalls)
            throw game.Stuck($"{target.Route} was called {calls} times in {WatchedSeconds} s");
        // A slow answer comes in the end, and a video may begin with it.
        Scenes.Find<VideoWindow>()?.End(VideoEnding.ClosedEarly);
        game.Settle();
        player.CheckForProblems();
    }

    // The home screen holds some things back for as long as it lives.
    IEnumerable<string> LeftHolds() => game.HoldsAtHome is not { } usual ? [] : Hold.Open.CountBy(hold => hold.ToString())
        .Where(held => held.Value > usual.Count(name => name == held.Key))
        .Select(held => held.Key);
}
