using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.Member.Top;
using Thandry.Services.Network;

namespace Korvane.Tour;

/// <summary>The ways about the troupe's screens, for the stops that begin there.</summary>
static class Troupe
{
    public static PlayerUnitEntity Performers => EntityRepository.Get<PlayerUnitEntity>();
    public static DeckEntity Casts => EntityRepository.Get<DeckEntity>();

    public static int[] IdsIn(int castNumber) => [.. Casts.GetDeck(castNumber)!.SubUnits.Select(unit => unit.PlayerSubUnitId)];

    extension(GameSession game)
    {
        public TownMemberLayer Hub => game.Layer<TownMemberLayer>();
        public UnitPlayerSubUnit OnShow => game.Hub.Properties.CurrentModel!.SubPlayerUnit;

        /// <param name="card">One of the places behind the Troupe door.</param>
        /// <param name="arrange">Changes the saved game, which takes another start.</param>
        public void GoToTroupe(string card, Preset preset = Preset.Mid, Action<Ledger>? arrange = null)
        {
            game.GoToTown(preset);
            if (arrange is not null)
            {
                game.Services.Game.EditPlayer(arrange);
                game.Restart();
            }
            game.Click("@menu.troupe");
            game.Click(card);
        }

        public void Restart()
        {
            game.Start();
            game.GoToTown();
        }

        public T Saved<T>(Func<Player, T> read)
        {
            T value = default!;
            game.Services.Game.EditPlayer(ledger => value = read(ledger.Player));
            return value;
        }

        /// <summary>Picks the first such performer from the hub's list.</summary>
        public UnitPlayerSubUnit Pick(Func<UnitPlayerSubUnit, bool> isWanted)
        {
            var list = game.Hub.unitList;
            if (!list.IsOpen)
                game.Back();
            game.ClickCell(list.thumbnailList.scroll, list.DisplayModels.Index().First(each => isWanted(each.Item.SubPlayerUnit)).Index);
            return game.OnShow;
        }

        public void ClickCell(InfiniteGridScroll list, int index)
        {
            list.ScrollViewIndexToCenter(index);
            game.Settle();
            game.Click(list.GetCellList().First(cell => cell.Index == index && cell.Node.ActiveInHierarchy));
        }

        /// <summary>Sorts the list on top by name, and looks into its filter.</summary>
        public void TryListTools()
        {
            var list = game.TopViewName;
            game.Click("sortButton/sortButton");
            game.Click("@alphabetical");
            game.Picture("sort");
            game.Confirm();
            game.Expect(game.TopViewName == list && game.Shows("@alphabetical"), "the list says how it is sorted");
            game.Click("filterButton");
            game.Picture("filters");
            game.Back();
        }

        /// <summary>From a performer's page: pays the stubs, and sees the entrance.</summary>
        public void Invite()
        {
            game.Click("createUnitButton");
            game.Confirm();
            for (var clicks = 0; clicks < 20 && game.TopViewName != "TownMemberSubUnitDetail"; clicks++)
            {
                Headless.Run(1);
                PointerScript.Click(new System.Numerics.Vector2(400, 60));
            }
            game.Settle();
        }

        /// <summary>Sees a show to its end, and clicks it away.</summary>
        public void SitThrough(string picture)
        {
            game.Strip($"{picture}-show", seconds: 0.28f);
            game.Picture(picture);
            game.Click("closeButton");
        }
    }
}
