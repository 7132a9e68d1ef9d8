using Korvane.Services;
using Korvane.Services.Battles;
using Korvane.Town.Battle;

namespace Korvane.Tour;

static class BattleStops
{
    [Stop]
    public static void BattleEveryEffect(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        var layer = Watch(game, new() { BattleResult = game.EveryEffect() });
        game.Strip("opening", .2f);
        string[] actions =
        [
            "blow", "big-hit", "miss", "song", "cheer", "heckle", "frozen", "sting", "bow", "entrance", "fall", "encore", "waiting", "last-word",
        ];
        foreach (var (index, action) in actions.Index())
        {
            game.WaitFor(() => layer.Context.CurrentBattleMilliseconds >= 2000 * (index + 1));
            if (action is "bow" or "last-word")
                Headless.Run(.5f);
            game.Strip(action, action is "blow" or "big-hit" or "miss" ? .11f : .15f, rows: action == "song" ? 2 : 3);
            if (action is "song" or "heckle")
                game.Picture($"{action}-whole");
        }
        WaitForResult(game);
        game.Picture("won");
        game.Click("nextButton");
        Require(game.TopViewName == "TownHome" && Time.Scale == 1, "The way back is not clear.");
    }

    static BattleLayer Watch(GameSession game, BattleProperties properties)
    {
        game.Views.Push("Battle", properties);
        game.WaitFor(() => game.TopViewName == "Battle" && game.Views.IsIdle);
        var layer = game.Layer<BattleLayer>();
        game.WaitFor(() => layer.Context.IsBattleTimeCalculation);
        return layer;
    }

    static void WaitForResult(GameSession game)
    {
        Require(Headless.RunUntil(() => game.Layer<BattleLayer>().Node.HasState("ended"), seconds: 200), "The battle does not end.");
        Headless.Run(2);
        game.Settle();
    }

    static void Require(bool condition, string otherwise)
    {
        if (!condition)
            throw new InvalidOperationException(otherwise);
    }
}
