using Korvane.Town.Battle;

namespace Korvane.Tour;

/// <summary>Waiting in the view "Battle", which never comes to rest by itself.</summary>
public static class WatchingBattles
{
    const float LongestBattleSeconds = 200;

    /// <summary>Opens the view, and waits until its curtain begins to rise.</summary>
    public static BattleLayer Watch(this GameSession game, BattleProperties properties)
    {
        game.Views.Push("Battle", properties);
        game.WaitFor(() => game.TopViewName == "Battle" && game.Views.IsIdle);
        var layer = game.Layer<BattleLayer>();
        game.WaitFor(() => layer.Context.IsBattleTimeCalculation, "the curtain");
        return layer;
    }

    public static void WaitForClock(this GameSession game, int milliseconds)
    {
        var context = game.Layer<BattleLayer>().Context;
        if (!Headless.RunUntil(() => context.CurrentBattleMilliseconds >= milliseconds, LongestBattleSeconds))
            throw game.Stuck("The battle's clock stands still");
    }

    /// <summary>Lets the battle play to its end, and the result come in.</summary>
    public static void WaitForResult(this GameSession game)
    {
        var layer = game.Layer<BattleLayer>();
        if (!Headless.RunUntil(() => layer.Node.HasState("ended"), LongestBattleSeconds))
            throw game.Stuck("The battle does not end");
        Headless.Run(2);
        game.Settle();
    }
}
