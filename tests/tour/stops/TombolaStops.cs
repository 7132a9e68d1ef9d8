/*
 * Plays the limited gacha from its shortcut in the town and checks the tubs' contents against what
 * was paid. One stop draws until the first tub can be exchanged for the second; the other empties
 * a different tombola and then meets a maintenance error. Held, Expect and Penny come from
 * GachaHand, and Expect takes the expected value first.
 */
using Korvane.Services;
using Pellox.Town.LimitedGacha;
using static Korvane.Tour.GachaHand;

namespace Korvane.Tour;

static class TombolaStops
{
    /// <summary>
    /// Looked up anew at each use, so the town must be on screen by then.
    /// </summary>
    static Component Shortcut => Scenes.Find<Common.GlobalMenu.LimitedGachaButton>()!;

    [Stop]
    public static void TownLimitedGachaTop(GameSession game)
    {
        game.GoToTownWith(Preset.Mid, Goods.Item(Penny, 200));
        game.Click(Shortcut);
        game.Picture();
        game.Click("@tombola.inside");
        game.Picture("inside");
        game.Click("TubTab", 2);
        game.Picture("last-tub");
        game.Back();
        game.Click("@gacha.details");
        game.Back();

        game.Pay("rightButton");
        game.Picture("drum");
        var result = game.Layer<TownLimitedGachaResultLayer>();
        var tub = result.Properties.SelectDetailModel!;
        game.WaitFor(() => result.resultUI.ActiveSelf, "the lots");
        game.Settle();
        game.SkipToCards();
        game.Picture("lots");
        // Draws on while the first tub can't be reset. The loop relies on the draws updating this
        // same model, and also ends if the tub changes by itself.
        while (tub is { LineupId: 1, CanReset: false })
        {
            game.Pay("rightButton");
            game.SkipToCards();
        }
        if (tub.LineupId == 1)
        {
            // The first tub holds 40 lots at a penny each. With 5 left, 35 were drawn, so 200 - 40
            // + 5 = 165 pennies remain.
            Expect(200 - 40 + tub.LeftCount, Held(Penny), "the pennies: one for each lot drawn");
            game.Picture("next-tub");
            game.Click("@tombola.reset");
        }
        game.Picture("left");
        game.Back();
        Expect((2, 30), (tub.LineupId, tub.LeftCount), "the second tub");
        Expect(true, game.Layer<TownLimitedGachaTopLayer>().stopEmptyPickupButton.IsOn, "stopping at its last top prize, too");
        game.Click("@gacha.history");
        game.Picture("history");
    }

    [Stop]
    public static void TombolaEmptied(GameSession game)
    {
        game.GoToTown();
        game.Click(Shortcut);
        game.Click("@tombola.name.8");
        game.Picture();
        for (var press = 0; press < 4; press++)
            game.CallAndReturn("rightButton");
        Expect(true, game.Shows("@tombola.all_drawn"), "both tubs being empty");
        game.Picture("empty");

        // The fault makes the history request fail, and closing the dialog must lead to the town
        // instead of back to the tombola.
        game.Services.Faults.Add("/api/limited_gacha/history=Korvane.Maintenance.LimitedGachaMaintenanceError:1");
        game.Click("@gacha.history");
        game.Click("@dialog_button_close");
        Expect("TownHome", game.TopViewName, "the view after word of maintenance");
    }
}
