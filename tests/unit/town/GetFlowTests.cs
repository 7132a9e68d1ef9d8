/*
 * Runs the chain of dialogs that follows a reward: conversions first, then received items and
 * units, then the unit presentation. Each dialog appears when the one before it is closed, and a
 * message tells when the queue is empty.
 */
using Korvane.Services;
using Pellox.Common;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class GetFlowTests : SessionTest
{
    const string Title = "received.title";
    const string Body = "TownPresentAllReceivedDialogLayer-01";

    public GetFlowTests() => Game.GoToTown(Preset.New);

    [Fact]
    public void ConversionsItemsAndUnitsFollowEachOther()
    {
        var endings = 0;
        using var listening = Broker.Default.Subscribe<ViewLayerQueueEmptyMessage>(_ => endings++);
        var unit = EntityRepository.Get<PlayerUnitEntity>().SubUnits[0];
        // Item 1 gains 2 and 3, which makes one row of 5, and item 5 gains nothing and gets no
        // row. Both conversions of item 5 merge into 2 pieces for 40 coins, while item 21 yields
        // no coins and is left out.
        ItemDialogUtility.StartGetFlow([Item(1, 0, 2), Item(5, 7, 7), Item(1, 2, 5)], Title, Body,
            [Converted(5, 10), Converted(21, 0), Converted(5, 30)], receiveSubUnits: [unit, unit]);
        Game.Settle();

        var conversion = Assert.Single(Game.Layer<CommonItemConvertDialogLayer>().Rows);
        Assert.Equal((2, 40), (conversion.Before.Count, conversion.After.Count));
        Game.Back();

        var avatar = unit.character.avatar_id;
        var rows = Game.Layer<CommonItemReceivedDialogLayer>().Rows;
        Assert.Equal([(5, 0), (0, avatar), (0, avatar)], rows.Select(row => (row.Count, row.AvatarId)));
        // The 3 counts rows, one for the item and two for the units, not pieces.
        Assert.True(Game.Shows(LocalizationText.Format(Body, 3)) && Game.Shows("@CommonItemReceivedDialogLayer-01"));
        Game.Back();

        // Up to eight clicks lead through the presentation until its close button appears.
        for (var clicks = 0; clicks < 8 && !Game.Layer<Common.CommonOpenUnitAvatarViewLayer>().closeButton.Node.ActiveInHierarchy; clicks++)
            Game.Click("nextButton");
        Assert.Equal(0, endings);
        Game.Click("closeButton");
        Assert.Equal(("TownHome", 1), (Game.TopViewName, endings));
    }

    [Fact]
    public void WithNothingReceivedItSaysSo()
    {
        // Neither a gain nor a coin is left here, so a notice takes the place of the rows.
        ItemDialogUtility.StartGetFlow([Item(1, 3, 3)], Title, Body, [Converted(1, 0)]);
        Game.Settle();
        Assert.True(Game.Shows("@ReceivedResultRewardIsLimitedOver"));
        Game.Back();
        Assert.Equal("TownHome", Game.TopViewName);
    }

    static ItemUpdatedItem Item(int id, long before, long after) =>
        new() { type = (int)ItemType.consumable_item, id = id, before_quantity = before, after_quantity = after };

    static ItemConvertedItem Converted(int id, long coins) => new()
    {
        before_item_entity = new() { type = (int)ItemType.consumable_item, id = id, quantity = 1 },
        after_item_entity = new() { type = (int)ItemType.money, quantity = coins },
    };
}
