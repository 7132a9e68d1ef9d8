using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.Inventory;
using Thandry.Services.Network;

namespace Korvane.Tour;

/// <summary>The ways about the Prop Room, for the stops that begin there.</summary>
static class PropRoom
{
    public static PlayerEquipmentEntity Owned => EntityRepository.Get<PlayerEquipmentEntity>();
    public static long Coins => ItemType.money.ToPossession();

    public static long Held(int itemId) => ItemType.consumable_item.ToPossession(itemId);

    /// <summary>The piece as it is now: each answer replaces the record.</summary>
    public static EquipmentEquipment Now(EquipmentEquipment piece) => Owned.Get(piece.player_equipment_id)!;

    extension(GameSession game)
    {
        /// <param name="arrange">Changes the saved game, which takes another start.</param>
        public void GoToPropRoom(Preset preset = Preset.Mid, Action<Ledger>? arrange = null)
        {
            game.GoToTown(preset);
            if (arrange is not null)
            {
                game.Services.Game.EditPlayer(arrange);
                game.Start();
                game.GoToTown();
            }
            game.Click("@menu.troupe");
            game.Click("@menu.props");
        }

        public EquipmentEquipment OpenProp(Func<EquipmentEquipment, bool> isWanted) => game.ClickInList(isWanted);

        public void OpenItem(int itemId) => game.ClickInList<Network.Models.ConsumableItem>(item => item.PlayerItem.item_id == itemId);

        public T ClickInList<T>(Func<T, bool> isWanted)
        {
            var list = game.Layer<TownInventoryLayer>().lists.OfType<InventoryList<T>>().Single();
            var (index, model) = list.DisplayModels.Index().First(each => isWanted(each.Item));
            var area = list.gridScroll.ScrollArea;
            area.NormalizedPosition = area.NormalizedPosition with { Y = 1 - (float)index / list.DisplayModels.Count };
            game.Settle();
            game.Click(list.gridScroll.GetCellList().OfType<InventoryCellBase<T>>().First(cell => cell.Index == index).button);
            return model;
        }

        public void PutItemToastAway() => Scenes.Find<CommonItemToast>()!.Skip();

        /// <summary>The red button of the sheet on top, by a double click.</summary>
        public void Confirm() => game.DoubleClick("MainAnswer");
    }
}
