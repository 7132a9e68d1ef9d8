/*
 * Drives purchases through the running game, from opening a shop to the receipt, with failures
 * injected through Game.Services.Faults or through the answer pressed at the counter. The tests
 * then restart the game or reopen the shop and compare the balance with what the completed orders
 * should have added. The desktop store, link and wallet services are reached through
 * OutsideServices and cast to their desktop types, which lets a test switch them off or inspect
 * them.
 */
using Korvane.Purchase;
using Korvane.Services;
using Korvane.Tour;
using Pellox.Outside;

namespace Korvane.Tests;

public sealed class PurchaseRoadTests : SessionTest
{
    /// <summary>
    /// Appended to a route to form a fault, in the same route=outcome:number shape as the inline
    /// faults below.
    /// </summary>
    const string Refusal = "=Korvane.Maintenance.ShopMaintenanceError:1";

    /// <summary>
    /// Read afresh at each use, so a comparison made after a restart sees the balance of the new
    /// session.
    /// </summary>
    static long Paid => ItemType.paid_hime.ToPossession();

    /// <summary>The road is cut at each of its steps, and the program ended there.</summary>
    [Theory]
    [InlineData(false, "@counter.silence", null, 1)]
    [InlineData(false, "@counter.pending", null, 1)]
    [InlineData(false, "@counter.deferred", null, 1)]
    [InlineData(false, "@counter.fail", null, 0)]
    [InlineData(false, "@counter.twice", null, 2)]
    [InlineData(false, "@counter.pay", "/pas/googleplay/v2/fulfill=500:1", 1)]
    [InlineData(false, "@counter.pay", "/pas/googleplay/v2/fulfill=broken:1", 1)]
    [InlineData(false, "@counter.pay", "/api/charge/product/bonus=500:1", 1)]
    [InlineData(true, "@counter.silence", null, 1)]
    [InlineData(true, "@counter.fail", null, 0)]
    [InlineData(true, "@counter.pay", "/pas/gmopgcreditcard/v1/fulfill=500:1", 1)]
    [InlineData(true, "@counter.pay", "/pas/gmopgcreditcard/v1/fulfill=broken:1", 1)]
    [InlineData(true, "@counter.pay", "/pas/gmopgcreditcard/v1/consume=500:1", 1)]
    public void AnOrderIsCreditedExactlyOnce(bool isByCard, string answer, string? fault, int orders)
    {
        var shop = isByCard ? "TownCreditCardShop" : "TownStoreShop";
        Game.GoToTownOfAge();
        var expected = Paid + 120 * orders;
        Game.Open(shop);
        Game.BuyPack(0);
        // Added once the counter is open and before it is answered, so the fault meets the steps
        // that follow payment.
        if (fault is not null)
            Game.Services.Faults.Add(fault);
        Game.Press(Game.Find(answer));
        Headless.Run(2);
        // An empty list passes as well. Taking the problems here also keeps them apart from the
        // restarts below.
        Assert.All(Game.TakeProblems(), problem => Assert.Contains("could not be read", problem));

        // The first round must deliver what was left open. The second must find the same balance,
        // which shows that a delivered order is not credited again.
        for (var restart = 0; restart < 2; restart++)
        {
            Game.Start();
            Game.GoToTown();
            // Lets the pending time run out before the shop opens, so a delayed order has been
            // settled by the time the balance is compared.
            Game.Pass(DesktopStore.PendingTime);
            Game.Open(shop);
            Assert.Equal(expected, Paid);
            // An order still listed here would be one that was credited but never closed in the
            // store.
            Assert.Empty(((DesktopStore)OutsideServices.Store).Orders);
        }
    }

