/*
 * Plays the wallet link and the fair as a player would, by clicks on texts and node names, and
 * checks the outcome against the player's data as well as the screen. Stops that buy or offer note
 * the purse or the size of the Troupe first, go through the dialogs and compare afterwards, so the
 * notes have to be taken before the deal. Own finds the player's cells by their state, for the
 * offer and for its withdrawal.
 */
using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.Scout;
using Pellox.Development;
using Thandry.Services.Network;

namespace Korvane.Tour;

// The wallet and the Transfer Fair.
static class FairStops
{
    /// <summary>
    /// Looked up again on each read, so Troupe.Count after a deal can be compared with a count
    /// saved before it.
    /// </summary>
    static IReadOnlyList<UnitPlayerSubUnit> Troupe => EntityRepository.Get<PlayerUnitEntity>().SubUnits;

    [Stop]
    public static void TownWalletConnectCheck(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        game.Click("@menu.more");
        game.Click("@menu.more.wallet");
        game.Picture("balances");
        game.Back();
        game.Click("@menu.more.link");
        game.Picture("unlinked");
        game.Click("connectBeforeButton");
        game.GiveBirthdate("1990");
        game.Picture("connect");
        game.Click("walletConnectButton");
        game.Picture("wallets");
        game.Click("choice", 1);
        game.Expect(game.Shows("@wallet.link.linked"), "the link");
        game.Picture();
        game.Back();
        // Opening the page again makes the check rest on what the server answers, and not on what
        // the click has just put on the screen.
        game.Click("@menu.more.link");
        game.Expect(game.Shows("@wallet.link.linked"), "the link, as the server has it");
    }

    [Stop]
    public static void TownWalletConnectSelectLayer(GameSession game)
    {
        game.GoToTown();
        game.Open(DevGalleryLayer.ViewName);
        game.Click("@devshops.title");
        game.Click("@counter.wallet.which");
        game.Picture();
        game.Click("defaultButton");
    }

    [Stop]
    public static void TownScoutScoutTop(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        var (paid, count) = (ItemType.paid_hime.ToPossession(), Troupe.Count);
        game.Click("@menu.fair");
        game.Picture();
        // The menu lies covered under the fair; had Enter reached its button, another view would
        // be on top.
        PointerScript.Press(Key.Enter);
        game.Settle();
        game.Expect(game.TopViewName == "TownScoutScoutTop", "Enter doesn't reach the Stage's button on the covered menu");
        var list = game.Layer<TownScoutScoutTopLayer>().scoutList.scroll;
        // Reaching the last row makes the list ask for more; over 18 rows means that the next page
        // has been added.
        list.ScrollToViewIndex(list.ViewCount - 1, isFitToTop: true);
        game.WaitFor(() => list.ViewCount > 18, "the second page");
        list.ScrollToTop();
        game.Settle();
        game.Click(Scenes.FindAll<ScoutListCell>().First(cell => cell.Node.ActiveInHierarchy && cell.Index == 0));
        // Kept now, since the price and the id are needed after the purchase has closed the
        // dialog.
        var offer = game.Layer<TownScoutUnitDetailDialogLayer>().Properties.ScoutListModel!;
        game.Picture("detail");
        game.Click(Scenes.Find<CommonUnitTagWindow>()!.button);
        game.Picture("tags");
        game.Click("activeSkill1");
        game.Expect(game.TopViewName == "TownMemberSkillDialog", "their songs");
        game.Back();
        game.Click("historyButton");
        game.Picture("history");
        game.Back();
        game.Click("@dialog_button_buy");
        game.Picture("question");
        game.Click("@dialog_button_buy");
        game.Picture("signed");
        game.Back();
        // With 1000 in the purse and a price of 300, exactly 700 must be left.
        game.Expect(game.TopViewName == "TownScoutScoutTop" && ItemType.paid_hime.ToPossession() == paid - offer.Price,
            "the board, and the price paid");
        game.Expect(!game.Shows(LocalizationText.Format("busking.lamp", offer.NftId)) && Troupe.Count == count, "the offer gone");
    }

