/*
 * Shows what a player is presented with on coming back or on rising in rank. ComeBackAfter signs
 * in and backdates the last show in the saved game, and the stops then wait for each presenter and
 * answer it. NewRank publishes the rank messages itself.
 */
using Korvane.Common;
using Korvane.Network.Entities;
using Korvane.Services;
using Pellox.Common.Messages;
using Thandry.Services.Network;

namespace Korvane.Tour;

public static class PresenterStops
{
    [Stop]
    public static void ComingBack(GameSession game)
    {
        ComeBackAfter(game, hours: 9);
        game.WaitForPresenter();
        game.Picture("report");
        game.Back();
        // Closes rank sheets, even none, until the presenter is of another kind, which stays open
        // for the picture.
        while (game.WaitForPresenter() is RankUp rank)
            game.Click(rank.closeButton);
        game.Picture("offer");
        game.Click("@dialog_button_buy");
        game.Picture("question");
        // Must be in place before the purchase is confirmed, or there would be nothing to retry.
        game.Services.Faults.Add("/api/hotdeal/buy=500:1");
        game.Click("@dialog_button_buy");
        game.Click("@dialog_button_retry");
        game.Picture("bought");
        game.Back();
    }

    [Stop]
    public static void ComingBackToAFullRoom(GameSession game)
    {
        ComeBackAfter(game, hours: 11, Preset.Veteran);
        game.WaitForPresenter();
        game.Picture();
    }

    [Stop]
    public static void NewRank(GameSession game)
    {
        game.GoToTown();
        var cap = EntityRepository.Get<PlayerEntity>().Player.RankCap;
        // The last pair ends exactly on the player's own cap.
        foreach (var (name, from, to) in new[] { ("opens", 6, 7), ("many", 2, 11), ("plain", 22, 23), ("capped", cap - 1, cap) })
        {
            Broker.Default.Publish(new PlayerRankUpMessage(from, to));
            var rank = game.WaitForPresenter()!;
            game.Picture(name);
            game.Click(rank.closeButton);
        }
    }

    /// <summary>Signs in as somebody whose last show ended that long ago.</summary>
    public static void ComeBackAfter(GameSession game, int hours, Preset preset = Preset.Mid)
    {
        game.SignIn(preset);
        game.WaitFor(() => EntityRepository.GetOrNull<PlayerEquipmentEntity>() is not null, "the player");
        // With 9 hours the end lies nine hours before the ledger's clock; the preset must have a
        // show.
        game.Services.Game.EditPlayer(ledger => ledger.Player.Show!.EndsAt = ledger.Now.AddHours(-hours));
        game.CloseGreetings();
    }
}
