using Korvane.Common;
using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.Gacha;
using Thandry.Services.Network;

namespace Korvane.Tour;

/// <summary>The moves that the stops of the auditions and of the tombola share.</summary>
public static class GachaHand
{
    public const int Ticket = 19, Penny = 20, Coupon = 32;

    public static long SeaGlass => ItemType.hime.ToPossession();
    public static int TroupeSize => EntityRepository.Get<PlayerUnitEntity>().SubUnits.Count;

    public static long Held(int itemId) => ItemType.consumable_item.ToPossession(itemId);

    public static void Expect<T>(T expected, T actual, string what)
    {
        if (!Equals(expected, actual))
            throw new InvalidOperationException($"Expected {expected} for {what}, but it is {actual}.");
    }

    extension(GameSession game)
    {
        /// <summary>Starts the game for a player who has exactly so much of these things.</summary>
        public void GoToTownWith(Preset preset, params Goods[] holdings) => game.GoToTownAfter(preset, ledger =>
        {
            foreach (var goods in holdings)
            {
                ledger.Pay(goods with { Quantity = ledger.Spendable(goods.Type, goods.Id) });
                ledger.Give(goods);
            }
        });

        public void GoToTownAfter(Preset preset, Action<Ledger> arrange)
        {
            game.GoToTown(preset);
            game.Services.Game.EditPlayer(arrange);
            game.Start();
            game.GoToTown();
        }

        /// <summary>From the home screen, or from another audition.</summary>
        public void GoToAudition(int menuId)
        {
            if (game.TopViewName != "TownGachaTop")
                game.Click("@menu.auditions");
            var posters = game.Layer<TownGachaTopLayer>().sideMenu.scroll;
            posters.ScrollViewIndexToCenter(menuId - 1);
            game.Settle();
            game.Click(posters.GetCellList().Find(cell => cell.Index == menuId - 1)!);
        }

        /// <summary>Presses a button that costs something, and says yes.</summary>
        public void Pay(string button)
        {
            game.Click(button);
            game.Confirm();
        }

        /// <summary>Skips the play, greets the newcomers and puts away what else comes, until the cards lie free.</summary>
        public void SkipToCards()
        {
            if (game.Views.Views[^1].Name is "TownGachaTop" or "TownLimitedGachaTop"
                && game.Pressables().Exists(node => node.Name == "skipButton"))
                game.Click("skipButton");
            string[] ends = ["TownGachaTop", "TownLimitedGachaTop", "TownLimitedGachaResetConfirmDialog"];
            for (var moves = 0; !ends.Contains(game.TopViewName); moves++)
            {
                if (moves > 100)
                    throw game.Stuck("The cards never came free");
                if (game.TopViewName == OpenUnitAvatar.ViewName)
                    PointerScript.Press(Key.Enter);
                else
                    PointerScript.Press(Key.Escape);
                game.Settle();
            }
        }

        public void CallAndReturn(string button)
        {
            game.Pay(button);
            game.SkipToCards();
            game.Click("@gacha.next");
        }
    }
}