    [Stop]
    public static void TownScoutScoutBoardFilterDialog(GameSession game)
    {
        game.GoToTownOfAge();
        game.Click("@menu.fair");
        var list = game.Layer<TownScoutScoutTopLayer>().scoutList;
        game.Click(Scenes.FindAll<ScoutListCell>().First(cell => cell.Node.ActiveInHierarchy && cell.Index == 0));
        game.Click("chargeButton");
        game.BuyPack(5, "@counter.pay");
        game.Back();
        game.Back();
        // Worked out from the purse after the charge. The detail dialog stayed open beneath the
        // shop, so it must have brought its text up to date.
        var left = ItemType.paid_hime.ToPossession() - game.Layer<TownScoutUnitDetailDialogLayer>().Properties.ProductDetail!.price;
        game.Expect(left > 0 && game.Shows(LocalizationText.Format("price.left", left)), "the price follows the purse");
        game.Back();
        game.Click("sortButton");
        game.Click("@alphabetical");
        game.Click("@dialog_button_decision");
        game.Click("filterButton");
        game.Picture();
        game.Click("@fair.duets.range");
        game.Expect(game.Layer<TownScoutScoutBoardFilterDialogLayer>().breedLevelUpperTextField.InputText == "999", "the whole range");
        // The ends are typed in reverse, from 500 to 20. SelectAll comes first, so that typing
        // replaces the old number and does not add to it.
        foreach (var (field, level) in new[] { ("breedLevelLowerTextField", "500"), ("breedLevelUpperTextField", "20") })
        {
            game.Click(field);
            PointerScript.Press(Key.SelectAll);
            Input.Type(level);
            game.Settle();
        }
        game.Click("@fair.others");
        game.Click("@fair.others");
        game.Click("breedLevelLowerTextField");
        game.Picture("range");
        game.Click("@dialog_button_decision");
        game.Expect(list.notExistComment.ActiveSelf, "nobody with 500 Duets");
        game.Picture("nobody");
        game.Click("filterButton");
        // Cleared, but left by Back without the decision, so the applied range has to be there
        // when the dialog opens again.
        game.Click("@filter.clear");
        game.Back();
        game.Click("filterButton");
        game.Expect(game.Layer<TownScoutScoutBoardFilterDialogLayer>().breedLevelLowerTextField.InputText == "500", "the range, kept");
    }

    [Stop]
    public static void TownScoutListingConfirmDialog(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        var count = Troupe.Count;
        game.Click("@menu.fair");
        game.Click("@fair.own");
        game.TryListTools();
        game.Click(Own(CellState.Applicable).button);
        game.Click("currencies");
        game.Type("priceNumberTextField", "99");
        game.Click("@fair.next");
        game.Picture();
        // Next with a price of 99 has left the same dialog open, so the field can be set again;
        // 999 leads on to the fee.
        game.Layer<TownScoutListingConfirmDialogLayer>().priceNumberTextField.UpdateInputFieldText("999");
        game.Click("@fair.next");
        game.Picture("fee");
        game.Click("@fair.offer");
        game.Expect(game.TopViewName == "TownScoutScoutTop" && Troupe.Count == count - 1, "one performer away");
        game.Picture("own");
        game.Click(Own(CellState.CurrentlyListed).button);
        game.Picture("withdraw");
        game.Click("@fair.withdraw");
        game.Expect(Troupe.Count == count, "the performer back");
    }

    /// <summary>
    /// Looks only at cells that are on show. First throws when none has the state, so a
    /// CurrentlyListed cell can be asked for only while an offer stands.
    /// </summary>
    static ApplicableUnitCell Own(CellState state) =>
        Scenes.FindAll<ApplicableUnitCell>().First(cell => cell.Node.ActiveInHierarchy && cell.Model.State == state);
}
