/*
 * Collects parcels from the town's list and shows the dialogs that follow, including items turned
 * into coins. TownPresentDialog works through the real list in order, one parcel, then all, then
 * the important ones, while CommonItemConvertDialog hands made-up items straight to the dialog
 * flow.
 */
using Korvane.Services;

namespace Korvane.Tour;

static class ParcelStops
{
    [Stop]
    public static void TownPresentDialog(GameSession game)
    {
        game.GoToTown();
        game.Click("@menu.parcels");
        game.Picture();
        game.Click("@parcels.collect");
        game.Picture("one");
        game.Back();
        game.Back();
        game.Picture("counted");
        game.Click("@menu.parcels");
        game.Click("@parcels.all");
        game.Picture("many");
        game.Back();
        game.Click("@parcels.important");
        game.Picture("important");
        game.Click("@parcels.all");
        game.Back();
        game.Picture("joined");
        // Collecting may leave several dialogs on top of the list, so Back is repeated until the
        // list itself is reached.
        while (game.TopViewName != "TownPresentDialog")
            game.Back();
        game.Picture("empty");
        game.Click("historyButton");
        game.Picture("history");
    }

    [Stop]
    public static void CommonItemConvertDialog(GameSession game)
    {
        game.GoToTown(Preset.New);
        // Quantities are cubes of the id, running from 1 for id 1 to 2197 for id 13, which gives
        // numbers of one to four digits.
        ItemUpdatedItem[] received = [.. Enumerable.Range(1, 13).Select(id => new ItemUpdatedItem
        {
            type = (int)ItemType.consumable_item, id = id, after_quantity = id * id * id,
        })];
        // The conversions are shown first and the received items after Back. The coins cover a
        // small sum, a large one and zero.
        ItemDialogUtility.StartGetFlow(received, "received.title", "TownPresentAllReceivedDialogLayer-02",
            [Converted(5, 40), Converted(21, 12_000), Converted(1, 0)]);
        game.Settle();
        game.Picture();
        game.Back();
        game.Picture("received");

        static ItemConvertedItem Converted(int itemId, long coins) => new()
        {
            before_item_entity = new() { type = (int)ItemType.consumable_item, id = itemId, quantity = 2 },
            after_item_entity = new() { type = (int)ItemType.money, quantity = coins },
        };
    }
}
