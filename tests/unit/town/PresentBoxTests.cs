/*
 * Checks the parcel sheet of the town from picking parcels to paying them out. One test feeds
 * PresentSelection.Of directly; the others drive a running game by views and clicks, then read the
 * open dialog's list through Shelf. OpenWithCoins prepares most of them: it enters the town,
 * rewrites the player's parcels in the ledger and only then opens the sheet, so that the sheet
 * already lists the new parcels.
 */
using Korvane.Services;
using Korvane.Town.Present;
using Pellox.Common;

namespace Korvane.Tests;

public sealed class PresentBoxTests : SessionTest
{
    const string Box = "TownPresentDialog";
    const string Refused = "Korvane.Guild.NotFulfillJoinConditionError";

    PresentsEntity.PresentListEntity Shelf => Game.Layer<TownPresentDialogLayer>().CurrentPresentList;

    /// <summary>
    /// In "uiuiu" with room for one unit, parcel 1 takes the room, 2 and 4 are items and pass, 3
    /// and 5 stay out and set the overflow. In "iiu" the limit of 2 is used up before the unit's
    /// turn, so no overflow is reported. A negative room counts as none.
    /// </summary>
    [Theory]
    [InlineData("iiiii", 3, 0, "1,2,3", false)]
    [InlineData("uiuiu", 9, 1, "1,2,4", true)]
    [InlineData("uu", 9, -2, "", true)]
    [InlineData("iiu", 2, 0, "1,2", false)]
    public void SelectionKeepsToTheLimitAndTheRoomForUnits(string kinds, int limit, int room, string ids, bool hasOverflow)
    {
        var presents = kinds.Select((kind, index) => new PresentPresent { id = index + 1, sub_unit = { unit_id = kind == 'u' ? 101 : 0 } });
        var selection = PresentSelection.Of(presents, limit, room);
        Assert.Equal((ids, hasOverflow), (string.Join(',', selection.Ids), selection.HasUnitOverflow));
    }

    [Fact]
    public void CollectingPaysOutAndFetchesTheNextPage()
    {
        OpenWithCoins(25);
        var coins = ItemType.money.ToPossession(0);
        Assert.Equal((20, 25), (Shelf.Presents.Count, Shelf.TotalCount));

        Game.Click("@parcels.all");
        // One page holds 20 parcels of 100 coins each, hence 2000; the other 5 of the 25 stay for
        // the next page.
        Assert.Equal(2000, Assert.Single(Game.Layer<CommonItemReceivedDialogLayer>().Rows).Count);
        Game.Back();
        Assert.Equal((5, 5, coins + 2000), (Shelf.Presents.Count, Shelf.TotalCount, ItemType.money.ToPossession(0)));

        Game.Click("@parcels.all");
        Game.Back();
        Assert.True(Game.Shows("@parcels.empty"));
    }

    [Fact]
    public void ScrollingToTheEndLoadsMoreInPlaceAndASecondVisitBeginsAfresh()
    {
        OpenWithCoins(45);
        var list = Game.Layer<TownPresentDialogLayer>().gridScroll;
        list.ScrollToBottom();
        // Taken before Settle lets the next page arrive, so an equal distance afterwards shows
        // that the added rows did not move the list.
        var place = list.StartDistance;
        Game.Settle();
        Assert.Equal((40, place), (Shelf.Presents.Count, list.StartDistance));
        Game.Back();
        Game.Open(Box);
        Assert.Equal(20, Shelf.Presents.Count);
    }

    [Fact]
    public void AParcelThatHasExpiredMeanwhileIsOnlyReported()
    {
        OpenWithCoins(1, expiresIn: TimeSpan.FromMinutes(1));
        // The sheet is already open with a parcel good for one minute, so the shift of two makes
        // it expire under the player's eyes.
        Game.Services.Clock.Shift += TimeSpan.FromMinutes(2);
        Game.Click("@parcels.collect");
        Assert.Equal((Box, true, 0), (Game.TopViewName, Game.Shows("@TownPresentDialogLayer-Expired"), Shelf.TotalCount));
    }

    [Theory]
    [InlineData(Box, "/api/present/list")]
    [InlineData("TownPresentHistoryDialog", "/api/present/history")]
    public void ASheetWhoseListIsRefusedLeavesByItself(string view, string route)
    {
        Game.GoToTown(Preset.New);
        Game.Services.Faults.Add($"{route}={Refused}");
        Game.Open(view);
        Game.Click("@dialog_button_back");
        Assert.Equal("TownHome", Game.TopViewName);
        Game.TakeProblems();
    }

    void OpenWithCoins(int parcels, TimeSpan? expiresIn = null)
    {
        Game.GoToTown(Preset.New);
        Game.Services.Game.EditPlayer(ledger =>
        {
            // Must be read before Clear, since the new parcels borrow the message of a delivered
            // one; the preset therefore needs at least one parcel.
            var message = ledger.Player.Parcels[0].Message;
            ledger.Player.Parcels.Clear();
            ledger.Player.Parcels.AddRange(Enumerable.Range(0, parcels).Select(_ => new Parcel
            {
                Id = ledger.Player.NextId(), Kind = PresentTabType.HasDeadline, Message = message, Goods = Goods.Coins(100),
                SentAt = ledger.Now, ExpiresAt = ledger.Now + (expiresIn ?? TimeSpan.FromDays(3)),
            }));
        });
        Game.Open(Box);
    }
}