    [Theory]
    [InlineData("TownStoreShop", "/pas/googleplay/v2/fulfill", "CommonPurchasedDialog")]
    [InlineData("TownStoreShop", "/api/charge/product/bonus", "CommonPurchasedDialog")]
    [InlineData("TownCreditCardShop", "/pas/gmopgcreditcard/v1/consume", "TownCreditCardPurchased")]
    public void AfterARefusalTheNextVisitBringsTheOrder(string shop, string route, string receipt)
    {
        Game.GoToTownOfAge();
        var expected = Paid + 120;
        Game.Open(shop);
        Game.Services.Faults.Add(route + Refusal);
        Game.BuyPack(0, "@counter.pay");
        Game.Click("@dialog_button_home");
        // The refusal must release the processing state, otherwise the second visit could not
        // start its own work.
        Assert.False(PurchaseManager.PurchaseUIHandler.IsPurchaseProcessing);

        // There is no restart in this test: the same session waits a minute and opens the shop
        // again, and that alone must bring up the receipt and the 120.
        Game.Pass(TimeSpan.FromMinutes(1));
        Game.Open(shop);
        Assert.Equal((receipt, expected), (Game.TopViewName, Paid));
    }

    [Fact]
    public void TwoOrdersFinishOnceAndAStrayLinkDoesNotEndThem()
    {
        var finished = 0;
        Game.GoToTownOfAge();
        using var listening = Broker.Default.Subscribe<ClosedPurchaseFinishDialogMessage>(_ => finished++);
        Game.Open("TownStoreShop");
        // Called without an answer, so the counter stays open while the stray failure link arrives
        // on the next line.
        Game.BuyPack(0);
        ((DesktopLinks)OutsideServices.Links).Open(Pellox.AppConfigurations.Environment.CreditCardFailureRedirectUrl);
        Game.Click("@counter.twice");
        // Two orders bring two receipts with the same view name. Closing the first reveals the
        // second and must not yet send the finish message; closing the second sends it once.
        Game.Back();
        Assert.Equal(("CommonPurchasedDialog", 0), (Game.TopViewName, finished));
        Game.Back();
        Assert.Equal(("TownStoreShop", 1), (Game.TopViewName, finished));
    }

    [Fact]
    public void AStoreThatDidNotStartIsTriedAgainAtTheNextSignIn()
    {
        Game.Start();
        var store = (DesktopStore)OutsideServices.Store;
        // Set after the start, which puts the store in place, and before going to town, so that
        // the sign-in meets a store that cannot be used.
        store.IsAvailable = false;
        Game.GoToTown(Preset.Mid);
        Game.Open("TownStoreShop");
        Assert.True(Game.Shows("@ChargeAlert-InitFailed-Title"));

        store.IsAvailable = true;
        // Making the store available is not enough by itself here: the application is reset and
        // signs in again before the price is expected to appear.
        Pellox.Common.BootstrapDirector.ResetApplication();
        Game.GoToTitle();
        Game.GoToTown();
        Game.Open("TownStoreShop");
        Assert.True(Game.Shows(LocalizationText.Format("PriceFormat", 160)));
    }

    [Fact]
    public void AWalletThatIsSomebodyElsesOrNeverStartsLeavesTheWayBackOpen()
    {
        Game.GoToTownOfAge();
        Game.Open("TownWalletConnectCheck");
        var wallets = (DesktopWallets)OutsideServices.Wallets;
        wallets.CanStart = false;
        Game.Click("connectBeforeButton");
        Game.WaitFor(() => Game.Shows("@wallet.link.no_start"));
        // The message must have been seen before the screen settles, and only then is Back pressed
        // to leave the failed attempt.
        Game.Settle();
        Game.Back();

        wallets.CanStart = true;
        Game.Click("connectBeforeButton");
        Game.Click("metamaskButton");
        Game.Click("@counter.borrowed");
        // The borrowed wallet shows the connected view while the account stays unconnected. Both
        // halves matter, since the view alone would look like success.
        Assert.True(Game.Shows("@TownWalletConnect-Connected") && !wallets.IsAccountConnected);
        Game.Back();
        Game.Back();
        Assert.True(Game.Shows("@wallet.link.none"));
    }
}
